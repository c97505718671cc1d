/*
 * Builds the templates of five timed attack skills in code. Each public field hands Hero a skill
 * type, a follow mode, a length of 3 seconds and a function that makes the look. Hero sets that
 * look beside an attack volume and a longer sweep volume, and ties the three to one
 * ContinousAttackSkill. The looks are put together from Spinning, Shower and RoadCircle.Build,
 * with components that move whole arrays of children. Static fields are set in the order in which
 * they are written, so the clips have to stand above the controllers that use them.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Run.Skills;

/// <content>The skills of the five heroes, with all that is seen of them.</content>
public static partial class SkillTemplates
{
    /// <summary>
    /// Six digits without alpha, because the umbrella trails append their own: Mint + "B0" gives
    /// "#7CFFE0B0". Alpha added here would spoil those strings.
    /// </summary>
    private const string Mint = "#7CFFE0";
    private const string Circle = "Fx_Ring";

    private static readonly string[] Targets = [Tags.Enemy, Tags.FlyingEnemy, Tags.Block];

    private static readonly Clip Grow = new("""
        0.35 once
        . size 0:-.98 .6:.12 1:0
        """);

    private static readonly AnimatorController Popping = new(new AnimatorLayer("Spike", new AnimatorState("Up", Grow)));

    /// <summary>
    /// Begins at 0, where Grow ends, and ends at -.98, where Grow begins, so the size does not jump
    /// between the two. Its 0.4 seconds equal fxDisableTime in Hero, so change both together.
    /// </summary>
    private static readonly Clip Shrink = new("""
        0.4 once
        . size 0:0 .25:.1 1:-.98
        """);

    /// <summary>
    /// "Null" has no clip, so the size is left alone until one of the two triggers fires. They are
    /// matched by name: renaming one means renaming it where it is set as well.
    /// </summary>
    private static readonly AnimatorController Coming = new(new AnimatorLayer("Look", new("Null"), new("Start", Grow), new("End", Shrink))
        .On("StartSkill", "Start").On("EndSkill", "End"));

    /// <summary>Tea-scented: it whirls ahead of him and takes all along.</summary>
    public static readonly Template Tornado = Hero(SkillType.TornadoSkill, ContinousAttackSkill.FollowType.FollowZAxis, seconds: 3, static () =>
    [
        Spinning(SkillThings.Tornado, new(0, 0, 6.6f), 1.45f, 720),
        RoadCircle.Build(Circle, new(0, 0, 6.6f), 3.6f, Mint, 0),
        RoadCircle.Build(Circle, new(0, 0, 6.6f), 2.5f, "#FFFFFF", 1),
        Shower("Leaves", new(0, 2, 6.4f), new()
        {
            sprite = Sprite.Named(EffectPictures.Leaf.Name), rate = 26, life = new(0.5f, 0.9f),
            speed = new(1, 3), reach = new(1.8f, 1.8f, 0.8f), size = new(0.22f, 0.4f), spin = 300,
            startColor = Color.Hex("#A6E05A"), endColor = Color.Hex("#3E8E6A00"), most = 28,
        }),
        Shower("Dust", new(0, 0.2f, 6), new()
        {
            sprite = Sprite.Named(EffectPictures.Puff.Name), rate = 20, life = new(0.4f, 0.7f), speed = new(1, 2.4f),
            spread = 85, reach = new(1.4f, 0.05f, 0.6f), size = new(0.4f, 0.8f), endSize = 1.6f,
            startColor = Color.Hex("#FFF4E4C8"), endColor = Color.Hex("#FFF4E400"), most = 16,
        }),
    ]);

    /// <summary>The whole quiver at once, as umbrellas.</summary>
    public static readonly Template Arrows = Hero(SkillType.ArrowstormSkill, ContinousAttackSkill.FollowType.FollowZAxis, seconds: 3, static () =>
    {
        // Made into an array at once because the objects are used twice, as children and as what
        // UmbrellaRain works on. A lazy query would build a second set for the second use.
        SceneObject[] umbrellas = [.. Enumerable.Range(0, 9).Select(static i => new SceneObject("Umbrella")
        {
            Angles = new(-128, 0, 0),
            Scale = new(1.5f),
            Components = [new ModelRenderer { model = SkillThings.Umbrella }],
            Children =
            [
                new SceneObject("Tail")
                {
                    Components =
                    [
                        new Trail { life = 0.22f, startWidth = 0.34f, startColor = Color.Hex(Mint + "B0"), endColor = Color.Hex(Mint + "00") },
                    ],
                },
            ],
        })];
        // One spot for each umbrella, at the same index, so both arrays keep the same length and
        // order when the count of nine changes.
        SceneObject[] spots = [.. umbrellas.Select(static (_, i) => RoadCircle.Build(Circle, default, 1.1f, Mint, i))];
        return [new SceneObject("Rain") { Components = [new UmbrellaRain { umbrellas = umbrellas, spots = spots }], Children = [.. umbrellas, .. spots] }];
    });

    /// <summary>The furnace finds its own way.</summary>
    public static readonly Template Fire = Hero(SkillType.FirestormSkill, ContinousAttackSkill.FollowType.FollowZAxis, seconds: 3, static () =>
    {
        // Steps of 67 degrees do not come round to the same heading within 24 pillars: the sixth
        // stands at 335, the seventh at 402, which is 42. Neighbours thus look unlike, though they
        // share one model.
        SceneObject[] pillars = [.. Enumerable.Range(0, 24).Select(static i => new SceneObject("Pillar")
        {
            Angles = new(0, i * 67, 0),
            Components = [new ModelRenderer { model = SkillThings.Fire }],
        })];
        return
        [
            new SceneObject("Fire") { Components = [new FireRows { pillars = pillars }], Children = pillars },
            RoadCircle.Build(Circle, new(0, 0, 2.6f), 2.6f, Mint, 0),
            Shower("Sparks", new(0, 1, 9), new()
            {
                sprite = Sprite.Named(EffectPictures.Spark.Name), rate = 40, life = new(0.5f, 0.9f),
                speed = new(2, 5), spread = 50, reach = new(3, 0.5f, 5), size = new(0.12f, 0.3f), adds = true,
                startColor = Color.Hex("#FFE98A"), endColor = Color.Hex("#FF5A2E00"), most = 40,
            }),
        ];
    });

    /// <summary>One breath, one note.</summary>
    public static readonly Template Music = Hero(SkillType.MusicSkill, ContinousAttackSkill.FollowType.FollowBoth, seconds: 3, static () =>
    {
        // Even indexes are mint and odd ones yellow, so five rings give three of the first and two
        // of the second.
        SceneObject[] flat = [.. Enumerable.Range(0, 5).Select(static i => RoadCircle.Build(Circle, new(0, 0, 3.2f), 1, i % 2 == 0 ? Mint : "#FFE66E", i))];
        SceneObject[] upright = [.. Enumerable.Range(0, 2).Select(static _ => new SceneObject("Ring")
        {
            Position = new(0, 1.3f, 1),
            Angles = new(80, 0, 0),
            Components = [new ModelRenderer { model = SkillThings.Ring, castsShadow = false }],
        })];
        // Each SpreadingRings gets the same array as its owner's children, so it moves the very
        // rings that hang below it. The two groups need separate components, since size, way and
        // isUpright hold for a whole group.
        return
        [
            new SceneObject("Flat") { Components = [new SpreadingRings { rings = flat, size = new(1.6f, 10.5f), way = 4.5f }], Children = flat },
            new SceneObject("Upright")
            {
                Components = [new SpreadingRings { rings = upright, seconds = 0.7f, size = new(0.4f, 1.1f), way = 3.4f, isUpright = true }],
                Children = upright,
            },
            Shower("Notes", new(0, 1.4f, 4), new()
            {
                sprite = Sprite.Named(EffectPictures.Note.Name), rate = 14, life = new(0.6f, 1),
                speed = new(1, 2.5f), spread = 60, reach = new(2.4f, 0.6f, 3), size = new(0.5f, 0.9f), spin = 40,
                startColor = Color.Hex(Mint), endColor = Color.Hex("#FFE66E00"), most = 16,
            }),
        ];
    });

    /// <summary>A joke so cold that nobody moves.</summary>
    public static readonly Template Ice = Hero(SkillType.IceSkill, ContinousAttackSkill.FollowType.FollowZAxis, seconds: 3, static () =>
    [
        RoadCircle.Build("Fx_Glow", new(0, 0, 8), 6.5f, "#D8F8FFC0", 0),
        RoadCircle.Build(Circle, new(0, 0, 6), 4.2f, "#BFF6FF", 1),
        RoadCircle.Build(Circle, new(0, 0, 6), 3.4f, "#FFFFFF", 2),
        new("Sound") { Position = new(0, 3.3f, 8.6f), Components = [new WorldText { text = "唧。", size = 0.8f, outline = Color.Hex("#3B2463"), sorting = 5 }] },
        Shower("Snow", new(0, 2, 6), new()
        {
            sprite = Sprite.Named(EffectPictures.Spark.Name), rate = 30, life = new(0.6f, 1.1f),
            speed = new(0.2f, 0.8f), reach = new(3.6f, 1.4f, 3), size = new(0.1f, 0.24f),
            startColor = Color.White, endColor = Color.Hex("#BFF0FF00"), most = 32,
        }),
    ]);

    /// <summary>A hero's skill: a volume over all lanes ahead of the runner, and its look.</summary>
    private static Template Hero(
        SkillType type, ContinousAttackSkill.FollowType follow, float seconds, Func<SceneObject[]> look) => new(SkillManager.SkillPrefabPath + type, () =>
    {
        // Starts inactive. With most at 0 its own ParticleEffect adds no particles; it is there to
        // be handed on as skillFx, next to the Animator that sizes the whole look, while the
        // children do the showing.
        var seen = new SceneObject("Look")
        {
            Active = false,
            Components = [new ParticleEffect { loop = true, most = 0 }, new Animator { controller = Coming }],
            Children = look(),
        };
        // With sizes as full lengths and the centre in the middle, this reaches from 0.5 to 13.5
        // ahead and 4.2 to either side. The sweep also begins at 0.5 but ends at 22.5, so moving
        // one centre or length alone shifts how they line up.
        var attack = Volume("Attack", new(8.4f, 6, 13), new(0, 2.5f, 7));

        // As far as he runs in a second, also towards something that rolls.
        var sweep = Volume("Sweep", new(8.4f, 6, 22), new(0, 2.5f, 11.5f), new RoadSweep());
        return new SceneObject(type.ToString())
        {
            Components =
            [
                new ContinousAttackSkill
                {
                    // The skill points at components inside its own children, so the volumes and
                    // the look have to be built before it. Get<AttackBox> finds one because
                    // "Attack" was made without a component of its own.
                    skillName = type.ToString(), attackBox = attack.Get<AttackBox>()!, sweep = sweep.Get<RoadSweep>(),
                    skillFx = seen.Get<ParticleEffect>(), fxAnimator = seen.Get<Animator>(), followType = follow,
                    skillDuration = seconds, prepareDuration = SkillCutIn.Seconds, fxDisableTime = 0.4f, animationName = Poses.Cast,
                },
            ],
            Children = [sweep, attack, seen],
        };
    });

    /// <summary>
    /// Makes an inactive trigger box on the player's layer. Without does it gets an AttackBox that
    /// strikes the Targets tags as a player skill; a given component takes that place, so the sweep
    /// has no AttackBox. The collision type is written with its namespace because this method's
    /// name hides it.
    /// </summary>
    private static SceneObject Volume(string name, Vector3 size, Vector3 center, Component? does = null) => new(name)
    {
        Active = false,
        Layer = Layers.Player,
        Components =
        [
            new Collider { shape = Engine.Collisions.Volume.Box(size.X, size.Y, size.Z), center = center, isTrigger = true },
            does ?? new AttackBox { targetTags = Targets, damage = new() { attackType = GenericAttackType.PlayerSkill } },
        ],
    };

    private static SceneObject Spinning(Model model, Vector3 at, float size, float degrees) => new("Spinning")
    {
        Position = at,
        Scale = new(size),
        Components = [new ModelRenderer { model = model }, new Rotator { rotateSpeed = new(0, degrees, 0) }],
    };

    /// <summary>
    /// Changes the effect it is given, so each call needs a fresh one: passing the same effect
    /// twice would double its alpha twice.
    /// </summary>
    private static SceneObject Shower(string name, Vector3 at, ParticleEffect effect)
    {
        // Set here for each shower, so the callers leave it out.
        effect.loop = true;

        // Twice full: it stays solid for half its life before it fades.
        effect.startColor = effect.startColor with { A = effect.startColor.A * 2 };
        return new(name) { Position = at, Components = [effect] };
    }
}
