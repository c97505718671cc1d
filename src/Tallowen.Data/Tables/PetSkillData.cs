namespace Tallowen.Data.Tables;

/// <summary>What a pet does during a run.</summary>
public sealed class PetSkillData
{
    public required string SkillID { get; init; }

    public string SkillDescName { get; init; } = "";

    public string SkillDescInfo { get; init; } = "";

    public string SkillIconName { get; init; } = "";

    public float MaxCoolDown { get; init; }

    public ListDataColumn<float> CoolDownColumn { get; init; } = new();

    public float MaxPara { get; init; }

    public ListDataColumn<float> SkillParaColumn { get; init; } = new();

    /// <summary>One of them is started each time, by chance.</summary>
    public List<string> EffectNames { get; init; } = [];

    /// <summary>The effect keeps its own duration and value.</summary>
    public bool IsApplyDragonRunes { get; init; }

    /// <summary>The effect keeps its own value.</summary>
    public bool IsReviveSkill { get; init; }

    public string TitleA { get; init; } = "";

    public string TitleB { get; init; } = "";

    public string SkillCoolDownFormat { get; init; } = "";

    public string SkillParaFormat { get; init; } = "";
}
