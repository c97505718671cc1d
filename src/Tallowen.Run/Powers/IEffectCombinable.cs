namespace Tallowen.Run.Powers;

/// <summary>An effect that a second start prolongs instead of starting beside it.</summary>
public interface IEffectCombinable
{
    bool CombineEffect(BaseEffect other);
}
