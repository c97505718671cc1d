using System.Reflection;

using Tallowen.Core.Binding;

namespace Tallowen.Engine.Binding;

/// <summary>Two kinds of number, such as a whole one shown by a bar.</summary>
internal sealed class NumberJoin<TFrom, TTo>(PropertyAccess<TFrom> from, PropertyAccess<TTo> to, MethodInfo convert) : PropertyJoin
{
    private readonly Func<TFrom, TTo> convert = convert.CreateDelegate<Func<TFrom, TTo>>();

    public override void Copy(object source, object target) => to.Write(target, convert(from.Read(source)));
}
