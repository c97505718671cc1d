using Tallowen.Engine.Art;

namespace Tallowen.Run.Bow;

/// <summary>Who comes to be shot, and the arrows for them.</summary>
public static class BowTargets
{
    private static readonly AnimatorController Runs = Make(Moves.Run, Moves.Jump, Moves.Bow), Flies = Make(CrowdMoves.Flap, CrowdMoves.Dive, CrowdMoves.Dive);

    /// <summary>催稿的: a clock for a head, and always late.</summary>
    public static readonly Template Chaser = new($"Enemy/{EnemyType.FpsEnemy}", static () =>
    {
        var body = Body(EnemyType.FpsEnemy, Extras.Deadline, Person.Bones, Runs, 1.15f, 0);
        return Finish(body, new FpsEnemy
        {
            aimHint = body.Find("Aim")!, raycaster = body.Find("Target")!, rushSpeed = -SpeedOf(EnemyType.FpsEnemy),
            targetSensor = EnemyParts.Sensor("Sight", body, Volume.Box(12, 4, 1), new(0, 2, -5)),
        });
    });

    /// <summary>退稿信: polite, and sharp at the edges.</summary>
    public static readonly Template Letter = new($"Enemy/{EnemyType.FpsFlyingEnemy}", static () =>
    {
        var body = Body(EnemyType.FpsFlyingEnemy, Extras.Rejection, Pets.Bones, Flies, 1.6f, 0.3f);
        return Finish(body, new FPSFlyingEnemy
        {
            aimHint = body.Find("Aim")!, raycaster = body.Find("Target")!, flyToPlayerSpeed = SpeedOf(EnemyType.FpsFlyingEnemy),
            feetSensor = EnemyParts.Sensor("Feet", body, Volume.Box(0.6f, 0.4f, 0.6f), Vector3.Zero, Tags.Ground), deadConfig = new() { duration = 0.4f },
        });
    });

    public static readonly Template Arrow = new("Bow/Arrow", static () =>
    {
        var model = new SceneObject("Model") { Layer = Layers.Bullets, Scale = new(2), Components = [new ModelRenderer { model = Weapons.ArrowShot }] };
        return new SceneObject("Arrow")
        {
            Layer = Layers.Bullets,
            Components =
            [
                new Body(), new Collider { shape = Volume.Sphere(0.25f), isTrigger = true }, new ShotTail { length = 3.5f, width = 0.2f },
                new Arrow { modelPoint = model, targetTags = [Tags.Enemy], hitFx = GameEffects.ShotHit, damage = new() { damagePoint = 1 } },
            ],
            Children = [model],
        };
    });

    /// <summary>Only roads with a bow episode have them ready.</summary>
    public static EnemyKind[] Kinds => [new(EnemyType.FpsEnemy, Chaser, 12), new(EnemyType.FpsFlyingEnemy, Letter, 8)];

    private static float SpeedOf(EnemyType type) => MathF.Abs(EnemyFigures.Of(type).MoveSpeed);

    /// <summary>He comes, attacks at a cue, and ends at another.</summary>
    private static AnimatorController Make(Clip comes, Clip attack, Clip end) => new(
        new AnimatorLayer("Legs", new AnimatorState("Come", comes)),
        new AnimatorLayer("Body", new(EnemyMoves.Null), new("Attack", attack), new("Die", end))
            .On("Attack", "Attack", fade: 0.05f).On("Die", "Die", fade: 0.05f));

    private static SceneObject Body(EnemyType type, Model model, Rig bones, AnimatorController moves, float size, float height)
    {
        var figure = EnemyParts.Figure(model, moves, new(size), bones);
        figure.Position = new(0, height, 0);
        var body = new SceneObject(type.ToString())
        {
            Tag = Tags.Enemy,
            Layer = Layers.Enemy,
            Components = [new CapsuleMover { center = new(0, 0.95f, 0), height = 1.8f, radius = 0.5f }],
            Children =
            [
                figure,

                // Arrows meet him in the air too.
                new("Hurt")
                {
                    Tag = Tags.Enemy, Layer = Layers.Enemy,
                    Components = [new Collider { shape = Volume.Sphere(0.7f), center = new(0, 1, 0), isTrigger = true }],
                },
                Sign("Aim", FightPictures.Aim, 2.4f),
                Sign("Ring", EffectPictures.Ring, 3),
            ],
        };
        var target = new SceneObject("Target") { Layer = Layers.Sensors, Position = new(0, 1, 0) };
        target.Add(new Collider { shape = Volume.Sphere(0.6f), isTrigger = true });
        target.Add(new FpsRaycaster { owner = body });
        body.Hang(target);
        return body;
    }

    private static SceneObject Sign(string name, Painting picture, float size) => new(name)
    {
        Layer = Layers.Enemy, Position = new(0, 1.1f, -0.6f),
        Components = [new SpriteRenderer { sprite = Sprite.Named(picture.Name), size = new(size), facesCamera = true, sorting = 4 }],
    };

    private static SceneObject Finish(SceneObject body, BowEnemy enemy)
    {
        var ring = body.Find("Ring")!.Get<SpriteRenderer>()!;
        (ring.tint, ring.Enabled) = (Color.Hex(FightPictures.Danger), false);
        enemy.aimFx = [enemy.aimHint.Get<SpriteRenderer>()!];
        body.Add(enemy);
        body.Add(new ClosingRing { enemy = enemy, ring = ring });
        body.Add(new EnemyLook { figure = body.Find("Figure")!, alert = EnemyParts.Alert(body, new(1.1f, 2, -0.3f)), isThrownBack = false });
        return body;
    }
}
