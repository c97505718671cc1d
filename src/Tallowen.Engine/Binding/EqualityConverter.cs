/*
 * Turns a value into true or false by comparing it with the expected one through Equals, so null
 * matches null; it works one way only.
 */
namespace Tallowen.Engine.Binding;

/// <summary>Shows whether a property has one certain value.</summary>
internal sealed class EqualityConverter(object? expected) : IValueConverter
{
    public string Name => nameof(EqualityConverter);

    public object? Expected => expected;

    public object? Convert(object? value, Type targetType) => Equals(value, expected);

    public object? ConvertBack(object? value, Type targetType) => throw new NotSupportedException("A comparison can't be written back");
}
