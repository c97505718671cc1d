namespace Tallowen.Data.Tables;

/// <summary>The figures of a hero's skill at each level.</summary>
public sealed class ActiveSkillItemData
{
    public required string ItemID { get; init; }

    [RefersTo<ActiveSkillInfoItemData>]
    public SkillType ActiveSkillType { get; init; }

    /// <summary>The template of the skill in a run, when it isn't named like its type.</summary>
    public string TemplateName { get; init; } = "";

    public int InitUIPointCount { get; init; }

    public float SkillMaxValue { get; init; }

    /// <summary>The hero's level.</summary>
    public int ActiveSkillUnlockLevel { get; init; }

    public ListDataColumn<float> StarUpValueColumn { get; init; } = new();

    public float ExtraMaxValue { get; init; }

    public ListDataColumn<float> ExtraValueColumn { get; init; } = new();
}
