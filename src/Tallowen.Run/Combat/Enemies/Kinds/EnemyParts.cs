using Tallowen.Engine.Art;
using static Tallowen.Run.Combat.Enemies.AttackEnemy;

namespace Tallowen.Run.Combat.Enemies.Kinds;

/// <summary>What enemies are built of.</summary>
public static class EnemyParts
{
    /// <summary>Half as fine as heroes: they are small, and there are many.</summary>
    private const float Detail = 0.5f;

    /// <summary>Who slides into an extra is below his broom, and hits him.</summary>
    public const float AboveSliders = 0.85f;

    private static readonly Color Bar = Color.Hex("#FF5A8A"), Plate = Color.Hex("#3B2463");

    /// <summary>How a kind of enemy is made, under the name of his type.</summary>
    public static Template Make(EnemyType type, Func<SceneObject> build) => new($"Enemy/{type}", build);

    /// <summary>Somebody who stands on the road, with his figure and its movements.</summary>
    public static SceneObject Body(EnemyType type, Model model, AnimatorController moves, Vector3 stature) => new(type.ToString())
    {
        Tag = Tags.Enemy,
        Layer = Layers.Enemy,
        Components = [new CapsuleMover { center = new(0, 0.75f, 0), height = 1.5f, radius = 0.45f }],
        Children = [Figure(model, moves, stature), FootShadow.Build(1.1f * stature.X)],
    };

    /// <summary>What he does on sight, what his blow hits, and what he bears by the content.</summary>
    /// <param name="body">Has its figure already.</param>
    /// <param name="type">Whose figures of the content he takes.</param>
    /// <param name="kind">How he fights.</param>
    /// <param name="blow">The volume of his attack, and its middle.</param>
    /// <param name="at">See <paramref name="blow"/>.</param>
    /// <param name="touches">Hurts also who runs into him.</param>
    public static AttackEnemy Fighter(SceneObject body, EnemyType type, AttackType kind, Volume blow, Vector3 at, bool touches = true)
    {
        var figures = EnemyFigures.Of(type);
        var way = new LaneLocomotion { ignoreDirection = true, switchDuration = 0.36f };
        body.Hang(new SceneObject("Locomotion") { Components = [way] });
        var box = Blow("Blow", body, blow, at, figures.Damage);

        // Invincible for less than the time between a shot and the slide behind it, or every second slide would go through him.
        var fighter = new AttackEnemy
        {
            locomotion = way, attackBox = box, attackType = kind, enemyType = type,
            invincibleTime = 0.3f, moveSpeed = MathF.Abs(figures.MoveSpeed), hitFx = GameEffects.Hit,
            closeAttackBox = touches ? Blow("Touch", body, Volume.Box(0.9f, 0.6f, 0.7f), new(0, AboveSliders + 0.3f, 0), figures.Damage) : null,
            deathConfig = new() { duration = 0.8f },
        };

        // The others stand, or leap over what is in their way.
        if (kind is AttackType.Normal or AttackType.Boost or AttackType.Escape)
            fighter.obstacleSensor = Sensor("Wall", body, Volume.Box(2 * body.Get<CapsuleMover>()!.radius, 1, 0.8f), new(0, 0.8f, 0), Tags.Block);
        body.Add(fighter);
        return fighter;
    }

    /// <summary>What all fighters have in the end: the bar over the head, the signs before a blow and the coins that they lose.</summary>
    /// <param name="body">Has all other parts.</param>
    /// <param name="fighter">Of <see cref="Fighter"/>.</param>
    /// <param name="alert">Where the sign beside his head is; null: none.</param>
    /// <param name="mark">On the road where the blow will land.</param>
    /// <param name="infoHeight">Of the bar.</param>
    /// <param name="isRolling">Shows the mark as long as he moves, with a whirl.</param>
    public static SceneObject Finish(SceneObject body, AttackEnemy fighter, Vector3? alert, RoadMark? mark, float infoHeight = 2, bool isRolling = false)
    {
        fighter.enemyInfo = Info(body, infoHeight);
        var look = new EnemyLook
        {
            figure = body.Find("Figure")!, mark = mark, marksWhileMoving = isRolling, isThrownBack = fighter.knockOutController is null,
        };
        if (alert is { } at) look.alert = Alert(body, at);
        if (isRolling) look.wake = Whirl(body, infoHeight);
        body.Add(look);
        body.Add(new DropController { drops = [new(TossedCoin.Template, EnemyFigures.Of(fighter.enemyType).Coins)] });
        return body;
    }

    /// <summary>The figure of somebody with the bones of an extra.</summary>
    /// <param name="model">Looks at the runner.</param>
    /// <param name="moves">See <see cref="EnemyMoves"/>.</param>
    /// <param name="stature">Each kind has a build of its own.</param>
    /// <param name="bones">Those of an extra unless others are given.</param>
    public static SceneObject Figure(Model model, AnimatorController moves, Vector3 stature, Rig? bones = null) => new("Figure")
    {
        Layer = Layers.Enemy,
        Scale = stature,
        Children =
        [
            new("Model")
            {
                Layer = Layers.Enemy,
                Angles = new(0, 180, 0),
                Components = [new Skeleton { rig = bones ?? Extras.Bean }, new Animator { controller = moves }, new AnimatorStateController()],
                Children = [new("Skin")
                {
                    Layer = Layers.Enemy,
                    Components = [new SkinnedPart { model = model, rig = bones ?? Extras.Bean, detail = bones is null ? Detail : Model.RunDetail }],
                }],
            },
        ],
    };

    /// <summary>Notices the runner; the place is seen from the enemy, who looks towards -z.</summary>
    public static SensorController Sensor(string name, SceneObject parent, Volume shape, Vector3 center, string tag = Tags.Player)
    {
        var sensor = new SensorController { targetTags = [tag] };
        parent.Hang(new SceneObject(name)
        {
            Layer = Layers.Zones, Components = [new Collider { shape = shape, center = center, isTrigger = true }, sensor, new SensorEnterHandler()],
        });
        return sensor;
    }

    /// <summary>Hurts the runner who touches it.</summary>
    public static AttackBox Blow(
        string name, SceneObject parent, Volume shape, Vector3 center, float hearts, GenericAttackType type = GenericAttackType.EnemyCollideAttack)
    {
        var box = new AttackBox { targetTags = [Tags.Player], effectOnce = true, damage = new() { damagePoint = hearts, attackType = type, sender = parent } };
        parent.Hang(new SceneObject(name)
        {
            Active = false, Layer = Layers.Enemy, Components = [new Collider { shape = shape, center = center, isTrigger = true }, box],
        });
        return box;
    }

    /// <summary>A number over a bar, hidden until he is hit.</summary>
    public static EnemyInfoItem Info(SceneObject parent, float height)
    {
        const float wide = 1.3f, tall = 0.17f;
        var fill = new SlicedMesh { maxWidth = wide - 0.08f, Height = tall - 0.06f, Border = 0.05f };
        var number = new WorldText { size = 0.62f, sorting = 5 };
        SceneObject root = new("Root")
        {
            Children =
            [
                new("Plate")
                {
                    Components = [new SpriteRenderer
                    {
                        sprite = Sprite.Named(FightPictures.Plate.Name), size = new(wide, tall), tint = Plate, facesCamera = true, sorting = 3,
                    }],
                },
                new("Fill")
                {
                    Position = new((0.08f - wide) / 2, (0.06f - tall) / 2, -0.05f),
                    Components = [new MeshRenderer { surface = Surface.Effect, sorting = 4, materials = [new Material("Life") { Color = Bar }] }, fill],
                },
                new("Number") { Position = new(0, 0.4f, 0), Components = [number] },
            ],
        };
        var info = new EnemyInfoItem { root = root, number = number, fillImage = fill };
        parent.Hang(new SceneObject("Info") { Active = false, Position = new(0, height, -0.4f), Components = [info], Children = [root] });
        return info;
    }

    /// <summary>Beside his head, never above it: high things leave the picture.</summary>
    public static SceneObject Alert(SceneObject parent, Vector3 at) => parent.Hang(new SceneObject("Alert")
    {
        Active = false, Position = at,
        Components = [new SpriteRenderer { sprite = Sprite.Named(FightPictures.Alert.Name), size = new(0.95f), facesCamera = true, sorting = 6 }],
    });

    public static RoadMark Lane(SceneObject parent, Painting painting, MeshData mesh, int order = 0) =>
        parent.Hang(RoadMark.Build(painting, mesh, order)).Get<RoadMark>()!;

    private static SceneObject Whirl(SceneObject parent, float height) => parent.Hang(new SceneObject("Whirl")
    {
        Active = false, Position = new(0, height * 0.45f, -0.4f * height),
        Components =
        [
            new Rotator { rotateSpeed = new(0, 0, 900) },
            new SpriteRenderer { sprite = Sprite.Named(FightPictures.Whirl.Name), size = new(height * 1.2f), sorting = 2 },
        ],
    });
}
