using Tallowen.Engine.Art;

namespace Tallowen.Run.Boss.Cast;

/// <summary>What bosses throw and let fall, and the marks that say where: all in red, in time to step aside.</summary>
public static class BossMissiles
{
    /// <summary>Metres above the road at which blades and drops fly.</summary>
    public const float Height = 1.2f;

    private const float SpearSize = 1.55f, SpearTip = 1.7f * SpearSize;

    private static readonly MeshData BladeWay = RoadMark.Strip(4.2f, -10, -0.5f);
    private static readonly MeshData DropWay = RoadMark.Strip(2.1f, -9, -0.5f);
    private static readonly MeshData SpikeWay = RoadMark.Strip(2.1f, -8, -0.5f);
    private static readonly MeshData ThrowWay = RoadMark.Strip(2.1f, -2, 7);

    private static readonly Clip Rise = new("0.3 once\nSpike py 0:-1.9 .6:.1 1:0");
    private static readonly AnimatorController Rising = new(new AnimatorLayer("Body", new("Null"), new("MoveOut", Rise)));

    /// <summary>Where a spear falls.</summary>
    public static readonly Template Spot = new("Boss/Spot", static () => Hint(null));

    /// <summary>Follows the runner before a throw or a chop; locked it shows the lane.</summary>
    public static readonly Template Seek = new("Boss/Seek", static () => Hint(ThrowWay));

    public static readonly Template FallingSpear = new("Boss/FallingSpear", static () =>
    {
        var (dust, look) = (Impact(), Look(Vector3.UnitY, new(90, 0, 0)));
        var spear = new SceneObject("Spear")
        {
            Children = [Spear(new(0, SpearTip, 0), new(0, 0, 180)), new SceneObject("Tail") { Position = new(0, SpearTip, 0), Components = [Shots.Tail()] }],
        };
        var shake = new SpearShake { model = spear };
        return Missile(
            nameof(FallingSpear), Volume.Box(0.5f, 2.4f, 0.5f), new(0, 1.2f, 0),
            new FallingSpear
            {
                initDownSpeed = -15, fallSpeed = -12.5f, fxProjectPoint = look,
                hitFx = dust.Get<ParticleEffect>(), spearShake = shake, halfWidth = 0.4f,
            },
            look, dust,
            new SceneObject("Tip") { Components = [shake], Children = [spear] });
    });

    public static readonly Template ThrownSpear = new("Boss/Spear", static () =>
    {
        var (dust, look) = (Impact(), Look(Vector3.Zero, new(0, 180, 0)));
        var spin = new SceneObject("Spin") { Children = [Spear(new(0, 0, SpearTip), new(-90, 0, 0))] };
        return Missile(
            nameof(ThrownSpear), Volume.Box(0.5f, 0.5f, 1.2f), new(0, 0, 0.4f),
            new BossSpear { lifeTime = 1.6f, rotateSpeed = 700, modelPoint = spin, fxProjectPoint = look, hitFx = dust.Get<ParticleEffect>() },
            look, dust, spin, new SceneObject("Tail") { Components = [Shots.Tail()] });
    });

    /// <summary>So broad that it takes the middle and a side lane.</summary>
    public static readonly Template Blade = new("Boss/Blade", static () =>
    {
        var whirl = new SceneObject("Whirl")
        {
            Components = [new Rotator { rotateSpeed = new(0, 0, 900) }],
            Children = [Whirl(2.7f, Color.Hex(FightPictures.Danger), 0), Whirl(2.4f, Color.White, -0.05f), Shots.Shown(Bosses.Blade, 2.3f, Vector3.Zero)],
        };
        return Flying(
            nameof(Blade), Volume.Box(3.4f, 1.6f, 0.6f), BladeWay, FightPictures.Lane5,
            new() { startSpeed = 4, moveSpeed = -6, speedLerpTime = 0.5f, lifeTime = 2.4f, halfWidth = 1.7f, bombFx = GameEffects.HeavyHit }, whirl);
    });

    public static readonly Template Drop = new("Boss/Drop", static () => Flying(
        nameof(Drop), Volume.Box(1.1f, 1.6f, 0.8f), DropWay, FightPictures.Lane5,
        new() { startSpeed = 4, moveSpeed = -6, speedLerpTime = 0.5f, lifeTime = 2.4f, halfWidth = 0.6f, bombFx = GameEffects.WaterSplash },
        new SceneObject("Model") { Angles = new(-80, 0, 0), Scale = new(1.5f), Components = [new ModelRenderer { model = Bosses.Drop }] }, Shots.Ring()));

    public static readonly Template Spikes = new("Boss/Spikes", static () =>
    {
        const int rows = 4;
        BossWaveBullet.BulletModelItem[] pieces = [.. Enumerable.Range(0, rows).Select(static i =>
        {
            var (dust, animator) = (Impact(), new Animator { controller = Rising });
            var row = new SceneObject($"Row{i}")
            {
                Components = [animator],
                Children = [new("Spike") { Angles = new(0, i * 70, 0), Components = [new ModelRenderer { model = Bosses.Spike }] }],
            };
            return new BossWaveBullet.BulletModelItem(animator, row, dust.Get<ParticleEffect>());
        })];
        var wave = new SceneObject(nameof(Spikes)) { Layer = Layers.Bullets };
        var box = new AttackBox
        {
            targetTags = [Tags.Player], effectOnce = true,
            damage = new() { damagePoint = 1, attackType = GenericAttackType.BossBullet, sender = wave },
        };
        var way = RoadMark.Build(FightPictures.Lane5, SpikeWay, 1);
        var blow = new SceneObject("Blow")
        {
            Active = false, Layer = Layers.Enemy,
            Components =
            [
                new Collider { shape = Volume.Box(1.6f, 1.8f, 1.4f), center = new(0, 0.9f, 0), isTrigger = true },
                box,
                new GroundSign { mark = way.Get<RoadMark>()! },
            ],
            Children = [way],
        };
        wave.Add(new BossWaveBullet
        {
            bulletItems = pieces, itemDistance = 1.2f, moveSpeed = 3, fxPoint = 0.05f, maxLifeTime = 2.2f, attackBox = box, halfWidth = 0.8f,
        });
        foreach (var piece in pieces)
        {
            wave.Hang(piece.Model);
            wave.Hang(piece.Fx!.Owner);
        }

        wave.Hang(blow);
        return wave;
    });

    /// <summary>What a boss sends with a pattern of his plan; null where he has his own.</summary>
    public static Template? Of(EnemyType boss, BossAttackPattern pattern) => (boss, pattern) switch
    {
        (EnemyType.FireBoss, BossAttackPattern.FallingSpear) => FallingSpear,
        (EnemyType.WaterBoss, BossAttackPattern.BladeAttack) => Blade,
        (EnemyType.TapBoss, BossAttackPattern.FallingSpear) => Drop,
        _ => null,
    };

    private static SceneObject Hint(MeshData? way)
    {
        var hint = new SceneObject("Hint");
        var lane = way is null ? null : hint.Hang(RoadMark.Build(FightPictures.Lane5, way, 0)).Get<RoadMark>();
        hint.Add(new AttackHint { ring = LandingMark.Build(hint), lane = lane });
        return hint;
    }

    private static SceneObject Missile(string name, Volume shape, Vector3 center, BossMissile missile, params SceneObject[] parts) => new(name)
    {
        Layer = Layers.Bullets, Components = [new Body(), new Collider { shape = shape, center = center, isTrigger = true }, missile], Children = [.. parts],
    };

    private static SceneObject Flying(string name, Volume shape, MeshData way, Painting sign, BulletEx bullet, params SceneObject[] parts)
    {
        var mark = RoadMark.Build(sign, way, 1);
        var made = Missile(name, shape, Vector3.Zero, bullet, [mark, .. parts]);
        made.Add(new GroundSign { mark = mark.Get<RoadMark>()!, height = Height });
        return made;
    }

    private static SceneObject Spear(Vector3 at, Vector3 turn) =>
        new("Spear") { Position = at, Angles = turn, Scale = new(SpearSize), Components = [new ModelRenderer { model = Bosses.Spear }] };

    private static SceneObject Look(Vector3 at, Vector3 turn) => new("Look") { Position = at, Angles = turn };

    private static SceneObject Whirl(float size, Color color, float z) => new("Air")
    {
        Position = new(0, 0, z),
        Components = [new SpriteRenderer { sprite = Sprite.Named(FightPictures.Whirl.Name), size = new(size), tint = color, sorting = 2 }],
    };

    private static SceneObject Impact() => new("Impact")
    {
        Active = false,
        Components = [(GameEffects.Throw(EffectPictures.Puff, 8, 0.45f, "#FFF4E4D0") with
        {
            Size = new(0.3f, 0.6f), Speed = new(1.4f, 3), Spread = 80, EndSize = 1.5f, Drag = 4,
        }).Build()],
    };
}
