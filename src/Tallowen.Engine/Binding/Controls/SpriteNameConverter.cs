namespace Tallowen.Engine.Binding.Controls;

/// <summary>Turns names of sprites into sprites.</summary>
[ValueConversion(autoRegistration = true)]
public sealed class SpriteNameConverter : IValueConverter
{
    public string Name => nameof(SpriteNameConverter);

    /// <summary>The path with this converter, unless it has one of its own.</summary>
    public static SourcePath? On(SourcePath? path) =>
        path is { Converter: null } ? path with { Converter = ValueConverterProvider.Instance.GetValueConverter(nameof(SpriteNameConverter)) } : path;

    /// <summary>No sprite for no name, a placeholder for a missing one.</summary>
    public object? Convert(object? value, Type targetType) => value switch
    {
        null or Sprite => value,
        _ => value.ToString() is { Length: > 0 } name ? Sprite.Find(name) : null,
    };

    public object? ConvertBack(object? value, Type targetType) => (value as Sprite)?.Name;
}
