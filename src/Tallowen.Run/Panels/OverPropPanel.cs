/*
 * Lays out the offer to go on after a death and binds it to live values; it decides nothing
 * itself. OverPropPanelModel says which parts are seen, GamePropManager supplies the diamonds and
 * takes the clicks, GameResumeViewModel counts down, and RunHudModel lends the runner's face.
 * Where a part has two forms, both are built and bound to opposite values of one flag, so that one
 * of them shows at a time.
 */
namespace Tallowen.Run.Panels;

/// <summary>He lies there, and the audience wants more.</summary>
public sealed class OverPropPanel : ScreenDefinition<OverPropPanelModel>
{
    /// <summary>
    /// Receives each command of this panel: giving up, going on and shortening the count. PanelPart
    /// puts the manager into the run.
    /// </summary>
    private static readonly Source<GamePropManager> Offer = new(GamePropManager.BindName);
    /// <summary>
    /// Its DownCount brings in the shouts of the audience. Call n appears once 5 - n or less is
    /// left: the first at 4, the second at 3, the fourth at 1, and the earlier ones stay.
    /// GamePropManager has a DownCount too, and the ring reads both.
    /// </summary>
    private static readonly Source<GameResumeViewModel> Count = new(GameResumeViewModel.bindName);
    private static readonly Source<RunHudModel> Hud = new(RunHudModel.SourceName);

    public override string Name => nameof(OverPropPanel);

    public override ScreenKind Kind => ScreenKind.Panel;

    /// <summary>
    /// The same constant with which PanelPart builds the run's stack of screens.
    /// </summary>
    public override IReadOnlyList<string> Scenes => [ScreenStack.Run];

    /// <summary>
    /// Two flags of the model shape the window. HasWay, false in an endless run, shows the rest of
    /// the way with its bar and picks the upper ring; without it the ring hangs lower, at -90
    /// instead of -6. HasPrice shows the purse and the button with a price; without it AgainFree
    /// takes the same place with FreeCaption. The purse groups its digits, so 12345 reads 12,345
    /// and nothing reads 0.
    /// </summary>
    public override Widget Build() => new Panel("Offer")
    {
        Children =
        [
            Parts.Shade(),
            new Panel("Purse")
            {
                Visible = Model.At(m => m.HasPrice),
                Children = [Parts.Pill("Diamonds", "Icon_zuanshi", Offer.At(m => m.Diamond, "{0:#,0}"), Place.At(1, 1, -150, -42, 225, 60))],
            },
            Call(1, "再来！", Place.Center(270, 130, -640, 250), 9, 66), Call(2, "别停啊！", Place.Center(290, 130, 650, 300), -8, 54),
            Call(3, "后来呢？", Place.Center(270, 126, -660, -90), 6, 51), Call(4, "茶钱都付了！", Place.Center(330, 126, 676, -60), -5, 42),
            Parts.Window(
                "Revive",
                "观众喊再来",
                Place.Center(960, 720),
                new Picture("Rays") { Sprite = "Ui_Rays", Place = Place.At(0, 1, -30, 40, 520, 520) },
                new Picture("Hero") { Sprite = Model.At(m => m.HeroPicture), Place = Place.At(0, 1, 10, 0, 440, 440) },
                Ring("Ring", Model.At(m => m.HasWay), Place.At(1, 1, -100, -6, 264, 264)),
                Ring("LowRing", Model.At(m => m.HasWay).Is(false), Place.At(1, 1, -100, -90, 264, 264)),
                new Panel("Way")
                {
                    Visible = Model.At(m => m.HasWay), Place = Place.At(1, 1, -10, -290, 450, 130),
                    Children =
                    [
                        new Label("Left") { Text = Model.At(m => m.Rest), Size = 42, Ink = Ink.Plain, Place = Place.Top(60) },
                        new Bar("Done")
                        {
                            Value = Model.At(m => m.Done), Skin = Skin.Gold, Place = Place.At(0, 1, 38, -86, 370, 30),
                            Children =
                            [
                                new Picture("Goal") { Sprite = Model.At(m => m.GoalIcon), Place = Place.At(1, 0.5f, 40, 4, 78, 78) },
                                new Picture("Marker")
                                {
                                    Sprite = Hud.At(m => m.FaceIcon), Place = Place.At(0, 0.5f, 0, 4, 78, 78),
                                    Components = [new AlongBar { path = Model.At(m => m.Done), length = 300 }],
                                },
                            ],
                        },
                    ],
                },
                Parts.Action("GiveUp", "谢幕", Skin.Blue, Offer.At(m => m.StatisticCommand), Place.At(0, 0, 10, 14, 240, 108)),
                Again(
                    "Again", Model.At(m => m.HasPrice), new Label("Caption") { Text = "接着跑", Size = 69, Place = Place.Fill(40, 10, 230) },
                    new Picture("Currency") { Sprite = "Icon_zuanshi", Place = Place.At(1, 0.5f, -124, 6, 84, 84) },
                    new Label("Price") { Text = Model.At(m => m.Price), Size = 69, Place = Place.At(1, 0.5f, -40, 6, 80, 90) }),
                Again("AgainFree", Model.At(m => m.HasPrice).Is(false), new Label("Caption")
                {
                    Text = Model.At(m => m.FreeCaption), Size = 56, Place = Place.Fill(24, 10, 24),
                })),
        ],
    };

    public override void Try()
    {
        // Opens the offer through the manager's own switch, as the panel holds no state for it;
        // without a manager nothing happens.
        if (GamePropManager.Instance is { } offer) offer.OverPropPanelEnable = true;
    }

    /// <summary>One call a second.</summary>
    private static Panel Call(int number, string text, Place place, float tilt, float size) => new($"Call{number}")
    {
        Visible = Count.At(m => m.DownCount).As(left => left <= 5 - number), Children =
        [
            new Panel("Tilted") { Place = place, Tilt = tilt, Children = [Parts.Bubble("Bubble", text, Place.Fill(), size)] },
        ],
    };

    /// <summary>
    /// Built twice, for the place with a goal and the place without one. The visible argument picks
    /// the ring, while IsCounting picks what is inside it, so the two choices don't depend on each
    /// other.
    /// </summary>
    private Panel Ring(string name, Bound<bool> visible, Place place) => new(name)
    {
        Visible = visible, Place = place,
        Children =
        [
            new Button("Hurry")
            {
                // The countdown is itself the button, and a tap on it runs DecreaseTimerCommand.
                // In the tutorial IsCounting is false, and the stamp 免费 ("free") stands here
                // instead.
                Click = Offer.At(m => m.DecreaseTimerCommand), Visible = Model.At(m => m.IsCounting),
                Children = [Parts.Countdown("Seconds", Count.At(m => m.DownCount), Offer.At(m => m.DownCount), Place.Center(264, 264))],
            },
            new Panel("NoHurry")
            {
                Visible = Model.At(m => m.IsCounting).Is(false), Components = [new StampIn()],
                Children = [Parts.Stamp("免费", Place.Center(270, 140))],
            },
        ],
    };

    /// <summary>
    /// Both forms share place, look and ReviveCommand and differ only in what is inside, so a
    /// change here reaches the paid and the free one alike.
    /// </summary>
    private static Button Again(string name, Bound<bool> visible, params Widget[] inside) => new(name)
    {
        Skin = Skin.Gold, Radius = 54, Place = Place.At(1, 0, -10, 6, 590, 141), Visible = visible,
        Click = Offer.At(m => m.ReviveCommand), Components = [new Breathe(), new KeyStart()], Children = inside,
    };
}
