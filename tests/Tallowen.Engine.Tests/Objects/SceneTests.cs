/*
 * Checks how one scene gives way to another, both at a plain Load and at a LoadAsync held back by
 * its Activate switch. Two small scene definitions, Harbour and Island, each build one root with a
 * Recorder, and the tests load them by name and step through frames to see when the change
 * happens.
 */
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Objects;

public sealed class SceneTests : IDisposable
{
    /// <summary>
    /// Static because the scene definitions build their recorders without a link to the test
    /// instance. The constructor therefore empties it before each test.
    /// </summary>
    private static readonly List<string> Calls = [];
    private readonly HeadlessScene scene = new();

    public SceneTests() => Calls.Clear();

    public void Dispose() => scene.Dispose();

    /// <summary>
    /// Sorts out what outlives a change of scene. The crate is kept, and so moves from under the
    /// deck to the roots and survives. The map hangs on the crate only after Keep and is destroyed
    /// with the old scene, as is the flag. The smoke added while the ship is destroyed is not among
    /// the roots either, and the clock factor is gone a frame later.
    /// </summary>
    [Fact]
    public void The_old_scene_is_gone_before_the_new_one_is_created()
    {
        Scene.Load(nameof(Harbour));
        scene.Frames(1);
        var ship = Scene.Named("Ship")!;
        var crate = new SceneObject("Crate") { Components = [new Recorder("crate", Calls)] };
        var flag = new SceneObject("Flag");
        ship.Hang(new SceneObject("Deck")).Hang(crate);
        ship.Hang(flag);
        var map = scene.Add(new SceneObject("Map"));
        Scene.Keep(crate);
        crate.Hang(map);
        Clock.SetFactor("Storm", 0.5f);
        ship.Get<Recorder>()!.On["destroy"] = () => scene.Add(new SceneObject("Smoke"));
        Calls.Clear();

        // Asked for in step 2 it is due in the next frame all the same.
        ship.Get<Recorder>()!.On["begin"] = () => Scene.Load(nameof(Island));
        scene.Frames(1);
        Assert.Equal(nameof(Harbour), Scene.Name);
        Calls.Clear();
        scene.Frames(1);
        Assert.Equal(["ship begin", "crate begin", "ship deactivate", "ship destroy", "palm create", "palm activate"], Calls.Take(6));
        Assert.Equal([crate.Name, "Palm"], Scene.Roots.Select(root => root.Name));
        Assert.True(crate.ActiveInScene && flag.IsDestroyed && map.IsDestroyed);
        scene.Frames(1);
        Assert.Equal(1, Clock.Scale);
    }

    /// <summary>
    /// Nine frames are too few to reach 0.9. Progress then stays at exactly 0.9, however many
    /// frames pass, until Activate is set; the next frame brings it to 1 and changes the scene.
    /// </summary>
    [Fact]
    public void A_prepared_scene_takes_ten_frames_and_waits_for_its_cue()
    {
        var load = Scene.LoadAsync(nameof(Island));
        load.Activate = false;
        scene.Frames(9);
        Assert.True(load.Progress < 0.9f);
        scene.Frames(5);
        Assert.Equal(0.9f, load.Progress);
        load.Activate = true;
        scene.Frames(1);
        Assert.Equal((1, nameof(Island)), (load.Progress, Scene.Name));
    }

    internal sealed class Harbour : SceneDefinition
    {
        public override string Name => nameof(Harbour);

        public override IEnumerable<SceneObject> Build() => [new("Ship") { Components = [new Recorder("ship", Calls)] }];
    }

    internal sealed class Island : SceneDefinition
    {
        public override string Name => nameof(Island);

        public override IEnumerable<SceneObject> Build() => [new("Palm") { Components = [new Recorder("palm", Calls)] }];
    }
}
