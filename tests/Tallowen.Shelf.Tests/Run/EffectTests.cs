/*
 * Checks when effects start and stop: by the runner's distance, by a delay in game or real time,
 * and how a shadow follows its owner's height. The controller of a piece is handed neither runner
 * nor spawner, so stubs of both interfaces are put into the scene for it to find. The spawner stub
 * only counts calls.
 */
namespace Tallowen.Shelf.Tests.Run;

public sealed class EffectTests
{
    [Fact]
    public void Effects_of_a_piece_play_once_each_time_the_runner_comes_near()
    {
        using var scene = new HeadlessScene();
        var spawner = scene.Add(new SpawnerStub());
        var runner = scene.Add(new RunnerStub()).Owner;
        var node = new SceneObject("Torch");
        scene.Add(new SceneObject("Piece")
        {
            Children = [node],
            Components = [new GeneralParticleSystemController { particleItems = [new() { template = GameEffects.Hit, parentNodes = [node] }] }],
        });
        // The runner stays near for five seconds, yet the effect is played once and not again and
        // again.
        scene.Seconds(5);
        Assert.Equal((1, 0), (spawner.Played, spawner.Stopped));
        // Going 80 away stops the effect and coming back plays it anew, which makes two plays and
        // one stop. Each move is given a little over a second to be noticed.
        runner.Position = new Vector3(0, 0, 80);
        scene.Seconds(1.1f);
        runner.Position = default;
        scene.Seconds(1.1f);
        Assert.Equal((2, 1), (spawner.Played, spawner.Stopped));
    }

    [Fact]
    public void A_delayed_or_passing_effect_keeps_its_time()
    {
        using var scene = new HeadlessScene();
        var late = Add(new() { playTrigger = PlayParticleSystemHelper.PlayTrigger.EnableDelay, delayTime = 0.5f });
        var brief = Add(new() { playTrigger = PlayParticleSystemHelper.PlayTrigger.AutoDisable, delayTime = 0.5f, ignoreTimeScale = true });
        // With game time stopped, 0.7 seconds pass. The delay of late has not begun to run, while
        // brief ignores the time scale and is switched off after 0.5.
        Clock.SetFactor("Pause", 0);
        scene.Seconds(0.7f);
        Assert.Equal((false, false), (late.Get<ParticleEffect>()!.IsPlaying, brief.Active));
        Clock.ClearFactor("Pause");
        // The delay of 0.5 is counted from here, as the paused time did not shorten it.
        scene.Seconds(0.55f);
        Assert.True(late.Get<ParticleEffect>()!.IsPlaying);

        // The effect does not play on activation, so only the helper can have started it.
        SceneObject Add(PlayParticleSystemHelper helper) =>
            scene.Add(new SceneObject { Components = [new ParticleEffect { playOnActivate = false }, helper] });
    }

    [Fact]
    public void A_flat_shadow_shrinks_as_its_owner_rises()
    {
        using var scene = new HeadlessScene();
        scene.Add(new SceneObject("Ground")
        {
            Layer = Layers.Ground, Position = new(0, -0.5f, 0), Components = [new Collider { shape = Volume.Box(10, 1, 10) }],
        });
        var disc = new SceneObject("Disc") { Scale = new(2, 1, 2) };
        var owner = scene.Add(new SceneObject("Hero") { Position = new(1, 5, 0), Children = [disc], Components = [new OpaqueShadow { shadow = disc }] });
        scene.Frames(2);
        // The ground's top is at 0, so the owner is 5 above it, and there the disc has shrunk from
        // 2 to 1. At 12 it is switched off altogether.
        Assert.Equal(1, disc.Scale.X);
        owner.Position = new Vector3(1, 12, 0);
        scene.Frames(1);
        Assert.False(disc.Active);
    }

    private sealed class RunnerStub : Component, IRunner;

    private sealed class SpawnerStub : Component, IEffectSpawner
    {
        public int Played { get; private set; }

        public int Stopped { get; private set; }

        /// <summary>
        /// Returns an object and not null, so that the controller has an instance to stop later.
        /// </summary>
        public SceneObject? PlayParticle(Template? template, SceneObject parent)
        {
            Played++;
            return new SceneObject();
        }

        public void StopParticle(SceneObject? instance) => Stopped++;

        public void RegisterParticle(Template template, GfxController owner, bool overrideDistance, float distance)
        {
        }
    }
}
