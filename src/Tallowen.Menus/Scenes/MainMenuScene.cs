namespace Tallowen.Menus.Scenes;

/// <summary>The teahouse between two runs: all menus, the stage behind them, and what both need.</summary>
public sealed class MainMenuScene : SceneDefinition
{
    public override string Name => ScreenStack.MainMenu;

    public override IEnumerable<SceneObject> Build() =>
    [
        EventSystem.Build(),
        ScreenStack.Build(Name, ScreenStates.MainMenuPanel),
        .. Catalogue.Instances<IMenuPart>().OrderBy(static part => part.Order).SelectMany(static part => part.Build()),
    ];
}
