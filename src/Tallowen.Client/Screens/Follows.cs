using System.Reflection;

namespace Tallowen.Client.Screens;

/// <summary>The events that somebody hears, and leaves all at once. Hearing one twice with the same method is hearing it once.</summary>
public sealed class Follows
{
    private readonly List<Heard> heard = [];

    /// <param name="source">Who raises the event.</param>
    /// <param name="name">Use <c>nameof</c>.</param>
    /// <param name="handler">A method with exactly the parameters of the event.</param>
    public void Add(object source, string name, Delegate handler)
    {
        var found = source.GetType().GetEvent(name) ?? throw new ArgumentException($"{source.GetType().Name} has no event {name}");
        var next = new Heard(source, found, handler);
        if (heard.Contains(next)) return;
        found.AddEventHandler(source, handler);
        heard.Add(next);
    }

    public void End()
    {
        foreach (var (source, found, handler) in heard) found.RemoveEventHandler(source, handler);
        heard.Clear();
    }

    private readonly record struct Heard(object Source, EventInfo Event, Delegate Handler);
}
