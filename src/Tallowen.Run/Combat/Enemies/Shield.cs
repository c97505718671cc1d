/*
 * Keeps hit points of its own, which Init fills and Damage uses up; Damage returns true for a hit
 * that the shield has taken, and Break shows its end once per Init.
 */
namespace Tallowen.Run.Combat.Enemies;

/// <summary>Takes hits for an enemy until it breaks; the hit that breaks it doesn't reach him.</summary>
public sealed class Shield : Component, IDamageable
{
    public float hp;
    public EnemyInfoItem? enemyInfo;

    /// <summary>Shows how much is left of both.</summary>
    public AttackEnemy? owner;
    public ParticleEffect? shieldFx;

    /// <summary>What flies off when it breaks.</summary>
    public Template? brokenFx;

    private bool isBroken;
    private float maximum;

    public void Init(float hp)
    {
        maximum = this.hp = hp;
        isBroken = false;
        ParticleSystemPlayHelper.PlayFx(shieldFx, true);
        UpdateInfoDisplay(false);
    }

    public bool Damage(DamageArgs args)
    {
        // A special skill empties it at once, and false tells the caller that the shield hasn't
        // taken the hit.
        if (args.attackType == GenericAttackType.PlayerSpecialSkill)
        {
            hp = 0;
            Break();
            return false;
        }

        if (hp <= 0) return false;
        // What is left over is lost: 25 points against 10 break it and still return true.
        hp -= args.damagePoint;
        if (hp <= 0) Break();
        else UpdateInfoDisplay(true);
        owner?.UpdateInfoDisplay(true);
        return true;
    }

    public void OnShieldBroken() => ParticleSystemPlayHelper.PlayFx(shieldFx, false);

    public void UpdateInfoDisplay(bool show) => enemyInfo?.Show(hp, maximum, show);

    private void Break()
    {
        UpdateInfoDisplay(false);
        // Further special skills come here again; sound and splinters must not repeat.
        if (isBroken) return;
        isBroken = true;
        OnShieldBroken();
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.BrakePot);
        if (brokenFx is not null) ParticlePool.Instance?.CreateFx(brokenFx, Owner.WorldPosition + new Vector3(0, 0.9f, -0.7f), Quaternion.Identity);
    }
}
