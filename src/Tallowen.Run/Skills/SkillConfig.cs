namespace Tallowen.Run.Skills;

/// <summary>A skill that a scene brings along, whoever runs.</summary>
public sealed class SkillConfig
{
    public SkillType skillName;

    /// <summary>A template of its own, for skills that no hero has.</summary>
    public string templateName = "";

    public string enabledIconName = "";
    public string disabledIconName = "";
    public float coolDownTime;

    /// <summary>Handed to the skill as its strength.</summary>
    public float para;

    public bool isLocked;
}
