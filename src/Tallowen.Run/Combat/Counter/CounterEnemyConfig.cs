namespace Tallowen.Run.Combat.Counter;

/// <summary>On a place of the track: what the sparring actor there asks for.</summary>
public sealed class CounterEnemyConfig : Component
{
    /// <summary>Swipes.</summary>
    public int counterMaxCount;

    /// <summary>Seconds for each; they share one budget.</summary>
    public float counterTimeSpan = 1.5f;
}
