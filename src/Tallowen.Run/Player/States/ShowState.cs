using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Jumps for joy; whoever reached the goal and missed his task is only out of breath.</summary>
internal sealed class ShowState(PlayerController owner, HierarchicalStateMachine hsm) : WonState(owner, hsm)
{
    private Timer timer;

    public override void OnEnter()
    {
        timer = new Timer(owner.showTime);
        owner.disableLocomotion = true;

        // His fists go up beside his face.
        owner.customization.ShowWeapon(false);

        // Without a goal he has beaten a boss, and takes his bow however long it took.
        var hasMissed = owner.victoryFx is not null && TaskViewModel.Instance is { Missing.Length: > 0 };
        Animator.SetTrigger(hasMissed ? Cues.OutOfBreath : Cues.Victory);
        if (!hasMissed) ParticleSystemPlayHelper.PlayFx(owner.victoryFx, true);
    }

    public override void Update()
    {
        timer.Update();
        if (timer.IsEnd) hsm.ChangeState(PlayerControllerStateName.VictoryViewState);
    }

    public override void OnExit() => owner.disableLocomotion = false;
}
