namespace Tallowen.Run.Panels;

/// <summary>The ways out of a run that isn't finished. One that began without the menus begins anew.</summary>
public static class RunExit
{
    /// <summary>Back to where the same run can be started again.</summary>
    public static void Restart()
    {
        if (!CameFromMenus)
        {
            RunEnd.Restart();
            return;
        }

        switch (Mode)
        {
            case GameLevelModeType.StoryMode:
                GoTo("Restart", ScreenStates.GameStoryPanel, ScreenStates.StoryModeBeginMessageBox);
                break;
            case GameLevelModeType.EndlessMode:
                GoTo("Restart", ScreenStates.EndlessPanel);
                break;
            case GameLevelModeType.TutorialModel:
                Scene.Load(ScreenStack.MainMenu);
                break;
        }

        IMenuGuide.Instance?.ResetToLevelNodePanel();
    }

    /// <summary>Back to the menu that the run was started from.</summary>
    public static void Quit()
    {
        if (!CameFromMenus)
        {
            RunEnd.Restart();
            return;
        }

        GoTo("Quit", Mode is GameLevelModeType.StoryMode or GameLevelModeType.TutorialModel ? ScreenStates.GameStoryPanel : ScreenStates.EndlessPanel);
        IMenuGuide.Instance?.ResetToLevelPanel();
    }

    private static bool CameFromMenus =>
        GameDataManager.Instance is not null && (Mode != GameLevelModeType.StoryMode || GameStateManager.Instance.SelectedLevelNode is not null);

    private static GameLevelModeType Mode => GameDataManager.GetInstance().statisticData.levelModel;

    private static void GoTo(string reason, string state, string box = "")
    {
        GameDataManager.GetInstance().StateMementtoSave.SetData(new() { stateList = [ScreenStates.MainMenuPanel, state], messageBox = box });
        LevelManager.LevelFail(reason);
        Scene.Load(ScreenStack.MainMenu);
    }
}
