namespace Tallowen.Run.Combat.Aiming;

/// <summary>A target in reach.</summary>
public sealed class Indicator
{
    public required SceneObject obj;
    public required ISlicableTarget slicableTarget;
    public IEnemy? enemy;
    public IDamageable? damageable;
    public bool isFlyingEnemy;

    /// <summary>The next hit on it is perfect in any case.</summary>
    public bool mustPerfect;

    public bool CheckTargetValid() => obj.ActiveInScene && slicableTarget.IsValidTarget;
}
