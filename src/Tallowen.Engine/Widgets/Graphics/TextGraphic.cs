using System.Runtime.CompilerServices;
using Tallowen.Engine.Widgets.Rendering;

namespace Tallowen.Engine.Widgets.Graphics;

/// <summary>Shows a text with colours and icons. Widths are the same with and without a window.</summary>
public sealed class TextGraphic : Graphic
{
    // Where letters stand in a line, counted from below.
    private const float BaseLine = 0.155f;

    private readonly TextLayout layout = new();
    private TextBuffer shown = new();
    private TextBuffer draft = new();
    private string? text = "";
    private float size = 36;
    private Ink ink = Ink.White;
    private bool plainText;
    private bool isTyped;
    private TextAlign align;
    private bool wraps;
    private bool shrinks = true;
    private float lineSpacing = 1.2f;
    private bool isArranged;
    private Area arrangedFor;

    public string? Text
    {
        get => text ??= shown.Text.ToString();
        set
        {
            Write(value.AsSpan());
            text = value ?? "";
        }
    }

    /// <summary>What is shown now, without making a string of it.</summary>
    public ReadOnlySpan<char> Written => shown.Text;

    /// <summary>Height of the letters in canvas units.</summary>
    public float Size
    {
        get => size;
        set => ChangeLayout(ref size, value);
    }

    public Ink Ink
    {
        get => ink;
        set => Change(ref ink, value);
    }

    /// <summary>Shows tags as they were typed, and of a line without end only the beginning: for all that players wrote.</summary>
    public bool PlainText
    {
        get => plainText;
        set => ChangeLayout(ref plainText, value);
    }

    /// <summary>Somebody is typing it here, so it is shown to its end however long it is.</summary>
    public bool IsTyped
    {
        get => isTyped;
        set => ChangeLayout(ref isTyped, value);
    }

    public TextAlign Align
    {
        get => align;
        set => ChangeLayout(ref align, value);
    }

    /// <summary>Begins a new line where the rectangle ends.</summary>
    public bool Wraps
    {
        get => wraps;
        set => ChangeLayout(ref wraps, value);
    }

    /// <summary>Becomes smaller when it is too long for its rectangle.</summary>
    public bool Shrinks
    {
        get => shrinks;
        set => ChangeLayout(ref shrinks, value);
    }

    /// <summary>From line to line, in font sizes.</summary>
    public float LineSpacing
    {
        get => lineSpacing;
        set => ChangeLayout(ref lineSpacing, value);
    }

    /// <summary>The place of each letter and icon.</summary>
    public ReadOnlySpan<Letter> Letters
    {
        get
        {
            var area = Rect.Local;
            if (!isArranged || arrangedFor != area)
            {
                (isArranged, arrangedFor) = (true, area);
                layout.Arrange(shown.Text, this, area);
            }

            return layout.Letters;
        }
    }

    /// <summary>The room that the text would like to have.</summary>
    public Vector2 PreferredSize
    {
        get
        {
            _ = Letters;
            return layout.Size;
        }
    }

    internal TextBuffer Draft => draft;

    /// <summary>Formats into the label's own buffer, and draws anew only after a change: <c>label.Write($"{score:#,0}")</c>.</summary>
    public void Write([InterpolatedStringHandlerArgument("")] LabelText writer) => TakeDraft();

    public void Write(ReadOnlySpan<char> value)
    {
        draft.Clear();
        draft.Add(value);
        TakeDraft();
    }

    /// <summary>Writes one value as "{0:#,0}" says, with text around it; takes no memory for numbers.</summary>
    public void Write<T>(T value, string? format)
    {
        draft.Clear();
        if (string.IsNullOrEmpty(format))
        {
            draft.Add(value, default);
        }
        else if (HasOnePlace(format, out var start, out var end))
        {
            draft.Add(format.AsSpan(0, start));
            draft.Add(value, end > start + 3 ? format.AsSpan(start + 3, end - start - 3) : default);
            draft.Add(format.AsSpan(end + 1));
        }
        else
        {
            draft.Add(Format.Safe(format, value));
        }

        TakeDraft();
    }

    internal override bool Prepare(PictureSheets sheets)
    {
        var isReady = base.Prepare(sheets);
        // Numbers change: all digits will be needed.
        if (!Written.IsEmpty && !Written.ContainsAnyInRange('0', '9')) return isReady;
        foreach (var digit in "0123456789".EnumerateRunes())
        {
            isReady &= sheets.TryFind(digit, size, 0, out _);
            if (ink.Width > 0) isReady &= sheets.TryFind(digit, size, ink.Width, out _);
        }

        return isReady;
    }

    protected override void BuildMesh(GraphicMesh mesh)
    {
        var letters = Letters;
        var font = size * layout.Shrink;
        if (ink.Width > 0)
            foreach (ref readonly var letter in letters)
                if (letter.Icon is null) Add(mesh, letter, font, ink.Width);
        foreach (ref readonly var letter in letters)
        {
            if (letter.Icon is null) Add(mesh, letter, font, 0);
            else mesh.AddIcon(letter.Icon, letter.Area);
        }
    }

    /// <summary>Whether a format has "{0}" or "{0:...}" and no other braces.</summary>
    private static bool HasOnePlace(ReadOnlySpan<char> format, out int start, out int end)
    {
        start = format.IndexOf("{0");
        end = format.IndexOf('}');
        return start >= 0 && end > start + 1 && format[start + 2] is '}' or ':'
            && format.Count('{') == 1 && format.Count('}') == 1;
    }

    private void Add(GraphicMesh mesh, in Letter letter, float font, float outline)
    {
        if (letter.Rune.Value <= ' ') return;
        if (!mesh.TryFind(letter.Rune, font, outline, out var painted)) return;
        var start = new Vector2(letter.Area.X, letter.Area.Y + ((letter.Area.Height - font) / 2) + (font * BaseLine));
        var min = start + painted.Min;
        var area = new Area(min.X, min.Y, painted.Size.X, painted.Size.Y);
        if (outline > 0) mesh.AddLetter(painted.Cell, area, ink.Edge * Color, ink.Edge * Color);
        else if (letter.Color is { } own) mesh.AddLetter(painted.Cell, area, own * Color, own * Color);
        else mesh.AddLetter(painted.Cell, area, Shade(area.Max.Y), Shade(area.Y));

        Color Shade(float y) => Color.Lerp(ink.Low, ink.Top, ((y - start.Y) / font) + 0.1f) * Color;
    }

    private void TakeDraft()
    {
        if (draft.Text.SequenceEqual(shown.Text)) return;
        (shown, draft) = (draft, shown);
        text = null;
        Arrange();
    }

    private void ChangeLayout<T>(ref T storage, T value)
    {
        if (Change(ref storage, value)) isArranged = false;
    }

    private void Arrange()
    {
        isArranged = false;
        Redraw();
    }
}
