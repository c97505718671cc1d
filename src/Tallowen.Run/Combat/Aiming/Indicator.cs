namespace Tallowen.Run.Combat.Aiming;

/// <summary>A target in reach.</summary>
public sealed class Indicator
{
    public required SceneObject obj;
    public required ISlicableTarget slicableTarget;

    /// <summary>Not looked up for those in the air.</summary>
    public IEnemy? enemy;
    public IDamageable? damageable;
    public IMoveable? moveable;
    public bool isFlyingEnemy;

    // What a leap at it needs; whoever leaps fills it in.
    public float recalculatedScaleY;
    public float playerStartY;
    public JumpAttackType jumpAttackType;

    /// <summary>An extra who hangs in the air.</summary>
    public bool markedAsJumpEnemy;

    /// <summary>The next hit on it is perfect in any case.</summary>
    public bool mustPerfect;

    /// <summary>The tutorial shows it on the runner's own lane.</summary>
    public bool markAsForward;

    public bool CheckTargetValid() => obj.ActiveInScene && slicableTarget.IsValidTarget && moveable is not { IsMoving: true };
}
