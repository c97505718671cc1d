namespace Tallowen.Game.Client.Net;

/// <summary>The one time-out that its owner waits for, in real time; a new one takes the place of the old.</summary>
internal sealed class PendingTimeout(Component owner, ILogger logger)
{
    private Routine? task;

    public void Start(float seconds, Action action)
    {
        if (task is not null) logger.Error("Task is already started");
        Stop();
        task = owner.StartRoutine(Wait(seconds, action));
    }

    public void Stop()
    {
        task?.Stop();
        task = null;
    }

    private IEnumerator<Wait> Wait(float seconds, Action action)
    {
        yield return Engine.Wait.RealSeconds(seconds);
        task = null;
        action();
    }
}
