namespace Tallowen.Run.Skills;

/// <summary>The hero's own skill.</summary>
public interface ICharacterSkill
{
    float SkillDuration { get; }

    /// <summary>Ends it before its time.</summary>
    void CancelSkill();

    /// <summary>Disabled while any tag says so.</summary>
    void SetEnableSkill(string tag, bool flag);

    /// <summary>Shortens its wait.</summary>
    void ApplyCoolDownTime(float seconds);

    /// <summary>A movement of the hero has come to a marked moment.</summary>
    void OnNotifyAnimationEvent(string message);
}
