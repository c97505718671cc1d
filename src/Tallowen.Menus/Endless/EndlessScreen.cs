namespace Tallowen.Menus.Endless;

/// <summary>Before a run of the serial: the ladder's task on a printed slip, and six things to take along.</summary>
public sealed class EndlessScreen : ScreenDefinition<EndlessModelViewModel>
{
    private static readonly Source<PlayerCharacter> Player = new(PlayerCharacter.BindingName);
    private static readonly Source<LadderViewModel> Rank = new(nameof(LadderViewModel));
    private static readonly Source<GameShopPowerUpItemModel> Item = new();

    public override string Name => ScreenStates.EndlessPanel;

    public override bool IsNear => true;

    public override Widget Build() => new Panel("Endless")
    {
        Components = [new StageView { shot = StageShots.Runner }],
        Children =
        [
            Parts.ScreenHead("长篇连载", Model.At(m => m.ExitEndlessCommand)),
            Parts.TopBar(),
            Parts.Pill("Best", "Icon_guanka_defen", Player.At(m => m.BestScore, "{0:#,0}"), Place.At(0, 0, 240, 60, 360, 78)),
            Ladder(),
            new Panel("Things")
            {
                Skin = Skin.Paper,
                Radius = 45,
                Place = Place.At(1, 1, -47, -429, 1030, 453),
                Components = [new SlideIn { from = new(200, 0), seconds = 0.3f }],
                Children =
                [
                    new Label("Title") { Text = "带点什么上路", Size = 42, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(42, 15, 500, 57) },
                    new Label("FullShelf")
                    {
                        Text = "道具箱的架子满了，再捡没处放", Size = 34, Ink = Ink.Red, Align = TextAlign.Right,
                        Visible = Model.At(m => m.HasBoxPlace).Is(false), Place = Place.UpperLeft(440, 18, 560, 54),
                    },
                    new Grid("Grid")
                    {
                        Items = Model.At(m => m.ConsumePropList), Cell = Thing, CellSize = new(312, 168),
                        Spacing = 15, Place = Place.UpperLeft(30, 78, 970, 354),
                    },
                ],
            },
            RelayButton.Build(Model.At(m => m.RelayCommand), Place.At(1, 1, -561, -930, 297, 114)),
            new Button("StartEndless")
            {
                Skin = Skin.Gold,
                Radius = 60,
                Click = Model.At(m => m.StartEndlessCommand),
                Place = Place.At(1, 1, -48, -906, 456, 150),
                Components = [new Breathe(), new KeyStart()],
                Children =
                [
                    new Label("Caption") { Text = "开讲", Size = 84, Place = Place.UpperLeft(30, 12, 210, 117) },
                    new Picture("Tea") { Sprite = "Icon_tili", Place = Place.UpperLeft(252, 24, 99, 99) },
                    new Label("Price") { Text = Model.At(m => m.EndlessUseHeart), Size = 66, Align = TextAlign.Left, Place = Place.UpperLeft(357, 21, 96, 99) },
                ],
            },
        ],
    };

    private static Panel Ladder() => new("Ladder")
    {
        Place = Place.At(1, 1, -48, -147, 1026, 261),
        Components = [new SlideIn { from = new(0, 260), seconds = 0.3f }],
        Children =
        [
            new Picture("Slip") { Sprite = "Ui_Slip", KeepsAspect = false },
            new Picture("Medal") { Sprite = Player.At(m => m.PlayerLadderIcon), Place = Place.UpperLeft(15, 9, 216, 195) },
            new Label("Group") { Text = Player.At(m => m.PlayerLadderName), Size = 42, Ink = Ink.Brown, Place = Place.UpperLeft(15, 186, 216, 57) },
            new Panel("Task")
            {
                Visible = Rank.At(m => m.HasNextLadder),
                Children =
                [
                    // Without a connection nobody counts it.
                    Parts.Stamp(Rank.At(m => m.IsDisconnect).As(static isAlone => isAlone ? "练手" : "考题"), Place.UpperLeft(252, 36, 126, 78), tilt: -6),
                    new Label("Goal")
                    {
                        Text = Rank.At(m => m.LadderTaskGoal), Size = 54, Ink = Ink.Brown, Align = TextAlign.Left, Place = Place.UpperLeft(396, 33, 410, 84),
                    },
                    new Panel("Counted")
                    {
                        Visible = Rank.At(m => m.IsDisconnect).Is(false),
                        Children =
                        [
                            new Bar("Progress") { Skin = Skin.Gold, Place = Place.UpperLeft(255, 135, 495, 33) },
                            new Label("Count")
                            {
                                Text = Rank.At(m => m.LadderTaskProgressDesc), Size = 38, Ink = Ink.Brown, Place = Place.UpperLeft(255, 177, 495, 54),
                            },
                            Parts.RewardRow("Rewards", Rank.At(m => m.TaskReward), 111, Place.At(1, 1, -15, -15, 234, 111), 0.5f),
                        ],
                    },
                    new Label("Rule")
                    {
                        Text = Rank.At(m => m.LadderTaskDescription), Visible = Rank.At(m => m.IsDisconnect), Size = 36, Ink = Ink.Brown,
                        Align = TextAlign.Left, Place = Place.UpperLeft(261, 141, 489, 54),
                    },
                ],
            },
            new Panel("Top")
            {
                Visible = Rank.At(m => m.HasNextLadder).Is(false),
                Children =
                [
                    new Label("Line") { Text = "到顶了，上面是房梁。", Size = 51, Ink = Ink.Brown, Align = TextAlign.Left, Place = Place.UpperLeft(255, 39, 500, 75) },
                    new Label("Score")
                    {
                        Text = Player.At(m => m.LadderScore, "本季 {0:#,0}"), Size = 39, Ink = Ink.Quiet,
                        Align = TextAlign.Left, Place = Place.UpperLeft(255, 126, 500, 57),
                    },
                ],
            },
            Parts.Action("Rank", "说书榜", Skin.Blue, Model.At(m => m.LadderGroupCommand), Place.At(1, 0, -15, 30, 237, 87)),
        ],
    };

    /// <summary>One of the helps: chosen with a tick, owned ones to take along, others with their price.</summary>
    private static Panel Thing() => new("Thing")
    {
        Skin = Skin.Pale,
        Radius = 27,
        Children =
        [
            new Panel("Chosen") { Skin = Skin.Cream, Radius = 27, Visible = Item.At(m => m.IsSelected) },
            new Button("Icon")
            {
                Click = Item.At(m => m.ShowDetailCommand), Components = [new PopItemController()], Place = Place.At(0, 0.5f, 9, 0, 126, 126),
                Children = [new Picture("Picture") { Sprite = Item.At(m => m.IconName) }],
            },
            new Label("Name") { Text = Item.At(m => m.Name), Size = 34, Ink = Ink.Plain, Place = Place.UpperLeft(132, 15, 174, 51) },
            new Panel("Buy")
            {
                Visible = Item.At(m => m.Count).As(static count => count == 0),
                Children = [Parts.PriceButton(
                    "Price", Item.At(m => m.CostCurrencyName), Item.At(m => m.CostCurrencyCount),
                    Item.At(m => m.InGameBuyCommand), Place.UpperLeft(135, 78, 165, 72))],
            },
            new Panel("Take")
            {
                Visible = Item.At(m => m.Count).As(static count => count > 0),
                Children =
                [
                    new Panel("Free")
                    {
                        Visible = Item.At(m => m.IsSelected).Is(false),
                        Children =
                        [
                            Parts.Action("Select", "带上", Skin.Green, Item.At(m => m.SelectedCommand), Place.UpperLeft(135, 78, 165, 72)),
                            new Label("Count") { Text = Item.At(m => m.Count), Size = 36, Place = Place.UpperLeft(81, 105, 54, 48) },
                        ],
                    },
                    new Panel("Packed")
                    {
                        Visible = Item.At(m => m.IsSelected),
                        Children =
                        [
                            Parts.Action(
                                "Leave", Item.At(m => m.EnableCancelBuy).As(static isBought => isBought ? "退掉" : "放下"),
                                Skin.Pink, Item.At(m => m.SelectedCommand), Place.UpperLeft(135, 78, 165, 72)),
                            new Picture("Tick") { Sprite = "Ui_Tick", Place = Place.UpperLeft(-9, -9, 54, 54) },
                        ],
                    },
                ],
            },
        ],
    };
}
