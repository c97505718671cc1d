namespace Tallowen.Menus.TimeBoxes;

/// <summary>Builds a chest for each kind of box: it fidgets until somebody opens it.</summary>
public sealed class ChestSet : IMenuPart
{
    private const string Lid = "Lid", Closed = "Closed", Starting = "Start", Clicked = "Click", Opened = "Opened", Hidden = "Hidden", Popping = "Pop";

    private static readonly AnimatorController Chest = new(new AnimatorLayer(
        "Chest",
        new(Closed, new("2.6 loop\n. z 0:0 .62:0 .68:-4 .74:4 .8:-3 .86:0 | size 0:0 .3:.02 .6:0", "ChestClosed")),
        new(Starting, new("0.65 once\n. size 0:0 .35:-.12 .55:.1 .8:-.02 1:0 | py 0:0 .4:0 .6:.12 .8:0\nLid x 0:0 .4:0 .62:-128 .8:-104 1:-112", "ChestStart"))
        {
            Tag = Starting,
        },
        new(Clicked, new("0.4 once\n. size 0:0 .35:-.1 .6:.07 1:0 | py 0:0 .35:0 .6:.08 1:0\nLid x 0:-112 .35:-84 .65:-124 1:-112", "ChestClick"))
        {
            Tag = Clicked,
        },
        new(Opened, new("2 loop\nLid x 0:-112 .5:-109", "ChestOpened")) { Tag = "Idle" })
        .On(Clicked, Starting, Closed).On(Clicked, Clicked, Opened).AtEnd(Starting, Opened).AtEnd(Clicked, Opened));

    private static readonly AnimatorController Light = new(new AnimatorLayer(
        "Light",
        new(Hidden, new("0 once\n. size 0:-1", "LightHidden")),
        new(Popping, new("0.45 once\n. size 0:-.9 .4:0 .75:.1 1:-1 | py 0:0 .7:.85 1:.95 | y 0:0 1:180", "LightPop")) { Tag = Popping })
        .On("Show", Popping).On("Reset", Hidden));

    public int Order => -10;

    public IEnumerable<SceneObject> Build()
    {
        (TimeGachaboxType Type, string Name)[] kinds =
        [
            (TimeGachaboxType.FreeGachabox, "Free"), (TimeGachaboxType.CollectGachabox, "Wood"),
            (TimeGachaboxType.PurchaseGachaboxA, "Gold"), (TimeGachaboxType.PurchaseGachaboxB, "Diamond"),
        ];
        SceneObject[] chests = [.. kinds.Select(static kind => ChestOf(kind.Name))];
        yield return new SceneObject("Chests")
        {
            Layer = Layers.Stage,
            Position = ShowcaseSet.Place,
            Components = [new ChestGroup
            {
                chests = kinds.Zip(chests).ToDictionary(static pair => pair.First.Type, static pair => pair.Second.Get<TimeGachaboxController>()!),
            }],
            Children = chests,
        };
    }

    /// <param name="kind">Free, Wood, Gold or Diamond.</param>
    internal static SceneObject ChestOf(string kind)
    {
        Animator chest = new() { controller = Chest }, light = new() { controller = Light };
        AnimatorStateController watcher = new(), lightWatcher = new();
        var start = Sparks("#FFF3A8", 26, 0, false);
        var click = Sparks("#FFD25E", 14, 0, false);
        var idle = Sparks("#FFE9B0", 0, 3, true);
        var openIdle = Sparks("#FFF6C0", 0, 12, true);
        var body = new SceneObject("Chest")
        {
            Layer = Layers.Stage,
            Components = [new ModelRenderer { model = Engine.Art.Model.Named($"Chest_{kind}_Body"), detail = 1 }, chest, watcher],
            Children = [new SceneObject(Lid)
            {
                Layer = Layers.Stage, Position = Chests.Hinge,
                Components = [new ModelRenderer { model = Engine.Art.Model.Named($"Chest_{kind}_Lid"), detail = 1 }],
            }],
        };
        return new SceneObject(kind)
        {
            Active = false,
            Layer = Layers.Stage,
            Position = new(0, 0.5f, 0),
            Angles = new(0, 192, 0),
            Scale = new(1.35f),
            Components =
            [
                new TimeGachaboxController
                {
                    stateController = watcher, rewardStateController = lightWatcher, itemAnimator = chest, rewardAnimator = light,
                    startOpenFx = start, clickOpenFx = click, idleFx = idle, openIdleFx = openIdle,
                },
            ],
            Children =
            [
                body,
                new SceneObject("Light")
                {
                    Layer = Layers.Stage, Position = new(0, 0.1f, 0),
                    Components = [new ModelRenderer { model = Chests.Spark, detail = 1 }, light, lightWatcher],
                },
                .. new[] { start, click, idle, openIdle }.Select(static effect => new SceneObject("Sparks")
                {
                    Layer = Layers.Stage, Position = new(0, 0.1f, 0), Angles = new(-90, 0, 0), Components = [effect],
                }),
            ],
        };
    }

    private static ParticleEffect Sparks(string color, int burst, float rate, bool loops) => new()
    {
        playOnActivate = false, loop = loops, duration = 0.5f, burst = burst, rate = rate, life = new(0.5f, 1),
        speed = new(0.8f, 2.6f), spread = 35, reach = new(0.35f, 0.2f, 0.05f), size = new(0.08f, 0.24f),
        endSize = 0.2f, most = 40, adds = true, sprite = Sprite.Named(EffectPictures.Star.Name),
        startColor = Color.Hex(color), endColor = Color.Hex(color + "00"),
    };
}
