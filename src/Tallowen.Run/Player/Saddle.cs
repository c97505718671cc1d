namespace Tallowen.Run.Player;

/// <summary>Holds what carries the runner: a car, a rocket or a spring.</summary>
public sealed class Saddle : Component
{
    private PlayerController runner = null!;
    private Animator? currentEngineAnimator;

    /// <summary>Takes the place of the ride that he was on.</summary>
    internal void Mount(Animator? ride)
    {
        Leave();
        currentEngineAnimator = ride;
        if (ride is null) return;
        ride.Owner.Active = true;
        ride.Play(Rides.Appear);
    }

    internal void Leave()
    {
        if (currentEngineAnimator is { } ride) ride.Owner.Active = false;
        currentEngineAnimator = null;
        if (runner.engineFx is not null) runner.engineFx.Active = false;
    }

    /// <summary>Plays one of the movements of <see cref="Rides"/>.</summary>
    internal void Play(string move) => currentEngineAnimator?.Play(move);

    internal void Steer(LaneLocomotion.SwitchDirection side, bool isFree)
    {
        runner.Shift(side);
        if (!isFree) return;
        var isLeft = side == LaneLocomotion.SwitchDirection.Left;
        runner.animator.SetTrigger(isLeft ? Cues.FlyLeft : Cues.FlyRight);
        Play(isLeft ? Rides.TurnLeft : Rides.TurnRight);
    }

    internal void FlyAbove(Vector3 lane)
    {
        runner.Owner.Rotation = runner.locomotion.LocalRotation;
        runner.Owner.WorldPosition = lane + new Vector3(0, runner.engineConfig.flyingHeight, 0);
    }

    /// <summary>Also one that ended before he was up.</summary>
    internal void EndFlight()
    {
        if (runner.MoveType == PlayerController.PlayerMoveType.RideRocket) runner.MoveType = PlayerController.PlayerMoveType.Normal;
        CameraEffectManager.GetInstance()?.StartScreenEffect(CameraEffectManager.SpeedLine, false);
    }

    protected override void OnCreate() => runner = Owner.Get<PlayerController>()!;
}
