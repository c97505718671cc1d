/*
 * Holds the steps of BossEnemy for dropping shots onto lanes, sweeping a jet across the road,
 * falling in, being hurt and dying. Drops go round between shooting and waiting, while the jet
 * prepares, sweeps to and fro and winds down; both finish with HandleAttackEnd. Steps share their
 * counters through the attack configs on the owner, and each step undoes on exit what must not
 * outlast it. Death runs from PreDeadState to DeadState, which removes him after a delay.
 */
namespace Tallowen.Run.Boss.Fighters;

/// <content>Drops, jet, and how he comes and goes.</content>
public sealed partial class BossEnemy
{
    private const string Shoot = "ShootAttackState::DoShootAttackState", Wait = "ShootAttackState::ShootAttackWaitState";
    private const string CannonSweep = "WaterCannonState::CannonAttackingState", CannonEnd = "WaterCannonState::CannonAttackExitState";

    /// <summary>Over a lane, as high as his spout; without such a lane his own.</summary>
    private Vector3 GetShootPoint(BulletPosition lane)
    {
        var muzzle = jumpAttackConfig.verticalShootPoint!.WorldPosition;
        var own = locomotion.CurrentSpline;
        var start = lane switch
        {
            BulletPosition.Left => locomotion.CurrentLane?.leftSpline, BulletPosition.Right => locomotion.CurrentLane?.rightSpline, _ => own,
        } ?? own;
        // The search goes from the chosen lane to the spline that belongs to the spout's position.
        // Without a spline to start from, or without a find, the shot simply comes from the spout.
        if (start is null || SplinePathHelper.SearchSplineLoop(start, muzzle, -1, 5) is not { } spline) return muzzle;
        // The spline gives the place across and along the road, the spout gives the height.
        return spline.NearestWorld(muzzle) with { Y = muzzle.Y };
    }

    private sealed class ShootAttackState(BossEnemy owner) : AttackState<BossEnemy>(owner, new DoShootAttackState(owner), new ShootAttackWaitState(owner))
    {
        public override void OnEnter()
        {
            owner.jumpAttackConfig.DrawWaves();
            base.OnEnter();
        }
    }

    private sealed class DoShootAttackState(BossEnemy owner) : BossState<BossEnemy>(owner)
    {
        /// <summary>Lanes that have not had their turn; kept from attack to attack.</summary>
        private readonly List<BulletPosition> bag = new(3);
        private BulletPosition lane;

        public override void OnEnter()
        {
            Begin(owner.jumpAttackConfig.delayAttackTime);
            owner.IsWindingUp = true;
            // Filled again only when empty, so each lane has its turn before one comes twice. The
            // bag outlives the attack: if one ends after two drops, the next begins with the lane
            // left over.
            if (bag.Count == 0)
                for (var next = BulletPosition.Left; next <= BulletPosition.Right; next++) bag.Add(next);
            lane = Rng.Run.Draw(bag);
            // The lane is settled before the wind-up, so the arm already tells the side. For the
            // middle lane a coin picks the arm, and it tells nothing.
            var isRight = lane == BulletPosition.Right || (lane == BulletPosition.Center && Rng.Run.Value < 0.5f);
            owner.animator.Play(isRight ? "Attack_R" : "Attack_L", Body);
        }

        public override void Update()
        {
            if (!Ends()) return;
            var config = owner.jumpAttackConfig;
            // Counted before HasMoreWaves is asked, so that the drop just due is included.
            config.currentWaveCount++;
            Fire(config);
            if (config.HasMoreWaves) hsm.ChangeState(Wait);
            else owner.HandleAttackEnd();
        }

        public override void OnExit() => owner.IsWindingUp = false;

        private void Fire(JumpAttackConfig config)
        {
            var from = owner.GetShootPoint(lane);
            var drop = owner.GetBullet(config.bulletPrefab!, from).Get<BulletEx>()!;
            drop.ownerLocomotion = owner.locomotion;
            // Following is on only while Init runs, and Init needs ownerLocomotion set by then.
            // Once it is switched off again, the drop no longer goes along with him.
            drop.FollowOwner = true;
            drop.Init(from, Quaternion.Identity, owner, config.bulletPrefab);
            // Written after Init, so that the boss's own points are what the drop carries in the
            // end.
            drop.damage.damagePoint = owner.damage.damagePoint;
            drop.FollowOwner = false;
            PlaySound(AudioName.BossSkillShake, this);
        }
    }

    private sealed class ShootAttackWaitState(BossEnemy owner) : BossState<BossEnemy>(owner)
    {
        public override void OnEnter() => After(owner.jumpAttackConfig.jumpAttackWaitTime, Shoot);
    }

    /// <summary>The ends of the next sweep: it comes from the runner's left only if he has no lane there.</summary>
    private (Quaternion From, Quaternion To) NextSweep()
    {
        var (left, right) = (cannonAttackConfig.leftRotation, cannonAttackConfig.rightRotation);
        // Without a runner, or while he has no current lane, the pattern fails and the sweep goes
        // from right to left.
        return Runner?.locomotion.CurrentLane is { leftSpline: null } ? (left, right) : (right, left);
    }

    private void ShowHint(Quaternion turn)
    {
        if (cannonAttackConfig.sweepHint is not { } hint) return;
        // The parent is turned and not the hint itself, so the hint needs a parent as its pivot.
        hint.Owner.Parent!.Rotation = turn;
        hint.IsOn = true;
    }

    private sealed class WaterCannonState(BossEnemy owner)
        : AttackState<BossEnemy>(owner, new PrepareCannonAttackState(owner), new CannonAttackExitState(owner), new CannonAttackingState(owner));

    private sealed class PrepareCannonAttackState(BossEnemy owner) : BossState<BossEnemy>(owner)
    {
        public override void OnEnter()
        {
            After(owner.cannonAttackConfig.prepareDuration, CannonSweep);
            owner.IsWindingUp = true;
            owner.animator.SetTrigger("StartAttack");
            ParticleSystemPlayHelper.PlayFx(owner.cannonAttackConfig.prepareFx, true);
        }

        public override void Update()
        {
            var (from, to) = owner.NextSweep();
            // The hint runs ahead of the jet by hintLead seconds. With a lead of 0.5 and a sweep
            // of 2 seconds, it has covered 0.5 / 2 = 0.25 of the way when the preparation ends,
            // which is where CannonAttackingState takes it up. NextSweep is asked every frame, so
            // the hint changes ends if the runner changes to or from the leftmost lane.
            owner.ShowHint(Quaternion.Lerp(from, to, Progress * owner.cannonAttackConfig.hintLead / owner.cannonAttackConfig.attackDuration));
        }

        public override void OnExit()
        {
            owner.IsWindingUp = false;
            owner.cannonAttackConfig.sweepHint?.IsOn = false;
        }
    }

    private sealed class CannonAttackingState(BossEnemy owner) : BossState<BossEnemy>(owner)
    {
        private Quaternion from;
        private Quaternion to;

        public override void OnEnter()
        {
            var config = owner.cannonAttackConfig;
            Begin(config.attackDuration);
            // Holds the sweeps still to come after the first. Bounds of 2 and 4 draw 2 or 3, so 1
            // or 2 are left over.
            config.attckCount = Rng.Run.Next(config.attackWaveMin, config.attackWaveMax) - 1;
            (from, to) = owner.NextSweep();
            // Turned before it is opened, so that the box does not hit where the last attack left
            // it. The ends are fixed from here on, whatever lane the runner takes.
            config.attackBox.Owner.Rotation = from;
            config.attackBox.SetEnable(true);
            ParticleSystemPlayHelper.PlayFx(config.attackFx, true);
            GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.BossWater);
        }

        public override void Update()
        {
            var config = owner.cannonAttackConfig;
            if (Ends())
            {
                if (config.attckCount < 1)
                {
                    hsm.ChangeState(CannonEnd);
                }
                else
                {
                    (from, to) = (to, from);
                    // The ends have changed places, so the next sweep starts where this one
                    // stopped. With 1 left over, it drops to 0 here and the attack ends after the
                    // second sweep.
                    config.attckCount--;
                    Begin(config.attackDuration);
                }
            }

            config.attackBox.Owner.Rotation = Quaternion.Lerp(from, to, Share);

            // At the end of the road it turns back, if he has breath for another sweep.
            var ahead = Share + (config.hintLead / config.attackDuration);
            // Past the end, 2 - ahead leads the hint back: an ahead of 1.25 shows it at 0.75 of
            // this sweep. That is the same spot as 0.25 of the next one, so it does not jump when
            // the ends are exchanged.
            if (ahead <= 1) owner.ShowHint(Quaternion.Lerp(from, to, ahead));
            else if (config.attckCount > 0) owner.ShowHint(Quaternion.Lerp(from, to, 2 - ahead));
            else config.sweepHint?.IsOn = false;
        }

        public override void OnExit()
        {
            var config = owner.cannonAttackConfig;
            config.attackBox.SetEnable(false);
            config.sweepHint?.IsOn = false;
            ParticleSystemPlayHelper.PlayFx(config.attackFx, false);
            // Started in PrepareCannonAttackState and left running through the sweeps, so it is
            // stopped here along with the jet.
            ParticleSystemPlayHelper.PlayFx(config.prepareFx, false);
            GameAudioManager.GetInstance()?.StopSingleAudio(AudioName.BossWater);
        }
    }

    private sealed class CannonAttackExitState(BossEnemy owner) : BossState<BossEnemy>(owner)
    {
        public override void OnEnter()
        {
            Begin(owner.cannonAttackConfig.endDuration);
            owner.animator.SetTrigger("EndAttack");
        }

        public override void Update()
        {
            if (Ends()) owner.HandleAttackEnd();
        }
    }

    /// <summary>Falls onto the road.</summary>
    private sealed class MoveInState(BossEnemy owner) : BossState<BossEnemy>(owner)
    {
        private float velocity;
        private float ground;

        public override void OnEnter()
        {
            owner.Rest(true);
            // The road's height is taken from where he stands before he is lifted; read after the
            // lift, it would stop him in the air.
            ground = owner.Owner.WorldPosition.Y;
            owner.modelRoot.Active = true;
            owner.Owner.WorldPosition += new Vector3(0, owner.moveInHeight, 0);
            velocity = owner.initVelocity;
            owner.OnMoveIn(true);
        }

        public override void Update()
        {
            var at = owner.Owner.WorldPosition;
            // Moves by the speed of the last frame and then changes the speed. From 10 above the
            // ground, with a velocity of -5, an acceleration of -20 and frames of 0.1 seconds, he
            // is at 9.5 and then at 8.8. The larger of the two heights keeps him from sinking into
            // the road.
            owner.Owner.WorldPosition = at with { Y = MathF.Max(ground, at.Y + (velocity * Clock.Delta)) };
            velocity += owner.fallAcceleration * Clock.Delta;
        }

        public override void OnExit() => owner.Rest(false);
    }

    /// <summary>A blow shakes him, and he goes on from where he stands then.</summary>
    private sealed class HurtState(BossEnemy owner) : BossState<BossEnemy>(owner)
    {
        /// <summary>
        /// Serves both as the trigger and as the tag that Update looks for, so the animator has to
        /// use the same word for both.
        /// </summary>
        private const string Shaken = "Hurt";

        private bool isShaken;

        public override void OnEnter()
        {
            // He can be taken out of this state while still shaken, and a leftover true would end
            // the next one too early.
            isShaken = false;
            owner.MoveSpeed = owner.slowMoveSpeed;
            owner.animator.SetTrigger(Shaken);
            ParticleSystemPlayHelper.PlayFx(owner.hurtFx, true);
            CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.ShakeEffect);
        }

        public override void Update()
        {
            owner.CoolDown();
            var wasShaken = isShaken;
            isShaken = owner.animator.TagOf(Body) == Shaken;
            // The tag may show up only some frames after the trigger. So he goes on only once it
            // has been seen and is gone again; testing for its absence alone would end the state
            // at once.
            if (!wasShaken || isShaken) return;
            hsm.ChangeState(owner.HasEnough ? nameof(EscapeState) : owner.Distance < owner.battleDitance ? nameof(BackState) : nameof(ForwardState));
        }
    }

    private sealed class PreDeadState(BossEnemy owner) : BossState<BossEnemy>(owner)
    {
        public override void OnEnter()
        {
            After(owner.preDeadDuration, nameof(DeadState));
            owner.MoveSpeed = 0;
            owner.animator.SetTrigger("Die");
            owner.deadTimeScale?.EnableTimeScale(true);
        }

        /// <summary>
        /// Undone on exit, so that the changed time scale lasts no longer than this step.
        /// </summary>
        public override void OnExit() => owner.deadTimeScale?.EnableTimeScale(false);
    }

    private sealed class DeadState(BossEnemy owner) : BossState<BossEnemy>(owner)
    {
        public override void OnEnter()
        {
            Begin(owner.deadDuration);
            owner.PayForEnd();
            // Hides only his body; the owner stays until Kill, so this state can still count down
            // deadDuration.
            owner.bossRoot.Active = false;
            owner.dropController?.Drop();
        }

        public override void Update()
        {
            if (Ends()) owner.Kill();
        }
    }
}
