namespace Tallowen.Run.Panels;

/// <summary>Moves a card out of its place or back into it, at a cue.</summary>
public sealed class Glide : CueBinder
{
    /// <summary>Beside its place, in canvas units.</summary>
    public Vector2 from;
    public Vector2 to;
    public float duration = 1;

    private Vector2 place;
    private float timer = float.PositiveInfinity;

    protected override void OnCreate() => place = Owner.Rect!.AnchoredPosition;

    protected override void OnCue() => timer = 0;

    protected override void OnUpdate(in FrameTime time)
    {
        if (timer >= duration) return;
        timer += time.Delta;
        var share = Maths.Clamp01(timer / duration);
        Owner.Rect!.AnchoredPosition = place + Vector2.Lerp(from, to, share * share * (3 - (2 * share)));
    }
}
