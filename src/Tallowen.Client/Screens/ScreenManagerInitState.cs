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
        if (GameDataManager.Instance?.StateMementtoSave is not { stateList: [.., var top] } memento)
        {
            screens.TellStart();
            return;
        }

        screens.SetStateStackMemento(memento);
        screens.RestoreMementoState(top);
        if (!string.IsNullOrEmpty(memento.messageBox)) MessageBoxManager.Instance?.Open(memento.messageBox, new MessageBoxArgs());
    }
}
