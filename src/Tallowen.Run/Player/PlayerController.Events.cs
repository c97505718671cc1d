namespace Tallowen.Run.Player;

/// <content>What power-ups, the track, bosses and intros make him do.</content>
public sealed partial class PlayerController
{
    internal bool isGlideState;
    internal bool isBossBattleAcceleration;
    internal bool previousIsCounter;

    /// <summary>The boss reeled while he was dead: the run-up to him comes after the revive.</summary>
    internal bool pendingPrepareDizzyBattle;

    /// <summary>The ride he is on, and the one that he will go on with.</summary>
    internal SplineMoveData? splineMovedata;
    internal SplineMoveData? pendingSplineMove;

    internal ParticleEffect? victoryFx;

    public Animator? springRide;
    public Animator? rocketRide;
    public Animator? carRide;

    public CameraRotateEffect.RotateCameraArgs victoryCameraArgs = new()
    {
        targetPosition = new(0, 1.5f, -4.6f), targetRotation = new(6, 0, 0), disableHorizontalAlign = true, duration = 1.2f,
    };

    /// <summary>Meanwhile it goes round him, to see his face.</summary>
    public CameraRotateAroundEffect.RotateAroundArgs victoryAroundArgs = new() { totalAngle = 160, duration = 1.2f };

    public CameraRotateEffect.RotateCameraArgs deadCameraArgs = DeathView();

    public CameraRotateEffect.RotateCameraArgs huntingCameraArgs = new()
    {
        targetPosition = new(0, 2.6f, -5.2f), targetRotation = new(10, 0, 0), disableHorizontalAlign = true, duration = 0.6f,
    };

    public CameraRotateAroundEffect.RotateAroundArgs rotateAroundArgs = new() { totalAngle = 180, duration = 0.8f };

    private bool skillLocked;

    /// <summary>What a scene that is played before or during a run tells him.</summary>
    public enum IntroMessage
    {
        GameStartIntroStart,
        GameStartIntroEnd,
        BossIntroStart,
        PlayerFury,
        BossIntroEnd,
    }

    /// <summary>A death, a revive or a victory runs its course: nobody may wish him elsewhere.</summary>
    internal bool IsBeyondWishes => !State.Allows.HasFlag(Allowed.Wishes);

    /// <summary>A power-up changes his state.</summary>
    public void EffectStartNotify(BaseEffect effect, StateEffectType effectType)
    {
        if (IsDead || HasWon) return;
        var change = RunnerChange.Of(effectType);
        skillLocked = change.LocksSkill;
        if (skillLocked && skillManager?.CharacterSkill is { } skill)
        {
            skill.SetEnableSkill(nameof(PlayerController), true);
            skill.CancelSkill();
        }

        PowerUpItemCreator.Instance?.SetEnableWeaponView(false);
        change.Begin(this, effect);
    }

    public void EffectEndNotify(BaseEffect effect, StateEffectType effectType)
    {
        skillLocked = false;
        skillManager?.CharacterSkill?.SetEnableSkill(nameof(PlayerController), false);
        PowerUpItemCreator.Instance?.SetEnableWeaponView(true);
        RunnerChange.Of(effectType).End(this);
    }

    /// <summary>A stretch that drives him on, until <see cref="EndSpeedUp"/>.</summary>
    public void StartSpeedUp(float maxSpeed, bool bossBattleAcceleration, bool acceleration, GenericAttackType attackType)
    {
        if (MoveType is PlayerMoveType.Boost or PlayerMoveType.SpeedUp || IsDead || IsBeyondWishes || Hsm.In(PlayerControllerStateName.SpecialMoveState))
            return;
        if (IsRiding && !bossBattleAcceleration) return;
        Hsm.ChangeState(PlayerControllerStateName.SpecialMoveState);
        isBossBattleAcceleration = bossBattleAcceleration;
        moveConfig.accelerationZoneSpeed = maxSpeed;
        if (!acceleration) return;
        ParticleSystemPlayHelper.PlayFx(boostFx, true);
        CameraEffectManager.GetInstance()?.StartScreenEffect(CameraEffectManager.SpeedLine, true);
        boostController?.EnableAccelerationZoneAttack(true, attackType);
        disableEdgeAnimation = true;
    }

    public void EndSpeedUp()
    {
        if (isBossBattleAcceleration || IsDead) return;
        disableEdgeAnimation = false;
        if (InSideStep || IsRiding || Hsm.In(PlayerControllerStateName.SplineJumpState, PlayerControllerStateName.SplineMoveState)) return;
        WishToStandOrFall();
    }

    /// <summary>In the car, and before the one that hunts him, energy buys a second of speed.</summary>
    public void SmallBoost()
    {
        if ((!IsDriving && !hunt.isHuntingState) || IsDead || boostController is not { } boost || !boost.CanSmallBoost()) return;
        MoveSpeed = hunt.isHuntingState ? moveConfig.huntingBoostSpeed : moveConfig.boostMoveSpeed;
        MoveType = PlayerMoveType.Boost;
        boost.StartSmallBoost();
    }

    public void EndSmallBoost()
    {
        // The bow has stopped him meanwhile.
        if (MoveType == PlayerMoveType.Stop) return;
        MoveType = PlayerMoveType.Normal;
        if (IsDriving) MoveSpeed = engineConfig.carMoveSpeed;
    }

    /// <summary>Throws him along a spline; a second throw waits for the end of the first unless it is forced.</summary>
    public bool DoSplineMove(SplineMoveData moveData, bool force)
    {
        if (IsDead || IsBeyondWishes) return false;
        if (!force && Hsm.In(PlayerControllerStateName.SplineJumpState))
        {
            pendingSplineMove = moveData;
            return true;
        }

        skillManager?.CharacterSkill?.CancelSkill();
        Ride(moveData, PlayerControllerStateName.SplineJumpState);
        return true;
    }

    /// <summary>The same without changes of lane on the way.</summary>
    public bool DoSplineMoveDisableSwitchLane(SplineMoveData moveData, bool force)
    {
        if (IsDead || IsBeyondWishes || locomotion.IsSwitching) return false;
        if (!force && Hsm.In(PlayerControllerStateName.SplineMoveState)) pendingSplineMove = moveData;
        else Ride(moveData, PlayerControllerStateName.SplineMoveState);
        return true;
    }

    /// <summary>How he looks when a bumper throws him.</summary>
    public void CollideBumper(Quaternion rotation, bool enableRoll)
    {
        animator.Play(enableRoll ? Poses.RollFlyStart : Poses.FlyingSkillStart, Poses.Air);
        customization.Body.Rotation = rotation;
    }

    public void OnEnterGlide(bool flag, float moveSpeed, CameraRotateEffect.RotateCameraArgs args)
    {
        isGlideState = disableEdgeAnimation = flag;
        if (IsRiding)
        {
            // One that began over the gorge has found him sailing.
            if (!flag && Hsm.CurrentState is not SpringRunState) animator.Play(Poses.Run, Poses.Legs);
            return;
        }

        var effects = CameraEffectManager.GetInstance();
        if (flag)
        {
            effects?.StartEffect(CameraEffectManager.RotateEffect, args);
            if (IsBeyondWishes) return;
            animator.Play(Poses.Null, Poses.Air);
            animator.Play(Poses.Glide, Poses.Legs);
            if (!args.disabled) Hsm.ChangeState(PlayerControllerStateName.GlideState, overwriteFlag: false);
        }
        else
        {
            effects?.StartScreenEffect(CameraEffectManager.SpeedLine, false);
            if (!IsBeyondWishes) animator.Play(Poses.Run, Poses.Legs);
            WishToStandOrFall();
            effects?.StartResumeCamera();
        }
    }

    /// <summary>A side step in the glide is a little hop.</summary>
    public void UpdateGlideSideMoveJumpMovement(float normalizedTime, ref float lastHeight) =>
        RiseTo(moveConfig.glideJumpCurve.At(normalizedTime) * moveConfig.glideSideMoveHeight, ref lastHeight);

    public void OnCounterEnter()
    {
        if (IsDead) return;

        // He gets off, and has his weapon and his skill again.
        if (IsRiding) ItemEffectManager.Instance?.CancelEffect();
        Wish(counterController?.target is { IsCounterEnemy: true } ? PlayerControllerStateName.CounterState : PlayerControllerStateName.BossCounterState);
    }

    public void OnCounterExit(ISupportCounter? target)
    {
        if (Hsm.CurrentState is CounterState counter) counter.exitFlag = true;
        else if (Hsm.In(PlayerControllerStateName.BossCounterState))
            Hsm.ChangeState(target is ICounterZoneSupport ? PlayerControllerStateName.IdleState : PlayerControllerStateName.BossCounterExitState);
    }

    public void NotifyBossDizzy()
    {
        pendingPrepareDizzyBattle = IsDead;
        if (!pendingPrepareDizzyBattle) Hsm.ChangeState(PlayerControllerStateName.PrepareDizzyBattleState);
    }

    public void TauntEnemy() => Wish(PlayerControllerStateName.TauntState);

    public void OnSignal(IntroMessage introMessage)
    {
        if (Hsm is null) return;
        switch (introMessage)
        {
            case IntroMessage.GameStartIntroStart:
                ShowCompany(false);
                Wish(PlayerControllerStateName.IntroState);
                disableLocomotion = ignoreUpdateAnimationSpeed = true;
                break;
            case IntroMessage.GameStartIntroEnd:
                Wish(PlayerControllerStateName.IdleState);
                EndIntro();
                break;
            case IntroMessage.BossIntroStart:
                // What a giant couldn't do he could now, and would run on through the entrance.
                ClearInput();
                Wish(PlayerControllerStateName.TauntState);
                ResetAnimator(resetAttack: false);
                break;
            case IntroMessage.PlayerFury:
                animator.SetTrigger(Cues.BossInSight);
                break;
            case IntroMessage.BossIntroEnd when !IsBeyondWishes:
                Hsm.ChangeState(PlayerControllerStateName.IdleState);
                disableLocomotion = false;
                ResetAnimator(resetAttack: false);
                animator.Play(Poses.Run, Poses.Legs);
                break;
        }
    }

    /// <summary>The goal is reached, or the boss beaten.</summary>
    /// <param name="fx">The goal itself: he runs on until he has passed it.</param>
    public void DoVictory(ParticleEffect? fx)
    {
        if (IsDead || HasWon) return;
        ItemEffectManager.Instance?.DeadRemove();
        skillManager?.CharacterSkill?.CancelSkill();
        victoryFx = fx;
        Hsm.ForceChangeState(PlayerControllerStateName.VictoryState);
    }

    /// <summary>He stands still and shoots with the bow.</summary>
    public void EnterFPS(bool flag)
    {
        fpsModeEnabled = flag;

        // First, for the end of a ride has wishes of its own.
        if (flag) ItemEffectManager.Instance?.DeadRemove();
        MoveType = flag ? PlayerMoveType.Stop : PlayerMoveType.Normal;
        Wish(flag ? PlayerControllerStateName.BowAttackState : PlayerControllerStateName.IdleState);
    }

    public void ShootArrow() => Wish(PlayerControllerStateName.DoBowAttack);

    public void TakeCharacterSkill(bool isCancel)
    {
        if (isCancel) Wish(PlayerControllerStateName.IdleState);
        else if (!IsDead && !giant.inGaint && !hunt.isHuntingState) Wish(PlayerControllerStateName.SkillState);
    }

    public void StopMove(bool flag)
    {
        MoveSpeed = flag ? 0 : moveSpeedBackup;
        MoveType = flag ? PlayerMoveType.Stop : PlayerMoveType.Normal;
        if (flag) AutoSnapToCenter();
        animator.SetTrigger(flag ? Cues.StopMove : Cues.ResumeMove);
        if (!flag) UpdateRunAnimationSpeed(force: true);
        GameInput.SetEnable(!flag);
    }

    /// <summary>A way without speeds of its own is taken as fast as he runs.</summary>
    internal float SpeedOn(Spline way, float tf) => HeightMetaData.At(way, tf) is > 0 and var speed ? speed : moveSpeedBackup;

    internal void Wish(string state)
    {
        if (!IsBeyondWishes) Hsm.ChangeState(state);
    }

    internal void WishToStandOrFall()
    {
        if (!IsBeyondWishes && !IsDead) StandOrFall();
    }

    internal void StartBoost(BoostController.AttackType type, GenericAttackType attackType)
    {
        if (boostController is not { } boost) return;
        boost.StartBoost(type);
        boost.attackBox.damage.attackType = attackType;
    }

    private void Ride(SplineMoveData moveData, string state)
    {
        animator.Play(Poses.Null, Poses.Side);
        ItemEffectManager.Instance?.CancelEffect();
        (splineMovedata, pendingSplineMove) = (moveData, null);
        Hsm.ForceChangeState(state);
    }

    private void EndIntro()
    {
        if (moveConfig.spline is { } spline)
        {
            locomotion.Init(spline, Owner.WorldPosition);
            calculatedDistance = SplinePathHelper.GetDistanceByPosition(Owner.WorldPosition, spline);
        }

        // He is placed once, and stands there until the run begins.
        disableLocomotion = false;
        UpdateTransform();
        disableLocomotion = true;
        ShowCompany(true);
        ignoreUpdateAnimationSpeed = false;
        MoveSpeed = moveSpeedBackup;
    }

    private void ShowCompany(bool show)
    {
        if (shadow is not null) shadow.Active = show;
        customization.SetEnablePet(show);
    }
}
