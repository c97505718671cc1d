namespace Tallowen.Menus.Results;

/// <summary>After a run on the endless road.</summary>
public sealed class EndlessStatisticScene : SceneDefinition
{
    public const string SceneName = "EndlessStatistic";

    public override string Name => SceneName;

    public override IEnumerable<SceneObject> Build() => [EventSystem.Build(), GameSounds.Build(AudioName.Main_BGM), StageSet.Build(isAfterRun: true), ScreenStack.Build(SceneName, startState: "")];
}
