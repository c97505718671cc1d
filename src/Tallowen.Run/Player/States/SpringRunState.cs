/*
 * Puts him on the spring and runs a small machine of two states inside this one: hopping, and a
 * jump that falls back to hopping. The outer state holds what both need, which is the mount, the
 * base speed and the flags that keep other code from changing speed and animation. The inner ones
 * handle swipes, poses and height.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Hops along on a spring and jumps twice as high.</summary>
internal sealed class SpringRunState : CompositeRunnerState
{
    public SpringRunState(PlayerController owner, HierarchicalStateMachine hsm)
        : base(owner, hsm) =>
        Init([new SpringIdleState(owner, hsm), new SpringJumpState(owner, hsm)], nameof(SpringIdleState));

    public override void OnEnter()
    {
        owner.MoveSpeed = owner.baseMoveSpeed;
        owner.saddle.Mount(owner.springRide);
        base.OnEnter();
        owner.ignoreUpdateMoveSpeed = owner.ignoreUpdateAnimationSpeed = true;
    }

    public override void OnExit()
    {
        // Gives back the running speed that OnEnter replaced by baseMoveSpeed.
        owner.MoveSpeed = owner.moveSpeedBackup;
        base.OnExit();
        owner.saddle.Leave();
        owner.ignoreUpdateMoveSpeed = owner.ignoreUpdateAnimationSpeed = false;
        owner.animator.Play(Poses.Run, Poses.Legs);
    }

    private sealed class SpringIdleState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
    {
        public override void SwipeUp()
        {
            // A leap at a target goes before the spring jump, which needs ground under him.
            if (!owner.LeapAtTarget(PlayerControllerStateName.PreAirAttackState) && owner.IsGrounded) owner.Accept(PlayerControllerStateName.SpringJump);
        }

        public override void SwipeAside(LaneLocomotion.SwitchDirection side, bool isFree)
        {
            if (isFree) owner.LeanOver(side);
        }

        public override void OnEnter()
        {
            Animator.SetBool(Cues.SpringMove, true);
            Animator.Play(Poses.SpringMove, Poses.Legs);
            owner.saddle.Play(Rides.Move);
            // Runs after each landing too, so every hop begins with a fresh count of lane switches
            // and no fall speed.
            owner.switchCount = 0;
            owner.verticalSpeed = 0;
        }

        public override void OnExit() => Animator.SetBool(Cues.SpringMove, false);
    }

    private sealed class SpringJumpState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
    {
        /// <summary>
        /// Multiplies the height of the normal jump: with a curve value of 1 and a height of 1.5 he
        /// rises 3 m.
        /// </summary>
        private const float Height = 2;

        private Timer timer;
        private bool fallFlag;
        private float lastHeight;

        public override void SwipeAside(LaneLocomotion.SwitchDirection side, bool isFree)
        {
            if (isFree) owner.LeanOver(side);
        }

        public override void OnEnter()
        {
            Animator.Play(Poses.SpringJump, Poses.Air);
            owner.saddle.Play(Rides.Jump);
            timer = new Timer(owner.jumpConfig.jumpTime);
            (owner.jumpConfig.jumpMovement, owner.jumpConfig.jumpStartHeight) = (0, owner.Owner.WorldPosition.Y);
            (fallFlag, lastHeight) = (false, 0);
            // Off for the way up, where the ground he has just left is still near; Update calls
            // FeelForGround once he is past upPercentage.
            owner.footSensor.SetEnable(false);
            owner.applyJumpMovement = true;
            GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Bumper);
        }

        public override void Update()
        {
            var config = owner.jumpConfig;
            timer.Update();
            // The height counts from the start of the jump, so lastHeight begins at 0.
            owner.RiseTo(config.curve.At(timer.NormalizedTime) * config.height * Height, ref lastHeight);
            if (timer.NormalizedExceed(config.upPercentage))
            {
                if (!fallFlag) owner.FeelForGround();
                fallFlag = true;
                // Asked only after the rise, or the ground at the take-off would end the jump at
                // once.
                if (owner.characterController.IsGrounded) hsm.ChangeState(PlayerControllerStateName.SpringIdle);
            }

            // Ends the jump even if he hasn't touched the ground by then.
            if (timer.IsEnd) hsm.ChangeState(PlayerControllerStateName.SpringIdle);
        }

        public override void OnExit()
        {
            owner.footSensor.SetEnable(false);
            owner.ResetPendingMove();
            Animator.Play(Poses.Null, Poses.Air);
            owner.applyJumpMovement = false;
            owner.Burst(owner.landedFx, 0);
        }
    }
}
