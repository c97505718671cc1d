namespace Tallowen.Menus.Startup;

/// <summary>One step of the way from the first scene to the menu; the steps run one after another.</summary>
public interface ITask
{
    /// <summary>From 0 to 1.</summary>
    float Progress { get; }

    bool IsDone { get; }

    /// <summary>Called once.</summary>
    void StartTask();
}
