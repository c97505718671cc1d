namespace Tallowen.Engine.Binding;

/// <summary>A path whose property is known to have this type.</summary>
public sealed record SourcePath<T>(string Path, string? SourceName = null) : SourcePath(Path, SourceName)
{
    /// <summary>True while the property has this value: <c>Visible = Run.At(m => m.Stage).Is("Boss")</c>.</summary>
    public SourcePath Is(T value) => new(Path, SourceName) { Converter = new EqualityConverter(value) };

    public override string ToString() => base.ToString();
}
