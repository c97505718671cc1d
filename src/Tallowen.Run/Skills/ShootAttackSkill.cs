namespace Tallowen.Run.Skills;

/// <summary>Hits what comes near, and takes back the things that it has strewn on the road.</summary>
public sealed class ShootAttackSkill : BaseCharacterSkill, IBulletContainer
{
    public string skillName = nameof(ShootAttackSkill);
    public required AttackBox attackBox;

    /// <summary>Holds what was used up.</summary>
    public required SceneObject freeNode;

    private BulletQueue freeBulletContainer = null!;

    public override string SkillName => skillName;

    /// <summary>How long it works is its own affair.</summary>
    public override void ModifyValue(float newValue)
    {
    }

    /// <summary>One to strew, still asleep.</summary>
    public SceneObject TakeBullet(Template template) => freeBulletContainer.Take(template);

    public void RecycleBullet(SceneObject instance, Template template) => freeBulletContainer.Recycle(instance);

    protected override void OnAwake()
    {
        base.OnAwake();
        freeBulletContainer = new(freeNode);
        attackBox.SetEnable(false);
        attackBox.DamageEvent += OnDamage;
    }

    protected override void OnTakeCharacterSkill()
    {
        Arm(attackBox.damage);
        attackBox.SetEnable(true);
    }

    protected override void OnCharacterSkillEnd() => attackBox.SetEnable(false);

    private void OnDamage(SceneObject target)
    {
        SkillScore.Pay(target);
        OnDamagedTarget(target.Get<IDamageable>());
    }
}
