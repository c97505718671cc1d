namespace Tallowen.Server;

/// <summary>Hosts the rules in this process: what was asked since the last frame is answered in this one.</summary>
public sealed class LocalServer(ServerLinks links) : IServer
{
    private static readonly Log Log = new(typeof(LocalServer));

    private readonly LocalServerService localServerService = LocalServerService.Instance;
    private readonly ServerServiceWrapper serverServiceWrapper = new(LocalServerService.Instance, links.Follow);

    /// <summary>Where the game sends its requests.</summary>
    public IServerService Requests => serverServiceWrapper;

    public void Init() => localServerService.Init(links);

    /// <summary>Answers of the online service come first, so that the requests find them in the documents.</summary>
    public void Update()
    {
        links.Connection?.GetMessage();
        try
        {
            localServerService.Update();
        }
        catch (Exception exception)
        {
            Log.Error("What happens by itself has failed", exception);
        }

        serverServiceWrapper.RunQueue();
        localServerService.WriteChanges();
    }

    public Task Shutdown()
    {
        links.Connection?.Shutdown();
        localServerService.EndGame();
        return localServerService.Shutdown();
    }
}
