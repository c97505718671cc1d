namespace Tallowen.Client.Requests;

/// <summary>Something that <see cref="TimeService"/> does once, after a while.</summary>
public sealed class ScheduledAction(Action action, TimeSpan delay)
{
    public Routine? Routine { get; set; }

    public IEnumerator<Wait> Run()
    {
        yield return Wait.RealSeconds((float)delay.TotalSeconds);
        action();
    }
}
