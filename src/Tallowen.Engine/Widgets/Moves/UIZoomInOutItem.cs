namespace Tallowen.Engine.Widgets.Moves;

/// <summary>Lets a widget grow and shrink once each time it appears.</summary>
public sealed class UIZoomInOutItem : Component
{
    public Vector3 maxScale = Vector3.One;

    /// <summary>Seconds to grow and to shrink again.</summary>
    public float zoomInTime = 0.5f;
    public float zoomOutTime = 0.5f;

    private float zoomIntimer;
    private float zoomOutTimer;

    protected override void OnActivate() => (zoomIntimer, zoomOutTimer) = (0, 0);

    protected override void OnUpdate(in FrameTime time)
    {
        if (zoomIntimer < zoomInTime)
        {
            zoomIntimer += time.Delta;
            Owner.Scale = Maths.Lerp(Owner.Scale, maxScale, zoomIntimer / zoomInTime);
        }
        else if (zoomOutTimer < zoomOutTime)
        {
            zoomOutTimer += time.Delta;
            Owner.Scale = Maths.Lerp(maxScale, Vector3.One, zoomOutTimer / zoomOutTime);
        }
    }
}
