/*
 * Strikes the locked target right on entry and shows the slide for rollingConfig.duration, without
 * the attack box and lowered colliders of SlideState. With no locked target only the slide is
 * seen.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>The slide that the tutorial asks for: it always hits, and perfectly.</summary>
internal sealed class TutorialSlideAttackState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    public override Allowed Allows => Allowed.Falls | Allowed.Wishes;

    public override void OnEnter()
    {
        After(owner.rollingConfig.duration, PlayerControllerStateName.IdleState);
        if (owner.availableTargets is { CurrentLockedIndicator: { } target } targets)
        {
            // Set before the hit, so the damage call already finds it.
            target.mustPerfect = true;
            targets.OnDamageTarget(target.slicableTarget.CurrentPosition, InputDirectionType.Down);
        }

        ShowSlide();
    }

    public override void OnExit() => EndSlide();
}
