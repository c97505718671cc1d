using System.Collections.Concurrent;
using System.Reflection;

namespace Tallowen.Engine;

/// <summary>Finds what the game's code offers by name, so that there is no list to edit.</summary>
public static class Catalogue
{
    private static readonly ConcurrentDictionary<Type, object> Known = new();
    private static readonly Lazy<Type[]> Types = new(FindTypes);

    /// <summary>One instance of each class below T that can be made without arguments.</summary>
    public static IReadOnlyList<T> Instances<T>()
        where T : class => (IReadOnlyList<T>)Known.GetOrAdd(typeof(T), static _ => FindInstances<T>());

    /// <summary>The values of all static fields of type T and of arrays of it.</summary>
    public static IReadOnlyList<T> StaticValues<T>()
        where T : class => (IReadOnlyList<T>)Known.GetOrAdd(typeof(List<T>), static _ => FindStaticValues<T>());

    private static T[] FindInstances<T>()
        where T : class =>
    [
        .. from type in Types.Value
           where type is { IsAbstract: false, ContainsGenericParameters: false } && typeof(T).IsAssignableFrom(type)
               && type.GetConstructor(Type.EmptyTypes) is not null
           select (T)Activator.CreateInstance(type)!,
    ];

    private static List<T> FindStaticValues<T>()
        where T : class =>
    [
        .. from type in Types.Value
           where !type.ContainsGenericParameters
           from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
           where typeof(T).IsAssignableFrom(field.FieldType) || typeof(T[]).IsAssignableFrom(field.FieldType)
           from value in field.GetValue(null) switch { T one => [one], T[] many => many, _ => Array.Empty<T>() }
           select value,
    ];

    private static Type[] FindTypes()
    {
        var found = new Dictionary<string, Assembly>();
        foreach (var loaded in AppDomain.CurrentDomain.GetAssemblies().Where(static assembly => !assembly.IsDynamic).ToArray()) Follow(loaded.GetName());
        return [.. found.Values.OrderBy(static assembly => assembly.FullName, StringComparer.Ordinal).SelectMany(static assembly => assembly.GetTypes())];

        void Follow(AssemblyName name)
        {
            if (name.Name?.StartsWith("Tallowen.", StringComparison.Ordinal) != true || found.ContainsKey(name.Name)) return;
            found[name.Name] = Assembly.Load(name);
            foreach (var next in found[name.Name].GetReferencedAssemblies()) Follow(next);
        }
    }
}
