namespace Tallowen.Engine.Binding.Controls;

/// <summary>Turns names of sprites into sprites.</summary>
[ValueConversion(autoRegistration = true)]
public sealed class SpriteNameConverter : IValueConverter
{
    /// <summary>The path's own converter, which may give a name too.</summary>
    private IValueConverter? before;

    public string Name => nameof(SpriteNameConverter);

    /// <summary>The path with this converter at its end.</summary>
    public static SourcePath? On(SourcePath? path) => path switch
    {
        null => null,
        { Converter: null } => path with { Converter = ValueConverterProvider.Instance.GetValueConverter(nameof(SpriteNameConverter)) },
        _ => path with { Converter = new SpriteNameConverter { before = path.Converter } },
    };

    /// <summary>No sprite for no name, a placeholder for a missing one.</summary>
    public object? Convert(object? value, Type targetType) => (before is null ? value : before.Convert(value, typeof(object))) switch
    {
        null => null,
        Sprite sprite => sprite,
        { } named => named.ToString() is { Length: > 0 } name ? Sprite.Find(name) : null,
    };

    public object? ConvertBack(object? value, Type targetType) => (value as Sprite)?.Name;
}
