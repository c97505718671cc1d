/*
 * Singles out one target for the tutorial and raises an event at each stage of the attack on it.
 * While TutorialMode is on, the sensor hands newcomers to ShowTutorialTarget, which keeps the
 * latest in tutorialTarget and locks it. NoticeTutorialTarget and UpdateRollTarget then tell that
 * it is within reach, and WatchTutorialTarget, run on every update, that it winds up.
 */
namespace Tallowen.Run.Combat.Aiming;

/// <content>One target at a time, and which way to swipe at it.</content>
public sealed partial class AvailableTargets
{
    private Indicator? tutorialTarget;

    /// <summary>A target has come, and the swipe that it asks for.</summary>
    public event Action<Indicator, InputDirectionType>? OnIndicatorInSight;

    /// <summary>It is near enough for a blow.</summary>
    public event Action? OnNormalAttackAvailable;

    /// <summary>It winds up: now a blow would be perfect.</summary>
    public event Action? OnPerfectAttackAvaliable;

    public bool TutorialMode
    {
        get;
        set
        {
            // Without a sensor the mode stays off, and setting the same value twice does not
            // subscribe twice.
            if (field == value || tutorialModeSliceTargetSensor is not { } sensor) return;
            field = value;
            if (value) sensor.TriggerEnter += ShowTutorialTarget;
            else sensor.TriggerEnter -= ShowTutorialTarget;
            sensor.SetEnable(value);
            if (!value) tutorialTarget = null;
        }
    }

    /// <summary>The runner has somebody before his feet.</summary>
    public void UpdateRollTarget(ISlicableTarget target)
    {
        if (tutorialTarget is { markAsForward: true } shown && shown.slicableTarget == target) OnNormalAttackAvailable?.Invoke();
    }

    private void ShowTutorialTarget(Collider other)
    {
        if (Describe(other, other.Owner.Tag == Tags.FlyingEnemy) is not { } target) return;
        // Describe has left enemy empty, but WatchTutorialTarget needs it, for those in the air
        // too.
        target.enemy = target.obj.Get<IEnemy>();
        target.markedAsJumpEnemy = target.slicableTarget is AttackEnemy;
        var direction = DirectionOf(target.slicableTarget.Locomotion?.CurrentSpline);
        target.markAsForward = direction == InputDirectionType.Down;
        CurrentLockedIndicator = tutorialTarget = target;
        OnIndicatorInSight?.Invoke(target, target.isFlyingEnemy ? InputDirectionType.Jump : direction);
    }

    /// <summary>
    /// Left is also the answer when the spline, the lane or a match is missing.
    /// </summary>
    private InputDirectionType DirectionOf(Spline? spline)
    {
        if (spline is null || Runner?.locomotion is not { CurrentLane: { } lane } way) return InputDirectionType.Left;
        if (IsOn(lane.leftSpline)) return InputDirectionType.Left;
        if (IsOn(lane.rightSpline)) return InputDirectionType.Right;
        return IsOn(way.CurrentSpline) ? InputDirectionType.Down : InputDirectionType.Left;

        // The spline that follows counts as the same lane, so a target just beyond the seam is
        // still found.
        bool IsOn(Spline? side) => side is not null && (side == spline || SplinePathHelper.GetNextSpline(side) == spline);
    }

    private void NoticeTutorialTarget(ISlicableTarget target)
    {
        if (tutorialTarget is { markAsForward: false } shown && shown.slicableTarget == target) OnNormalAttackAvailable?.Invoke();
    }

    private void WatchTutorialTarget()
    {
        if (tutorialTarget?.enemy is not { IsPreparingAttack: true }) return;
        OnPerfectAttackAvaliable?.Invoke();
        // Forgotten once announced, so that the next update does not raise the event again.
        tutorialTarget = null;
    }
}
