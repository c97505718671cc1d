namespace Tallowen.Run.Player.Following;

/// <summary>Holds a thing of the world where a widget is on the screen.</summary>
public sealed class ScreenPositionFollow : Component
{
    public Rect? target;

    /// <summary>Sees the thing.</summary>
    public Camera? renderCamera;

    /// <summary>Sees the widget, if that stands in a world of its own.</summary>
    public Camera? uiCamera;
    public float offsetZ;

    protected override void OnUpdate(in FrameTime time)
    {
        if (renderCamera is null || target is null) return;
        var widget = target.Owner.WorldPosition;
        var point = uiCamera?.ToCanvas(widget) ?? widget;
        Owner.WorldPosition = renderCamera.ToWorld(new(point.X, point.Y), point.Z) + new Vector3(0, 0, offsetZ);
    }
}
