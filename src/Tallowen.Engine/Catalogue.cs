using System.Collections.Concurrent;
using System.Reflection;

namespace Tallowen.Engine;

/// <summary>Finds what the game's code offers by name, so that there is no list to edit.</summary>
public static class Catalogue
{
    private static readonly Log Log = new(typeof(Catalogue));
    private static readonly ConcurrentDictionary<Type, object> Known = new();
    private static readonly Lazy<Type[]> Types = new(FindTypes);

    /// <summary>One instance of each class below T that can be made without arguments.</summary>
    public static IReadOnlyList<T> Instances<T>()
        where T : class => (IReadOnlyList<T>)Known.GetOrAdd(typeof(T), static _ => FindInstances<T>());

    /// <summary>The values of all static fields of type T and of arrays of it.</summary>
    public static IReadOnlyList<T> StaticValues<T>()
        where T : class => (IReadOnlyList<T>)Known.GetOrAdd(typeof(List<T>), static _ => FindStaticValues<T>());

    /// <summary>What static fields hold, by name. A second thing of a name can't be found by anybody: that is an error.</summary>
    public static Dictionary<TName, T> ByName<T, TName>(Func<T, TName> nameOf)
        where T : class
        where TName : notnull => ByName(StaticValues<T>(), nameOf, FieldOf);

    /// <summary>One instance of each class, by name.</summary>
    public static Dictionary<TName, T> InstancesByName<T, TName>(Func<T, TName> nameOf)
        where T : class
        where TName : notnull => ByName(Instances<T>(), nameOf, static one => one.GetType().FullName!);

    private static Dictionary<TName, T> ByName<T, TName>(IReadOnlyList<T> all, Func<T, TName> nameOf, Func<T, string> placeOf)
        where T : class
        where TName : notnull
    {
        var found = new Dictionary<TName, T>(all.Count);
        foreach (var one in all)
        {
            // A field and a list of several may hold the very same thing.
            if (found.TryAdd(nameOf(one), one) || ReferenceEquals(found[nameOf(one)], one)) continue;
            Log.Error($"Two {typeof(T).Name}s are called {nameOf(one)}: {placeOf(found[nameOf(one)])} and {placeOf(one)}");
        }

        return found;
    }

    private static string FieldOf<T>(T value)
        where T : class =>
        StaticFields<T>()
            .Where(field => ValuesOf<T>(field).Any(one => ReferenceEquals(one, value)))
            .Select(static field => $"{field.DeclaringType!.Name}.{field.Name}")
            .First();

    private static T[] FindInstances<T>()
        where T : class =>
    [
        .. from type in Types.Value
           where type is { IsAbstract: false, ContainsGenericParameters: false } && typeof(T).IsAssignableFrom(type)
               && type.GetConstructor(Type.EmptyTypes) is not null
           select (T)Activator.CreateInstance(type)!,
    ];

    private static List<T> FindStaticValues<T>()
        where T : class => [.. StaticFields<T>().SelectMany(ValuesOf<T>)];

    private static IEnumerable<FieldInfo> StaticFields<T>() =>
        from type in Types.Value
        where !type.ContainsGenericParameters
        from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        where typeof(T).IsAssignableFrom(field.FieldType) || typeof(T[]).IsAssignableFrom(field.FieldType)
        select field;

    private static T[] ValuesOf<T>(FieldInfo field)
        where T : class => field.GetValue(null) switch { T one => [one], T[] many => many, _ => [] };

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
