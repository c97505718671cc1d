using System.Collections.Concurrent;
using System.Reflection;

namespace Tallowen.Core.Binding;

/// <summary>A public property of a class, looked up by its text once and read and written without reflection from then on.</summary>
public abstract class PropertyAccess(string name, Type type)
{
    private const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;
    private static readonly ConcurrentDictionary<(Type Owner, string Name), PropertyAccess?> Known = new();

    public string Name => name;

    public Type Type => type;

    /// <summary>The property spelled like this but for its first letter, or null.</summary>
    public static PropertyAccess? Find(Type owner, string name) => Known.GetOrAdd((owner, name), static key => Make(key.Owner, key.Name));

    public abstract object? Get(object owner);

    /// <summary>Null stores the zero of a value type.</summary>
    public abstract void Set(object owner, object? value);

    /// <summary>Compares without boxing the property's value.</summary>
    public abstract bool Has(object owner, object? expected);

    private static PropertyAccess? Make(Type owner, string name)
    {
        if (name.Length == 0) return null;
        var other = char.IsLower(name[0]) ? char.ToUpperInvariant(name[0]) : char.ToLowerInvariant(name[0]);
        return MakeExactly(owner, name) ?? MakeExactly(owner, other + name[1..]);
    }

    private static PropertyAccess? MakeExactly(Type owner, string name)
    {
        MethodInfo? get = null, set = null;
        Type? type = null;
        // An override may have one accessor only; the other one is found further down.
        foreach (var at in Family(owner))
        {
            if (at.GetProperty(name, Declared) is not { } property || property.GetIndexParameters().Length > 0) continue;
            if ((type ??= property.PropertyType) != property.PropertyType) break;
            get ??= property.GetGetMethod();
            set ??= property.GetSetMethod();
        }

        if (type is null) return null;
        var maker = owner.IsValueType ? typeof(StructProperty<>).MakeGenericType(type) : typeof(ClassProperty<,>).MakeGenericType(owner, type);
        return (PropertyAccess)Activator.CreateInstance(maker, name, get, set)!;
    }

    private static IEnumerable<Type> Family(Type type)
    {
        for (var at = type; at is not null; at = at.BaseType) yield return at;
        if (!type.IsInterface) yield break;
        foreach (var inherited in type.GetInterfaces()) yield return inherited;
    }
}
