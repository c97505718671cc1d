using Tallowen.Engine.Art;

namespace Tallowen.Run.Boss.Cast;

/// <summary>The three who wait for their last page, ready for a fight. All times leave the runner half a second or more to answer.</summary>
public static class BossCast
{
    private const float Size = 2.8f;

    private static readonly MeshData JetWay = RoadMark.Strip(1.6f, -15, -5);

    /// <summary>甲不离: his mark is locked, and a second later the spear is there.</summary>
    public static readonly EnemyKind Samurai = new(EnemyType.FireBoss, new($"Enemy/{EnemyType.FireBoss}", static () =>
    {
        var spear = Spear();
        var stage = new Stage(EnemyType.FireBoss, Bosses.Samurai, Bosses.Bones, BossMoves.Samurai, Size, spear);
        var hand = stage.Root.Hang(new SceneObject("Hand") { Position = new(-1.4f, 3.6f, -1) });
        var boss = stage.Equip(new BossSamurai
        {
            Type = EnemyType.FireBoss, locomotion = stage.Way, moveSensor = stage.Sight,
            startTimeScale = stage.Moment(), deadTimeScale = stage.Moment(),
            bossRoot = stage.Root, modelRoot = stage.Model, moveInHeight = 16, moveInDuration = 0.8f,
            throwSpearConfig = new()
            {
                prepareDuration = 1, lockTimePoint = 0.8f, attackDuration = 1.1f, shootTimePoint = 0.3f,
                animationPoint = 0.2f, spearBullet = BossMissiles.ThrownSpear, shootPoint = hand,
                attackHint = BossMissiles.Seek, hintFollowSpeed = 12, hintOffset = new(0, 0.1f, 5.6f),
                startHintOffset = new(0, 0.1f, 10), targetOffset = new(0, 0.6f, 6.2f), throwAngle = 8, fallSpeed = -34,
            },
            fallingSpearConfig = new()
            {
                attackLockTime = 0.8f, attackDuration = 1.8f, hintDisableTime = 1.3f, bulletDelayTime = 0.4f,
                fallTime = 0.45f, targetOffset = new(0, 8, -2.4f), offsetRandom = 0.4f, stepOffset = 4.8f,
                attackHint = BossMissiles.Spot,
            },
            summonAttackConfig = Summons(),
        });
        boss.deadConfig.weapon = spear;
        return stage.Body;
    }), 1);

    /// <summary>霍霍: blades on one side, spikes down some lanes, and a chop from near by.</summary>
    public static readonly EnemyKind Barbarian = new(EnemyType.WaterBoss, new($"Enemy/{EnemyType.WaterBoss}", static () =>
    {
        SceneObject right = Blade("handR", 0.06f), left = Blade("handL", -0.06f);
        var stage = new Stage(EnemyType.WaterBoss, Bosses.Barbarian, Bosses.Bones, BossMoves.Barbarian, Size * 0.95f, right, left);
        var point = stage.Root.Hang(new SceneObject("Hands") { Position = new(0, BossMissiles.Height, -1) });
        var ground = stage.Root.Hang(new SceneObject("Feet") { Position = new(0, 0, -1.5f) });
        var figures = BossFigures.Of(EnemyType.WaterBoss) ?? new();
        var box = EnemyParts.Blow("Chop", stage.Root, Volume.Box(2, 1.6f, 3.4f), new(0, 0.8f, -7.6f), 1, GenericAttackType.BossBullet);
        var slash = stage.Root.Hang(new SceneObject("ChopAir")
        {
            Active = false, Position = new(0, 1, -6.4f),
            Components =
            [
                (GameEffects.Throw(FightPictures.Slash, 1, 0.25f, "#FFFFFF") with { Size = new(3.4f, 3.4f), EndSize = 1.2f }).Build(),
                new FxPositionController { delayFollow = 0.2f, fxDuration = 0.6f },
            ],
        });
        stage.Equip(new BossBarbarian
        {
            Type = EnemyType.WaterBoss, locomotion = stage.Way, moveSensor = stage.Sight,
            startTimeScale = stage.Moment(), deadTimeScale = stage.Moment(),
            bossRoot = stage.Root, modelRoot = stage.Model, moveInHeight = 26, moveInDuration = 1.3f,
            bladeAttackConfig = new()
            {
                shootPoint = point, prepareDuration = 0.9f, leftAttackDuration = 0.35f, rightAttackDuration = 0.8f, bulletAngleRange = new(20, 40),
            },
            spikeAttackConfig = new() { bulletPrefab = BossMissiles.Spikes, shootPoint = ground, prepareDuration = 0.7f, attackDuration = 1.2f },
            hackAttackConfig = new BossBarbarian.HackAttackConfig
            {
                modelAngle = 18, modelResumeSpeed = 6, battleDistance = figures.HackBattleDistance,
                forwardSpeed = figures.HackForwardSpeed, prepareDuration = 1, lockTimePoint = 0.6f, attackDuration = 0.8f,
                shootTimePoint = 0.3f, animationPoint = 0.2f, attackHint = BossMissiles.Seek, hintFollowSpeed = 12,
                hintOffset = new(0, 0.1f, 3.8f), startHintOffset = new(0, 0.1f, 6), attackBox = box,
                attackFx = slash.Get<FxPositionController>(),
            },
        });
        return stage.Body;
    }), 1);

    /// <summary>水龙头: drops down the lanes, and a low jet that has to be jumped.</summary>
    public static readonly EnemyKind Tap = new(EnemyType.TapBoss, new($"Enemy/{EnemyType.TapBoss}", static () =>
    {
        var stage = new Stage(EnemyType.TapBoss, Bosses.Water, Bosses.Pipes, BossMoves.Tap, 2.7f);
        var spout = stage.Root.Hang(new SceneObject("Spout") { Position = new(0, BossMissiles.Height, -2.4f) });

        // Over those of the extras whom he calls.
        var next = RoadMark.Build(FightPictures.Lane5, JetWay, 1);
        next.Get<RoadMark>()!.strength = 0.4f;
        stage.Root.Hang(new SceneObject("Next") { Children = [next] });
        var slow = new TimeScaleController { Duration = 1.6f, scaleCurve = Curve.Constant(0.45f) };
        stage.Body.Add(slow);
        stage.Equip(new BossEnemy
        {
            preDeadDuration = 0.9f, deadTimeScale = slow,
            Type = EnemyType.TapBoss, locomotion = stage.Way, moveSensor = stage.Sight, bossRoot = stage.Root,
            modelRoot = stage.Model, moveInHeight = 14, initVelocity = -4, fallAcceleration = -30,
            jumpAttackConfig = new() { verticalShootPoint = spout, delayAttackTime = 0.5f, jumpAttackFx = GameEffects.WaterSplash },
            cannonAttackConfig = new BossEnemy.CannonAttackConfig
            {
                prepareDuration = 1, attackDuration = 2, endDuration = 0.5f, attackBox = Jet(stage.Root),
                leftRotation = Maths.Rotation(0, 23, 0), rightRotation = Maths.Rotation(0, -23, 0),
                sweepHint = next.Get<RoadMark>(),
            },
            summonAttackConfig = Summons(),
        }, goneAfter: 0.85f);
        return stage.Body;
    }), 1);

    /// <summary>One of them as he looks, who doesn't fight.</summary>
    public static SceneObject Figure(EnemyType type) => type switch
    {
        EnemyType.FireBoss => Figure(Bosses.Samurai, Bosses.Bones, BossMoves.Samurai, Size, Spear()),
        EnemyType.WaterBoss => Figure(Bosses.Barbarian, Bosses.Bones, BossMoves.Barbarian, Size * 0.95f, Blade("handR", 0.06f), Blade("handL", -0.06f)),
        _ => Figure(Bosses.Water, Bosses.Pipes, BossMoves.Tap, 2.7f),
    };

    private static SceneObject Figure(Model model, Rig bones, AnimatorController moves, float size, params SceneObject[] held)
    {
        var figure = EnemyParts.Figure(model, moves, new(size), bones);
        foreach (var thing in held) figure.Find("Model")!.Hang(thing);
        return figure;
    }

    private static SceneObject Spear() => Held("handR", Bosses.Spear, new(168, 0, 0), 1.1f, new(0.02f, -0.08f, 0.05f));

    private static SceneObject Blade(string hand, float aside) => Held(hand, Bosses.Blade, new(150, 0, 0), 1.25f, new(aside, -0.08f, 0.04f));

    /// <summary>Rows so far apart that there is time to change lanes between them.</summary>
    private static SummonAttackConfig Summons() =>
        new() { doSummonDuration = 1, summonDistanceRange = new(12, 15), step = 12, summonPointFx = GameEffects.SummonPoint };

    private static SceneObject Held(string bone, Model model, Vector3 turn, float size, Vector3 offset)
    {
        var isLeft = bone.EndsWith('L');
        var hand = Bosses.Bones[isLeft ? bone[..^1] + "R" : bone];
        return new SceneObject(model.Name)
        {
            Layer = Layers.Enemy, Position = (isLeft ? hand with { X = -hand.X } : hand) + offset, Angles = turn, Scale = new(size),
            Components = [new BoneNode { bone = bone }, new ModelRenderer { model = model }],
        };
    }

    /// <summary>From his spout to the road before the runner; it turns about him.</summary>
    private static AttackBox Jet(SceneObject parent)
    {
        Vector3 from = new(0, 3.1f, -2.4f), to = new(0, 0, -12.4f);
        var way = RoadMark.Build(FightPictures.Lane5, JetWay, 2);
        var box = EnemyParts.Blow("Jet", parent, Volume.Box(0.7f, 0.5f, 8), new(0, 0.25f, -12), 1, GenericAttackType.BossBullet);
        box.effectOnce = false;
        var jet = box.Owner;
        jet.Hang(way);
        jet.Hang(new SceneObject("Water")
        {
            Position = from, Forward = Vector3.Normalize(to - from), Scale = new(1.25f, 1.25f, Vector3.Distance(from, to)),
            Components = [new ModelRenderer { model = Bosses.Jet, castsShadow = false }],
        });
        jet.Hang(new SceneObject("Spray")
        {
            Position = to,
            Components =
            [
                new ParticleEffect
                {
                    loop = true, rate = 50, life = new(0.3f, 0.6f), speed = new(2, 5), spread = 60,
                    size = new(0.2f, 0.5f), endSize = 0.3f, most = 40, pull = new(0, -11, 0),
                    sprite = Sprite.Named(EffectPictures.Drop.Name), startColor = Color.Hex("#8FDCFF"), endColor = Color.Hex("#8FDCFF00"),
                },
            ],
        });
        jet.Add(new JetThreat { mark = way.Get<RoadMark>()! });
        return box;
    }

    /// <summary>What all three stand on: a body on a lane, a figure, and the volume that begins the battle.</summary>
    private sealed class Stage
    {
        public Stage(EnemyType type, Model model, Rig bones, AnimatorController moves, float size, params SceneObject[] held)
        {
            Way = new() { ignoreDirection = true };
            Model = Figure(model, bones, moves, size, held);
            Root = new("Root") { Layer = Layers.Enemy, Children = [Model, FootShadow.Build(size)] };
            Body = new(type.ToString())
            {
                Tag = Tags.Enemy, Layer = Layers.Enemy, Components = [new CapsuleMover { center = new(0, 1.9f, 0), height = 3.8f, radius = 0.9f }],
                Children = [Root, new("Locomotion") { Components = [Way] }],
            };
            Sight = EnemyParts.Sensor("Sight", Body, Volume.Box(10, 6, 1), new(0, 3, -12.6f));
            figures = BossFigures.Of(type) ?? new();
        }

        public SceneObject Body { get; }

        public SceneObject Root { get; }

        public SceneObject Model { get; }

        public LaneLocomotion Way { get; }

        public SensorController Sight { get; }

        private readonly BossFigures figures;

        /// <summary>Slow motion so short that it doesn't annoy at the tenth try.</summary>
        public TimeScaleController Moment() =>
            Body.Add(new TimeScaleController { Duration = 0.35f, scaleCurve = new(new(0, 0.3f), new(0.6f, 0.4f), new(1, 1)) });

        public T Equip<T>(T boss, float goneAfter = 2.6f)
            where T : BossFighter
        {
            (boss.battleDitance, boss.backForwardSpeed, boss.attackCoolDownTime) = (
                figures.BattleDitance, figures.BackForwardSpeed, figures.AttackCoolDownTime);
            (boss.invincibleTime, boss.tauntDuration) = (figures.InvincibleTime, figures.TauntDuration);
            boss.attackTimeScale = Moment();

            // He bows ahead of the runner, and is gone before that one comes through.
            boss.slowMoveSpeed = 11;
            var pages = new ParticleEffect
            {
                loop = true, rate = 22, life = new(1, 1.6f), speed = new(2, 4.5f), spread = 35, size = new(0.3f, 0.6f), endSize = 0.6f, most = 40, spin = 240,
                sprite = Sprite.Named(EffectPictures.Paper.Name), startColor = Color.Hex("#FFF8E8"), endColor = Color.Hex("#FFF8E800"),
            };
            Body.Hang(new SceneObject("Pages") { Active = false, Position = new(0, 1.4f, -0.6f), Components = [pages] });
            boss.deadConfig.deadFx = pages;
            boss.dropController = new() { drops = [new(TossedCoin.Template, 12)] };
            Body.Add(boss.dropController);
            Body.Add(boss);
            var alert = Body.Hang(new SceneObject("Alert")
            {
                Active = false, Position = new(-2.5f, 4.2f, -0.6f),
                Components = [new SpriteRenderer { sprite = Sprite.Named(FightPictures.Alert.Name), size = new(1.5f), facesCamera = true, sorting = 6 }],
            });
            Body.Add(new EnemyLook { figure = Model, alert = alert, goneAfter = goneAfter, flashStrength = 0.22f, isThrownBack = false });
            return boss;
        }
    }
}
