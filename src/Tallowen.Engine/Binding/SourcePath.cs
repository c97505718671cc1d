namespace Tallowen.Engine.Binding;

/// <summary>Leads from a source to one of its properties, step by step: "Selected.Attack".</summary>
/// <param name="Path">Names of properties, joined by dots.</param>
/// <param name="SourceName">The registered source it starts from; without one, what the nearest data context holds.</param>
public record SourcePath(string Path, string? SourceName = null)
{
    /// <summary>How a label writes the value, "{0:#,0}".</summary>
    public string? Format { get; init; }

    /// <summary>Changes the value on its way; without one, what fits is passed on.</summary>
    public IValueConverter? Converter { get; init; }

    public static implicit operator SourcePath(string path) => new(path);

    public override string ToString() => SourceName is null ? Path : $"{SourceName}.{Path}";
}
