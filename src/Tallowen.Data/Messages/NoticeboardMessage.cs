namespace Tallowen.Data.Messages;

/// <summary>The notice board of the online service.</summary>
public sealed class NoticeboardMessage
{
    public bool enabled;
    public string? title;
    public NoticeboardContentType contentType;
    public string? content;
}
