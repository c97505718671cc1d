/*
 * Runs a routine at once when it is started and advances it on each Step; stopped ones stay in the
 * list until a Step at the end of a frame.
 */
namespace Tallowen.Engine.Objects;

/// <summary>All routines of the game, served in the order they were started.</summary>
internal sealed class Routines
{
    private readonly List<Routine> running = [];

    public static Routines Instance => RunningGame.Get<Routines>();

    public Routine Start(Component owner, IEnumerator<Wait> steps)
    {
        var routine = new Routine(owner, steps);
        owner.RoutineCount++;
        if (!owner.IsActive)
        {
            routine.Stop();
            return routine;
        }

        // Listed before its first run, so that StopAll finds it even when called from within that
        // run.
        running.Add(routine);
        routine.Run(Clock.Frame);
        return routine;
    }

    public void StopAll(Component owner)
    {
        for (var i = 0; i < running.Count; i++)
            if (running[i].Owner == owner) running[i].Stop();
    }

    public void Step(in FrameTime time, bool endOfFrame)
    {
        // Routines started during this loop land beyond count and wait for the next Step.
        var count = running.Count;
        for (var i = 0; i < count; i++) running[i].Advance(time, endOfFrame);
        if (endOfFrame) running.RemoveAll(static routine => routine.IsDone);
    }
}
