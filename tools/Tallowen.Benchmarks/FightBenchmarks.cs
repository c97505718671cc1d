/*
 * Measures frames of a run with and without a fight. Begin makes a new run before each iteration,
 * fires the shots first and then places the enemies, so that Frame starts from the same full scene
 * each time.
 */
using BenchmarkDotNet.Attributes;

namespace Tallowen.Benchmarks;

/// <summary>Thirty enemies, twelve of them near, under sixty shots: what they cost a frame is the difference to the empty road.</summary>
[MemoryDiagnoser]
public class FightBenchmarks
{
    private const int Frames = 30, Enemies = 30, Shots = 60;

    private static readonly EnemyType[] Kinds =
    [
        EnemyType.NormalAttack, EnemyType.JumpAttack, EnemyType.ShootAttack, EnemyType.NinjaShootEnemy, EnemyType.TankEnemy,
    ];

    private HeadlessRun run = null!;

    [Params(false, true)]
    public bool HasFight { get; set; }

    [IterationSetup]
    public void Begin()
    {
        run?.Dispose();
        run = HeadlessRun.On();
        // Enough health for the runner to last through the measured frames.
        run.Runner.attributeConfig.HP = 999;
        if (!HasFight) return;

        // Slow ones, so that all are still under way when the enemies come.
        var weapon = run.Runner.attackController!;
        (weapon.enableDebug, weapon.velocity) = (true, 14);
        for (var i = 0; i < Shots; i++)
        {
            weapon.ForceRefreshAttack();
            run.Frames(1);
        }

        weapon.enableDebug = false;
        var spawner = EnemySpawner.Instance!;
        var lane = run.Runner.locomotion.CurrentSpline!;
        for (var i = 0; i < Enemies; i++)
        {
            // Enemies take the three lanes in turn. The first twelve stand 16 to 24.8 ahead, the
            // others 42 to 59.
            var place = run.Runner.Owner.WorldPosition + new Vector3(((i % 3) - 1) * 2.5f, 0, i < 12 ? 16 + (i * 0.8f) : 30 + i);
            // When a kind can't be spawned the next one is tried; after seven failures for one
            // enemy the setup gives up.
            for (var kind = i; spawner.SpawnEnemy(EnemyKind.Of(Kinds[kind % Kinds.Length])!.Template, lane, place, new() { hp = 9999 }) is null; kind++)
                if (kind > i + Kinds.Length) throw new InvalidOperationException("Too few enemies");
        }

        // Too few shots would make the fight look cheaper than it is, so the setup fails instead.
        var live = new List<Bullet>();
        Scene.FindAll(live);
        if (live.Count < Shots) throw new InvalidOperationException($"Only {live.Count} shots are under way");
    }

    [Benchmark(OperationsPerInvoke = Frames)]
    public void Frame() => run.Frames(Frames);
}
