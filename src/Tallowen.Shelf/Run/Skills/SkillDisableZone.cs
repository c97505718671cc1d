namespace Tallowen.Run.Skills;

/// <summary>A stretch of the track on which the hero has to do without his skill.</summary>
public sealed class SkillDisableZone : Component
{
    public required SensorController enterTrigger;
    public required SensorController exitTrigger;

    /// <summary>Only these; none stands for all.</summary>
    public SkillType[] skillNames = [];

    /// <summary>Ends one that is at work.</summary>
    public bool willCancelSkill;

    protected override void OnStart()
    {
        enterTrigger.TriggerEnter += _ => Forbid(true);
        exitTrigger.TriggerEnter += _ => Forbid(false);
    }

    private void Forbid(bool forbid)
    {
        if (PlayerController.Instance?.skillManager?.CharacterSkill is not { } skill || !Affects(skill.SkillName)) return;
        if (forbid && willCancelSkill) skill.CancelSkill();
        skill.SetEnableSkill(nameof(SkillDisableZone), forbid);
    }

    private bool Affects(string name)
    {
        foreach (var type in skillNames)
            if (type.ToString() == name) return true;
        return skillNames.Length == 0;
    }
}
