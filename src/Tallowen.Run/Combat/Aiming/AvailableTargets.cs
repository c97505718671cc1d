namespace Tallowen.Run.Combat.Aiming;

/// <summary>Chooses whom the runner leaps at, and strikes.</summary>
public sealed class AvailableTargets : Component
{
    /// <summary>Each strike is a copy of this.</summary>
    public DamageArgs args = new();

    private readonly List<Indicator> validFlyingTargetsList = [];

    /// <summary>Something was struck.</summary>
    public event Action<SceneObject>? OnDamageEvent;

    public Indicator? CurrentLockedIndicator { get; private set; }

    /// <summary>Offers a target in the air.</summary>
    public void AddFlyingTarget(Indicator target) => validFlyingTargetsList.Add(target);

    /// <summary>Tries to lock a target on the lane of that side, or above.</summary>
    public bool CheckHasTargetToAttack(InputDirectionType direction, bool isGrounded)
    {
        if (validFlyingTargetsList.Count == 0 || isGrounded || PlayerController.Instance is not { CanSlice: true } player) return false;
        var lane = player.locomotion.CurrentLane;
        var spline = direction switch
        {
            InputDirectionType.Left => lane?.leftSpline,
            InputDirectionType.Right => lane?.rightSpline,
            InputDirectionType.Jump => player.locomotion.CurrentSpline,
            _ => null,
        };
        if (spline is null || (LastOn(spline) ?? LastOn(SplinePathHelper.GetNextSpline(spline))) is not { } found) return false;
        CurrentLockedIndicator = found;
        return true;
    }

    /// <summary>Strikes the locked target and lets go of it.</summary>
    public void OnDamageTarget(Vector3 lockTargetPosition, InputDirectionType type)
    {
        if (CurrentLockedIndicator is not { } target || !target.slicableTarget.IsValidTarget) return;
        var hit = args.Clone();
        hit.attackType = target.isFlyingEnemy ? GenericAttackType.PlayerAirAttack : type switch
        {
            InputDirectionType.Left => GenericAttackType.LeftSliceAttack,
            InputDirectionType.Right => GenericAttackType.RightSliceAttack,
            _ => hit.attackType,
        };
        var perfect = PlayerController.Instance?.perfectAttackController;
        var isPerfect = perfect?.PerfectAttackCheck() == true || target.mustPerfect;
        hit.additionalEffect = isPerfect ? AdditionalEffect.PerfectAttack : AdditionalEffect.None;
        if (target.damageable?.Damage(hit) == true)
        {
            perfect?.ApplyPerfectAttack(isPerfect, target.enemy is { IsDead: true });
            OnDamageEvent?.Invoke(target.obj);
        }

        validFlyingTargetsList.Remove(target);
        CurrentLockedIndicator = null;
    }

    /// <summary>How fast to play a movement of one second so that it takes the given time.</summary>
    public static float InitAirPreAttackAnimationSpeed(float realDuration) => realDuration == 0 ? 1 : 1 / realDuration;

    private Indicator? LastOn(Spline? spline) =>
        spline is null ? null : validFlyingTargetsList.FindLast(target => target.CheckTargetValid() && target.slicableTarget.Locomotion?.CurrentSpline == spline);
}
