/*
 * Runs the boss's two spear attacks as nested states of his state machine, entered from Begin once
 * the plan's figures are filled in. For the throw, an aiming and a blow state are handed each
 * other's paths. For the rain, ShootLockState draws targets and lays marks, DoShootAttackState
 * drops the spears, and ShootAttackWaitState leads back to the lock while waves remain. They share
 * fallingSpearConfig, where a target and its mark have the same index.
 */
namespace Tallowen.Run.Boss.Fighters;

/// <content>How he throws, and how he lets it rain.</content>
public sealed partial class BossSamurai
{
    /// <summary>
    /// Paths of parent and child for ChangeState; they repeat class names as plain text, so a
    /// renamed state needs its path changed too.
    /// </summary>
    private const string Prepare = "SpearAttackState::PrepareSpearAttackState", Throwing = "SpearAttackState::SpearAttackingState";
    private const string Lock =
        "ShootAttackState::ShootLockState", Shoot = "ShootAttackState::DoShootAttackState", Wait = "ShootAttackState::ShootAttackWaitState";

    private const float HintHeight = 0.1f;

    private static readonly float[] Roads = [-Landscape.Lane, 0, Landscape.Lane];

    /// <summary>
    /// X stays zero because the lane goes in separately as road. With targetOffset.Z 10,
    /// offsetRandom 1 and stepOffset 3, the third spear (step 2) gets 15 to 17 metres.
    /// </summary>
    private FallingSpearTarget GetShootPoint(float road, int step)
    {
        var config = fallingSpearConfig;
        var along = config.targetOffset.Z + Rng.Run.Between(-config.offsetRandom, config.offsetRandom) + (step * config.stepOffset);
        return new(new(0, config.targetOffset.Y, along), Owner, road);
    }

    /// <summary>
    /// Emptying the list lets several exits call this without returning a mark twice. The targets
    /// stay, for spears that have yet to drop.
    /// </summary>
    private void ReturnHints()
    {
        foreach (var hint in fallingSpearConfig.hintInstanceContainer) RecycleBullet(hint, fallingSpearConfig.attackHint!);
        fallingSpearConfig.hintInstanceContainer.Clear();
    }

    private sealed class SpearAttackState(BossSamurai owner)
        : AimedAttackState(owner, owner.throwSpearConfig, new PrepareSpearAttackState(owner), new SpearAttackingState(owner));

    private sealed class PrepareSpearAttackState(BossSamurai owner) : AimState(owner, owner.throwSpearConfig, "SpearAttack", Throwing);

    private sealed class SpearAttackingState(BossSamurai owner) : BlowState<BossSamurai>(owner, owner.throwSpearConfig, "ExitSpearAttack", Prepare)
    {
        protected override void Strike()
        {
            if (Runner is not { } runner) return;
            var config = owner.throwSpearConfig;
            var start = config.shootPoint!.WorldPosition;
            // The lane comes from lockedRoad, not from the runner's present X; only his height and
            // his place along the road are read at the throw.
            var aim = (runner.Owner.WorldPosition with { X = config.lockedRoad }) + config.targetOffset;
            var spear = owner.GetBullet(config.spearBullet!, start);
            spear.Get<BossSpear>()!.Init(start, aim, config.fallSpeed, config.throwAngle, owner, config.spearBullet);
            if (config.attackFx is { } flash)
            {
                // GetBullet hands the spear out unrotated, so its direction is read only after
                // Init.
                flash.Owner.Forward = spear.Forward;
                ParticleSystemPlayHelper.PlayFx(flash, true);
            }

            PlaySound(AudioName.BossSkillShadowlessSword, this);
        }
    }

    private sealed class ShootAttackState(BossSamurai owner)
        : AttackState<BossSamurai>(owner, new ShootLockState(owner), new DoShootAttackState(owner), new ShootAttackWaitState(owner))
    {
        public override void OnEnter()
        {
            owner.fallingSpearConfig.DrawWaves();
            base.OnEnter();
        }

        public override void OnExit()
        {
            // Must come before ReturnHints: ShootLockState.OnExit looks up a mark for each target
            // and would fail on an emptied list.
            base.OnExit();
            owner.ReturnHints();
            ParticleSystemPlayHelper.PlayFx(owner.fallingSpearConfig.prepareFx, false);
        }
    }

    private sealed class ShootLockState(BossSamurai owner) : BossState<BossSamurai>(owner)
    {
        private readonly List<float> roads = new(3);

        public override void OnEnter()
        {
            var config = owner.fallingSpearConfig;
            Begin(config.attackLockTime);
            owner.IsWindingUp = true;
            roads.Clear();
            config.cachedBulletTarget.Clear();
            var count = Rng.Run.Next(config.attackCountMin, config.attackCountMax);
            for (var step = 0; step < count; step++)
            {
                // A lane repeats only after the others have had their turn: of five spears, the
                // first three take three different lanes and the last two take two different ones.
                if (roads.Count == 0) roads.AddRange(Roads);
                var road = Rng.Run.Pick(roads);
                roads.Remove(road);
                var target = owner.GetShootPoint(road, step);
                config.cachedBulletTarget.Add(target);
                config.hintInstanceContainer.Add(owner.GetBullet(config.attackHint!, OnRoad(target)));
            }

            owner.animator.SetTrigger("StartAttack");
            ParticleSystemPlayHelper.PlayFx(config.prepareFx, true);
        }

        public override void Update()
        {
            if (Ends()) hsm.ChangeState(Shoot);
            PlaceHints();
        }

        public override void OnExit()
        {
            var config = owner.fallingSpearConfig;
            for (var i = 0; i < config.cachedBulletTarget.Count; i++)
            {
                var target = config.cachedBulletTarget[i];
                target.SetTargetLocked();
                config.cachedBulletTarget[i] = target;
                // The first spear also waits one delay, hence i + 1. With a delay of 0.3 and a
                // fall of 1 second, the first mark is full after 1.3 seconds, the third after 1.9.
                config.hintInstanceContainer[i].Get<AttackHint>()?.Lock((config.bulletDelayTime * (i + 1)) + config.fallTime);
            }

            PlaceHints();
        }

        /// <summary>
        /// The target's own height is where the spear starts, so the mark takes the boss's height
        /// instead.
        /// </summary>
        private Vector3 OnRoad(in FallingSpearTarget target) => target.TargetPosition() with { Y = owner.Owner.WorldPosition.Y + HintHeight };

        private void PlaceHints()
        {
            var config = owner.fallingSpearConfig;
            for (var i = 0; i < config.hintInstanceContainer.Count; i++) config.hintInstanceContainer[i].WorldPosition = OnRoad(config.cachedBulletTarget[i]);
        }
    }

    private sealed class DoShootAttackState(BossSamurai owner) : BossState<BossSamurai>(owner)
    {
        private Timer delay;
        private int dropped;
        private bool areHintsGone;

        public override void OnEnter()
        {
            var config = owner.fallingSpearConfig;
            Begin(config.attackDuration);
            (delay, dropped, areHintsGone) = (new(config.bulletDelayTime), 0, false);
            // Counted on entry, so HasMoreWaves includes this wave: with two drawn, 1 < 2 leads to
            // the wait and 2 < 2 ends the attack.
            config.currentWaveCount++;
            owner.IsWindingUp = false;
            ParticleSystemPlayHelper.PlayFx(config.prepareFx, false);
            owner.animator.SetTrigger("EndAttack");
        }

        public override void Update()
        {
            // Acted on only at the bottom, so the last frame can still drop a spear. Those left
            // after attackDuration never fall: three at 0.3 seconds need at least 0.9.
            var ends = Ends();
            var config = owner.fallingSpearConfig;
            delay.Update();
            if (delay.IsEnd && dropped < config.cachedBulletTarget.Count)
            {
                delay.Reset();
                var start = config.cachedBulletTarget[dropped++].TargetPosition();
                owner.GetBullet(config.spearPrefab!, start).Get<FallingSpear>()!.Init(start, owner, config.spearPrefab);
                PlaySound(AudioName.BossSkillLanceOfLonginus, this);
            }

            if (!areHintsGone && Elapsed >= config.hintDisableTime)
            {
                areHintsGone = true;
                owner.ReturnHints();
            }

            if (!ends) return;
            if (config.HasMoreWaves) hsm.ChangeState(Wait);
            else owner.HandleAttackEnd();
        }

        /// <summary>
        /// The next wave begins without leaving ShootAttackState, so marks must go back here;
        /// leftovers would put new marks out of step with their targets.
        /// </summary>
        public override void OnExit() => owner.ReturnHints();
    }

    private sealed class ShootAttackWaitState(BossSamurai owner) : BossState<BossSamurai>(owner)
    {
        public override void OnEnter() => After(owner.fallingSpearConfig.jumpAttackWaitTime, Lock);
    }
}
