namespace Tallowen.Menus.Scenes;

/// <summary>The teahouse between two runs: all menus, the stage behind them, and what both need.</summary>
public sealed class MainMenuScene : SceneDefinition
{
    public override string Name => ScreenStack.MainMenu;

    public override IEnumerable<SceneObject> Build()
    {
        var parts = Catalogue.Instances<IMenuPart>().OrderBy(static part => part.Order).ToLookup(static part => part.Order < 0);
        return
        [
            EventSystem.Build(),
            .. parts[true].SelectMany(static part => part.Build()),
            ScreenStack.Build(Name, ScreenStates.MainMenuPanel),
            .. parts[false].SelectMany(static part => part.Build()),
        ];
    }
}
