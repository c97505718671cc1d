/*
 * Plays the runner's own moves on a headless run and checks his state, lane, height, sound and use
 * of memory. A test opens its own run, brings him to a known place, presses buttons and lets
 * frames pass before it reads the result. Lanes are numbered -1, 0 and 1 from left to right. For
 * sounds, Voice looks up the source that plays a clip, and Heard repeats a step and counts how
 * often that source begins.
 */
using Tallowen.Engine.Sound;
using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Tests.Player;

public sealed class MoveTests
{
    [Fact]
    public void A_step_begins_in_the_frame_of_the_swipe_and_ends_on_the_next_lane()
    {
        using var run = HeadlessRun.On();
        run.At(metres: 10).Press(VirtualButton.Right);
        Assert.True(run.Lane > 0.1f, $"after two frames he is at {run.Lane}");
        run.UntilState(PlayerControllerStateName.IdleState);
        Assert.Equal(1, run.Lane, 3);
        // From the right lane, the left neighbour has to be the very spline that the runner calls
        // the centre.
        Assert.Same(run.Runner.locomotion.CurrentLane!.leftSpline, run.Runner.GetCenterSpline());
    }

    [Theory]
    [InlineData(VirtualButton.Left, VirtualButton.Right, 0, PlayerControllerStateName.IdleState)]
    [InlineData(VirtualButton.Right, VirtualButton.Left, 0, PlayerControllerStateName.IdleState)]
    [InlineData(VirtualButton.Right, VirtualButton.Up, 1, PlayerControllerStateName.JumpState)]
    [InlineData(VirtualButton.Left, VirtualButton.Down, -1, PlayerControllerStateName.SlideState)]
    public void A_swipe_that_comes_during_a_step_is_made_after_it(VirtualButton first, VirtualButton second, float lane, string state)
    {
        using var run = HeadlessRun.On();
        run.At(metres: 10).Press(first);
        // Four frames in, the first step is still going on, so the second button has to be
        // remembered. The 0.45 s that follow must be enough for two steps in turn, yet short
        // enough that a jump or slide is still running when the state is read.
        run.Frames(4);
        run.Press(second);
        run.Seconds(0.45f);
        Assert.Equal((lane, state), (MathF.Round(run.Lane, 3), run.State));
    }

    [Fact]
    public void A_jump_is_as_high_and_as_long_as_its_curve()
    {
        using var run = HeadlessRun.On();
        run.At(metres: 10).Press(VirtualButton.Up);
        var (top, config) = (0f, run.Runner.jumpConfig);
        // Press has already let two frames pass, so the place where the jump began is worked out
        // by going back two frames at running speed.
        var start = run.Place.Z - (2 * run.Runner.MoveSpeed * Clock.FrameSeconds);
        // Samples the height once a frame until the state changes. The highest sample can miss the
        // true top by a little, hence the tolerance below.
        for (; run.State == PlayerControllerStateName.JumpState; run.Frames(1)) top = MathF.Max(top, run.Place.Y);
        Assert.Equal(config.height, top, 0.02f);
        Assert.InRange(run.Place.Z - start, run.Runner.MoveSpeed * config.jumpTime * 0.98f, run.Runner.MoveSpeed * (config.jumpTime + 0.05f));
        Assert.Equal(0, run.Place.Y, 3);
    }

    [Fact]
    public void A_jump_lands_once()
    {
        using var run = HeadlessRun.On();
        run.At(metres: 10).Press(VirtualButton.Up);
        Assert.Equal(1, Heard("RunnerLand", 60, () => run.Frames(1)));
    }

    [Fact]
    public void A_slide_asked_for_again_and_again_is_heard_once()
    {
        using var run = HeadlessRun.On();
        run.At(metres: 10);
        // Every one of the ten steps presses Down again, and a slide already under way must not
        // start its sound anew.
        Assert.Equal(1, Heard("RunnerSlide", 10, () => run.Press(VirtualButton.Down)));
    }

    [Fact]
    public void He_is_as_loud_as_the_player_wants_effects()
    {
        using var run = HeadlessRun.On();
        GameAudioManager.GetInstance()!.SetLevels(music: 1, effects: 0.5f);
        run.At(metres: 10).Press(VirtualButton.Up);
        Assert.Equal(0.5f, Voice("RunnerJump").share);
    }

    [Fact]
    public void Up_in_the_air_jumps_again_and_down_dives_into_a_slide()
    {
        using var run = HeadlessRun.On();
        run.At(metres: 10).Press(VirtualButton.Up);
        run.Seconds(0.3f);
        var height = run.Place.Y;
        // Still in the air, a second Up has to give a state of its own and carry him more than 1 m
        // above the height he had when it was pressed.
        run.Press(VirtualButton.Up);
        Assert.Equal(PlayerControllerStateName.AirJumpState, run.State);
        run.Seconds(0.25f);
        Assert.True(run.Place.Y > height + 1);
        run.UntilState(PlayerControllerStateName.IdleState);

        run.Press(VirtualButton.Up);
        run.Seconds(0.3f);
        // Down in the air must bring him to the ground and into a slide within 0.1 s. The capsule
        // is lower than 1 while he slides and has to be back at 1.5 afterwards, or he would stay
        // small for the rest of the run.
        run.Press(VirtualButton.Down);
        run.Seconds(0.1f);
        Assert.Equal(PlayerControllerStateName.SlideState, run.State);
        Assert.Equal(0, run.Place.Y, 3);
        Assert.True(run.Runner.Owner.Get<CapsuleMover>()!.height < 1);
        run.UntilState(PlayerControllerStateName.IdleState);
        Assert.Equal(1.5f, run.Runner.Owner.Get<CapsuleMover>()!.height);
    }

    [Fact]
    public void At_the_edge_of_the_road_he_bumps_and_runs_on()
    {
        using var run = HeadlessRun.On();
        run.At(metres: 10).Press(VirtualButton.Left);
        run.UntilState(PlayerControllerStateName.IdleState);
        // He is already on the leftmost lane, so this step has nowhere to go and must leave him at
        // -1, running.
        run.Press(VirtualButton.Left);
        run.Seconds(0.5f);
        Assert.Equal((PlayerControllerStateName.IdleState, -1), (run.State, MathF.Round(run.Lane, 3)));
    }

    [Fact]
    public void No_frame_of_his_moves_takes_memory()
    {
        using var run = HeadlessRun.On();
        VirtualButton[] moves =
        [
            VirtualButton.Right, VirtualButton.Up, VirtualButton.Up, VirtualButton.Left, VirtualButton.Down, VirtualButton.Left, VirtualButton.Left,
        ];
        PlayAll();
        run.Seconds(12);
        PlayAll();
        // Runs on to 8 m past the next multiple of 60, so the measured round begins at the same
        // point of each 60 m stretch: from 130 m he goes to 188. The round played earlier keeps
        // first-time allocations out of the count.
        run.Until((MathF.Ceiling(run.Place.Z / 60) * 60) + 8);
        Assert.Equal(0, Allocations.During(PlayAll));

        void PlayAll()
        {
            foreach (var move in moves)
            {
                run.Press(move);
                run.Frames(25);
            }
        }
    }

    /// <summary>
    /// Single throws unless exactly one source carries the clip, so a missing or doubled sound
    /// fails the test here.
    /// </summary>
    private static AudioSource Voice(string name) =>
        Scene.Find<RunnerVoice>()!.Owner.Components.OfType<AudioSource>().Single(source => source.clip!.Name == name);

    /// <summary>How often one of the runner's own sounds begins in so many steps.</summary>
    private static int Heard(string name, int steps, Action step)
    {
        var source = Voice(name);
        var (starts, last) = (0, float.MaxValue);
        for (; steps > 0; steps--)
        {
            step();
            // A sound that plays on gains a whole frame per step and fails this comparison, while
            // one begun anew falls back and passes. After silence last is the greatest float, so
            // any playing sound counts as a beginning.
            if (source.IsPlaying && source.Time < last + (Clock.FrameSeconds / 2)) starts++;
            last = source.IsPlaying ? source.Time : float.MaxValue;
        }

        return starts;
    }
}
