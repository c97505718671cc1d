namespace Tallowen.Menus.Startup;

/// <summary>Lets a picture of flakes sink without an end: two copies of it follow each other.</summary>
public sealed class SnowFall : Component
{
    /// <summary>Seconds that a flake needs from top to bottom.</summary>
    public float seconds = 24;

    /// <summary>Where it begins, as a share of the way.</summary>
    public float from;

    protected override void OnUpdate(in FrameTime time)
    {
        if (Owner.Rect is not { } rect) return;
        var share = (float)(((time.RealTime / seconds) + from) % 1);
        rect.AnchoredPosition = new(MathF.Sin(share * MathF.Tau) * 30, rect.Size.Y * (1 - (2 * share)));
    }
}
