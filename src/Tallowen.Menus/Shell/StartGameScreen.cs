namespace Tallowen.Menus.Shell;

/// <summary>The smallest screen that shows everything a binding can do; in no scene of the game.</summary>
public sealed class StartGameScreen : ScreenDefinition<StartGameMenu>
{
    private static readonly Source<MissionInfo> Mission = new(nameof(MissionInfo));

    public override string Name => nameof(StartGameMenu);

    public override IReadOnlyList<string> Scenes => [StartGameScene.SceneName];

    public override Widget Build() => new Panel
    {
        Children =
        [
            Parts.Window(
                "Mission",
                Mission.At(m => m.Mission),
                Place.Center(840, 480),
                new Label("Description") { Text = Mission.At(m => m.Description), Ink = Ink.Plain, Place = Place.Top(60) },
                new Label("Scores")
                {
                    Text = Mission.At(m => m.ScoreC, "<quad name=Ui_Star /><quad name=Ui_Star /><quad name=Ui_Star /> {0}"),
                    Ink = Ink.Plain, Place = Place.Top(60, 80),
                },
                Parts.SmallButton("Play", "开讲", Skin.Green, Model.At(m => m.PlayCommand), Place.At(0.7f, 0, 0, 12, 225, 78)),
                Parts.SmallButton("Back", "回去", Skin.Blue, Model.At(m => m.BackCommand), Place.At(0.3f, 0, 0, 12, 225, 78))),
        ],
    };
}
