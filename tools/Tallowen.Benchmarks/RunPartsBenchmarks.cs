/*
 * Measures a state machine and an object pool, which Begin fills once for all benchmarks. The
 * machine has a plain state and a composite one, so a change between them also enters or leaves a
 * nested state.
 */
using BenchmarkDotNet.Attributes;
using Tallowen.Core.States;
using Tallowen.Engine.Pooling;

namespace Tallowen.Benchmarks;

/// <summary>What every actor of a run does each frame; none of it may take memory.</summary>
[MemoryDiagnoser]
public class RunPartsBenchmarks
{
    private static readonly Template Coin = new("Benchmarks/Coin", static () => new SceneObject("Coin") { Children = [new("Glow"), new("Body")] });

    private readonly HierarchicalStateMachine hsm = new();
    private readonly ObjectPool pool = new();

    [GlobalSetup]
    public void Begin()
    {
        RunningGame.Start();
        hsm.Init([new IdleState(hsm), new JumpState(hsm)], nameof(IdleState));
        Scene.Add(new SceneObject("Pool") { Components = [pool] });
        pool.RegisterTemplate(Coin, 100, willGrow: true, capacity: 0);
    }

    [Benchmark]
    public void UpdateStates() => hsm.Update();

    [Benchmark]
    public void ChangeStates()
    {
        // Switches to the other state on each call, so no call asks for the state that is already
        // current.
        hsm.ChangeState(hsm.In(nameof(IdleState)) ? "JumpState" : "IdleState");
        hsm.Update();
    }

    /// <summary>
    /// Idle is last in the list, so all names are compared before it matches; the second test runs
    /// only if the first holds.
    /// </summary>
    [Benchmark]
    public bool TestStates() => hsm.In("HurtState", "DeadState", "SlideState", "AttackState", "IdleState") && hsm.CurrentStateName == "JumpState::RiseState";

    /// <summary>Is to stay under 10 µs.</summary>
    [Benchmark]
    public void TakeAndGiveBack()
    {
        // The coin goes back within the same call, so the pool is as full for the next one.
        var coin = pool.GetFreeObject(Coin)!;
        coin.Active = true;
        pool.SetFreeObject(coin);
    }

    private sealed class IdleState(HierarchicalStateMachine hsm) : State<object>(hsm, hsm);

    private sealed class RiseState(HierarchicalStateMachine hsm) : State<object>(hsm, hsm);

    /// <summary>
    /// Starts in its child, which is why the full name of the current state reads
    /// JumpState::RiseState.
    /// </summary>
    private sealed class JumpState : CompositeState<object>
    {
        public JumpState(HierarchicalStateMachine hsm)
            : base(hsm, hsm) => Init([new RiseState(hsm)], nameof(RiseState));
    }
}
