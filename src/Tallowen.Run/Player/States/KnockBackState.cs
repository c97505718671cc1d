using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Is thrown at the camera; it goes on looking at where he was hit.</summary>
internal sealed class KnockBackState(PlayerController owner, HierarchicalStateMachine hsm) : DyingState(owner, hsm)
{
    public override void OnEnter()
    {
        owner.attributeConfig.HP = 0;
        owner.applyOverridePosition = owner.disableLocomotion = true;
        owner.MoveSpeed = 0;
        After(owner.knockConfig.upDuration, PlayerControllerStateName.KnockAirState);
        owner.deadOverridePosition = owner.Owner.WorldPosition;
        Animator.SetTrigger(owner.hunt.isHuntingState || owner.willBackCrash ? Cues.BackCrash : Cues.CollideMoveCar);
        if (CameraEffectManager.GetInstance()?.cameraPivot is not { } pivot) return;
        var turn = pivot.Angles * (Vector3.Dot(owner.Owner.Forward, pivot.Forward) < 0 ? -1 : 1);
        owner.Owner.Rotation *= Maths.Rotation(turn);
    }

    public override void Update()
    {
        if (Camera.Main is { } camera)
        {
            var config = owner.knockConfig;
            var place = new Vector2(config.viewportPosition.X, config.viewportPosition.Y) * Display.CanvasSize;
            var goal = camera.ToWorld(place, config.viewportPosition.Z) - config.positionOffset;
            owner.characterController.Move((goal - owner.Owner.WorldPosition) * Progress);
        }

    }

    public override void OnExit() => owner.applyOverridePosition = owner.willBackCrash = owner.hunt.isHuntingState = false;
}
