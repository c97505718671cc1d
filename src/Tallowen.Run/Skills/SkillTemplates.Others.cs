/*
 * Builds skills and their projectiles in code, as templates that pair a name with a factory.
 * SkillManager looks up a skill by "Skill/" and its name, so these names must match what the
 * configs ask for; the projectiles under "Skill/Parts/" are handed to the skills directly. Skill,
 * Thing and Locked wrap a component into a named object, Burst and Rays build the effects that it
 * refers to. Static fields are set in the order in which they stand, so FallingCoin and FallingPot
 * must come before Volley and Drop, which take them at once.
 */
namespace Tallowen.Run.Skills;

/// <summary>
/// What a run can make skills from, by name. Those of the heroes are called like their types; the others are for tutorials,
/// previews and rows that ask for them.
/// </summary>
public static partial class SkillTemplates
{
    /// <summary>
    /// Lives 1.4 s instead of the usual 3 and strikes with 60 points of its own. Only the model
    /// below is scaled, so the collider keeps its size.
    /// </summary>
    public static readonly Template Spike = new("Skill/Parts/Spike", static () => new SceneObject("Spike")
    {
        Layer = Layers.Bullets,
        Components =
        [
            new Collider { shape = Engine.Collisions.Volume.Box(1.4f, 1.4f, 1.4f), center = new(0, 0.7f, 0), isTrigger = true },
            new SkillSpikeWeed { targetTags = Targets, damageArgs = new() { attackType = GenericAttackType.PlayerSkill, damagePoint = 60 }, lifeTime = 1.4f },
            new Animator { controller = Popping },
        ],
        Children = [new SceneObject("Model") { Scale = new(0.8f), Components = [new ModelRenderer { model = SkillThings.Ice }] }],
    });

    public static readonly Template Roar = new("Skill/Parts/Roar", static () =>
    {
        // The bullet steers by this component, which sits on the child "Way". Both must get the
        // same instance, or the bullet would steer one that belongs to no object.
        var way = new LaneLocomotion();
        return new SceneObject("Roar")
        {
            Layer = Layers.Bullets,
            Components =
            [
                new Body(), new Collider { shape = Engine.Collisions.Volume.Box(2.4f, 2.4f, 1.2f), center = new(0, 0.9f, 0), isTrigger = true },
                new FurySkillBullet { locomotion = way, damage = new() { attackType = GenericAttackType.PlayerSkill } },
            ],
            Children =
            [
                new SceneObject("Way") { Components = [way] },
                new SceneObject("Ring")
                {
                    Position = new(0, 0.8f, 0), Angles = new(80, 0, 0), Scale = new(1.3f),
                    Components = [new ModelRenderer { model = SkillThings.Ring, castsShadow = false }, new Rotator { rotateSpeed = new(0, 300, 0) }],
                },
            ],
        };
    });

    /// <summary>
    /// Has no collider, unlike the other projectiles here; it gets a mask of the enemies' layer
    /// instead.
    /// </summary>
    public static readonly Template Rocket = new("Skill/Parts/Rocket", static () => new SceneObject("Rocket")
    {
        Layer = Layers.Bullets,
        Components = [new RocketTubeBullet { fallSpeed = 30, layerMask = Layers.Mask(Layers.Enemy) }],
        Children =
        [
            new SceneObject("Model") { Components = [new ModelRenderer { model = Mounts.Firework }] },
            new SceneObject("Tail")
            {
                Components = [new Trail { life = 0.3f, startWidth = 0.5f, startColor = Color.Hex("#FFE98AC0"), endColor = Color.Hex("#FF5A2E00") }],
            },
        ],
    });

    /// <summary>A large coin that falls onto a lane and lies there for a moment.</summary>
    public static readonly Template FallingCoin = new("Skill/Parts/FallingCoin", static () =>
    {
        // Made beforehand, because the bullet refers to it as modelPoint and it hangs below the
        // same object. The spin is on the model alone and leaves the collider at rest.
        var model = new SceneObject("Model")
        {
            Scale = new(1.6f), Components = [new ModelRenderer { model = Pickups.CoinBigGold }, new Rotator { rotateSpeed = new(0, 540, 0) }],
        };
        // The ground is among its targets, so touching the road counts as well; FallingPot has
        // killByGround for that.
        return new SceneObject("FallingCoin")
        {
            Layer = Layers.Bullets,
            Components =
            [
                new Body(), new Collider { shape = Engine.Collisions.Volume.Sphere(0.9f), isTrigger = true },
                new GoldPassiveSkillBullet
                {
                    targetTags = [.. Targets, Tags.Ground], damageArgs = new()
                    {
                        attackType = GenericAttackType.PlayerSkill,
                    }, modelPoint = model, bombFx = GameEffects.Explosion, enableExplosion = true,
                    groundYAxisMin = 0.4f, acceleration = 30,
                },
            ],
            Children = [model],
        };
    });

    /// <summary>A teapot that drops on somebody's head.</summary>
    public static readonly Template FallingPot = new("Skill/Parts/FallingPot", static () => new SceneObject("FallingPot")
    {
        Layer = Layers.Bullets,
        Components =
        [
            new Body(), new Collider { shape = Engine.Collisions.Volume.Sphere(0.6f), isTrigger = true },
            new Bullet
            {
                targetTags = Targets, killByGround = true, damageArgs = new() { attackType = GenericAttackType.PlayerSkill },
                bombFx = GameEffects.Explosion, acceleration = 30,
            },
        ],
        Children = [new SceneObject("Model") { Scale = new(1.4f), Components = [new ModelRenderer { model = Pickups.CoinGold }] }],
    });

    /// <summary>Strikes all lanes from above by itself.</summary>
    public static readonly Template Volley = Locked(nameof(TargetLockSkill), TargetLockSkill.AttackPattern.MultipleTargetTop, FallingCoin);

    /// <summary>Strikes whom the weapon aims at.</summary>
    public static readonly Template Drop = Locked("DropSkill", TargetLockSkill.AttackPattern.DownSingleTarget, FallingPot);

    /// <summary>The skills of things, called like their classes.</summary>
    public static readonly Template[] Things =
    [
        Thing(static () => new DoubleCoinSkill()),
        Thing(static () => new DoubleScoreSkill()),
        Thing(static () => new DangerConvertSkill()),
        Thing(static () => new BoostSkill()),
        Thing(static () => new MagnetSkill()),
        Thing(static () => new ShieldCreatorSkill()),
        Thing(static () => new AttackPointSkill()),
        Thing(static () => new RandomEffectSkill()),
        Thing(static () => new ResumeHPSkill { flyMovePrefab = CollectableTemplates.FlyingHeart, moveStartPosition = new(960, 420, 10) }),
    ];

    /// <summary>Sweeps the road and doubles the scores.</summary>
    public static readonly Template Whirl = new(SkillManager.SkillPrefabPath + "WhirlSkill", static () =>
    {
        var attack = Volume("Attack", new(8.4f, 5, 8), new(0, 2.2f, 4));
        // The whirl and the circle hang on the attack volume, not on the skill, so they go where
        // it goes.
        attack.Hang(Spinning(SkillThings.Tornado, new(0, 0, 5), 1, 720));
        attack.Hang(RoadCircle.Build(Circle, new(0, 0, 5), 2.6f, Mint, 0));
        // The component is a TornadoSkill, but the template has a name of its own; a config
        // reaches it with "WhirlSkill" as its templateName.
        return Skill("WhirlSkill", new TornadoSkill { attackBox = attack.Get<AttackBox>()!, skillDuration = 6, prepareDuration = 0.3f }, attack);
    });

    /// <summary>Thorns all over the road.</summary>
    public static readonly Template Spikes = new(SkillManager.SkillPrefabPath + nameof(ShootAttackSkill), static () =>
    {
        // The free node is inactive, so spikes that are put away below it are neither seen nor
        // updated.
        SceneObject attack = Volume("Attack", new(3, 3, 3), new(0, 1.2f, 1.5f)), free = new("Free") { Active = false };
        var skill = new ShootAttackSkill { attackBox = attack.Get<AttackBox>()!, freeNode = free, skillDuration = 4, prepareDuration = 0.3f };
        // The sower needs the finished skill, which lends out the spikes and takes them back, so
        // it is added only now.
        attack.Add(new SpikeSower { skill = skill, spike = Spike });
        return Skill(nameof(ShootAttackSkill), skill, attack, free);
    });

    /// <summary>Takes a breath and storms along.</summary>
    public static readonly Template Storm = new(SkillManager.SkillPrefabPath + nameof(BoostCharacterSkill), static () =>
    {
        // At 70 a second and at most 0.45 s of life about 31 stars are there at once, below the
        // limit of 40. The end colour is Mint with "00" as its alpha, so they fade without
        // changing their hue; this needs Mint to be written with six digits.
        var wind = Shower("Wind", new(0, 0.8f, 0), new()
        {
            sprite = Sprite.Named(EffectPictures.Star.Name), rate = 70, life = new(0.25f, 0.45f),
            speed = new(3, 6), spread = 40, reach = new(0.6f, 0.4f, 0.6f), size = new(0.2f, 0.5f),
            startColor = Color.Hex(Mint), endColor = Color.Hex(Mint + "00"), most = 40, inWorld = false,
        });
        // Asleep from the start, so that no stars fly before the skill is used.
        wind.Active = false;
        return Skill(
            nameof(BoostCharacterSkill),
            new BoostCharacterSkill { animationTime = 0.6f, overrideFx = wind.Get<ParticleEffect>(), prepareDuration = 0.3f, skillDuration = 0.6f },
            wind);
    });

    /// <summary>Rays from the eyes.</summary>
    public static readonly Template Beams = new(SkillManager.SkillPrefabPath + nameof(BeamSkill), static () =>
    {
        // The three share one position, so both sets of rays begin where the skill shoots from.
        // The sets differ only in colour and are asleep at first.
        SceneObject eyes = new("Eyes") { Position = new(0, 1.2f, 0.7f) }, root = new("Normal")
        {
            Position = new(0, 1.2f, 0.7f), Active = false,
        }, other = new("Changed") { Position = new(0, 1.2f, 0.7f), Active = false };
        // The two rotations mirror each other: 16 to either side, with the same slight pitch of 1.
        return Skill(
            nameof(BeamSkill),
            new BeamSkill
            {
                shootPoint = eyes, normalSet = Rays(root, Mint), changedSet = Rays(other, "#FFD45E"),
                strength = 0.3f, skillDuration = 4, prepareDuration = 0.3f,
                attackArgs = new() { attackType = GenericAttackType.PlayerSkill },
                rotationSlerp = [Maths.Rotation(new(1, -16, 0)), Maths.Rotation(new(1, 16, 0))],
            },
            eyes,
            root,
            other);
    });

    /// <summary>Something larger takes his place.</summary>
    public static readonly Template Fury = new(SkillManager.SkillPrefabPath + nameof(FurySkill), static () =>
    {
        SceneObject attack = Volume(
            "Attack", new(6, 4, 5), new(0, 1.8f, 2)), start = Burst("Start", "#FFB45E"), left = Burst("Left", Mint), right = Burst("Right", Mint);
        // What notices enemies is apart from what strikes them, with a volume of its own centred 4
        // ahead. It is on the player's layer, while the projectiles are on that of the bullets.
        var sight = new SceneObject("Sight")
        {
            Layer = Layers.Player,
            Components =
            [
                new Collider { shape = Engine.Collisions.Volume.Box(6, 3, 5), center = new(0, 1.4f, 4), isTrigger = true },
                new SensorController { targetTags = Targets }, new SensorEnterHandler(),
            ],
        };
        // The bursts are separate objects, so that one can still fade while the next begins.
        return Skill(
            nameof(FurySkill),
            new FurySkill
            {
                attckBox = attack.Get<AttackBox>()!, attackSensor = sight.Get<SensorController>()!, args = new() { attackType = GenericAttackType.PlayerSkill },
                startFx = start.Get<ParticleEffect>(), leftAttackFx = left.Get<ParticleEffect>(), rightAttackFx = right.Get<ParticleEffect>(),
                dropGoldPrefab = CollectableTemplates.CoinIron, bulletPrefab = Roar, skillDuration = 5, prepareDuration = 0.3f,
            },
            attack,
            sight,
            start,
            left,
            right);
    });

    /// <summary>One goes up, three come down.</summary>
    public static readonly Template Rockets = new(SkillManager.SkillPrefabPath + nameof(RocketTubeSkill), static () =>
    {
        // "Up" is an empty object; only its angles matter, as the direction of the big rocket.
        SceneObject attack = Volume("Attack", new(3, 3, 3), new(0, 1.2f, 1.5f)), up = new("Up") { Angles = new(-70, 0, 0) }, smoke = Burst("Smoke", "#FFF4E4");
        // The big rocket and the small ones come from the same template and differ in scale, 1.8
        // against 1.3.
        return Skill(
            nameof(RocketTubeSkill),
            new RocketTubeSkill
            {
                attackBox = attack.Get<AttackBox>()!, bulletPrefab = Rocket, bigBulletDirection = up,
                bigBulletScale = new(1.8f), smallBulletScale = new(1.3f), boomfx = GameEffects.Explosion,
                overrideSkillFx = GameEffects.Explosion, skillFx = smoke.Get<ParticleEffect>(),
                animationName = Poses.Launch, skillDuration = 2.4f, prepareDuration = 0.3f,
            },
            attack,
            up,
            smoke);
    });

    /// <summary>
    /// Whatever the component refers to must be among the parts as well, since only this puts it
    /// into the tree.
    /// </summary>
    private static SceneObject Skill(string name, BaseSkill skill, params SceneObject[] parts) => new(name) { Components = [skill], Children = parts };

    /// <summary>
    /// Takes a factory and not a finished skill, so that each object made gets a component of its
    /// own.
    /// </summary>
    private static Template Thing(Func<BaseSkill> skill)
    {
        // One skill is made just to ask for its name and then dropped, so its constructor must
        // work without a scene. ShieldCreatorSkill, for example, comes out as
        // "Skill/ShieldCreatorSkill".
        var name = skill().SkillName;
        return new(SkillManager.SkillPrefabPath + name, () => Skill(name, skill()));
    }

    /// <summary>
    /// Volley and Drop share the class TargetLockSkill, so the name is handed to the component too;
    /// otherwise they could not be told apart by it.
    /// </summary>
    private static Template Locked(string name, TargetLockSkill.AttackPattern pattern, Template bullet) => new(SkillManager.SkillPrefabPath + name, () =>
    {
        SceneObject free = new("Free") { Active = false };
        // The second number is a count: Range(-1, 3) gives -1, 0 and 1, so the hands are at x
        // -0.6, 0 and 0.6.
        SceneObject[] hands = [.. Enumerable.Range(-1, 3).Select(static lane => new SceneObject("Hand") { Position = new(lane * 0.6f, 0, 0.6f) })];
        // Without preparation and with only 0.1 s of duration the skill is over almost at once;
        // the bullets do the rest.
        return Skill(
            name,
            new TargetLockSkill
            {
                skillName = name, attackPattern = pattern, bulletPrefab = bullet, freeNode = free, shootPoints = hands, skillDuration = 0.1f,
                prepareDuration = 0,
            },
            [free, .. hands]);
    });

    /// <summary>
    /// A single puff in the given colour, asleep until a skill needs it.
    /// </summary>
    private static SceneObject Burst(string name, string color) => new(name)
    {
        Active = false,
        Position = new(0, 1, 1),
        Components =
        [
            new ParticleEffect
            {
                // All 18 come at once and fit under the limit of 20. Alpha runs from 2 to 0, so
                // with an even fade it drops below 1 only at half of the life, and the puff stays
                // dense until then.
                burst = 18, duration = 0.1f, life = new(0.3f, 0.6f), speed = new(4, 9),
                size = new(0.3f, 0.6f), drag = 3, sprite = Sprite.Named(EffectPictures.Puff.Name),
                startColor = Color.Hex(color) with { A = 2 }, endColor = Color.Hex(color) with { A = 0 }, most = 20,
            },
        ],
    };

    /// <summary>
    /// Builds one beam below the given root: three lines on top of each other and sparks for its
    /// end. Color must have six digits, because an alpha is appended to it.
    /// </summary>
    private static BeamSkill.BeamSet Rays(SceneObject root, string color)
    {
        // From the wide, half transparent glow to the narrow white core. The index is also the
        // sorting, 0 to 2, so the order in this list decides which line lies over which.
        LineRenderer[] rays = [.. new[] { (0.6f, color + "70"), (0.36f, color), (0.14f, "#FFFFFF") }.Select(static (one, i) =>
        {
            // Lines widen away from the eyes: the outer one from 0.6 * 0.6 = 0.36 to 0.6 * 1.4 =
            // 0.84.
            var ray = new LineRenderer
            {
                startWidth = one.Item1 * 0.6f, endWidth = one.Item1 * 1.4f, startColor = Color.Hex(one.Item2), endColor = Color.Hex(one.Item2),
                sorting = i,
            };
            // Two points, from the root to 10 ahead of it.
            ray.points.AddRange([Vector3.Zero, new(0, 0, 10)]);
            return ray;
        })];
        foreach (var ray in rays) root.Hang(new SceneObject("Ray") { Components = [ray] });
        // At 50 a second and at most 0.4 s of life there are about 20 sparks, below the limit of
        // 24.
        var end = Shower("End", default, new()
        {
            sprite = Sprite.Named(EffectPictures.Spark.Name), rate = 50, life = new(0.2f, 0.4f), speed = new(2, 5),
            size = new(0.2f, 0.4f), startColor = Color.Hex(color), endColor = Color.Clear, most = 24,
        });
        // The sparks are hung below the root in the same step, and Hang gives back the object,
        // from which the effect is taken. So the set refers to the very parts that are in the
        // tree.
        return new() { roots = [root], renders = rays, hitFx = [root.Hang(end).Get<ParticleEffect>()!] };
    }
}
