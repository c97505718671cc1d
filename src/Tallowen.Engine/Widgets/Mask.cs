namespace Tallowen.Engine.Widgets;

/// <summary>Cuts all below it to its own rectangle, for eyes and pointer alike.</summary>
public sealed class Mask : Component
{
    /// <summary>Whether a point of the canvas is inside all masks above a graphic, and no group lets it through.</summary>
    internal static bool LetsThrough(Graphic graphic, Vector2 point)
    {
        for (var at = graphic.Owner.Parent; at is not null; at = at.Parent)
        {
            if (at.Get<Mask>() is { Enabled: true } && at.Rect is { } rect && !rect.Contains(point)) return false;
            if (at.Get<Group>() is { Enabled: true, TakesPointer: false }) return false;
        }

        return true;
    }

    /// <summary>Whether nothing of a graphic can be seen through the masks above it.</summary>
    internal static bool Hides(Graphic graphic)
    {
        var area = graphic.Rect.Area;
        for (var at = graphic.Owner.Parent; at is not null; at = at.Parent)
            if (at.Get<Mask>() is { Enabled: true } && at.Rect is { } rect && !rect.Area.Overlaps(area)) return true;
        return false;
    }

    protected override void OnActivate() => Owner.GetAbove<Canvas>()?.Touch();

    protected override void OnDeactivate() => Owner.GetAbove<Canvas>()?.Touch();
}
