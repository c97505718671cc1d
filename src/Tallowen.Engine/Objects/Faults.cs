namespace Tallowen.Engine.Objects;

/// <summary>Logs what a callback threw, once for each place, and lets the game go on.</summary>
internal sealed class Faults
{
    private static readonly Log Log = new("Engine");
    private readonly Dictionary<string, int> seen = [];

    /// <summary>Always true, so that it can stand in an exception filter, where the stack is still whole.</summary>
    public static bool Report(Exception exception, Component component, string callback)
    {
        var type = component.GetType().Name;
        var seen = RunningGame.Get<Faults>().seen;
        var place = $"{type}.{callback}:{exception.GetType().Name}:{exception.TargetSite?.Name}";
        seen[place] = seen.GetValueOrDefault(place) + 1;
        if (seen[place] == 1) Log.Error($"{type}.{callback} of {component.Owner?.Path} failed in frame {Clock.Frame}", exception);
        return true;
    }
}
