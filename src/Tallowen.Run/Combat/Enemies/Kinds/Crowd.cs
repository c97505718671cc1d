using Tallowen.Engine.Art;
using static Tallowen.Run.Combat.Enemies.AttackEnemy;

namespace Tallowen.Run.Combat.Enemies.Kinds;

/// <summary>The extras who fight on the lanes, each with his build, his sight, his blow and the sign before it.</summary>
public static class Crowd
{
    /// <summary>Seconds from the first sign to a blow.</summary>
    private const float WindUp = 0.6f;

    /// <summary>Seconds that who flees runs on before he is gone.</summary>
    internal const float Flight = 6;

    private static readonly AnimatorController Swordsman = EnemyMoves.Make(CrowdMoves.Idle, CrowdMoves.Stroll, CrowdMoves.Strike);
    private static readonly AnimatorController Star = EnemyMoves.Make(CrowdMoves.Idle, CrowdMoves.Stroll, CrowdMoves.Leap);
    private static readonly AnimatorController Thrower = EnemyMoves.Make(CrowdMoves.Idle, CrowdMoves.Stroll, CrowdMoves.Throw);
    private static readonly AnimatorController Roller = EnemyMoves.Make(CrowdMoves.Greet, CrowdMoves.Tumble, CrowdMoves.Tumble, attackLasts: true);
    private static readonly AnimatorController Runaway = EnemyMoves.Make(CrowdMoves.Idle, CrowdMoves.Flee, emotion: RunnerMoves.LookBack);
    private static readonly AnimatorController Tree = EnemyMoves.Make(CrowdMoves.Idle, CrowdMoves.Stroll);

    private static readonly MeshData BlowWay = RoadMark.Strip(2.1f, -4.6f, -0.6f);
    private static readonly MeshData ThrowWay = RoadMark.Strip(1.1f, -9, -0.6f);
    private static readonly MeshData RollWay = RoadMark.Strip(2.1f, -11.5f, -0.7f);
    private static readonly MeshData WideWay = RoadMark.Strip(4.6f, -8, -1.2f);

    /// <summary>跑龙套的: winds up with his broom, then hits his lane.</summary>
    public static readonly EnemyKind Extra = new(
        EnemyType.NormalAttack, EnemyParts.Make(EnemyType.NormalAttack, static () => Sweeper(EnemyType.NormalAttack)), 12);

    /// <summary>顶锅盖的: the same behind a pot lid, which takes the first shots.</summary>
    public static readonly EnemyKind LidBearer = new(EnemyType.ShieldAttack, EnemyParts.Make(EnemyType.ShieldAttack, static () =>
    {
        var body = Sweeper(EnemyType.ShieldAttack);
        var held = new ParticleEffect { loop = true, most = 0 };
        body.Hang(new SceneObject("Lid")
        {
            Layer = Layers.Enemy, Position = new(-0.1f, 0.75f, -0.7f), Components = [held],
            Children = [new("Model") { Layer = Layers.Enemy, Angles = new(0, 180, 0), Components = [new ModelRenderer { model = SkillThings.Lid }] }],
        });
        body.Add(new Shield
        {
            enemyInfo = EnemyParts.Info(body, 2.8f), owner = body.Get<AttackEnemy>(), shieldFx = held, brokenFx = GameEffects.CrateBreak,
        });
        return body;
    }), 4);

    /// <summary>抢镜的: leaps into the runner's lane just before him.</summary>
    public static readonly EnemyKind SceneStealer = new(EnemyType.JumpAttack, EnemyParts.Make(EnemyType.JumpAttack, () =>
    {
        var body = EnemyParts.Body(EnemyType.JumpAttack, Extras.SceneStealer, Star, Vector3.One);
        var fighter = EnemyParts.Fighter(body, EnemyType.JumpAttack, AttackType.Jump, Volume.Box(2.1f, 1.6f, 2), new(0, 0.8f, 0));
        fighter.attackSensor = EnemyParts.Sensor("Sight", body, Volume.Box(8, 5, 1), new(0, 2.5f, -10));
        fighter.normalAttackConfig = new() { attackDelayTime = WindUp, attackEndTime = 0.85f };
        fighter.jumpAttackConfig = new() { jumpDurationTime = WindUp };
        body.Add(new LeapAttack { spot = LandingMark.Build(body), duration = WindUp });
        return EnemyParts.Finish(body, fighter, new(-1.25f, 1.9f, -0.3f), null);
    }), 8);

    /// <summary>递菜叶的: one cabbage down his lane.</summary>
    public static readonly EnemyKind Heckler = new(EnemyType.ShootAttack, EnemyParts.Make(EnemyType.ShootAttack, () =>
        Shooter(EnemyType.ShootAttack, Extras.Heckler, new(1.16f, 0.94f, 1.16f), Shots.Cabbage)), 8);

    /// <summary>检场的: nobody sees him but in the light in which he throws.</summary>
    public static readonly EnemyKind Stagehand = new(EnemyType.NinjaShootEnemy, EnemyParts.Make(EnemyType.NinjaShootEnemy, () =>
    {
        var body = Shooter(EnemyType.NinjaShootEnemy, Extras.Stagehand, new(0.80f, 1.26f, 0.80f), Shots.StoolLeg);
        var light = body.Hang(new SceneObject("Light")
        {
            Children =
            [
                new("Glow")
                {
                    Position = new(0, 1.1f, 0.5f),
                    Components = [new SpriteRenderer
                    {
                        sprite = Sprite.Named(EffectPictures.Glow.Name), size = new(5.2f),
                        tint = Color.Hex("#FFF0B870"), facesCamera = true, sorting = -2, materials = [Shots.Light],
                    }],
                },
                new("Circle")
                {
                    Position = new(0, 0.06f, 0), Angles = new(90, 0, 0),
                    Components = [new SpriteRenderer
                    {
                        sprite = Sprite.Named(EffectPictures.Glow.Name), size = new(3.6f), tint = Color.Hex("#FFF3C0B0"), sorting = -60,
                    }],
                },
            ],
        });
        body.Add(new Limelight { light = light, figure = body.Find("Figure")! });
        return body;
    }), 5);

    /// <summary>翻跟头的: bows, then rolls up his lane.</summary>
    public static readonly EnemyKind Tumbler = new(
        EnemyType.DashEnemy, EnemyParts.Make(EnemyType.DashEnemy, () => Rolling(EnemyType.DashEnemy, Extras.Tumbler)), 5)
    {
        SpawnDistance = 36, JumpsInFrom = new(5.5f, 0.8f, 2),
    };

    /// <summary>蓝跟头: looks to the side, then comes on that lane.</summary>
    public static readonly EnemyKind BlueTumbler = new(EnemyType.BlueDashEnemy, EnemyParts.Make(EnemyType.BlueDashEnemy, () =>
    {
        var body = Rolling(EnemyType.BlueDashEnemy, Extras.BlueTumbler);
        var fighter = body.Get<AttackEnemy>()!;
        fighter.switchLaneSensor = EnemyParts.Sensor("Switch", body, Volume.Box(8, 4, 1), new(0, 2, -17));
        fighter.attackSensor = EnemyParts.Sensor("Sight", body, Volume.Box(8, 4, 9), new(0, 2, -9));

        // He hops over and rolls on at once.
        fighter.boostAttackConfig.delayAttackDuration = 0;
        body.Add(new SideGlance { figure = body.Find("Figure")!, mark = body.Get<EnemyLook>()!.mark! });
        return body;
    }), 4) { SpawnDistance = 40, JumpsInFrom = new(5.5f, 0.8f, 2) };

    /// <summary>叠罗汉: rolls over two lanes; a whistle tells the free one.</summary>
    public static readonly EnemyKind Pyramid = new(EnemyType.BigDashEnemy, EnemyParts.Make(EnemyType.BigDashEnemy, () =>
    {
        const float radius = 1.75f;
        var figures = EnemyFigures.Of(EnemyType.BigDashEnemy);
        var ball = new SceneObject("Ball")
        {
            Layer = Layers.Enemy, Position = new(0, radius, 0),
            Components =
            [
                new ModelRenderer { model = Extras.Pyramid, detail = 0.5f },
                new Rotator { rotateSpeed = new(figures.MoveSpeed / radius * 180 / MathF.PI * -1, 0, 0) },
            ],
        };
        var body = new SceneObject(nameof(Pyramid))
        {
            Tag = Tags.Enemy, Layer = Layers.Enemy,
            Components = [new CapsuleMover { center = new(0, radius, 0), height = 2 * radius, radius = radius - 0.05f }],
            Children =
            [
                new("Figure")
                {
                    Layer = Layers.Enemy,
                    Children = [new("Model")
                    {
                        Layer = Layers.Enemy, Angles = new(0, 180, 0),
                        Components = [new Animator { controller = Roller }, new AnimatorStateController()], Children = [ball],
                    }],
                },
            ],
        };
        var fighter = EnemyParts.Fighter(body, EnemyType.BigDashEnemy, AttackType.Boost, Volume.Box(4.2f, 3, 2.4f), new(0, 1.5f, -0.4f));
        fighter.boostAttackConfig = new() { scale = figures.MoveSpeed, duration = 5, preBoostDuration = 0.1f, preBoostSpeed = figures.MoveSpeed };
        body.Add(new Whistle
        {
            sign = body.Hang(new SceneObject("Whistle")
            {
                Components = [new SpriteRenderer { sprite = Sprite.Named(FightPictures.Toot.Name), size = new(1.5f, 1), facesCamera = true, sorting = 6 }],
            }),
        });
        return EnemyParts.Finish(body, fighter, null, EnemyParts.Lane(body, FightPictures.Lane3, WideWay), infoHeight: 3.8f, isRolling: true);
    }), 2) { SpawnDistance = 42, IsWide = true };

    /// <summary>卷款账房: runs off, and coins fall from his sleeves.</summary>
    public static readonly EnemyKind Bookkeeper = new(EnemyType.EscapeEnemy, EnemyParts.Make(EnemyType.EscapeEnemy, () =>
    {
        var body = EnemyParts.Body(EnemyType.EscapeEnemy, Extras.Bookkeeper, Runaway, new(0.92f, 1.10f, 0.92f));
        var flight = new KnockOutController { followPlayerSpeed = true, scale = 4.5f, floatingTime = 0.8f, bombFx = GameEffects.HeavyHit, score = 0 };
        var fighter = EnemyParts.Fighter(body, EnemyType.EscapeEnemy, AttackType.Escape, Volume.Box(1, 1, 1), new(0, 0.5f, 0), touches: false);

        // Behind him: hits are his.
        fighter.knockOutController = body.Add(flight);
        fighter.caughtFx = GameEffects.InkSplash;
        fighter.boostAttackConfig = new() { duration = Flight, preBoostDuration = 0.3f };
        body.Add(new CoinTrail());
        body.Find("Figure")!.Angles = new(0, 180, 0);
        return EnemyParts.Finish(body, fighter, null, null);
    }), 3) { SpawnDistance = 32 };

    /// <summary>活布景: a painted pine with legs; only skills, boosts and giants move it.</summary>
    public static readonly EnemyKind Scenery = new(EnemyType.TankEnemy, EnemyParts.Make(EnemyType.TankEnemy, () =>
    {
        var body = EnemyParts.Body(EnemyType.TankEnemy, Extras.Scenery, Tree, Vector3.One);
        var fighter = EnemyParts.Fighter(body, EnemyType.TankEnemy, AttackType.Tank, Volume.Box(1, 1, 1), new(0, 0.5f, 0));
        fighter.connectTaskType = [KPIType.KillEnemy];
        SceneObject ring = Sign(EffectPictures.Ring, 1.1f, new(0.1f, 1.4f, -0.8f)), clang = Sign(FightPictures.Clang, 1.1f, new(-0.95f, 2.4f, -0.6f));
        body.Hang(ring);
        body.Hang(clang);
        body.Add(new Clang { signs = [ring, clang] });
        return EnemyParts.Finish(body, fighter, null, null);

        static SceneObject Sign(Painting picture, float size, Vector3 at) => new("Sign")
        {
            Active = false, Position = at, Components = [new SpriteRenderer
            {
                sprite = Sprite.Named(picture.Name), size = new(size, size * picture.Height / picture.Width), facesCamera = true, sorting = 6,
            }],
        };
    }), 4);

    /// <summary>An extra on his first day: he only stands there and backs off.</summary>
    public static readonly EnemyKind Beginner = new(EnemyType.SimpleEnemy, EnemyParts.Make(EnemyType.SimpleEnemy, () =>
    {
        var body = EnemyParts.Body(EnemyType.SimpleEnemy, Extras.Extra, Swordsman, new(0.85f, 0.8f, 0.85f));
        var number = new WorldText { size = 0.5f, sorting = 5 };
        body.Hang(new SceneObject("Life") { Position = new(0, 2.1f, 0), Components = [number] });
        body.Hang(new SceneObject("Sign")
        {
            Position = new(0, 1.62f, -0.1f),
            Components = [new SpriteRenderer { sprite = Sprite.Named(FightPictures.FirstDay.Name), size = new(0.62f), facesCamera = true, sorting = 4 }],
        });
        var touch = EnemyParts.Blow("Touch", body, Volume.Box(1, 1.4f, 0.8f), new(0, 0.7f, 0), 1);
        body.Add(new Enemy { attackBox = touch, deathConfig = new() { duration = 0.7f, scaleY = 6 } });
        body.Add(new EnemyLook { figure = body.Find("Figure")!, isThrownBack = false });
        return body;
    }), 4);

    private static SceneObject Sweeper(EnemyType type)
    {
        var body = EnemyParts.Body(type, Extras.Extra, Swordsman, Vector3.One);
        var slash = Flash(body, FightPictures.Slash, 2.3f, new(-0.2f, 0.7f, -1.2f));
        var fighter = EnemyParts.Fighter(body, type, AttackType.Normal, Volume.Box(2.1f, 1.05f, 2.4f), new(0, EnemyParts.AboveSliders + 0.53f, -1.2f));
        fighter.attackSensor = EnemyParts.Sensor("Sight", body, Volume.Box(1.8f, 3, 5), new(0, 1.5f, -7.5f));
        fighter.moveSensor = EnemyParts.Sensor("Way", body, Volume.Box(8, 3, 1), new(0, 1.5f, -24));
        (fighter.moveDuration, fighter.attackFx) = (3, slash);
        fighter.normalAttackConfig = new() { attackDelayTime = WindUp, attackEndTime = 0.9f };
        return EnemyParts.Finish(body, fighter, new(1.05f, 1.85f, -0.3f), EnemyParts.Lane(body, FightPictures.Lane2, BlowWay));
    }

    private static SceneObject Shooter(EnemyType type, Model model, Vector3 stature, Template bullet)
    {
        var body = EnemyParts.Body(type, model, Thrower, stature);
        var hand = body.Hang(new SceneObject("Hand") { Position = new(0, 0.9f, -0.7f) });
        var fighter = EnemyParts.Fighter(body, type, AttackType.Shoot, Volume.Box(1, 1, 1), new(0, 0.5f, 0));
        fighter.attackSensor = EnemyParts.Sensor("Sight", body, Volume.Box(1.8f, 4, 10), new(0, 2, -15));
        fighter.shootConfig = new() { bulletTemplate = bullet, shootPoint = hand, delayShoot = 0.46f };
        return EnemyParts.Finish(body, fighter, new(1.15f, 1.95f, -0.2f), EnemyParts.Lane(body, FightPictures.Lane9, ThrowWay));
    }

    private static SceneObject Rolling(EnemyType type, Model model)
    {
        var figures = EnemyFigures.Of(type);
        var body = EnemyParts.Body(type, model, Roller, new(0.94f));
        var fighter = EnemyParts.Fighter(body, type, AttackType.Boost, Volume.Box(1.5f, 1.5f, 1.5f), new(0, 0.75f, -0.3f));
        fighter.boostAttackConfig = new() { scale = figures.MoveSpeed, duration = 3.5f, preBoostDuration = 0.8f };
        fighter.jumpInConfig = new() { prepareDuration = 0.2f, jumpDuration = 0.5f };
        return EnemyParts.Finish(body, fighter, new(-1.25f, 1.7f, -0.3f), EnemyParts.Lane(body, FightPictures.Lane6, RollWay), isRolling: true);
    }

    /// <summary>A picture that is thrown up for a moment.</summary>
    private static ParticleEffect Flash(SceneObject parent, Painting picture, float size, Vector3 at)
    {
        var flash = new ParticleEffect
        {
            sprite = Sprite.Named(picture.Name), burst = 1, most = 1, duration = 0.05f, life = new(0.15f, 0.15f),
            size = new(size, size), speed = Vector2.Zero, endSize = 1.15f, inWorld = false,
            startColor = Color.White with { A = 2 }, endColor = Color.White with { A = 0 },
        };
        parent.Hang(new SceneObject(picture.Name) { Active = false, Position = at, Components = [flash] });
        return flash;
    }
}
