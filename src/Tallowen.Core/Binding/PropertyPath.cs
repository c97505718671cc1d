using System.Collections.Concurrent;

namespace Tallowen.Core.Binding;

/// <summary>Names of properties joined by dots, each one a property of the value before.</summary>
public sealed class PropertyPath
{
    private static readonly ConcurrentDictionary<string, PropertyPath> Known = new();

    private readonly string text;

    private PropertyPath(string text)
    {
        if (text.Split('.') is not [.., { Length: > 0 }] steps) throw new ArgumentException($"Invalid path {text}");
        this.text = text;
        Steps = steps;
    }

    public IReadOnlyList<string> Steps { get; }

    public string Last => Steps[^1];

    public static PropertyPath Of(string text) => Known.GetOrAdd(text, static key => new PropertyPath(key));

    /// <summary>The object that has the last property, or null.</summary>
    public object? OwnerFrom(object start) => Walk(start, Steps.Count - 1).Value;

    /// <summary>The value at the end; null once something on the way is null.</summary>
    public object? Get(object start) => Walk(start, Steps.Count).Value;

    /// <summary>False when the object that has the last property is null.</summary>
    public bool Set(object start, object? value)
    {
        var (owner, type) = Walk(start, Steps.Count - 1);
        var property = Find(type, Last, start);
        if (owner is null) return false;
        property.Set(owner, value);
        return true;
    }

    public override string ToString() => text;

    private (object? Value, Type Type) Walk(object start, int count)
    {
        object? value = start;
        var type = start.GetType();
        for (var i = 0; i < count; i++)
        {
            var property = Find(type, Steps[i], start);
            value = value is null ? null : property.Get(value);
            // The value may have more to offer than the property that holds it declares.
            type = value?.GetType() ?? property.Type;
        }

        return (value, type);
    }

    private PropertyAccess Find(Type type, string step, object start) =>
        PropertyAccess.Find(type, step) ?? throw new ArgumentException($"Failed to find property {text} in {start}");
}
