namespace Tallowen.Server;

/// <summary>A host that answers the game's requests; it works once a frame.</summary>
public interface IServer
{
    void Init();

    void Update();

    /// <summary>Ends when the last change is on disk.</summary>
    Task Shutdown();
}
