namespace Tallowen.Data.Messages;

/// <summary>An event of the online service, such as a forced logout.</summary>
public sealed class SystemEventMessage
{
    public SystemEventType type;
    public string? args;
}
