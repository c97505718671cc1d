/*
 * Runs a timed sweep that switches the attack box on and doubles the score until the skill ends.
 * Taking the skill arms the box and stores the score effect; ending it turns the box off and
 * removes just the effects stored here.
 */
namespace Tallowen.Run.Skills;

/// <summary>Sweeps the road around the runner, and scores count twice as long as it does.</summary>
public sealed class TornadoSkill : BaseCharacterSkill
{
    public required AttackBox attackBox;

    private readonly List<Ref<BaseEffect>> effects = [];

    public override string SkillName => nameof(TornadoSkill);

    /// <summary>
    /// A value of 8 with 2 extra seconds gives 10; without game data nothing is added.
    /// </summary>
    public override void ModifyValue(float newValue) =>
        skillDuration = newValue + (GameData.Instance?.DataSource.GetFloatParameter(ModifyDataType.SkillExtraDuration) ?? 0);

    protected override void OnAwake()
    {
        base.OnAwake();
        attackBox.SetEnable(false);
        attackBox.DamageEvent += OnDamage;
    }

    protected override void OnTakeCharacterSkill()
    {
        // Armed before it is enabled, so the first hit already carries the damage.
        Arm(attackBox.damage);
        attackBox.SetEnable(true);
        // Without an effect the sweep still runs, as the box is already on.
        if (ItemEffectManager.Instance?.AddEffect(nameof(EffectType.DoubleScoreEffect), EffectDisplayType.None, false) is not { } effect) return;
        effect.ModifyDuration(0);
        effects.Add(new(effect));
        if (effect is DoubleScoreEffect score) score.DisableFx();
    }

    protected override void OnCharacterSkillEnd()
    {
        attackBox.SetEnable(false);
        // A Ref whose effect is already gone yields null and is skipped.
        foreach (var effect in effects)
            if (effect.Value is { } running) ItemEffectManager.Instance?.RemoveEffect(running);
        effects.Clear();
    }

    private void OnDamage(SceneObject target)
    {
        SkillScore.Pay(target);
        OnDamagedTarget(target.Get<IDamageable>());
    }
}
