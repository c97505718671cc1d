namespace Tallowen.Server;

/// <summary>Whether the player is logged in to the online service.</summary>
public enum NetworkMode
{
    Offline,
    Online,
}
