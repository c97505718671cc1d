namespace Tallowen.Run.Tests.Presentation;

public sealed class EffectTests : IDisposable
{
    private readonly HeadlessScene scene = new();

    public void Dispose() => scene.Dispose();

    [Fact]
    public void An_effect_returns_by_game_time_or_with_its_piece_of_track()
    {
        var track = scene.Add(new TrackStub());
        var pool = scene.Add(GameEffects.BuildPool()).Get<ParticlePool>()!;
        scene.Frames(1);
        var hit = pool.CreateFx(GameEffects.Hit, new Vector3(1, 2, 3), Quaternion.Identity)!;
        Assert.Equal((track.DynamicGroup, new Vector3(1, 2, 3)), (hit.Parent, hit.WorldPosition));

        Clock.SetFactor("Pause", 0);
        scene.Seconds(2);
        Assert.True(hit.Active);
        Clock.ClearFactor("Pause");
        scene.Seconds(0.5f);
        Assert.True(hit.IsParked);

        var dust = pool.CreateFx(GameEffects.LandDust, default, Quaternion.Identity)!;
        dust.Get<IDynamicGroupElement>()!.Kill();
        Assert.True(dust.IsParked);
    }

    [Fact]
    public void A_registered_number_of_copies_is_never_exceeded()
    {
        var pool = scene.Add(GameEffects.BuildPool()).Get<ParticlePool>()!;
        var template = new Template("Fx/Rare", () => new SceneObject { Components = [new ParticleEffect()] });
        pool.RegisterTemplate(template, 4);
        var taken = Enumerable.Range(0, 5).Select(_ => pool.CreateFx(template)).ToArray();
        Assert.Equal(4, taken.Count(fx => fx is not null));
        pool.RecycleFx(taken[2]!);
        Assert.Same(taken[2], pool.CreateFx(template));
    }

    [Fact]
    public void Taking_and_returning_takes_no_memory()
    {
        var pool = scene.Add(GameEffects.BuildPool()).Get<ParticlePool>()!;
        Play();
        Assert.Equal(0, Allocations.During(Play));

        void Play()
        {
            for (var i = 0; i < 30; i++)
            {
                var fx = pool.CreateFx(GameEffects.CoinSparkle, Vector3.One, Quaternion.Identity)!;
                scene.Frames(2);
                if (i % 2 == 0) pool.RecycleFx(fx);
            }
        }
    }

    [Fact]
    public void Decorations_show_only_ahead_of_the_runner_and_within_sight()
    {
        var runner = scene.Add(new RunnerStub()).Owner;
        var shown = new SceneObject("Flag");
        scene.Add(new SceneObject("Piece") { Position = new(0, 0, 60), Children = [shown], Components = [new GfxController { group = [shown] }] });
        Assert.False(shown.Active);
        foreach (var (runnerAt, isShown) in new[] { (0f, false), (30f, true), (61f, false), (59f, true) })
        {
            runner.Position = new Vector3(0, 0, runnerAt);
            scene.Seconds(1.1f);
            Assert.Equal(isShown, shown.Active);
        }
    }

    [Fact]
    public void A_stage_shows_its_effects_by_name_and_hides_them_when_it_is_shown_again()
    {
        SceneObject star = new("Star") { Components = [new ParticleEffect { playOnActivate = false }] }, sign = new("Sign");
        var stage = scene.Add(new SceneObject
        {
            Children = [star, sign],
            Components = [new MainMenuEffectManager
            {
                effectItems = [new() { name = "Star1", fx = star, fxParticle = star.Get<ParticleEffect>() }, new() { name = "FullStar", fx = sign }],
            }],
        });
        Assert.False(star.Active || sign.Active);
        var effects = MainMenuEffectManager.GetInstance()!;
        effects.SetEffectActive(MainMenuEffectManager.Star1, true);
        effects.SetEffectActive(MainMenuEffectManager.FullStar, true);
        Assert.True(star.Get<ParticleEffect>()!.IsPlaying && sign.Active);

        stage.Active = false;
        stage.Active = true;
        Assert.False(star.Active || sign.Active);
        scene.Expect("There is no stage effect Star9");
        effects.SetEffectActive("Star9", true);
    }

    private sealed class TrackStub : Component, ICurrentTrack
    {
        public SceneObject? DynamicGroup => Owner;

        public SceneObject? GroupAt(Vector3 position) => Owner;

        public void ResetPlayerDistance()
        {
        }
    }

    private sealed class RunnerStub : Component, IRunner;
}
