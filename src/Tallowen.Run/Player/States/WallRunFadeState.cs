/*
 * Shows the jump pose for maxWallRunFadeDuration, then lets StandOrFall choose what follows.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Jumps off a wall.</summary>
internal sealed class WallRunFadeState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private Timer timer;

    public override void OnEnter()
    {
        timer = new Timer(owner.wallRunConfig.maxWallRunFadeDuration);
        Animator.Play(Poses.Jump, Poses.Air);
        // Starts at zero, so nothing of an earlier jump's movement is carried over.
        owner.jumpConfig.jumpMovement = 0;
    }

    public override void Update()
    {
        timer.Update();
        if (timer.IsEnd) owner.StandOrFall();
    }

    public override void OnExit() => Animator.Play(Poses.Null, Poses.Air);
}
