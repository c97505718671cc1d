using Tallowen.Engine.Art;
using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Run.Bow;

/// <summary>The screen over a bow episode: seconds, hits with their three stars, arrows, the sight, and at the end the rewards.</summary>
public static class BowHud
{
    private const float BarWidth = 510, RewardWidth = 132;

    private static readonly Source<FPSModeController> Bow = new(FPSModeController.SourceName);
    private static readonly Source<PlayerConfig> Hero = new(PlayerConfig.BindName);
    private static readonly Source<RewardItemModel> Reward = new();

    public static readonly Painting Sight = new("Bow_Sight", 256, 256, static b => b
        .Line("M128 30 A98 98 0 1 1 127.9 30 Z", "#3B246380", 16).Line("M128 30 A98 98 0 1 1 127.9 30 Z", "#FFFFFF", 8)
        .Line("M128 6 V62 M128 194 V250 M6 128 H62 M194 128 H250", "#3B246380", 16).Line("M128 6 V62 M128 194 V250 M6 128 H62 M194 128 H250", "#FFFFFF", 8)
        .Oval(128, 128, 10, 10, "#FF4F86"));

    /// <summary>Hangs it below the other widgets of the run's screen; gives back the sparks of a tap, which belong into the world.</summary>
    public static SceneObject AddTo(SceneObject hud)
    {
        var screen = hud.Find("Screen")!;
        var shooting = screen.Hang(Shooting().Build());
        shooting.Index = 0;
        screen.Hang(Begin().Build());
        screen.Hang(Result().Build());
        var sparks = (GameEffects.Throw(EffectPictures.Ring, 1, 0.22f, FightPictures.Yours) with { Size = new(0.5f, 0.5f), EndSize = 2 }).Build();
        if (hud.Get<GameGUIInstance>() is { } run)
            (run.fpsTarget, run.screenFx) = (screen.Hang(new Panel("BowTarget") { Place = Place.At(0.5f, 1, -216, -78, 1, 1) }.Build()), sparks);
        return new("TapSparks") { Active = false, Components = [sparks] };
    }

    private static Panel Shooting() => new("Bow")
    {
        Visible = Bow.At(m => m.EnableFpsMode), Children = [Time(), Kills(), Arrows(), Notice(), SightPicture()],
    };

    private static Panel Time() => new("BowTime")
    {
        Place = Place.At(0.5f, 1, -360, -24, 138, 138),
        Components = [new SlideIn { from = new(0, 200) }],
        Children =
        [
            new Picture("Disc") { Sprite = "Ui_Disc" },
            new Picture("Ring") { Sprite = "Ui_Ring", Color = Color.Hex("#FFD23F"), Fill = ImageFill.Round, FillAmount = Bow.At(m => m.RemainProgress) },
            new Label("Seconds") { Text = Bow.At(m => m.RemainTimeCount), Size = 72, Place = Place.Center(138, 96) },
            new Panel("Hurt")
            {
                Components = [new Flash { cue = Hero.At(m => m.HurtAnimationEvent), duration = 0.9f }],
                Children =
                [
                    new Picture("Ring") { Sprite = "Ui_Ring", Color = Color.Hex("#FF4F86") },
                    new Label("Second") { Text = "-1", Size = 66, Color = Color.Hex("#FF6F9E"), Place = Place.At(0.5f, 0, 0, -74, 120, 84) },
                ],
            },
        ],
    };

    private static Panel Kills() => new("Kills")
    {
        Skin = Skin.Cream,
        Radius = 24,
        Place = Place.At(0.5f, 1, 66, -36, 660, 84),
        Components = [new SlideIn { from = new(0, 200) }],
        Children =
        [
            new Picture("Icon") { Sprite = "Icon_enemy_FpsEnemy", Place = Place.At(0, 0.5f, -6, 4, 96, 96) },
            new Bar("Done")
            {
                Value = Bow.At(m => m.ViewProgress), Skin = Skin.Green, Place = Place.At(0, 0.5f, 96, 0, BarWidth, 27),
                Children =
                [
                    Star(0, Bow.At(m => m.FirstTarget), Bow.At(m => m.StarOneTrigger)), Star(1, Bow.At(m => m.SecondTarget), Bow.At(m => m.StarTwoTrigger)),
                    Star(2, Bow.At(m => m.ThirdTarget), Bow.At(m => m.StarThreeTrigger)),
                    new Row("Prizes")
                    {
                        Items = Bow.At(m => m.Prizes), Cell = Prize, CellSize = new(RewardWidth, 51), Spacing = (BarWidth / 3) - RewardWidth,
                        Place = Place.At(0, 0, (BarWidth / 3) - (RewardWidth / 2), -80, BarWidth, 51),
                    },
                ],
            },
        ],
    };

    private static Panel Star(int number, Bound<string> hits, SourcePath cue) => new($"Star{number + 1}")
    {
        Place = Place.At((number + 1) / 3f, 0.5f, 0, 2, 75, 75).Around(0.5f, 0.5f) with { Position = new(0, 2) },
        Components = [new PopBinder { path = cue }],
        Children =
        [
            new Picture("Off") { Sprite = "Ui_StarOff" },
            new Picture("Lit") { Sprite = "Ui_Star", Visible = Bow.At(m => m.Stage).As(stage => (int)stage >= number) },
            new Label("Hits") { Text = hits, Size = 31, Place = Place.Center(60, 42, y: -2) },
        ],
    };

    private static Panel Prize() => new("Prize")
    {
        Children =
        [
            new Panel("Glass") { Skin = Skin.Dark, Radius = 0 },
            new Picture("Icon") { Sprite = Reward.At(m => m.IconName), Place = Place.At(0, 0.5f, 2, 0, 51, 51) },
            new Label("Amount") { Text = Reward.At(m => m.CollectCount), Size = 32, Place = Place.Fill(48, 0, 16) },
            new Picture("Tick") { Sprite = "Ui_Tick", Visible = Reward.At(m => m.IsGetReward), Place = Place.At(1, 0.5f, 20, 10, 51, 51) },
        ],
    };

    private static Panel Arrows() => new("Arrows")
    {
        Place = Place.At(1, 0, -42, 42, 186, 186),
        Components = [new PopBinder { path = Bow.At(m => m.ArrowCountTrigger) }],
        Children =
        [
            new Picture("Plate") { Sprite = "Ui_Disc" },
            new Picture("Ring") { Sprite = "Ui_Ring", Color = Color.Hex("#7FE0FF"), Fill = ImageFill.Round, FillAmount = Bow.At(m => m.ReloadProgress) },
            new Picture("Icon") { Sprite = "Icon_attack_1", Place = Place.Center(138, 138, 0, 14) },
            new Label("Count") { Text = Bow.At(m => m.ArrowCountDesc), Size = 60, Place = Place.Bottom(72, -14) },
        ],
    };

    /// <summary>Why nothing was shot.</summary>
    private static Panel Notice() => new("BowNotice")
    {
        Place = Place.At(0.5f, 0, 0, 156, 420, 84),
        Components = [new Flash { cue = Bow.At(m => m.NoticeTrigger), duration = 0.9f }],
        Children = [new Panel("Glass") { Skin = Skin.Dark, Radius = 0 }, new Label("Text") { Text = Bow.At(m => m.Notice), Size = 46 }],
    };

    private static Picture SightPicture() =>
        new("Sight") { Sprite = Sight.Name, Place = Place.At(0, 0, 0, 0, 150, 150).Around(0.5f, 0.5f), Components = [new FollowsPointer()] };

    private static Panel Begin() => new("BowBegin")
    {
        Visible = Bow.At(m => m.EnableEnterView),
        Skin = Skin.Cream,
        Radius = 36,
        Place = Place.At(0.5f, 1, 0, -240, 760, 150),
        Components = [new SlideIn { from = new(0, 120) }],
        Children =
        [
            new Label("Help") { Text = "点哪儿，箭就飞向哪儿！", Ink = Ink.Plain, Size = 54, Place = Place.Top(78, 14) },
            new Label("State") { Text = Bow.At(m => m.ReloadDesc), Ink = Ink.Quiet, Size = 36, Place = Place.Bottom(54, 10) },
        ],
    };

    private static Panel Result() => new("BowEnd")
    {
        Children =
        [
            new Label("Over")
            {
                Text = "收弓！", Visible = Bow.At(m => m.EnableExitView), Size = 130, Ink = Ink.Gold,
                Place = Place.At(0.5f, 1, 0, -240, 900, 170), Components = [new SlideIn { from = new(0, 90) }],
            },
            new Panel("BowResult")
            {
                Visible = Bow.At(m => m.EnableStatisticView),
                Place = Place.At(0.5f, 1, 0, -200, 760, 210),
                Components = [new FadesAtCue { cue = Bow.At(m => m.FadeOutTrigger) }, new SlideIn { from = new(0, 90) }],
                Children =
                [
                    new Label("Title") { Text = "弓箭赏钱", Size = 60, Ink = Ink.Gold, Place = Place.Top(80) },
                    new Row("BowRewards")
                    {
                        Items = Bow.At(m => m.RewardModelList), Cell = static () => Parts.RewardCell(120, flies: true),
                        CellSize = new(120), Spacing = 30, Align = 0.5f, Place = Place.Bottom(120, 0),
                    },
                ],
            },
        ],
    };
}
