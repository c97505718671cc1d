namespace Tallowen.Menus.Trials;

/// <summary>Brings a player into the game without its first pictures, for tests and for a look at one screen.</summary>
public static class OfflineLogin
{
    /// <summary>It is done after a few frames.</summary>
    public static GameLogin Begin()
    {
        Scene.Add(ServerManager.Build());
        var login = new GameLogin();
        Scene.Add(new SceneObject(nameof(GameLogin)) { Components = [login] });
        login.StartTask();
        return login;
    }
}
