namespace Tallowen.Client.Platform;

/// <summary>The clipboard of the desktop; no shop distributes the game there.</summary>
public sealed class DesktopUtility : ISystemUtility
{
    public void SetClipboard(string text) => Application.Clipboard = text;

    public void GetClipboard(Action<string> callback) => callback(Application.Clipboard);

    public string GetChannelID() => "Test";
}
