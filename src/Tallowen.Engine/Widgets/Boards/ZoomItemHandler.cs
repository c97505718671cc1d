namespace Tallowen.Engine.Widgets.Boards;

/// <summary>Two fingers make a picture larger or smaller, a double click gives it back its size.</summary>
public sealed class ZoomItemHandler : Component, IDragBegin, IDragEnd, IPointerClick
{
    private const float Largest = 4;

    /// <summary>What its size changes in a frame.</summary>
    public float speed = 0.1f;

    private float touchDelta;
    private bool isZoom;

    public void OnDragBegin(PointerEvent pointer) => (touchDelta, isZoom) = (0, true);

    public void OnDragEnd(PointerEvent pointer) => isZoom = false;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.ClickCount == 2) Owner.Scale = Vector3.One;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        var touches = Input.Touches;
        if (!isZoom || touches.Count < 2) return;
        var apart = Vector2.Distance(touches[0].Position, touches[1].Position);
        if (!Maths.Approximately(touchDelta, 0))
        {
            var step = apart > touchDelta ? speed : apart < touchDelta ? -speed : 0;
            Owner.Scale = Vector3.Clamp(Owner.Scale + new Vector3(step), Vector3.One, new Vector3(Largest));
        }

        touchDelta = apart;
    }
}
