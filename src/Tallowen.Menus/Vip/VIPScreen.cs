namespace Tallowen.Menus.Vip;

/// <summary>A private box in the teahouse, level by level.</summary>
public sealed class VIPScreen : ScreenDefinition<VIPViewModel>
{
    private static readonly Source<VipItemModel> Level = new();

    public override string Name => ScreenStates.VIPPanel;

    public override Widget Build() => new Panel("Vip")
    {
        Children =
        [
            .. Enumerable.Range(0, StageThings.MostCandles).Select(static level => new Panel("Box") { Visible = Model.At(m => m.CurrentVIPLevel).Is(level), Components = [new StageView { shot = StageOf(level) }] }),
            Parts.ScreenHead("贵客", Model.At(m => m.ExitVIPPanelCommand)),
            Parts.TopBar(),
            new Panel("Way")
            {
                Skin = Skin.Dark,
                Radius = 42,
                Place = Place.UpperLeft(48, 807, 810, 228),
                Children =
                [
                    new Label("Remaining") { Text = Model.At(m => m.RemainNeedPayCount), Size = 39, Place = Place.UpperLeft(30, 18, 750, 60) },
                    Parts.NumberBar("Progress", Model.At(m => m.PayProgress), Model.At(m => m.PayProgressDesc), Place.UpperLeft(42, 96, 420, 51)),
                    Parts.Action("GoPay", "去兑换", Skin.Green, Model.At(m => m.GotoPayCommand), Place.UpperLeft(510, 87, 255, 96)),
                ],
            },
            Parts.Paper(
                Parts.PaperPlace,
                new Panel("Level") { Item = Model.At(m => m.Shown), Children = [.. Content()] },
                new Row("Tabs")
                {
                    Spacing = 9,
                    Place = Place.UpperLeft(36, -44, 920, 78),
                    Children =
                    [
                        Tab(0, Model.At(m => m.VipATabCommand)), Tab(1, Model.At(m => m.VipBTabCommand)), Tab(2, Model.At(m => m.VipCTabCommand)),
                        Tab(3, Model.At(m => m.VipDTabCommand)), Tab(4, Model.At(m => m.VipETabCommand)), Tab(5, Model.At(m => m.VipFTabCommand)),
                    ],
                }),
        ],
    };

    /// <summary>One more candle burns for each level.</summary>
    private static StageShot StageOf(int level) => StageShots.RoomOf(
        Backdrops.PrivateBox, new($"Stage_Lamp_{level + 1}", new(0.14f, 1.14f, 0.2f), 10, 1.4f), new("PET_Owl", new(-0.74f, 0, -0.35f), 196, 0.85f), new("Stage_Tea", new(0.88f, 0.24f, -0.35f), 180, 0.72f));

    private static Panel Tab(int index, SourcePath click) => new($"Vip{index}")
    {
        Place = Place.Center(144, 75),
        Children =
        [
            new Button($"VipTab{index}") { Skin = Skin.Grey, Radius = 27, Caption = $"{index}级", CaptionSize = 42, Click = click },
            new Panel("Chosen") { Skin = Skin.Violet, Radius = 27, Visible = Model.At(m => m.ShownIndex).Is(index), Children = [new Label("Caption") { Text = $"{index}级", Size = 42, Place = Place.Fill(0, 8, 0, 2) }] },
        ],
    };

    private static Widget[] Content() =>
    [
        new Picture("Icon") { Sprite = Level.At(m => m.VipIcon), Place = Place.UpperLeft(36, 54, 150, 150) },
        new Label("Title") { Text = Level.At(m => m.VipTitle), Size = 57, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(204, 63, 700, 75) },
        new Label("Text") { Text = Level.At(m => m.VipDesc), Size = 36, Ink = Ink.Quiet, Align = TextAlign.Left, Wraps = true, Place = Place.UpperLeft(204, 138, 740, 78) },
        Section("Daily", "每天都有", Level.At(m => m.DailyRewardItems), 231),
        new Panel("DailyOpen")
        {
            Visible = Level.At(m => m.IsGetDialyAward).Is(false),
            Children = [Parts.Action("ClaimDaily", "领今天的", Skin.Gold, Level.At(m => m.ClaimDailyCommand), Place.UpperLeft(699, 282, 240, 99))],
        },
        Parts.Stamp("领过了", Place.UpperLeft(705, 288, 225, 84), visible: Level.At(m => m.IsGetDialyAward)),
        Section("Forever", "一直都有", Level.At(m => m.ForeverRewardItems), 435),
        Section("Package", "这一级的礼包", Level.At(m => m.PackageAwardList), 639),
        new Panel("PackageOpen")
        {
            Visible = Level.At(m => m.AlreadyBuyPackage).Is(false),
            Children = [Parts.Action("BuyPackage", Level.At(m => m.PriceDescription), Skin.Green, Level.At(m => m.ClaimPackageCommand), Place.UpperLeft(699, 690, 240, 99))],
        },
        Parts.Stamp("已买下", Place.UpperLeft(705, 696, 225, 84), visible: Level.At(m => m.AlreadyBuyPackage)),
    ];

    private static Panel Section(string name, string title, SourcePath items, float y) => new(name)
    {
        Skin = Skin.Pale,
        Radius = 30,
        Place = Place.UpperLeft(36, y, 918, 192),
        Children =
        [
            new Label("Title") { Text = title, Size = 36, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(27, 6, 400, 48) },
            Parts.RewardRow("Rewards", items, 123, Place.UpperLeft(27, 57, 620, 123)),
        ],
    };
}
