namespace Tallowen.Engine.Binding.Controls;

/// <summary>Ties a scrollbar to a number of the view model, both ways.</summary>
public sealed class ScrollbarBinder : Binder
{
    public required SourcePath path;

    private ScrollbarControl? target;
    private Binding? binding;

    protected override void OnBind()
    {
        target = Require<ScrollbarControl>("Require Scrollbar Component");
        if (target is null) return;
        binding = Bind(path, target, nameof(ScrollbarControl.Value));
        target.Changed += OnChanged;
    }

    protected override void OnDestroy()
    {
        if (target is not null) target.Changed -= OnChanged;
        base.OnDestroy();
    }

    private void OnChanged(float value) => WriteBack(binding);
}
