namespace Tallowen.Run.Player;

/// <summary>How often the runner may come back, and whether that is free.</summary>
/// <param name="maxReviveCount">Revives in a run.</param>
/// <param name="autoReviveSpan">Seconds after a revive in which the next one is free.</param>
public sealed class ReviveController(int maxReviveCount, float autoReviveSpan)
{
    /// <summary>The second hero jumps in once a run.</summary>
    public const int MaxRelayCount = 1;

    private Timer timer = new(autoReviveSpan);
    private int currentReviveCount;
    private int currentRelayCount;

    public void Update() => timer.Update();

    public void AddReiveCount()
    {
        currentReviveCount++;
        timer.Reset();
    }

    public void ResetTimer() => timer.Reset();

    public void Reset()
    {
        currentReviveCount = 0;
        timer.Reset();
    }

    public bool CheckReviveCountValid() => currentReviveCount < maxReviveCount;

    /// <summary>He has just come back: this death costs nothing.</summary>
    public bool CheckCanRevive() => CheckReviveCountValid() && !timer.IsEnd && currentReviveCount > 0;

    public bool CheckCanRelay() => currentRelayCount < MaxRelayCount;

    public void DoRelay() => currentRelayCount++;
}
