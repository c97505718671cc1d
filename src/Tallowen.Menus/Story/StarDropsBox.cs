namespace Tallowen.Menus.Story;

/// <summary>A row for each treasure: what it holds, the stars it takes, and its button while it waits.</summary>
public sealed class StarDropsBox : ScreenDefinition<StarTreasureViewModel>
{
    private static readonly Source<LevelNodeViewModel> Volume = new(nameof(LevelNodeViewModel));
    private static readonly Source<StarTreasureItemModel> Row = new();

    public override string Name => ScreenStates.StarDropsMessageBox;

    public override void Try() => InstanceManager.Instance?.LevelNode?.OpenDropsCommand.Execute();

    public override Widget Build() => new Panel("Drops")
    {
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                Volume.At(m => m.ChapterName).As(static name => $"{name.Split(' ')[0]} 看赏"),
                Model.At(m => m.ExitCommand),
                Place.Center(1050, 780),
                new Label("Episodes")
                {
                    Text = Model.At(m => m.Description), Size = 40, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(24, 3, 480, 60),
                },
                new Picture("Star") { Sprite = "Ui_Star", Place = Place.At(1, 1, -180, 3, 66, 66) },
                new Label("Stars")
                {
                    Text = Volume.At(m => m.ChapterStarCountFormat), Size = 48, Ink = Ink.Gold,
                    Align = TextAlign.Right, Place = Place.At(1, 1, -24, 0, 150, 66),
                },
                new ListView("Treasures")
                {
                    Items = Model.At(m => m.StarTreasureItemList), Cell = Treasure, CellSize = 180, Spacing = 18, Place = Place.Fill(12, 12, 12, 72),
                }),
        ],
    };

    private static Panel Treasure() => new("Treasure")
    {
        Components = [new SlideIn { from = new(0, -90) }],
        Children =
        [
            new Panel("Rests") { Skin = Skin.Pale, Radius = 36, Visible = Row.At(m => m.Waits).Is(false) },
            new Panel("Waits") { Skin = Skin.Violet, Radius = 36, Visible = Row.At(m => m.Waits) },
            new Picture("Chest") { Sprite = "Icon_chest_Wood", Place = Place.At(0, 0.5f, 12, 9, 174, 174) },
            new Picture("Star") { Sprite = "Ui_Star", Place = Place.At(0, 0, 30, 6, 57, 57) },
            new Label("Target") { Text = Row.At(m => m.TargetStarNumber), Size = 51, Align = TextAlign.Left, Place = Place.At(0, 0, 90, 3, 90, 60) },
            Parts.RewardRow("Rewards", Row.At(m => m.RewardItemList), 141, Place.At(0, 0.5f, 240, 0, 400, 141)),
            new Panel("Take")
            {
                Visible = Row.At(m => m.Waits),
                Children = [Parts.Action("Claim", "收下", Skin.Green, Row.At(m => m.ClaimRewardCommand), Place.At(1, 0.5f, -30, 3, 276, 108))],
            },
            new Panel("Claimed")
            {
                Visible = Row.At(m => m.IsGetedAward),
                Children =
                [
                    new Picture("Tick") { Sprite = "Ui_Tick", Place = Place.At(1, 0.5f, -216, 0, 66, 66) },
                    new Label("Word") { Text = "领过了", Size = 42, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.At(1, 0.5f, -42, 0, 165, 60) },
                ],
            },
            new Panel("Missing")
            {
                Visible = Row.At(m => m.CanGetAward).Is(false),
                Children =
                [
                    new Panel("Plate")
                    {
                        Skin = Skin.Grey, Radius = 36, Place = Place.At(1, 0.5f, -30, 3, 276, 99),
                        Children = [new Label("Stars") { Text = Row.At(m => m.MissingStars, "还差{0}星"), Size = 42, Place = Place.Fill(0, 12) }],
                    },
                ],
            },
        ],
    };
}
