namespace Tallowen.Run.Powers;

/// <summary>Something that helps or changes the runner for some seconds.</summary>
public abstract class BaseEffect : Component
{
    /// <summary>Seconds; 0 has no end.</summary>
    public float effectDuration;

    /// <summary>Ends when the runner dies.</summary>
    public bool isDeadRemove;
    public ParticleEffect? effectFx;

    public abstract string EffectName { get; }

    /// <summary>The duration with what the player's own things add to it.</summary>
    public virtual float ApplyExtraData(float duration) => duration;

    public virtual void ModifyDuration(float newDuration) => effectDuration = newDuration;
}
