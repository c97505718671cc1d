using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>The second hero jumps in from the side and takes over.</summary>
internal sealed class RelayViewState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private Timer timer;
    private Timer jumpInTimer;
    private Vector3 startPosition;
    private Vector3 targetPosition;
    private bool trailFxEnabled;
    private bool landFxEnabled;

    public override Allowed Allows => Allowed.Falls | Allowed.Wishes;

    public override void OnEnter()
    {
        var config = owner.relayReviveConfig;
        timer = new Timer(config.relayViewDuration, ignoreScale: true);
        jumpInTimer = new Timer(config.jumpInDuration, ignoreScale: true);
        owner.attributeConfig.EnableRelayView = true;
        owner.ClearInput();
        owner.customization.ChangeRelayCharacter();
        owner.customization.PlayDizzyFx(false);
        owner.ResetAnimator(resetAttack: false);
        Animator.Play(Poses.FlyingSkillStart, Poses.Air);
        owner.disableLocomotion = true;
        owner.MoveSpeed = 0;
        targetPosition = config.targetPosition = FindLanding();
        startPosition = targetPosition + (Rng.Run.Chance(0.5f) ? config.startOffset : config.startOffset * new Vector3(-1, 1, 1));
        owner.Owner.WorldPosition = startPosition;
        owner.customization.PlayBoostFx(true);
        (trailFxEnabled, landFxEnabled) = (true, false);
    }

    public override void Update()
    {
        if (LevelStateMachine.GetInstance() is { IsPaused: true }) return;
        var config = owner.relayReviveConfig;
        timer.Update();
        jumpInTimer.Update();
        owner.UpdateAnimator(Clock.RealDelta);
        if (timer.Exceed(config.disableViewPoint)) owner.attributeConfig.EnableRelayView = false;
        var t = jumpInTimer.NormalizedTime;
        owner.Owner.WorldPosition = Vector3.Lerp(startPosition, targetPosition, t) with
        {
            Y = Maths.Lerp(startPosition.Y, targetPosition.Y, 1 - config.curve.At(t)),
        };
        if (jumpInTimer.IsEnd && trailFxEnabled) Arrive();
        if (timer.Exceed(config.playFxPoint) && !landFxEnabled)
        {
            landFxEnabled = true;
            owner.Burst(owner.landedFx, 0);
        }

        if (timer.IsEnd) owner.AutoRevive();
    }

    public override void OnExit()
    {
        owner.attributeConfig.EnableRelayView = false;
        owner.deadType = PlayerController.DeadType.None;
        owner.reviveWithSafePoint = owner.disableLocomotion = false;
        CameraEffectManager.GetInstance()?.StartResumeCamera();
        if (ItemEffectManager.Instance?.AddEffect(nameof(EffectType.FuryAttackEffect), EffectDisplayType.None, force: false) is { } fury)
            ParticleSystemPlayHelper.PlayFx(fury.effectFx, false);
    }

    private Vector3 FindLanding()
    {
        var lane = owner.locomotion;
        if (owner.TakeSafeSegment() is { } safe) owner.PlaceAt(safe, lift: 0);
        else if (lane.CurrentSpline is { } spline) lane.InitWithoutRotationReset(spline, owner.Owner.WorldPosition);
        lane.UpdateLocomotion();
        return lane.WorldPosition;
    }

    private void Arrive()
    {
        owner.customization.PlayBoostFx(false);
        trailFxEnabled = false;
        Animator.SetTrigger(Cues.ExitSpringJump);
        Animator.Play(Poses.Run, Poses.Legs);
    }
}
