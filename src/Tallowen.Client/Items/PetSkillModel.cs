namespace Tallowen.Client.Items;

/// <summary>What a pet does during a run, at its level.</summary>
public sealed class PetSkillModel : BindableObject
{
    public int MaxLevel = 1;

    private static readonly Log Log = new(typeof(PetSkillModel));

    public PetSkillModel(PetSkillData? data)
    {
        if (data is null) Log.Error("data is null");
        NestSkillData = data ?? new() { SkillID = "" };
    }

    public PetSkillData NestSkillData { get; }

    public int Level { get; set => SetProperty(ref field, value); } = 1;

    public float CoolDownTime => GetTargetCoolDown(Level);

    public float NextCoolDownTime => GetTargetCoolDown(NextLevel);

    public float MaxCoolDownTime => NestSkillData.MaxCoolDown;

    public bool IsCoolDownTimeMax => Figures.IsMost(CoolDownTime, MaxCoolDownTime);

    public float SkillPara => GetTargetPara(Level);

    public float NextSkillPara => GetTargetPara(NextLevel);

    public float MaxSkillPara => NestSkillData.MaxPara;

    public bool IsParaMax => Figures.IsMost(SkillPara, MaxSkillPara);

    public string SkillDescName => NestSkillData.SkillDescName;

    public string SkillIconName => NestSkillData.SkillIconName;

    public string SkillDescInfo => Format.Safe(NestSkillData.SkillDescInfo, CoolDownTime, SkillPara);

    public string TitleA => NestSkillData.TitleA;

    public string TitleB => NestSkillData.TitleB;

    public bool EnableTitleA => TitleA.Length > 0;

    public bool EnableTitleB => TitleB.Length > 0;

    public string SkillParaFormat => NestSkillData.SkillParaFormat;

    public string SkillCoolDownFormat => NestSkillData.SkillCoolDownFormat;

    /// <summary>One of them is started each time.</summary>
    public List<string> EffectNames => NestSkillData.EffectNames;

    public bool IsApplyDragonRunes => NestSkillData.IsApplyDragonRunes;

    public bool IsReviveSkill => NestSkillData.IsReviveSkill;

    private int NextLevel => Math.Min(MaxLevel, Level + 1);

    public float GetTargetCoolDown(int level) => NestSkillData.CoolDownColumn.GetValue(level);

    public float GetTargetPara(int level) => NestSkillData.SkillParaColumn.GetValue(level);
}
