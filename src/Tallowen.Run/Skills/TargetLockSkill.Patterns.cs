namespace Tallowen.Run.Skills;

/// <content>The words that it shares with the weapon.</content>
public sealed partial class TargetLockSkill
{
    /// <summary>Whom it aims at, and how it strikes.</summary>
    public enum AttackPattern
    {
        DownSingleTarget,
        MultipleTarget,
        Locked,
        ForwardSingleTarget,
        MultipleTargetTop,
        MultipleTargetLocked,
    }

    /// <summary>A lane, or the side to which a shot leaves.</summary>
    public enum Road
    {
        Left,
        Center,
        Right,
    }
}
