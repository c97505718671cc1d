namespace Tallowen.Client.Screens;

/// <summary>The way from one scene to the next, past a postcard and a piece of advice.</summary>
public static class SceneLoaderManager
{
    /// <summary>The scene in between.</summary>
    public const string LoaderScene = "SceneLoader";

    /// <summary>Without it the next scene comes at once.</summary>
    private static bool HasLoader => SceneDefinition.Named(LoaderScene) is not null;

    public static void LoadScene(string? sceneName)
    {
        if (string.IsNullOrEmpty(sceneName)) return;
        GameDataManager.GetInstance().nextSceneName = sceneName;
        Scene.Load(HasLoader ? LoaderScene : sceneName);
    }
}
