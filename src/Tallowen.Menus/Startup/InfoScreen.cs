namespace Tallowen.Menus.Startup;

/// <summary>How far the start has come, with a kettle that rides on the bar.</summary>
public sealed class InfoScreen : StackScreen
{
    private static readonly Source<StartupController> Startup = new("Startup");

    public override string Name => StartupScene.InfoPanel;

    public override IReadOnlyList<string> Scenes => [StartupScene.SceneName];

    public override bool IsNear => true;

    public override IReadOnlyList<string> Panels => [StartupScene.TitlePanel, Name];

    public override Widget Build() => new Panel
    {
        Children =
        [
            new Panel("Rim") { Skin = Skin.Pale, Place = Place.At(0.5f, 0, 0, 37, LoadingBar.Length + 6, 50) },
            LoadingBar.Of(Startup.At(m => m.Progress), StartupScene.BarShare),
            new Label("Percent")
            {
                Text = Startup.At(m => m.Progress).As(static share => $"{share * StartupScene.BarShare:0%}"), Size = 45,
                Align = TextAlign.Left, Place = Place.At(0.5f, 0, (LoadingBar.Length / 2) + 100, 27, 135, 66),
            },
        ],
    };
}
