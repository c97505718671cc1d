namespace Tallowen.Server;

/// <summary>Who answers the game's requests: a server far away, or the rules in this process.</summary>
public enum ServerMode
{
    RemoteServer,
    LocalServer,
}
