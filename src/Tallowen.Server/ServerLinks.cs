namespace Tallowen.Server;

/// <summary>What the rules of the game reach out to. Without an online service the game is played offline.</summary>
public sealed class ServerLinks
{
    public required IClientService Client { get; init; }

    public IOnlineConnection? Connection { get; init; }

    public IServerNetworkService? OnlineRequests { get; init; }

    public IClientNetworkService? OnlineEvents { get; init; }

    public IOnlineSession? Session { get; init; }

    public IGameAnalytics? Analytics { get; init; }

    /// <summary>The player's name in the analytics: never one that could log him in.</summary>
    public string AnalyticsUserID { get; init; } = "";

    public IAdProvider? Ads { get; init; }

    /// <summary>Told of each request when it is asked; what it returns is run in its place, answer and all.</summary>
    public Func<Action, Action>? Follow { get; init; }
}
