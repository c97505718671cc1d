namespace Tallowen.Run.Powers;

/// <summary>Special states of the runner that last for a while.</summary>
public enum StateEffectType
{
    None,
    Invincible,
    Boost,
    Perfect,
    Gaint,
    Driving,
    Flying,
    Spring,

    /// <summary>Runs on after his death, and then dies.</summary>
    DeadBoost,
}
