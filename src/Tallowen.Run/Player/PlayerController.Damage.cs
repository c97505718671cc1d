/*
 * Decides what a hit, a fall or a collision costs the runner, and leads him through death and
 * revival. Damage, Kill and FrontTriggerEnter take hearts through Hurt, which also starts his
 * protection. When none are left, a death state follows, and Dead chooses between Revive,
 * AutoRevive and an offer to the player. Both revivals pass ReturnToLevel and then go to
 * RevivingState or let him stand up where he is. The choice rests on deadType and
 * reviveWithSafePoint, noted when he was struck, so these must be set before the state changes.
 */
namespace Tallowen.Run.Player;

/// <content>What hurts him, what protects him, how he dies and how he comes back.</content>
public sealed partial class PlayerController
{
    /// <summary>Protects him against one hit.</summary>
    public ShieldEffect? shieldEffect;

    // Seconds by which protection may grow, and in which steps.
    private const float MostMercy = 1.5f;
    /// <summary>
    /// Six such steps use up the 1.5 seconds of MostMercy.
    /// </summary>
    private const float Breath = 0.25f;
    /// <summary>
    /// Seconds of running that he looks ahead: at a speed of 10 that is 6 units.
    /// </summary>
    private const float Reaction = 0.6f;

    // Heights at which he looks: a fence is only low, a board only high.
    private const float Knee = 0.45f;
    private const float Brow = 1.45f;
    private static readonly int Dangers = Layers.Mask(Layers.Default, Layers.Enemy, Layers.Bullets);

    internal InvincibleType invincibleType;
    internal CharacterFlickerController flickerController = null!;
    /// <summary>
    /// Remembers which automatic route has been used; Revive sets it back to Normal, so the routes
    /// are open again after it.
    /// </summary>
    internal ReviveState reviveState;
    internal bool isDead;
    internal DeadType deadType;
    internal bool reviveWithSafePoint;
    /// <summary>
    /// Negative sends him back to a safe point behind, 1 to one ahead.
    /// </summary>
    internal int reviveDirection = 1;
    internal Spline? overrideReviveSpline;

    /// <summary>A place named by the pit that he fell into.</summary>
    public SafeSegment? safeSegment;
    internal Vector3 deadOverridePosition;
    internal bool applyOverridePosition;
    internal bool willBackCrash;
    internal bool needMagnetEffect;

    /// <summary>
    /// Protect without seconds reuses this timer's length, so whoever puts in a special length must
    /// see that the usual one returns; UpdateInvincibleTimer does that.
    /// </summary>
    private Timer invincibleTimer;
    private ReviveController reviveController = null!;
    private ReviveItem? pendingProp;
    /// <summary>
    /// True after an automatic revival; it keeps Dead from calling Revive by itself at the next
    /// death. Revive and OfferRevive clear it.
    /// </summary>
    private bool autoRevive;
    /// <summary>
    /// Seconds by which protection may still be prolonged; refilled by ReturnToLevel and
    /// BeginMercy, used up by HasMercy.
    /// </summary>
    private float mercy;

    /// <summary>The level is won: nothing can take that away any more.</summary>
    internal bool HasWon => Hsm.CurrentState is WonState;

    /// <summary>
    /// In the air without a jump of his own, so there is nothing below to land on yet.
    /// </summary>
    private bool IsAboveHole => !characterController.IsGrounded && !applyJumpMovement;

    /// <summary>
    /// Reasons that hold against every attack, even the hunting car's, which the check of
    /// invincibleType lets through.
    /// </summary>
    private bool IsRefusingHits => !State.Allows.HasFlag(Allowed.Hits) || IsSliceAttacking
        || giant.inGaint || IsDead || isBossBattleAcceleration || IsBoostMoving
        || MoveType is PlayerMoveType.Boost or PlayerMoveType.RideRocket
        || IBossBattle.Instance?.InVictoryWaitState() == true;

    /// <summary>Takes a hit, or refuses it.</summary>
    [Message]
    public bool Damage(DamageArgs args)
    {
        if (IsRefusingHits || fpsModeEnabled) return false;
        if (args.attackType == GenericAttackType.EnemyJumpAttack
            && Hsm.CurrentState is JumpState or AirLeap) return false;
        var isFromCar = args.attackType == GenericAttackType.HuntingCar;
        // Protection refuses a hit only outside a hunt, and never one from the hunting car.
        if (invincibleType != InvincibleType.None && !hunt.isHuntingState && !isFromCar) return false;
        // The roll comes before the shield, so a hit that misses by luck doesn't use the shield
        // up.
        if (GameData.Instance is { DataSource: var sheet }
            && GameDataSourceModel.TestPropbilty(sheet.GetFloatParameter(ModifyDataType.IgnoreEnemyDamagePropobility)))
        {
            ScoreAddController.Instance?.EnableMissItem();
            return false;
        }

        // A hit that breaks the shield counts as taken: the caller gets true though no heart is
        // lost.
        if (BreakShield()) return true;
        // The car's own hit can't be paid for by letting the car come closer, so it costs hearts.
        Hurt(args.damagePoint, canCarHelp: !isFromCar);
        if (attributeConfig.HP <= 0) DieOf(args);
        else if (State.Allows.HasFlag(Allowed.Falls)) Flinch();
        return true;
    }

    /// <summary>He has fallen off the road.</summary>
    [Message]
    public void Kill()
    {
        // Falling while already dead starts no second death. It only makes sure that the coming
        // revival leads to a safe point ahead.
        if (IsDead)
        {
            reviveDirection = 1;
            attributeConfig.HP = 0;
            reviveWithSafePoint = true;
            return;
        }

        if (!State.Allows.HasFlag(Allowed.Falls)) return;
        (deadType, reviveDirection, reviveWithSafePoint) = (DeadType.FallDownCliff, 1, true);
        // A spline named by an earlier obstacle must not decide where he returns after this fall.
        overrideReviveSpline = null;
        deadOverridePosition = Owner.WorldPosition;
        // BreakShield stands behind the test for protection, so a protected fall leaves the shield
        // whole. In either case he is still brought back to the road below.
        if (invincibleType == InvincibleType.None && !BreakShield() && !IsBoostMoving)
        {
            // A fall takes one heart even during a hunt. From 3 hearts he goes on with 2 and
            // returns to safety; from 1 he dies, unless the resume ability gives something back.
            Hurt(1, canCarHelp: false);
            if (attributeConfig.HP > 0)
            {
                ShowHit();
                flickerController.StartFlicker(invincibleTimer.Duration);
            }
        }

        if (attributeConfig.HP > 0)
        {
            isDead = false;
            ItemEffectManager.Instance?.CancelEffect();
            GoToSafety();
        }
        else
        {
            Die(PlayerControllerStateName.DeadState);
        }
    }

    /// <summary>The player wants to go on with a thing that he owns.</summary>
    public void ReviveWithProp(ReviveItem prop)
    {
        // Must be set before Revive, because StandUpHere reads it to give the item's effect.
        pendingProp = prop;
        reviveController.Reset();
        Revive();
    }

    public void Revive()
    {
        ClearInput();
        // Fills the hearts up to the stat sheet's maximum, unlike AutoRevive, which may bring him
        // back with fewer.
        attributeConfig.Reset();
        customization.ChangeBack();
        if (reviveController.CheckReviveCountValid()) flickerController.StartFlicker(autoReviveSpan);
        reviveState = ReviveState.Normal;
        // Lifts the pause that OfferRevive set and starts protection before he enters his next
        // state.
        ReturnToLevel();
        if (deadType == DeadType.FallDownCliff || reviveWithSafePoint) Hsm.ChangeState(PlayerControllerStateName.RevivingState);
        else StandUpHere();

        GamePropManager.Instance?.AddAutoPropEffect(EffectOpportunity.GameOver);
        UpdateRunAnimationSpeed(force: true);
        skillManager?.RefreshSkill();
        autoRevive = false;
        // Counted only now, so that the check above still judged the revivals before this one.
        reviveController.AddReiveCount();
        ResetAnimator(resetAttack: true);
        IBossBattle.Instance?.ResetBossAI();
    }

    /// <summary>A pet, or the second hero, brings the run back.</summary>
    public void AutoRevive()
    {
        ClearInput();
        // A pet gives at least one heart and leaves a larger maximum alone: with ReviveHearts of 0
        // he gets 1. The second hero refills only when no hearts are left, which is so after Dead.
        if (reviveState == ReviveState.AbilityRevive)
        {
            attributeConfig.ResetWithHP(MathF.Max(1, customization.ReviveHearts), alwaysUpdateConfig: false);
            customization.PlayPetReviveEffect();
        }
        else if (reviveState == ReviveState.RelayRevive)
        {
            reviveController.DoRelay();
            if (attributeConfig.HP <= 0) attributeConfig.Reset();
        }

        if (reviveController.CheckReviveCountValid()) flickerController.StartFlicker(autoReviveSpan);
        autoRevive = true;
        reviveController.ResetTimer();
        ReturnToLevel();
        isDead = false;
        ResetAnimator(resetAttack: true);
        UpdateRunAnimationSpeed(force: true);
        IBossBattle.Instance?.ResetBossAI();
        // The relay is tested first, so the second hero stands up at once even when the first fell
        // into a pit.
        if (reviveState == ReviveState.RelayRevive) Stand();
        else if (deadType == DeadType.FallDownCliff || reviveWithSafePoint) Hsm.ChangeState(PlayerControllerStateName.RevivingState);
        else DoAutoRevive();
    }

    /// <summary>Sends him to a death that no later wish can replace.</summary>
    internal void Die(string state)
    {
        isDead = true;
        // Drops the wishes that already wait; the flag in the next call holds off those that come
        // after.
        Hsm.CleanPendingState();
        Hsm.ChangeState(state, overwriteFlag: false);
    }

    /// <summary>His death has been played: decides how the run goes on.</summary>
    internal void Dead()
    {
        attributeConfig.HP = 0;
        isDead = true;
        comboController?.InterrupteCombo();
        perfectAttackController?.InterruptePerfectCombo();
        CameraEffectManager.GetInstance()?.StartScreenEffect(CameraEffectManager.SpeedLine, false);
        // Without game data no route is chosen and he stays dead.
        if (GameData.Instance is not { } run) return;

        // Called once and before the tests, since it moves reviveState on. If Revive is chosen
        // after all, that sets the state back to Normal.
        var isAutomatic = TakeAutomaticRoute(run);
        if (reviveController.CheckCanRevive() && !autoRevive) Revive();
        else if (!isAutomatic) OfferRevive();
        else if (reviveState == ReviveState.RelayRevive) Hsm.ChangeState(PlayerControllerStateName.RelayViewState, overwriteFlag: false);
        else AutoRevive();
    }

    /// <summary>For as long as the last time.</summary>
    internal void Protect(InvincibleType type)
    {
        invincibleTimer.Reset();
        ChangeInvincibleType(type);
    }

    /// <summary>The power-up that protected him is over.</summary>
    internal void EndInvincibleEffect()
    {
        // Written directly, because ChangeInvincibleType refuses to leave the Effect state.
        invincibleType = InvincibleType.None;
        BeginMercy();
    }

    /// <summary>What he couldn't get out of the way of any more doesn't hurt him.</summary>
    internal void BeginMercy()
    {
        // The first step is tried at once; with no danger near, no protection follows.
        mercy = MostMercy;
        HasMercy();
    }

    /// <summary>Whether a pet or the second hero can bring him back, and who of them.</summary>
    private bool TakeAutomaticRoute(GameData run)
    {
        var canRelay = reviveController.CheckCanRelay() && run.UseExternalData && customization.HasRelayCharacter;
        // The pet's ability goes first, the second hero after it. With both, the first death gives
        // AbilityRevive, the second RelayRevive, and the third falls to the default, which returns
        // false. If no relay is possible, Normal still moves on to AbilityRevive, but returns
        // false too.
        switch (reviveState)
        {
            case ReviveState.Normal when run.DataSource.CheckHasAbility(ModifyDataType.DeadBoostTime, out _):
                reviveState = ReviveState.AbilityRevive;
                return true;
            case ReviveState.Normal when !reviveController.CheckCanRelay():
                reviveState = ReviveState.AbilityRevive;
                return false;
            case ReviveState.Normal or ReviveState.AbilityRevive when canRelay:
                reviveState = ReviveState.RelayRevive;
                return true;
            default:
                return false;
        }
    }

    /// <summary>Back onto the road at once: a key or a ride of this very frame would keep him below it.</summary>
    private void GoToSafety() => Hsm.ForceChangeState(PlayerControllerStateName.RevivingState);

    /// <summary>
    /// The level stays paused until ReturnToLevel sets it to Normal.
    /// </summary>
    private void OfferRevive()
    {
        autoRevive = false;
        MoveType = PlayerMoveType.Normal;
        Hsm.ChangeState(PlayerControllerStateName.WaittingReviveState);
        if (GamePropManager.Instance is { } offers) offers.OverPropPanelEnable = true;
        LevelStateMachine.GetInstance()?.ChangeState(LevelStateMachine.Pause);
    }

    private void ReturnToLevel()
    {
        skillLocked = revertInput = previousIsCounter = false;
        LevelStateMachine.GetInstance()?.ChangeState(LevelStateMachine.Normal);
        if (!hunt.isHuntingState) hunt.LookAhead();
        mercy = MostMercy;
        // The type matters: when the time is over, only Revive protection can be prolonged by
        // HasMercy.
        Protect(InvincibleType.Revive, reviveInvincibleTime);
        flickerController.StartFlicker(reviveInvincibleTime);
    }

    private void StandUpHere()
    {
        // First of all alive: effects refuse the dead.
        disableLocomotion = isDead = reviveWithSafePoint = false;
        // Only this way back hands out the pending item's effect.
        if (pendingProp is { } item) ItemEffectManager.Instance?.AddEffect(item.EffectName, EffectDisplayType.None, force: false);
        needMagnetEffect = true;
        MoveSpeed = moveSpeedBackup;
        deadType = DeadType.None;
        Scene.Find<ICurrentTrack>()?.ResetPlayerDistance();
        Hsm.ChangeState(PlayerControllerStateName.RevivingShowState);
    }

    private void DoAutoRevive()
    {
        MoveSpeed = moveSpeedBackup;
        // Starts the locomotion anew from where he is, so it must come before the update and the
        // reset of the track's distance.
        if (locomotion.CurrentSpline is { } spline) locomotion.InitWithoutRotationReset(spline, Owner.WorldPosition);
        locomotion.UpdateLocomotion();
        Scene.Find<ICurrentTrack>()?.ResetPlayerDistance();
        deadType = DeadType.None;
        reviveWithSafePoint = disableLocomotion = false;
        // AutoRevive has already cleared isDead, which effects need to be accepted.
        ItemEffectManager.Instance?.AddEffect(nameof(EffectType.FuryAttackEffect), EffectDisplayType.None, force: false);
        Hsm.ChangeState(PlayerControllerStateName.RevivingShowState);
    }

    private void DieOf(DamageArgs args)
    {
        // Bombs, the hunting car and back crashes throw him back and end a hunt; an enemy's
        // counter has a death of its own; the rest goes to DeadState.
        if (args.attackType is GenericAttackType.GPEBombAttack or GenericAttackType.HuntingCar || args.additionalEffect == AdditionalEffect.BackCrash)
        {
            deadType = DeadType.KnockMoveCar;
            willBackCrash = args.additionalEffect == AdditionalEffect.BackCrash;
            if (willBackCrash) IBossBattle.Instance?.ClearBullet();
            hunt.Lose();
            Die(PlayerControllerStateName.KnockBackState);
        }
        else if (args.attackType == GenericAttackType.EnemyCounter)
        {
            // Not of the pit that he came out of before.
            deadType = DeadType.TakeDamage;
            Die(PlayerControllerStateName.CounterDeadState);
        }
        else
        {
            // Forced instead of asked for through Die, so that the change doesn't wait among other
            // wishes.
            isDead = true;
            deadType = DeadType.TakeDamage;
            Hsm.ForceChangeState(PlayerControllerStateName.DeadState);
        }
    }

    private void Flinch()
    {
        Stagger();
        // A hit breaks off a counter: he returns to the spline move if he came from there, else to
        // idling.
        if (Hsm.In(PlayerControllerStateName.CounterState))
            Hsm.ChangeState(Hsm.PreviousStateName == PlayerControllerStateName.SplineMoveState
                ? PlayerControllerStateName.SplineMoveState
                : PlayerControllerStateName.IdleState);
    }

    /// <summary>The game holds its breath, and he blinks until he can be hurt again.</summary>
    private void Stagger()
    {
        ShowHit();
        // Reads the time left on the timer, so Hurt must have started protection before this is
        // called.
        flickerController.StartFlicker(invincibleTimer.RemainTime);
        hurtTimeScaleController?.EnableTimeScale(true);
        CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.ShakeEffect);
    }

    private void ShowHit()
    {
        Burst(hitFx, 0.8f);
        animator.SetTrigger(Cues.Hit);
    }

    /// <summary>Costs hearts, unless a car hunts him: then that comes closer instead.</summary>
    private void Hurt(float points, bool canCarHelp)
    {
        animator.SetTrigger(Cues.StartColor);
        Protect(InvincibleType.Normal);
        // The car is asked only when canCarHelp is true. If it catches up, the hearts stay as they
        // are, but cue, protection and notice happen all the same.
        if (!canCarHelp || !hunt.LetCarCatchUp())
        {
            attributeConfig.HP -= points;
            GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Injured);
        }

        attributeConfig.HurtAnimationEvent.SetTrigger();
        // Comes after the loss and before callers look at HP, so a heart given back here can keep
        // him from dying.
        attributeConfig.ApplyHurtResumeHpAbility();
    }

    private bool BreakShield()
    {
        if (shieldEffect is not { } shield) return false;
        // Taken away first, so a hit that arrives while the shield breaks finds none.
        shieldEffect = null;
        shield.HandleDamage();
        Protect(InvincibleType.ShieldEffect, shield.invicinbleTime);
        return true;
    }

    private void Protect(InvincibleType type, float seconds)
    {
        // Replaces whatever time was left, even if that was longer.
        invincibleTimer = new Timer(seconds);
        ChangeInvincibleType(type);
    }

    /// <summary>The invincible state of a power-up ends only with that.</summary>
    private void ChangeInvincibleType(InvincibleType type)
    {
        // A hit or revival during a power-up renews the timer but leaves the type at Effect;
        // EndInvincibleEffect ends it.
        if (invincibleType != InvincibleType.Effect) invincibleType = type;
    }

    private void UpdateInvincibleTimer()
    {
        if (invincibleType == InvincibleType.None) return;
        invincibleTimer.Update();
        if (!invincibleTimer.IsEnd) return;
        // HasMercy has then put in a new timer, so protection must not be ended below.
        if (invincibleType == InvincibleType.Revive && HasMercy()) return;
        // Brings the usual length back. After a last mercy step the timer would hold 0.25 seconds,
        // and the next hit would protect him no longer than that.
        if (invincibleType is InvincibleType.Revive or InvincibleType.ShieldEffect) invincibleTimer = new Timer(invincibleTime);
        ChangeInvincibleType(InvincibleType.None);
    }

    /// <summary>Protection lasts a little longer while something stands close before him: nobody counts its seconds.</summary>
    private bool HasMercy()
    {
        if (mercy <= 0 || !(IsAboutToCrash() || IsAboveHole)) return false;
        // From 1.5 the sixth step leaves 0 and the seventh try is refused, so standing before a
        // wall can't protect him forever.
        mercy -= Breath;
        Protect(InvincibleType.Revive, Breath);
        flickerController.StartFlicker(Breath);
        return true;
    }

    private bool IsAboutToCrash()
    {
        // From behind him: a look that begins in a hole doesn't see it.
        var (at, reach) = (Owner.WorldPosition - Vector3.UnitZ, 1 + (MoveSpeed * Reaction));
        // The rays start one unit behind him, which the 1 in reach makes up for: at a speed of 10
        // they are 7 long and end 6 ahead. Something at either height is enough.
        return Physics.RayCast(at + new Vector3(0, Knee, 0), Vector3.UnitZ, reach, Dangers, out _)
            || Physics.RayCast(at + new Vector3(0, Brow, 0), Vector3.UnitZ, reach, Dangers, out _);
    }

    /// <summary>He has run into something.</summary>
    private void FrontTriggerEnter(Collider other)
    {
        if (IsBeyondWishes || isBossBattleAcceleration || IsBoostMoving || Hsm.In(PlayerControllerStateName.SkillState)) return;
        if (enableDebug) Log.Debug($"Blocked by {other.Owner.Name}");
        // While the second hero is being shown, a collision costs nothing and can't kill, but the
        // obstacle is still cleared away.
        var isRelay = Hsm.In(PlayerControllerStateName.RelayViewState);
        var element = other.Entity;
        // The shield is tried last, so it breaks only when nothing else protects him.
        if (invincibleType == InvincibleType.None && !isRelay && !BreakShield())
        {
            Hurt(1, canCarHelp: true);
            if (attributeConfig.HP > 0) Stagger();
        }

        var obstacle = element.Get<IObstacle>();
        // Runs even when he is unhurt and overwrites the notes of earlier obstacles, as the lines
        // below and a later revival read them.
        NoteObstacle(obstacle);
        // With a boost, a breakable thing is struck with a copy of the boost's damage, and a crate
        // that refuses it is removed anyway. Without either, the obstacle is simply killed.
        if (element.Get<IDamageable>() is not { } breakable || boostController is not { } boost) obstacle?.Kill();
        else if (!breakable.Damage(boost.attackBox.damage.Clone())) element.Get<Crate>()?.Kill();

        if (isRelay) return;
        // Alive, he is moved to safety at once only if the safe point lies behind or the obstacle
        // names a spline. One that lies ahead matters only when he is revived.
        if (attributeConfig.HP <= 0) Die(deadType == DeadType.KnockMoveCar ? PlayerControllerStateName.KnockBackState : PlayerControllerStateName.CrashState);
        else if (reviveWithSafePoint && (reviveDirection < 0 || obstacle?.OverridedReviveSpline is not null)) GoToSafety();
    }

    private void NoteObstacle(IObstacle? obstacle)
    {
        // Something that is no obstacle counts as a wall: no safe point, direction 1 and no
        // spline.
        deadType = obstacle?.EffectPlayerDeadType ?? DeadType.KnockWall;
        reviveWithSafePoint = obstacle is { ReviveWithSafePoint: true };
        reviveDirection = obstacle?.SafePointDirection ?? 1;
        overrideReviveSpline = obstacle?.OverridedReviveSpline;
    }
}
