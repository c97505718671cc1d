/*
 * Runs the three attacks of BossBarbarian as small states that hand over to one another. Begin
 * fills the config of an attack before it enters the state. Blades and spikes then draw their
 * waves and go round from preparing to launching to waiting, until HasMoreWaves is false and
 * HandleAttackEnd closes the attack. The chop has a step before it, in which he lets the runner
 * come near, and it ends in BackState instead. What must last from one step to the next, such as
 * the wave count, the blades' starting point and the locked lane, lies in the config objects and
 * not in the states.
 */
namespace Tallowen.Run.Boss.Fighters;

/// <content>Blades, spikes and chops, step by step.</content>
public sealed partial class BossBarbarian
{
    /// <summary>
    /// A step is addressed by the name of its outer state, two colons and its own name. These are
    /// plain strings, unlike the nameof used for outer states, so a renamed class needs its string
    /// changed by hand.
    /// </summary>
    private const string BladePrepare = "BladeAttackState::PreBladeAttackState";
    private const string BladeFirst = "BladeAttackState::DoBladeAttackState";
    private const string BladeSecond = "BladeAttackState::RightBladeAttackState";
    private const string BladeWait = "BladeAttackState::BladeAttackWaitState";

    private const string SpikePrepare = "SpikeAttackState::PreSpikeAttackState";
    private const string SpikeLaunch = "SpikeAttackState::DoSpikeAttackState";
    private const string SpikeWait = "SpikeAttackState::SpikeAttackWaitState";
    private const string HackCharge = "HackAttackState::HackAttackChargeState", HackBlow = "HackAttackState::DoHackAttackState";
    private const float Near = 0.001f;

    /// <summary>On the runner's side if he is clever this time; who runs in the middle counts as left.</summary>
    private Vector3 InitBladeShootPoint(Vector3 point)
    {
        var config = bladeAttackConfig;
        // The coin can hit the runner's side too: at a level of 0.5, a runner off the middle gets
        // the blades on his side in about 0.5 + 0.5 * 0.5 = 0.75 of the waves. Without a runner
        // the clever case gives left.
        var isRight = Rng.Run.Value < config.intelligenceLevel ? Runner is { } runner && runner.Owner.WorldPosition.X > 0 : Rng.Run.Value < 0.5f;
        return point with { X = isRight ? config.roadOffset : -config.roadOffset };
    }

    private void DoBladeShoot(Vector3 point, bool left)
    {
        var config = bladeAttackConfig;
        // Drawn anew for each blade, so the two of a wave share their starting point but not their
        // tilt.
        var angle = Rng.Run.Between(config.bulletAngleRange.X, config.bulletAngleRange.Y);
        GetBullet(config.bulletPrefab!, point).Get<BulletEx>()!.Init(point, Maths.Rotation(0, 0, left ? -angle : angle), this, config.bulletPrefab);
    }

    private sealed class BladeAttackState(BossBarbarian owner)
        : AttackState<BossBarbarian>(
            owner, new PreBladeAttackState(owner), new DoBladeAttackState(owner), new BladeAttackWaitState(owner), new RightBladeAttackState(owner))
    {
        public override void OnEnter()
        {
            // Drawn before the base enters, so that the steps find the waves of this attack and
            // not those of the last.
            owner.bladeAttackConfig.DrawWaves();
            base.OnEnter();
        }
    }

    private sealed class PreBladeAttackState(BossBarbarian owner) : BossState<BossBarbarian>(owner)
    {
        public override void OnEnter()
        {
            After(owner.bladeAttackConfig.prepareDuration, BladeFirst);
            owner.IsWindingUp = true;
            // The count rises only in DoBladeAttackState, so below 1 means that the first wave is
            // still to come and the movement starts afresh. Later waves blend over from what he is
            // showing.
            if (owner.bladeAttackConfig.currentWaveCount < 1) owner.animator.Play("BladeAttack", Body);
            else owner.animator.CrossFade("BladeAttack", 0.05f, Body, 0.05f);
        }

        public override void OnExit() => owner.IsWindingUp = false;
    }

    private sealed class DoBladeAttackState(BossBarbarian owner) : BossState<BossBarbarian>(owner)
    {
        public override void OnEnter()
        {
            var config = owner.bladeAttackConfig;
            After(config.leftAttackDuration, BladeSecond);
            // Raised before the shot, since the tilt depends on it: in wave 1 the first blade gets
            // the negative angle and the second the positive one, in wave 2 it is the other way
            // round.
            config.currentWaveCount++;
            // Kept for RightBladeAttackState, which would otherwise draw a side of its own and
            // split the pair.
            config.cachedPosition = owner.InitBladeShootPoint(config.shootPoint!.WorldPosition);

            // They lie over to the other side in each wave.
            owner.DoBladeShoot(config.cachedPosition, config.currentWaveCount % 2 == 1);
            PlaySound(AudioName.BossSkillShadowlessSword, this);
        }
    }

    private sealed class RightBladeAttackState(BossBarbarian owner) : BossState<BossBarbarian>(owner)
    {
        public override void OnEnter()
        {
            var config = owner.bladeAttackConfig;
            Begin(config.rightAttackDuration);
            owner.DoBladeShoot(config.cachedPosition, config.currentWaveCount % 2 == 0);
        }

        public override void Update()
        {
            if (!Ends()) return;
            if (owner.bladeAttackConfig.HasMoreWaves) hsm.ChangeState(BladeWait);
            else owner.HandleAttackEnd();
        }
    }

    private sealed class BladeAttackWaitState(BossBarbarian owner) : BossState<BossBarbarian>(owner)
    {
        public override void OnEnter() => After(owner.bladeAttackConfig.relaxDuration, BladePrepare);
    }

    private sealed class SpikeAttackState(BossBarbarian owner)
        : AttackState<BossBarbarian>(owner, new PreSpikeAttackState(owner), new DoSpikeAttackState(owner), new SpikeAttackWaitState(owner))
    {
        public override void OnEnter()
        {
            owner.spikeAttackConfig.DrawWaves();
            base.OnEnter();
        }
    }

    private sealed class PreSpikeAttackState(BossBarbarian owner) : BossState<BossBarbarian>(owner)
    {
        public override void OnEnter()
        {
            After(owner.spikeAttackConfig.prepareDuration, SpikeLaunch);
            owner.IsWindingUp = true;
            owner.animator.SetTrigger("SpikeAttack");
        }

        /// <summary>
        /// Cleared on leaving, so that a wind-up that is broken off does not leave it set.
        /// </summary>
        public override void OnExit() => owner.IsWindingUp = false;
    }

    private sealed class DoSpikeAttackState(BossBarbarian owner) : BossState<BossBarbarian>(owner)
    {
        private readonly List<float> positionContainer = new(3);

        public override void OnEnter()
        {
            var config = owner.spikeAttackConfig;
            Begin(config.attackDuration);
            positionContainer.Clear();
            for (var lane = -1; lane <= 1; lane++) positionContainer.Add(lane * Landscape.Lane);
            config.currentWaveCount++;
            // The upper bound is left out: 3 gives one or two lanes, so one stays free, while 4
            // could fill all three.
            var count = Rng.Run.Next(1, config.attackRoadCount);
            if (Rng.Run.Value < config.intelligenceLevel && Runner is { } runner)
            {
                // IndexOf compares floats exactly, so LaneAt has to give the very values that the
                // loop above put in. The runner's lane counts towards the wave: of 2 drawn, one is
                // left for the loop below.
                var index = positionContainer.IndexOf(LaneAt(runner.Owner.WorldPosition.X));
                if (index >= 0) Launch(index);
                count--;
            }

            // Launch takes its lane out of the list, so no lane gets two spikes, and the second
            // test stops the loop once the lanes run out.
            for (; count > 0 && positionContainer.Count > 0; count--) Launch(Rng.Run.Next(0, positionContainer.Count));
            PlaySound(AudioName.BossSkillSummon, this);
        }

        public override void Update()
        {
            if (!Ends()) return;
            if (owner.spikeAttackConfig.HasMoreWaves) hsm.ChangeState(SpikeWait);
            else owner.HandleAttackEnd();
        }

        private void Launch(int index)
        {
            var config = owner.spikeAttackConfig;
            // The lane is read before it is removed, because the removal moves those behind it to
            // lower indices.
            var point = config.shootPoint!.WorldPosition with { X = positionContainer[index] };
            positionContainer.RemoveAt(index);
            owner.GetBullet(config.bulletPrefab!, point).Get<BossWaveBullet>()!.Init(point, owner, config.bulletPrefab);
        }
    }

    private sealed class SpikeAttackWaitState(BossBarbarian owner) : BossState<BossBarbarian>(owner)
    {
        public override void OnEnter() => After(owner.spikeAttackConfig.relaxDuration, SpikePrepare);
    }

    /// <summary>Lets the runner come up.</summary>
    private sealed class HackAttackCloseState(BossBarbarian owner) : BossState<BossBarbarian>(owner)
    {
        public override void OnEnter()
        {
            owner.animator.SetTrigger("Roll");
            owner.MoveSpeed = owner.hackAttackConfig.forwardSpeed;
        }

        public override void Update()
        {
            // No timer ends this step, only the runner coming closer than battleDistance. Problems
            // reports a battleDistance that is not below battleDitance.
            if (owner.Distance < owner.hackAttackConfig.battleDistance) hsm.ChangeState(nameof(HackAttackState));
        }

        public override void OnExit() => owner.animator.SetTrigger("ExitRoll");
    }

    private sealed class HackAttackState(BossBarbarian owner)
        : AimedAttackState(owner, owner.hackAttackConfig, new HackAttackChargeState(owner), new DoHackAttackState(owner));

    private sealed class HackAttackChargeState(BossBarbarian owner) : AimState(owner, owner.hackAttackConfig, "HackAttack", HackBlow);

    private sealed class DoHackAttackState(BossBarbarian owner) : BlowState<BossBarbarian>(owner, owner.hackAttackConfig, "ExitHackAttack", HackCharge)
    {
        private Quaternion targetRotation;

        public override void OnEnter()
        {
            base.OnEnter();
            var config = owner.hackAttackConfig;
            // Only the sign of the locked lane counts beyond Near: with a modelAngle of 20, a lane
            // above zero gives -20 degrees and one below zero gives 20.
            targetRotation = MathF.Abs(config.lockedRoad) < Near
                ? Quaternion.Identity
                : Maths.Rotation(0, config.lockedRoad > 0 ? -config.modelAngle : config.modelAngle, 0);
        }

        /// <summary>
        /// Closed on leaving and not in Finish, so that a chop that is cut short shuts the box too.
        /// </summary>
        public override void OnExit() => owner.hackAttackConfig.attackBox.SetEnable(false);

        /// <summary>
        /// Turn starts from his present rotation each time, so halfway to shootTimePoint a frame
        /// covers half of what is left. At shootTimePoint the share is 1 and he faces the goal in
        /// full. A shootTimePoint of zero turns him at once and avoids the division.
        /// </summary>
        protected override void Swing() =>
            owner.Turn(targetRotation, owner.hackAttackConfig.shootTimePoint > 0 ? Elapsed / owner.hackAttackConfig.shootTimePoint : 1);

        protected override void Strike()
        {
            owner.hackAttackConfig.attackBox.SetEnable(true);
            owner.hackAttackConfig.attackFx?.PlayFx();
            PlaySound(AudioName.BossSkillShake, this);
        }

        /// <summary>
        /// The runner has been let in closer than battleDitance, so he has to regain his distance
        /// first.
        /// </summary>
        protected override void Finish() => hsm.ChangeState(nameof(BackState));
    }
}
