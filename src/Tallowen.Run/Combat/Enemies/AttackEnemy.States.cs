/*
 * Drives his behaviour as a state machine. A sighting comes in through OnTargetInsight, and
 * DoAttack picks the attack state by attackType; a sighting at a bad moment is kept in
 * life.pendingAttackEvent until IdleState takes it up. The states steer him through MoveSpeed,
 * life.disableLocomotion and the attack box, and their OnExit undoes what must not outlast them,
 * since a hit can end a state at any time. Normal, jump and shooting attacks return to IdleState,
 * while rolling and fleeing run in BoostingState until its time is up or a hit ends it.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Combat.Enemies;

/// <content>What he does at each moment, and how seeing the runner turns into a blow.</content>
public sealed partial class AttackEnemy
{
    /// <summary>
    /// Children of the composite state are addressed by the parent's name, two colons and their own
    /// name.
    /// </summary>
    private const string RollingAttack = $"{nameof(BoostingState)}::{nameof(BoostingAttackState)}";
    private const string Rolling = $"{nameof(BoostingState)}::{nameof(BoostingIdleState)}";

    /// <summary>
    /// Asks the animation and not a timer, so the states that use it last as long as the attack
    /// movement does.
    /// </summary>
    private bool HasAttackJustEnded => animatorStateController.IsExit(AttackHash);

    /// <summary>
    /// While the attack cools down the sighting is dropped and the sensor stays on. Otherwise the
    /// sensor is switched off, so one sighting starts one attack.
    /// </summary>
    private void OnTargetInsight(Collider other)
    {
        if (life.attackState == EnemyAttackState.AttackCooling || life.isDead) return;
        attackSensor!.SetEnable(false);
        // A side step or a jump onto the road must be finished first; the flag lets IdleState
        // start the attack afterwards.
        if (Hsm.In(nameof(SideLeftState), nameof(SideRightState), nameof(JumpInPrepareState), nameof(JumpInState))) life.pendingAttackEvent = true;
        else DoAttack();
    }

    /// <summary>
    /// Only the animation is started here. The state, the cooldown and the attack box stay as they
    /// are.
    /// </summary>
    private void CloseAttack(Collider other)
    {
        closeAttackSensor!.SetEnable(false);
        animator.SetTrigger(AttackTag);
    }

    private void StartMove(Collider other)
    {
        if (attackType == AttackType.Normal && life.canMove) Hsm.ChangeState(nameof(MoveState));
    }

    /// <summary>
    /// Who rolls gets here in two ways: from outside BoostingState he starts rolling, and when he
    /// is already in it he goes to the attack inside it.
    /// </summary>
    private void DoAttack()
    {
        if (sightFollower is not null) sightFollower.ignoreOwnerRotation = true;
        life.attackCoolDownTimer.Reset();
        var state = attackType switch
        {
            AttackType.Normal => nameof(NormalAttackState),
            AttackType.Jump => nameof(JumpAttackState),
            AttackType.Boost => Hsm.In(nameof(BoostingState)) ? RollingAttack : nameof(BoostingState),
            AttackType.Shoot => nameof(ShootState),
            _ => null,
        };
        // None, Tank and Escape have no attack state. They leave here still able to attack, though
        // the cooldown timer has been restarted.
        if (state is null) return;
        // Set before the change of state, so that a sighting from then on is turned away as
        // cooling.
        life.attackState = EnemyAttackState.AttackCooling;
        Hsm.ChangeState(state);
    }

    /// <summary>
    /// Without a template, a place to shoot from or a lane there is no shot and no sound.
    /// </summary>
    private void Shoot()
    {
        if (shootConfig is not { bulletTemplate: { } template, shootPoint: { } from } || locomotion.CurrentSpline is not { } lane) return;
        var bullet = bullets.Take(template);
        if (Scene.Find<ICurrentTrack>()?.GroupAt(Owner.WorldPosition) is { } group) bullet.SetParent(group, keepWorldPose: false);
        // Placed only after it has its parent, because SetParent is told not to keep the world
        // pose and would shift a position given earlier.
        bullet.WorldPosition = from.WorldPosition;
        bullet.Active = true;
        bullet.Get<IEnemyBullet>()!.Init(lane, from.WorldPosition, Quaternion.Identity, this, template);
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.ShootEnemy);
    }

    /// <summary>
    /// Forgets the effect after stopping it, so MoveState, BoostingState and Kill may call this one
    /// after the other. MoveState also starts a new effect only when none is remembered.
    /// </summary>
    private void StopRunFx()
    {
        if (life.runFx is null) return;
        GameElementController.Instance?.StopParticle(life.runFx);
        life.runFx = null;
    }

    private abstract class EnemyState(AttackEnemy owner) : State<AttackEnemy>(owner, owner.Hsm)
    {
        protected void Go(string state) => hsm.ChangeState(state);
    }

    private sealed class IdleState(AttackEnemy owner) : EnemyState(owner)
    {
        public override void OnEnter()
        {
            owner.MoveSpeed = 0;
            owner.life.disableLocomotion = true;
        }

        /// <summary>
        /// A kept sighting comes first, and its flag is cleared before the attack so that it is
        /// used once. Otherwise the normal, jumping and shooting kinds are lowered by hand until
        /// they touch the ground: a fallSpeed of -10 over 0.02 seconds moves them down by 0.2.
        /// </summary>
        public override void Update()
        {
            if (owner.life.pendingAttackEvent)
            {
                owner.life.pendingAttackEvent = false;
                owner.DoAttack();
            }
            else if (owner.attackType is AttackType.Normal or AttackType.Jump or AttackType.Shoot && !owner.characterController.IsGrounded)
            {
                // The road below somebody who stands doesn't move.
                owner.characterController.Move(new(0, owner.fallSpeed * Clock.Delta, 0));
            }
        }

        public override void OnExit() => owner.life.disableLocomotion = false;
    }

    private sealed class MoveState(AttackEnemy owner) : EnemyState(owner)
    {
        public override void OnEnter()
        {
            After(owner.moveDuration, nameof(IdleState));
            owner.animator.Set("Speed", Rng.Run.Next(1, 3));
            // Turned round because negative speeds lead towards the runner: a moveSpeed of 2
            // becomes -2.
            owner.MoveSpeed = -owner.moveSpeed;
            if (owner.life.runFx is null && owner.runFxTemplate is not null && owner.runFxParent is { } parent)
                owner.life.runFx = GameElementController.Instance?.PlayParticle(owner.runFxTemplate, parent);
            owner.locomotion.overrideDeltaTime = owner.locomotionUpdateTime;
            owner.locomotion.UpdateLocomotion();
        }

        public override void OnExit()
        {
            owner.animator.Set("Speed", 0);
            owner.MoveSpeed = 0;
            owner.StopRunFx();
        }
    }

    /// <summary>
    /// The blow follows count, the end of the state follows the animation. With a delay of 0.3 and
    /// an end of 0.6 the attack box is on from the first frame past 0.3 to the first past 0.6. If
    /// the animation is over before the delay, no blow falls.
    /// </summary>
    private sealed class NormalAttackState(AttackEnemy owner) : EnemyState(owner)
    {
        private float count;
        private bool hasStruck;

        public override void OnEnter()
        {
            (hasStruck, count) = (false, 0);
            owner.life.isPreparingAttack = true;
            owner.MoveSpeed = 0;
            owner.life.disableLocomotion = true;
            owner.animator.SetTrigger(AttackTag);
        }

        public override void Update()
        {
            count += Clock.Delta;
            if (count > owner.normalAttackConfig.attackDelayTime && !hasStruck)
            {
                hasStruck = true;
                owner.attackBox.SetEnable(true);
                owner.life.isPreparingAttack = false;
                owner.PlayAttackFx(true);
            }

            if (count > owner.normalAttackConfig.attackEndTime && hasStruck) owner.attackBox.SetEnable(false);
            if (!owner.HasAttackJustEnded) return;
            count = 0;
            Go(nameof(IdleState));
        }

        /// <summary>
        /// Also reached when a hit interrupts him, so the attack box can't stay on after a broken
        /// attack.
        /// </summary>
        public override void OnExit()
        {
            owner.life.disableLocomotion = owner.life.isPreparingAttack = false;
            owner.attackBox.SetEnable(false);
            owner.PlayAttackFx(false);
        }
    }

    /// <summary>
    /// Unlike the normal attack this one ends by time: once attackEndTime is exceeded he goes back
    /// to IdleState, whatever the animation is doing.
    /// </summary>
    private sealed class JumpAttackState(AttackEnemy owner) : EnemyState(owner)
    {
        private Timer timer = new(owner.jumpAttackConfig.jumpDurationTime);
        private bool hasStruck;

        public override void OnEnter()
        {
            owner.life.disableLocomotion = true;
            hasStruck = false;
            owner.life.isWindingUp = true;
            timer.Reset();
            owner.animator.SetTrigger(AttackTag);
            owner.attackBox.damage.attackType = GenericAttackType.EnemyJumpAttack;
            // Stays changed after the attack, as does the attack type of the box above. SideState
            // keeps its own earlier copy of the duration for that reason.
            owner.locomotion.switchDuration = owner.jumpAttackConfig.jumpDurationTime;
            owner.MoveSpeed = 0;
            owner.Owner.Get<TimeScaleController>()?.EnableTimeScale(true);
        }

        public override void Update()
        {
            timer.Update();
            if (timer.Exceed(owner.normalAttackConfig.attackDelayTime) && !hasStruck)
            {
                hasStruck = true;
                owner.attackBox.SetEnable(true);
                owner.life.isPreparingAttack = owner.life.isWindingUp = false;
                owner.PlayAttackFx(true);
            }

            if (!timer.Exceed(owner.normalAttackConfig.attackEndTime) || !hasStruck) return;
            owner.attackBox.SetEnable(false);
            Go(nameof(IdleState));
        }

        public override void OnExit()
        {
            owner.life.disableLocomotion = owner.life.isPreparingAttack = owner.life.isWindingUp = false;
            owner.animator.Play("Idle02", Legs);
            owner.attackBox.SetEnable(false);
            // A trigger that the animator hasn't used yet would otherwise start the attack
            // movement later, out of its state.
            owner.animator.ResetTrigger(AttackTag);
            owner.PlayAttackFx(false);
        }
    }

    /// <summary>
    /// The run-up before rolling or fleeing; BoostingState follows when preBoostDuration is over.
    /// Only who rolls counts as winding up, since who flees strikes nobody.
    /// </summary>
    private sealed class PreBoostState(AttackEnemy owner) : EnemyState(owner)
    {
        public override void OnEnter()
        {
            After(owner.boostAttackConfig.preBoostDuration, nameof(BoostingState));
            owner.animatorStateController.Enabled = false;
            owner.life.isWindingUp = owner.attackType == AttackType.Boost;
            owner.MoveSpeed = owner.boostAttackConfig.preBoostSpeed;
        }

        public override void OnExit()
        {
            owner.animatorStateController.Enabled = true;
            owner.life.isWindingUp = false;
        }
    }

    /// <summary>
    /// Holds the whole roll or flight, with one child for plain rolling and one for an attack on
    /// the way. The attack box is switched here only for who rolls.
    /// </summary>
    private sealed class BoostingState : CompositeState<AttackEnemy>
    {
        private Timer emotionTimer;

        public BoostingState(AttackEnemy owner)
            : base(owner, owner.Hsm)
        {
            Init([new BoostingIdleState(owner), new BoostingAttackState(owner)], nameof(BoostingIdleState));
        }

        public override void OnEnter()
        {
            base.OnEnter();
            // When the time runs out he dies without a hit, so Statistic isn't called and nothing
            // is paid.
            After(owner.boostAttackConfig.duration, nameof(DeadState));
            if (owner.attackType == AttackType.Boost) owner.attackBox.SetEnable(true);
            owner.animator.Set("Speed", owner.attackType == AttackType.Escape ? Rng.Run.Next(1, 3) : 1);
            DrawEmotion();
            // Despite its name, scale is taken as the speed itself: -6 rolls towards the runner, 6
            // runs away from him.
            owner.MoveSpeed = owner.boostAttackConfig.scale;
        }

        public override void Update()
        {
            base.Update();
            if (owner.attackType != AttackType.Escape) return;
            // Only who flees gets this far. After each grimace a new pause is drawn, with the
            // default range between 1 and 3 seconds.
            emotionTimer.Update();
            if (!emotionTimer.IsEnd) return;
            owner.animator.SetTrigger("Emotion");
            DrawEmotion();
        }

        public override void OnExit()
        {
            base.OnExit();
            if (owner.attackType == AttackType.Boost) owner.attackBox.SetEnable(false);
            owner.MoveSpeed = 0;
            owner.StopRunFx();
        }

        private void DrawEmotion() => emotionTimer = new(Rng.Run.Between(owner.emotionTimeRange.X, owner.emotionTimeRange.Y));
    }

    private sealed class BoostingIdleState(AttackEnemy owner) : EnemyState(owner)
    {
        public override void OnEnter()
        {
            // With a sensor he waits for the sighting, which leads to BoostingAttackState. Without
            // one nothing would start the movement, so it begins at once.
            if (owner.attackSensor is not null) return;
            owner.animator.SetTrigger(AttackTag);
            ParticleSystemPlayHelper.PlayFx(owner.boostAttackConfig.rollFx, true);
        }

        public override void OnExit() => ParticleSystemPlayHelper.PlayFx(owner.boostAttackConfig.rollFx, false);
    }

    /// <summary>
    /// An attack in the middle of the roll: the box goes on after delayAttackDuration, 0.2 seconds
    /// by default, and when the movement ends he returns to plain rolling.
    /// </summary>
    private sealed class BoostingAttackState(AttackEnemy owner) : EnemyState(owner)
    {
        private float count;
        private bool hasStruck;

        public override void OnEnter()
        {
            (hasStruck, count) = (false, 0);
            owner.animator.SetTrigger(AttackTag);
        }

        public override void Update()
        {
            count += Clock.Delta;
            if (count > owner.boostAttackConfig.delayAttackDuration && !hasStruck)
            {
                hasStruck = true;
                owner.attackBox.SetEnable(true);
            }

            if (owner.HasAttackJustEnded) Go(Rolling);
        }

        public override void OnExit() => owner.attackBox.SetEnable(false);
    }

    /// <summary>Until somebody wakes or beats him.</summary>
    private sealed class DizzyState(AttackEnemy owner) : EnemyState(owner)
    {
        private SceneObject? fx;

        public override void OnEnter()
        {
            if (owner.dizzyFxTemplate is { } template && owner.dizzyFxParent is { } parent) fx = GameElementController.Instance?.PlayParticle(template, parent);
            // Nobody is sighted while he is dizzy, so no attack can pull him out of it. No time
            // limit is set here; another change of state has to end it.
            owner.attackSensor?.SetEnable(false);
        }

        public override void OnExit()
        {
            GameElementController.Instance?.StopParticle(fx);
            fx = null;
            owner.attackSensor?.SetEnable(true);
        }
    }

    /// <summary>
    /// Left and right differ only in the movement played. Locomotion is let go for the length of
    /// the step, because the lane follower has to carry him across, and is blocked again on the way
    /// out.
    /// </summary>
    private abstract class SideState(AttackEnemy owner, string movement) : EnemyState(owner)
    {
        // A leap changes it later; his steps stay as they are.
        private readonly float duration = owner.locomotion.switchDuration;

        public override void OnEnter()
        {
            After(duration, nameof(IdleState));
            owner.animator.Play(movement, Body);
            owner.life.disableLocomotion = false;
        }

        public override void OnExit() => owner.life.disableLocomotion = true;
    }

    private sealed class SideLeftState(AttackEnemy owner) : SideState(owner, "Move_L");

    private sealed class SideRightState(AttackEnemy owner) : SideState(owner, "Move_R");

    private sealed class ShootState(AttackEnemy owner) : EnemyState(owner)
    {
        private Timer timer = new(owner.shootConfig.delayShoot);
        private bool hasShot;

        public override void OnEnter()
        {
            timer.Reset();
            hasShot = false;
            owner.life.isWindingUp = true;
            owner.animator.SetTrigger(AttackTag);
            ParticleSystemPlayHelper.PlayFx(owner.shootConfig.shootFx, true);
        }

        public override void Update()
        {
            // The method goes on after this change of state, so a shot that falls due in the same
            // frame is still fired. A later one is lost.
            if (owner.HasAttackJustEnded) Go(nameof(IdleState));
            timer.Update();
            if (!timer.IsEnd || hasShot) return;
            hasShot = true;
            owner.life.isWindingUp = false;
            owner.Shoot();
        }

        public override void OnExit()
        {
            // Needed when he is interrupted before the shot; otherwise he would still count as
            // winding up.
            owner.life.isWindingUp = false;
            owner.animator.ResetTrigger(AttackTag);
        }
    }

    /// <summary>
    /// Leaves the character controller off and locomotion blocked on exit. JumpInState takes both
    /// over and restores them when he has landed.
    /// </summary>
    private sealed class JumpInPrepareState(AttackEnemy owner) : EnemyState(owner)
    {
        public override void OnEnter()
        {
            After(owner.jumpInConfig.prepareDuration, nameof(JumpInState));
            owner.animator.Play("Idle_Squat", Legs);
            owner.characterController.Enabled = false;
            owner.life.disableLocomotion = true;
        }

        public override void OnExit() => owner.animator.Play("Idle", Legs);
    }

    private sealed class JumpInState(AttackEnemy owner) : EnemyState(owner)
    {
        private Vector3 start;
        private Vector3 target;

        public override void OnEnter()
        {
            var config = owner.jumpInConfig;
            owner.animator.SetTrigger("Jump");
            ParticleSystemPlayHelper.PlayFx(config.preJumpFx, true);
            // Who rolls or flees goes straight into his run-up; the others stand and wait for a
            // sighting.
            After(config.jumpDuration, owner.attackType is AttackType.Boost or AttackType.Escape ? nameof(PreBoostState) : nameof(IdleState));
            (start, target) = (owner.animator.Owner.WorldPosition, owner.Owner.WorldPosition);
            if (config.preJumpFx is not null) config.preJumpFx.Owner.WorldPosition = start;
            if (config.jumpTrail is not null) config.jumpTrail.Active = true;
        }

        public override void Update()
        {
            var t = Progress;
            var model = owner.animator.Owner;
            var at = Vector3.Lerp(start, target, t);
            // The curve gives the height as a share of the drop: from 3 down to 0, a value of 0.5
            // puts him at 1.5. The default curve is 0 throughout and keeps him at the landing
            // height.
            at.Y = (owner.jumpInConfig.curve.At(t) * (start.Y - target.Y)) + target.Y;
            model.WorldPosition = at;
            // Starts from the scale already reached, so it grows faster than t: 0.5 becomes 0.75
            // at t 0.5, and 0.9 at t 0.6 in the next step. At t 1 it is exactly 1.
            model.Scale = Vector3.Lerp(model.Scale, Vector3.One, t);
        }

        public override void OnExit()
        {
            owner.life.disableLocomotion = false;
            owner.characterController.Enabled = true;
            if (owner.jumpInConfig.jumpTrail is { } trail) trail.Active = false;
        }
    }

    /// <summary>Flies from the formation to his place on the road.</summary>
    private sealed class FloatingState(AttackEnemy owner) : EnemyState(owner)
    {
        private Timer timer;
        private Vector3 right;
        private Vector3 forward;
        private Vector3 runnerSpeed;

        public override void OnEnter()
        {
            owner.attackSensor?.SetEnable(false);
            var config = owner.floatingConfig;
            var runner = PlayerController.Instance;
            forward = runner?.Owner.Forward ?? Vector3.UnitZ;
            var side = runner?.Owner.Right ?? Vector3.UnitX;
            right = new(MathF.Abs(side.X), 0, MathF.Abs(side.Z));
            // The time in which the acceleration uses up the forward speed: 12 against -6 takes 2
            // seconds. Without acceleration it is 0, which also avoids the division.
            config.duration = config.forwardAcceleration == 0 ? 0 : MathF.Abs(Vector3.Dot(config.speed / config.forwardAcceleration, forward));
            // Chosen so that he is back at his starting height when the time is over: rising at 4
            // for 2 seconds gives -4, and 4 * 2 - 4 * 2 * 2 / 2 is 0.
            config.downAcceleration = config.duration == 0 ? 0 : -2 * config.speed.Y / config.duration;
            timer = new(config.duration);
            runnerSpeed = new Vector3(1, 0, 1) * (runner?.MoveSpeed ?? 0);
        }

        public override void Update()
        {
            timer.Update();
            var config = owner.floatingConfig;
            var at = owner.Owner.WorldPosition;
            // Only the sideways part of this way is used below, to bring him over to the target.
            // Forward and downward he follows his speed.
            var way = Vector3.Lerp(at, config.targetPosition, timer.NormalizedTime) - at;
            var ahead = Vector3.Dot(config.speed, forward) + (config.forwardAcceleration * Clock.Delta);
            config.speed = (forward * ahead) + new Vector3(0, config.speed.Y + (config.downAcceleration * Clock.Delta), 0);
            owner.characterController.Move(((config.speed + runnerSpeed) * Clock.Delta) + (right * Vector3.Dot(way, right)));
            // Touching the ground ends the flight even if time is left.
            if (timer.IsEnd || owner.characterController.IsGrounded) Go(nameof(IdleState));
        }

        public override void OnExit()
        {
            owner.attackSensor?.SetEnable(true);
            // While this is set, Damage and Kill return without doing anything; from here on he
            // can be hit.
            owner.life.ignoreDamage = false;
        }
    }
}
