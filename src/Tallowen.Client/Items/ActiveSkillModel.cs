namespace Tallowen.Client.Items;

/// <summary>The skill of a hero at his level.</summary>
public sealed class ActiveSkillModel : BindableObject, ISkillModel
{
    public int MaxLevel = 1;

    private static readonly Log Log = new(typeof(ActiveSkillModel));

    private readonly ActiveSkillInfoItemData info;
    private readonly ActiveSkillItemData skill;

    public ActiveSkillModel(ActiveSkillInfoItemData? data, ActiveSkillItemData? skillData)
    {
        if (data is null) Log.Error("data is null.");
        info = data ?? new();
        skill = skillData ?? new() { ItemID = "" };
    }

    public int Level { get; set => SetProperty(ref field, value); } = 1;

    /// <summary>Its name is the name of the skill for previews and runs.</summary>
    public SkillType ActiveSkillEffectName => info.SkillType;

    /// <summary>What the run makes it from.</summary>
    public string TemplateName => skill.TemplateName.Length > 0 ? skill.TemplateName : ActiveSkillEffectName.ToString();

    /// <summary>Seconds until the skill is ready again.</summary>
    public float Value => skill.StarUpValueColumn.GetValue(Level);

    public float NextValue => skill.StarUpValueColumn.GetValue(NextLevel);

    /// <summary>How hard it hits.</summary>
    public float ExtraValue => skill.ExtraValueColumn.GetValue(Level);

    public float NextExtraValue => skill.ExtraValueColumn.GetValue(NextLevel);

    public float MaxCoolDownTime => skill.SkillMaxValue;

    public bool IsCoolDownTimeMax => Figures.IsMost(Value, MaxCoolDownTime);

    public float MaxSkillPara => skill.ExtraMaxValue;

    public bool IsParaMax => Figures.IsMost(ExtraValue, MaxSkillPara);

    public string SkillDescName => info.SkillDescName;

    public string SkillIconName => info.SkillIconName;

    public string BasicSkillDesc => info.BasicDesc;

    public string SkillDescInfo => Format.Safe(info.SkillDescInfo, Value, ExtraValue);

    public bool IsLocked { get; set; }

    private int NextLevel => Math.Min(MaxLevel, Level + 1);
}
