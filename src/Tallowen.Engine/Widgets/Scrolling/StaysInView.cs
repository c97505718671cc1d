namespace Tallowen.Engine.Widgets.Scrolling;

/// <summary>Brings its widget into view when it appears or its list is sorted anew: nobody has to search for what he has just bought.</summary>
public sealed class StaysInView : Component
{
    private Vector2 place;

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (Owner.GetAbove<ScrollControl>() is not { } list) return;
        var area = Owner.Rect!.Area;
        var next = area.Min - list.Content.Area.Min;
        if (Vector2.DistanceSquared(next, place) < 1) return;
        place = next;

        // With half a neighbour on each side: one sees that there are more. Below the pointer it stays, or the next click there would take the neighbour.
        list.Reveal(area.Contains(Input.Pointer) ? area : area.Grow(area.Width / 2));
    }
}
