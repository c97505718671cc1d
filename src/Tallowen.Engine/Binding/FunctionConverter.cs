/*
 * Runs a function on a property's value in one direction, boxed through Convert or, through
 * TryCopy, typed and without boxing.
 */
using Tallowen.Core.Binding;

namespace Tallowen.Engine.Binding;

/// <summary>Shows what a function makes of a property.</summary>
internal sealed class FunctionConverter<T, TResult>(Func<T, TResult> convert) : IValueConverter, IDirectConverter
{
    public string Name => "FunctionConverter";

    public object? Convert(object? value, Type targetType) => convert((T)value!);

    public bool TryCopy(PropertyAccess from, object source, PropertyAccess to, object target)
    {
        // Both property types must match T and TResult; otherwise nothing is written and the
        // caller gets false.
        if (from is not PropertyAccess<T> given || to is not PropertyAccess<TResult> taken) return false;
        taken.Write(target, convert(given.Read(source)));
        return true;
    }

    public object? ConvertBack(object? value, Type targetType) => throw new NotSupportedException("A function can't be written back");
}
