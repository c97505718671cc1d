namespace Tallowen.Core.States;

/// <summary>How states get their names and how two of them are joined.</summary>
internal static class StateNames
{
    public const string Separator = "::";

    /// <summary>The class name alone, without what a generic class has behind it.</summary>
    public static string Of(Type type)
    {
        var end = type.Name.IndexOf('`');
        return end < 0 ? type.Name : type.Name[..end];
    }

    public static Dictionary<string, IState> Index(IEnumerable<IState> states)
    {
        var index = new Dictionary<string, IState>();
        foreach (var state in states) index.Add(state.Name, state);
        return index;
    }

    /// <summary>Null for an unknown name, which is an error.</summary>
    public static IState? Find(Dictionary<string, IState> index, string stateName, Log log)
    {
        if (index.TryGetValue(stateName, out var state)) return state;
        log.Error($"Invalid state name: {stateName}");
        return null;
    }
}
