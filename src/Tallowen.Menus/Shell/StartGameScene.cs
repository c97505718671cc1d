namespace Tallowen.Menus.Shell;

/// <summary>A stage for <see cref="StartGameScreen"/> alone.</summary>
public sealed class StartGameScene : SceneDefinition
{
    public const string SceneName = "StartGameMenu";

    public override string Name => SceneName;

    public override IEnumerable<SceneObject> Build() => [EventSystem.Build(), ScreenStack.Build(SceneName, nameof(StartGameMenu))];
}
