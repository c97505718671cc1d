using System.Collections;
using System.Reflection;

namespace Tallowen.Engine.Testing;

/// <summary>Looks for what the services of the game still call although it was destroyed: a forgotten <c>-=</c>.</summary>
public static class Leftovers
{
    private const BindingFlags Fields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Who is still held, by the path of fields that leads to him.</summary>
    public static IReadOnlyList<string> Find()
    {
        var found = new List<string>();
        var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
        var open = new Queue<(object At, string Path)>();
        foreach (var service in RunningGame.Current.Services)
            if (service.GetType().Namespace != typeof(Objects.World).Namespace) open.Enqueue((service, service.GetType().Name));
        while (open.TryDequeue(out var next)) Look(next.At, next.Path, seen, open, found);
        return found;
    }

    private static void Look(object at, string path, HashSet<object> seen, Queue<(object, string)> open, List<string> found)
    {
        if (at is Delegate heard)
        {
            foreach (var listener in heard.GetInvocationList())
                if (OwnerOf(listener) is { IsDestroyed: true } gone) found.Add($"{path} calls {gone.GetType().Name}.{listener.Method.Name}");
            return;
        }

        // What lives in the scene is no service.
        if (at is Component or SceneObject || !seen.Add(at)) return;
        if (at is IEnumerable items and not string)
        {
            if (at is not IList { Count: > 0 } list || list[0] is not (ValueType or string))
                foreach (var item in items) Add(item, path);
        }

        for (var type = at.GetType(); type is not null && type.Namespace?.StartsWith("Tallowen", StringComparison.Ordinal) == true; type = type.BaseType)
            foreach (var field in type.GetFields(Fields))
                if (!field.FieldType.IsPrimitive && !field.FieldType.IsPointer) Add(field.GetValue(at), $"{path}.{field.Name}");

        void Add(object? value, string way)
        {
            if (value is not (null or string or Type) && value.GetType() is { IsPrimitive: false, IsEnum: false }) open.Enqueue((value, way));
        }
    }

    /// <summary>The component that a delegate belongs to, also when it is a lambda of one of its methods.</summary>
    private static Component? OwnerOf(Delegate listener) => listener.Target switch
    {
        Component component => component,
        { } closure when closure.GetType().Name.StartsWith("<>", StringComparison.Ordinal) =>
            closure.GetType().GetFields().Select(field => field.GetValue(closure)).OfType<Component>().FirstOrDefault(),
        _ => null,
    };
}
