/*
 * Shows the title picture with falling snow, a shade at the bottom and the first three characters
 * of the version.
 */
namespace Tallowen.Menus.Startup;

/// <summary>The title behind all that the start shows.</summary>
public sealed class TitleScreen : StackScreen
{
    public override string Name => StartupScene.TitlePanel;

    public override ScreenKind Kind => ScreenKind.Panel;

    public override IReadOnlyList<string> Scenes => [StartupScene.SceneName];

    public override Widget Build() => new Picture("Title")
    {
        Texture = new Texture(Titles.Title),
        Children =
        [
            Snow("Left", 0, 0), Snow("LeftAgain", 0, 0.5f), Snow("Right", 0.5f, 0.27f), Snow("RightAgain", 0.5f, 0.77f),
            new Picture("Shade") { Sprite = "Ui_LowShade", KeepsAspect = false, Place = Place.Bottom(240) },
            new Label("Version") { Text = $"第{Application.Version[..3]}版", Size = 30, Align = TextAlign.Left, Place = Place.At(0, 0, 36, 15, 500, 45) },
        ],
    };

    /// <summary>
    /// Each half of the width has two copies that start half a way apart. SnowFall moves a copy
    /// from one height above to one below, so they stay exactly one height apart and leave no gap.
    /// </summary>
    private static Picture Snow(string name, float side, float from) => new(name)
    {
        Sprite = "Ui_SnowFall", KeepsAspect = false, Place = new(new(side, 0), new(side + 0.5f, 1), new(0.5f, 0.5f), default, default),
        Components = [new SnowFall { from = from }],
    };
}
