namespace Tallowen.Engine.Binding.Controls;

/// <summary>Ties a scrollbar to a number of the view model, both ways.</summary>
public sealed class ScrollbarBinder() : ValueBinder<ScrollbarControl, float>("Scrollbar", nameof(ScrollbarControl.Value))
{
    public required SourcePath path;

    protected override SourcePath ValuePath => path;
}
