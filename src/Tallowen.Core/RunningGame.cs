namespace Tallowen.Core;

/// <summary>Holds the services of the game that runs now; a new game starts with none.</summary>
public sealed class RunningGame
{
    private static RunningGame current = new(seed: 1);

    private readonly Dictionary<Type, object> services = [];

    private RunningGame(int seed)
    {
        Seed = seed;
        Clock = new ClockState();
        Streams = new RandomStreams(seed);
    }

    public static RunningGame Current => current;

    public int Seed { get; }

    internal ClockState Clock { get; }

    internal RandomStreams Streams { get; }

    /// <summary>Ends the game that runs (its disposable services too) and begins another with fresh services, time and chance.</summary>
    public static RunningGame Start(int seed = 1)
    {
        current.End();
        return current = new RunningGame(seed);
    }

    /// <summary>The service of this class, made when it is first asked for.</summary>
    public static T Get<T>()
        where T : class, new()
    {
        var services = current.services;
        if (services.TryGetValue(typeof(T), out var found)) return (T)found;
        var made = new T();
        services.TryAdd(typeof(T), made);
        return (T)services[typeof(T)];
    }

    /// <summary>Puts a service in place that needs more than an empty constructor, or that takes the place of another.</summary>
    public static void Set<T>(T service)
        where T : class => current.services[typeof(T)] = service;

    /// <summary>All services in use, for tests that look for what was left behind.</summary>
    public IReadOnlyCollection<object> Services => [.. services.Values];

    public static bool Has<T>()
        where T : class => current.services.ContainsKey(typeof(T));

    private void End()
    {
        foreach (var service in services.Values.ToArray()) (service as IDisposable)?.Dispose();
        services.Clear();
    }
}
