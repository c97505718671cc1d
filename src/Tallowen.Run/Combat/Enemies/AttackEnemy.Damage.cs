/*
 * Decides which hits count, pays for his defeat and takes him out of play. Damage sorts out hits,
 * then makes him dizzy, catches him in flight, or passes the hit to the shield and to TakeHit.
 * TakeHit lowers HP and, when none is left, pays through Statistic and enters DeadState; who is
 * caught fleeing goes through CrashState instead. Both states end in Kill, which hands him back to
 * the spawner. The flags in life are shared by these steps and keep a beaten enemy from being hit
 * or paid for again.
 */
namespace Tallowen.Run.Combat.Enemies;

/// <content>What hurts him, how he goes, and what his end pays.</content>
public sealed partial class AttackEnemy
{
    private const int KnockScore = 10;

    /// <summary>The hit that threw him off the road.</summary>
    private readonly DamageArgs knockOutDamageArgs = new();

    /// <summary>
    /// True means that the hit had an effect, even if it cost no HP, as with dizziness or a shield.
    /// The order of the checks matters: dizziness and the catching of who flees come before the
    /// tank's refusal and the invincible time, so neither holds them off.
    /// </summary>
    [Message]
    public bool Damage(DamageArgs args)
    {
        if (args.sender == Owner || life.isDead || life.ignoreDamage || life.isPaid || Hsm.In(nameof(DeadState), nameof(CrashState))) return false;
        // Once he is dizzy, another such hit falls through and is treated as an ordinary one.
        if (args.additionalEffect == AdditionalEffect.DizzyAttack && !Hsm.In(nameof(DizzyState)))
        {
            Hsm.ChangeState(nameof(DizzyState));
            return true;
        }

        if (attackType == AttackType.Escape && Hsm.In(nameof(BoostingState)))
        {
            // Copied before the change of state, because CrashState passes these arguments on when
            // it is entered. HP plays no part here: one hit catches him.
            knockOutDamageArgs.CopyFrom(args);
            Hsm.ChangeState(nameof(CrashState));
            Statistic();
            WasHit?.Invoke(args, true);
            return true;
        }

        if (enableDebug) Log.Debug($"Damage");
        // A tank refuses whatever isn't in this list and reports it through Refused. The
        // invincible time isn't restarted by a refused hit.
        if (attackType == AttackType.Tank
            && args.attackType is not (GenericAttackType.PlayerSkill or GenericAttackType.PlayerSpecialSkill or GenericAttackType.PlayerBoost
                or GenericAttackType.EnemyCollideAttack))
        {
            if (enableDebug) Log.Debug($"Damage ignored");
            Refused?.Invoke(args);
            return false;
        }

        if (!life.invincibleTimer.IsEnd) return false;
        // Restarted before the shield is asked, so a hit that the shield takes also opens a new
        // invincible time. A hit that comes too early returns above and doesn't prolong it.
        life.invincibleTimer.Reset();
        if (shield?.Damage(args) == true) return true;
        TakeHit(args);
        return true;
    }

    /// <summary>The runner's strike has killed him.</summary>
    public void UpdateSliceDeadTask() => EnemyHelper.Count(sliceTaskType);

    /// <summary>
    /// Takes him out without paying; whoever owes a payment calls Statistic before. The spawner
    /// gets him last, when effects are stopped and the flags are set.
    /// </summary>
    [Message]
    public void Kill()
    {
        // Who hangs in a group goes with it.
        if (life.ignoreDamage) return;
        summonConfig.isSummoned = false;
        locomotion.Owner.Active = true;
        life.isDead = true;
        animator.Enabled = true;
        StopRunFx();
        if (deathConfig.fx is not null) GameElementController.Instance?.StopParticle(deathConfig.fx);
        deathConfig.fx = null;
        if (attackType is AttackType.Boost or AttackType.Escape) animator.Owner.Active = false;
        EnemySpawner.Instance?.RecycleEnemy(Owner);
    }

    /// <summary>Goes unbeaten, with all that he has thrown.</summary>
    internal void Leave()
    {
        // Who is already dying is left to DeadState, which calls Kill itself. Nothing is paid on
        // this way.
        if (life.isDead) return;
        bullets.RecycleAll();
        ParticlePool.Instance?.CreateFx(GameEffects.InkSplash, CurrentPosition, Quaternion.Identity);
        Kill();
    }

    internal void UpdateInfoDisplay(bool show) => enemyInfo?.Show(HP, life.hpTotal, show);

    /// <summary>Kinds that aren't named count what their template says.</summary>
    private KPIType[] TasksOfKind() => attackType switch
    {
        AttackType.Normal or AttackType.Shoot => [KPIType.KillNormalEnemy, KPIType.KillEnemy],
        AttackType.Jump => [KPIType.KillDefender, KPIType.KillEnemy],
        AttackType.Boost when enemyType == EnemyType.DashEnemy => [KPIType.KillEnemy, KPIType.KillRushEnemy_S],
        AttackType.Boost or AttackType.Escape => [KPIType.KillEnemy],
        _ => connectTaskType,
    };

    /// <summary>
    /// The ability adds a share of the damage: 10 points with a scale of 0.2 become 12. What is
    /// left of HP decides between a mere hit and his death, and WasHit tells listeners which by its
    /// second argument.
    /// </summary>
    private void TakeHit(DamageArgs args)
    {
        var damage = args.damagePoint;
        if (femaleEnemy && GameData.Instance is { DataSource: var sheet } && sheet.CheckHasAbility(ModifyDataType.FemaleAttackScale, out var scale))
            damage += damage * scale;
        HP -= damage;
        UpdateInfoDisplay(true);
        animator.Play("EnemyHurt", Hurt);
        if (HP > 0)
        {
            ShowHit();
            WasHit?.Invoke(args, false);
            return;
        }

        Statistic();
        life.isDead = true;
        attackBox.SetEnable(false);
        // Only the normal kind feeds the perfect attack. An untyped hit charges it just when he
        // was preparing a blow and this one hit was worth his whole HP: with a total of 3, a last
        // hit of 2 doesn't count.
        if (attackType == AttackType.Normal && PlayerController.Instance?.perfectAttackController is { } perfect)
        {
            if (args.attackType == GenericAttackType.EnemyCollideAttack) perfect.ApplyPerfectAttack(true, true);

            // Whoever shoots so hard hardly ever gets to slide into somebody.
            else if (args.attackType == GenericAttackType.None && IsPreparingAttack && damage >= life.hpTotal) perfect.ChargePower();
        }

        life.perfectAttackDead = false;
        Hsm.ChangeState(nameof(DeadState), overwriteFlag: false);
        WasHit?.Invoke(args, true);
    }

    /// <summary>
    /// A block ends him whatever HP he has, and without Statistic, so nothing is paid.
    /// perfectAttackDead makes DeadState play the authored death effect instead of the hit effect.
    /// </summary>
    private void MeetObstacle(Collider other)
    {
        if (other.Owner.Tag != Tags.Block || Hsm.In(nameof(DeadState))) return;
        life.perfectAttackDead = life.isDead = true;
        Hsm.ChangeState(nameof(DeadState));
    }

    private void ShowHit()
    {
        if (hitFx is not null) ParticlePool.Instance?.CreateFx(hitFx, CurrentPosition, Owner.WorldRotation);
    }

    /// <summary>Pays for his end, once.</summary>
    private void Statistic()
    {
        // Damage refuses him from here on. That matters for who was caught fleeing, since isDead
        // is set for him only in Kill.
        life.isPaid = true;
        Owner.Get<DropController>()?.Drop();
        // Without game data there is no experience, coin, cooldown or score, but the drop and the
        // task count still happen. A normal enemy brings two coin payments, one for any kill and
        // one for his kind.
        if (GameData.Instance is { DataSource: var sheet } run)
        {
            run.Exp += Exp;
            EnemyHelper.PayCoins(run, sheet.GetFloatParameter(ModifyDataType.KillEnemyExtraCoin));
            if (attackType == AttackType.Normal) EnemyHelper.PayCoins(run, sheet.GetFloatParameter(ModifyDataType.KillNormalEnemyExtraCoin));
            EnemyHelper.CutCoolDown(sheet);
            run.Score += GameData.CalculateFloatScore(Score);
        }

        EnemyHelper.Count(connectTaskType);
    }

    private sealed class DeadState(AttackEnemy owner) : EnemyState(owner)
    {
        private Timer timer = new(owner.deathConfig.duration);

        public override void OnEnter()
        {
            owner.life.disableLocomotion = true;
            // The timer was made together with the state, not at his death, so it has to start
            // anew on entry.
            timer.Reset();
            owner.characterController.Enabled = false;
            var config = owner.deathConfig;
            if (!owner.life.perfectAttackDead) owner.ShowHit();
            else if (config is { fxTemplate: { } template, fxParent: { } parent }) config.fx = GameElementController.Instance?.PlayParticle(template, parent);

            owner.animator.SetTrigger("Die");
            owner.closeAttackBox?.SetEnable(false);
            owner.attackBox.SetEnable(false);
            if (owner.attackType == AttackType.Normal) owner.characterController.height *= 0.75f;
            owner.ShowShadow(isDead: true);
        }

        public override void Update()
        {
            timer.Update();
            if (!timer.IsEnd) return;
            // Released before Kill, so that he isn't handed back with his locomotion still
            // blocked.
            owner.life.disableLocomotion = false;
            owner.Kill();
        }
    }

    /// <summary>Who fled was caught; hit hard enough he flies off.</summary>
    private sealed class CrashState(AttackEnemy owner) : EnemyState(owner)
    {
        /// <summary>
        /// Stays false without a knockOutController or when it refuses the hit; caughtFx then marks
        /// the place.
        /// </summary>
        private bool hasFlown;

        public override void OnEnter()
        {
            owner.life.disableLocomotion = true;
            if (owner.knockOutController is { } flight)
            {
                flight.ignoreDeactive = flight.ignoreAnimation = true;
                hasFlown = flight.Damage(owner.knockOutDamageArgs);
            }

            owner.animator.SetTrigger("PerfectAttackHurt");
            owner.ShowHit();
            ScoreAddController.Instance?.PlayKnockAnimation(KnockScore);
        }

        public override void Update()
        {
            // Who floats is waited for. If the hit didn't throw him, the first update already ends
            // him.
            if (owner.knockOutController is { IsFloating: true }) return;
            if (!hasFlown && owner.caughtFx is { } fx) ParticlePool.Instance?.CreateFx(fx, owner.CurrentPosition, Quaternion.Identity);
            owner.life.disableLocomotion = false;
            owner.Kill();
        }
    }
}
