namespace Tallowen.Core;

/// <summary>Tells once of each name that nothing answers to, so that a slip in a table is found and the game goes on.</summary>
public sealed class MissingNames(Log log, string kind)
{
    private readonly HashSet<string> told = [];

    public void Tell(string name)
    {
        if (name.Length > 0 && told.Add(name)) log.Error($"There is no {kind} {name}");
    }
}
