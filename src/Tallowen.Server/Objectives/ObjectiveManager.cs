namespace Tallowen.Server.Objectives;

/// <summary>Holds the live objectives, tells them what the player does and drops those that are done.</summary>
public sealed class ObjectiveManager
{
    private readonly List<IObjective> objectiveList = [];

    /// <summary>Heard once for each event that has completed anything.</summary>
    public event Action? ObjectiveStateChanged;

    public void AddObjective(IObjective objective) => objectiveList.Add(objective);

    public void RemoveObjective(IObjective objective) => objectiveList.Remove(objective);

    /// <summary>The objective that works on this very record.</summary>
    public IObjective? FindWithTag(object tag)
    {
        foreach (var objective in objectiveList)
        {
            if (ReferenceEquals(objective.Tag, tag)) return objective;
        }

        return null;
    }

    public void Reset() => objectiveList.Clear();

    /// <summary>Each objective is tested after each event: one that was done from the start ends at the next, whatever it counts.</summary>
    public void PostEvent(KPIType type, int value)
    {
        List<IObjective>? finished = null;
        foreach (var objective in objectiveList)
        {
            objective.ReceiveEvent(type, value);
            if (objective is ILevelObjective { CurrentLevelCompleted: true } steps) steps.OnCurrentComplete();
            if (objective.Completed) (finished ??= []).Add(objective);
        }

        if (finished is null) return;

        // What completes may post events of its own: none of these must hear them.
        objectiveList.RemoveAll(finished.Contains);
        foreach (var objective in finished) objective.OnComplete();
        ObjectiveStateChanged?.Invoke();
    }
}
