namespace Tallowen.Menus.Guide;

/// <summary>Mask, hand and slips of paper over all menus. The storyteller himself is seen only by his fan.</summary>
public static class GuideLayer
{
    /// <summary>Where the slip beside the hand may lie, from the lower edge; the first that is free.</summary>
    public static readonly float[] SlipHeights = [93, 444, 800];

    /// <summary>Its width without the words, the size of its letters, and the least and most that it takes.</summary>
    public const float SlipMargins = 250, SlipLetters = 45, NarrowSlip = 560, WideSlip = 975;

    private static readonly AnimatorController Controller = new(new AnimatorLayer(
        "Slip",
        new AnimatorState("Closed", new("0 once\n. a 0:-1", "SlipClosed")),
        new AnimatorState("Opening", new("0.25 once\n. a 0:-1 .4:0 | py 0:-40 .7:6 1:0", "SlipOpening")),
        new AnimatorState("Opened"),
        new AnimatorState("Closing", new("0.2 once\n. a 0:0 1:-1 | py 0:0 1:-30", "SlipClosing")))
        .When("Closed", "Opening", static values => values.Is("Open"))
        .When("Opening", "Closing", static values => !values.Is("Open"))
        .When("Opened", "Closing", static values => !values.Is("Open"))
        .AtEnd("Opening", "Opened")
        .AtEnd("Closing", "Closed"));

    public static SceneObject Build()
    {
        var content = RunTuning.Instance.Read<GuideContent>("guide") ?? new();
        var layer = new Panel("Layer")
        {
            Children =
            [
                new Picture("Mask") { Color = Color.Hex("#1C0F38B0"), TakesPointer = true, Visible = false },
                new Picture("Halo")
                {
                    Sprite = "Ui_Rays", Color = Color.Hex("#FFE9B04C"), KeepsAspect = false,
                    Visible = false, Components = [new Breathe { amount = 0.04f }],
                },
                Slip("Slip", SlipHeights[0], isOpen: false),
                new Picture("Hand")
                {
                    Sprite = "Sticker_Finger", Visible = false, Place = Place.At(0, 0, 0, 0, 150, 150) with { Pivot = new(0.25f, 0.8f) },
                    Components = [new Breathe { amount = 0.09f, rate = 2 }],
                },
                Content("Content", SlipHeights[0]), Content("CenterContent", SlipHeights[1]), Content("GachaContent", SlipHeights[2]),
                new Picture("InputMask") { Color = Color.Hex("#00000000"), TakesPointer = true, Visible = false },
            ],
        }.Build();
        SceneObject Part(string name) => layer.Find(name)!;
        var guide = new TutorialGuideManagerTRIVO
        {
            tutorialConfigData = content.Stages(), conditionTutorialConfig = content.ConditionStages(), unlockSystemData = content.Unlocks(),
            renderRoot = layer, hand = Part("Hand"), mask = Part("Mask").Get<ImageGraphic>()!,
            halo = Part("Halo"), slip = Part("Slip"), inputMask = Part("InputMask"),
            contentPanel = Part("Content"), centerContent = Part("CenterContent"), gachaContent = Part("GachaContent"),
            contentMasks = [Shade("Content"), Shade("CenterContent"), Shade("GachaContent")], delayExitContentTime = 0.2f,
        };
        return new SceneObject("MenuGuide") { Components = [new Canvas { depth = 50 }, guide], Children = [layer] };

        ImageGraphic Shade(string panel) => Part(panel).Find("Shade")!.Get<ImageGraphic>()!;
    }

    /// <summary>A text over everything that any tap takes away, and Enter too.</summary>
    private static Panel Content(string name, float y) => new(name)
    {
        Visible = false,
        Children =
        [
            new Button("Shade")
            {
                Clicked = static () => Scene.Find<TutorialGuideManagerTRIVO>()?.DelayExitContentPanel(), Components = [new KeyStart()],
            },
            Slip("Paper", y, isOpen: true),
        ],
    };

    private static Panel Slip(string name, float y, bool isOpen) => new(name)
    {
        Visible = isOpen,
        Place = Place.At(0, 0, 324, y, WideSlip, 189),
        Components = isOpen ? [new Group(), new Animator { controller = Controller, useRealTime = true }] : [new SlideIn { from = new(0, -60) }],
        Children =
        [
            new Picture("Paper") { Sprite = "Ui_Slip", KeepsAspect = false },
            new Picture("Fan") { Sprite = "Icon_WP_Fan", Tilt = 8, Place = Place.At(0, 0.5f, -128, 30, 270, 270) },
            new Label("Text") { Size = SlipLetters, Ink = Ink.Plain, Align = TextAlign.Left, Wraps = true, Place = Place.Fill(186, 18, 40, 18) },
            .. isOpen ? [new Picture("Next")
            {
                Sprite = "Sticker_Finger", Place = Place.At(1, 0, 20, -44, 108, 108), Components = [new Breathe { amount = 0.1f, rate = 1 }],
            }] : Array.Empty<Widget>(),
        ],
    };
}
