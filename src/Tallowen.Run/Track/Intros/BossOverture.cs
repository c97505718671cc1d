using Tallowen.Engine.Art;

namespace Tallowen.Run.Track.Intros;

/// <summary>
/// Before an episode with a boss: he stands across the road and shows off, two extras applaud, he leaps away,
/// and the hero sets off after him.
/// </summary>
public static class BossOverture
{
    private const float BossAt = HeroAt + 11;
    private const float HeroAt = RunScene.StartAt - 6;
    private const string Dust = "Dust", Landing = "Landing";

    private static readonly Clip Meeting = new($"""
        2.6 once
        FirstEye px 0:0 1:-.7 | pz 0:0 1:1.2 | y 0:0 1:3
        Boss     py 0:9 .12:0 .74:0 .92:10 1:14 | pz .74:0 1:9
        ! .12 OnPlayFxEvent {Landing}
        ! .3 OnLateCarAnimationEvent StartTaunt
        ! .34 OnLeftEnemyAnimationEvent Jump
        ! .44 OnRightEnemyAnimationEvent Jump
        ! .74 OnPlayFxEvent {Dust}
        """);

    /// <summary>First his face, then around him to where he is seen while he runs.</summary>
    private static readonly Clip Answer = new("""
        1.9 once
        Around y 0:0 .45:8 .6:28 .85:150 1:170
        Eye    py .45:0 1:1.2 | pz .45:0 1:1.2
        ! .08 OnCharacterAnimationEvent Happy
        """);

    /// <param name="boss">Who waits at the end of the road.</param>
    /// <param name="screen">Hidden while this plays.</param>
    public static SceneObject Build(EnemyType boss, SceneObject screen)
    {
        var villain = new SceneObject("Boss")
        {
            Tag = Tags.Enemy, Layer = Layers.Enemy, Position = new(0, 0, BossAt),
            Components = [new Body(), new Collider { shape = Volume.Box(1.6f, 2, 1.6f), center = new(0, 1, 0), isTrigger = true }],
            Children = [BossCast.Figure(boss)],
        };
        SceneObject left = Extra(Extras.Extra, -1.5f), right = Extra(Extras.Heckler, 3), dust = Puff(Dust), landing = Puff(Landing);
        SceneObject from = new("From") { Position = new(0, 0, HeroAt) }, to = new("To") { Position = new(0, 0, HeroAt) };
        Camera firstEye = new() { fieldOfView = 52 }, eye = new() { fieldOfView = 48 };
        Animator first = new() { controller = Scene(Meeting) }, second = new() { controller = Scene(Answer) };
        SceneObject actors = new("Actors") { Active = false, Children = [villain, left, right, dust, landing, Stand()] };
        var intro = new SequenceAnimatorController
        {
            firstModelPoint = from, modelPoint = to, firstIntroCamera = firstEye, introCamera = eye,
            firstAnimator = first, secondAnimator = second, gameGUI = screen, enableTargets = [actors],
            firstAnimationDuration = Meeting.Seconds, maxDuration = Answer.Seconds, cameraCrossFadeDuration = 0.6f,
            leftEnemy = left.GetBelow<Animator>(), rightEnemy = right.GetBelow<Animator>(),
            lateCar = villain.GetBelow<Animator>(), fxs = [dust.Get<ParticleEffect>()!, landing.Get<ParticleEffect>()!],
        };
        var whole = new SceneObject("Intro")
        {
            Components = [intro],
            Children =
            [
                from, to,
                new("Meeting")
                {
                    Components = [first],
                    Children = [actors, new("FirstEye") { Position = new(2.1f, 1.9f, HeroAt - 4.6f), Angles = new(-1, -11, 0), Components = [firstEye] }],
                },
                new("Answer")
                {
                    Components = [second],
                    Children = [new("Around")
                    {
                        Position = new(0, 0, HeroAt),
                        Children = [new("Eye") { Position = new(-0.7f, 1.35f, 3.2f), Angles = new(4, 168, 0), Components = [eye] }],
                    }],
                },
            ],
        };
        first.eventTarget = second.eventTarget = whole;
        return whole;
    }

    /// <summary>What he lands on.</summary>
    private static SceneObject Stand() => new("Stand")
    {
        Position = new(0, 0, BossAt), Scale = new(1.3f),
        Components =
        [
            new ModelRenderer { model = Art.Things.Obstacles.Crate }, new LevelObstacle { wreckTemplate = Wrecks.Crate },
            new DamageZone { targetTags = [Tags.Enemy] }, new Collider { shape = Volume.Box(1.5f, 1.3f, 1.3f), center = new(0, 0.65f, 0), isTrigger = true },
        ],
    };

    private static AnimatorController Scene(Clip clip) => new(new AnimatorLayer("Scene", new("Wait"), new("Intro", clip)));

    private static SceneObject Extra(Engine.Art.Model model, float x)
    {
        var extra = EnemyParts.Figure(model, EnemyMoves.Make(CrowdMoves.Idle, CrowdMoves.Stroll), Vector3.One);
        (extra.Position, extra.Angles) = (new(x, 0, BossAt - 4), new(0, x * 14, 0));
        return extra;
    }

    private static SceneObject Puff(string name)
    {
        var puff = GameEffects.Throw(EffectPictures.Puff, 22, 0.8f, "#FFF4E4D0") with { Size = new(0.6f, 1.3f), Speed = new(2.4f, 5), Spread = 88, Drag = 3 };
        var effect = puff.Build();
        effect.playOnActivate = false;
        return new SceneObject(name) { Position = new(0, 0.2f, BossAt - 0.6f), Components = [effect] };
    }
}
