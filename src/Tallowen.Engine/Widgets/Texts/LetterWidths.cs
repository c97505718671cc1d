using SkiaSharp;

namespace Tallowen.Engine.Widgets.Texts;

/// <summary>How wide the letters of the game's font are; the same with and without a window.</summary>
public sealed class LetterWidths : IDisposable
{
    private const float Measured = 256;
    private readonly SKFont font = new(GameFont.Typeface, Measured) { Subpixel = true, Hinting = SKFontHinting.None };
    private readonly float[] widths = new float[char.MaxValue + 1];

    public static LetterWidths Instance => RunningGame.Get<LetterWidths>();

    /// <summary>As a share of the font size.</summary>
    public float Of(char letter)
    {
        ref var width = ref widths[letter];
        if (width == 0) width = Measure(letter);
        return width;
    }

    public void Dispose() => font.Dispose();

    private float Measure(char letter)
    {
        // The second half of a pair stands inside the first.
        if (char.IsLowSurrogate(letter)) return 1E-6f;
        if (char.IsHighSurrogate(letter)) return 1;
        return MathF.Max(1E-6f, font.MeasureText([letter]) / Measured);
    }
}
