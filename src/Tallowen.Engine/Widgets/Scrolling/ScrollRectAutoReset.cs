namespace Tallowen.Engine.Widgets.Scrolling;

/// <summary>Puts a view back to its start each time it appears.</summary>
public sealed class ScrollRectAutoReset : Component
{
    public required ScrollControl scrollRect;
    public bool isHorizontal;

    protected override void OnActivate()
    {
        var content = scrollRect.Content;
        content.AnchoredPosition = isHorizontal ? content.AnchoredPosition with { X = 0 } : content.AnchoredPosition with { Y = 0 };
        scrollRect.Refresh();
    }
}
