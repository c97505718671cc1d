/*
 * Holds the states between which Runner's state machine moves. Runner starts steps, jumps, rolls
 * and impacts from input; the states then lead back to Idle by timer or ground contact, or on to
 * Falling. They act through the owner: they set animator triggers, switch sensors and lanes,
 * resize the capsule, and leave in jumpMovement the height that MoveBody applies afterwards.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Player.Crowd;

/// <content>His eight moves.</content>
public sealed partial class Runner
{
    private void SetTrigger(string name) => animator?.SetTrigger(name);

    private void ResetTrigger(string name) => animator?.ResetTrigger(name);

    private sealed class IdleState(Runner owner, HierarchicalStateMachine hsm) : State<Runner>(owner, hsm)
    {
        private bool lastGround;

        public override void OnEnter()
        {
            owner.ResetTrigger("StepLeft");
            owner.ResetTrigger("StepRight");
            // Starts as if grounded, so that one frame without contact isn't taken for a fall.
            lastGround = true;
        }

        public override void Update()
        {
            var isGrounded = owner.characterController.IsGrounded;
            // Two ungrounded updates in a row are needed, which bridges a gap of a single frame.
            if (!isGrounded && !lastGround) hsm.ChangeState(Falling);
            lastGround = isGrounded;
        }
    }

    /// <summary>
    /// Waits, changes lane once, then stays until the change has had its time. With a waitTime of
    /// 0.1 and a switchDuration of 0.25, the lane changes after 0.1 s and Idle follows after 0.35
    /// s.
    /// </summary>
    private abstract class StepState(Runner owner, HierarchicalStateMachine hsm, string trigger, string tag, LaneLocomotion.SwitchDirection direction)
        : State<Runner>(owner, hsm)
    {
        private Timer timer;
        private bool hasSwitched;

        public override void OnEnter()
        {
            hasSwitched = false;
            timer = new Timer(owner.moveConfig.switchDuration + owner.moveConfig.waitTime);
            // If the clip of this same side is still playing, going back to Run first lets the
            // trigger start it afresh.
            if (owner.animator is { } animator && animator.TagOf(0) == tag)
            {
                animator.Play("Run");
                if (owner.enableDebug) Log.Debug($"Reset Run");
            }

            owner.SetTrigger(trigger);
        }

        public override void Update()
        {
            timer.Update();
            if (!hasSwitched && timer.Exceed(owner.moveConfig.waitTime))
            {
                hasSwitched = true;
                owner.locomotion.SwitchLane(direction);
            }

            if (timer.IsEnd) hsm.ChangeState(Idle);
        }
    }

    private sealed class StepLeftState(Runner owner, HierarchicalStateMachine hsm)
        : StepState(owner, hsm, "StepLeft", "Left", LaneLocomotion.SwitchDirection.Left);

    private sealed class StepRightState(Runner owner, HierarchicalStateMachine hsm)
        : StepState(owner, hsm, "StepRight", "Right", LaneLocomotion.SwitchDirection.Right);

    private sealed class JumpState : CompositeState<Runner>
    {
        public JumpState(Runner owner, HierarchicalStateMachine hsm)
            : base(owner, hsm) => Init([new JumpWaitState(owner, hsm), new JumpingState(owner, hsm)], nameof(JumpWaitState));

        public override void OnEnter()
        {
            // Runner.TargetPosition holds the camera at this height for the whole jump.
            owner.jumpStartHeight = owner.Owner.WorldPosition.Y;
            // MoveBody uses this value during the wait too, so anything left from the last jump
            // would move him before take-off.
            owner.jumpMovement = 0;
            owner.footSensor?.SetEnable(false);
            owner.ResetTrigger("JumpUp");
            owner.ResetTrigger("JumpDown");
            owner.ResetTrigger("JumpEnd");
            // Comes after the resets, because the wait state sets JumpUp on entering and a later
            // reset would wipe it out.
            base.OnEnter();
        }

        public override void OnExit()
        {
            base.OnExit();
            owner.footSensor?.SetEnable(false);
        }
    }

    private sealed class JumpWaitState(Runner owner, HierarchicalStateMachine hsm) : State<Runner>(owner, hsm)
    {
        private Timer timer;

        public override void OnEnter()
        {
            timer = new Timer(owner.jumpConfig.waitTime);
            owner.SetTrigger("JumpUp");
        }

        public override void Update()
        {
            timer.Update();
            if (timer.IsEnd) hsm.ChangeState(Jumping);
        }
    }

    private sealed class JumpingState(Runner owner, HierarchicalStateMachine hsm) : State<Runner>(owner, hsm)
    {
        private Timer timer;
        private bool fallFlag;
        private float lastHeight;

        public override void OnEnter()
        {
            timer = new Timer(owner.jumpConfig.jumpTime);
            lastHeight = 0;
            // Clearing touchGround lets the foot sensor announce one landing for this jump.
            fallFlag = owner.touchGround = false;
        }

        public override void Update()
        {
            var config = owner.jumpConfig;
            timer.Update();
            var height = config.curve.At(timer.NormalizedTime) * config.height;
            // MoveBody wants the change since the last update, not the height itself. A curve that
            // runs from 0 to 1 and back gives changes that add up to 0 over the full time.
            owner.jumpMovement = height - lastHeight;
            lastHeight = height;
            // Ground contact counts only after the rising share is over, from the next update on;
            // otherwise the ground he leaves would end the jump at once.
            if (!fallFlag && timer.NormalizedExceed(config.upPercentage))
            {
                fallFlag = true;
                owner.footSensor?.SetEnable(true);
                owner.SetTrigger("JumpDown");
            }
            else if (fallFlag && owner.characterController.IsGrounded)
            {
                hsm.ChangeState(Idle);
                return;
            }

            // Time can run out above lower ground, and then Falling takes over the descent.
            if (timer.IsEnd) hsm.ChangeState(owner.characterController.IsGrounded ? Idle : Falling);
        }

        public override void OnExit()
        {
            // When he leaves the jump in the air, DownState sets JumpEnd later, on its own exit.
            if (owner.characterController.IsGrounded) owner.SetTrigger("JumpEnd");
        }
    }

    /// <summary>On the way down, at the speed that his state gives him.</summary>
    private abstract class DownState(Runner owner, HierarchicalStateMachine hsm) : State<Runner>(owner, hsm)
    {
        public override void OnEnter()
        {
            owner.touchGround = false;
            owner.footSensor?.SetEnable(true);
            // A JumpEnd left over from an earlier landing could otherwise cut the fall animation
            // short.
            owner.ResetTrigger("JumpEnd");
            owner.SetTrigger("JumpDown");
        }

        public override void Update()
        {
            if (owner.characterController.IsGrounded) hsm.ChangeState(Idle);
        }

        public override void OnExit()
        {
            owner.footSensor?.SetEnable(false);
            owner.SetTrigger("JumpEnd");
        }
    }

    private sealed class FallingState(Runner owner, HierarchicalStateMachine hsm) : DownState(owner, hsm);

    /// <summary>
    /// Behaves like Falling but has its own name, by which MoveBody picks impactSpeed.
    /// </summary>
    private sealed class ImpactState(Runner owner, HierarchicalStateMachine hsm) : DownState(owner, hsm);

    private sealed class RollingState(Runner owner, HierarchicalStateMachine hsm) : State<Runner>(owner, hsm)
    {
        private Timer timer;

        public override void OnEnter()
        {
            var config = owner.rollingConfig;
            timer = new Timer(config.duration);
            (owner.characterController.height, owner.characterController.center) = (config.colliderHeight, config.colliderCenter);
            // The attack zone is on only for the length of the roll.
            config.attack?.SetEnable(true);
            owner.SetTrigger("StartRoll");
            owner.ResetTrigger("StopRoll");
        }

        public override void Update()
        {
            timer.Update();
            if (timer.IsEnd) hsm.ChangeState(Idle);
        }

        /// <summary>
        /// Restores the size that Runner.OnStart stored. It belongs here and not with the timer,
        /// because a step or jump can break off a roll early.
        /// </summary>
        public override void OnExit()
        {
            var config = owner.rollingConfig;
            (owner.characterController.height, owner.characterController.center) = (config.srcHeight, config.srcCenter);
            config.attack?.SetEnable(false);
            owner.SetTrigger("StopRoll");
        }
    }

    private sealed class DeadState(Runner owner, HierarchicalStateMachine hsm) : State<Runner>(owner, hsm)
    {
        public override void OnEnter()
        {
            // Stops him along the lane. There is no Update here, and DispatchInput accepts nothing
            // in this state, so neither leads out of it.
            owner.MoveSpeed = 0;
            owner.SetTrigger("Die");
        }
    }
}
