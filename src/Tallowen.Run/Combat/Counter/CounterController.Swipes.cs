/*
 * Runs the exchange in which the player must answer a drawn row of swipes before one shared time
 * runs out. AskForSwipes fills the queue and the hints; UpdateSwipes then moves on by at most one
 * state a frame: take the next swipe, read the player's, and either take another or wait and fail.
 * Succeed and Fail each show their hint and close the exchange through OnCounterEnd. Begin must
 * have set maxCount and cleared correctInputCount before the first update.
 */
using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Combat.Counter;

/// <content>A row of swipes in one budget of time; a wrong one is answered with a blow.</content>
public sealed partial class CounterController
{
    /// <summary>
    /// Bounds the redraws: with four swipes a repeat gets through only if all eleven draws match
    /// the last one, about once in four million.
    /// </summary>
    private const int MostDraws = 10;

    /// <summary>Of two swipes in one frame the first here counts.</summary>
    private static readonly VirtualButton[] ReadingOrder = [VirtualButton.Down, VirtualButton.Up, VirtualButton.Left, VirtualButton.Right];

    private static readonly VirtualButton[] AllWantedInput = [VirtualButton.Down, VirtualButton.Left, VirtualButton.Right, VirtualButton.Up];

    private static VirtualButton ReadSwipe()
    {
        if (GameInput.Instance is not { } input) return VirtualButton.None;
        foreach (var button in ReadingOrder)
            if (input.IsButtonDown(button)) return button;
        return VirtualButton.None;
    }

    private void AskForSwipes(ISupportCounter opponent)
    {
        inputContainer.Clear();
        for (var i = 0; i < opponent.CounterMaxCount; i++) inputContainer.Enqueue(DrawSwipe());
        // One budget for the whole row, in place of the time for a single swipe that Begin has
        // set: 3 swipes of 1.5 seconds give 4.5.
        inputValidTime = detectInputTimer = opponent.CounterMaxCount * opponent.CounterTimeSpan;
        GameGUIInstance.Instance?.SetEnableEnemyCounterTargets(false);
        if (CounterHintController.Instance is { } hints)
        {
            hints.EnableCounterHint(flag: true, force: true);
            hints.CreateHintItems(inputContainer);
        }

        inputDetectState = InputDetectState.BeginDetect;
    }

    /// <summary>Hardly ever the same twice in a row.</summary>
    private VirtualButton DrawSwipe()
    {
        var drawn = Rng.Run.Next(0, AllWantedInput.Length);
        for (var i = 0; i < MostDraws && drawn == lastButtonIndex; i++) drawn = Rng.Run.Next(0, AllWantedInput.Length);
        lastButtonIndex = drawn;
        return AllWantedInput[drawn];
    }

    private void UpdateSwipes(float delta)
    {
        // PerfectEnd has no case below and is resolved here, one frame after the last right swipe.
        // Coming first, this also lets a row of none succeed instead of dequeuing from an empty
        // queue.
        if (correctInputCount >= maxCount)
        {
            Succeed();
            return;
        }

        switch (inputDetectState)
        {
            case InputDetectState.BeginDetect:
                CurrentWantedUserInput = inputContainer.Dequeue();
                inputDetectState = InputDetectState.Detecting;
                break;
            case InputDetectState.Detecting:
                Detect();
                break;
            case InputDetectState.WaitState:
                // Game time, unlike the real time in Detect, so the wait stretches when the game
                // is slow.
                waitTimer -= delta;
                if (waitTimer < 0) inputDetectState = InputDetectState.EndDetect;
                break;
            case InputDetectState.EndDetect:
                Fail();
                break;
        }
    }

    private void Detect()
    {
        // Real time, so slow motion gives no longer to answer, while a pause costs nothing.
        detectInputTimer -= RealDelta;
        if (detectInputTimer < 0)
        {
            if (enableDebug) Log.Debug($"Input Time Out {detectInputTimer}");
            (detectInputTimer, waitTimer) = (0, 0);
            // With waitTimer at 0 the wait is over at the next update in which game time passes.
            Reject();
            return;
        }

        CounterHintController.Instance?.OnFillProgress(Maths.Clamp01(detectInputTimer / inputValidTime));
        var swipe = ReadSwipe();
        if (swipe == VirtualButton.None) return;
        if (swipe != CurrentWantedUserInput)
        {
            if (enableDebug) Log.Debug($"Incorrect Input {swipe},{CurrentWantedUserInput}");
            waitTimer = inputWaitTime;
            Reject();
            return;
        }

        CounterHintController.Instance?.SetHintItemState(CounterHintController.HintState.Correct);
        GameElementSplineMove.Instance?.ApplyCoinExplode(Vector3.Zero, Owner, ignoreTimeScale: true, moveToTrackTarget: true);
        CountAnswer();
        inputDetectState = correctInputCount < maxCount ? InputDetectState.BeginDetect : InputDetectState.PerfectEnd;
    }

    private void Reject()
    {
        inputDetectState = InputDetectState.WaitState;
        if (CounterHintController.Instance is not { } hints) return;
        hints.SetHintItemState(CounterHintController.HintState.Error);
        hints.SetEnablePerfect(false);
    }

    private void Succeed()
    {
        EnablePerfectHint = true;
        missHintTimer = 0;
        GameElementSplineMove.Instance?.ApplyCoinExplode(Vector3.Zero, Owner, ignoreTimeScale: false, moveToTrackTarget: true);
        CounterHintController.Instance?.SetEnablePerfect(true);
        // The interface stays off for now; UpdateHints brings it back when the praise has been
        // shown for missDuration.
        OnCounterEnd(enableUI: false);
    }

    private void Fail()
    {
        EnableMissHint = true;
        missHintTimer = 0;
        // Closed before the blow, so that if it kills the runner, the next update finds no
        // exchange left to cancel.
        OnCounterEnd(enableUI: false);
        if (targetEnemyInstance?.CurrentAttackBox is { } blow) blow.damage.Strike(owner);

        // The camera turns to who falls, and the slip would lie over his face.
        if (owner.IsDead) CounterHintController.Instance?.EnableCounterHint(flag: false, force: true);
    }
}
