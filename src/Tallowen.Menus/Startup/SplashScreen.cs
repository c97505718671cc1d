/*
 * Lays a button over the title and hands its tap to ContinueCommand of SplashSceneController. The
 * button is there from the start, but the controller ignores taps until its IsEnd is true.
 */
namespace Tallowen.Menus.Startup;

/// <summary>Waits for a tap anywhere.</summary>
public sealed class SplashScreen : StackScreen
{
    private static readonly Source<SplashSceneController> Splash = new(nameof(SplashSceneController));

    public override string Name => StartupScene.SplashPanel;

    public override IReadOnlyList<string> Scenes => [StartupScene.SceneName];

    public override IReadOnlyList<string> Panels => [StartupScene.TitlePanel, Name];

    public override Widget Build() => new Button("Continue")
    {
        Click = Splash.At(m => m.ContinueCommand), Components = [new KeyStart()],
        Children =
        [
            new Panel("Tap")
            {
                // Bound to the flag that the controller checks before it goes on, so the hint
                // waits until a tap has an effect.
                Visible = Splash.At(m => m.IsEnd),
                Place = Place.At(0.5f, 0, 0, 18, 720, 96),
                Components = [new Breathe { amount = 0.03f }],
                Children = [new Picture("Line") { Sprite = "Ui_TapLine" }, new Label("Text") { Text = "点一下，故事接着讲", Size = 60 }],
            },
            new Label("Advice") { Text = "每跑一小时，歇十分钟，喝口真的茶。", Size = 30, Align = TextAlign.Right, Place = Place.At(1, 0, -36, 15, 600, 45) },
        ],
    };
}
