using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Takes off.</summary>
internal sealed class PrepareFlyState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private Timer timer;

    public override void OnEnter()
    {
        Animator.SetTrigger(Cues.StartFly);
        owner.StartRide(owner.rocketRide);
        timer = new Timer(owner.engineConfig.prepareDuration);
        owner.customization.SetBodyUpright();
        owner.MoveType = PlayerController.PlayerMoveType.RideRocket;
        CameraEffectManager.GetInstance()?.StartScreenEffect(CameraEffectManager.SpeedLine, true);
        owner.ignoreUpdateAnimationSpeed = true;
        GameInput.SetEnable(false);
        if (owner.engineFx is not null) owner.engineFx.Active = true;
    }

    public override void Update()
    {
        timer.Update();
        var config = owner.engineConfig;
        config.flyingHeight = Maths.Lerp(0, config.flyingMaxHeight, timer.NormalizedTime);
        if (owner.engineFx is { } flame) flame.Position = flame.Position with { Z = Maths.Lerp(config.fxOffset.X, config.fxOffset.Y, timer.NormalizedTime) };
        if (timer.IsEnd) hsm.ChangeState(PlayerControllerStateName.FlyingState);
    }

    public override void OnExit()
    {
        owner.ignoreUpdateAnimationSpeed = false;
        GameInput.SetEnable(true);
    }
}
