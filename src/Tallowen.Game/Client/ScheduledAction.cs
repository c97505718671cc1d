namespace Tallowen.Game.Client;

/// <summary>Something that <see cref="TimeService"/> does once, after a while.</summary>
public sealed class ScheduledAction(Action action, TimeSpan delay)
{
    internal Routine? Routine { get; set; }

    internal IEnumerator<Wait> Run()
    {
        yield return Wait.RealSeconds((float)delay.TotalSeconds);
        action();
    }
}
