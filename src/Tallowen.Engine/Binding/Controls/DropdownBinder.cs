namespace Tallowen.Engine.Binding.Controls;

/// <summary>Gives a dropdown its options and ties the chosen one to the view model, both ways.</summary>
public sealed class DropdownBinder : Binder
{
    public required SourcePath valuePath;
    public SourcePath? stringOptionsPath;

    private DropdownControl? target;
    private Binding? valueBinding;

    public IEnumerable<string>? StringOptions
    {
        set
        {
            target!.Clear();
            foreach (var option in value ?? []) target.Add(option);
            target.Refresh();
        }
    }

    protected override void OnBind()
    {
        target = Require<DropdownControl>("Require Dropdown Component");
        if (target is null) return;
        Bind(stringOptionsPath, this, nameof(StringOptions));
        valueBinding = Bind(valuePath, target, nameof(DropdownControl.Value));
        target.Changed += OnChanged;
    }

    protected override void OnDestroy()
    {
        if (target is not null) target.Changed -= OnChanged;
        base.OnDestroy();
    }

    private void OnChanged(int value) => WriteBack(valueBinding);
}
