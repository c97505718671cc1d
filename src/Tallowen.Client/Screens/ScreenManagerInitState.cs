namespace Tallowen.Client.Screens;

/// <summary>Puts the menus back as they were when the player left them for a run.</summary>
[Order(FrameOrder.Screens)]
public sealed class ScreenManagerInitState : Component
{
    /// <summary>Seconds in which the last of some quick clicks, meant for the run's own buttons, would still reach the box that opens under the pointer.</summary>
    private const float DeafTime = 0.35f;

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
        if (Scene.Named(EventSystem.Name) is { } clicks) StartRoutine(Deafen(clicks));
    }

    /// <summary>The way that the player left here; runs and results have screens too, but none of those.</summary>
    internal static StateMemento? SavedWay(ScreenManagerEx screens) =>
        GameDataManager.Instance?.StateMementtoSave is { stateList: [.., var top] } memento && Array.Exists(screens.screenStates, state => state.name == top) ? memento : null;

    private static IEnumerator<Wait> Deafen(SceneObject clicks)
    {
        clicks.Active = false;
        yield return Wait.Seconds(DeafTime);
        clicks.Active = true;
    }
}
