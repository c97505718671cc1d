namespace Tallowen.Client.Ui;

/// <content>Rows and tiles on the paper of a screen.</content>
public static partial class Parts
{
    /// <summary>The colour of a row by its state: gold when something can be taken now, pale violet while it goes on, faint when it is done.</summary>
    public static Skin RowSkin(bool canTake, bool isDone) => isDone ? Skin.Faint : canTake ? Skin.Now : Skin.Pale;

    /// <summary>A row of a list, with a picture and a title at its left. What belongs to the right counts from the right edge.</summary>
    /// <param name="name">For scripts and tests.</param>
    /// <param name="skin">By state, see <see cref="RowSkin"/>.</param>
    /// <param name="icon">Name of the sprite.</param>
    /// <param name="title">Its first line.</param>
    /// <param name="below">Its second line: a text or a bar, 46 high.</param>
    /// <param name="right">Cells and buttons.</param>
    public static Panel ListRow(
        string name, Bound<Skin> skin, Bound<string> icon, Bound<string> title, Widget below, params IReadOnlyList<Widget> right) => new(name)
    {
        Skin = skin,
        Radius = 28,
        Place = Place.Center(918, 118),
        Children =
        [
            new Picture("Icon") { Sprite = icon, Place = Place.At(0, 0.5f, 14, 0, 98, 98) },
            new Label("Title") { Text = title, Size = 38, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(126, 6, 470, 54) },
            new Panel("Below") { Place = Place.UpperLeft(126, 62, 340, 44), Children = [below] },
            .. right,
        ],
    };

    /// <summary>The usual row of a task: how far it has come in numbers and as a bar.</summary>
    public static Panel TaskRow(
        string name, Bound<Skin> skin, Bound<string> icon, Bound<string> title, Bound<float> progress, Bound<string> numbers,
        params IReadOnlyList<Widget> right) =>
        ListRow(name, skin, icon, title, NumberBar("Progress", progress, numbers, Place.Center(340, 44)), right);

    /// <summary>A figure of a thing now, and what it will be after the next step; without a next value the arrow goes too.</summary>
    public static Panel GrowthTile(
        string name, Bound<string> icon, Bound<string> caption, Bound<string> now, SourcePath<string>? next = null, Place? place = null) => new(name)
    {
        Skin = Skin.Pale,
        Radius = 28,
        Place = place ?? Place.Center(318, 122),
        Children =
        [
            new Picture("Icon") { Sprite = icon, Place = Place.At(0, 0.5f, 10, 0, 84, 84) },
            new Label("Caption") { Text = caption, Size = 31, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(102, 12, 206, 42) },
            new Row("Values")
            {
                Spacing = 6,
                Place = Place.UpperLeft(102, 56, 206, 54),
                Children =
                [
                    Value("Now", now, Ink.Plain),
                    .. next is null ? Array.Empty<Widget>() :
                    [
                        new Picture("Arrow") { Sprite = "Ui_ToNext", Place = Place.Center(34, 34), Visible = next.As(HasText) },
                        Value("Next", next, Ink.Better),
                    ],
                ],
            },
        ],
    };

    /// <summary>A figure on its own: what it is, and below how much; with room for a bonus on its corner.</summary>
    public static Panel FigureBox(string name, Bound<string> icon, Bound<string> caption, Bound<string> value, Place? place = null) => new(name)
    {
        Skin = Skin.Pale,
        Radius = 26,
        Place = place ?? Place.Center(290, 111),
        Children =
        [
            new Picture("Icon") { Sprite = icon, Place = Place.At(0, 0.5f, 12, 0, 84, 84) },
            new Label("Caption") { Text = caption, Size = 30, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(106, 10, 180, 40) },
            new Label("Value") { Text = value, Size = 44, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(106, 48, 180, 56) },
        ],
    };

    private static bool HasText(string? text) => !string.IsNullOrEmpty(text);

    private static Label Value(string name, Bound<string> text, Ink ink) => new(name)
    {
        Text = text, Size = 40, Ink = ink, Align = TextAlign.Left, Place = Place.Center(0, 54), Components = [new TextFit { fitsWidth = true }],
    };
}
