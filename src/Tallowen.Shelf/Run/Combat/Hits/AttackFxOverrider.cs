namespace Tallowen.Run.Combat.Hits;

/// <summary>The effects that a hero brings for his own blows; they take the place of the runner's.</summary>
public sealed class AttackFxOverrider : Component
{
    /// <summary>Of a blow on the ground.</summary>
    public ParticleEffect? attackFx;

    public ParticleEffect? airAttackFx;
}
