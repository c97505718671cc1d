namespace Tallowen.Run.Player.Controls;

/// <summary>Tells of clicks and double clicks on its widget, also while the game stands still.</summary>
public sealed class InputComponent : Component, IPointerClick
{
    /// <summary>Seconds in which the second click has to come.</summary>
    public float doubleClickSpanTime = 0.5f;

    private float timer;

    /// <summary>Each click, the second of a pair too.</summary>
    public event Action? PointerClickHandler;

    public event Action? DoubleClickHandler;

    public event Action<PointerEvent>? OnPointerEvent;

    public void OnPointerClick(PointerEvent pointer)
    {
        PointerClickHandler?.Invoke();
        OnPointerEvent?.Invoke(pointer);
        if (timer > 0) DoubleClickHandler?.Invoke();
        timer = doubleClickSpanTime;
    }

    protected override void OnUpdate(in FrameTime time) => timer -= time.RealDelta;
}
