namespace Tallowen.Server;

/// <summary>The connection to the online service, as the host of the rules uses it.</summary>
public interface IOnlineConnection
{
    /// <summary>Reads all that has arrived and raises its events.</summary>
    void GetMessage();

    void Shutdown();
}
