namespace Tallowen.Menus.Results;

/// <summary>After a run on the endless road.</summary>
public sealed class EndlessStatisticScene : SceneDefinition
{
    public const string SceneName = "EndlessStatistic";

    /// <summary>A found treasure box on the stage.</summary>
    public const string EndlessGachaboxBox = "EndlessGachaboxBox";

    public override string Name => SceneName;

    public override IEnumerable<SceneObject> Build() =>
        [EventSystem.Build(), GameSounds.Build(AudioName.Main_BGM), Stage(), ScreenStack.Build(SceneName, startState: "")];

    private static SceneObject Stage()
    {
        var stage = StageSet.Build(isAfterRun: true);
        var chest = ChestSet.ChestOf("Wood");
        (chest.Active, chest.Position, chest.Angles, chest.Scale) = (true, new(-0.72f, 0.2f, -0.35f), new(0, 168, 0), new(0.5f));
        var group = stage.Hang(new SceneObject(EndlessGachaboxBox) { Active = false, Layer = Layers.Stage, Children = [chest] });
        stage.Get<GameMainMenuModelManager>()!.mainMenuModels.Add(new() { name = EndlessGachaboxBox, root = group });
        return stage;
    }
}
