using System.Reflection;

namespace Tallowen.Core.Binding;

/// <summary>A property of a value on the way, such as the X of a position; it can't be written, for only a copy would change.</summary>
internal sealed class StructProperty<T>(string name, MethodInfo? get, MethodInfo? set) : PropertyAccess<T>(name)
{
    public override T Read(object owner) => get is null ? throw Missing("getter") : (T)get.Invoke(owner, null)!;

    public override void Write(object owner, T value) => throw Missing(set is null ? "setter" : "owner that would keep the change");
}
