/*
 * Puts two particle effects on a screen, cues them through one model and checks after each step
 * which of their objects are active. Both binders get the model from the DataContext at the top of
 * the screen.
 */
namespace Tallowen.Shelf.Tests.Run;

public sealed class ScreenEffectTests
{
    [Fact]
    public void Effects_of_a_screen_follow_the_cues_of_its_model()
    {
        using var scene = new HeadlessScene();
        var model = new Model();
        ParticleEffect timed = new(), switched = new();
        scene.Add(new SceneObject("Screen")
        {
            Components = [new DataContext { Source = model }],
            Children =
            [
                new("Timed") { Components = [timed] }, new("Switched") { Components = [switched] },
                new("Binders")
                {
                    Components =
                    [
                        new ParticlePlayBinder { sourcePath = "Cue", fx = timed, isUseDelayTime = true, delayTime = 0.5f },
                        new EnableParticleBinder { sourcePath = "Switch", fx = switched },
                    ],
                },
            ],
        });
        scene.Frames(2);
        Assert.Equal((false, false), (timed.Owner.Active, switched.Owner.Active));

        model.Cue.SetTrigger();
        model.Switch.Invoke(true);
        Assert.Equal((true, true), (timed.Owner.Active, switched.Owner.Active));
        // 0.6 s is past the delay of 0.5 s, so the timed effect has ended, while the switched one
        // stays until it gets a false.
        scene.Seconds(0.6f);
        Assert.Equal((false, true), (timed.Owner.Active, switched.Owner.Active));
        model.Switch.Invoke(false);
        Assert.False(switched.Owner.Active);
    }

    /// <summary>
    /// The binders name Cue and Switch in strings, so a rename here must be made there too.
    /// </summary>
    private sealed class Model : BindableObject
    {
        public AnimatorTrigger Cue { get; } = new();

        public BoolEvent Switch { get; } = new();
    }
}
