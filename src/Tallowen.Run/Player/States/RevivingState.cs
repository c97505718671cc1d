/*
 * Puts the runner back on the track at once, then holds his speed at zero until reviveDuration is
 * over and RunOn takes him further. OnEnter asks FindPlace for a segment and falls back on
 * StayHere, which keeps him where he is. OnExit wipes the marks of the death and gives him his
 * starting help.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Is put down at a safe place of the track.</summary>
internal sealed class RevivingState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private const int MostPoints = 30;
    private const float Lift = 2;

    private Timer timer;

    public override Allowed Allows => Allowed.Hits | Allowed.Wishes;

    public override void OnEnter()
    {
        timer = new Timer(owner.reviveDuration);
        GetUp();
        if (FindPlace() is { } safe) owner.PlaceAt(safe, Lift);
        else StayHere();
        RunnerCamera.Instance?.SnapToTarget();
        Scene.Find<ICurrentTrack>()?.ResetPlayerDistance();
        owner.OnSwitchEnd();
    }

    public override void Update()
    {
        timer.Update();
        owner.MoveSpeed = 0;
        if (timer.IsEnd) owner.RunOn();
    }

    public override void OnExit()
    {
        // FindPlace prefers this spline while its owner is active, so one left over could steer a
        // later revival.
        owner.overrideReviveSpline = null;
        owner.isDead = owner.reviveWithSafePoint = false;
        // Runs only with HP at zero or below; whoever still has health keeps his attributes here.
        if (owner.attributeConfig.HP <= 0) owner.attributeConfig.Reset();
        ItemEffectManager.Instance?.AddEffect(nameof(EffectType.FuryAttackEffect), EffectDisplayType.None, force: false);
        PlayerController.GiveMagnet();
        owner.ReturnToRun();
        CameraEffectManager.GetInstance()?.StartResumeCamera();
    }

    /// <summary>What was noted at the fall counts only while its piece of track still lies there.</summary>
    private SafeSegment? FindPlace()
    {
        // A segment from TakeSafeSegment wins and leaves calculatedDistance alone; one found by
        // the search adds the distance the search reports.
        if (owner.TakeSafeSegment() is { } named) return named;
        var lane = owner.overrideReviveSpline is { Owner.ActiveInScene: true } other ? other : owner.locomotion.CurrentSpline;
        if (lane is null) return null;
        var safe = SplinePathHelper.GetSafeSegment(lane, owner.Owner.WorldPosition, out var distance, owner.reviveDirection, MostPoints);
        if (safe is not null) owner.calculatedDistance += distance;
        return safe;
    }

    private void StayHere()
    {
        var lane = owner.locomotion;
        owner.MoveSpeed = 0;
        if (lane.CurrentSpline is { } spline) lane.InitWithoutRotationReset(spline, owner.Owner.WorldPosition);
        // Has to come before the cliff case below, which reads the lane's position.
        lane.UpdateLocomotion();

        // Down in the pit he would fall again and again.
        if (owner.deadType == PlayerController.DeadType.FallDownCliff) owner.Owner.WorldPosition = lane.WorldPosition + new Vector3(0, Lift, 0);
    }
}
