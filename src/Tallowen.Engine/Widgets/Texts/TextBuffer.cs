namespace Tallowen.Engine.Widgets.Texts;

/// <summary>Letters that are written again and again without taking memory.</summary>
internal sealed class TextBuffer
{
    private char[] letters = new char[16];
    private int length;

    public ReadOnlySpan<char> Text => letters.AsSpan(0, length);

    public void Clear() => length = 0;

    public void Add(ReadOnlySpan<char> text)
    {
        Reserve(text.Length);
        text.CopyTo(letters.AsSpan(length));
        length += text.Length;
    }

    public void Add<T>(T value, ReadOnlySpan<char> format)
    {
        if (value is not ISpanFormattable)
        {
            Add((value is IFormattable formattable ? formattable.ToString(format.ToString(), null) : value?.ToString()) ?? "");
            return;
        }

        int written;
        while (!((ISpanFormattable)value).TryFormat(letters.AsSpan(length), out written, format, null)) Reserve((letters.Length * 2) - length);
        length += written;
    }

    private void Reserve(int more)
    {
        if (length + more > letters.Length) Array.Resize(ref letters, Math.Max(length + more, letters.Length * 2));
    }
}
