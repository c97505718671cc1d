namespace Tallowen.Run.Skills;

/// <summary>Gives the runner hearts back.</summary>
public sealed class ResumeHPSkill : BaseSkill
{
    public float hpResmueValue;

    /// <summary>Flies to the hearts on the screen, and what is seen when it arrives.</summary>
    public Template? flyMovePrefab;
    public Template? moveOverFx;

    public override string SkillName => nameof(ResumeHPSkill);

    public override void TakeSkill()
    {
        base.TakeSkill();
        if (PlayerController.Instance is { } runner) runner.attributeConfig.HP += hpResmueValue;
        if (GameGUIInstance.Instance?.hpTarget is not { } target || flyMovePrefab is null) return;
        GameElementSplineMove.Instance?.CreateSplineMoveItemInGUISpace(
            flyMovePrefab, moveStartPosition, target, () => target.Get<Animator>()?.SetTrigger("Scale"), moveOverFx);
    }

    public override void ModifyValue(float newValue) => hpResmueValue = newValue;
}
