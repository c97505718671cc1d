namespace Tallowen.Menus.Results;

/// <summary>The last page of an episode: stars fall one by one, the bar runs to its third, numbers count up, the seal is stamped, and then the rewards lie there.</summary>
public sealed class StatisticScreen : ScreenDefinition<StatisticViewModel>
{
    public const string PanelName = "StatisticPanel";

    public override string Name => PanelName;

    public override IReadOnlyList<string> Scenes => [StatisticScene.SceneName];

    public override Widget Build() => new Picture("Results")
    {
        Texture = new Texture(Parts.BackdropLeft),
        Children =
        [
            new Picture("Dusk") { Color = Color.Hex("#1C0F3860"), Visible = Model.At(m => m.IsSuccess).Is(false) },
            new Picture("Hero") { Sprite = Model.At(m => m.HeroSticker), Place = Place.UpperLeft(60, 210, 750, 750), Components = [new SlideIn { from = new(-200, 0), seconds = 0.35f }] },
            Parts.ScreenHead(Model.At(m => m.IsSuccess).As(static isWon => isWon ? "末页送到" : "没讲完"), Model.At(m => m.ContinueCommand)),
            Parts.Purse(),
            Paper(),
            new Panel("WonButtons")
            {
                Visible = Model.At(m => m.IsSuccess),
                Children =
                [
                    Parts.Action("AgainWon", "再跑一回", Skin.Violet, Model.At(m => m.ClickAgainButton), Place.At(1, 0, -531, 60, 300, 120)),
                    Parts.MainButton("NextEpisode", "下一集", Place.At(1, 0, -51, 42, 450, 156), Model.At(m => m.ClickBackStoryButton)),
                ],
            },
            new Panel("LostButtons")
            {
                Visible = Model.At(m => m.IsSuccess).Is(false),
                Children =
                [
                    Parts.Action("StoryBook", "看故事册", Skin.Violet, Model.At(m => m.ClickBackStoryButton), Place.At(1, 0, -531, 60, 300, 120)),
                    Parts.MainButton("Again", "再跑一回", Place.At(1, 0, -51, 42, 450, 156), Model.At(m => m.ClickAgainButton)),
                ],
            },
        ],
    };

    private static Panel Paper() => new("Paper")
    {
        Skin = Skin.Cream,
        Radius = 51,
        Place = Place.At(1, 1, -51, -216, 1000, 630),
        Components = [new SlideIn { from = new(200, 0) }],
        Children =
        [
            .. Enumerable.Range(0, 3).SelectMany(Star),
            new Label("Task") { Text = Model.At(m => m.TargetDesc), Size = 51, Ink = Ink.Brown, Place = Place.Top(66, 126) },
            new Picture("TaskIcon") { Sprite = Model.At(m => m.TaskIconName), Place = Place.UpperLeft(42, 186, 108, 108) },
            Parts.StarBar("Progress", Model.At(m => m.Progress), Place.At(0.5f, 1, 40, -222, 680, 36), reached: Model.At(m => m.StarNumber)),
            Figure("Score", "Icon_guanka_defen", "分数", Model.At(m => m.Score, "{0:#,0}"), 42),
            Figure("Coins", "Icon_jinbi", "赏钱", Model.At(m => m.Coin, "{0:#,0}"), 355),
            Figure("Food", "Icon_PetFood_Small", "剩骨头", Model.At(m => m.DogFood, "{0:#,0}"), 668),
            new Panel("Rewards")
            {
                Visible = Model.At(m => m.IsFixedRewardEmpty).Is(false),
                Place = Place.Bottom(147, 33),
                Children = [Parts.RewardRow("Cells", Model.At(m => m.FixedRewardItemList), 141, Place.Fill(), 0.5f)],
            },
            Advice(),
            new Panel("Record")
            {
                Visible = Model.At(m => m.IsSuccess),
                Children = [Parts.Stamp("新纪录！", Place.At(1, 1, -18, 30, 230, 96), 12, Model.At(m => m.IsBestScore))],
            },
        ],
    };

    private static Widget[] Star(int index)
    {
        var (size, y) = index == 1 ? (246, 120) : (198, 78);
        var place = Place.At(0.5f, 1, (index - 1) * 204, y, size, size);
        var tilt = (1 - index) * 8;
        return
        [
            new Picture($"NoStar{index}") { Sprite = "Ui_StarOff", Place = place, Tilt = tilt },
            new Picture($"Star{index}")
            {
                Sprite = "Ui_Star", Place = place, Tilt = tilt, Visible = Model.At(m => m.StarNumber).As(reached => reached > index), Components = [new SlideIn { from = new(0, 260), seconds = 0.22f }],
            },
        ];
    }

    private static Panel Figure(string name, string icon, string caption, SourcePath value, float x) => new(name)
    {
        Skin = Skin.Pale,
        Radius = 27,
        Place = Place.UpperLeft(x, 318, 290, 111),
        Children =
        [
            new Picture("Icon") { Sprite = icon, Place = Place.At(0, 0.5f, 12, 2, 84, 84) },
            new Label("Caption") { Text = caption, Size = 30, Ink = Ink.Quiet, Align = TextAlign.Left, Place = Place.At(0, 1, 108, -8, 170, 42) },
            new Label("Value") { Text = value, Size = 51, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.At(0, 0, 108, 4, 176, 66) },
        ],
    };

    private static Panel Advice() => new("Advice")
    {
        Skin = Skin.Pale,
        Radius = 36,
        Visible = Model.At(m => m.IsSuccess).Is(false),
        Place = Place.At(0.5f, 0, 0, 30, 916, 156),
        Children =
        [
            new Picture("Weapon") { Sprite = "Icon_WP_Broom", Place = Place.At(0, 0.5f, 24, 6, 132, 132) },
            new Label("Title") { Text = "掌柜的话", Size = 33, Ink = Ink.Quiet, Align = TextAlign.Left, Place = Place.At(0, 1, 180, -16, 400, 46) },
            new Label("Text") { Text = "先往旁边跳，再想为什么。", Size = 39, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.At(0, 0, 180, 24, 460, 62) },
            Parts.Action("Upgrade", "去磨磨兵器", Skin.Violet, Model.At(m => m.UpgradeCommand), Place.At(1, 0.5f, -24, 0, 264, 84)),
        ],
    };
}
