namespace Tallowen.Run.Track.Collectables.Coins;

/// <summary>Keeps the time and the limit of a gold rain; nothing falls yet.</summary>
public sealed class GoldCreator : Component
{
    public int maxNumber;

    /// <summary>Seconds.</summary>
    public float timeSpan = 10;
    public int currentCreatedNumber;

    public Timer Timer { get; private set; }

    protected override void OnStart() => Timer = new Timer(timeSpan);
}
