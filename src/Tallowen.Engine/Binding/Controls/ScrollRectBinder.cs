namespace Tallowen.Engine.Binding.Controls;

/// <summary>Ties the position of a scroll view to the view model, both ways.</summary>
public sealed class ScrollRectBinder() : ValueBinder<ScrollControl, Vector2>("ScrollRect", nameof(ScrollControl.NormalizedPosition))
{
    public required SourcePath path;

    protected override SourcePath ValuePath => path;
}
