namespace Tallowen.Run.Hud.Hints;

/// <summary>Turns the thing that is shown, and ends the hint with any tap or key.</summary>
public sealed class ItemHintCard : Component, IPointerClick
{
    /// <summary>Real seconds in which keys still belong to the run.</summary>
    public float leastTime = 0.5f;

    /// <summary>Degrees to each side.</summary>
    public float turning = 35;

    private static readonly Key[] Keys = [Key.Enter, Key.Space, Key.Escape, Key.Up, Key.Down, Key.Left, Key.Right, Key.W, Key.A, Key.S, Key.D, Key.E];

    private float shownFor;

    public void OnPointerClick(PointerEvent pointer) => End();

    protected override void OnActivate() => shownFor = 0;

    protected override void OnUpdate(in FrameTime time)
    {
        shownFor += time.RealDelta;
        GameElementSplineMove.Instance?.itemParentNode?.Angles = new(0, 180 + (MathF.Sin(shownFor * 1.5f) * turning), 0);
        foreach (var key in Keys)
            if (Input.WasReleased(key)) End();
    }

    private void End()
    {
        if (shownFor < leastTime) return;

        // What was pressed meanwhile was no move.
        PlayerController.Instance?.ClearInput();
        GameElementSplineMove.Instance?.DisableTutorialItemHint();
    }
}
