using System.Diagnostics.CodeAnalysis;

namespace Tallowen.Engine.Binding;

/// <summary>A property of a widget: written down as a value, or as the path that it follows.</summary>
public readonly struct Bound<T>
{
    private Bound(T? value, SourcePath? path)
    {
        Value = value;
        Path = path;
        IsSet = true;
    }

    /// <summary>False when the widget was written without this property.</summary>
    public bool IsSet { get; }

    public T? Value { get; }

    public SourcePath? Path { get; }

    [MemberNotNullWhen(true, nameof(Path))]
    public bool IsPath => Path is not null;

    public static implicit operator Bound<T>(T value) => new(value, null);

    public static implicit operator Bound<T>(SourcePath path) => new(default, path);
}
