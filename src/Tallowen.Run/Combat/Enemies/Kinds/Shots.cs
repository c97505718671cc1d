using Tallowen.Engine.Art;

namespace Tallowen.Run.Combat.Enemies.Kinds;

/// <summary>What enemies throw, always in a red ring with a red tail.</summary>
public static class Shots
{
    internal static readonly Material Light = new("Limelight") { Adds = true };

    private const float Speed = -9;

    public static readonly Template Cabbage = Make(nameof(Cabbage), Extras.Cabbage, 1.7f, new(300, 0, 120));
    public static readonly Template StoolLeg = Make(nameof(StoolLeg), Extras.StoolLeg, 2.2f, new(0, 0, 700));

    /// <summary>Thrown after the runner by the cart that hunts him.</summary>
    public static readonly Template Leftover = new($"Enemy/{nameof(Leftover)}", static () =>
    {
        var way = new LaneLocomotion { ignoreDirection = true };
        var hit = new AttackBox
        {
            targetTags = [Tags.Player], effectOnce = true, damage = new() { damagePoint = 1, attackType = GenericAttackType.EnemyBombAttack },
        };
        var bullet = new SceneObject(nameof(Leftover))
        {
            Layer = Layers.Bullets,
            Components = [new Body(), new Collider { shape = Volume.Sphere(0.38f), isTrigger = true }, hit, way, Tail()],
            Children = [Shown(Extras.Cabbage, 2, new(-300, 0, 120)), Ring()],
        };
        bullet.Add(new BackAttackBullet
        {
            locomotion = way, attackBox = hit, velocity = 21, lifeTime = 2, startHeight = 2.4f, minHeight = 0.8f, downDuration = 0.7f, fx = GameEffects.Hit,
            mark = EnemyParts.Lane(bullet, FightPictures.Lane5, RoadMark.Strip(2.1f, 0.6f, 9.4f, fromBehind: true)),
        });
        return bullet;
    });

    private static Template Make(string name, Model model, float size, Vector3 spin) => new($"Enemy/{name}", () =>
    {
        var way = new LaneLocomotion { ignoreDirection = true };
        return new SceneObject(name)
        {
            Layer = Layers.Bullets,
            Components =
            [
                new Body(), new Collider { shape = Volume.Sphere(0.38f), center = new(0, 0.75f, 0), isTrigger = true }, way,
                new ElasticBullet
                {
                    tags = [Tags.Player], locomotion = way, moveSpeed = Speed, maxSpeed = Speed, minHeight = -1, lifeTime = 2.6f, bombFx = GameEffects.Hit,
                    damage = new() { damagePoint = 1, attackType = GenericAttackType.EnemyBombAttack },
                },
            ],
            Children = [new("Flight")
            {
                Position = new(0, 0.75f, 0), Layer = Layers.Bullets, Components = [Tail()], Children = [Shown(model, size, spin), Ring()],
            }],
        };
    });

    internal static SceneObject Shown(Model model, float size, Vector3 spin) => new("Model")
    {
        Layer = Layers.Bullets, Scale = new(size), Components = [new ModelRenderer { model = model }, new Rotator { rotateSpeed = spin }],
    };

    internal static SceneObject Ring() => new("Ring")
    {
        Layer = Layers.Bullets,
        Components = [new SpriteRenderer
        {
            sprite = Sprite.Named(EffectPictures.Ring.Name), size = new(1.15f),
            tint = Color.Hex(FightPictures.Danger), facesCamera = true, sorting = 1,
        }],
        Children = [new("Glow")
        {
            Components = [new SpriteRenderer
            {
                sprite = Sprite.Named(EffectPictures.Glow.Name), size = new(1.8f),
                tint = Color.Hex(FightPictures.Danger) with { A = 0.7f }, facesCamera = true,
            }],
        }],
    };

    internal static Trail Tail() => new()
    {
        life = 0.3f, startWidth = 0.62f, startColor = Color.Hex(FightPictures.Danger) with { A = 0.7f },
        endColor = Color.Hex(FightPictures.Danger) with { A = 0 },
    };
}
