namespace Tallowen.Run.Player;

/// <content>Small things that several of his states do.</content>
public sealed partial class PlayerController
{
    /// <summary>Dust and thump of a landing, if he has landed.</summary>
    internal void ShowLanding()
    {
        if (!characterController.IsGrounded) return;
        Burst(landedFx, 0);
        voice?.Play(RunnerVoice.Move.Land);
    }

    /// <summary>Rises or falls to this height above where his move began.</summary>
    internal void RiseTo(float height, ref float lastHeight)
    {
        jumpConfig.jumpMovement = height - lastHeight;
        lastHeight = height;
    }

    /// <summary>On the way down he looks for the ground again.</summary>
    internal void FeelForGround()
    {
        footSensor.SetEnable(true);
        touchGround = false;
    }

    /// <summary>Runs at a pace of its own until <see cref="FreePace"/>.</summary>
    internal void KeepPace(float speed)
    {
        MoveSpeed = speed;
        ignoreUpdateMoveSpeed = true;
    }

    internal void FreePace()
    {
        MoveSpeed = moveSpeedBackup;
        ignoreUpdateMoveSpeed = false;

        // A boost that still lasts gathers speed anew.
        if (IsBoostMoving && !giant.inGaint && MoveType == PlayerMoveType.Boost) MoveType = PlayerMoveType.SpeedUp;
    }

    /// <summary>Makes up for the coins that a death has cost him.</summary>
    internal static void GiveMagnet()
    {
        const float seconds = 5;
        ItemEffectManager.Instance?.AddEffect(nameof(EffectType.MagnetEffect), EffectDisplayType.Collected, force: true)?.ModifyDuration(seconds);
    }

    /// <summary>Brings him back to the middle of his lane.</summary>
    internal void EaseOffset()
    {
        ref var offset = ref wallRunConfig.horizontalOffset;
        offset = MathUtility.Approximately(offset, 0, 0.001f) ? 0 : Maths.Lerp(offset, 0, wallRunConfig.smoothSpeed * Clock.Delta);
    }

    /// <summary>The place that a pit has named, once, and only while it is still on the track.</summary>
    internal SafeSegment? TakeSafeSegment()
    {
        var safe = safeSegment;
        safeSegment = null;
        if (safe is not { Owner.ActiveInScene: true }) return null;
        calculatedDistance += SplinePathHelper.GetDistanceByPositionOnSafePoint(Owner.WorldPosition, safe.ControlPoint);
        return safe;
    }

    /// <summary>Puts him on a safe place, so high above it that he comes down on it.</summary>
    internal void PlaceAt(SafeSegment safe, float lift)
    {
        var point = safe.ControlPoint.Owner.WorldPosition;
        MoveSpeed = 0;
        locomotion.InitWithoutRotationReset(safe.ControlPoint.Spline!, point);
        locomotion.UpdateLocomotion();
        Owner.WorldPosition = point with { Y = MathF.Max(point.Y, Owner.WorldPosition.Y) + lift };
        locomotion.UpdateCurrentLaneSegment(safe.ControlPoint.Get<LaneSegment>());
    }

    /// <summary>The end of every revive.</summary>
    internal void RunOn()
    {
        if (pendingPrepareDizzyBattle) Hsm.ChangeState(PlayerControllerStateName.PrepareDizzyBattleState);
        else StandOrFall();
        pendingPrepareDizzyBattle = false;
    }

    internal void ReturnToRun()
    {
        ClearInput();
        ResetAnimator(resetAttack: false);
        MoveSpeed = moveSpeedBackup;
        UpdateRunAnimationSpeed(force: true);
    }
}
