using Tallowen.Engine.Art;

namespace Tallowen.Client.Ui;

/// <summary>What appears on more than one screen.</summary>
public static partial class Parts
{
    /// <summary>Behind the menu: rays of light around the figure on its stage.</summary>
    public static Painting Backdrop => Backdrops.Plain;

    /// <summary>The same, for screens whose figure stands on the left.</summary>
    public static Painting BackdropLeft => Backdrops.PlainLeft;

    /// <summary>A panel with a title plate over its upper edge. It slides in.</summary>
    public static Panel Window(
        string name, Bound<string> title, Place place, params IReadOnlyList<Widget> children) => Window(name, title, place, children, corner: []);

    /// <summary>The same, with a button in its corner that closes it.</summary>
    public static Panel ClosableWindow(string name, Bound<string> title, SourcePath? close, Place place, params IReadOnlyList<Widget> children) =>
        Window(name, title, place, children, corner: [CloseButton(close)]);

    /// <summary>A window that asks something: the text, and buttons below it.</summary>
    public static Panel Question(string name, Bound<string> title, Bound<string> text, params IReadOnlyList<Widget> buttons) => new(name)
    {
        Children =
        [
            Shade(),
            Window(
                "Window",
                title,
                Place.Center(840, 480),
                new Label("Message") { Text = text, Ink = Ink.Plain, Size = 40, Wraps = true, Place = Place.Fill(30, 110, 30) },
                new Row("Buttons") { Align = 0.5f, Spacing = 48, Place = Place.Bottom(84, 12), Children = buttons }),
        ],
    };

    /// <summary>
    /// The same with a large sticker on its left edge, and as high as the text needs: what leaves is pink and on
    /// the left, what stays is green.
    /// </summary>
    public static Panel StickerQuestion(
        string name, Bound<string> title, Bound<string> sticker, Bound<string> text, params IReadOnlyList<Widget> buttons) => new(name)
    {
        Children =
        [
            Shade(),
            new Panel("Window")
            {
                Place = Place.Center(870, 520),
                Components = [new SlideIn(), new GrowWith { part = "Message", extra = 320, least = 520 }],
                Children =
                [
                    new Panel("Paper") { Skin = Skin.Paper, Radius = 42, TakesPointer = true, Place = Place.Fill(top: 18) },
                    new Panel("Header")
                    {
                        Skin = Skin.Violet, Radius = 36, Place = Place.Top(75),
                        Children = [new Label("Title") { Text = title, Size = 44, Place = Place.Fill(70, 8, 70, 2) }],
                    },
                    new Picture("Sticker") { Sprite = sticker, Place = Place.At(0, 1, -100, -90, 290, 290) },
                    new Label("Message")
                    {
                        Text = text, Ink = Ink.Plain, Size = 48, Align = TextAlign.TopLeft, Wraps = true, Hugs = true,
                        Place = Place.UpperLeft(236, 130, 580, 60),
                    },
                    new Row("Buttons") { Align = 0.5f, Spacing = 76, Place = Place.Bottom(108, 36), Children = buttons },
                ],
            },
        ],
    };

    /// <summary>Darkens all below a window and keeps clicks from it.</summary>
    public static Picture Shade() => new("Shade") { Color = Color.Hex("#1C0F38A0"), TakesPointer = true };

    /// <summary>A short message over everything.</summary>
    public static Panel Toast(Bound<string> text) => new("Toast")
    {
        Skin = Skin.Dark, Radius = 0, Place = Place.Center(900, 90), Children = [new Label("Text") { Text = text, Size = 40, Place = Place.Fill(40, 0, 40) }],
    };

    /// <summary>Stars in a row, the reached ones golden.</summary>
    public static Row Stars(SourcePath<int> reached, float size = 66, int count = 3) => new("Stars")
    {
        CellSize = new Vector2(size),
        Spacing = -3,
        Align = 0.5f,
        Children = [.. Enumerable.Range(1, count).Select(number => Star(number, reached))],
    };

    private static Panel Window(string name, Bound<string> title, Place place, IReadOnlyList<Widget> children, IReadOnlyList<Widget> corner) => new(name)
    {
        Place = place,
        Components = [new SlideIn()],
        Children =
        [
            new Panel("Paper") { Skin = Skin.Paper, Radius = 42, TakesPointer = true, Place = Place.Fill(top: 18) },
            new Panel("Header")
            {
                Skin = Skin.Violet, Radius = 36, Place = Place.Top(75),
                Children = [new Label("Title") { Text = title, Size = 40, Place = Place.Fill(70, 8, 70, 2) }],
            },
            new Panel("Content") { Place = Place.Fill(24, 24, 24, 90), Children = children },
            .. corner,
        ],
    };

    private static Picture Star(int number, SourcePath<int> reached) => new($"Star{number}")
    {
        Sprite = "Ui_StarOff",
        Children =
        [
            new Picture("Lit") { Sprite = "Ui_Star", Visible = reached.As(count => count >= number) },
        ],
    };
}
