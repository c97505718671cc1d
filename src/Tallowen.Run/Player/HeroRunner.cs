namespace Tallowen.Run.Player;

/// <summary>Builds the hero of a run with all that he carries, and the camera that follows him.</summary>
public static class HeroRunner
{
    /// <summary>Where the two pets run, seen from him.</summary>
    private static readonly (Vector3, Vector3) Pets = (new(-0.78f, 0, -0.35f), new(0.78f, 0, -0.6f));

    private static readonly Vector3 CameraSeat = new(0, 3.7f, -4.9f);

    /// <summary>Stands at the start of a lane and runs as soon as the scene begins.</summary>
    public static SceneObject Build(Spline lane)
    {
        SceneObject flame = Flame(), spring = Rides.Spring(), rocket = Rides.Rocket(flame), car = Rides.Car();
        var bow = Bow();
        SceneObject figure = Figure("Figure", isFemale: false, rocket, car, bow), female = Figure("FemaleFigure", isFemale: true);
        var locomotion = new LaneLocomotion { rotationSmooth = new(0, 0.08f, 0), ignoreDirection = true };
        var slide = Attack("SlideAttack", GenericAttackType.PlayerSlide, Volume.Box(1.2f, 1, 1.6f), new(0, 0.5f, 0.9f));
        var impact = Attack("ImpactAttack", GenericAttackType.PlayerImpact, Volume.Box(1.6f, 1, 1.6f), new(0, 0.4f, 0));
        var boost = Attack("BoostAttack", GenericAttackType.PlayerBoost, Volume.Box(2.2f, 2.4f, 3), new(0, 1.1f, 1.2f));
        var giant = Attack("GiantAttack", GenericAttackType.PlayerSpecialSkill, Volume.Box(3.2f, 3.6f, 3), new(0, 1.8f, 1));
        var pad = Attack("PadAttack", GenericAttackType.AccelerationAttack, Volume.Box(2, 2.4f, 3), new(0, 1.1f, 1.2f));
        AttackBox Box(SceneObject of) => of.Get<AttackBox>()!;

        var slideDust = SlideDust();
        var boostWake = Wake("BoostWake", "#FFC93C");
        var padWake = Wake("PadWake", "#5FE0FF");
        var rideWake = Wake("RideWake", "#FF9CC8");
        var glideWake = Wake("GlideWake", "#E4F6FF");
        var strikeWake = Wake("StrikeWake", "#FF8A3C");
        var charge = Wake("Charge", "#FFF08A");
        var pace = Pace();
        var animators = new CharacterAnimatorController { subAnimators = [figure.Get<Animator>()!] };
        var combo = new ComboController();
        // Each has its own: a perfect hit pays when its moment ends.
        TimeScaleController moment = Moment(), answer = Moment();
        var perfect = new PerfectAttackController { timeController = moment };
        var slices = new AvailableTargets();
        TimeScaleController taps = new() { scaleCurve = Curve.Constant(0.2f) }, buttons = new() { scaleCurve = Curve.Constant(0.15f) };
        var counters = new CounterController { counterTimeScale = taps, multipleTouchTimeScale = buttons, counterPerfectTimeScale = answer };
        var weapon = new AttackController();
        var hurt = new TimeScaleController { Duration = 0.26f, scaleCurve = new(new(0, 0), new(0.23f, 0), new(0.24f, 0.3f), new(1, 1)) };
        var goal = new TimeScaleController { Duration = 0.9f, scaleCurve = new(new(0, 0.3f), new(0.6f, 0.4f), new(1, 1)) };
        var config = new PlayerConfig
        {
            attackBoxs = [Box(slide), Box(impact), Box(boost), Box(giant), Box(pad)], sliceAttackBox = slices, counterAttackBox = counters,
        };
        var customization = new CustomizationController
        {
            animatorController = animators, characterBuilder = figure.Get<CharacterBuilder>()!, femaleCharacterBuilder = female.Get<CharacterBuilder>()!,
            carried = [rocket, car, bow], dizzyFx = figure.Get<CharacterBuilder>()!.GetNode(FigureRig.HeadNode).Hang(Dizzy()),
            bow = bow, arrow = bow.Find("Arrow"), boostFx = rideWake.Get<ParticleEffect>(),
        };
        var voice = new RunnerVoice();
        var (giantForm, saddle, hunt) = (new GiantForm(), new Saddle(), new Hunt());
        var boosts = new BoostController
        {
            attackBox = Box(boost), gaintAttackBox = Box(giant), accelerationAttackBox = Box(pad), boostFx = boostWake.Get<ParticleEffect>(),
        };

        var block = Sensor("BlockSensor", Volume.Box(0.9f, 1.2f, 0.5f), new(0, 0.72f, 0.42f), Tags.Block);
        var foot = Sensor("FootSensor", Volume.Box(0.5f, 0.3f, 0.5f), Vector3.Zero, Tags.Ground);
        var enemies = Sensor("EnemySensor", Volume.Box(7, 2, 7), new(0, 1, 4.5f), Tags.Enemy);
        var below = Sensor("FootObstacleSensor", Volume.Box(0.8f, 3, 0.4f), new(0, -1.4f, 0), Tags.Block, Tags.Hole);
        var skills = new SkillManager
        {
            skillConfig = [new()
            {
                skillName = SkillType.TornadoSkill, coolDownTime = 24, para = 1,
                enabledIconName = "Icon_skill_Tornado", disabledIconName = "Icon_skill_Tornado",
            }],
        };
        var runner = new SceneObject("Runner")
        {
            Tag = Tags.Player,
            Layer = Layers.Player,
            Components =
            [
                new CapsuleMover { center = new(0, 0.75f, 0), height = 1.5f, radius = 0.32f },
                config, customization, animators, perfect, slices, counters, weapon, boosts,
                voice, combo, hurt, goal, moment, answer, taps, buttons, giantForm, saddle, hunt,
                new PlayerController
                {
                    locomotion = locomotion, customization = customization, attributeConfig = config, boostController = boosts,
                    comboController = combo, skillManager = skills, perfectAttackController = perfect,
                    availableTargets = slices, counterController = counters, attackController = weapon,
                    voice = voice, victoryAudioFade = 0.6f, hurtTimeScaleController = hurt, goalZoneScaleController = goal,
                    blockSensor = block.Get<SensorController>()!, footSensor = foot.Get<SensorController>()!, enemySensor = enemies.Get<SensorController>()!,
                    footObstacleSensor = below.Get<SensorController>()!, laneFocusX = 1.1f, giant = giantForm, saddle = saddle, hunt = hunt,
                    boostFx = padWake.Get<ParticleEffect>(), glideFx = glideWake.Get<ParticleEffect>(),
                    normalGlideFx = glideWake.Get<ParticleEffect>(), airAttackFx = strikeWake.Get<ParticleEffect>(),
                    skillChargeFx = charge.Get<ParticleEffect>(), runFx = pace.Get<ParticleEffect>(),
                    springRide = spring.Get<Animator>(), rocketRide = rocket.GetBelow<Animator>(), carRide = car.GetBelow<Animator>(), engineFx = flame,
                    moveConfig = new()
                    {
                        spline = lane, emotionConfig = [new() { animationTriggerName = Cues.Happy }, new() { animationTriggerName = "LookBack" }],
                    },
                    rollingConfig = new() { attackBox = Box(slide), slideFx = slideDust.Get<ParticleEffect>() },
                    impactConfig = new() { attackBox = Box(impact) },
                    jumpConfig = new() { curve = new(new(0, 0, 4, 4), new(0.5f, 1), new(1, 0, -4, -4)) },
                    airJumpConfig = new() { curve = new(new(0, 0, 3.6f, 3.6f), new(0.45f, 1), new(1, 0.1f, -3.6f, -3.6f)), duration = 0.6f, scaleY = 1.4f },
                    airAttackConfig = new() { curve = new(new(0, 0, 1.2f, 1.2f), new(0.25f, 0.15f), new(1, -1, -2.4f, -2.4f)), scaleY = 3.5f },
                    crashConfig = new() { canColliderDuration = 1.1f },
                    engineConfig = new() { flyingMaxHeight = 4, carPrepareDuration = 0.4f },
                },
            ],
            Children =
            [
                figure, female, new SceneObject("Locomotion") { Components = [locomotion] }, spring, slideDust, boostWake, padWake,
                rideWake, glideWake, strikeWake, charge, pace, block, foot, enemies, below, slide, impact, boost, giant, pad,
                FootShadow.Build(), HeroWeapon.Build(weapon), HeroWeapon.BuildAims(slices, counters),
                new SceneObject("Skills") { Components = [skills] },
            ],
        };
        figure.Get<Animator>()!.eventTarget = female.Get<Animator>()!.eventTarget = runner;
        return runner;
    }

    /// <summary>Behind and above him; nearer to the middle of the road than he is.</summary>
    public static SceneObject BuildCamera(string weather = "")
    {
        var rig = CameraRig.Build(CameraSeat, pitch: 14, weather: weather);
        return new SceneObject("RunnerCamera")
        {
            Components = [new RunnerCamera { horizontalMoveSpeed = 11, verticalMoveSpeed = 5, turnSpeed = 6 }],
            Children = [rig],
        };
    }

    /// <summary>Waits in his left hand until he needs it.</summary>
    private static SceneObject Bow()
    {
        var hand = Person.Bones["handR"] * new Vector3(-1, 1, 1);
        return new SceneObject("Bow")
        {
            Active = false,
            Layer = Layers.Player,
            Position = hand + new Vector3(0, -0.08f, 0.02f),
            Angles = new(0, 0, 14),
            Scale = new(1.6f),
            Components = [new BoneNode { bone = "handL" }, new ModelRenderer { model = Weapons.LongBow }],
            Children = [new SceneObject("Arrow")
            {
                Layer = Layers.Player, Angles = new(90, 0, 0), Components = [new ModelRenderer { model = Weapons.ArrowShot }],
            }],
        };
    }

    /// <summary>His bones; what he wears comes when the run begins.</summary>
    private static SceneObject Figure(string name, bool isFemale, params SceneObject[] held)
    {
        var figure = FigureRig.Build(name, isFemale, CharacterBuilder.BuilderAnimatorType.InGame, RunnerAnimator.Controller, Layers.Player, Pets);
        figure.Active = !isFemale;
        figure.Add(new AnimatorStateController());
        figure.Add(new FigureFlash());
        foreach (var thing in held) figure.Hang(thing);
        return figure;
    }

    private static TimeScaleController Moment() => new() { Duration = 0.3f, scaleCurve = new(new(0, 0.35f), new(0.6f, 0.45f), new(1, 1)) };

    private static SceneObject SlideDust() => new("SlideDust")
    {
        Active = false,
        Position = new(0, 0.05f, 0.2f),
        Components =
        [
            new ParticleEffect
            {
                loop = true, rate = 34, life = new(0.3f, 0.5f), speed = new(0.6f, 1.8f), spread = 65,
                reach = new(0.25f, 0.03f, 0.2f), size = new(0.16f, 0.3f), endSize = 2.6f,
                startColor = new(1, 0.98f, 0.92f, 0.55f), most = 24,
            },
        ],
    };

    /// <summary>A little dust that hangs behind his heels.</summary>
    private static SceneObject Pace() => new("Pace")
    {
        Active = false,
        Position = new(0, 0.06f, -0.2f),
        Components =
        [
            new ParticleEffect
            {
                loop = true, rate = 9, life = new(0.3f, 0.5f), speed = new(0.2f, 0.7f), spread = 60,
                reach = new(0.16f, 0.02f, 0.1f), size = new(0.06f, 0.13f), endSize = 2.2f,
                startColor = new(1, 0.98f, 0.92f, 0.35f), most = 6,
            },
        ],
    };

    /// <summary>Stars that circle where he has hit his head.</summary>
    private static SceneObject Dizzy() => new("Dizzy")
    {
        Active = false,
        Layer = Layers.Player,
        Components = [new WeaponRotateController { rotateSpeed = 240 }],
        Children =
        [
            .. Enumerable.Range(0, 4).Select(static star => new SceneObject("Star")
            {
                Layer = Layers.Player,
                Position = 0.7f * new Vector3(MathF.Cos(star * MathF.PI / 2), 0, MathF.Sin(star * MathF.PI / 2)),
                Components =
                [
                    new ParticleEffect
                    {
                        loop = true, inWorld = false, burst = 1, life = new(1.02f, 1.02f),
                        speed = default, size = new(0.46f, 0.46f), most = 2, useRealTime = true,
                        sprite = Sprite.Named(EffectPictures.Star.Name), startColor = Color.Hex("#FFE14D"), endColor = Color.Hex("#FFE14D"),
                    },
                ],
            }),
        ],
    };

    /// <summary>Stars that fly off him when he is faster than his legs.</summary>
    private static SceneObject Wake(string name, string color) => new(name)
    {
        Active = false,
        Position = new(0, 0.75f, 0),
        Angles = new(-90, 0, 0),
        Components =
        [
            new ParticleEffect
            {
                loop = true, inWorld = false, rate = 60, life = new(0.25f, 0.45f), speed = new(3, 6),
                spread = 24, reach = new(0.45f, 0.1f, 0.6f), size = new(0.22f, 0.5f), endSize = 0.2f,
                sprite = Sprite.Named(EffectPictures.Star.Name), startColor = Color.Hex(color), endColor = Color.Hex(color + "00"), most = 40,
            },
        ],
    };

    /// <summary>Sparks from the fuse of the rocket.</summary>
    private static SceneObject Flame() => new("Flame")
    {
        Active = false,
        Position = new(0, 0, -0.7f),
        Angles = new(-90, 0, 0),
        Components =
        [
            new ParticleEffect
            {
                loop = true, rate = 150, life = new(0.25f, 0.5f), speed = new(2, 5), spread = 16, size = new(0.16f, 0.4f), endSize = 0.2f, adds = true,
                startColor = Color.Hex("#FFE98A"), endColor = Color.Hex("#FF5A2E00"), most = 80,
            },
        ],
    };

    /// <summary>Meets what has one of the tags, and says when it comes and goes.</summary>
    internal static SceneObject Sensor(string name, Volume shape, Vector3 center, params string[] tags) => new(name)
    {
        Layer = Layers.Player,
        Components =
        [
            new Collider { shape = shape, center = center, isTrigger = true },
            new SensorController { targetTags = tags }, new SensorEnterHandler(), new SensorExitHandler(),
        ],
    };

    private static SceneObject Attack(string name, GenericAttackType type, Volume shape, Vector3 center) => new(name)
    {
        Active = false,
        Layer = Layers.Player,
        Components =
        [
            new Collider { shape = shape, center = center, isTrigger = true },
            new AttackBox { targetTags = [Tags.Enemy, Tags.FlyingEnemy, Tags.Block], damage = new() { attackType = type } },
        ],
    };
}
