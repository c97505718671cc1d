using Tallowen.Server;

namespace Tallowen.Client.Requests;

/// <summary>
/// Where screens and runs meet the rules of the game: requests go out through <see cref="ServerService"/>, replies, pushes and
/// notifications come back as events. A reply finds the mirrors up to date already.
/// </summary>
public sealed partial class ClientService : IClientService
{
    public ClientService() => RegisterHandlers();

    public static ClientService Instance => RunningGame.Get<ClientService>();

    /// <summary>Set by the game's host, before any screen can ask.</summary>
    public IServerService ServerService { get; set; } = null!;

    /// <summary>Read the answers of rules that run far away.</summary>
    public NetworkMessageHandlers Handlers { get; } = new();
}
