using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Run.Hud;

/// <content>What works at the moment, and what the runner is praised for.</content>
public static partial class RunHud
{
    private const int MostEffects = 5;
    private const int Lamps = 5;
    private const int MostPops = 4;
    private const string ComboModel = nameof(ComboModel);

    private static readonly Source<FeverTimeViewModel> FeverGauge = new(FeverTimeViewModel.SourceName);
    private static readonly Source<ScoreAddController> Gains = new(ScoreAddController.SourceName);

    /// <summary>A ring for each timed effect.</summary>
    private static Panel Effects() => new("Effects")
    {
        Place = Place.At(0, 1, 36, -186, 600, 99),
        Components = [new EffectRings()],
        Children = [.. Enumerable.Range(0, MostEffects)
            .Select(static i => Parts.RoundCounter($"Effect{i}", default, 1f, default, Place.At(0, 1, i * 114, 0, 99, 99)))],
    };

    /// <summary>The house warms up: five lanterns on a string.</summary>
    private static Panel Fever() => new("Fever")
    {
        Place = Place.At(1, 1, -42, -126, 360, 84),
        Components = [new SlideIn { from = new(0, 260), seconds = 0.6f }],
        Children =
        [
            new Panel("Glass") { Skin = Skin.Dark, Radius = 0, Place = Place.Fill(0, 6, 0, 12) },
            .. Enumerable.Range(0, Lamps).SelectMany(static i => new Widget[]
            {
                new Picture("Off") { Sprite = "Ui_LampOff", Place = Place.At(0, 1, 12 + (i * 67), 0, 69, 81) },
                new Picture("On")
                {
                    Sprite = "Ui_LampOn", Fill = ImageFill.Bottom,
                    FillAmount = FeverGauge.At(m => m.FeverTimeProgress).As(lit => Maths.Clamp01((lit * Lamps) - i)),
                    Place = Place.At(0, 1, 12 + (i * 67), 0, 69, 81),
                },
            }),
        ],
    };

    private static Panel Combo() => new("Combo")
    {
        Place = Place.At(1, 1, -48, -320, 330, 270), Tilt = 6, Visible = new SourcePath("EnableComboDisplay", ComboModel),
        Children =
        [
            new Label("Name") { Text = "连击", Size = 51, Place = Place.Top(66) },
            new Label("Count")
            {
                Text = new SourcePath("ComboNumber", ComboModel) { Format = "x{0}" }, Size = 126, Ink = Ink.Hot with { Width = 0.1f },
                Place = Place.Top(150, 52), Components = [new PopBinder { path = new SourcePath("ComboAnimation", ComboModel) }],
            },
            new Label("Bonus")
            {
                Text = new SourcePath("StepComboScore", ComboModel) { Format = "+{0}" },
                Visible = new SourcePath("EnableStepComboScore", ComboModel), Size = 42, Ink = Ink.Gold, Place = Place.Top(60, 196),
            },
        ],
    };

    /// <summary>One line at a time, over the road: it gives way to what the road announces there.</summary>
    private static Panel Praise(bool isEndless) => new("Praise")
    {
        Place = Place.At(0.5f, 1, 0, -206, 900, 110),
        Children =
        [
            new Panel("Lines")
            {
                Visible = isEndless
                    ? Data.At(m => m.CurrentHintState).As(static state => state is GameData.HintState.None or > GameData.HintState.EnemyHint)
                    : Map.At(m => m.NearGoalZone).Is(false),
                Children =
                [
                    PraiseLine("Perfect", "一枚不落！", Gains.At(m => m.AnimationTrigger)),
                    PraiseLine("Knock", "一扫而空！", Gains.At(m => m.KnockAnimation)),
                ],
            },
        ],
    };

    private static Panel PraiseLine(string name, string text, SourcePath cue) => new(name)
    {
        Components = [new Flash { cue = cue }],
        Children =
        [
            new Label("Text") { Text = text, Size = 75, Ink = Ink.Gold, Align = TextAlign.Right, Place = Place.Fill(0, 0, 360) },
            new Label("Score") { Text = Gains.At(m => m.PerfectCollectionScore, "+{0}"), Size = 60, Align = TextAlign.Left, Place = Place.Fill(564) },
        ],
    };

    /// <summary>The last coins or diamonds of some worth.</summary>
    private static Panel Gain() => new("Gain")
    {
        Place = Place.At(0, 1, 1250, -645, 271, 100), Visible = Data.At(m => m.CurrentHintState).Is(GameData.HintState.GeneralHint),
        Children =
        [
            new Picture("Icon") { Sprite = Gains.At(m => m.IconName), Place = Place.At(0, 0.5f, 0, 0, 66, 66) },
            new Label("Count") { Text = Gains.At(m => m.Count, "+{0}"), Size = 57, Ink = Ink.Gold, Align = TextAlign.Left, Place = Place.Fill(72) },
        ],
    };

    /// <summary>Gains beside the road.</summary>
    private static Panel Pops() => new("Pops")
    {
        Components = [new ScorePops()],
        Children =
        [
            .. Enumerable.Range(0, MostPops).Select(static i => new Panel($"Pop{i}")
            {
                Visible = false, Alpha = 1f, Place = Place.At(0, 0, 0, 0, 271, 100),
                Children =
                [
                    new Picture("Icon") { Place = Place.At(1, 0.5f, 0, 0, 66, 66) },
                    new Label("Score") { Size = 57, Ink = Ink.Gold, Align = TextAlign.Right, Place = Place.Fill(0, 0, 72, 0) },
                ],
            }),
        ],
    };
}
