using Tallowen.Data.Enumerations;

namespace Tallowen.Run.Totals;

/// <summary>Counts what the tasks of the level ask for.</summary>
public sealed class TaskViewModel : Component
{
    /// <summary>Seconds before the success view opens.</summary>
    public float successViewDuration = 1;

    private readonly Dictionary<KPIType, float> counters = new(Enum.GetValues<KPIType>().Length);

    /// <summary>The level was won; told once.</summary>
    public event Action? LevelSucceeded;

    public static TaskViewModel? Instance => Scene.Find<TaskViewModel>();

    public bool HasReachedGoal { get; private set; }

    public void AddData(float data, KPIType dataType) => counters[dataType] = DataOf(dataType) + data;

    public float DataOf(KPIType dataType) => counters.GetValueOrDefault(dataType);

    /// <summary>Records the result; a second call changes nothing.</summary>
    public void EnterGoalZone()
    {
        if (HasReachedGoal) return;
        HasReachedGoal = true;
        LevelSucceeded?.Invoke();
    }
}
