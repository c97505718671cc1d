namespace Tallowen.Client.Boxes;

/// <summary>What a message box shows, and who hears its answer.</summary>
public sealed class MessageBoxArgs
{
    /// <summary>Without a text the button is hidden.</summary>
    public string? noText;
    public string? yesText;
    public string? titleText;
    public string? messageText;
    public string? frameBgName;
    public string? iconBgName;
    public string? iconName;
    public string? level;
    public string? count;
    public string? iconObjectName;
    public string? iconObjectDesc;

    /// <summary>Called at most once for each opening.</summary>
    public Action<MessageBoxResult>? resultCallback;
}
