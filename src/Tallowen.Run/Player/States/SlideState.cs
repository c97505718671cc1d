/*
 * Lowers the runner's colliders and arms his attack box for config.duration, then returns to
 * IdleState. OnEnter changes the shapes and calls ReadyAttack; while the slide lasts, the box
 * reports each hit to OnDamaged, which pays by what ReadyAttack has found out. OnExit takes back
 * the shapes, the box and the damage, so both methods must be changed together.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Slides under what hangs low and knocks over whom he meets.</summary>
internal sealed class SlideState : RunnerState
{
    private readonly PlayerController.RollingConfig config;
    private readonly Collider? blockCollider;
    private bool isMustPerfect;
    private float coinNumber;
    private bool isCriticalDamage;

    public SlideState(PlayerController owner, HierarchicalStateMachine hsm)
        : base(owner, hsm)
    {
        config = owner.rollingConfig;
        blockCollider = owner.blockSensor.Owner.Get<Collider>();
        // Subscribed once per state object and not per slide, or a hit would be counted again for
        // each earlier slide.
        if (config.attackBox is { } box) box.DamageEvent += OnDamaged;
    }

    public override Allowed Allows => Allowed.Usual | Allowed.Skill;

    /// <summary>
    /// The flag is cleared in OnExit, so a slide out of a jump keeps the impact speed to its end.
    /// </summary>
    protected override float FallSpeed => owner.previousIsJumping ? owner.moveConfig.impactSpeed : base.FallSpeed;

    public override void SwipeUp()
    {
        if (!owner.LeapAtTarget(PlayerControllerStateName.PreAirAttackState) && owner.IsGrounded) owner.Accept(PlayerControllerStateName.JumpState);
    }

    public override void SwipeDown() => owner.Accept(PlayerControllerStateName.SlideState);

    public override void SwipeAside(LaneLocomotion.SwitchDirection side, bool isFree) => owner.StepAside(side, isFree);

    public override void OnEnter()
    {
        After(config.duration, PlayerControllerStateName.IdleState);
        SetShape(config.colliderHeight, config.colliderCenter);
        if (blockCollider is not null)
        {
            // Size and centre are both halved in height, so the box shrinks towards the ground:
            // centre 1 and size 2 reach from 0 to 2, afterwards from 0 to 1. The values come from
            // config and not from the collider, so a repeated slide doesn't halve them twice.
            blockCollider.shape = blockCollider.shape with { Size = config.frontSrcSize * new Vector3(1, 0.5f, 1) };
            blockCollider.center = config.frontSrcCenter * new Vector3(1, 0.5f, 1);
        }

        ReadyAttack();
        ShowSlide();
    }

    public override void OnExit()
    {
        owner.ResetPendingMove();
        if (config.attackBox is { } box)
        {
            box.SetEnable(false);
            box.enableTargetCheck = false;
            box.EnemyCheckList.Clear();

            // Not what it was at the start: a power-up may have come meanwhile.
            box.damage.damagePoint = owner.attributeConfig.AttackPoint;
        }

        EndSlide();
        SetShape(config.srcHeight, config.srcCenter);
        if (blockCollider is not null)
        {
            blockCollider.shape = blockCollider.shape with { Size = config.frontSrcSize };
            blockCollider.center = config.frontSrcCenter;
        }

        owner.previousIsJumping = false;
    }

    private void SetShape(float height, Vector3 center) => (owner.characterController.height, owner.characterController.center) = (height, center);

    private void ReadyAttack()
    {
        // Without GameData the call below is skipped and its out value not written; this keeps the
        // number of an earlier slide from staying.
        coinNumber = 0;
        isMustPerfect = GameData.Instance?.DataSource.CheckHasAbility(ModifyDataType.ForwardPerfectCoin, out coinNumber) == true;
        // An enemy who is winding up makes the attack perfect too, but leaves isMustPerfect false,
        // so OnDamaged pays no coins for it.
        if (isMustPerfect || IsSomebodyWindingUp()) owner.perfectAttackController?.SetPerfectAttack();
        if (config.attackBox is not { } box) return;
        // Passed by ref, so the check can change the box's damage itself; OnExit writes the normal
        // attack points back.
        isCriticalDamage = GameDataSourceModel.CheckCriticalDamage(ref box.damage.damagePoint, ignoreUI: true);
        box.SetEnable(true);
        box.enableTargetCheck = true;
    }

    private bool IsSomebodyWindingUp()
    {
        foreach (var enemy in config.currentTartgets)
            if (enemy.IsPreparingAttack) return true;
        return false;
    }

    private void OnDamaged(SceneObject target)
    {
        if (target.Get<IDamageable>() is { } damageable) config.attackBox!.EnemyCheckList.Add(damageable);
        if (isCriticalDamage) ScoreAddController.Instance?.EnableCriticalItem();
        var enemy = target.Get<IEnemy>();
        enemy?.UpdateSlideTask();
        if (!isMustPerfect || GameData.Instance is not { } run) return;
        // Each hit shows whole coins, but only a dead enemy adds gold, reckoned from the unrounded
        // number: 2.5 shows 2 and passes 2.5 on.
        ScoreAddController.Instance?.AddCoinItem((int)coinNumber);
        if (enemy is { IsDead: true }) run.GoldNumber += GameData.CalculateFloatGold(coinNumber);
    }
}
