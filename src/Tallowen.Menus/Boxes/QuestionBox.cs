/*
 * Lays out a shaded screen with a window, a tilted sticker and a row of buttons for the boxes that
 * ask or tell something. A derived box supplies Buttons, built with Answer, and may change
 * Sticker. Title, message, captions and commands are bound through Box, and the panel's size
 * follows MessageText by way of HeightFor.
 */
using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Menus.Boxes;

/// <summary>A sticker, a text beside it and one button or two; it grows with its text.</summary>
public abstract class QuestionBox : StackScreen
{
    private const float Width = 870;
    private const int LettersInLine = 12;

    protected virtual string Sticker => "Icon_minion_3";

    /// <summary>From left to right; what leaves is pink.</summary>
    protected abstract Widget[] Buttons { get; }

    public override Widget Build() => new Panel
    {
        Children =
        [
            Parts.Shade(),
            new Panel("Size")
            {
                Place = Place.Center(Width, 495),
                Components =
                [
                    new Question(),
                    new RectTransformBinder { sizeDeltaPath = Box.At(m => m.MessageText).As(static text => new Vector2(Width, HeightFor(text))) },
                ],
                Children =
                [
                    Parts.Window(
                        "Window",
                        Box.At(m => m.TitleText),
                        Place.Fill(),
                        new Label("Message")
                        {
                            Text = Box.At(m => m.MessageText), Ink = Ink.Plain, Size = 48,
                            Wraps = true, Align = TextAlign.Left, Place = Place.Fill(204, 120, 12),
                        },
                        new Row("Buttons") { Align = 0.5f, Spacing = 60, Place = Place.Bottom(111, 6), Children = Buttons }),
                    new Picture("Sticker") { Sprite = Sticker, Tilt = -6, Place = Place.At(0, 1, -90, -45, 285, 285) },
                ],
            },
        ],
    };

    protected static Button Answer(string name, SourcePath caption, Skin skin, SourcePath click, Bound<bool> visible = default) => new(name)
    {
        Caption = caption, CaptionSize = 48, Skin = skin, Radius = 36, Click = click, Visible = visible, Place = Place.Center(315, 111),
    };

    /// <summary>
    /// The height is reckoned from letter counts, not measured, so LettersInLine has to suit the
    /// label's size and the window's width.
    /// </summary>
    private static float HeightFor(string? text)
    {
        // Each line is rounded up to whole rows, and an empty one still counts as one: 25 letters
        // give (25 + 11) / 12 = 3. The clamp keeps the height between 486 and 920, and a null text
        // gets 486.
        var lines = (text ?? "").Split('\n').Sum(static line => Math.Max(1, (line.Length + LettersInLine - 1) / LettersInLine));
        return 300 + (62 * Math.Clamp(lines, 3, 10));
    }
}
