using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Stands up where he fell.</summary>
internal sealed class RevivingShowState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private Timer timer;

    public override void OnEnter()
    {
        owner.disableLocomotion = true;
        timer = new Timer(owner.reviveDuration);
        GetUp();
    }

    public override void Update()
    {
        timer.Update();
        owner.MoveSpeed = 0;
        if (timer.IsEnd) hsm.ChangeState(PlayerControllerStateName.RevivingPositionSnapState);
    }

    public override void OnExit()
    {
        owner.disableLocomotion = false;
        if (!owner.needMagnetEffect) return;
        PlayerController.GiveMagnet();
        owner.needMagnetEffect = false;
    }
}
