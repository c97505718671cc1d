namespace Tallowen.Menus.Results;

/// <summary>What the papers after a run have in common.</summary>
internal static class ResultParts
{
    private const int MostInView = 5;

    /// <summary>Of smaller ones.</summary>
    private const int MostSmallInView = 8;
    private const float SmallShare = 0.74f;

    private static readonly Source<RewardItemModel> Reward = new();

    /// <summary>The seal of a new record, stamped when all numbers stand.</summary>
    public static Panel Record(Place place, SourcePath<bool> visible) => new("Record")
    {
        Visible = visible,
        Place = place,
        Tilt = 8,
        Components = [new StampIn { delay = 0.25f }],
        Children =
        [
            new Picture("Frame") { Sprite = "Ui_StampFrame", KeepsAspect = false },
            new Label("Upper") { Text = "新纪", Size = place.Size.Y * 0.4f, Ink = Ink.Red, Place = Place.Fill(0, place.Size.Y * 0.4f) },
            new Label("Lower") { Text = "录！", Size = place.Size.Y * 0.4f, Ink = Ink.Red, Place = Place.Fill(0, 0, 0, place.Size.Y * 0.4f) },
        ],
    };

    /// <summary>A figure that counts up, with what was added to it by the hero's equipment.</summary>
    public static Panel Figure(string name, string icon, string caption, SourcePath value, Place place, SourcePath<string>? bonus = null) => new(name)
    {
        Place = place,
        Children =
        [
            Parts.FigureBox("Box", icon, caption, value, Place.Fill()),
            .. bonus is { } text
                ? [new Panel("Bonus")
                {
                    Visible = text.As(static percent => percent.Length > 0),
                    Place = Place.At(1, 1, -6, 15, 96, 45),
                    Components = [new Pop { onAppear = true }],
                    Children = [Parts.Tag(text, Skin.Green, Place.Center(96, 45))],
                }]
                : Array.Empty<Widget>(),
        ],
    };

    /// <summary>The rewards come down one after another; some say on a tag why they are there.</summary>
    public static Panel Rewards(
        string name, SourcePath items, SourcePath<int> count, float size,
        Place place) => Cells(name, items, count, size, place, static size => new Panel("Reward")
    {
        Components = [new StampIn { size = 1.6f, step = 0.08f }],
        Children =
        [
            Parts.RewardCell(size),
            Parts.Tag(
                Reward.At(m => m.NameFormat), Skin.Pink, Place.At(0, 1, -12, 18, 84, 42),
                visible: Reward.At(m => m.NameFormat).As(static reason => reason is { Length: > 0 })),
        ],
    });

    /// <summary>Up to five cells lie in the middle, up to eight smaller ones too; more of them scroll.</summary>
    public static Panel Cells(string name, SourcePath items, SourcePath<int> count, float size, Place place, Func<float, Widget> cell)
    {
        return new(name)
        {
            Place = place,
            Children =
            [
                Line("Few", size, count.As(static all => all <= MostInView)),
                Line("Small", size * SmallShare, count.As(static all => all is > MostInView and <= MostSmallInView)),
                new ScrollView("Many")
                {
                    Horizontal = true,
                    Visible = count.As(static all => all > MostSmallInView),
                    Place = Place.Fill(24, -24, 24, -24),
                    Children = [new Row
                    {
                        Items = items, Cell = () => cell(size * SmallShare),
                        CellSize = new(size * SmallShare), Spacing = size * 0.07f, Padding = 15, Hugs = true,
                    }],
                },
            ],
        };

        Row Line(string line, float side, Bound<bool> visible) => new(line)
        {
            Items = items, Cell = () => cell(side), CellSize = new(side), Spacing = side * 0.1f, Align = 0.5f, Visible = visible,
        };
    }
}
