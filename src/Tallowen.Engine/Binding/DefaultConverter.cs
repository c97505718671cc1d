namespace Tallowen.Engine.Binding;

/// <summary>Passes on what fits, and converts numbers, switches and texts among each other.</summary>
public sealed class DefaultConverter : IValueConverter
{
    public string Name => nameof(DefaultConverter);

    public object? Convert(object? value, Type targetType)
    {
        if (value is null) return null;
        ArgumentNullException.ThrowIfNull(targetType);
        return targetType.IsInstanceOfType(value) ? value : System.Convert.ChangeType(value, targetType);
    }

    public object? ConvertBack(object? value, Type targetType) => Convert(value, targetType);
}
