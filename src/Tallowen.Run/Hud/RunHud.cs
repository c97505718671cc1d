using Tallowen.Engine.Binding;
using Tallowen.Engine.Widgets.Motions;

namespace Tallowen.Run.Hud;

/// <summary>The screen over a run: gold and score on the left, the way in the middle, hearts and pause on the right.</summary>
public static class RunHud
{
    private const int MostHearts = 10;
    private const float WayLength = 560;

    private static readonly Source<RunHudModel> Hud = new(RunHudModel.SourceName);
    private static readonly Source<MiniMapController> Map = new(MiniMapController.SourceName);
    private static readonly Source<GameData> Data = new(GameData.SourceName);
    private static readonly Source<PlayerConfig> Hero = new(PlayerConfig.BindName);

    /// <param name="title">Of the episode.</param>
    /// <param name="goal">Metres to the goal; 0 without end.</param>
    public static SceneObject Build(string title, float goal)
    {
        var screen = Screen(title, goal > 0).Build();
        var gold = screen.Find("Top/Gold/Icon")!;
        if (screen.Find("Top/Way") is { } way)
            way.Add(new MiniMapMoveItem { sourcePath = Map.At(m => m.Ratio), moveItem = way.Find("Marker")!.Rect!, startPoint = way.Find("From")!.Rect!, endPoint = way.Find("To")!.Rect! });
        return new SceneObject("Hud")
        {
            Components =
            [
                new Canvas { depth = 10 }, new PointerInput(), new RunHudModel(), new MiniMapController { isEndlessLevel = goal <= 0 },
                new GameGUIInstance
                {
                    goldTarget = gold, scoreTarget = screen.Find("Top/Score"), taskTarget = screen.Find("Top/Score"), energyTarget = gold, treasureTarget = gold, effectRoot = gold,
                    hpTarget = screen.Find("Top/Hearts"), pauseButton = screen.Find("Top/Pause"),
                },
            ],
            Children =
            [
                screen,

                // Over the coins that are still flying.
                new SceneObject("Windows") { Components = [new Canvas { depth = 12 }, new PointerInput()], Children = [Paused().Build(), Result().Build()] },
            ],
        };
    }

    private static Panel Screen(string title, bool hasGoal) => new("Screen")
    {
        Children =
        [
            new Panel("Top")
            {
                Components = [new SlideIn { from = new(0, 220), seconds = 0.5f }],
                Children =
                [
                    Parts.Pill("Gold", "Icon_jinbi", Data.At(m => m.GoldNumber, "{0:#,0}"), Place.At(0, 1, 60, -33, 228, 60)),
                    new Label("ScoreName") { Text = "分数", Size = 30, Align = TextAlign.Left, Place = Place.At(0, 1, 38, -108, 70, 54) },
                    new Label("Score") { Text = Data.At(m => m.Score, "{0:#,0}"), Size = 48, Ink = Ink.Gold, Align = TextAlign.Left, Place = Place.At(0, 1, 110, -102, 240, 64) },
                    .. hasGoal ? Goal(title) : Endless(title),
                    Hearts(),
                    new Button("Pause")
                    {
                        Skin = Skin.Blue, Radius = 24, Click = Hud.At(m => m.PauseCommand), Place = Place.At(1, 1, -42, -27, 90, 90),
                        Children = [new Picture("Sign") { Sprite = "Ui_Pause", Place = Place.Fill(18, 24, 18, 14) }],
                    },
                ],
            },
        ],
    };

    private static Widget[] Goal(string title) =>
    [
        new Label("Title") { Text = title, Size = 40, Align = TextAlign.Right, Place = Place.At(0.5f, 1, -392, -32, 240, 60) },
        new Bar("Way")
        {
            Value = Map.At(m => m.Ratio), Skin = Skin.Gold, Place = Place.At(0.5f, 1, 20, -42, WayLength, 36),
            Children =
            [
                new Panel("From") { Place = Place.At(0, 0.5f, 18, 0, 1, 1) }, new Panel("To") { Place = Place.At(0, 0.5f, WayLength - 18, 0, 1, 1) },
                new Picture("Marker") { Sprite = "Icon_juese_touxiang_1", Place = Place.At(0, 0.5f, 18, 0, 72, 72).Around(0.5f, 0.5f) },
            ],
        },
        new Label("Remaining") { Text = Map.At(m => m.DistanceRemain, "还有 {0:#,0} 米"), Size = 34, Place = Place.At(0.5f, 1, 20, -88, 400, 48) },
        new Label("NearGoal")
        {
            Text = "终点就在前面！", Visible = Map.At(m => m.NearGoalZone), Size = 72, Ink = Ink.Gold, Place = Place.At(0.5f, 1, 0, -160, 900, 100), Components = [new SlideIn { from = new(0, 90) }],
        },
    ];

    private static Widget[] Endless(string title) =>
    [
        new Label("Title") { Text = title, Size = 30, Place = Place.At(0.5f, 1, 0, -20, 400, 44) },
        new Label("Distance") { Text = Hud.At(m => m.Distance, "{0:#,0} 米"), Size = 60, Place = Place.At(0.5f, 1, 0, -58, 420, 80) },
    ];

    private static Row Hearts() => new("Hearts")
    {
        Place = Place.At(1, 1, -156, -30, 600, 72),
        CellSize = new(66),
        Spacing = 2,
        Align = 1,
        Children =
        [
            .. Enumerable.Range(1, MostHearts).Reverse().Select(number => new Panel($"Heart{number}")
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

    private static Panel Paused() => new("Paused")
    {
        Visible = Hud.At(m => m.IsPaused),
        Children =
        [
            Parts.Shade(),
            Parts.Window(
                "PauseWindow",
                "茶还没凉",
                Place.Center(620, 430),
                new Button("Resume") { Skin = Skin.Gold, Caption = "继续跑", CaptionSize = 54, Radius = 48, Click = Hud.At(m => m.ResumeCommand), Place = Place.Center(420, 120, y: 76) },
                new Button("Restart") { Skin = Skin.Violet, Caption = "重新开场", CaptionSize = 40, Radius = 36, Click = Hud.At(m => m.RestartCommand), Place = Place.Center(320, 92, y: -60) }),
        ],
    };

    private static Panel Result() => new("Result")
    {
        Visible = Hud.At(m => m.Result).As(static text => text.Length > 0),
        Children =
        [
            Parts.Shade(),
            new Label("ResultTitle") { Text = Hud.At(m => m.Result), Size = 150, Ink = Ink.Hot, Place = Place.Center(1200, 200, y: 150) },
            new Label("ResultDistance") { Text = Hud.At(m => m.Distance, "跑了 {0:#,0} 米"), Size = 66, Place = Place.Center(900, 90, y: 10) },
            new Label("ResultGold") { Text = Data.At(m => m.GoldNumber, "<quad name=Icon_jinbi /> {0:#,0}"), Size = 66, Ink = Ink.Gold, Place = Place.Center(900, 90, y: -90) },
        ],
    };
}
