using System.Collections.Concurrent;
using Tallowen.Engine.Objects;

namespace Tallowen.Engine;

/// <summary>Brings results of workers to the game's own thread, in step 3 of a frame.</summary>
public sealed class Arrivals
{
    private readonly ConcurrentQueue<Action> arrived = new();

    public static Arrivals Instance => RunningGame.Get<Arrivals>();

    /// <summary>Called from any thread.</summary>
    public void Post(Action action) => arrived.Enqueue(action);

    internal void Step()
    {
        for (var count = arrived.Count; count > 0 && arrived.TryDequeue(out var action); count--) Run(action);
    }

    private static void Run(Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception) when (Faults.Report(exception, "An arrival"))
        {
        }
    }
}
