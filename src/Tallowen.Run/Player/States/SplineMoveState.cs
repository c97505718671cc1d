/*
 * Sets the lane locomotion itself onto the ride's spline and gives it the speed for each point of
 * it. The ride is over when the locomotion has moved on to another spline; then a waiting spline
 * move follows or the jump ends.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Rides along a spline of its own, from which no step leads.</summary>
internal sealed class SplineMoveState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private Spline? splineRef;
    private float distance;

    /// <summary>
    /// Set directly, without the fall speed that the base adds, so he stays on the spline also
    /// where it climbs.
    /// </summary>
    public override void Follow(Vector3 lane) => owner.Owner.WorldPosition = lane;

    public override void OnEnter()
    {
        var ride = owner.splineMovedata!;
        splineRef = ride.splineData;
        // Kept from the start, so OnExit writes this ride's value even if splineMovedata has
        // changed by then.
        distance = ride.distance2Start;
        owner.locomotion.SetPosition(splineRef, owner.Owner.WorldPosition);
        if (owner.previousIsCounter) Animator.Play(Poses.Fall, Poses.Air);
        owner.ignoreUpdateMoveSpeed = owner.ignoreUpdateAnimationSpeed = true;
        owner.customization.PlayBoostFx(true);
    }

    public override void Update()
    {
        var lane = owner.locomotion;
        if (lane.CurrentSpline != splineRef)
        {
            if (owner.pendingSplineMove is { } next) owner.DoSplineMoveDisableSwitchLane(next, force: true);
            else owner.HandleJumpEnd();
        }
        else if (splineRef is not null)
        {
            owner.MoveSpeed = owner.SpeedOn(splineRef, lane.CurrentTF);
        }
    }

    public override void OnExit()
    {
        owner.SetMoveAnimationSpeed(0);
        // Must read previousIsCounter before the next line clears it, to empty the layer that was
        // used.
        Animator.Play(Poses.Null, owner.previousIsCounter ? Poses.Air : Poses.Arms);
        owner.previousIsCounter = owner.ignoreUpdateMoveSpeed = owner.ignoreUpdateAnimationSpeed = false;
        owner.giant.ResumePace();
        owner.calculatedDistance = distance;
        owner.customization.Body.Rotation = Quaternion.Identity;
        CameraEffectManager.GetInstance()?.StartResumeCamera();
        owner.customization.PlayBoostFx(false);
    }
}
