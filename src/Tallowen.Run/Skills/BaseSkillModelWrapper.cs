/*
 * Stands between a view and a changeable BaseSkillModel: reads go straight to the current model,
 * and its change notices are repeated under the same names, so the view can stay bound to this one
 * object. ReplaceSource makes the switch, moving the PassOn subscription from the old model to the
 * new one.
 */
namespace Tallowen.Run.Skills;

/// <summary>The place of the hero's skill on the screen: another hero's skill can take it over.</summary>
public sealed class BaseSkillModelWrapper : BindableObject
{
    private bool isDummySource;

    public BaseSkillModelWrapper(BaseSkillModel? source) => ReplaceSource(source);

    public BaseSkillModel SourceModel { get; private set; } = null!;

    /// <summary>There is a skill behind it.</summary>
    public bool ValidSource => !isDummySource;

    public float CharacterSkillCountDown => SourceModel.CharacterSkillCountDown;

    public int WorkingSeconds => SourceModel.WorkingSeconds;

    public bool EnableSkillDurationCount => SourceModel.EnableSkillDurationCount;

    public float NormalizedCount => SourceModel.NormalizedCount;

    public int CoolDownSeconds => SourceModel.CoolDownSeconds;

    public bool IsResting => SourceModel.IsResting;

    public bool IsLocked => SourceModel.IsLocked;

    public string IconName => SourceModel.IconName;

    public int CurrentRemainCount => SourceModel.CurrentRemainCount;

    public bool SkillCoolDown => SourceModel.SkillCoolDown;

    public bool DisableSkill => SourceModel.DisableSkill;

    public bool EnableSkillFx => SourceModel.EnableSkillFx;

    public ICommand? TakeSkillCommand => SourceModel.TakeSkillCommand;

    public bool EnableSkillView => SourceModel.EnableSkillView;

    /// <summary>Shows another skill, or none.</summary>
    public void ReplaceSource(BaseSkillModel? source)
    {
        // Null only in the call from the constructor. A replaced model must be let go, or its
        // changes would still be announced here.
        if (SourceModel is not null) SourceModel.PropertyChanged -= PassOn;
        isDummySource = source is null;
        // Without a skill an empty model stands in, so the getters need no null check.
        SourceModel = source ?? new();
        SourceModel.PropertyChanged += PassOn;
        // The new model may differ in any value, and ValidSource has no notice of its own.
        NotifyAllPropertiesChanged();
    }

    private void PassOn(object sender, string? name) => NotifyPropertyChanged(name);
}
