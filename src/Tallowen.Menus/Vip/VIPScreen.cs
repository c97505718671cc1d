/*
 * Lays out the VIP screen and binds it to VIPViewModel. Two levels are kept apart: CurrentVIPLevel
 * picks the stage in the background, while Shown is the level whose rewards lie on the paper. The
 * tabs run the view model's commands and take their colour from ShownIndex; Way shows the progress
 * to the next level. Content is built once and reads through Level, so it follows whichever level
 * Shown holds.
 */
namespace Tallowen.Menus.Vip;

/// <summary>A private box in the teahouse, level by level.</summary>
public sealed class VIPScreen : ScreenDefinition<VIPViewModel>
{
    /// <summary>
    /// Reads the level that the "Level" panel hands down through its Item, so what Content returns
    /// belongs inside that panel.
    /// </summary>
    private static readonly Source<VipItemModel> Level = new();

    public override string Name => ScreenStates.VIPPanel;

    /// <summary>
    /// One stage is made for each level from 0 to MostCandles - 1, and only the one equal to
    /// CurrentVIPLevel is visible; a level outside that range would show none. Lamp names count
    /// from one, so level 0 takes "Stage_Lamp_1". The six tabs fill their row exactly: 6 × 143 + 5
    /// × 12 = 918. A tab's index picks its cup and its highlight, so it must agree with the command
    /// beside it.
    /// </summary>
    public override Widget Build() => new Panel("Vip")
    {
        Children =
        [
            .. Enumerable.Range(0, StageThings.MostCandles).Select(static level => new Panel("Box")
            {
                Visible = Model.At(m => m.CurrentVIPLevel).Is(level), Components = [new StageView { shot = StageOf(level) }],
            }),
            Parts.ScreenHead("贵客", Model.At(m => m.ExitVIPPanelCommand)),
            Parts.TopBar(),
            Way(),
            Parts.Paper(
                Place.At(1, 1, -48, -198, 990, 840),
                new Panel("Level") { Item = Model.At(m => m.Shown), Children = [.. Content()] },
                new Row("Tabs")
                {
                    Spacing = 12,
                    Place = Place.UpperLeft(36, -42, 918, 78),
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
        Backdrops.PrivateBox,
        new($"Stage_Lamp_{level + 1}", new(0.14f, 1.14f, 0.2f), 10, 1.4f),
        new("PET_Owl", new(-0.74f, 0, -0.35f), 196, 0.85f),
        new("Stage_Tea", new(0.88f, 0.24f, -0.35f), 180, 0.72f));

    /// <summary>How far it is to the next level; at the last one the bar stays full.</summary>
    private static Panel Way() => new("Way")
    {
        Skin = Skin.Dark,
        Radius = 40,
        Place = Place.At(0, 0, 48, 42, 812, 232),
        Children =
        [
            new Picture("Next") { Sprite = Model.At(m => m.NextIcon), Place = Place.UpperLeft(18, 36, 160, 160) },
            new Label("Remaining")
            {
                Text = Model.At(m => m.RemainNeedPayCount), Size = 33, Align = TextAlign.Left,
                Visible = Model.At(m => m.IsHighestLevel).Is(false), Place = Place.UpperLeft(196, 26, 606, 56),
            },
            new Label("Reached")
            {
                Text = "灯全点上了，掌柜给你留着门", Size = 36, Align = TextAlign.Left,
                Visible = Model.At(m => m.IsHighestLevel), Place = Place.UpperLeft(196, 26, 606, 56),
            },
            Parts.NumberBar("Progress", Model.At(m => m.PayProgress), Model.At(m => m.PayProgressDesc), Place.UpperLeft(196, 106, 360, 52), Skin.Gold),
            new Panel("More")
            {
                Visible = Model.At(m => m.IsHighestLevel).Is(false),
                Children = [Parts.Action("GoPay", "去兑钻石", Skin.Blue, Model.At(m => m.GotoPayCommand), Place.UpperLeft(576, 92, 214, 84))],
            },
        ],
    };

    /// <summary>The cup of a level, standing out of its tab.</summary>
    private static Button Tab(int index, SourcePath click) => new($"VipTab{index}")
    {
        Skin = Model.At(m => m.ShownIndex).As(shown => shown == index ? Skin.Violet : Skin.Grey),
        Radius = 28,
        Click = click,
        Place = Place.Center(143, 78),
        Children = [new Picture("Cup") { Sprite = $"Icon_vip_{index}", Place = Place.UpperLeft(22, -24, 100, 100) }],
    };

    /// <summary>
    /// The sections start at 208, 412 and 616; each is 192 high, which leaves 12 between them and
    /// ends at 808 on paper 840 high. What stands at the right of a section depends on the level's
    /// flags. The package shows either its buy button or the stamp. The daily reward shows the
    /// claim button while it waits, the stamp once it is taken, or, if this level's reward is not
    /// the player's to get, a grey plate with the level's title. These share one area, so their
    /// conditions should not hold together.
    /// </summary>
    private static Widget[] Content() =>
    [
        new Picture("Icon") { Sprite = Level.At(m => m.VipIcon), Place = Place.UpperLeft(28, 58, 134, 134) },
        new Label("Title") { Text = Level.At(m => m.VipTitle), Size = 64, Ink = Ink.Gold, Align = TextAlign.Left, Place = Place.UpperLeft(182, 62, 700, 76) },
        new Label("Text") { Text = Level.At(m => m.VipDesc), Size = 34, Ink = Ink.Quiet, Align = TextAlign.Left, Place = Place.UpperLeft(184, 138, 740, 44) },
        Section(
            "Forever", "长久待遇", Level.At(m => m.HasForeverReward).As(static any => any ? "升级时就送上" : "这一级还没有"),
            Skin.Pale, Level.At(m => m.ForeverRewardItems), 148, 208,
            Parts.Stamp("领过了", Place.UpperLeft(706, 52, 180, 90), visible: Level.At(m => m.IsForeverRewardGiven))),
        Section(
            "Package", Level.At(m => m.PackageName), "只卖一次", Skin.Pale, Level.At(m => m.PackageAwardList), 104, 412,
            When(Level.At(m => m.AlreadyBuyPackage).Is(false), Parts.Action(
                "BuyPackage", Level.At(m => m.PaymentFormat).As(Format.Grouped), Skin.Green,
                Level.At(m => m.ClaimPackageCommand), Place.UpperLeft(664, 50, 226, 90))),
            Parts.Stamp("已买下", Place.UpperLeft(706, 52, 180, 90), visible: Level.At(m => m.AlreadyBuyPackage))),
        Section(
            "Daily", "每日茶点", Level.At(m => m.IsDailyWaiting).As(static waiting => waiting ? "今天的还热着" : "每天一份"),
            Level.At(m => m.IsDailyWaiting).As(static waiting => waiting ? Skin.Now : Skin.Pale),
            Level.At(m => m.DailyRewardItems), 148, 616,
            When(Level.At(m => m.IsDailyWaiting), Parts.Action(
                "ClaimDaily", "收下", Skin.Gold, Level.At(m => m.ClaimDailyCommand), Place.UpperLeft(644, 38, 250, 112), takesEnter: true)),
            When(Level.At(m => m.CanGetReward), Parts.Stamp("领过了", Place.UpperLeft(706, 52, 180, 90), visible: Level.At(m => m.IsGetDialyAward))),
            When(Level.At(m => m.CanGetReward).Is(false), new Panel("Others")
            {
                Skin = Skin.Grey, Radius = 30, Place = Place.UpperLeft(644, 50, 250, 90),
                Children = [new Label("Whose") { Text = Level.At(m => m.VipTitle, "{0}的"), Size = 38, Place = Place.Fill(10, 8, 10, 2) }],
            })),
    ];

    /// <summary>
    /// Ties a widget's visibility to a condition from outside and leaves the widget's own Visible
    /// alone, so that both must hold. The daily stamp uses this: it needs CanGetReward from here
    /// and IsGetDialyAward from itself.
    /// </summary>
    private static Panel When(SourcePath condition, Widget shown) => new("When") { Visible = condition, Children = [shown] };

    /// <summary>
    /// The caller gives y on the paper, but the widgets in right are placed relative to the
    /// section. Texts end at 310 and the rewards reach from 316 to 636, so those widgets should
    /// begin beyond that, as the present ones do from 644 on. The row is centred in the height of
    /// 192: cells of 148 start at 22, cells of 104 at 44. Title, text and skin may be fixed or
    /// bound, which lets the daily section change its look while a reward waits.
    /// </summary>
    private static Panel Section(
        string name, Bound<string> title, Bound<string> text, Bound<Skin> skin,
        SourcePath items, float cells, float y, params IReadOnlyList<Widget> right) => new(name)
    {
        Skin = skin,
        Radius = 32,
        Place = Place.UpperLeft(36, y, 918, 192),
        Children =
        [
            new Label("Title") { Text = title, Size = 46, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(30, 38, 280, 62) },
            new Label("Text") { Text = text, Size = 30, Ink = Ink.Quiet, Align = TextAlign.Left, Place = Place.UpperLeft(30, 102, 280, 44) },
            Parts.RewardRow("Rewards", items, cells, Place.UpperLeft(316, (192 - cells) / 2, 320, cells)),
            .. right,
        ],
    };
}
