namespace Tallowen.Run.Combat.Counter;

/// <summary>Somebody whom the runner answers swipe by swipe.</summary>
public interface ISupportCounter
{
    IDamageable DamageInstance { get; }

    /// <summary>He stands in the lane, as the sparring actor does; bosses and rivals don't.</summary>
    bool IsCounterEnemy => false;
}
