namespace Tallowen.Engine.Binding.Controls;

/// <summary>Ties a toggle to a switch of the view model, both ways.</summary>
public sealed class ToggleBinder : Binder
{
    public required SourcePath path;

    private ToggleControl? target;
    private Binding? binding;

    protected override void OnBind()
    {
        target = Require<ToggleControl>("Require Toggle Component");
        if (target is null) return;
        binding = Bind(path, target, nameof(ToggleControl.IsOn));
        target.Changed += OnChanged;
    }

    protected override void OnDestroy()
    {
        if (target is not null) target.Changed -= OnChanged;
        base.OnDestroy();
    }

    private void OnChanged(bool isOn) => WriteBack(binding);
}
