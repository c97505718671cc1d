/*
 * Builds the opening cartoon as one button whose tap asks StartCartoonViewModel for the next
 * picture. The frames are built together and bound to the model's Shown count, so a tap or the
 * model's timer only raises a number and the frames follow. The skip button and the fan are
 * buttons of their own on the page: one leaves for the main menu, the other counts taps.
 * StartupScene hands SceneName to the loading task, which opens this scene on a first visit.
 */
namespace Tallowen.Menus.Startup;

/// <summary>What a new player sees before anything else: three pictures that tell why somebody has to run.</summary>
public sealed class StartCartoonScene : SceneDefinition
{
    public const string SceneName = "StartCartoon";

    /// <summary>
    /// Frames stand 610 apart in Frame, so this width leaves a gap of 40 between two neighbours.
    /// Change both numbers together.
    /// </summary>
    private const float Width = 570;

    private static readonly Source<StartCartoonViewModel> Cartoon = new(nameof(StartCartoonViewModel));

    // The pages come out of the books, one after another, and fly away to the upper right.
    private static readonly AnimatorController Flying = new(new AnimatorLayer("Pages", new AnimatorState("Fly", new(
        """
        2.4 loop
        Page1 px 0:0 .6:150 1:150 | py 0:0 .6:560 1:560 | z 0:0 .6:170 1:170 | a 0:0 .5:0 .6:-1 1:-1
        Page2 px 0:0 .15:0 .8:90 1:90 | py 0:0 .15:0 .8:600 1:600 | z 0:0 .15:0 .8:-150 1:-150 | a 0:0 .7:0 .8:-1 1:-1
        Page3 px 0:0 .3:0 1:-60 | py 0:0 .3:0 1:580 | z 0:0 .3:0 1:130 | a 0:0 .9:0 1:-1
        """, "PagesFly"))));

    public override string Name => SceneName;

    public override IEnumerable<SceneObject> Build()
    {
        yield return EventSystem.Build();
        yield return new(nameof(StartCartoonViewModel)) { Components = [new StartCartoonViewModel()] };
        yield return new("Canvas") { Components = [new Canvas()], Children = [Page().Build()] };
    }

    private static Button Page() => new("Story")
    {
        Click = Cartoon.At(m => m.NextCommand), Components = [new KeyStart()],
        Children =
        [
            new Picture("Table") { Sprite = "Ui_TableTop", KeepsAspect = false },
            Frame(1, -2, "灯花茶馆里，\n说书先生正说到最后一页……", Teller()),
            Frame(2, 1.2f, "一个喷嚏，\n三本书的末页全飞了！", Sneeze()),
            Frame(3, -1, "观众不肯走，椅子不够坐。\n末页，你去追！", new Picture("Runners") { Texture = new Texture(Titles.Title), Place = Place.Fill(0, -40, 0, 0) }),
            Fan(),
            Parts.SmallButton("Skip", "跳过", Skin.Violet, Cartoon.At(m => m.SkipCommand), Place.At(1, 1, -36, -30, 180, 78)),
            new Label("Tap") { Text = "点一下，接着看", Size = 45, Place = Place.Bottom(66, 18), Components = [new Breathe { amount = 0.03f }] },
        ],
    };

    /// <summary>His small fan lies on the table, where nobody taps to go on.</summary>
    private static Button Fan() => new("Fan")
    {
        Click = Cartoon.At(m => m.SkipTutorialCommand), Place = Place.At(0, 0, 30, 18, 108, 108),
        Tilt = 12, Children = [new Picture("Icon") { Sprite = "Icon_WP_Fan" }],
    };

    /// <summary>
    /// A frame shows once Shown has reached its number and stays when later ones come; Shown starts
    /// at 1, so the first is there at once. Numbers 1, 2 and 3 give x = -610, 0 and 610 around the
    /// middle. A fourth frame would also need a higher pictureCount in the model, or the scene is
    /// left before it shows.
    /// </summary>
    private static Panel Frame(int number, float tilt, string text, params ReadOnlySpan<Widget> picture) => new($"Picture{number}")
    {
        Visible = Cartoon.At(m => m.Shown).As(shown => shown >= number),
        Tilt = tilt,
        Place = Place.At(0.5f, 1, (number - 2) * 610, -138, Width, 800),
        Components = [new SlideIn { from = new(0, 300), seconds = 0.4f }],
        Children =
        [
            new Panel("Paper") { Skin = Skin.Cream, Radius = 24 },
            new Panel("View") { Masks = true, Place = Place.Fill(21, 180, 21, 21), Children = [.. picture] },
            new Label("Text") { Text = text, Size = 42, Ink = Ink.Plain, Wraps = true, Place = Place.At(0.5f, 0, 0, 12, 500, 156) },
        ],
    };

    private static Widget[] Teller() =>
    [
        new Picture("Street") { Texture = new Texture(Streets.Hub) },
        new Picture("Book") { Sprite = "Icon_chapter_1", Place = Place.Center(330, 330, 0, -130) },
        new Picture("Fan") { Sprite = "Icon_WP_Fan", Place = Place.Center(390, 390, 20, 90), Tilt = 8, Components = [new Breathe { amount = 0.05f }] },
    ];

    /// <summary>
    /// The order of the children matters: the books follow the pages and so cover them, until
    /// Flying lifts the pages out from behind.
    /// </summary>
    private static Widget[] Sneeze() =>
    [
        new Picture("Night") { Color = Color.Hex("#5A2FA8") },
        new Picture("Rays") { Sprite = "Ui_Rays", Place = Place.Center(1300, 1300), Components = [new Breathe { amount = 0.06f, rate = 2 }] },
        new Panel("Pages") { Components = [new Animator { controller = Flying }], Children = [Sheet(1), Sheet(2), Sheet(3)] },
        .. Enumerable.Range(1, 3).Select(static volume => new Picture($"Book{volume}")
        {
            Sprite = $"Icon_chapter_{volume}", Place = Place.Center(210, 210, (volume - 2) * 168, -200),
        }),
        new Label("Sound")
        {
            Text = "阿嚏！", Size = 150, Ink = Ink.Gold, Tilt = 8, Place = Place.Center(540, 210, 0, 150),
            Components = [new Pop { onAppear = true, amount = 0.5f, seconds = 0.5f }],
        },
    ];

    /// <summary>
    /// The name ties a sheet to its track in Flying: volume 1 gives Page1, and a renamed sheet
    /// would stay where it is. The step of 168 is that of the books, so each page starts at the
    /// same x as its book.
    /// </summary>
    private static Panel Sheet(int volume) => new($"Page{volume}")
    {
        Skin = Skin.Paper, Radius = 8, Place = Place.Center(90, 120, (volume - 2) * 168, -180), Components = [new Group()],
        Children = [new Label("End") { Text = "终", Size = 66, Ink = Ink.Red }],
    };
}
