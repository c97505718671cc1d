using Tallowen.Engine.Art;

namespace Tallowen.Run.Tests.Presentation;

public sealed class AnimationTests : IDisposable
{
    private static readonly int Run = Hash.Of("Run");
    private static readonly int Jump = Hash.Of("Jump");

    private static readonly Clip Half = new("0.5 once\nx px 0:0 1:1");

    private readonly HeadlessScene scene = new();

    public void Dispose() => scene.Dispose();

    [Fact]
    public void Entering_and_leaving_a_state_is_told_in_one_frame_only()
    {
        var animator = new Animator { controller = new(new AnimatorLayer("Body", new("Run", Half) { Tag = "Run" }, new("Jump", Half) { Tag = "Jump" })) };
        var watcher = new AnimatorStateController();
        scene.Add(new SceneObject { Components = [animator, watcher] });
        watcher.BindTagLayer(Run, 0);
        watcher.BindTagLayer(Jump, 0);
        scene.Frames(2);
        Assert.True(watcher.IsIn(Run));

        animator.Play("Jump");
        scene.Frames(1);
        Assert.Equal((true, true, true), (watcher.IsExit(Run), watcher.IsEnter(Jump), watcher.IsIn(Jump)));
        scene.Frames(1);
        Assert.Equal((false, false, true), (watcher.IsExit(Run), watcher.IsEnter(Jump), watcher.IsIn(Jump)));
        Assert.False(watcher.CheckAnimatorStateTime(Jump, 1));
        scene.Seconds(0.5f);
        Assert.True(watcher.CheckAnimatorStateTime(Jump, 1));
        animator.Enabled = false;
        Assert.Equal(0, Allocations.During(() => scene.Frames(5)));
        Assert.False(watcher.IsIn(Hash.Of("Swim")));
    }

    [Fact]
    public void Chance_follows_the_weights()
    {
        List<RandomAnimationConfig> configs =
        [
            new() { animationTriggerName = "A" },
            new() { animationTriggerName = "B" },
            new() { animationTriggerName = "C", probabilityWeight = 2 },
        ];
        RandomAnimationConfig.SetupRandomConfig(configs);
        Assert.Equal([0.25f, 0.5f, 1], configs.Select(config => config.NormalizedProbability));
        var drawn = Enumerable.Range(0, 4000).Count(_ => RandomAnimationConfig.GetRandomAnimationConfig(configs)?.animationTriggerName == "C");
        Assert.InRange(drawn, 1850, 2150);

        scene.Expect("Invalid weight");
        RandomAnimationConfig.SetupRandomConfig([new() { probabilityWeight = 0 }]);
    }
}
