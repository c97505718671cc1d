namespace Tallowen.Engine.Widgets.Scrolling;

/// <summary>Lets one view follow the height of another.</summary>
public sealed class ScrollRectHelper : Component
{
    public required ScrollControl rootScroll;
    public required ScrollControl followScroll;

    protected override void OnStart() => rootScroll.Changed += Follow;

    protected override void OnDestroy() => rootScroll.Changed -= Follow;

    private void Follow(Vector2 position) => followScroll.VerticalNormalizedPosition = rootScroll.VerticalNormalizedPosition;
}
