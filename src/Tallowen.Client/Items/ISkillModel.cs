namespace Tallowen.Client.Items;

/// <summary>A skill as the menus describe it.</summary>
public interface ISkillModel
{
    float Value { get; }

    float ExtraValue { get; }

    string SkillDescName { get; }

    string SkillDescInfo { get; }

    string SkillIconName { get; }

    bool IsLocked { get; set; }

    string BasicSkillDesc { get; }
}
