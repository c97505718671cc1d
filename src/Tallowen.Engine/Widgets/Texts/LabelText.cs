using System.Runtime.CompilerServices;

namespace Tallowen.Engine.Widgets.Texts;

/// <summary>Lets <c>label.Write($"{score:#,0}")</c> format into the label's own buffer.</summary>
[InterpolatedStringHandler]
public readonly ref struct LabelText
{
    private readonly TextBuffer buffer;

    public LabelText(int literalLength, int formattedCount, TextGraphic label)
    {
        buffer = label.Draft;
        buffer.Clear();
    }

    public void AppendLiteral(string text) => buffer.Add(text);

    public void AppendFormatted(ReadOnlySpan<char> text) => buffer.Add(text);

    public void AppendFormatted(string? text) => buffer.Add(text);

    public void AppendFormatted<T>(T value, string? format = null) => buffer.Add(value, format);
}
