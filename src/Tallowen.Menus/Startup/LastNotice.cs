namespace Tallowen.Menus.Startup;

/// <summary>Says what is wrong with the game's files; its one button ends the game.</summary>
public static class LastNotice
{
    private static readonly Log Log = new(typeof(LastNotice));

    /// <param name="messageBoxName">The box to open.</param>
    /// <param name="title">Stands above the message.</param>
    /// <param name="message">What the player reads.</param>
    /// <param name="reason">What the log says when there are no boxes yet.</param>
    /// <param name="canGoOn">Escape closes the box, and the game begins all the same.</param>
    public static void Show(string messageBoxName, string title, string message, string reason, bool canGoOn = false)
    {
        if (IMessageBoxes.Instance is not { } boxes)
        {
            Log.Error(reason);
            Application.Quit();
            return;
        }

        boxes.Open(messageBoxName, new MessageBoxArgs
        {
            titleText = title,
            messageText = message,
            yesText = "确定",
            resultCallback = result =>
            {
                if (result == MessageBoxResult.Yes || !canGoOn) Application.Quit();
                IMessageBoxes.Instance?.Close(messageBoxName, isCallback: true);
            },
        });
    }
}
