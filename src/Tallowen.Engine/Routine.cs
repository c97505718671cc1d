/*
 * Drives an iterator whose yielded Wait values say when it goes on. Advance asks IsDue and, if so,
 * Run takes one step and stores the next wait. Stop marks the routine done and lowers the owner's
 * count once, and End disposes the iterator so that its finally blocks run.
 */
using Tallowen.Engine.Objects;

namespace Tallowen.Engine;

/// <summary>Steps of a component that go on over several frames.</summary>
public sealed class Routine : IOperation
{
    private readonly IEnumerator<Wait> steps;
    private Wait wait;
    private long waitingSince;
    private double waited;
    private bool isRunning;

    internal Routine(Component owner, IEnumerator<Wait> steps)
    {
        Owner = owner;
        this.steps = steps;
    }

    public bool IsDone { get; private set; }

    internal Component Owner { get; }

    public void Stop()
    {
        if (IsDone) return;
        IsDone = true;
        Owner.RoutineCount--;
        // An iterator can't be disposed during its own MoveNext; if a step stops its routine, Run
        // calls End afterwards.
        if (!isRunning) End();
    }

    internal void Advance(in FrameTime time, bool endOfFrame)
    {
        if (IsDone || !IsDue(time, endOfFrame)) return;
        Run(time.Frame);
    }

    internal void Run(long frame)
    {
        isRunning = true;
        // Stays false when the step throws and the fault is reported, so a failed routine stops
        // like a finished one.
        var goesOn = false;
        try
        {
            goesOn = steps.MoveNext();
        }
        catch (Exception exception) when (Faults.Report(exception, Owner, steps.GetType().Name))
        {
        }

        isRunning = false;
        if (IsDone) End();
        else if (!goesOn) Stop();
        else (wait, waitingSince, waited) = (steps.Current, frame, 0);
    }

    /// <summary>Runs what the steps have to do in any case.</summary>
    private void End()
    {
        try
        {
            steps.Dispose();
        }
        catch (Exception exception) when (Faults.Report(exception, Owner, steps.GetType().Name))
        {
        }
    }

    private bool IsDue(in FrameTime time, bool endOfFrame)
    {
        if (wait.Kind == WaitKind.EndOfFrame) return endOfFrame;
        // No other wait ends in the frame it began.
        if (endOfFrame || time.Frame <= waitingSince) return false;
        switch (wait.Kind)
        {
            case WaitKind.Seconds:
                // Asking adds time, so ask once a frame: 0.5 seconds at 0.2 a frame ends on the
                // third.
                waited += time.Delta;
                return waited >= wait.Duration;
            case WaitKind.RealSeconds:
                waited += time.RealDelta;
                return waited >= wait.Duration;
            case WaitKind.Operation:
                return wait.Operation is null || wait.Operation.IsDone;
            default:
                return true;
        }
    }
}
