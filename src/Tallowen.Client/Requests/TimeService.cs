namespace Tallowen.Client.Requests;

/// <summary>Time-outs that outlive their screens. They run in real time: a pause doesn't stretch them.</summary>
public sealed class TimeService : Component
{
    public static TimeService? Instance => Scene.Find<TimeService>();

    /// <summary>Waits for nothing before it is started.</summary>
    public static ScheduledAction CreateScheduledAction(Action action, TimeSpan delay) => new(action, delay);

    public void StartTask(ScheduledAction task) => task.Routine = StartRoutine(task.Run());

    /// <summary>The action will not run.</summary>
    public void StopTask(ScheduledAction task) => task.Routine?.Stop();
}
