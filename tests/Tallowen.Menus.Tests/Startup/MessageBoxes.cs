namespace Tallowen.Menus.Tests.Startup;

/// <summary>Keeps the box that is open, for the test to answer.</summary>
internal sealed class MessageBoxes : Component, IMessageBoxes
{
    public MessageBoxArgs? Shown { get; private set; }

    public void Open(string messageBoxName, MessageBoxArgs args) => Shown = args;

    public void Close(string messageBoxName, bool isCallback) => Shown = null;
}
