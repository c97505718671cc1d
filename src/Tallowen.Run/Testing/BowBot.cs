namespace Tallowen.Run.Testing;

/// <summary>Shoots in a bow episode: taps where the nearest target is seen.</summary>
public sealed class BowBot
{
    /// <summary>Frames between two taps: as quick as somebody who has to aim.</summary>
    public int Pause { get; init; } = 21;

    private readonly List<BowEnemy> targets = [];
    private Vector2 aim;

    public void Play(InputFrame next)
    {
        (next.Pointer, next.IsPointerDown) = (aim, false);
        if (Clock.Frame % Pause != 0 || FPSModeController.Instance is not { EnableFpsMode: true, ArrowCount: > 0 } || Camera.Main is not { } eye) return;
        targets.Clear();
        Scene.FindAll(targets);
        BowEnemy? nearest = null;
        foreach (var target in targets)
            if (target.IsFree && (nearest is null || target.Middle.Z < nearest.Middle.Z)) nearest = target;
        if (nearest is null) return;
        var seen = eye.ToCanvas(Air.Bend(nearest.Middle));
        next.Pointer = aim = new(seen.X, seen.Y);
        next.IsPointerDown = true;
    }
}
