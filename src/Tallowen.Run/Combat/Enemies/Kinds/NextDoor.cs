namespace Tallowen.Run.Combat.Enemies.Kinds;

/// <summary>隔壁馆的快腿: a violet copy of the waiter who runs along and takes the coins of his lane.</summary>
public static class NextDoor
{
    private static readonly AnimatorController Moves = new(
        new AnimatorLayer("Legs", new("Idle", Art.Motion.Moves.Idle), new("Run", Art.Motion.Moves.Run)),
        new AnimatorLayer(
                "Body", new("Idle", Art.Motion.Moves.Idle), new(EnemyMoves.Null),
                new("Find", Art.Motion.Moves.Wave), new("Jump", Art.Motion.Moves.Jump) { Tag = "Jump" },
                new("Slide", Art.Motion.Moves.Slide) { Tag = "Slide" }, new("LookBack", RunnerMoves.LookBack),
                new("Hit", Art.Motion.Moves.Hit) { Tag = "CounterHurt" })
            .On("Find", "Find", fade: 0.1f).On("Jump", "Jump", fade: 0.05f)
            .On("EnterSlide", "Slide", fade: 0.05f).On("LookBack", "LookBack", fade: 0.1f).On("Hit", "Hit")
            .AtEnd("Find", EnemyMoves.Null, 0.1f).AtEnd("Jump", EnemyMoves.Null, 0.08f).AtEnd("Slide", EnemyMoves.Null, 0.08f)
            .AtEnd("LookBack", EnemyMoves.Null, 0.1f).AtEnd("Hit", EnemyMoves.Null, 0.1f));

    public static readonly EnemyKind Rival = new(EnemyType.RivalRunner, new($"Enemy/{EnemyType.RivalRunner}", static () =>
    {
        // He runs ahead by so much; the time in which he notices the runner brings them together.
        const float ahead = 1.2f, notices = 0.7f, pace = 12;
        var way = new LaneLocomotion { ignoreDirection = true, switchDuration = 0.3f };
        var guide = new NavagationGuider { locomotion = way, reach = 110 };
        var dust = Dust("RunDust", 14);
        var slide = Dust("SlideDust", 34);
        var body = new SceneObject(nameof(EnemyType.RivalRunner))
        {
            Tag = Tags.Enemy,
            Layer = Layers.Enemy,
            Components = [new CapsuleMover { center = new(0, 0.75f, 0), height = 1.5f, radius = 0.32f }, way, guide],
            Children =
            [
                new("Figure")
                {
                    Layer = Layers.Enemy,
                    Components = [new Skeleton { rig = Person.Bones }, new Animator { controller = Moves }, new AnimatorStateController()],
                    Children = [new("Skin") { Layer = Layers.Enemy, Components = [new SkinnedPart { model = Extras.Rival, rig = Person.Bones }] }],
                },
                dust, slide, FootShadow.Build(),

                // Who comes up behind him catches him.
                new("Back")
                {
                    Tag = Tags.Enemy, Layer = Layers.Enemy,
                    Components = [new Collider { shape = Volume.Box(0.8f, 1.5f, 1.7f), center = new(0, 0.8f, -0.95f), isTrigger = true }],
                },
            ],
        };
        body.Add(new NavagationEnemy
        {
            navagationGuider = guide, moveSensor = EnemyParts.Sensor("Way", body, Volume.Box(12, 4, 1), new(0, 2, -ahead - (notices * pace))),
            collectSensor = EnemyParts.Sensor("Hands", body, Volume.Box(1.2f, 2, 1), new(0, 1, 0.6f), Tags.Collectable),
            collectFx = GameEffects.RivalTakes, leaveFx = GameEffects.RivalLeaves,
            findAnimationTime = notices, counterMaxCount = 5, counterTimeSpan = 0.6f, hurtScale = Vector3.One,
            runFx = dust.Get<ParticleEffect>(), slideFx = slide.Get<ParticleEffect>(), hitPrefab = GameEffects.Hit,
            hurtDrop = body.Add(new DropController { drops = [new(TossedCoin.Template, EnemyFigures.Of(EnemyType.RivalRunner).Coins)] }),
            idleAnimationConfig = [new() { animationTriggerName = "LookBack" }], randomAnimationConfig = [new() { animationTriggerName = "Hit" }],
        });

        // The hands reach for what lies on the road, which zones can't touch.
        body.Find("Hands")!.Layer = Layers.Enemy;
        body.Add(new NameTag
        {
            sign = body.Hang(new SceneObject("Name")
            {
                Position = new(0, 2.35f, 0),
                Components = [new SpriteRenderer
                {
                    sprite = Sprite.Named(FightPictures.NextDoor.Name), size = new(1.5f, 0.58f), facesCamera = true, sorting = 6,
                }],
            }),
        });
        return body;
    }), 2)
    {
        SpawnDistance = 60,
    };

    private static SceneObject Dust(string name, float rate) => new(name)
    {
        Active = false,
        Position = new(0, 0.05f, -0.1f),
        Components =
        [
            new ParticleEffect
            {
                loop = true, rate = rate, life = new(0.3f, 0.45f), speed = new(0.3f, 0.9f),
                spread = 60, reach = new(0.12f, 0.02f, 0.1f), size = new(0.12f, 0.2f), endSize = 3.2f,
                startColor = new(1, 1, 1, 0.42f), most = 16,
            },
        ],
    };
}
