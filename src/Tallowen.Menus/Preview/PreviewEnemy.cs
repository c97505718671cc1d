namespace Tallowen.Menus.Preview;

/// <summary>An extra who lets himself be hit: each hit costs him one heart, and he comes back for the next performance.</summary>
public sealed class PreviewEnemy : Component, IDamageable
{
    private const int HurtLayer = 3;

    public required EnemyInfoItem enemyInfo;
    public required Animator animator;

    /// <summary>Seconds from his last hit until he leaves.</summary>
    public float enemyDieDuration = 0.8f;

    /// <summary>What can be hit of him.</summary>
    public required SceneObject sensor;
    public int maxHP = 1;
    public Template? hurtFx;

    private int hp;
    private Timer dieTimer;

    public bool IsDead { get; private set; }

    /// <summary>Has all his hearts again.</summary>
    public void Restore()
    {
        hp = maxHP;
        enemyInfo.Show(hp, maxHP, show: false);
    }

    [Message]
    public bool Damage(DamageArgs args)
    {
        if (IsDead) return false;
        hp--;
        enemyInfo.Show(hp, maxHP, show: true);
        if (hurtFx is not null) ParticlePool.Instance?.SkillPreviewCreateFx(hurtFx, Owner.WorldPosition + Vector3.UnitY, Quaternion.Identity, Layers.Default);
        if (hp <= 0) Dead();
        else animator.Play("EnemyHurt", HurtLayer);
        return true;
    }

    public void Dead()
    {
        if (IsDead) return;
        animator.SetTrigger("Die");
        dieTimer = new Timer(enemyDieDuration);
        IsDead = true;
        sensor.Active = enemyInfo.Owner.Active = false;
    }

    protected override void OnActivate()
    {
        IsDead = false;
        sensor.Active = true;
        Restore();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!IsDead) return;
        dieTimer.Update();
        if (dieTimer.IsEnd) Owner.Active = false;
    }
}
