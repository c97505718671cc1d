namespace Tallowen.Run.Powers;

/// <summary>Lowers what the tasks of the level ask for.</summary>
public sealed class DecreaseMinionDifficultyEffect : BaseEffect
{
    /// <summary>The share that is let off.</summary>
    public float decreaseScale = 0.5f;

    private float authoredScale;

    public override string EffectName => nameof(EffectType.DecreaseMinionDifficultyEffect);

    public override bool HasValue => true;

    public override void ResetData()
    {
        base.ResetData();
        decreaseScale = authoredScale;
    }

    public override void ModifyValue(float newValue)
    {
        decreaseScale = newValue;
        Apply(1 - decreaseScale);
    }

    public override void OnAddEffect()
    {
        base.OnAddEffect();
        Apply(1 - decreaseScale);
    }

    public override void OnRemoveEffect()
    {
        base.OnRemoveEffect();
        Apply(1);
    }

    protected override void OnCreate() => authoredScale = decreaseScale;

    private static void Apply(float share) => TaskViewModel.Instance?.ResetTaskModelDifficulty(share);
}
