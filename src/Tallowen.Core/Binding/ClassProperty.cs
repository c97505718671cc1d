/*
 * Binds the accessors to typed delegates once, at construction, so each later read or write costs
 * a delegate call and a cast of the owner; an absent accessor stays null and throws only when
 * used.
 */
using System.Reflection;

namespace Tallowen.Core.Binding;

/// <summary>A property of a class, reached through delegates.</summary>
internal sealed class ClassProperty<TOwner, T>(string name, MethodInfo? get, MethodInfo? set) : PropertyAccess<T>(name)
    where TOwner : class
{
    private readonly Func<TOwner, T>? get = get?.CreateDelegate<Func<TOwner, T>>();
    private readonly Action<TOwner, T>? set = set?.CreateDelegate<Action<TOwner, T>>();

    public override T Read(object owner) => get is null ? throw Missing("getter") : get((TOwner)owner);

    public override void Write(object owner, T value)
    {
        if (set is null) throw Missing("setter");
        set((TOwner)owner, value);
    }
}
