namespace Tallowen.Client.Boxes;

/// <summary>Opens and closes the message boxes of the scene by their names.</summary>
public interface IMessageBoxes
{
    static IMessageBoxes? Instance => Scene.Find<IMessageBoxes>();

    void Open(string messageBoxName, MessageBoxArgs args);

    /// <summary>An answer that is still awaited becomes <see cref="MessageBoxResult.Cancel"/> if the caller wants it.</summary>
    void Close(string messageBoxName, bool isCallback);
}
