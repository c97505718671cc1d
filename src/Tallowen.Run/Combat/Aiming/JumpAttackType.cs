namespace Tallowen.Run.Combat.Aiming;

/// <summary>How a leap at a target changes the height that he leaps to.</summary>
public enum JumpAttackType
{
    None,
    Normal,
    Override,
    Additive,
}
