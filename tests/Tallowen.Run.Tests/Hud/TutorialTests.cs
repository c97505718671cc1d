/*
 * Plays lessons on short drawn roads and checks when they stop the run, which input releases it,
 * and when they must not appear or must give way. TutorialManager is given a trigger, directly or
 * by a Lesson element in the road; InputGuiderHint or GameElementSplineMove then shows the hint,
 * and Clock.NextScale tells whether time stands still (0) or runs (1). The last test needs no road
 * and drives a HintViewModel frame by frame. Since lessons begin with a delay, the tests let some
 * time pass before they look.
 */
using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Tests.Hud;

public sealed class TutorialTests
{
    /// <summary>
    /// Each row names a lesson, a gesture that must not release it, one that must, and the state
    /// which the right one starts. The wrong press comes first, while time stands still, so the
    /// release can only be due to the second.
    /// </summary>
    [Theory]
    [InlineData(TutorialTrigger.Jump, VirtualButton.Left, VirtualButton.Up, PlayerControllerStateName.JumpState)]
    [InlineData(TutorialTrigger.Roll, VirtualButton.Up, VirtualButton.Down, PlayerControllerStateName.SlideState)]
    [InlineData(TutorialTrigger.SideLeft, VirtualButton.Right, VirtualButton.Left, PlayerControllerStateName.StepLeftState)]
    public void The_run_waits_for_the_gesture_that_it_asks_for(TutorialTrigger lesson, VirtualButton wrong, VirtualButton right, string state)
    {
        using var run = HeadlessRun.On("middle  ..............................");
        var (hints, lessons) = (InputGuiderHint.Instance!, TutorialManager.Instance!);
        lessons.SetCurrentPendingTrigger(TutorialTrigger.LockInput);
        lessons.SetCurrentPendingTrigger(lesson);
        run.Seconds(0.7f);
        Assert.Equal(0, Clock.NextScale);
        run.Press(wrong);
        run.Frames(3);
        Assert.Equal((0, true), (Clock.NextScale, hints.EnableDesc));
        run.Press(right);
        // The gesture itself has to start the move, so the state is read before any further frames
        // are run; the clock and the hint get two more.
        Assert.Equal(state, PlayerController.Instance!.Hsm.CurrentStateName);
        run.Frames(2);
        Assert.Equal((1, false), (Clock.NextScale, hints.EnableDesc));
    }

    /// <summary>
    /// The press comes while LockInput is pending and the lesson follows later. After 0.3 seconds
    /// it still counts, so he jumps and no key is asked for; after 0.8 it is too old and the hint
    /// asks.
    /// </summary>
    [Theory]
    [InlineData(0.3f, true)]
    [InlineData(0.8f, false)]
    public void A_press_shortly_before_a_lesson_is_its_answer(float seconds, bool counts)
    {
        using var run = HeadlessRun.On("middle  ..............................");
        TutorialManager.Instance!.SetCurrentPendingTrigger(TutorialTrigger.LockInput);
        run.Press(VirtualButton.Up);
        run.Seconds(seconds);
        // Were he still in the air, the JumpState below could stem from the press itself and not
        // from the lesson.
        Assert.True(run.Runner.IsGrounded);
        TutorialManager.Instance.SetCurrentPendingTrigger(TutorialTrigger.Jump);
        Assert.Equal((!counts, counts), (InputGuiderHint.Instance!.AsksForKey, run.State == PlayerControllerStateName.JumpState));
    }

    /// <summary>
    /// The first two rows put something in his way, so the lesson has to come and pressing Down has
    /// to be enough to pass unhurt. On the empty road of the third row the lesson must never ask.
    /// </summary>
    [Theory]
    [InlineData("Roll", "middle  ...........E..................", true)]
    [InlineData("BrokenCrate", "middle  ...........x..................", true)]
    [InlineData("BrokenCrate", "middle  ..............................", false)]
    public void A_lesson_about_somebody_waits_for_him_and_who_does_as_it_says_is_safe(string lesson, string road, bool comes)
    {
        // The drawing is the last piece after splitting at spaces; the two spaces in the row leave
        // an empty piece in between, which this index passes over.
        var row = road.Split(' ')[^1];
        using var run = HeadlessRun.On(new ChunkDrawing
        {
            Id = "lesson", Group = "GroupElude", Left = "", Middle = row, Right = "",
            Extras = [new() { At = 2, To = 28, Element = "Lesson", Lesson = Enum.Parse<TutorialTrigger>(lesson) }],
        });
        TutorialManager.Instance!.IsFirstTime = true;
        var hasCome = false;
        // The 600 frames bound the loop in case the lesson holds him and he never gets to 34.
        for (var i = 0; i < 600 && run.Place.Z < 34; i++)
        {
            run.Frames(1);
            // Down is pressed only while time stands still and a key is asked for, so before that
            // he gets no help that could hide a lesson coming too late.
            if (Clock.NextScale > 0 || !InputGuiderHint.Instance!.AsksForKey) continue;
            hasCome = true;
            run.Press(VirtualButton.Down);
        }

        // Besides the hearts, this looks at what a lesson could leave behind: the attack has to be
        // enabled and the tutorial mode off, whether the lesson came or not.
        Assert.Equal((comes, run.FullHp, true, false), (hasCome, run.Hp, run.Runner.attackController!.Enabled, run.Runner.tutorialMode));
    }

    /// <summary>
    /// The cart stands in the middle lane. Who stays there is asked to step left; who has stepped
    /// right beforehand has passed it, and the gesture would only lead him back into its lane.
    /// </summary>
    [Theory]
    [InlineData(VirtualButton.None, true)]
    [InlineData(VirtualButton.Right, false)]
    public void Nobody_is_sent_back_before_the_cart_that_he_has_avoided(VirtualButton before, bool comes)
    {
        using var run = HeadlessRun.On(new ChunkDrawing
        {
            Id = "lesson", Group = "GroupElude", Left = "", Middle = "............W.................", Right = "",
            Extras = [new() { At = 18, Element = "Lesson", Lesson = TutorialTrigger.SideLeft }],
        });
        TutorialManager.Instance!.IsFirstTime = true;
        if (before != VirtualButton.None) run.Press(before);
        run.Seconds(4);
        Assert.Equal(comes, InputGuiderHint.Instance!.AsksForKey);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_skill_is_taught_when_it_can_be_used_and_the_run_goes_on_with_it(bool byKey)
    {
        using var run = HeadlessRun.On("middle  ..............................");
        var (hints, skill) = (InputGuiderHint.Instance!, SkillManager.Instance!.CharacterSkill!);
        // A timer at 0 makes the skill ready, as the lesson is about a skill that can be used at
        // once.
        skill.CurrentTimer = 0;
        TutorialManager.Instance!.SetCurrentPendingTrigger(TutorialTrigger.Skill);
        run.Seconds(0.7f);
        Assert.Equal((0, true), (Clock.NextScale, hints.EnableSkillHint));
        // The key and the button on the screen have to release the run alike.
        if (byKey) run.Press(Key.E);
        else run.Click("Skill");
        run.Seconds(2);
        Assert.Equal((1, false, false), (Clock.NextScale, hints.EnableSkillHint, skill.TutorialMode));
        Assert.True(skill.CurrentTimer < skill.coolDownTime);
    }

    /// <summary>While the run slows down he grows, or picks up what hides his skill.</summary>
    [Theory]
    [InlineData(EffectType.GaintPlayerStateEffect)]
    [InlineData(EffectType.InvinciblePlayerStateEffect, EffectType.PerfectPlayerStateEffect)]
    public void Who_loses_his_skill_as_its_lesson_begins_isnt_held_by_it(params EffectType[] powers)
    {
        using var run = HeadlessRun.On("middle  ..............................");
        SkillManager.Instance!.CharacterSkill!.CurrentTimer = 0;
        TutorialManager.Instance!.SetCurrentPendingTrigger(TutorialTrigger.Skill);
        // The powers have to come while the run slows down, before it waits for the player. The
        // tests above find the clock at 0 after 0.7 seconds, so 0.2 is early enough.
        run.Seconds(0.2f);
        foreach (var power in powers) ItemEffectManager.Instance!.AddEffect($"{power}", EffectDisplayType.Collected, force: false);
        run.Seconds(1);
        Assert.Equal((1, false, false), (Clock.NextScale, InputGuiderHint.Instance!.EnableDesc, run.Runner.tutorialMode));
    }

    [Fact]
    public void Who_dies_as_a_lesson_begins_isnt_held_by_it()
    {
        using var run = HeadlessRun.On("middle  ..............................");
        TutorialManager.Instance!.SetCurrentPendingTrigger(TutorialTrigger.Jump);
        run.Seconds(0.2f);
        run.Runner.ForceChangeState(PlayerControllerStateName.CrashState);
        run.UntilState(PlayerControllerStateName.WaittingReviveState);
        // This is read only when he waits for a revive, so a hint that had outlived the crash
        // would show here.
        Assert.False(InputGuiderHint.Instance!.EnableDesc);
    }

    [Fact]
    public void Who_begins_to_grow_as_a_lesson_begins_can_answer_it()
    {
        using var run = HeadlessRun.On("middle  ..............................");
        TutorialManager.Instance!.SetCurrentPendingTrigger(TutorialTrigger.Jump);
        // The effect is forced in the same frame as the lesson, so both begin together; a second
        // later Up still has to be taken as the answer.
        ItemEffectManager.Instance!.AddEffect(nameof(EffectType.GaintPlayerStateEffect), EffectDisplayType.None, force: true);
        run.Seconds(1);
        run.Press(VirtualButton.Up);
        run.Frames(2);
        Assert.Equal((1, false), (Clock.NextScale, InputGuiderHint.Instance!.EnableDesc));
    }

    [Fact]
    public void A_lesson_without_a_gesture_goes_by_itself()
    {
        using var run = HeadlessRun.On("middle  ..............................");
        var (hints, lessons) = (InputGuiderHint.Instance!, TutorialManager.Instance!);
        lessons.SetCurrentPendingTrigger(TutorialTrigger.AttackHint);
        // No frame has run yet: the text appears with the call itself, and the clock stays at 1
        // because there is no gesture to wait for.
        Assert.Equal((1, true), (Clock.NextScale, hints.EnableTutorialHintDesc));
        run.Seconds(lessons.delayTime + 0.1f);
        Assert.False(hints.EnableTutorialHintDesc);
    }

    [Fact]
    public void A_thing_is_shown_once_and_the_run_waits_until_it_was_seen()
    {
        using var run = HeadlessRun.On("middle  ..............................");
        var (flights, lessons) = (GameElementSplineMove.Instance!, TutorialManager.Instance!);
        lessons.SetEndlessTutorial(TutorialTrigger.TreasureGotHint);
        // This press comes before the treasure can have been seen, so it must not put the hint
        // away: a second later the hint still stands and holds the run.
        run.Press(Key.Up);
        run.Seconds(1);
        Assert.Equal((0, true, "Treasure"), (Clock.NextScale, run.IsVisible("ItemHint"), Assert.Single(flights.itemParentNode!.Children).Name));
        // The same key now closes the hint. It must not make him jump as well, which is why the
        // next check wants him on the ground.
        run.Press(Key.Up);
        run.Seconds(0.2f);
        Assert.Equal((1, false, true), (Clock.NextScale, run.IsVisible("ItemHint"), run.Runner.IsGrounded));
        lessons.SetEndlessTutorial(TutorialTrigger.TreasureGotHint);
        Assert.False(flights.IsHintShown);
    }

    [Fact]
    public void Nobody_is_given_something_to_read_right_before_a_cart()
    {
        using var run = HeadlessRun.On("middle  ............W.................");
        var flights = GameElementSplineMove.Instance!;
        run.Until(14);
        TutorialManager.Instance!.SetEndlessTutorial(TutorialTrigger.TreasureGotHint);
        // Over these frames the cart is close ahead in his lane, and the hint is held back, not
        // dropped: it shows within a second after he has stepped left.
        run.Frames(5);
        Assert.False(flights.IsHintShown);
        run.Press(VirtualButton.Left);
        run.Seconds(1);
        Assert.True(flights.IsHintShown);
    }

    [Fact]
    public void Timed_hints_leave_together_and_a_hunt_stops_their_clock()
    {
        using var game = new HeadlessScene();
        var hints = new HintViewModel(1) { EnableCarHint = true };
        Pass(0.6f);
        // The second hint restarts the clock that both share. At the first check the car hint is
        // 1.2 seconds old, past the limit of 1, yet it stays because only 0.6 have passed since
        // the fly hint. Half a second later it is 1.1, and both go.
        hints.EnableFlyHint = true;
        Pass(0.6f);
        Assert.True(hints is { EnableCarHint: true, EnableFlyHint: true });
        Pass(0.5f);
        Assert.False(hints.EnableCarHint || hints.EnableFlyHint);
        hints.EnableCarHint = true;
        // With the hunt on, two seconds pass, twice the limit, and the car hint still stands.
        hints.EnableHuntHint = true;
        Pass(2);
        Assert.True(hints is { EnableCarHint: true, EnableHuntHint: true });

        // Turns seconds into frames and ticks the model once in each, as it belongs to no scene
        // object that would do so. A fraction of a frame counts as a whole one, since the loop
        // runs while anything is left.
        void Pass(float seconds)
        {
            for (var left = seconds * Clock.FramesPerSecond; left > 0; left--)
            {
                game.Frames(1);
                hints.TickHintTimer();
            }
        }
    }
}
