namespace Tallowen.Client.Ui;

/// <content>What full screens are made of: the figure stands on the left, the paper lies on the right.</content>
public static partial class Parts
{
    /// <summary>The paper of a full screen below a row of <see cref="Tabs"/>.</summary>
    public static readonly Place PaperPlace = Place.At(1, 1, -48, -168, 990, 870);

    /// <summary>The same where the figure needs less room.</summary>
    public static readonly Place WidePaperPlace = Place.At(1, 1, -48, -168, 1086, 870);

    /// <summary>Higher, for screens without tabs.</summary>
    public static readonly Place TallPaperPlace = Place.At(1, 1, -48, -138, 990, 900);

    /// <summary>The main button at the lower right of a <see cref="WidePaperPlace"/>.</summary>
    public static readonly Place MainPlace = Place.UpperLeft(560, 744, 490, 104);

    /// <summary>The way back and the screen's name, at the upper left. <see cref="TopBar()"/> belongs beside it.</summary>
    public static Panel ScreenHead(Bound<string> title, SourcePath? back = null) => new("ScreenHead")
    {
        Place = Place.Top(144),
        Children = [BackButton(back), new Label("Title") { Text = title, Size = 58, Align = TextAlign.Left, Place = Place.UpperLeft(168, 30, 520, 90) }],
    };

    /// <summary>The large sheet of a full screen. It slides in from the right.</summary>
    public static Panel Paper(Place place, params IReadOnlyList<Widget> children) => new("Paper")
    {
        Skin = Skin.Paper, Radius = 48, TakesPointer = true, Place = place, Components = [new SlideIn { from = new(160, 0) }], Children = children,
    };

    /// <summary>Tabs that stand out over the upper edge of a paper; put them last among its children.</summary>
    public static Row Tabs(params IReadOnlyList<Widget> tabs) => new("Tabs") { Spacing = 12, Place = Place.UpperLeft(42, -44, 906, 75), Children = tabs };

    /// <summary>All fighting power together, beside the screen's name.</summary>
    public static Panel Power(Bound<string> value) => Pill("Power", "Ui_Power", value, Place.UpperLeft(510, 42, 190, 60));

    /// <summary>Below a figure: its grade, its name and how far it has come.</summary>
    /// <param name="gradeIcon">"ICON_class_s".</param>
    /// <param name="name">Of the figure.</param>
    /// <param name="level">In gold on the right.</param>
    /// <param name="progress">To the next level; without it there is no bar.</param>
    /// <param name="place">By default where the feet of the figure stay free.</param>
    public static Panel NamePlate(
        Bound<string> gradeIcon, Bound<string> name, Bound<string> level, Bound<float> progress = default, Place? place = null) => new("NamePlate")
    {
        Skin = Skin.Dark,
        Radius = 36,
        Place = place ?? Place.At(0, 0, 96, 56, 590, 116),
        Children =
        [
            new Picture("Grade") { Sprite = gradeIcon, Place = Place.At(0, 0.5f, 16, 2, 118, 92) },
            new Label("Name") { Text = name, Size = 48, Align = TextAlign.Left, Place = Place.Fill(142, progress.IsSet ? 32 : 0, 160) },
            new Label("Level") { Text = level, Size = 40, Ink = Ink.Gold, Align = TextAlign.Right, Place = Place.Right(180, 24) },
            .. progress.IsSet ? [new Bar("Progress") { Value = progress, Place = Place.At(0, 0, 142, 18, 290, 20) }] : Array.Empty<Widget>(),
        ],
    };
}
