namespace Tallowen.Client.Online;

/// <summary>The one time-out that its owner waits for; a new one takes the place of the old.</summary>
public sealed class PendingTimeout(ILogger logger)
{
    private ScheduledAction? task;

    public void Start(float seconds, Action action)
    {
        if (task is not null) logger.Error("Task is already started");
        Stop();
        task = TimeService.CreateScheduledAction(() => End(action), TimeSpan.FromSeconds(seconds));
        TimeService.Instance?.StartTask(task);
    }

    public void Stop()
    {
        if (task is not null) TimeService.Instance?.StopTask(task);
        task = null;
    }

    private void End(Action action)
    {
        task = null;
        action();
    }
}
