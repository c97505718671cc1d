namespace Tallowen.Client.Screens;

/// <summary>Puts together all screens of a scene with their models.</summary>
public static class ScreenStack
{
    public const string MainMenu = "MainMenu";

    /// <summary>Stands for the scenes of all runs.</summary>
    public const string Run = "Run";

    /// <summary>All screens that name this scene.</summary>
    public static IEnumerable<StackScreen> ScreensOf(string scene) => Catalogue.Instances<StackScreen>().Where(screen => screen.Scenes.Contains(scene));

    /// <param name="scene">One of the names that screens give as their <see cref="StackScreen.Scenes"/>.</param>
    /// <param name="startState">Shown when the scene begins; empty for none.</param>
    /// <param name="depth">Of the canvas.</param>
    public static SceneObject Build(string scene, string startState, float depth = 20)
    {
        StackScreen[] screens = [.. ScreensOf(scene)];
        var panels = screens.ToDictionary(static screen => screen.Name, ScreenPanel.Build);
        return new SceneObject("Screens")
        {
            Children =
            [
                new SceneObject("Managers")
                {
                    Components =
                    [
                        new ScreenManagerEx { startState = startState, panels = [.. panels.Values], screenStates = [.. StatesOf(screens, panels)] },
                        new MessageBoxManager
                        {
                            messageBoxList = [.. screens.Where(static screen => screen.Kind.HasFlag(ScreenKind.Box)).Select(screen => panels[screen.Name])],
                        },
                        new ScreenManagerInitState(),
                        new MirrorSources(),
                        new NearScreens { panels = [.. screens.Where(static screen => screen.IsNear).Select(screen => panels[screen.Name])] },
                    ],
                },
                new SceneObject("Models") { Components = [.. screens.Select(static screen => screen.MakeModel()).OfType<ScreenModel>()] },
                new SceneObject("Canvas") { Components = [new Canvas { depth = depth }], Children = [.. panels.Values] },
            ],
        };
    }

    private static IEnumerable<ScreenManagerEx.ScreenState> StatesOf(StackScreen[] screens, Dictionary<string, SceneObject> panels) =>
        from screen in screens
        where screen.Kind.HasFlag(ScreenKind.State)
        select new ScreenManagerEx.ScreenState { name = screen.Name, tag = screen.Tag, panels = [.. screen.Panels.Select(name => panels[name])] };
}
