namespace Tallowen.Run.Skills;

/// <summary>The hero gathers himself and then storms along; the skill rests only afterwards.</summary>
public sealed class BoostCharacterSkill : BaseCharacterSkill
{
    /// <summary>Seconds in which he gathers himself.</summary>
    public float animationTime = 1;

    /// <summary>Seconds of the boost.</summary>
    public float effectDuration = 5;

    /// <summary>How this boost looks.</summary>
    public ParticleEffect? overrideFx;

    public override string SkillName => nameof(BoostCharacterSkill);

    public override void ModifyValue(float newValue) => (effectDuration, skillDuration) = (newValue, animationTime);

    protected override bool CheckExtraDuration(out float duration)
    {
        duration = effectDuration;
        return true;
    }

    protected override void OnCharacterSkillEnd()
    {
        if (PlayerController.Instance?.boostController is { } boost) boost.runningTimeBoostFx = overrideFx;
        ItemEffectManager.Instance?.AddEffect(nameof(EffectType.BoostPlayerStateEffect), EffectDisplayType.None, false)?.ModifyDuration(effectDuration);
    }
}
