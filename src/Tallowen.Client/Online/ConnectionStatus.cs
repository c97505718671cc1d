namespace Tallowen.Client.Online;

/// <summary>How far the network client has got with its server.</summary>
public enum ConnectionStatus
{
    Disconnected,
    Connecting,
    Connected,
    Disconnecting,
}
