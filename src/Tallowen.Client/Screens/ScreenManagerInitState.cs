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

        // Runs and results have screens too, but none of those that were left.
        if (GameDataManager.Instance?.StateMementtoSave is not { stateList: [.., var top] } memento || !Knows(screens, top))
        {
            screens.TellStart();
            return;
        }

        screens.SetStateStackMemento(memento);
        screens.RestoreMementoState(top);
        if (!string.IsNullOrEmpty(memento.messageBox)) MessageBoxManager.Instance?.Open(memento.messageBox, new MessageBoxArgs());
    }

    private static bool Knows(ScreenManagerEx screens, string name) => Array.Exists(screens.screenStates, state => state.name == name);
}
