/*
 * Drives the screen manager from a debug page: panels are toggled, states changed, pushed and
 * popped, each by a direct call when its button is pressed. Mementos of the state stack are kept
 * in this window's own list and can be handed back to the manager.
 */
namespace Tallowen.Developer.Windows;

/// <summary>Opens panels and states by hand, and keeps ways through the menus.</summary>
public sealed class MenuDebug : DebugWindow
{
    public static readonly DeveloperTool Tool = DeveloperTool.Of<MenuDebug>("Menu");

    private readonly List<StateMemento> mementos = [];

    protected override string Title => "Menu Debug";

    protected override void Draw(DebugPage page)
    {
        // Without a screen manager the page stays empty.
        if (ScreenManagerEx.Instance is not { } screens) return;
        page.Row("Toggle Panel");
        foreach (var panel in screens.panels)
            if (page.Button(panel.Name)) screens.TogglePanel(panel.Name);
        page.Row("Change State");
        foreach (var state in screens.screenStates)
            if (page.Button(state.name)) screens.ChangeState(state.name);
        page.Row("State Stack");
        page.Text($"Count = {screens.StateStackCount}");
        foreach (var state in screens.screenStates)
            if (page.Button($"Push {state.name}")) screens.PushState(state.name);
        if (page.Button("Pop")) screens.PopState();
        page.Row("State Memento");
        page.Text($"Count = {mementos.Count}");
        // The index is both label and key: after Clear, the next one saved is again Load 0.
        for (var i = 0; i < mementos.Count; i++)
            if (page.Button($"Load {i}")) screens.SetStateStackMemento(mementos[i]);
        // Comes after the loop, so a new memento gets its button at the next drawing.
        if (page.Button("Save")) mementos.Add(screens.GetStateMemento());
        if (page.Button("Clear")) mementos.Clear();
    }
}
