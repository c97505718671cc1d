namespace Tallowen.Client.Online;

/// <summary>What the connection controller is about.</summary>
public enum NetworkState
{
    Disconnected,
    Connected,
    Connecting,
    Reconnecting,
}
