namespace Tallowen.Engine.Animation;

/// <summary>The numbers and switches that an animator's transitions ask for; 0 until they are set.</summary>
public sealed class AnimatorValues
{
    private readonly Dictionary<string, float> values = new(8);

    public float this[string name] => values.GetValueOrDefault(name);

    internal HashSet<string> Triggers { get; } = new(8);

    public bool Is(string name) => this[name] != 0;

    internal void Set(string name, float value) => values[name] = value;

    internal float Factor(string name) => name.Length > 0 && values.TryGetValue(name, out var value) ? value : 1;

    internal void Clear()
    {
        values.Clear();
        Triggers.Clear();
    }
}
