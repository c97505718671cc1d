namespace Tallowen.Engine.Widgets.Pages;

/// <summary>Tells in which direction a finger moves over it, again and again while it moves: models on a stage turn with it.</summary>
public sealed class SwipePanel : Component, IPointerDown, IPointerUp, IDrag
{
    /// <summary>Degrees that a drag may differ from left or right.</summary>
    public float angleRange = 45;

    public event Action? LeftRoteAction;

    public event Action? RightRoteAction;

    public event Action? BeginDragAction;

    public event Action? EndDragAction;

    public void OnPointerDown(PointerEvent pointer) => BeginDragAction?.Invoke();

    public void OnPointerUp(PointerEvent pointer) => EndDragAction?.Invoke();

    public void OnDrag(PointerEvent pointer)
    {
        var angle = MathF.Abs(MathF.Atan2(pointer.Delta.Y, pointer.Delta.X)) * Maths.ToDegrees;
        if (angle > 180 - angleRange) LeftRoteAction?.Invoke();
        else if (angle < angleRange) RightRoteAction?.Invoke();
    }
}
