using Tallowen.Engine.Art;

namespace Tallowen.Run.Combat.Enemies.Kinds;

/// <summary>What enemies are built of.</summary>
public static class EnemyParts
{
    /// <summary>Half as fine as heroes: they are small, and there are many.</summary>
    private const float Detail = 0.5f;

    private static readonly Color Bar = Color.Hex("#FF5A8A"), Plate = Color.Hex("#3B2463");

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
                Children = [new("Skin") { Layer = Layers.Enemy, Components = [new SkinnedPart { model = model, rig = bones ?? Extras.Bean, detail = bones is null ? Detail : Model.RunDetail }] }],
            },
        ],
    };

    /// <summary>Notices the runner; the place is seen from the enemy, who looks towards -z.</summary>
    public static SensorController Sensor(string name, SceneObject parent, Volume shape, Vector3 center, string tag = Tags.Player)
    {
        var sensor = new SensorController { targetTags = [tag] };
        parent.Hang(new SceneObject(name) { Layer = Layers.Zones, Components = [new Collider { shape = shape, center = center, isTrigger = true }, sensor, new SensorEnterHandler()] });
        return sensor;
    }

    /// <summary>Hurts the runner who touches it.</summary>
    public static AttackBox Blow(string name, SceneObject parent, Volume shape, Vector3 center, float hearts, GenericAttackType type = GenericAttackType.EnemyCollideAttack)
    {
        var box = new AttackBox { targetTags = [Tags.Player], effectOnce = true, damage = new() { damagePoint = hearts, attackType = type, sender = parent } };
        parent.Hang(new SceneObject(name) { Active = false, Layer = Layers.Enemy, Components = [new Collider { shape = shape, center = center, isTrigger = true }, box] });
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
                new("Plate") { Components = [new SpriteRenderer { sprite = Sprite.Named(FightPictures.Plate.Name), size = new(wide, tall), tint = Plate, facesCamera = true, sorting = 3 }] },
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
        Active = false, Position = at, Components = [new SpriteRenderer { sprite = Sprite.Named(FightPictures.Alert.Name), size = new(0.95f), facesCamera = true, sorting = 6 }],
    });

    public static RoadMark Lane(SceneObject parent, Painting painting, MeshData mesh, int order = 0) => parent.Hang(RoadMark.Build(painting, mesh, order)).Get<RoadMark>()!;
}
