namespace Tallowen.Run.Combat.Aiming;

/// <summary>Knows whom the runner can strike or leap at, locks one by the direction of a swipe, and strikes.</summary>
public sealed partial class AvailableTargets : Component
{
    /// <summary>Each strike is a copy of this.</summary>
    public DamageArgs args = new();

    /// <summary>Meets those on the ground.</summary>
    public SensorController? attackSensor;

    /// <summary>Meets those in the air.</summary>
    public SensorController? airAttackSensor;
    public SensorController? tutorialModeSliceTargetSensor;
    public bool disableSlice;
    public bool disableAirAttack;

    /// <summary>Metres around a target on the ground that a strike reaches too.</summary>
    public float attackBoxSize = 2;

    /// <summary>A strike from nearer than this is perfect.</summary>
    public float perfectDistance = 3;
    public bool enableDebug;

    private const float LongestApproach = 2;

    private static readonly Log Log = new(typeof(AvailableTargets));

    private readonly List<Indicator> validTargetsList = [];
    private readonly List<Indicator> validFlyingTargetsList = [];
    private readonly List<Collider> splashed = new(32);

    // Who comes back from the pool is described in the same record again.
    private readonly Dictionary<SceneObject, Indicator> known = new(MostKnown);

    /// <summary>Made ahead, for those who come for the first time in the middle of a run.</summary>
    private readonly Stack<Indicator> blank = new(Enumerable.Range(0, MostKnown).Select(static _ => new Indicator { obj = null!, slicableTarget = null! }));
    private const int MostKnown = 128;

    private readonly DamageArgs hit = new();
    private PlayerController? owner;

    /// <summary>Something was struck.</summary>
    public event Action<SceneObject>? OnDamageEvent;

    public Indicator? CurrentLockedIndicator { get; private set; }

    private PlayerController? Runner => owner ??= Owner.Get<PlayerController>();

    /// <summary>How fast to play a movement of one second so that it takes the given time.</summary>
    public static float InitAirPreAttackAnimationSpeed(float realDuration) => realDuration == 0 ? 1 : 1 / realDuration;

    public static float InitSlicePreAttackAnimationSpeed(float realDuration) => InitAirPreAttackAnimationSpeed(realDuration);

    public void SetCurrentIndicator(Indicator? target) => CurrentLockedIndicator = target;

    /// <summary>Tries to lock a target on the lane of that side, or on his own.</summary>
    public bool CheckHasTargetToAttack(InputDirectionType direction, bool isGrounded)
    {
        if (enableDebug && !isGrounded) Log.Debug($"Check Have air enemy");
        if ((isGrounded ? disableSlice : disableAirAttack) || Runner is not { CanSlice: true } runner || runner.locomotion.CurrentLane is not { } lane)
            return false;
        var spline = direction switch
        {
            InputDirectionType.Left => lane.leftSpline,
            InputDirectionType.Right => lane.rightSpline,
            InputDirectionType.Jump => runner.locomotion.CurrentSpline,
            _ => null,
        };
        if (spline is null) return false;
        var list = isGrounded ? validTargetsList : validFlyingTargetsList;
        var isOnWay = LastOn(list, spline, out var found) || LastOn(list, SplinePathHelper.GetNextSpline(spline), out found);
        if (!isOnWay) return false;
        if (found is null && enableDebug) Log.Debug($"Locked Target Fail");
        CurrentLockedIndicator = found;
        return found is not null;
    }

    /// <summary>Strikes the locked target and lets go of it.</summary>
    public void OnDamageTarget(Vector3 lockTargetPosition, InputDirectionType type)
    {
        if (CurrentLockedIndicator is not { } target) return;
        hit.CopyFrom(args);
        hit.attackType = target.isFlyingEnemy ? GenericAttackType.PlayerAirAttack : type switch
        {
            InputDirectionType.Left => GenericAttackType.LeftSliceAttack,
            InputDirectionType.Right => GenericAttackType.RightSliceAttack,
            _ => hit.attackType,
        };
        var perfect = Runner?.perfectAttackController;

        // Asked in any case: a hit uses up what was promised.
        var isPerfect = perfect?.PerfectAttackCheck() == true | target.mustPerfect;
        hit.additionalEffect = isPerfect ? AdditionalEffect.PerfectAttack : AdditionalEffect.None;
        GameDataSourceModel.CheckCriticalDamage(ref hit.damagePoint, ignoreUI: false);
        if (!target.obj.ActiveInScene || !target.slicableTarget.IsValidTarget) return;

        if (target.damageable?.Damage(hit) == true)
        {
            perfect?.ApplyPerfectAttack(isPerfect, target.enemy is { IsDead: true });
            OnDamageEvent?.Invoke(target.obj);
        }

        if (target.enemy is { } enemy) Splash(target, enemy);
        if (!validTargetsList.Remove(target)) validFlyingTargetsList.Remove(target);
        CurrentLockedIndicator = null;
    }

    /// <summary>Seconds until he is there.</summary>
    public float CaculateMoveDuration()
    {
        if (CurrentLockedIndicator is not { } target)
        {
            Log.Error("No valid locked target , Maybe logic error!");
            return 0;
        }

        if (Runner is not { MoveSpeed: not 0 } runner) return 0;
        return Vector3.Dot(target.slicableTarget.CurrentPosition - runner.Owner.WorldPosition, runner.Owner.Forward) / runner.MoveSpeed;
    }

    /// <summary>How long a strike on the ground takes, and how long its swing.</summary>
    /// <param name="sliceAttackDuration">Of the strike itself.</param>
    public (float Duration, float AnimationTime, Indicator? Target) InitSliceAttackTimer(float sliceAttackDuration)
    {
        var way = Math.Clamp(CaculateMoveDuration(), 0, LongestApproach);
        var target = CurrentLockedIndicator;
        if (target is { enemy: not null, slicableTarget.Locomotion: { } at } && Runner is { } runner
            && SplinePathHelper.DistanceBetweenTarget(at, runner.locomotion) < perfectDistance)
            runner.perfectAttackController?.SetPerfectAttack();
        return (MathF.Max(way, sliceAttackDuration), MathF.Min(MathF.Max(way - sliceAttackDuration, 0.1f), way), target);
    }

    protected override void OnCreate()
    {
        if (attackSensor is not null)
        {
            attackSensor.TriggerEnter += other => Enter(other, isFlying: false);
            attackSensor.TriggerExit += other => Leave(validTargetsList, other);
        }

        if (airAttackSensor is not null)
        {
            airAttackSensor.TriggerEnter += other => Enter(other, isFlying: true);
            airAttackSensor.TriggerExit += other => Leave(validFlyingTargetsList, other);
        }

        tutorialModeSliceTargetSensor?.SetEnable(false);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        WatchTutorialTarget();
        Prune(validTargetsList);
        Prune(validFlyingTargetsList);
    }

    private static void Prune(List<Indicator> list)
    {
        for (var i = list.Count - 1; i >= 0; i--)
            if (!list[i].obj.ActiveInScene || list[i].enemy is { IsDead: true }) list.RemoveAt(i);
    }

    private static void Leave(List<Indicator> list, Collider other)
    {
        if (other.Entity.Get<ISlicableTarget>() is not { } target) return;
        for (var i = 0; i < list.Count; i++)
        {
            if (list[i].slicableTarget != target) continue;
            list.RemoveAt(i);
            return;
        }
    }

    /// <summary>The last one in the list wins, not the nearest. Whoever stands at the very end of the lane can't be locked, but is there.</summary>
    private static bool LastOn(List<Indicator> list, Spline? spline, out Indicator? found)
    {
        found = null;
        var isAnybody = false;
        foreach (var target in list)
        {
            if (spline is null || !target.CheckTargetValid() || target.slicableTarget.Locomotion is not { } at || at.CurrentSpline != spline) continue;
            isAnybody = true;
            if (at.CurrentTF < 1) found = target;
        }

        return isAnybody;
    }

    private Indicator? Describe(Collider other, bool isFlying)
    {
        var thing = other.Entity;
        if (thing.Get<ISlicableTarget>() is not { IsValidTarget: true } target || target is IMoveable { IsMoving: true }) return null;
        if (!known.TryGetValue(thing, out var found))
        {
            if (!blank.TryPop(out found)) found = new() { obj = thing, slicableTarget = target };
            (found.obj, found.slicableTarget) = (thing, target);
            known.Add(thing, found);
        }

        (found.slicableTarget, found.damageable, found.moveable, found.enemy) = (target, thing.Get<IDamageable>(), target as IMoveable, null);
        (found.isFlyingEnemy, found.mustPerfect, found.markAsForward, found.markedAsJumpEnemy) = (isFlying, false, false, false);
        return found;
    }

    private void Enter(Collider other, bool isFlying)
    {
        if (Describe(other, isFlying) is not { } target) return;
        if (isFlying) target.markedAsJumpEnemy = target.slicableTarget is AttackEnemy;
        else target.enemy = target.obj.Get<IEnemy>();
        NoticeTutorialTarget(target.slicableTarget);
        (isFlying ? validFlyingTargetsList : validTargetsList).Add(target);
    }

    /// <summary>Who stands around the target is hit by the same strike, himself again included.</summary>
    private void Splash(Indicator target, IEnemy enemy)
    {
        hit.additionalEffect = AdditionalEffect.None;
        splashed.Clear();
        Physics.Overlap(target.slicableTarget.CurrentPosition, attackBoxSize, Layers.Everything, splashed);
        foreach (var other in splashed)
        {
            if (other.Entity == Owner || other.Owner.Get<IDamageable>() is not { } damageable) continue;
            damageable.Damage(hit);
            OnDamageEvent?.Invoke(other.Entity);
        }

        if (enemy.IsDead) target.slicableTarget.UpdateSliceDeadTask();
    }
}
