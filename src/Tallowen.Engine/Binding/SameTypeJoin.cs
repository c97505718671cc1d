using Tallowen.Core.Binding;

namespace Tallowen.Engine.Binding;

/// <summary>Both properties have the same type.</summary>
internal sealed class SameTypeJoin<T>(PropertyAccess<T> from, PropertyAccess<T> to) : PropertyJoin
{
    public override void Copy(object source, object target) => to.Write(target, from.Read(source));
}
