/*
 * Describes the enemy who stands in the lane and is answered by counters: his animation, his body
 * and his fighting parts. Kind ties his type to a template whose function builds the figure and
 * the body, then adds CounterEnemy to it. The lane follower is made first because the body carries
 * it and CounterEnemy steers by the same one.
 */
namespace Tallowen.Run.Combat.Counter;

/// <summary>对戏的: the runner's own costume, and a moustache.</summary>
public static class SparringActor
{
    /// <summary>
    /// Find and Attack fall back to the empty state when they end, while Hurt leads into itself and
    /// so goes on until another trigger takes over. Die has no way out here.
    /// </summary>
    private static readonly AnimatorController Controller = new(
        new AnimatorLayer("Legs", new AnimatorState("Idle", Moves.Guard)),
        new AnimatorLayer("Body", new(EnemyMoves.Null), new("Find", Moves.Wave) { Tag = "Find" }, new("Attack", Moves.Smash) { Tag = "Attack" },
                new("Hurt", Moves.Hit) { Tag = "Hurt", SpeedValue = "HurtSpeed" }, new("Die", Moves.Bow))
            .On("Find", "Find", fade: 0.1f).On("Attack", "Attack", fade: 0.05f).On("CounterHurt", "Hurt", fade: 0.03f).On("Die", "Die", fade: 0.1f)
            .AtEnd("Find", EnemyMoves.Null, 0.1f).AtEnd("Attack", EnemyMoves.Null, 0.1f).AtEnd("Hurt", "Hurt"));

    public static readonly EnemyKind Kind = new(EnemyType.CounterEnemy, new($"Enemy/{EnemyType.CounterEnemy}", static () =>
    {
        var figures = EnemyFigures.Of(EnemyType.CounterEnemy);
        var way = new LaneLocomotion();
        var figure = EnemyParts.Figure(Extras.Sparring, Controller, new(1.06f), Person.Bones);
        // The capsule's centre at 0.75 is half its height of 1.5, which puts its lower end at the
        // body's origin.
        var body = new SceneObject(nameof(EnemyType.CounterEnemy))
        {
            Tag = Tags.Enemy,
            Layer = Layers.Enemy,
            Components = [new CapsuleMover { center = new(0, 0.75f, 0), height = 1.5f, radius = 0.32f }, way, new DuelPose { figure = figure }],
            Children =
            [
                figure, FootShadow.Build(),

                // He stops the runner on whatever lane he comes.
                new("Way")
                {
                    Tag = Tags.Enemy, Layer = Layers.Enemy,
                    Components = [new Collider { shape = Volume.Box(11.5f, 1.6f, 2.4f), center = new(0, 1, 1.2f), isTrigger = true }],
                },
            ],
        };
        // Added after the body is made, because the sensor and the attack box are built with that
        // body as an argument.
        body.Add(new CounterEnemy
        {
            locomotion = way, hitFx = GameEffects.ShotHit,

            // His bow is to be seen before the runner runs on.
            counterAttackTime = 1.2f, connectTaskType = [KPIType.KillEnemy], sensor = EnemyParts.Sensor("Sight", body, Volume.Box(12, 4, 1), new(0, 2, -14)),
            attackBox = EnemyParts.Blow("Blow", body, Volume.Box(1, 1, 1), new(0, 0.8f, -0.8f), figures.Damage, GenericAttackType.EnemyCounter),
            deathConfig = new() { duration = 0.9f, deathFxTemplate = GameEffects.InkSplash, offset = new(0, 0.8f, 0) },
        });
        return body;
    }), 2);
}
