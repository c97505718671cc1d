using Tallowen.Engine.Binding.Controls;

namespace Tallowen.Menus.Startup;

/// <summary>How far the start has come, with a kettle that rides on the bar.</summary>
public sealed class InfoScreen : StackScreen
{
    private const float Length = 760;

    private static readonly Source<StartupController> Startup = new("Startup");

    public override string Name => StartupScene.InfoPanel;

    public override IReadOnlyList<string> Scenes => [StartupScene.SceneName];

    public override bool IsNear => true;

    public override IReadOnlyList<string> Panels => [StartupScene.TitlePanel, Name];

    public override Widget Build() => new Panel
    {
        Children =
        [
            new Panel("Rim") { Skin = Skin.Pale, Place = Place.At(0.5f, 0, 0, 37, Length + 6, 50) },
            new Bar("Bar")
            {
                Value = Startup.At(m => m.Progress).As(static share => share * StartupScene.BarShare),
                Skin = Skin.Gold,
                Place = Place.At(0.5f, 0, 0, 40, Length, 44),
                Children =
                [
                    new Picture("Kettle")
                    {
                        Sprite = "Icon_PET_Kettle",
                        Place = Place.At(0, 0.5f, 0, 0, 126, 126).Around(0.5f, 0.5f),
                        Components = [new RectTransformBinder { anchoredPositionPath = Startup.At(m => m.Progress).As(static share => new Vector2(share * StartupScene.BarShare * Length, 48)) }],
                    },
                ],
            },
            new Label("Percent") { Text = Startup.At(m => m.Progress).As(static share => $"{share * StartupScene.BarShare:0%}"), Size = 45, Align = TextAlign.Left, Place = Place.At(0.5f, 0, (Length / 2) + 100, 27, 135, 66) },
        ],
    };
}
