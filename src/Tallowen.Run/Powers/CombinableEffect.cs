namespace Tallowen.Run.Powers;

/// <summary>An effect of which only one runs: a second start adds its seconds.</summary>
public abstract class CombinableEffect : BaseEffect, IEffectCombinable
{
    private const float LongestDuration = 999;

    private bool combined;
    private float timerBeforeCombined;

    /// <summary>A start was added to this one.</summary>
    public bool IsCombinedEffect() => combined;

    public override void ResetData()
    {
        base.ResetData();
        combined = false;
        timerBeforeCombined = 0;
    }

    public virtual bool CombineEffect(BaseEffect other)
    {
        combined = true;
        timerBeforeCombined = CurrentTimer;
        RunFor(MathF.Min(CurrentTimer + other.EffectDuration, LongestDuration));
        return true;
    }

    /// <summary>After an added start it changes only what that has added.</summary>
    public override void ModifyDuration(float newDuration)
    {
        if (combined) RunFor(MathF.Max(0, Scaled(newDuration) + timerBeforeCombined));
        else base.ModifyDuration(newDuration);
    }

    private void RunFor(float seconds)
    {
        EffectDuration = seconds;
        CurrentTimer = seconds;
    }
}
