/*
 * Moves a cursor along the thrown spline and makes the runner keep up with it: its Z becomes his
 * forward speed, its Y his height. Once he sinks, he feels for the ground; at the end of the
 * spline, End starts a waiting spline move or finishes the jump.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Flies along the way that a bumper has thrown him; his lane follows below.</summary>
internal sealed class SplineJumpState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    /// <summary>
    /// A multiple of moveSpeedBackup, not metres a second.
    /// </summary>
    private const float MostSpeed = 3;

    private bool fallFlag;
    private float lastHeight;

    public override void SwipeAside(LaneLocomotion.SwitchDirection side, bool isFree)
    {
        // To the left the swipe is used up also where no lane is.
        if (isFree) owner.SwitchInAir(side);
        else if (side == LaneLocomotion.SwitchDirection.Left) owner.CountAirSwitch();
    }

    public override void OnEnter()
    {
        fallFlag = false;
        // Update hands RiseTo heights in world space, so lastHeight starts at his own height and
        // not at 0.
        owner.jumpConfig.jumpStartHeight = lastHeight = owner.Owner.WorldPosition.Y;
        owner.jumpConfig.jumpMovement = 0;
        Animator.Play(Poses.BumperJump, Poses.Air);
        Animator.ResetTrigger(Cues.StartFall);
        Animator.ResetTrigger(Cues.ExitFall);
        owner.splineMovedata!.ResetSplineTF();
        owner.applyJumpMovement = owner.ignoreUpdateMoveSpeed = owner.ignoreUpdateAnimationSpeed = owner.disableEdgeAnimation = true;
    }

    public override void Update()
    {
        var ride = owner.splineMovedata!;
        var spline = ride.splineData;
        ride.cursor.Move(owner.SpeedOn(spline, ride.cursor.Tf) * Clock.Delta);
        var place = spline.WorldAt(ride.cursor.Tf);
        // Speed is the gap over the frame's time: 0.3 m in 0.02 s gives 15 m/s, and a backup speed
        // of 10 caps it at 30. A cursor behind him gives 0. In a frame under a millisecond the old
        // speed stays, as the division would blow up.
        if (Clock.Delta >= 0.001f)
            owner.MoveSpeed = Math.Clamp((place.Z - owner.Owner.WorldPosition.Z) / Clock.Delta, 0, owner.moveSpeedBackup * MostSpeed);
        owner.RiseTo(place.Y, ref lastHeight);
        if (owner.jumpConfig.jumpMovement < 0 && !fallFlag)
        {
            fallFlag = true;
            owner.FeelForGround();
        }

        if (ride.cursor.Tf >= 1) End();
    }

    public override void OnExit()
    {
        owner.ResetPendingMove();
        Animator.ResetTrigger(Cues.StartFall);
        Animator.SetTrigger(Cues.ExitFall);
        owner.SetMoveAnimationSpeed(0);
        owner.applyJumpMovement = owner.ignoreUpdateMoveSpeed = owner.ignoreUpdateAnimationSpeed = owner.disableEdgeAnimation = false;
        owner.footSensor.SetEnable(false);
        owner.giant.ResumePace();
        owner.ShowLanding();
    }

    private void End()
    {
        if (owner.pendingSplineMove is { } next) owner.DoSplineMove(next, force: true);
        else owner.HandleJumpEnd();
    }
}
