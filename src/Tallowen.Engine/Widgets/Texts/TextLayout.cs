using System.Runtime.InteropServices;
using System.Text;

namespace Tallowen.Engine.Widgets.Texts;

/// <summary>Gives each letter of a text its place: reads the tags, breaks lines, aligns them.</summary>
internal sealed class TextLayout
{
    private const float Smallest = 0.5f;

    // These never begin a line.
    private const string Closing = "，。！？、；：”’）》】…,.!?;:)%";

    private readonly List<Letter> letters = [];
    private readonly List<Line> lines = [];
    private readonly List<Color> colors = [];

    public ReadOnlySpan<Letter> Letters => CollectionsMarshal.AsSpan(letters);

    /// <summary>Width of the widest line and height of all, before they are fitted in.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>How much smaller the letters became to fit in.</summary>
    public float Shrink { get; private set; } = 1;

    public void Arrange(ReadOnlySpan<char> text, TextGraphic label, Area area)
    {
        letters.Clear();
        colors.Clear();
        Read(text, label);
        if (label is { PlainText: true, Shrinks: true, Wraps: false, IsTyped: false } && area.Width > 0) Cut(area.Width / Smallest, label.Size);
        var height = label.Size * label.LineSpacing;
        var room = label.Wraps && area.Width > 0 ? area.Width : float.MaxValue;
        Shrink = 1;
        Break(room);
        Size = new Vector2(Width(), lines.Count * height);
        if (label.Shrinks && area.Width > 0) Fit(area, room, height);
        Place(label.Align, area, height * Shrink);
    }

    /// <summary>Ends with "…" what would have to become too small to be read.</summary>
    private void Cut(float room, float fontSize)
    {
        var dots = LetterWidths.Instance.Of('…') * fontSize;
        var (width, end) = (0f, 0);
        for (var i = 0; i < letters.Count; i++)
        {
            width += letters[i].Area.Width;
            if (width + dots <= room) end = i + 1;
        }

        if (width <= room) return;
        var first = letters[end];
        letters.RemoveRange(end, letters.Count - end);
        letters.Add(first with { Rune = new Rune('…'), Area = new Area(0, 0, dots, 0) });
    }

    private float Width()
    {
        var width = 0f;
        foreach (var line in lines) width = MathF.Max(width, line.Width);
        return width;
    }

    /// <summary>Makes the letters smaller until the widest line fits and, where lines are broken, all lines do.</summary>
    private void Fit(Area area, float room, float height)
    {
        while (room < float.MaxValue && area.Height >= height && lines.Count * height * Shrink > area.Height + 1 && Shrink > Smallest)
        {
            Shrink *= 0.94f;
            Break(room / Shrink);
        }

        Shrink = MathF.Min(Shrink, area.Width / MathF.Max(area.Width, Width()));
    }

    private void Read(ReadOnlySpan<char> text, TextGraphic label)
    {
        var widths = LetterWidths.Instance;
        for (var i = 0; i < text.Length;)
        {
            var rest = text[i..];
            if (rest[0] == '<' && !label.PlainText && ReadTag(rest, i, label.Size) is > 0 and var tag)
            {
                i += tag;
                continue;
            }

            if (Rune.DecodeFromUtf16(rest, out var rune, out var used) != System.Buffers.OperationStatus.Done) rune = Rune.ReplacementChar;
            var width = rune.Value is '\n' or '\r' ? 0 : widths.Of(rest[0]) * label.Size;
            letters.Add(new Letter(i, rune, new Area(0, 0, width, 0), colors.Count > 0 ? colors[^1] : null, null));
            i += used;
        }
    }

    private int ReadTag(ReadOnlySpan<char> text, int index, float fontSize)
    {
        var length = TextTags.ReadColor(text, out var color);
        if (length > 0)
        {
            colors.Add(color);
            return length;
        }

        length = TextTags.ReadColorEnd(text);
        if (length > 0)
        {
            if (colors.Count == 0) return 0;
            colors.RemoveAt(colors.Count - 1);
            return length;
        }

        length = TextTags.ReadIcon(text, out var name, out var size, out var offset);
        if (length > 0) letters.Add(new Letter(index, default, new Area(offset.X, offset.Y, size * fontSize, 0), null, Sprite.Find(name)));
        return length;
    }

    private void Break(float room)
    {
        lines.Clear();
        int start = 0, breakAt = -1;
        float width = 0, widthAtBreak = 0;
        for (var i = 0; i < letters.Count; i++)
        {
            var letter = letters[i];
            if (letter.Rune.Value == '\n')
            {
                lines.Add(new Line(start, i, width));
                (start, breakAt, width) = (i + 1, -1, 0);
                continue;
            }

            if (i > start && CanBreakBefore(i)) (breakAt, widthAtBreak) = (i, width);
            if (width + letter.Area.Width > room && i > start && letter.Rune.Value != ' ')
            {
                if (breakAt <= start) (breakAt, widthAtBreak) = (i, width);
                lines.Add(new Line(start, breakAt, widthAtBreak));
                (start, width, breakAt) = (breakAt, width - widthAtBreak, -1);
            }

            width += letter.Area.Width;
        }

        lines.Add(new Line(start, letters.Count, width));
    }

    /// <summary>Latin words stay whole, Chinese breaks anywhere but before a closing sign.</summary>
    private bool CanBreakBefore(int index)
    {
        var (before, after) = (letters[index - 1].Rune.Value, letters[index].Rune.Value);
        if (after < char.MaxValue && Closing.Contains((char)after)) return false;
        return before == ' ' || before > 0x2E80 || after > 0x2E80 || before == 0 || after == 0;
    }

    private void Place(TextAlign align, Area area, float height)
    {
        var isTop = align is TextAlign.TopLeft or TextAlign.TopCenter;
        var y = isTop ? area.Max.Y : area.Center.Y + (lines.Count * height / 2);
        var placed = CollectionsMarshal.AsSpan(letters);
        foreach (var line in lines)
        {
            y -= height;
            var free = area.Width - (line.Width * Shrink);
            var x = area.X + (align switch { TextAlign.Left or TextAlign.TopLeft => 0, TextAlign.Right => free, _ => free / 2 });
            foreach (ref var letter in placed[line.Start..line.End])
            {
                var width = letter.Area.Width * Shrink;
                var offset = letter.Icon is null ? default : letter.Area.Min * Shrink;
                letter = letter with { Area = new Area(x + offset.X, y + offset.Y, width, height) };
                x += width;
            }

            // The end of a line has a place too, for the mark of those who type.
            if (line.End < placed.Length && placed[line.End].Rune.Value == '\n') placed[line.End] = placed[line.End] with { Area = new Area(x, y, 0, height) };
        }
    }

    private readonly record struct Line(int Start, int End, float Width);
}
