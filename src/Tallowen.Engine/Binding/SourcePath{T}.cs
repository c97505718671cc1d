namespace Tallowen.Engine.Binding;

/// <summary>A path whose property is known to have this type.</summary>
public sealed record SourcePath<T>(string Path, string? SourceName = null) : SourcePath(Path, SourceName)
{
    /// <summary>True while the property has this value: <c>Visible = Run.At(m => m.Stage).Is("Boss")</c>.</summary>
    public SourcePath Is(T value) => new(Path, SourceName) { Converter = new EqualityConverter(value) };

    /// <summary>What a function makes of the value: <c>Visible = Run.At(m => m.News).As(count => count > 0)</c>.</summary>
    public SourcePath As<TResult>(Func<T, TResult> convert) =>
        new(Path, SourceName) { Format = Format, Converter = new FunctionConverter<T, TResult>(convert) };

    public override string ToString() => base.ToString();
}
