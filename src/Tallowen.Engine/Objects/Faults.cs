namespace Tallowen.Engine.Objects;

/// <summary>Logs what a callback threw, once for each place, and lets the game go on.</summary>
internal sealed class Faults
{
    private static readonly Log Log = new("Engine");
    private readonly Dictionary<string, int> seen = [];

    /// <summary>Always true, so that it can stand in an exception filter, where the stack is still whole.</summary>
    public static bool Report(Exception exception, Component component, string callback)
    {
        component.HasFailed = true;
        return Report(exception, $"{component.GetType().Name}.{callback}", component.Owner);
    }

    public static bool Report(Exception exception, string callback, SceneObject? owner = null)
    {
        var seen = RunningGame.Get<Faults>().seen;
        var place = $"{callback}:{exception.GetType().Name}:{exception.TargetSite?.Name}";
        seen[place] = seen.GetValueOrDefault(place) + 1;
        if (seen[place] == 1) Log.Error($"{callback}{(owner is null ? "" : $" of {owner.Path}")} failed in frame {Clock.Frame}", exception);
        return true;
    }

    /// <summary>Calls all who listen; what one throws doesn't keep the others from hearing.</summary>
    public static void Tell<T>(T? listeners, string callback, Action<T> call, SceneObject? owner = null)
        where T : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                call(listener);
            }
            catch (Exception exception) when (Report(exception, callback, owner))
            {
            }
        }
    }

    /// <summary>Says what went on failing after its first line in the log.</summary>
    public static void Summarise()
    {
        foreach (var (place, times) in RunningGame.Get<Faults>().seen)
            if (times > 1) Log.Warning($"{place} failed {times} times");
    }
}
