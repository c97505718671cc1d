using Tallowen.Engine.Art;

namespace Tallowen.Run.Combat.Enemies.Kinds;

/// <summary>吊威亚的: hangs from a rope that goes nowhere and drops a sandbag.</summary>
public static class Wire
{
    private const float WindUp = 0.6f;

    private static readonly Clip Drop = new("""
        0.9 once
        armR  x 0:0 .3:-60 .6:-96 .75:20 1:0 | z 0:60 .6:20 1:60
        hips  x 0:0 .6:24 .75:-10 1:0
        """);

    internal static readonly AnimatorController Moves = EnemyMoves.Make(CrowdMoves.Sway, CrowdMoves.Sway, Drop);

    /// <summary>Falls from the wire onto a marked place.</summary>
    public static readonly Template Sandbag = new($"Enemy/{nameof(Sandbag)}", static () =>
    {
        var mark = new SceneObject("Mark");
        var landing = LandingMark.Build(mark);
        var bag = new SceneObject(nameof(Sandbag))
        {
            Layer = Layers.Bullets,
            Components =
            [
                new Body(), new Collider { shape = Volume.Sphere(0.45f), isTrigger = true },
                new TargetLockBullet
                {
                    distanceError = new(-0.3f, 0.3f), fallSpeed = 28, initVerticalVelocity = 0,
                    targetTags = [Tags.Player], explosionPrefab = GameEffects.LandDust,
                    damageArgs = new() { damagePoint = 1, attackType = GenericAttackType.EnemyBombAttack },
                },
                new FallMark { mark = landing }, Shots.Tail(),
            ],
            Children = [Shots.Shown(Extras.Sandbag, 1.9f, new(0, 0, 90)), Shots.Ring(), mark],
        };
        return bag;
    });

    public static readonly EnemyKind Actor = new(EnemyType.FlyingEnemy, new($"Enemy/{EnemyType.FlyingEnemy}", static () =>
    {
        var way = new LaneLocomotion { ignoreDirection = true, switchDuration = 0.5f };
        var hand = new SceneObject("Hand") { Position = new(0, 0, -0.6f) };
        var body = new SceneObject(nameof(EnemyType.FlyingEnemy))
        {
            Tag = Tags.FlyingEnemy,
            Layer = Layers.Enemy,
            Components = [new CapsuleMover { center = new(0, 0.75f, 0), height = 1.5f, radius = 0.45f }],
            Children = [EnemyParts.Figure(Extras.WireActor, Moves, Vector3.One), new("Locomotion") { Components = [way] }, hand, FootShadow.Build()],
        };
        var figures = EnemyFigures.Of(EnemyType.FlyingEnemy);
        body.Add(new FlyingEnemy
        {
            locomotion = way, attackBox = EnemyParts.Blow("Touch", body, Volume.Box(0.9f, 1.3f, 0.7f), new(0, 0.7f, 0), figures.Damage),
            attackSensor = EnemyParts.Sensor("Sight", body, Volume.Box(1.8f, 6, 4), new(0, -1, -17)),
            feetSensor = EnemyParts.Sensor("Feet", body, Volume.Box(0.5f, 0.3f, 0.5f), Vector3.Zero, Tags.Ground),
            bulletPrefab = Sandbag, shootPoint = hand, hitFx = GameEffects.Hit, attackValidRange = new(WindUp, 0.9f), enemyInfo = EnemyParts.Info(body, 1.9f),
            deathConfig = new() { duration = 0.3f, fallSpeed = -7 },
        });
        body.Add(new EnemyLook
        {
            figure = body.Find("Figure")!, alert = EnemyParts.Alert(body, new(-1.1f, 1.2f, -0.2f)), goneAfter = 0.8f, isThrownBack = false,
        });
        body.Add(new PulledUp { figure = body.Find("Figure")! });
        body.Add(new DropSign { spot = LandingMark.Build(body), windUp = WindUp });
        body.Add(new DropController { drops = [new(TossedCoin.Template, figures.Coins)] });
        return body;
    }), 5)
    {
        Height = 2.5f,
    };
}
