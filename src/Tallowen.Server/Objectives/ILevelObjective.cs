namespace Tallowen.Server.Objectives;

/// <summary>An objective with several steps, each with a target of its own.</summary>
public interface ILevelObjective
{
    void OnCurrentComplete();

    bool CurrentLevelCompleted { get; }
}
