namespace Tallowen.Client.Screens;

/// <summary>A screen, a bar or a box of the menus and runs. It is found by itself: there is no list to add it to.</summary>
public abstract class StackScreen : ScreenDefinition
{
    /// <summary>What a box was opened with, for boxes without a model of their own.</summary>
    protected static readonly Source<MessageBoxViewModel> Box = new();

    /// <summary>Names that end in "MessageBox" are boxes, all others states, unless the screen says otherwise.</summary>
    public virtual ScreenKind Kind => Name.EndsWith("MessageBox", StringComparison.OrdinalIgnoreCase) ? ScreenKind.Box : ScreenKind.State;

    /// <summary>Where it can be opened: names of scenes, or <see cref="ScreenStack.Run"/> for all runs.</summary>
    public virtual IReadOnlyList<string> Scenes => [ScreenStack.MainMenu];

    /// <summary>What a state shows, from back to front: itself, and bars that it shares with others.</summary>
    public virtual IReadOnlyList<string> Panels => [Name];

    /// <summary>A temporary state is only passed through: nobody comes back to it.</summary>
    public virtual ScreenManagerEx.ScreenStateTag Tag => ScreenManagerEx.ScreenStateTag.Storable;

    /// <summary>Most players open it soon: its widgets are made with the scene, behind the curtain.</summary>
    public virtual bool IsNear => false;

    /// <summary>Opens it for a look: override it where the game prepares something first, such as the item that a box is about.</summary>
    public virtual void Try()
    {
        if (Kind.HasFlag(ScreenKind.State)) ScreenManagerEx.Instance?.PushState(Name);
        else if (Kind.HasFlag(ScreenKind.Box)) MessageBoxManager.Instance?.Open(Name, new() { titleText = Name, messageText = "……" });
        else ScreenManagerEx.Instance?.OpenPanel(Name);
    }

    /// <summary>The model that comes with the screen, or null.</summary>
    internal virtual ScreenModel? MakeModel() => null;
}
