namespace Tallowen.Engine.Binding;

/// <summary>Turns values of a model into what a widget shows, and back.</summary>
public interface IValueConverter
{
    string Name { get; }

    object? Convert(object? value, Type targetType);

    object? ConvertBack(object? value, Type targetType);
}
