namespace Tallowen.Menus.Results;

/// <summary>After an episode.</summary>
public sealed class StatisticScene : SceneDefinition
{
    public const string SceneName = "Statistic";

    public override string Name => SceneName;

    public override IEnumerable<SceneObject> Build() =>
        [EventSystem.Build(), GameSounds.Build(AudioName.Main_BGM), StageSet.Build(isAfterRun: true), ScreenStack.Build(SceneName, StatisticScreen.PanelName)];
}
