namespace Tallowen.Menus.Story;

/// <summary>A row for each treasure: what it holds, the stars it takes, and its button while it waits.</summary>
public sealed class StarDropsBox : ScreenDefinition<StarTreasureViewModel>
{
    private static readonly Source<StarTreasureItemModel> Row = new();

    public override string Name => ScreenStates.StarDropsMessageBox;

    public override void Try() => GameStateManager.Instance.PageNodeList[0].OpenTreasureBoxDetail();

    public override Widget Build() => new Panel("Drops")
    {
        Children =
        [
            Parts.Shade(),
            Parts.ClosableWindow(
                "Window",
                Model.At(m => m.Description),
                Model.At(m => m.ExitCommand),
                Place.Center(1080, 780),
                new ListView("Treasures") { Items = Model.At(m => m.StarTreasureItemList), Cell = Treasure, CellSize = 180, Spacing = 18, Place = Place.Fill(30, 20, 30, 20) }),
        ],
    };

    private static Panel Treasure() => new("Treasure")
    {
        Skin = Skin.Pale,
        Radius = 36,
        Children =
        [
            new Panel("Waits")
            {
                Skin = Skin.Now, Radius = 36, Visible = Row.At(m => m.CanGetAward),
            },
            new Picture("Star") { Sprite = "Ui_Star", Place = Place.At(0, 0.5f, 24, 6, 102, 102) },
            new Label("Target") { Text = Row.At(m => m.TargetStarNumber), Size = 60, Ink = Ink.Plain, Place = Place.At(0, 0.5f, 129, 0, 105, 90) },
            Parts.RewardRow("Rewards", Row.At(m => m.RewardItemList), 129, Place.At(0, 0.5f, 252, 0, 420, 132)),
            new Panel("Open")
            {
                Visible = Row.At(m => m.IsGetedAward).Is(false),
                Children = [Parts.Action("Claim", "收下", Skin.Gold, Row.At(m => m.ClaimRewardCommand), Place.At(1, 0.5f, -24, 3, 216, 99))],
            },
            new Label("Claimed") { Text = "领过了", Size = 45, Ink = Ink.Quiet, Visible = Row.At(m => m.IsGetedAward), Place = Place.At(1, 0.5f, -24, 0, 216, 90) },
        ],
    };
}
