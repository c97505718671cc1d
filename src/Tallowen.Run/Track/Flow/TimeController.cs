namespace Tallowen.Run.Track.Flow;

/// <summary>Slows or stops the game by named factors; each belongs to one owner, and their product counts.</summary>
public sealed class TimeController : Component
{
    public bool enableDebug;

    private static readonly Log Log = new(typeof(TimeController));
    private readonly HashSet<string> names = [];

    /// <summary>The controller of the scene, or null.</summary>
    public static TimeController? GetInstance() => Scene.Find<TimeController>(Log, "Can not find TimeController instance");

    public void SetTimeScale(string name, float scaleFactor)
    {
        names.Add(name);
        Clock.SetFactor(name, scaleFactor);
        Tell();
    }

    public void RemoveTimeScale(string name)
    {
        if (!names.Remove(name))
        {
            Log.Warning($"Unknown time scale name: {name} at {Owner}");
            return;
        }

        Clock.ClearFactor(name);
        Tell();
    }

    private void Tell()
    {
        if (enableDebug) Log.Debug($"TimeScale changed: {Clock.NextScale} at {Owner}");
    }
}
