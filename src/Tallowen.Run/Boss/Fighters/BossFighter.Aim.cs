using Tallowen.Core.States;

namespace Tallowen.Run.Boss.Fighters;

/// <content>Aims at the runner's lane: a mark follows him, is locked, and the blow falls there.</content>
public abstract partial class BossFighter
{
    /// <summary>As many blows as are drawn, with one mark for all.</summary>
    protected abstract class AimedAttackState(BossFighter owner, AimedAttackConfig config, params IState[] steps) : AttackState<BossFighter>(owner, steps)
    {
        public override void OnEnter()
        {
            (config.attckCount, config.runningTimeWaveMax) = (0, Rng.Run.Next(config.attackWaveMin, config.attackWaveMax));
            config.hintInstance = owner.GetBullet(config.attackHint!, owner.Owner.WorldPosition);
            config.hintInstance.Active = false;
            base.OnEnter();
        }

        public override void OnExit()
        {
            base.OnExit();
            if (config.hintInstance is { } hint) owner.RecycleBullet(hint, config.attackHint!);
            config.hintInstance = null;
        }
    }

    /// <summary>The runner can still choose his lane, then only leave it.</summary>
    protected abstract class AimState(BossFighter owner, AimedAttackConfig config, string movement, string blow) : BossState<BossFighter>(owner)
    {
        private bool isLocked;

        public override void OnEnter()
        {
            Begin(config.prepareDuration);
            isLocked = false;
            owner.IsWindingUp = true;
            owner.animator.SetTrigger(movement);
            if (config.hintInstance is { } hint && Runner is { } runner)
            {
                hint.WorldPosition = runner.Owner.WorldPosition + config.startHintOffset;
                hint.Active = true;
                hint.Get<AttackHint>()?.Release();
            }

            ParticleSystemPlayHelper.PlayFx(config.prepareFx, true);
        }

        public override void Update()
        {
            var ends = Ends();
            owner.Straighten();
            if (Runner is { } runner && config.hintInstance is { } hint) Follow(hint, runner.Owner.WorldPosition);
            if (ends) hsm.ChangeState(blow);
        }

        public override void OnExit() => ParticleSystemPlayHelper.PlayFx(config.prepareFx, false);

        private void Follow(SceneObject hint, Vector3 runner)
        {
            var target = runner + config.hintOffset;
            if (isLocked) target.X = config.lockedRoad;
            var now = Maths.Lerp(hint.WorldPosition, target, config.hintFollowSpeed * Clock.Delta);
            hint.WorldPosition = now with { Z = Maths.Lerp(runner.Z + config.startHintOffset.Z, target.Z, Share) };
            if (isLocked || Elapsed < config.lockTimePoint) return;
            isLocked = true;
            config.lockedRoad = LaneAt(target.X);
            hint.Get<AttackHint>()?.Lock(config.prepareDuration - config.lockTimePoint + config.shootTimePoint);
        }
    }

    /// <summary>The blow at the locked lane; then he aims anew, or has done.</summary>
    protected abstract class BlowState<T>(T owner, AimedAttackConfig config, string movement, string again) : BossState<T>(owner)
        where T : BossFighter
    {
        private bool hasStruck;
        private bool hasSwung;

        public override void OnEnter()
        {
            config.attckCount++;
            Begin(config.attackDuration);
            hasStruck = hasSwung = false;
        }

        public override void Update()
        {
            var ends = Ends();
            Swing();
            if (!hasSwung && Elapsed >= config.animationPoint)
            {
                hasSwung = true;
                owner.animator.SetTrigger(movement);
            }

            if (!hasStruck && Elapsed >= config.shootTimePoint)
            {
                hasStruck = true;
                owner.IsWindingUp = false;
                config.hintInstance?.Active = false;
                Strike();
            }
            else if (config.hintInstance is { } hint && Runner is { } runner)
            {
                hint.WorldPosition = hint.WorldPosition with { Z = runner.Owner.WorldPosition.Z + config.hintOffset.Z };
            }

            if (!ends) return;
            if (config.attckCount < config.runningTimeWaveMax) hsm.ChangeState(again);
            else Finish();
        }

        /// <summary>Called each frame.</summary>
        protected virtual void Swing()
        {
        }

        protected abstract void Strike();

        protected virtual void Finish() => owner.HandleAttackEnd();
    }
}
