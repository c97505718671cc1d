using Tallowen.Core.States;

namespace Tallowen.Run.Boss.Fighters;

/// <content>What each boss does between his attacks, and how a hit ends him.</content>
public abstract partial class BossFighter
{
    [Message]
    public bool Damage(DamageArgs args)
    {
        if (IsDead || IsAway || BossBattleController.Instance is not { BossBattleStart: true } || !invincibleTimer.IsEnd) return false;
        invincibleTimer.Reset();
        HP = hp - args.damagePoint;
        var isCounter = args.attackType is GenericAttackType.PlayerQTE or GenericAttackType.AccelerationAttack;
        if (isCounter) GameElementSplineMove.Instance?.ApplyBigCoinExplode(wreckOffset, Owner, ignoreTimeScale: true);
        if (hurtFx is not null)
        {
            hurtFx.Owner.Position = hurtFxPosition + new Vector3(Rng.Run.InCircle() * hurtFxRange, 0);
            ParticleSystemPlayHelper.PlayFx(hurtFx, true);
        }

        animator.Play("EnemyHurt", Hurt);
        if (hp > 0)
        {
            hurtCount++;
            return true;
        }

        IsDead = true;
        SendOff();
        Hsm.ChangeState(isCounter ? nameof(CounterHurtState) : KilledState, overwriteFlag: false);
        return true;
    }

    protected virtual IState MakeMoveInState() => ComesFrom(new(0, moveInHeight, 0));

    /// <summary>An entrance in a straight line, from so many metres away.</summary>
    protected IState ComesFrom(Vector3 offset) => new MoveInState(this, offset);

    protected virtual IState MakeHurtState() => new HurtState(this);

    protected virtual IState MakeDeadState() => new DeadState(this);

    /// <summary>Stays where he is put, instead of following his lane.</summary>
    protected void Rest(bool on) => disableLocomotion = on;

    /// <summary>Called each frame in which he runs without attacking.</summary>
    protected virtual void Straighten()
    {
    }

    private IEnumerable<IState> MakeCommonStates() =>
    [
        new IdleState(this), new MoveState(this), new BackState(this), new ForwardState(this), MakeHurtState(),
        MakeDeadState(), new CounterHurtState(this), new TauntState(this), new EscapeState(this),
        new RelaxState(this), MakeMoveInState(),
    ];

    protected abstract class BossState<T>(T owner) : State<T>(owner, owner.Hsm)
        where T : BossFighter
    {
        private Timer timer;

        /// <summary>Seconds since <see cref="Begin"/>.</summary>
        protected float Elapsed => timer.Elapsed;

        protected float Share => timer.NormalizedTime;

        protected void Begin(float seconds) => timer = new(seconds);

        /// <summary>Counts this frame, and says whether the time has run out.</summary>
        protected bool Ends()
        {
            timer.Update();
            return timer.IsEnd;
        }
    }

    /// <summary>An attack of several steps, in which he keeps pace with the runner.</summary>
    protected abstract class AttackState<T> : CompositeState<T>
        where T : BossFighter
    {
        protected AttackState(T owner, params IState[] steps)
            : base(owner, owner.Hsm) => Init(steps, steps[0].Name);

        public override void OnExit()
        {
            base.OnExit();
            owner.IsWindingUp = false;
        }

        public override void Update()
        {
            owner.KeepPace();
            base.Update();
        }
    }

    protected sealed class IdleState(BossFighter owner) : BossState<BossFighter>(owner)
    {
        public override void OnEnter() => owner.disableLocomotion = true;

        public override void OnExit() => owner.disableLocomotion = false;
    }

    private sealed class MoveInState(BossFighter owner, Vector3 from) : BossState<BossFighter>(owner)
    {
        private Vector3 target;

        public override void OnEnter()
        {
            owner.modelRoot.Active = owner.disableLocomotion = true;
            target = owner.Owner.WorldPosition;
            owner.Owner.WorldPosition = target + from;
            Begin(owner.moveInDuration);
            owner.OnMoveIn(true);
        }

        public override void Update()
        {
            Ends();
            owner.Owner.WorldPosition = Maths.Lerp(target + from, target, Share);
        }

        public override void OnExit()
        {
            owner.disableLocomotion = false;
            owner.OnMoveIn(false);
        }
    }

    /// <summary>His entrance begins or ends.</summary>
    protected virtual void OnMoveIn(bool begins)
    {
        if (begins) animator.Play("Attack", Body);
    }

    private sealed class TauntState(BossFighter owner) : BossState<BossFighter>(owner)
    {
        public override void OnEnter()
        {
            owner.animator.SetTrigger("StartTaunt");
            owner.MoveSpeed = 0;
            owner.startTimeScale?.EnableTimeScale(true);
        }

        public override void OnExit() => owner.startTimeScale?.EnableTimeScale(false);
    }

    protected sealed class MoveState(BossFighter owner) : BossState<BossFighter>(owner)
    {
        public override void OnEnter()
        {
            owner.disableLocomotion = false;
            owner.MoveSpeed = Runner?.moveSpeedBackup ?? 0;
            owner.animator.Set("Speed", 1);
        }

        public override void Update()
        {
            owner.KeepPace();
            owner.Straighten();
            if (!owner.CoolDown()) return;
            if (owner.Distance > owner.battleDitance) hsm.ChangeState(nameof(ForwardState));
            else owner.ChooseAttackPattern();
        }
    }

    /// <summary>Counts this frame of the pause after an attack, and says whether it is over.</summary>
    protected bool CoolDown()
    {
        attackCoolDownTimer.Update();
        return attackCoolDownTimer.IsEnd;
    }

    /// <summary>Waits for the runner.</summary>
    protected sealed class ForwardState(BossFighter owner) : BossState<BossFighter>(owner)
    {
        public override void OnEnter()
        {
            owner.animator.Set("Speed", -1);
            owner.MoveSpeed = 0;
        }

        public override void Update()
        {
            if (owner.Distance < owner.battleDitance) hsm.ChangeState(nameof(MoveState));
        }

        public override void OnExit() => owner.animator.Set("Speed", 1);
    }

    /// <summary>Gets away from the runner.</summary>
    protected sealed class BackState(BossFighter owner) : BossState<BossFighter>(owner)
    {
        public override void OnEnter()
        {
            owner.animator.Set("Speed", 1);
            owner.MoveSpeed = owner.backForwardSpeed;
            owner.OnBackOff(true);
        }

        public override void Update()
        {
            owner.Hurry();
            owner.Straighten();
            if (owner.Distance > owner.battleDitance) hsm.ChangeState(nameof(MoveState));
        }

        public override void OnExit() => owner.OnBackOff(false);
    }

    protected virtual void OnBackOff(bool begins)
    {
    }

    private void Hurry() => MoveSpeed = backForwardSpeed + (Runner?.locomotion.Speed ?? 0);

    /// <summary>His pace after the last blow.</summary>
    protected virtual float LastPace => slowMoveSpeed;

    /// <summary>The last blow was a usual one.</summary>
    private sealed class HurtState(BossFighter owner) : BossState<BossFighter>(owner)
    {
        public override void OnEnter()
        {
            owner.MoveSpeed = owner.LastPace;
            owner.animator.SetTrigger("Die");
            After(owner.hurtDuration, nameof(DeadState));
            ParticleSystemPlayHelper.PlayFx(owner.lastHurtFx, true);
            owner.dropController?.Drop();
            owner.RecycleAliveBullet();
        }
    }

    /// <summary>So many hits that he escapes.</summary>
    protected bool HasEnough => escapeCount > 0 && hurtCount % escapeCount == 0;

    /// <summary>A counter, or a run-up, has hurled him away.</summary>
    protected sealed class CounterHurtState(BossFighter owner) : BossState<BossFighter>(owner)
    {
        public override void OnEnter()
        {
            owner.animator.SetTrigger("Hurt");
            owner.Hurry();
            ParticleSystemPlayHelper.PlayFx(owner.hurtFx, true);
            CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.ShakeEffect);
            if (!owner.IsDead) return;
            ParticleSystemPlayHelper.PlayFx(owner.deadConfig.deadFx, true);
            BossBattleController.Instance?.DisableTicks();
        }

        public override void Update()
        {
            owner.Hurry();
            if (owner.Distance <= owner.battleDitance) return;
            hsm.ChangeState(owner.IsDead ? nameof(DeadState) : owner.HasEnough ? nameof(EscapeState) : nameof(MoveState));
        }

        public override void OnExit() => ParticleSystemPlayHelper.PlayFx(owner.deadConfig.deadFx, false);
    }

    /// <summary>What every end of a boss brings.</summary>
    protected void PayForEnd()
    {
        MoveSpeed = 0;
        EnemyHelper.EnemyStatistic(this, ConnectTaskType);
        ParticleSystemPlayHelper.PlayFx(deadConfig.deadFx, true);
        if (BossBattleController.Instance is { } director)
        {
            director.EnableBossHP = false;
            director.DisableTicks();
        }

        RecycleAliveBullet();
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.BossDead);
        if (BossBattleController.HasOwnMusic) GameAudioManager.GetInstance()?.FadeAudio(3, AudioName.BOSS_BGM, AudioName.Level_BGM);
    }

    /// <summary>Tells the director that the battle is won, and lets go of it.</summary>
    protected static void LeaveBattle()
    {
        if (BossBattleController.Instance is not { } director) return;
        director.DelayExitBossZone();
        director.SetupBoss(null);
    }

    private sealed class DeadState(BossFighter owner) : BossState<BossFighter>(owner)
    {
        private Timer real;
        private bool isNoted;
        private bool isPaper;

        public override void OnEnter()
        {
            owner.PayForEnd();
            owner.deadTimeScale?.EnableTimeScale(true);
            (real, isNoted, isPaper) = (new(owner.deadConfig.deadDuration, ignoreScale: true), false, false);
            owner.disableLocomotion = false;
        }

        public override void Update()
        {
            if (LevelStateMachine.GetInstance() is { IsPaused: true }) return;
            real.Update();
            if (!isPaper && real.Exceed(owner.deadConfig.transparentPoint))
            {
                isPaper = true;
                owner.animator.Play("EnemyDead", Hurt);
                owner.deadConfig.weapon?.Active = false;
            }

            if (!isNoted && real.Exceed(owner.deadConfig.statisticPoint))
            {
                isNoted = true;
                LeaveBattle();
            }

            if (!real.IsEnd) return;
            owner.deadTimeScale?.EnableTimeScale(false);
            owner.Kill();
        }

        public override void OnExit() => owner.disableLocomotion = true;
    }

    protected sealed class EscapeState(BossFighter owner) : BossState<BossFighter>(owner)
    {
        public override void OnEnter()
        {
            After(owner.escapeTime, nameof(RelaxState));
            owner.MoveSpeed = owner.escapeSpeed;
        }
    }

    /// <summary>Rests out of sight, and comes back far ahead.</summary>
    protected sealed class RelaxState(BossFighter owner) : BossState<BossFighter>(owner)
    {
        public override void OnEnter()
        {
            Begin(Rng.Run.Between(owner.relaxTime.X, owner.relaxTime.Y));
            Show(false);
            owner.MoveSpeed = 0;
        }

        public override void Update()
        {
            if (!Ends() || Runner is not { } runner || runner.GetCenterSpline() is not { } center) return;
            var ahead = SplinePathHelper.GetTargetPositionByDistance(
                center, runner.Owner.WorldPosition, GameElementController.Instance?.visibleDistance ?? 100, out var lane);
            if (lane is null) return;
            owner.Owner.WorldPosition = ahead;
            owner.locomotion.Init(lane, ahead);
            hsm.ChangeState(nameof(MoveState));
        }

        public override void OnExit() => Show(true);

        private void Show(bool isHere)
        {
            owner.SetBossVisible(isHere);
            if (BossBattleController.Instance is { } director) director.BossVisible = director.EnableBossHP = isHere;
        }
    }
}
