namespace Tallowen.Engine.Binding.Controls;

/// <summary>Ties the position of a scroll view to the view model, both ways.</summary>
public sealed class ScrollRectBinder : Binder
{
    public required SourcePath path;

    private ScrollControl? target;
    private Binding? binding;

    protected override void OnBind()
    {
        target = Require<ScrollControl>("Require ScrollRect Component");
        if (target is null) return;
        binding = Bind(path, target, nameof(ScrollControl.NormalizedPosition));
        target.Changed += OnChanged;
    }

    protected override void OnDestroy()
    {
        if (target is not null) target.Changed -= OnChanged;
        base.OnDestroy();
    }

    private void OnChanged(Vector2 position) => WriteBack(binding);
}
