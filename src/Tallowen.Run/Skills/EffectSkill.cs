namespace Tallowen.Run.Skills;

/// <summary>A thing's skill that starts one timed effect.</summary>
public abstract class EffectSkill : BaseSkill
{
    private Ref<BaseEffect> effect;

    /// <summary>The effect that this use starts.</summary>
    protected abstract string NextEffect { get; }

    /// <summary>Seconds of the effect.</summary>
    protected abstract float Duration { get; }

    protected virtual string EffectIcon => ConstIconName;

    public override void TakeSkill()
    {
        base.TakeSkill();
        if (ItemEffectManager.Instance?.AddEffect(NextEffect, EffectDisplayType.Collected, false) is not { } started) return;
        effect = new(started);
        if (EffectIcon.Length > 0) started.IconName = EffectIcon;
        started.ModifyDuration(Duration);
        Strengthen(started);
    }

    /// <summary>Ends the effect that it has started last.</summary>
    public virtual void CancelSkill()
    {
        if (effect.Value is { IsTimeEnd: false } running) ItemEffectManager.Instance?.RemoveEffect(running);
    }

    protected virtual void Strengthen(BaseEffect started)
    {
    }
}
