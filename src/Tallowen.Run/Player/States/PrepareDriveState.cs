using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Climbs into his car while it rolls.</summary>
internal sealed class PrepareDriveState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private Timer timer;

    public override void OnEnter()
    {
        timer = new Timer(owner.engineConfig.carPrepareDuration);
        owner.StartRide(owner.carRide);
    }

    public override void Update()
    {
        timer.Update();
        if (timer.IsEnd) hsm.ChangeState(PlayerControllerStateName.DrivingCarState);
    }
}
