using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Run.Hud;

/// <content>The counters in the corners, and in the middle what this run is about.</content>
public static partial class RunHud
{
    private const int MostHearts = 10;
    private const float WayLength = 540;

    private static readonly Source<GameResumeViewModel> Pause = new(GameResumeViewModel.bindName);
    private static readonly Source<MiniMapController> Map = new(MiniMapController.SourceName);
    private static readonly Source<TaskViewModel> Tasks = new(TaskViewModel.SourceName);
    private static readonly Source<GameData> Data = new(GameData.SourceName);
    private static readonly Source<PlayerConfig> Hero = new(PlayerConfig.BindName);

    private static Widget[] Corners() =>
    [
        new Panel("Gold")
        {
            Skin = Skin.Dark,
            Radius = 0,
            Place = Place.At(0, 1, 60, -33, 228, 60),
            Children =
            [
                new Picture("Icon")
                {
                    Sprite = ScoreAddController.CoinIcon, Place = Place.At(0, 0.5f, -22, 0, 87, 87),
                    Components = [new PopBinder { path = Data.At(m => m.GoldViewScale) }],
                },
                new Label("Value") { Size = 39, Align = TextAlign.Right, Place = Place.Fill(70, 0, 27, 0), Components = [new RollingNumber()] },
            ],
        },
        Found("Treasure", "Icon_baoxiang_2", 318, Data.At(m => m.TreasureCount), Data.At(m => m.EnableTreasureIcon)),
        Found("Bones", "Icon_PetFood_Small", 444, Data.At(m => m.DogFoodCount), Data.At(m => m.DogFoodCount).As(static count => count > 0)),
        Found("Diamonds", ScoreAddController.DiamondIcon, 570, Data.At(m => m.DiamondCount), Data.At(m => m.DiamondCount).As(static count => count > 0)),
        new Label("ScoreName") { Text = "分数", Size = 30, Align = TextAlign.Left, Place = Place.At(0, 1, 38, -108, 70, 54) },
        new Label("Score")
        {
            Size = 48, Ink = Ink.Gold, Align = TextAlign.Left, Place = Place.At(0, 1, 110, -102, 240, 64), Components = [new RollingNumber()],
        },
        Hearts(),
        new Button("Pause")
        {
            Skin = Skin.Blue, Radius = 24, Click = Pause.At(m => m.PauseCommand), Place = Place.At(1, 1, -42, -27, 90, 90),
            Children = [new Picture("Sign") { Sprite = "Ui_Pause", Place = Place.Fill(18, 24, 18, 14) }],
        },
    ];

    /// <summary>Shown once there is one.</summary>
    private static Panel Found(string name, string icon, float x, Bound<string> count, Bound<bool> visible) => new(name)
    {
        Place = Place.At(0, 1, x, -27, 120, 72),
        Children =
        [
            new Panel("Shown")
            {
                Visible = visible,
                Children =
                [
                    new Picture("Icon") { Sprite = icon, Place = Place.At(0, 0.5f, 0, 0, 75, 75) },
                    new Label("Count") { Text = count, Size = 39, Align = TextAlign.Left, Place = Place.Fill(80) },
                ],
            },
        ],
    };

    /// <summary>The way with the hero's head, and below it a printed slip with the task and its three stars.</summary>
    private static Widget[] StoryTop(string title) =>
    [
        new Label("Title") { Text = title, Size = 40, Align = TextAlign.Right, Place = Place.At(0.5f, 1, -392, -28, 240, 60) },
        new Bar("Way")
        {
            Value = Map.At(m => m.Ratio), Skin = Skin.Gold, Place = Place.At(0.5f, 1, 0, -40, WayLength, 33),
            Children =
            [
                new Panel("From") { Place = Place.At(0, 0.5f, 46, 4, 1, 1) }, new Panel("To") { Place = Place.At(0, 0.5f, WayLength - 18, 4, 1, 1) },
                new Picture("Goal") { Sprite = "Ui_LastPage", Place = Place.At(1, 0.5f, 45, 4, 84, 84) },
                new Picture("Marker") { Sprite = Hud.At(m => m.FaceIcon), Place = Place.At(0, 0.5f, 46, 4, 84, 84).Around(0.5f, 0.5f) },
            ],
        },
        new Panel("Task")
        {
            Skin = Skin.Cream, Radius = 21, Place = Place.At(0.5f, 1, 0, -100, 630, 81), Visible = Tasks.At(m => m.HasTask),
            Children =
            [
                new Picture("Icon") { Sprite = Tasks.At(m => m.TaskIconName), Place = Place.At(0, 0.5f, -24, 4, 102, 102), Components = [new Pop()] },
                new Panel("Counting")
                {
                    Visible = Tasks.At(m => m.IsCounting),
                    Children =
                    [
                        new Panel("InTime")
                        {
                            Visible = Tasks.At(m => m.SecondsLate).Is(0),
                            Children =
                            [
                                Parts.StarBar("Stars", Tasks.At(m => m.ShownProgress), Place.At(0, 0.5f, 87, 0, 336, 27), reached: Tasks.At(m => m.ShownStars)),
                                new Label("Value")
                                {
                                    Text = Tasks.At(m => m.CurrentValue), Ink = Ink.Plain, Size = 48,
                                    Align = TextAlign.Right, Place = Place.At(1, 0.5f, -96, 2, 80, 60),
                                },
                                Target("Target", "/{0}", Tasks.At(m => m.IsTimeTask).Is(false)), Target("Seconds", "/{0}秒", Tasks.At(m => m.IsTimeTask)),
                            ],
                        },
                        Line("Late", Tasks.At(m => m.SecondsLate, "星都溜走了，慢了{0}秒"), Tasks.At(m => m.SecondsLate).As(static late => late > 0)),
                    ],
                },
                new Panel("Before")
                {
                    Visible = Tasks.At(m => m.IsCounting).Is(false),
                    Children =
                    [
                        Line("Metres", Map.At(m => m.DistanceRemain, "{0}米后开打，越快星越多"), Map.At(m => m.DistanceRemain).As(static metres => metres > 0)),
                        Line("Now", "就要开打，越快星越多", Map.At(m => m.DistanceRemain).As(static metres => metres <= 0)),
                    ],
                },
            ],
        },
        new Label("NearGoal")
        {
            Text = "终点就在前面！", Visible = Map.At(m => m.NearGoalZone), Size = 72, Ink = Ink.Gold,
            Place = Place.At(0.5f, 1, 0, -206, 900, 100), Components = [new SlideIn { from = new(0, 90) }],
        },
    ];

    private static Label Target(string name, string format, Bound<bool> visible) => new(name)
    {
        Text = Tasks.At(m => m.NextTarget, format), Visible = visible, Ink = Ink.Plain,
        Size = 33, Align = TextAlign.Left, Place = Place.At(1, 0.5f, -4, 0, 90, 50),
    };

    /// <summary>Where there are no seconds to be counted: on the way to a boss, and once all stars are out.</summary>
    private static Label Line(string name, Bound<string> text, Bound<bool> visible) => new(name)
    {
        Text = text, Visible = visible, Ink = Ink.Plain, Size = 42, Place = Place.Fill(84, 0, 18, 0),
    };

    /// <summary>Metres instead of the way, and the task of the ladder if there is one.</summary>
    private static Widget[] EndlessTop(string title) =>
    [
        new Label("Title") { Text = title, Size = 30, Place = Place.At(0.5f, 1, 0, -14, 400, 44), Components = [new FadesInLeap()] },
        new Label("Distance")
        {
            Text = Hud.At(m => m.Distance, "{0:#,0} 米"), Size = 63, Place = Place.At(0.5f, 1, 0, -48, 420, 84), Components = [new FadesInLeap()],
        },
        new Panel("Task")
        {
            Skin = Skin.Cream, Radius = 21, Place = Place.At(0.5f, 1, 0, -138, 520, 66),
            Visible = Tasks.At(m => m.EnableEndlessTask), Components = [new FadesInLeap()],
            Children =
            [
                new Picture("Icon") { Sprite = Tasks.At(m => m.TaskIconName), Place = Place.At(0, 0.5f, -20, 4, 90, 90) },
                new Bar("Done") { Value = Tasks.At(m => m.TotalProgress), Place = Place.At(0, 0.5f, 78, 0, 226, 24) },
                new Label("Value")
                {
                    Text = Tasks.At(m => m.CurrentValue), Ink = Ink.Plain, Size = 42,
                    Align = TextAlign.Right, Place = Place.At(0, 0.5f, 310, 2, 62, 56),
                },
                new Label("Target")
                {
                    Text = Tasks.At(m => m.NextTarget, "/{0}"), Ink = Ink.Plain, Size = 30, Align = TextAlign.Left, Place = Place.At(0, 0.5f, 376, 0, 76, 50),
                },
                new Picture("Rank") { Sprite = Hud.At(m => m.RankIcon), Place = Place.At(1, 0.5f, 24, 4, 99, 99) },

                // Without a connection nobody counts it, and it leads to no rank.
                Parts.Tag("练手", Skin.Pink, Place.At(1, 0.5f, 48, 4, 106, 60), tilt: -6, visible: Hud.At(m => m.RankIcon).Is("")),
            ],
        },
        RoadHint("Faster", GameData.HintState.SpeedHint, "越跑越快！"),
        RoadHint("Stronger", GameData.HintState.EnemyHint, "龙套们吃饱了，力气见长！"),
        RoadHint("Metres", GameData.HintState.DistanceHint, Data.At(m => m.ViewDistance, "{0:#,0} 米！")),
    ];

    /// <summary>What the road announces.</summary>
    private static Label RoadHint(string name, GameData.HintState state, Bound<string> text) => new(name)
    {
        Text = text, Visible = Data.At(m => m.CurrentHintState).Is(state), Size = 66, Ink = Ink.Gold,
        Place = Place.At(0.5f, 1, 0, -214, 1100, 90), Components = [new SlideIn { from = new(0, 90) }],
    };

    private static Row Hearts() => new("Hearts")
    {
        Place = Place.At(1, 1, -156, -36, 680, 72),
        CellSize = new(66),
        Spacing = 2,
        Align = 1,
        Components = [new Pop { amount = 0.5f, seconds = 0.45f }, new PopBinder { path = Hero.At(m => m.HurtAnimationEvent) }],
        Children =
        [
            .. Enumerable.Range(1, MostHearts).Select(number => new Panel($"Heart{number}")
            {
                Visible = Hero.At(m => m.HPConfig).As(count => count >= number),
                Children =
                [
                    new Picture("Lost") { Sprite = "Icon_heart", Color = Color.Hex("#2A1A4A90") },
                    new Picture("Heart") { Sprite = "Icon_heart", Visible = Hero.At(m => m.HPCount).As(count => count >= number) },
                ],
            }),
        ],
    };

    /// <summary>What hurts is felt at the edges of the screen, where nobody is looking.</summary>
    private static Panel Sting() => new("Sting")
    {
        Components = [new Flash { cue = Hero.At(m => m.HurtAnimationEvent), duration = 0.5f, grows = false }],
        Children =
        [
            new Picture("Left") { Sprite = "Ui_Sting", KeepsAspect = false, Place = Place.Left(260) },
            new Picture("Right") { Sprite = "Ui_Sting", KeepsAspect = false, Place = Place.Right(260).Around(0.5f, 0.5f), Tilt = 180 },
        ],
    };
}
