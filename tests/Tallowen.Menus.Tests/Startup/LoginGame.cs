using Tallowen.Server;

namespace Tallowen.Menus.Tests.Startup;

/// <summary>A game that has come as far as its login.</summary>
internal sealed class LoginGame : HeadlessScene
{
    private readonly MasterServer master;

    public LoginGame()
    {
        Add(ServerManager.Build());
        master = Add(new MasterServer());
        Loading = Add(new SceneLoadingTask());
        Login = Add(new GameLogin { loadingTask = Loading });
        Boxes = Add(new MessageBoxes());
        Frames(1);
    }

    public GameLogin Login { get; }

    public SceneLoadingTask Loading { get; }

    public MessageBoxes Boxes { get; }

    public bool IsOnline => LocalServerService.Instance.Mode == NetworkMode.Online;

    /// <summary>A player at the main menu, offline.</summary>
    public static LoginGame Begun()
    {
        var game = new LoginGame();
        game.Login.StartTask();
        game.Frames(10);
        Assert.True(game.Login.IsDone);
        return game;
    }

    /// <summary>What the remote configuration says of the online service.</summary>
    public void UseServer(string address, int port)
    {
        Application.IsOnline = true;
        master.currentConfig = new() { enableGameServer = true, gameServer = address, gameServerPort = port };
    }

    /// <summary>Asks the rules and waits for their answer.</summary>
    public void Ask(Action<IServerService> request)
    {
        request(ClientService.Instance.ServerService);
        Frames(1);
    }
}
