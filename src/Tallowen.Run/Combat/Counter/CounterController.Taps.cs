/*
 * Counts taps against a countdown in real time, and handles the time-out and the clearing away of
 * the button exchange. UpdateTaps ends by the clock alone, so taps beyond maxCount still count,
 * and their number decides what OnCounterEnd tells the opponent. EnterZone and LeaveZone belong
 * together: the second undoes the frozen time and the change of camera made by the first.
 */
using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Combat.Counter;

/// <content>Taps while the game is slow or stands still, and buttons all over the screen.</content>
public sealed partial class CounterController
{
    private void UpdateTaps(ISupportCounter opponent)
    {
        DetectInputTimer -= RealDelta;
        var rival = opponent as ICounterZoneSupport;
        if (GameInput.Instance?.IsButtonDown(VirtualButton.SingleTap) == true)
        {
            CountAnswer();
            owner.animator.SetTrigger(Cues.CounterAttack);
            rival?.OnAnswered();
        }

        // While the world stands still nobody else moves them.
        if (Clock.Delta == 0)
        {
            owner.UpdateAnimator(RealDelta);
            rival?.UpdateAnimator(RealDelta);
        }

        if (detectInputTimer >= 0) return;
        if (opponent.InputType == CounterInputType.ClickAndCounterZone) LeaveZone();
        else owner.InputExtention.DisableDoubleTap(BossDisableTapTime);
        // The strike does not depend on the number of taps.
        DamageTarget();
        OnCounterEnd(enableUI: true);
    }

    /// <summary>Stops the world and draws the opponent to his place on the screen.</summary>
    private void EnterZone(ISupportCounter opponent)
    {
        TimeController.GetInstance()?.SetTimeScale(Frozen, 0);
        if (opponent is not ICounterZoneSupport rival || GameElementSplineMove.Instance?.trailCamera is not { } eye) return;
        const float distance = 6;
        if (IBossBattle.Instance?.ClearCamera is { } clear && Camera.Main is { } main)
        {
            // Remembered so that LeaveZone turns on the very camera that is turned off here.
            mainCamera = main.Owner;
            mainCamera.Active = false;
            clear.Active = true;
        }

        rival.SetTarget2CounterZone(eye.ToWorld(counterZoneTargetPosition, distance));
    }

    private void LeaveZone()
    {
        TimeController.GetInstance()?.SetTimeScale(Frozen, 1);
        if (mainCamera is not null) mainCamera.Active = true;
        mainCamera = null;
        if (IBossBattle.Instance?.ClearCamera is { } clear) clear.Active = false;
        furyArgs.sender = Owner;
        blast.Strike(Owner.WorldPosition, damageRadius, layerMask, furyArgs);
        owner.InputExtention.DisableDoubleTap(ThiefDisableTapTime);
    }

    private void UpdateButtons()
    {
        DetectInputTimer -= RealDelta;
        // Handles only the time-out; after the last button DamageMultipleTouchCounterTarget ends
        // the exchange. Here the count is still 0, so the opponent is told that the answer fell
        // short.
        if (detectInputTimer >= 0) return;
        EndButtons();
        OnCounterEnd(enableUI: true);
    }

    private void EndButtons()
    {
        multipleTouchTimeScale.EnableTimeScale(false);
        if (RandomButtonController.Instance is not { } buttons) return;
        // Unhooked first, so that taking the buttons away can't pass for having pressed them all.
        buttons.OnButtonClickDone = null;
        buttons.DestroyAllButton();
    }
}
