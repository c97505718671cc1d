namespace Tallowen.Engine.Inputs;

/// <summary>The input of this frame and the last, and the touches that follow from both.</summary>
internal sealed class InputState
{
    private const float CanvasWidth = 1920;

    private readonly List<Touch> touches = [];

    public static InputState Instance => RunningGame.Get<InputState>();

    public InputFrame Now { get; private set; } = new();

    public InputFrame Before { get; private set; } = new();

    public IReadOnlyList<Touch> Touches => touches;

    public float Dpi { get; set; } = 96;

    public void Begin(InputFrame frame)
    {
        (Before, Now) = (Now, Before);
        Now.CopyFrom(frame);
        touches.Clear();
        if (!Now.IsPointerDown && !Before.IsPointerDown) return;

        var delta = Now.Pointer - Before.Pointer;
        var phase = !Before.IsPointerDown ? TouchPhase.Began
            : !Now.IsPointerDown ? TouchPhase.Ended
            : delta == Vector2.Zero ? TouchPhase.Stationary : TouchPhase.Moved;
        if (phase == TouchPhase.Began) delta = Vector2.Zero;
        touches.Add(new Touch(0, Now.Pointer, delta, phase));
        if (Now.IsDown(Key.Control)) touches.Add(new Touch(1, Now.Pointer with { X = CanvasWidth - Now.Pointer.X }, delta with { X = -delta.X }, phase));
    }
}
