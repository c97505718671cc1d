namespace Tallowen.Server.Objectives;

/// <summary>Counts one statistic towards one target. Counter and state live in the mission's record, so that they are saved with it.</summary>
public class Mission(IMissionMessage message, KPIConfig kpi, long targetValue) : IObjective
{
    private static readonly ClassLogger Logger = new(typeof(Mission));

    public event Action? MissionCompleted;

    public object Tag => message;

    public int MissionID => message.MissionID;

    public MissionState State => message.State;

    public bool Completed => Reaches(targetValue);

    public void ReceiveEvent(KPIType type, int value)
    {
        if (type != kpi.Type) return;
        var current = message.CurrentValue;
        var next = kpi.Operation switch
        {
            KPIValueOperation.Add => (int)Math.Clamp((long)current + value, int.MinValue, int.MaxValue),
            KPIValueOperation.Overwrite => value,
            KPIValueOperation.OverTop => Math.Max(current, value),
            _ => current,
        };
        if (next != current) message.CurrentValue = next;
    }

    public void OnComplete()
    {
        Complete();
        MissionCompleted?.Invoke();
        Logger.Info("Mission {0} completed", MissionID);
    }

    protected bool Reaches(long target) => kpi.Function.Holds(message.CurrentValue, target);

    /// <summary>A step that waits for its claim stays as it is.</summary>
    protected void Complete()
    {
        if (State == MissionState.Uncompleted) message.State = MissionState.Completed;
    }
}
