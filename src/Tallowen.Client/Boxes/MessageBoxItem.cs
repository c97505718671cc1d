namespace Tallowen.Client.Boxes;

/// <summary>A box of the scene, what it shows and who waits for its answer.</summary>
public sealed class MessageBoxItem(SceneObject panel)
{
    public Action<MessageBoxResult>? resultCallback;

    /// <summary>Raised by each opening, before the box is seen.</summary>
    public event Action? OpenState;

    /// <summary>Raised when it is closed by its name, not by one of its buttons.</summary>
    public event Action? CloseState;

    public SceneObject Panel => panel;

    public MessageBoxViewModel ViewModel { get; } = new();

    public void OnOpenState() => OpenState?.Invoke();

    public void OnCloseState() => CloseState?.Invoke();

    /// <summary>Whoever takes the callback is the only one to answer.</summary>
    internal Action<MessageBoxResult>? TakeCallback()
    {
        var callback = resultCallback;
        resultCallback = null;
        return callback;
    }
}
