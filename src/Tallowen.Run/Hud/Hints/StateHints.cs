namespace Tallowen.Run.Hud.Hints;

/// <summary>Small signs while the runner moves differently: how he is steered now, and which button is meant.</summary>
public sealed class StateHints : IRunPart
{
    private static readonly Source<HintViewModel> State = new(nameof(HintViewModel));
    private static readonly Source<PlayerConfig> Hero = new(PlayerConfig.BindName);
    private static readonly Source<RunHudModel> Hud = new(RunHudModel.SourceName);
    private static readonly Source<InputGuiderHint> Lesson = new(InputGuiderHint.BindName);

    /// <summary>After the buttons that it points at.</summary>
    public int Order => 10;

    public IEnumerable<SceneObject> Build(RunPlan run)
    {
        var screen = run.Hud.Find("Screen")!;
        screen.Hang(Slips().Build());
        if (screen.Find("Powers") is { } corner)
        {
            corner.Hang(Pointer("SkillHint", Lesson.At(m => m.EnableSkillHint), "E", new(-196, 206), -135).Build());
            corner.Hang(Pointer("WeaponHint", Lesson.At(m => m.EnableWeaponHint), "空格", new(-253, 182), 180).Build());
        }

        var tap = screen.Hang(TapSign().Build());
        tap.Active = false;
        run.Hud.Get<GameGUIInstance>()?.singleTapHint = tap;
        return [];
    }

    private static Panel Slips() => new("StateHints")
    {
        Children =
        [
            Slip("Car", State.At(m => m.EnableCarHint), "上车了！脚下再加把油", Cap("B")),
            Slip("Fly", State.At(m => m.EnableFlyHint), "左右飞，接住赏钱", Arrow(90), Arrow(-90)),
            Slip("Giant", State.At(m => m.EnableGaintHint), "个子一大，左右颠倒！", Arrow(-90), Arrow(90)),
            Slip("Hunt", State.At(m => m.EnableHuntHint), "它在后头！躲开红道，快跑", Cap("B")),
            Slip("Relay", Hero.At(m => m.EnableRelayView), "换人上场，接着跑！"),
            Slip("Victory", Hero.At(m => m.EnableVictoryView), Hud.At(m => m.Farewell)),
            Slip("TapBomb", Lesson.At(m => m.EnableTapBombHint), "点它，打回去！"),
        ],
    };

    private static Panel Slip(string name, Bound<bool> visible, Bound<string> text, params Func<float, Panel>[] keys)
    {
        const float key = 78;
        var room = keys.Length * (key + 12);
        return new(name)
        {
            Skin = Skin.Cream, Radius = 30, Place = Place.At(0.5f, 1, 0, -300, 560 + room, 84),
            Visible = visible, Components = [new SlideIn { from = new(0, 90), seconds = 0.25f }],
            Children =
            [
                new Label("Text") { Text = text, Size = 42, Ink = Ink.Plain, Place = Place.Fill(24, 6, 24 + room, 0) },
                .. keys.Select((make, i) => make(-12 - ((keys.Length - 1 - i) * (key + 12)))),
            ],
        };
    }

    private static Func<float, Panel> Arrow(float tilt) =>
        x => Key(x, 78, new Picture("Sign") { Sprite = "Ui_ArrowUp", Tilt = tilt, Place = Place.Center(48, 48, y: 3) });

    private static Func<float, Panel> Cap(string text) => x => Key(x, 78, new Label("Sign") { Text = text, Size = 30, Place = Place.Fill(2, 2, 2, 6) });

    private static Panel Key(float x, float width, Widget sign) =>
        new("Key") { Skin = Skin.Gold, Radius = 21, Place = Place.At(1, 0.5f, x, 2, width, 78), Children = [sign] };

    /// <summary>A finger over a button, and its key.</summary>
    private static Panel Pointer(string name, Bound<bool> visible, string key, Vector2 at, float tilt) => new(name)
    {
        Place = Place.At(1, 0, at.X, at.Y, 130, 130), Visible = visible, Components = [new Breathe { amount = 0.1f, rate = 1.6f }],
        Children =
        [
            new Picture("Hand") { Sprite = "Ui_Hand", Tilt = tilt, Place = Place.Center(114, 120) },
            Key(-118, key.Length > 1 ? 96 : 66, new Label("Name") { Text = key, Size = 36, Place = Place.Fill(2, 2, 2, 6) }),
        ],
    };

    /// <summary>Whoever can be tapped away carries it with him over the screen.</summary>
    private static Panel TapSign() => new("TapSign")
    {
        Place = Place.Center(180, 180), Components = [new Breathe { amount = 0.12f, rate = 2.4f }],
        Children =
        [
            new Picture("Ring") { Sprite = "Ui_Ring", Color = Color.Hex("#3FF0C8"), Components = [new TapsShot()] },
            new Picture("Hand") { Sprite = "Ui_Hand", Place = Place.Center(96, 101, 74, -78), Tilt = 30 },
            new Label("Text") { Text = "点！", Size = 60, Ink = Ink.Gold, Place = Place.Center(160, 72, y: 112) },
        ],
    };
}
