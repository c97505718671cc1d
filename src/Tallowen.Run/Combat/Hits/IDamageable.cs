namespace Tallowen.Run.Combat.Hits;

/// <summary>Takes hits; also those that come as the message "Damage".</summary>
public interface IDamageable
{
    /// <summary>Whether the hit was taken.</summary>
    bool Damage(DamageArgs args);
}
