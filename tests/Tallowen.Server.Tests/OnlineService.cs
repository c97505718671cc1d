using System.Reflection;

namespace Tallowen.Server.Tests;

/// <summary>Plays the online service: notes what it is asked, and raises the events that a test names.</summary>
public class OnlineService : DispatchProxy
{
    private readonly Dictionary<string, Delegate> listeners = [];

    public List<string> Asked { get; } = [];

    public int LoginCount { get; set; }

    /// <summary>One side of the service: its requests, its events or the session.</summary>
    public static (T Side, OnlineService Service) Create<T>()
        where T : class
    {
        var side = Create<T, OnlineService>();
        return (side, (OnlineService)(object)side);
    }

    public void Raise(string eventName, params object[] arguments) => listeners[eventName].DynamicInvoke(arguments);

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
    {
        var name = targetMethod!.Name;
        if (name == "get_LoginCount") return LoginCount;
        if (name.StartsWith("add_", StringComparison.Ordinal)) listeners[name[4..]] = (Delegate)args![0]!;
        else Asked.Add(name);
        return null;
    }
}
