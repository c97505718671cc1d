using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Takes off.</summary>
internal sealed class PrepareFlyState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    /// <summary>Metres above his lane: on a wagon, or in a jump.</summary>
    private float start;

    public override void Follow(Vector3 lane) => owner.saddle.FlyAbove(lane);

    public override void OnEnter()
    {
        start = MathF.Max(0, owner.Owner.WorldPosition.Y - owner.locomotion.WorldPosition.Y);
        Animator.SetTrigger(Cues.StartFly);
        owner.saddle.Mount(owner.rocketRide);
        After(owner.engineConfig.prepareDuration, PlayerControllerStateName.FlyingState);
        owner.customization.SetBodyUpright();
        owner.MoveType = PlayerController.PlayerMoveType.RideRocket;
        CameraEffectManager.GetInstance()?.StartScreenEffect(CameraEffectManager.SpeedLine, true);
        owner.ignoreUpdateAnimationSpeed = true;
        GameInput.SetEnable(false);
        if (owner.engineFx is not null) owner.engineFx.Active = true;
    }

    public override void Update()
    {
        var config = owner.engineConfig;
        config.flyingHeight = Maths.Lerp(start, config.flyingMaxHeight, Progress);
        if (owner.engineFx is { } flame) flame.Position = flame.Position with { Z = Maths.Lerp(config.fxOffset.X, config.fxOffset.Y, Progress) };
    }

    public override void OnExit()
    {
        owner.ignoreUpdateAnimationSpeed = false;
        GameInput.SetEnable(true);
    }
}
