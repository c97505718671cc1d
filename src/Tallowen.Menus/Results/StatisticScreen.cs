namespace Tallowen.Menus.Results;

/// <summary>
/// The last page of an episode: stars fall one by one, the bar runs to its third, numbers count up, the seal is stamped,
/// and then the rewards lie there.
/// </summary>
public sealed class StatisticScreen : ScreenDefinition<StatisticViewModel>
{
    public const string PanelName = "StatisticPanel";

    private static readonly Place BarPlace = Place.At(0.5f, 1, 40, -222, 680, 36);

    public override string Name => PanelName;

    public override IReadOnlyList<string> Scenes => [StatisticScene.SceneName];

    /// <summary>As if an episode had just been won with two stars.</summary>
    public override void Try()
    {
        GameDataManager.GetInstance().statisticData = new()
        {
            isSuccess = true, starLevel = 2, score = 8420, scoreScale = 1, coinCount = 151, coinScale = 1.2f, dogFoodCount = 3, taskValueCount = 126,
        };
        Scene.Find<StatisticViewModel>()?.Present();
    }

    public override Widget Build() => new Panel("Results")
    {
        Components = [new StageView { shot = StageShots.Runner }],
        Children =
        [
            new Picture("Dusk") { Color = Color.Hex("#1C0F3860"), Visible = Model.At(m => m.HasDelivered).Is(false) },
            Parts.ScreenHead(Model.At(m => m.Head), Model.At(m => m.ContinueCommand)),
            Parts.Purse(),
            LastWords(),
            Paper(),
            new Panel("WonButtons")
            {
                Visible = Model.At(m => m.IsSuccess),
                Children =
                [
                    new Panel("OtherWays")
                    {
                        Children =
                        [
                            new Panel("GoesOn")
                            {
                                Visible = Model.At(m => m.IsStoryTold).Is(false),
                                Children =
                                [
                                    Parts.Action("AgainWon", "再跑一回", Skin.Violet, Model.At(m => m.ClickAgainButton), Place.At(1, 0, -531, 60, 300, 120)),
                                    Parts.MainButton(
                                        "NextEpisode", Model.At(m => m.HasNewsAtHome).As(static hasNews => hasNews ? "回茶馆" : "下一集"),
                                        Place.At(1, 0, -51, 42, 450, 156), Model.At(m => m.NextEpisodeCommand)),
                                ],
                            },
                            new Panel("IsOver")
                            {
                                Visible = Model.At(m => m.IsStoryTold),
                                Children =
                                [
                                    Parts.Action("Album", "看故事册", Skin.Violet, Model.At(m => m.ClickBackStoryButton), Place.At(1, 0, -531, 60, 300, 120)),
                                    Parts.MainButton("Serial", "去连载", Place.At(1, 0, -51, 42, 450, 156), Model.At(m => m.SerialCommand)),
                                ],
                            },
                        ],
                    },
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
            new Label("Task") { Text = Model.At(m => m.MarkedTarget), Size = 51, Ink = Ink.Brown, Place = Place.Top(66, 126) },
            new Picture("TaskIcon") { Sprite = Model.At(m => m.TaskIconName), Place = Place.UpperLeft(42, 186, 108, 108) },
            new Panel("Won")
            {
                Visible = Model.At(m => m.IsSuccess),
                Children =
                [
                    Parts.StarBar("Progress", Model.At(m => m.Progress), BarPlace, reached: Model.At(m => m.StarNumber)),
                    ResultParts.Figure(
                        "Score", "Icon_guanka_defen", "分数", Model.At(m => m.Score, "{0:#,0}"),
                        Place.UpperLeft(42, 318, 290, 111), Model.At(m => m.ScoreBonus)),
                    ResultParts.Figure(
                        "Coins", "Icon_jinbi", "赏钱", Model.At(m => m.Coin, "{0:#,0}"),
                        Place.UpperLeft(355, 318, 290, 111), Model.At(m => m.CoinBonus)),
                    ResultParts.Figure("Food", "Icon_PetFood_Small", "剩骨头", Model.At(m => m.DogFood, "{0:#,0}"), Place.UpperLeft(668, 318, 290, 111)),
                    new Panel("Rewards")
                    {
                        Visible = Model.At(m => m.ShowScaleItems),
                        Children = [ResultParts.Rewards(
                            "Cells", Model.At(m => m.ShownRewards), Model.At(m => m.ShownRewards.Count), 141, Place.Bottom(147, 33))],
                    },
                    ResultParts.Record(Place.At(1, 1, -27, -24, 141, 132), Model.At(m => m.IsBestScore)),
                ],
            },
            new Panel("Lost")
            {
                Visible = Model.At(m => m.IsSuccess).Is(false),
                Children =
                [
                    new Panel("Marked")
                    {
                        Visible = Model.At(m => m.HasStarMarks),
                        Children = [Parts.StarBar("Progress", Model.At(m => m.LostProgress), BarPlace, skin: Skin.Pink, reached: Model.At(m => m.StarNumber))],
                    },
                    new Bar("Rest")
                    {
                        Value = Model.At(m => m.LostProgress), Skin = Skin.Pink, Place = BarPlace, Visible = Model.At(m => m.HasStarMarks).Is(false),
                    },
                    new Label("Reason") { Text = Model.At(m => m.Reason), Size = 51, Ink = Ink.Red, Place = Place.Top(69, 273) },
                    Advice(),
                ],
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
            new Panel($"Star{index}")
            {
                Place = place,
                Visible = Model.At(m => m.StarNumber).As(reached => reached > index),
                Children =
                [
                    new Picture("Flash")
                    {
                        Sprite = "Ui_Shine", Place = Place.Center(size * 2, size * 2),
                        Components = [new FlyAway { to = default, degrees = 60, seconds = 0.7f }],
                    },
                    new Picture("Star") { Sprite = "Ui_Star", Tilt = tilt, Components = [new StampIn()] },
                ],
            },
        ];
    }

    /// <summary>The storyteller closes the last book.</summary>
    private static Panel LastWords() => new("LastWords")
    {
        Skin = Skin.Cream,
        Radius = 42,
        Visible = Model.At(m => m.IsStoryTold),
        Place = Place.At(0, 0, 51, 42, 780, 210),
        Components = [new SlideIn { from = new(0, -260) }],
        Children =
        [
            new Label("Who") { Text = "说书先生胡满篇", Size = 33, Ink = Ink.Quiet, Align = TextAlign.Left, Place = Place.UpperLeft(36, 18, 500, 46) },
            new Label("Words")
            {
                Text = "三本书的末页都回来了，故事讲完了。\n茶别收，我又想起一段长的……", Size = 42, Ink = Ink.Brown,
                Align = TextAlign.Left, Place = Place.UpperLeft(36, 66, 716, 126),
            },
        ],
    };

    private static Panel Advice() => new("Advice")
    {
        Skin = Skin.Pale,
        Radius = 36,
        Visible = Model.At(m => m.IsSuccess).Is(false),
        Place = Place.At(0.5f, 0, 0, 42, 916, 237),
        Children =
        [
            new Picture("Icon") { Sprite = Model.At(m => m.Advice.Icon), Place = Place.At(0, 0.5f, 24, 6, 204, 204) },
            new Label("Title") { Text = "掌柜的话", Size = 33, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(252, 15, 400, 46) },
            new Label("Text")
            {
                Text = Model.At(m => m.Advice.Text), Size = 45, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.UpperLeft(252, 57, 650, 66),
            },
            Parts.Action("Helps", Model.At(m => m.Advice.Caption), Skin.Violet, Model.At(m => m.AdviceCommand), Place.UpperLeft(252, 135, 330, 84)),
            new Label("Tips")
            {
                Text = Model.At(m => m.LostTips), Size = 30, Ink = Ink.Quiet,
                Align = TextAlign.Left, Wraps = true, Place = Place.UpperLeft(600, 129, 304, 96),
            },
        ],
    };
}
