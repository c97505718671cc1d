/*
 * Compares each frame's input with the last to get key releases, taps and touches. Begin moves the
 * old frame to Before, copies the new one into Now and rebuilds the touches from the pointer,
 * adding a mirrored second one while Control is held.
 */
namespace Tallowen.Engine.Inputs;

/// <summary>The input of this frame and the last, and the touches that follow from both.</summary>
internal sealed class InputState
{
    private readonly List<Touch> touches = [];
    /// <summary>
    /// One slot for each key, indexed by its number. Minus infinity makes RestOf give plus infinity
    /// for a key not yet let go.
    /// </summary>
    private readonly double[] releasedAt = [.. Enum.GetValues<Key>().Select(static _ => double.NegativeInfinity)];

    public static InputState Instance => RunningGame.Get<InputState>();

    public InputFrame Now { get; private set; } = new();

    public InputFrame Before { get; private set; } = new();

    public IReadOnlyList<Touch> Touches => touches;

    /// <summary>Where and when the mouse was let go last.</summary>
    public (Vector2 Place, double At) Tap { get; private set; } = (default, double.NegativeInfinity);

    /// <summary>The same for the time before.</summary>
    public (Vector2 Place, double At) LastTap { get; private set; } = (default, double.NegativeInfinity);

    public float Dpi { get; set; } = 96;

    public void Begin(InputFrame frame)
    {
        (Before, Now) = (Now, Before);
        Now.CopyFrom(frame);
        // Visits the keys held before but not now, lowest bit first: for 0b1010 it stamps key 1,
        // clears that bit, then stamps key 3.
        for (var released = Before.Keys & ~Now.Keys; released != 0; released &= released - 1)
            releasedAt[(int)UInt128.TrailingZeroCount(released)] = Clock.RealTime;
        // A minimised window doesn't hear the finger go.
        Now.IsPointerDown &= !Application.Paused;
        if (Before.IsPointerDown && !Now.IsPointerDown) (LastTap, Tap) = (Tap, (Now.Pointer, Clock.RealTime));
        touches.Clear();
        var step = Now.Pointer - Before.Pointer;
        Add(0, Now.Pointer, step, Now.IsPointerDown, Before.IsPointerDown);
        // Mirrors the pointer across the canvas: at width 1000, X 300 becomes 700 and a step of 5
        // becomes -5, so the two can pinch.
        Add(1, Now.Pointer with { X = Display.CanvasSize.X - Now.Pointer.X }, step with { X = -step.X }, HasSecond(Now), HasSecond(Before));
    }

    public double RestOf(Key key) => Clock.RealTime - releasedAt[(int)key];

    private static bool HasSecond(InputFrame frame) => frame.IsPointerDown && frame.IsDown(Key.Control);

    private void Add(int id, Vector2 position, Vector2 step, bool isDown, bool wasDown)
    {
        // A touch that ends still gets one last entry, since wasDown holds in that frame.
        if (!isDown && !wasDown) return;
        var phase = !wasDown ? TouchPhase.Began
            : !isDown ? Application.Paused ? TouchPhase.Cancelled : TouchPhase.Ended
            : step == Vector2.Zero ? TouchPhase.Stationary : TouchPhase.Moved;
        touches.Add(new Touch(id, position, wasDown ? step : Vector2.Zero, phase));
    }
}
