using Tallowen.Core.Binding;

namespace Tallowen.Engine.Binding;

/// <summary>The target takes any value; if it can, without an object around it.</summary>
internal sealed class AnyTypeJoin<T>(PropertyAccess<T> from, PropertyAccess<object?> to) : PropertyJoin
{
    public override void Copy(object source, object target)
    {
        if (target is ITakesAny any) any.Take(from.Read(source));
        else to.Write(target, from.Read(source));
    }
}
