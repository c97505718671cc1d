using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Metadata;

namespace Tallowen.Engine;

/// <summary>Finds what the game's code offers by name, so that there is no list to edit.</summary>
public static class Catalogue
{
    private static readonly Log Log = new(typeof(Catalogue));
    private static readonly ConcurrentDictionary<Type, object> Known = new();
    private static readonly Lazy<IReadOnlyList<Assembly>> Code = new(
        static () => GameCode.Below(AppDomain.CurrentDomain.GetAssemblies().Where(static assembly => !assembly.IsDynamic)));
    private static readonly Lazy<Type[]> Types = new(static () => [.. Code.Value.SelectMany(static part => part.GetTypes())]);

    // Looking through all types takes long: only the first start of a build does it.
    private static readonly BuildCache Files = new(Path.Combine(AppContext.BaseDirectory, "catalogue"));
    private static readonly Lazy<string> Build = new(static () => GameCode.BuildOf(Code.Value));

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
        where T : class => [.. Find($"classes {typeof(T)}", ClassesOf<T>).Select(static type => (T)Activator.CreateInstance((Type)type)!)];

    private static List<T> FindStaticValues<T>()
        where T : class => [.. Find($"fields {typeof(T)}", StaticFields<T>).SelectMany(static field => ValuesOf<T>((FieldInfo)field))];

    private static IEnumerable<Type> ClassesOf<T>() =>
        from type in Types.Value
        where type is { IsAbstract: false, ContainsGenericParameters: false } && typeof(T).IsAssignableFrom(type)
            && type.GetConstructor(Type.EmptyTypes) is not null
        select type;

    private static IEnumerable<FieldInfo> StaticFields<T>() =>
        from type in Types.Value
        where !type.ContainsGenericParameters
        from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        where typeof(T).IsAssignableFrom(field.FieldType) || typeof(T[]).IsAssignableFrom(field.FieldType)
        select field;

    private static T[] ValuesOf<T>(FieldInfo field)
        where T : class => field.GetValue(null) switch { T one => [one], T[] many => many, _ => [] };

    /// <summary>What an earlier start of this very build has found, or else looks for it.</summary>
    private static IReadOnlyList<MemberInfo> Find(string what, Func<IEnumerable<MemberInfo>> look)
    {
        // Code that can be changed while it runs still bears the name of the build that it was.
        if (MetadataUpdater.IsSupported) return [.. look()];
        if (Files.Read(Build.Value, what, Read) is { } known) return known;
        MemberInfo[] found = [.. look()];
        Files.Write(Build.Value, what, file => Write(file, found));
        return found;
    }

    private static MemberInfo[] Read(BinaryReader file)
    {
        var found = new MemberInfo[file.ReadUInt16()];
        for (var i = 0; i < found.Length; i++) found[i] = Code.Value[file.ReadByte()].ManifestModule.ResolveMember(file.ReadInt32())!;
        return found;
    }

    private static void Write(BinaryWriter file, MemberInfo[] found)
    {
        var parts = Code.Value.ToList();
        file.Write((ushort)found.Length);
        foreach (var member in found)
        {
            file.Write((byte)parts.IndexOf(member.Module.Assembly));
            file.Write(member.MetadataToken);
        }
    }
}
