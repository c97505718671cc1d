/*
 * Idles for victoryView seconds and then has TaskViewModel enter the goal zone, with its success
 * view set to no duration. It changes to no other state itself.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Stands beside his result; nothing follows.</summary>
internal sealed class VictoryViewState(PlayerController owner, HierarchicalStateMachine hsm) : WonState(owner, hsm)
{
    private Timer timer;
    private bool victory;

    public override void OnEnter()
    {
        timer = new Timer(owner.victoryView);
        victory = false;
        Scene.Find<RunHudModel>()?.ShowFarewell();
        owner.attributeConfig.EnableVictoryView = true;
        owner.disableLocomotion = true;
        Animator.Play(Poses.Idle, Poses.Legs);
    }

    public override void Update()
    {
        timer.Update();
        if (!timer.IsEnd || victory) return;
        // Set before the model is looked up, so this is tried once, even if there is none.
        victory = true;
        if (TaskViewModel.Instance is not { } tasks) return;
        tasks.successViewDuration = 0;
        tasks.EnterGoalZone();
    }

    public override void OnExit() => owner.disableLocomotion = false;
}
