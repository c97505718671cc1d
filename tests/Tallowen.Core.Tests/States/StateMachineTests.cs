/*
 * Drives a HierarchicalStateMachine through requests, updates and failures, and reads the outcome
 * from its state names, its log lines and a trace. ChangeState stores a request that the next
 * Update applies, while ForceChangeState acts within the call. The small states at the end write
 * "+", "-" and "." with their name into the shared trace when they are entered, left and updated.
 * Names with "::" address a state inside a composite one.
 */
using Tallowen.Core.States;
using Tallowen.Core.Testing;

namespace Tallowen.Core.Tests.States;

public class StateMachineTests
{
    /// <summary>
    /// Handed to the states as their owner, so they write straight into the list that the tests
    /// compare.
    /// </summary>
    private readonly List<string> trace = [];
    private readonly HierarchicalStateMachine hsm = new(enableDebug: false, owner: "Hero");

    public StateMachineTests()
    {
        // Init already enters IdleState, which leaves a mark; clearing it lets the tests start
        // from an empty trace.
        hsm.Init([new IdleState(trace, hsm), new RunState(trace, hsm), new JumpState(trace, hsm)], nameof(IdleState));
        trace.Clear();
    }

    [Fact]
    public void The_last_request_wins_and_its_state_updates_at_once()
    {
        hsm.ChangeState("JumpState");
        hsm.ChangeState("RunState");
        hsm.Update();

        // JumpState is missing altogether: the second request replaced it before Update applied
        // anything. The new state is also updated in the same call that enters it.
        Assert.Equal(["-IdleState", "+RunState", ".RunState"], trace);
        Assert.Equal(("RunState", "IdleState"), (hsm.CurrentStateName, hsm.PreviousStateName));
    }

    [Fact]
    public void A_protected_request_stands_until_it_has_applied()
    {
        hsm.ChangeState("RunState", overwriteFlag: false);
        hsm.ChangeState("JumpState");
        hsm.Update();
        Assert.True(hsm.In("RunState"));

        // Once the protected request has been applied, the protection is gone and an ordinary
        // request passes again.
        hsm.ChangeState("JumpState");
        hsm.Update();
        Assert.True(hsm.In("IdleState", "JumpState"));
    }

    [Fact]
    public void A_request_made_while_entering_is_dropped_except_in_the_first_state()
    {
        ((JumpState)hsm.GetStateByName("JumpState")!).entered = _ => hsm.ChangeState("IdleState");
        hsm.ChangeState("JumpState");
        hsm.Update();
        // The second Update shows that the request from OnEnter was dropped and not just put off
        // by a frame.
        hsm.Update();
        Assert.True(hsm.In("JumpState"));

        var fresh = new HierarchicalStateMachine();
        var jump = new JumpState(trace, fresh) { entered = _ => fresh.ChangeState("IdleState") };
        // Here OnEnter runs inside Init, and the request it makes survives until the first Update.
        fresh.Init([jump, new IdleState(trace, fresh)], "JumpState");
        fresh.Update();
        Assert.Equal("IdleState", fresh.CurrentStateName);
    }

    [Fact]
    public void Sub_states_change_without_leaving_the_outer_one_and_start_at_the_default()
    {
        hsm.ForceChangeState("JumpState");
        hsm.ForceChangeState("JumpState::JumpingState");
        Assert.Equal("JumpState::JumpingState", hsm.CurrentStateName);
        Assert.True(hsm.In("JumpState"));
        // In compares with the outer state, so the full name of the running sub state doesn't
        // match.
        Assert.False(hsm.In("JumpState::JumpingState"));

        // Asking for the outer state while it is running leaves JumpingState and begins again at
        // the default, RiseState.
        hsm.ForceChangeState("JumpState");
        Assert.Equal("JumpState::RiseState", hsm.CurrentStateName);
        // JumpState writes no marks itself, so the trace holds those of its sub states alone.
        Assert.Equal(["-IdleState", "+RiseState", "-RiseState", "+JumpingState", "-JumpingState", "+RiseState"], trace);
    }

    [Fact]
    public void A_sub_state_of_another_state_brings_its_outer_state()
    {
        hsm.ForceChangeState("JumpState::JumpingState");

        Assert.Equal("JumpState::JumpingState", hsm.CurrentStateName);
        Assert.Equal("-IdleState", trace[0]);
    }

    [Fact]
    public void A_state_ends_by_itself_after_its_time()
    {
        RunningGame.Start();
        var actor = new HierarchicalStateMachine();
        actor.Init([new ChargeState(trace, actor), new RestState(trace, actor)], nameof(RestState));
        void Frames(int count)
        {
            for (; count > 0; count--)
            {
                Clock.Advance();
                actor.Update();
            }
        }

        actor.ChangeState(nameof(ChargeState));
        // The first frame merely applies the request and starts the time in OnEnter. The 0.5
        // seconds therefore run out in frame 31 and not in frame 30.
        Frames(30);
        Assert.Equal(nameof(ChargeState), actor.CurrentStateName);
        Frames(1);
        Assert.Equal(nameof(RestState), actor.CurrentStateName);

        // Left before its time: the next one isn't cut short.
        actor.ChangeState(nameof(ChargeState));
        Frames(29);
        // Enters the same state again, which has to start its time anew. Together the two runs
        // last 58 frames, so an end left over from the first entry would have struck by now.
        actor.ForceChangeState(nameof(ChargeState));
        Frames(29);
        Assert.Equal(nameof(ChargeState), actor.CurrentStateName);
    }

    [Theory]
    [InlineData("")]
    [InlineData("::")]
    [InlineData("A::B::C")]
    public void A_malformed_name_changes_nothing(string name)
    {
        using var log = new LogLines();
        hsm.ForceChangeState(name);

        // An empty trace means that the name is checked before IdleState is left.
        Assert.Empty(trace);
        Assert.Equal([$"Error|HierarchicalStateMachine (Hero)|Invalid state name: {name}"], log.Lines);
    }

    [Fact]
    public void An_unknown_name_leaves_a_machine_that_goes_on()
    {
        using var log = new LogLines();
        // Unlike a malformed name, a well-formed one without a state does cost the current state:
        // the machine then stands in none and reports an empty name. Update has to bear that, and
        // a later request has to lead out of it.
        hsm.ForceChangeState("NoState");
        hsm.Update();
        Assert.Equal("", hsm.CurrentStateName);
        Assert.False(hsm.In("IdleState"));

        hsm.ChangeState("RunState");
        hsm.Update();
        Assert.Equal("RunState", hsm.CurrentStateName);
        Assert.Equal(["Error|HierarchicalStateMachine|Invalid state name: NoState"], log.Lines);
    }

    [Fact]
    public void A_failing_state_is_not_entered_again_each_frame()
    {
        ((JumpState)hsm.GetStateByName("JumpState")!).entered = _ => throw new InvalidOperationException();
        hsm.ChangeState("JumpState");
        // The exception reaches the caller of Update. The next Update must not throw, so the
        // request has to be gone even though entering failed.
        Assert.Throws<InvalidOperationException>(hsm.Update);

        hsm.Update();
    }

    [Fact]
    public void Debug_lines_name_what_was_replaced_and_rejected()
    {
        using var log = new LogLines();
        hsm.enableDebug = true;
        // The second request replaces the first and is protected, so the third is rejected. The
        // Info line comes only from Update and names the change that really took place.
        hsm.ChangeState("JumpState");
        hsm.ChangeState("RunState", overwriteFlag: false);
        hsm.ChangeState("IdleState");
        hsm.Update();

        Assert.Equal(
            [
                "Warn|HierarchicalStateMachine (Hero)|ChangeState will replace state JumpState with RunState",
                "Warn|HierarchicalStateMachine (Hero)|Reject state changing from RunState to IdleState",
                "Info|HierarchicalStateMachine (Hero)|Change state from IdleState to RunState",
            ],
            log.Lines);
    }

    [Fact]
    public void Changing_updating_and_asking_cost_no_memory()
    {
        var found = 0;
        void Play()
        {
            trace.Clear();
            hsm.ChangeState("JumpState");
            hsm.Update();
            hsm.ChangeState("JumpState::JumpingState");
            hsm.Update();
            if (hsm.CurrentStateName == "JumpState::JumpingState") found++;
            if (hsm.In("A", "B", "C", "D", "JumpState")) found++;
        }

        // The first rounds pay for what is made once, such as the joined marks and the room in the
        // trace, which Clear keeps. Measuring starts after them.
        Play();
        Play();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++) Play();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        // Two hits in each of 2 + 100 rounds make 204, proof that the measured calls really did
        // their work.
        Assert.Equal(204, found);
    }

    /// <summary>
    /// Shows the machine's calls as text. Its owner is the trace list itself, and name comes from
    /// the base class.
    /// </summary>
    private abstract class TracedState(List<string> trace, HierarchicalStateMachine hsm) : State<List<string>>(trace, hsm)
    {
        // Joined once, since the memory test runs through here.
        private readonly string[] marks = new string[3];

        public override void OnEnter() => owner.Add(marks[0] ??= "+" + name);

        public override void OnExit() => owner.Add(marks[1] ??= "-" + name);

        public override void Update() => owner.Add(marks[2] ??= "." + name);
    }

    private sealed class IdleState(List<string> trace, HierarchicalStateMachine hsm) : TracedState(trace, hsm);

    private sealed class RunState(List<string> trace, HierarchicalStateMachine hsm) : TracedState(trace, hsm);

    private sealed class RiseState(List<string> trace, HierarchicalStateMachine hsm) : TracedState(trace, hsm);

    private sealed class JumpingState(List<string> trace, HierarchicalStateMachine hsm) : TracedState(trace, hsm);

    private sealed class RestState(List<string> trace, HierarchicalStateMachine hsm) : TracedState(trace, hsm);

    /// <summary>
    /// Writes no marks; it asks for RestState 0.5 seconds after each entry.
    /// </summary>
    private sealed class ChargeState(List<string> trace, HierarchicalStateMachine hsm) : State<List<string>>(trace, hsm)
    {
        public override void OnEnter() => After(0.5f, nameof(RestState));
    }

    /// <summary>
    /// Passes the trace on to its two sub states and lets a test hook into the moment of entering
    /// through the field entered.
    /// </summary>
    private sealed class JumpState : CompositeState<List<string>>
    {
        public Action<string>? entered;

        public JumpState(List<string> trace, HierarchicalStateMachine hsm)
            : base(trace, hsm) => Init([new RiseState(trace, hsm), new JumpingState(trace, hsm)], nameof(RiseState));

        public override void OnEnter()
        {
            // Has to come first: it enters the default sub state, and the next line relies on
            // currentState being set.
            base.OnEnter();
            entered?.Invoke(currentState!.Name);
        }
    }
}
