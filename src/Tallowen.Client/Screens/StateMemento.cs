namespace Tallowen.Client.Screens;

/// <summary>The menus that were open when a run began, to come back to.</summary>
public sealed class StateMemento
{
    /// <summary>Names of the screen states, the lowest first.</summary>
    public List<string> stateList = [];

    /// <summary>Opened on top of them; empty for none.</summary>
    public string? messageBox;

    public void Reset()
    {
        stateList.Clear();
        messageBox = "";
    }

    public void SetData(StateMemento other)
    {
        var states = other.stateList.ToArray();
        var box = other.messageBox;
        Reset();
        stateList.AddRange(states);
        if (!string.IsNullOrEmpty(box)) messageBox = box;
    }
}
