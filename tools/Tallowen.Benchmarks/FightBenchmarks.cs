using BenchmarkDotNet.Attributes;
using Tallowen.Core;
using Tallowen.Run.Testing;

namespace Tallowen.Benchmarks;

/// <summary>Thirty enemies, twelve of them near, under sixty shots: what they cost a frame is the difference to the empty road.</summary>
[MemoryDiagnoser]
public class FightBenchmarks
{
    private const int Frames = 30;

    private static readonly EnemyType[] Kinds = [EnemyType.NormalAttack, EnemyType.JumpAttack, EnemyType.ShootAttack, EnemyType.TankEnemy, EnemyType.NinjaShootEnemy];

    private HeadlessRun run = null!;

    [Params(false, true)]
    public bool HasFight { get; set; }

    [IterationSetup]
    public void Begin()
    {
        run?.Dispose();
        run = HeadlessRun.On();
        run.Runner.attributeConfig.HP = 999;
        if (!HasFight) return;
        var spawner = EnemySpawner.Instance!;
        var lane = run.Runner.locomotion.CurrentSpline!;
        for (var i = 0; i < 60; i++)
        {
            var place = run.Runner.Owner.WorldPosition + new Vector3(((i % 3) - 1) * 2.5f, 0, i < 12 ? 16 + (i * 0.8f) : 30 + i);
            if (spawner.enemyPool.Instances.Count(static one => one.ActiveInScene) < 30)
                spawner.SpawnEnemy(EnemyKind.Of(Kinds[i % Kinds.Length])!.Template, lane, place, new() { hp = 9999 });
        }

        var weapon = run.Runner.attackController!;
        weapon.enableDebug = true;
        for (var i = 0; i < 60; i++)
        {
            weapon.ForceRefreshAttack();
            if (i % 2 == 0) run.Frames(1);
        }
    }

    [Benchmark(OperationsPerInvoke = Frames)]
    public void Frame() => run.Frames(Frames);
}
