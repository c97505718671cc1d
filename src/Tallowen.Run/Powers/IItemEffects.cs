namespace Tallowen.Run.Powers;

/// <summary>Starts and ends the timed effects of a run by their names.</summary>
public interface IItemEffects
{
    static IItemEffects? Instance => Scene.Find<IItemEffects>();

    /// <summary>Starts an effect, or prolongs the one that runs; null when it can't start now.</summary>
    BaseEffect? AddEffect(string name, EffectDisplayType type, bool force);

    /// <summary>Ends those that don't go with flights, falls and rides.</summary>
    void CancelEffect();

    /// <summary>Ends those that a death ends.</summary>
    void DeadRemove();

    /// <summary>Shows or hides their particles.</summary>
    void SetEffectFxEnable(bool enable);
}
