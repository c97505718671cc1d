using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>The slide that the tutorial asks for: it always hits, and perfectly.</summary>
internal sealed class TutorialSlideAttackState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private Timer timer;

    public override void OnEnter()
    {
        timer = new Timer(owner.rollingConfig.duration);
        if (owner.availableTargets is { CurrentLockedIndicator: { } target } targets)
        {
            target.mustPerfect = true;
            targets.OnDamageTarget(target.slicableTarget.CurrentPosition, InputDirectionType.Down);
        }

        ShowSlide();
    }

    public override void Update()
    {
        timer.Update();
        if (timer.IsEnd) hsm.ChangeState(PlayerControllerStateName.IdleState);
    }

    public override void OnExit() => EndSlide();
}
