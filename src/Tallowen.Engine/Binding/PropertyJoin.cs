using System.Collections.Concurrent;

using Tallowen.Core.Binding;

namespace Tallowen.Engine.Binding;

/// <summary>Carries values from one property to another, joined by their types: numbers cost no memory.</summary>
internal abstract class PropertyJoin
{
    private static readonly ConcurrentDictionary<(PropertyAccess From, PropertyAccess To), PropertyJoin> Known = new();

    /// <summary>The way between two properties with the conversions of <see cref="DefaultConverter"/>.</summary>
    public static PropertyJoin Between(PropertyAccess from, PropertyAccess to) => Known.GetOrAdd((from, to), static pair => Make(pair.From, pair.To));

    public abstract void Copy(object source, object target);

    private static PropertyJoin Make(PropertyAccess from, PropertyAccess to)
    {
        if (from.Type == to.Type) return Generic(typeof(SameTypeJoin<>), from, to);
        if (to.Type == typeof(object)) return Generic(typeof(AnyTypeJoin<>), from, to);
        if (from.Type.IsPrimitive && to.Type.IsPrimitive && typeof(Convert).GetMethod($"To{to.Type.Name}", [from.Type]) is { } convert)
            return (PropertyJoin)Activator.CreateInstance(typeof(NumberJoin<,>).MakeGenericType(from.Type, to.Type), from, to, convert)!;
        return new ObjectJoin(from, to);
    }

    private static PropertyJoin Generic(Type join, PropertyAccess from, PropertyAccess to) =>
        (PropertyJoin)Activator.CreateInstance(join.MakeGenericType(from.Type), from, to)!;
}
