namespace Tallowen.Engine.Binding;

/// <summary>Shows what a function makes of a property.</summary>
internal sealed class FunctionConverter<T, TResult>(Func<T, TResult> convert) : IValueConverter
{
    public string Name => "FunctionConverter";

    public object? Convert(object? value, Type targetType) => convert((T)value!);

    public object? ConvertBack(object? value, Type targetType) => throw new NotSupportedException("A function can't be written back");
}
