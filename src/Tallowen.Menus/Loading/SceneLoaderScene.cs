using Tallowen.Engine.Art;

namespace Tallowen.Menus.Loading;

/// <summary>A postcard on the table of the teahouse and a slip with advice, while the next scene is made.</summary>
public sealed class SceneLoaderScene : SceneDefinition
{
    public const string SceneName = SceneLoaderManager.LoaderScene;

    private const float BarShare = 0.12f;

    private static readonly Source<SceneLoader> Loader = new(nameof(SceneLoader));

    public static readonly Painting[] Pictures =
    [
        new("Ui_TableTop", 1280, 720, PaintTable),
        new("Ui_CardPaper", 1290, 750, static brush => brush.Box(16, 26, 1258, 712, 14, "#1E105080")
            .Box(12, 12, 1262, 714, 14, "#E8D8B8").Box(10, 8, 1266, 714, 14, "#FFFBF0")),
    ];

    public override string Name => SceneName;

    public override bool LeadsOn => true;

    public override float ShareBefore => BarShare;

    public override IEnumerable<SceneObject> Build()
    {
        yield return new("Loader") { Components = [new SceneLoader()] };
        yield return new("Canvas") { Components = [new Canvas()], Children = [Page().Build()] };
    }

    private static Picture Page() => new("Table")
    {
        Sprite = "Ui_TableTop",
        KeepsAspect = false,
        Children =
        [
            new Panel("Card")
            {
                Place = Place.At(0.5f, 1, 0, -18, 1290, 750),
                Tilt = -1.6f,
                Children =
                [
                    new Picture("Paper") { Sprite = "Ui_CardPaper" },
                    new Picture("View") { Sprite = Loader.At(m => m.Postcard), Place = Place.Fill(38, 54, 42, 34), KeepsAspect = false },
                    new Picture("Postmark") { Sprite = "Ui_Postmark", Tilt = 12, Place = Place.At(1, 1, -60, -30, 190, 190) },
                ],
            },
            new Picture("Slip")
            {
                Sprite = "Ui_Slip",
                KeepsAspect = false,
                Place = Place.At(0.5f, 0, 0, 170, 1170, 150),
                Children =
                [
                    Parts.Stamp("且听", Place.At(0, 0.5f, 30, 6, 150, 100), tilt: -6),
                    new Label("Tip") { Text = Loader.At(m => m.TipsText), Size = 48, Ink = Ink.Plain, Place = Place.Fill(195, 12, 40, 4) },
                ],
            },

            // Nobody rides here yet: he would stay in the picture that the window goes on with.
            LoadingBar.Of(Loader.At(m => m.Progress), BarShare, hasRider: false),
        ],
    };

    private static void PaintTable(Brush brush)
    {
        brush.Box(0, 0, 1280, 720, 0, "#3E2470");
        for (var i = 0; i < 7; i++)
        {
            brush.Box(0, i * 108, 1280, 103, 8, i % 2 == 0 ? "#5A379C" : "#523090");
            var y = i * 108;
            brush.Line($"M0 {y + 40} Q500 {y + 18} 1280 {y + 54} M0 {y + 74} Q700 {y + 90} 1280 {y + 70}", "#3E247060", 4);
        }

        brush.Glow(640, 260, 760, "#FFB87A70").Box(0, 0, 1280, 720, 0, "#1E105000", "#1E105090");
    }
}
