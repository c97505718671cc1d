namespace Tallowen.Server;

/// <summary>Hosts nothing: requests go to a server far away, and its messages are read once a frame.</summary>
public sealed class RemoteServer(IOnlineConnection connection, Action<BitBuffer> send) : IServer
{
    public IServerService Requests { get; } = new ServerServiceProxy(send);

    public void Init()
    {
    }

    public void Update() => connection.GetMessage();

    public Task Shutdown()
    {
        connection.Shutdown();
        return Task.CompletedTask;
    }
}
