/*
 * Pins down when scene objects and their components hear their callbacks, mainly by comparing an
 * exact log. Record makes Recorder components that write to one shared list, and Heard compares
 * that list with the expected calls and then empties it, so a test reads as a chain of steps, each
 * with just its own calls. Nothing in a frame happens until scene.Frames is called, while
 * creation, activation and deactivation are heard straight from the statement that causes them.
 * xUnit builds a new instance for each test, so the scene and the list start fresh, and Dispose
 * closes the scene.
 */
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Objects;

public sealed class ObjectLifeTests : IDisposable
{
    private readonly HeadlessScene scene = new();
    private readonly List<string> calls = [];

    public void Dispose() => scene.Dispose();

    /// <summary>
    /// Creation reaches the sleeping object too, but activation leaves it out until Active is set,
    /// and then it comes at once, without waiting for a frame. In a frame each phase runs through
    /// the whole tree before the next begins. EarlyRecorder is heard first in each phase, although
    /// it is listed second on a child. No "begin" is expected in the first frame, as these
    /// components have not started when it opens.
    /// </summary>
    [Fact]
    public void A_tree_is_created_whole_then_activated_then_started()
    {
        var sleeping = new SceneObject { Active = false, Components = [Record("sleeping")] };
        scene.Add(new SceneObject
        {
            Components = [Record("parent")], Children = [new() { Components = [Record("child"), new EarlyRecorder("early", calls)] }, sleeping],
        });
        Heard("early create", "parent create", "child create", "sleeping create", "early activate", "parent activate", "child activate");

        scene.Frames(1);
        Heard("early start", "parent start", "child start", "early update", "parent update", "child update", "early late", "parent late", "child late");

        sleeping.Active = true;
        Heard("sleeping activate");
    }

    /// <summary>
    /// The child is switched off by its parent's create callback, before its own creation. It is
    /// still created, so the tree stays whole, but its activation is dropped. The look-up inside
    /// the callback shows that a component can be found while it is still being created.
    /// </summary>
    [Fact]
    public void Switches_during_creation_are_only_noted()
    {
        var off = new SceneObject { Components = [Record("off")] };
        var manager = Record("manager");
        manager.On["create"] = () =>
        {
            off.Active = false;
            Assert.Same(manager, Scene.Find<Recorder>());
        };
        scene.Add(new SceneObject { Components = [manager], Children = [off] });
        Heard("manager create", "off create", "manager activate");
    }

    /// <summary>
    /// Naming a living object as a child of a house outside the scene takes it out of the scene, so
    /// it is deactivated at once but not destroyed. Adding the house creates only the house; the
    /// guest is just activated again. The guest is heard before its new parent, so activation does
    /// not simply go from parent to child.
    /// </summary>
    [Fact]
    public void What_is_built_around_something_that_lives_only_moves_it()
    {
        var guest = scene.Add(new SceneObject("Guest") { Components = [Record("guest")] });
        var house = new SceneObject("House") { Components = [Record("house")], Children = [guest] };
        Heard("guest create", "guest activate", "guest deactivate");
        scene.Add(house);
        Heard("house create", "guest activate", "house activate");
        Assert.Same(house, Assert.Single(Scene.Roots));
    }

    /// <summary>
    /// The late object is switched on in the middle of frame 1, when that frame's starts are over.
    /// It must wait for frame 2, where its start has to come before its first update.
    /// </summary>
    [Fact]
    public void What_becomes_active_in_an_update_starts_in_the_next_frame()
    {
        var late = new SceneObject { Active = false, Components = [Record("late")] };
        var first = Record("first");
        first.On["update"] = () => late.Active = true;
        scene.Add(new SceneObject { Components = [first] });
        scene.Add(late);
        scene.Frames(1);
        Assert.DoesNotContain("late start", calls);
        scene.Frames(1);
        Assert.True(calls.IndexOf("late start") < calls.IndexOf("late update"));
    }

    /// <summary>
    /// The first update changes the very objects the walk has yet to reach. The second is
    /// deactivated inside Destroy and its Ref reads null at once, but its destroy callback waits
    /// until the walk is over. The third becomes a child of the first and so goes inactive with it,
    /// after its new parent. Neither is updated any more, and nobody hears "late", since by then
    /// nothing is active.
    /// </summary>
    [Fact]
    public void Neighbours_can_be_switched_moved_and_destroyed_during_the_walk()
    {
        var second = new SceneObject { Components = [Record("second")] };
        var third = new SceneObject { Components = [Record("third")] };
        var first = Record("first");
        var reference = new Ref<SceneObject>(second);
        first.On["update"] = () =>
        {
            second.Destroy();
            Assert.Null(reference.Value);
            third.SetParent(first.Owner, keepWorldPose: true);
            first.Owner.Active = false;
        };
        scene.Add(new SceneObject { Components = [first] });
        scene.Add(second);
        scene.Add(third);
        scene.Frames(1);
        Heard("first create", "first activate", "second create", "second activate", "third create", "third activate",
            "first start", "second start", "third start", "first update", "second deactivate", "first deactivate", "third deactivate", "second destroy");
    }

    /// <summary>
    /// Plays 300 random games with eight objects of two Meddlers each. The seed alone fixes the
    /// random numbers, so a failing round can be repeated by its seed. Faults are gathered in a
    /// list and checked at the end of the round.
    /// </summary>
    [Fact]
    public void However_callbacks_meddle_each_hears_its_own_in_order()
    {
        for (var seed = 0; seed < 300; seed++)
        {
            var (chance, all, faults) = (new Random(seed), new List<SceneObject>(), new List<string>());
            for (var i = 0; i < 8; i++) all.Add(new SceneObject($"{i}") { Components = [new Meddler(chance, all, faults), new Meddler(chance, all, faults)] });
            // Walks a copy, because each Meddler holds the list itself and a foreach over a list
            // throws when the list changes under it.
            foreach (var one in all.ToArray()) scene.Add(one);
            scene.Frames(10);

            // The same question is answered in two ways: by asking each component whether it is
            // active, and by asking the scene for what it finds. Sets are compared, so the order
            // of finding does not matter.
            var active = all.SelectMany(one => one.Components).OfType<Meddler>().Where(one => one.IsActive).ToHashSet();
            var found = new List<Meddler>();
            Scene.FindAll(found);
            Assert.Empty(faults);
            Assert.All(active, one => Assert.True(one.IsOn));
            Assert.Equal(active, found.ToHashSet());
            // The rounds share one scene, so leftovers would be found by FindAll in the next
            // round. The index loop reads Count afresh each time and so bears changes to the list.
            for (var i = 0; i < all.Count; i++) all[i].Destroy();
        }
    }

    /// <summary>
    /// Parking must undo what the first life did: the position returns to (1, 2, 3), and the wheel
    /// is switched off and put back under the thing, although it had become a root. What was
    /// destroyed is not rebuilt, so the horn stays missing and two of three children remain. A Ref
    /// taken before parking reads null afterwards, even though the same component lives on.
    /// </summary>
    [Fact]
    public void A_second_life_equals_the_first()
    {
        var template = new Template("Thing", () => new SceneObject
        {
            Position = new(1, 2, 3),
            Components = [Record("thing")],
            Children = [new("Horn"), new("Wheel") { Active = false }, new("Lamp")],
        });
        var thing = template.Make(active: false);
        var wheel = thing.Children[1];
        var held = new Ref<Component>(thing.Components[0]);
        thing.Reuse();
        thing.Active = true;
        wheel.Active = true;
        wheel.SetParent(null, keepWorldPose: true);
        thing.Position = default;
        thing.Children[0].Destroy();

        thing.Park();
        Assert.Null(held.Value);
        Assert.Same(thing, wheel.Parent);
        thing.Reuse();
        Assert.False(thing.Active);
        Assert.Equal(new Vector3(1, 2, 3), thing.Position);
        Assert.Equal(["Wheel", "Lamp"], thing.Children.Select(child => child.Name));
        Assert.False(wheel.Active);

        // The message is announced beforehand. The first Park is in order, and the second one
        // reports.
        scene.Expect("parked already");
        thing.Park();
        thing.Park();
    }

    /// <summary>
    /// The deactivate callback runs inside Destroy and tries both to revive the object and to
    /// destroy it again. Each callback is still heard just once. Afterwards the Ref reads null and
    /// Send answers false without throwing.
    /// </summary>
    [Fact]
    public void Nothing_brings_back_what_its_own_callbacks_end_or_revive()
    {
        var thing = Record("thing");
        var owner = scene.Add(new SceneObject { Components = [thing] });
        thing.On["deactivate"] = () =>
        {
            owner.Active = true;
            owner.Destroy();
        };
        owner.Destroy();
        scene.Frames(1);
        Heard("thing create", "thing activate", "thing deactivate", "thing destroy");
        Assert.Null(new Ref<SceneObject>(owner).Value);
        Assert.False(owner.Send("Greet", "guest"));
    }

    /// <summary>
    /// The routine loops for ever by itself, so only the engine can end it. It gets as far as its
    /// first yield, which makes steps 1. Its object is switched off before activation, so three
    /// frames do not resume it.
    /// </summary>
    [Fact]
    public void A_routine_begun_in_a_creation_ends_when_its_object_stays_off()
    {
        var steps = 0;
        var worker = Record("worker");
        worker.On["create"] = () =>
        {
            worker.StartRoutine(Work());
            worker.Owner.Active = false;
        };
        scene.Add(new SceneObject { Components = [worker] });
        scene.Frames(3);
        Assert.Equal(1, steps);

        IEnumerator<Wait> Work()
        {
            while (++steps > 0) yield return Wait.Frame;
        }
    }

    /// <summary>
    /// At 60 frames a second, 0.5 seconds are 30 frames and 1 second is 60, while Wait.Frame ends
    /// in frame 1. Running on to frame 70 would show a routine that ended twice or a frame late.
    /// </summary>
    [Fact]
    public void A_routine_of_half_a_second_ends_in_frame_30()
    {
        var ended = new List<long>();
        var owner = Record("owner");
        scene.Add(new SceneObject { Components = [owner] });
        owner.StartRoutine(Steps(Wait.Seconds(0.5f)));
        owner.StartRoutine(Steps(Wait.Frame));
        owner.StartRoutine(Steps(Wait.Seconds(1)));
        scene.Frames(70);
        Assert.Equal([1L, 30L, 60L], ended.Order());

        IEnumerator<Wait> Steps(Wait wait)
        {
            yield return wait;
            ended.Add(Clock.Frame);
        }
    }

    /// <summary>
    /// The update throws in each of the three frames, but the one expected message names frame 1
    /// only. The neighbour on the same object is still updated three times.
    /// </summary>
    [Fact]
    public void A_fault_is_logged_once_and_stops_nothing()
    {
        var faulty = Record("faulty");
        faulty.On["update"] = () => throw new InvalidOperationException("broken");
        scene.Add(new SceneObject("Cart") { Components = [faulty, Record("next")] });
        scene.Expect("Recorder.OnUpdate of Cart failed in frame 1");
        scene.Frames(3);
        Assert.Equal(3, calls.Count(call => call == "next update"));
    }

    /// <summary>
    /// The path given to Find starts below the object it is called on, so "House" is not part of
    /// it. Send answers whether a receiver was found: Recorder has a Greet marked as a message, but
    /// no Leave.
    /// </summary>
    [Fact]
    public void Messages_and_look_ups_find_their_component()
    {
        var listener = Record("waiter");
        var root = scene.Add(new SceneObject("House") { Children = [new("Room") { Children = [new("Table") { Components = [listener] }] }] });
        Assert.Same(listener, root.GetBelow<Recorder>());
        var table = root.Find("Room/Table")!;
        Assert.True(table.Send("Greet", "guest"));
        Assert.False(table.Send("Leave"));
        Assert.Contains("waiter greets guest", calls);
    }

    /// <summary>
    /// A turn of 90 degrees about Y carries +Z to +X, so the child's offset (0, 0, 2) becomes (2,
    /// 0, 0), and the parent's 10 makes 12. Once the child has no parent, its local position and
    /// angles must equal those world values.
    /// </summary>
    [Fact]
    public void World_poses_follow_parents_and_survive_a_new_one()
    {
        var child = new SceneObject { Position = new(0, 0, 2) };
        scene.Add(new SceneObject { Position = new(10, 0, 0), Angles = new(0, 90, 0), Children = [child] });
        Near(new(12, 0, 0), child.WorldPosition);
        Near(new(1, 0, 0), child.Forward);
        child.SetParent(null, keepWorldPose: true);
        Near(new(12, 0, 0), child.Position);
        Near(new(0, 90, 0), child.Angles);

        static void Near(Vector3 expected, Vector3 found) => Assert.True(Vector3.Distance(expected, found) < 0.001f, $"{found}");
    }

    [Fact]
    public void A_warm_frame_takes_no_memory()
    {
        var mover = new SceneObject { Components = [new Mover()] };
        scene.Add(mover);
        // Five frames run unmeasured, so that what is allocated on first use does not count.
        scene.Frames(5);
        Assert.Equal(0, Allocations.During(() => scene.Frames(100)));
    }

    private Recorder Record(string name) => new(name, calls);

    /// <summary>
    /// Compares the whole log in order, so an extra call fails just as a missing one does. Clearing
    /// it lets the next check begin from here.
    /// </summary>
    private void Heard(params string[] expected)
    {
        Assert.Equal(expected, calls);
        calls.Clear();
    }

    /// <summary>
    /// Moves itself and switches itself off and on within its own update, so the memory test covers
    /// the costs of moving and switching in each frame.
    /// </summary>
    private sealed class Mover : Component
    {
        protected override void OnUpdate(in FrameTime time)
        {
            Owner.Position += new Vector3(0, 0, time.Delta);
            Owner.Active = false;
            Owner.Active = true;
        }
    }
}
