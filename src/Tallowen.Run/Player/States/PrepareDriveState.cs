using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Climbs into his car while it rolls.</summary>
internal sealed class PrepareDriveState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    public override void OnEnter()
    {
        After(owner.engineConfig.carPrepareDuration, PlayerControllerStateName.DrivingCarState);
        owner.saddle.Mount(owner.carRide);
    }
}
