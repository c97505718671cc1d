/*
 * Bridges the object-based calls of the base class to Read and Write, which derived classes
 * supply; callers that know T can use those two directly and avoid boxing.
 */
namespace Tallowen.Core.Binding;

/// <summary>A property whose values are handed over as they are, not as objects.</summary>
public abstract class PropertyAccess<T>(string name) : PropertyAccess(name, typeof(T))
{
    public abstract T Read(object owner);

    public abstract void Write(object owner, T value);

    public override object? Get(object owner) => Read(owner);

    public override void Set(object owner, object? value) => Write(owner, value is null ? default! : (T)value);

    public override bool Has(object owner, object? expected)
    {
        var value = Read(owner);
        // Types must match exactly: an int 1 never equals a long property holding 1.
        return expected is T same ? EqualityComparer<T>.Default.Equals(value, same) : expected is null && value is null;
    }

    internal InvalidOperationException Missing(string accessor) => new($"Property {Name} has no {accessor}");
}
