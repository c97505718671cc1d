/*
 * Takes an effect from the pool on activation and leads it along an arc, reading both ends anew
 * each frame so that they may move. It goes back to the pool when the time is up or on
 * deactivation, whichever comes first.
 */
namespace Tallowen.Run.Player.Following;

/// <summary>Each time it is switched on, an effect flies on an arc from one place to another.</summary>
public sealed class AutoMoveTargetPosition : Component
{
    /// <summary>Empty, the nearest container above names it.</summary>
    public SceneObject? targetPosition;
    public required SceneObject originalPosition;
    public required Template fxTemplate;
    public float duration = 1;

    private Timer timer;
    private SceneObject? fxObj;
    private Vector3 bend;

    public static AutoMoveTargetPositionContainer? FindContainer(SceneObject from) => from.GetAbove<AutoMoveTargetPositionContainer>();

    protected override void OnCreate()
    {
        targetPosition ??= FindContainer(Owner)?.target;
        // Drawn once, so later flights of this object bend the same way.
        bend = new Vector3(Rng.Looks.Between(0, 1), Rng.Looks.Between(-5, 5), 0);
    }

    protected override void OnActivate()
    {
        timer = new Timer(duration);
        fxObj = ParticlePool.Instance?.CreateFx(fxTemplate, Owner.WorldPosition, Quaternion.Identity);
    }

    protected override void OnDeactivate() => End();

    protected override void OnUpdate(in FrameTime time)
    {
        if (fxObj is null || targetPosition is null) return;
        timer.Update();
        Vector3 from = originalPosition.WorldPosition, to = targetPosition.WorldPosition, center = ((from + to) / 2) - bend;
        // Turns the arm from center to the start into the arm to the end; a share of 0 gives from,
        // 1 gives to.
        fxObj.WorldPosition = center + Maths.Slerp(from - center, to - center, timer.NormalizedTime);
        if (timer.IsEnd) End();
    }

    private void End()
    {
        if (fxObj is not null) ParticlePool.Instance?.RecycleFx(fxObj);
        // Forgotten here, so that a deactivation after the end doesn't recycle it twice.
        fxObj = null;
    }
}
