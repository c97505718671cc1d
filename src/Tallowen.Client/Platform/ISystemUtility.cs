namespace Tallowen.Client.Platform;

/// <summary>What the device offers beside the game itself.</summary>
public interface ISystemUtility
{
    void SetClipboard(string text);

    /// <param name="callback">Gets the text, perhaps later; an empty one when there is none.</param>
    void GetClipboard(Action<string> callback);

    /// <summary>The shop that the game was distributed by.</summary>
    string GetChannelID();
}
