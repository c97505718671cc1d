namespace Tallowen.Menus.Results;

/// <summary>How the run went.</summary>
public sealed class StatisticScreen : ScreenDefinition<RunReport>
{
    public const string PanelName = "StatisticPanel";

    public override string Name => PanelName;

    public override IReadOnlyList<string> Scenes => [StatisticScene.SceneName, EndlessStatisticScene.SceneName];

    public override Widget Build() => new Picture
    {
        Texture = new Texture(Parts.Backdrop),
        Children =
        [
            Parts.Window(
                "Result",
                Model.At(m => m.Title),
                Place.Center(900, 660),
                new Panel("Stars") { Place = Place.At(0.5f, 1, 0, -10, 360, 130), Children = [Parts.Stars(Model.At(m => m.Stars), 130)] },
                new Panel("Figures")
                {
                    Place = Place.Fill(60, 130, 60, 170),
                    Children =
                    [
                        Parts.Pill("Score", "Ui_Star", Model.At(m => m.Score, "{0:#,0}"), Place.At(0.5f, 1, 0, 0, 420, 66)),
                        Parts.Pill("Coins", "Icon_jinbi", Model.At(m => m.Coins, "{0:#,0}"), Place.At(0.5f, 1, 0, -90, 420, 66)),
                    ],
                },
                Parts.MainButton("Continue", "回茶馆", Place.At(0.5f, 0, 0, 6, 420, 120), Model.At(m => m.ContinueCommand))),
        ],
    };
}
