/*
 * Checks Animator from its states and events down to the objects, panels and bones that its clips
 * move. Most tests share the Imp controller on one object, whose Speaker writes down each message
 * a clip sends together with the frame number. Time passes through scene.Frames at 60 frames a
 * second, or through Step when a test gives the seconds itself. The expected numbers follow from
 * the lengths of the clips, so a changed clip text changes them too.
 */
using Tallowen.Engine.Art;
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Animation;

public sealed class AnimatorTests : IDisposable
{
    /// <summary>
    /// The first line gives the seconds and whether it loops. An event's time is a fraction of the
    /// length, so .5 is a quarter of a second in, and its message calls Speaker.Say.
    /// </summary>
    private static readonly Clip Run = new("0.5 loop\n! 0 Say left\n! .5 Say right");
    private static readonly Clip Attack = new("0.5 once\n! .8 Say hit");
    /// <summary>
    /// Keys are time:value pairs. Position and size are added to what the object was placed with,
    /// so a size of 1 at the end doubles a scale of 1.
    /// </summary>
    private static readonly Clip Open = new("0.5 once\nDoor y 0:0 1:90\nPanel/Light py 0:0 1:2 | size 0:0 1:1");

    /// <summary>
    /// Layer 0 goes between Idle and Run by Speed, and Pace sets how fast Run plays. Layer 1 goes
    /// to Attack on a trigger and returns by itself at the end of the clip. Several animators use
    /// this one controller.
    /// </summary>
    private static readonly AnimatorController Imp = new(
        new AnimatorLayer("Body", new("Idle"), new("Run", Run) { SpeedValue = "Pace" })
            .When("Idle", "Run", p => p["Speed"] > 0, fade: 0.1f)
            .When("Run", "Idle", p => p["Speed"] == 0),
        new AnimatorLayer("Attack", new("Null"), new("Attack", Attack) { Tag = "Attack" })
            .On("Attack", from: "Null", to: "Attack")
            .AtEnd("Attack", "Null"));

    private readonly HeadlessScene scene = new();
    private readonly List<string> said = [];
    private readonly Animator animator = new() { controller = Imp };
    private readonly SceneObject owner;

    public AnimatorTests() => owner = scene.Add(new SceneObject("imp") { Components = [animator, new Speaker(said)] });

    public void Dispose() => scene.Dispose();

    [Fact]
    public void An_attack_lasts_as_long_as_its_clip_and_shows_its_end()
    {
        scene.Frames(1);
        animator.SetTrigger("Attack");
        scene.Frames(1);
        Assert.Equal(("Attack", "Attack"), (animator.StateOf(1), animator.TagOf(1)));
        // The frame that took the trigger counts as the first, so 29 more make 30, the whole half
        // second. The end is shown for that frame, and Null follows in the next.
        scene.Frames(29);
        Assert.Equal((1, "Attack"), (animator.NormalizedTime(1), animator.StateOf(1)));
        scene.Frames(1);
        Assert.Equal(("Null", ""), (animator.StateOf(1), animator.TagOf(1)));
        // The event lies at .8 of 30 frames, the attack's 24th. Its first was frame 2, so this one
        // is frame 25.
        Assert.Equal(["25 hit"], said);
    }

    [Theory]
    [InlineData("Attack", 1, 0.5f, "hit")]
    [InlineData("Run", 0, 0.25f, "left right")]
    [InlineData("Run", 0, 1.3f, "left right left right left right")]
    public void One_step_sends_each_event_that_it_jumps_over_once(string state, int layer, float seconds, string expected)
    {
        animator.Enabled = false;
        // Run needs a speed above 0, or the rule for Idle would end it.
        animator.Set("Speed", layer == 0);
        animator.Play(state, layer);
        // 1.3 seconds are 2.6 rounds of Run, which pass the events at 0, .5, 1, 1.5, 2 and 2.5.
        // The step of 0 after it must not send the last one again.
        animator.Step(seconds);
        animator.Step(0);
        Assert.Equal(expected.Split(' '), said.Select(line => line.Split(' ')[1]));
    }

    [Fact]
    public void A_restarted_scene_repeats_all_event_frames()
    {
        var first = Play(animator);
        using var again = new HeadlessScene();
        var other = new Animator { controller = Imp };
        said.Clear();
        again.Add(new SceneObject { Components = [other, new Speaker(said)] });
        Assert.Equal(first, Play(other));
        // Keeps the comparison from passing on lists that are empty or nearly so.
        Assert.True(first.Length > 15);

        string[] Play(Animator played)
        {
            for (var i = 0; i < 10; i++)
            {
                played.Set("Speed", i % 4);
                played.SetTrigger("Attack");
                scene.Frames(37);
            }

            // Returns a copy, because the caller clears the list before the second run.
            return [.. said];
        }
    }

    [Fact]
    public void Until_the_end_of_a_fade_the_old_state_is_the_current_one()
    {
        animator.Set("Speed", 3);
        scene.Frames(1);
        Assert.Equal((true, "Idle"), (animator.IsFading(0), animator.StateOf(0)));
        // The fade of 0.1 seconds takes 6 frames. Run has been playing since the first of them, so
        // it stands at 6 / 30 = 0.2.
        scene.Frames(5);
        Assert.Equal((false, "Run"), (animator.IsFading(0), animator.StateOf(0)));
        Assert.Equal(0.2f, animator.NormalizedTime(0), 0.01f);
        animator.Set("Pace", 2);
        // At double pace 45 frames add 90 / 30 = 3 rounds. The normalized time goes on counting
        // beyond 1 in a loop.
        scene.Frames(45);
        Assert.Equal(3.2f, animator.NormalizedTime(0), 0.01f);
        animator.Play("Run", 0, 0.5f);
        Assert.Equal(0.5f, animator.NormalizedTime(0));
    }

    [Fact]
    public void Switching_off_puts_it_back_and_drops_cues_for_an_inactive_one()
    {
        animator.Set("Speed", 3);
        scene.Frames(20);
        // Disabling the animator alone keeps its state. It goes back to Idle when its owner
        // becomes inactive.
        animator.Enabled = false;
        Assert.Equal("Run", animator.StateOf(0));
        owner.Active = false;
        Assert.Equal("Idle", animator.StateOf(0));
        animator.SetTrigger("Attack");
        animator.Play("Run");
        animator.Enabled = true;
        owner.Active = true;
        Assert.True(animator.IsReady);
        // Run is there before any frame has passed, so it comes from the Play call made while
        // inactive. The way by Speed would need a fade, during which Idle is still the current
        // state. The trigger set at that time is lost, as layer 1 shows below.
        Assert.Equal("Run", animator.StateOf(0));
        scene.Frames(1);
        Assert.Equal("Null", animator.StateOf(1));
    }

    [Fact]
    public void Real_time_goes_on_while_the_game_stands()
    {
        Clock.SetFactor("Pause", 0);
        scene.Frames(1);
        animator.Play("Attack", 1);
        scene.Frames(10);
        Assert.Equal(0, animator.NormalizedTime(1));
        animator.useRealTime = true;
        // 15 frames are a quarter of a second, half the clip. The 10 frames that passed under the
        // pause aren't made up for.
        scene.Frames(15);
        Assert.Equal(0.5f, animator.NormalizedTime(1), 0.001f);
    }

    [Fact]
    public void Overrides_swap_clips_by_name_until_a_second_life()
    {
        animator.Play("Attack", 1);
        // Setting the overrides puts the layers back to their first states, so the attack has to
        // be played again.
        animator.overrides = new Dictionary<string, Clip> { [nameof(Attack)] = Run };
        Assert.Equal("Null", animator.StateOf(1));
        animator.Play("Attack", 1);
        Assert.Same(Run, animator.ClipOf(1));
        // Parking and reusing the owner drops the overrides, and the state plays its own clip
        // again.
        owner.Park();
        owner.Reuse();
        animator.Play("Attack", 1);
        Assert.Same(Attack, animator.ClipOf(1));
    }

    [Fact]
    public void Curves_move_scene_objects_and_switching_off_puts_them_back()
    {
        var light = new SceneObject("Light") { Position = new(1, 1, 0) };
        // Without a from, the trigger leads to Open from any state.
        var gate = new Animator { controller = new(new AnimatorLayer("Base", new("Null"), new("Open", Open)).On("Open", to: "Open")) };
        var root = scene.Add(new SceneObject("gate")
        {
            Components = [gate], Children = [new("Post") { Children = [new("Door")] }, new("Panel") { Children = [light] }],
        });
        // The clip says just "Door", though the door lies below Post, so a bare name is found
        // deeper down as well.
        var door = root.Find("Post/Door")!;
        scene.Frames(1);
        gate.SetTrigger("Open");
        // The clip ends after 30 frames. Nothing leads out of Open, so the last values stay: y is
        // 1 + 2 = 3 and the scale 1 + 1 = 2.
        scene.Frames(40);
        Assert.Equal(90, door.Angles.Y, 0.01f);
        Assert.Equal((new Vector3(1, 3, 0), new Vector3(2)), (light.Position, light.Scale));
        root.Active = false;
        Assert.Equal((0, new Vector3(1, 1, 0), Vector3.One), (door.Angles.Y, light.Position, light.Scale));
    }

    [Fact]
    public void Panels_slide_and_fade_from_where_they_are_placed()
    {
        // The dot stands for the animator's own object. Both curves end at 0, so the panel comes
        // to rest exactly where it was placed.
        var enter = new Clip("0.5 once\n. px 0:-200 1:0 | a 0:-1 1:0");
        var (rect, group) = (new Rect { AnchoredPosition = new(30, 40) }, new Group());
        scene.Add(new SceneObject
        {
            Components = [rect, group, new Animator { controller = new(new AnimatorLayer("Base", new AnimatorState("Enter", enter))) }],
        });
        scene.Frames(15);
        // Halfway the offsets are -100 and -0.5, which gives x = 30 - 100 = -70 and an alpha of 1
        // - 0.5.
        Assert.Equal((new Vector2(-70, 40), 0.5f), (Vector2.Round(rect.AnchoredPosition), MathF.Round(group.Alpha, 2)));
        scene.Frames(15);
        Assert.Equal((new Vector2(30, 40), 1), (rect.AnchoredPosition, group.Alpha));
    }

    [Fact]
    public void Upper_layers_take_the_bones_they_move_and_leave_the_rest()
    {
        // Each line names a bone, its parent and its place. The order gives the numbers used
        // below: arm is 1 and leg is 2.
        var rig = new Rig("hips - 0 1 0\narm hips 0 1 0\nleg hips 0 -1 0");
        var run = new Clip("1 loop\narm z 0:90\nleg z 0:90");
        var wave = new Clip("1 loop\narm z 0:0");
        var skeleton = new Drawing.Skeleton { rig = rig };
        var dancer = new Animator
        {
            controller = new(new AnimatorLayer("Body", new AnimatorState("Run", run)), new AnimatorLayer("Arms", new("Null"), new("Wave", wave))),
        };
        scene.Add(new SceneObject { Components = [skeleton, dancer] });
        Assert.Equal((90, 90), Angles());
        dancer.Play("Wave", 1);
        scene.Frames(1);
        // Wave holds the arm at 0, and that still counts as moving it, so it wins over the 90 from
        // Run. It says nothing of the leg, which keeps its 90.
        Assert.Equal((0, 90), Angles());
        dancer.CrossFade("Null", 0.2f, 1);
        // 6 frames are half of the 0.2 second fade, so the arm is halfway back from 0 to 90.
        scene.Frames(6);
        Assert.Equal((45, 90), Angles());

        (int Arm, int Leg) Angles() => (Angle(1), Angle(2));
        int Angle(int bone) => (int)MathF.Round(Maths.Angles(Quaternion.CreateFromRotationMatrix(skeleton.Pose().Places[bone])).Z);
    }

    [Fact]
    public void A_warm_step_takes_no_memory()
    {
        animator.Set("Speed", 1);
        // Runs a second of frames first, so that what is set up once isn't counted.
        scene.Frames(60);
        said.Capacity = 10_000;
        // A quiet Speaker builds no text, which would count as memory taken by the step.
        owner.Get<Speaker>()!.IsQuiet = true;
        Assert.Equal(0, Allocations.During(() =>
        {
            animator.SetTrigger("Attack");
            animator.CrossFade("Idle", 0.1f);
            scene.Frames(60);
        }));
    }

    private sealed class Speaker(List<string> said) : Component
    {
        public bool IsQuiet { get; set; }

        [Message]
        public void Say(string text)
        {
            // The frame number makes the time of a message part of what tests compare.
            if (!IsQuiet) said.Add($"{Clock.Frame} {text}");
        }
    }
}
