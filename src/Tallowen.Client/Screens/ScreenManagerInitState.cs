namespace Tallowen.Client.Screens;

/// <summary>Puts the menus back as they were when the player left them for a run.</summary>
[Order(FrameOrder.Screens)]
public sealed class ScreenManagerInitState : Component
{
    private bool isInit;

    protected override void OnUpdate(in FrameTime time)
    {
        if (isInit) return;
        isInit = true;
        if (ScreenManagerEx.Instance is not { } screens) return;

        if (SavedWay(screens) is not { stateList: [.., var top] } memento)
        {
            screens.TellStart();
            return;
        }

        screens.SetStateStackMemento(memento);
        screens.RestoreMementoState(top);
        if (string.IsNullOrEmpty(memento.messageBox)) return;
        MessageBoxManager.Instance?.Open(memento.messageBox, new MessageBoxArgs());

        // The last of some quick clicks may still be meant for the run's own buttons.
        ClickGuard.Instance.Startle();
    }

    /// <summary>The way that the player left here; runs and results have screens too, but none of those.</summary>
    internal static StateMemento? SavedWay(ScreenManagerEx screens) =>
        GameDataManager.Instance?.StateMementtoSave is { stateList: [.., var top] } memento && Array.Exists(screens.screenStates, state => state.name == top)
            ? memento : null;
}
