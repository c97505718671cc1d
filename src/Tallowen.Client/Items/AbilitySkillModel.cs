namespace Tallowen.Client.Items;

/// <summary>A passive ability.</summary>
public class AbilitySkillModel : BindableObject, ISkillModel
{
    private const string PlainValue = "{0}";

    private static readonly Log Log = new(typeof(AbilitySkillModel));

    private readonly AbilitySkillInfoItemData info;

    public AbilitySkillModel(AbilitySkillInfoItemData? data)
    {
        if (data is null) Log.Error("data is null.");
        info = data ?? new();
    }

    /// <summary>How strong it is now; its owner says so.</summary>
    public float Value { get; set; }

    public float ExtraValue => info.ExtraValue;

    /// <summary>The stat that it raises.</summary>
    public ModifyDataType PassiveSkillType => info.SkillType;

    public string SkillDescName => info.SkillDescName;

    public string SkillIconName => info.SkillIconName;

    public string BasicSkillDesc => info.BasicDesc;

    public string SkillDescInfo => Format.Safe(info.SkillDescInfo, Value);

    public string ValueFormat => info.ValueFormat.Length == 0 ? PlainValue : info.ValueFormat;

    public string FormatValue => Format.Safe(ValueFormat, Value);

    public bool IsLocked { get; set; }
}
