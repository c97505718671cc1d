using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Jumps for joy.</summary>
internal sealed class ShowState(PlayerController owner, HierarchicalStateMachine hsm) : WonState(owner, hsm)
{
    private Timer timer;

    public override void OnEnter()
    {
        timer = new Timer(owner.showTime);
        owner.disableLocomotion = true;
        Animator.SetTrigger(Cues.Victory);
        ParticleSystemPlayHelper.PlayFx(owner.victoryFx, true);
    }

    public override void Update()
    {
        timer.Update();
        if (timer.IsEnd) hsm.ChangeState(PlayerControllerStateName.VictoryViewState);
    }

    public override void OnExit() => owner.disableLocomotion = false;
}
