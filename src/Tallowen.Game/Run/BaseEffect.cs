namespace Tallowen.Game.Run;

/// <summary>Something that helps or changes the runner for some seconds.</summary>
public abstract class BaseEffect : Component
{
    /// <summary>Seconds; 0 has no end.</summary>
    public float effectDuration;

    /// <summary>Ends when the runner dies.</summary>
    public bool isDeadRemove;
    public ParticleEffect? effectFx;

    public abstract string EffectName { get; }

    public virtual void ModifyDuration(float newDuration) => effectDuration = newDuration;
}
