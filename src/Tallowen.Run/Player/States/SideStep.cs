/*
 * Plays the step at once but moves to the other lane only after waitTime, so the body leans before
 * it travels. Later in the same step UpdatePendingMove takes up the next swipe, and at the end of
 * switchDuration HandleStepEnd decides what follows. While gliding, the step also drives the
 * height through lastHeight.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>A step into the lane beside him; the next swipe is noted meanwhile.</summary>
internal abstract class SideStep(PlayerController owner, HierarchicalStateMachine hsm, LaneLocomotion.SwitchDirection direction) : RunnerState(owner, hsm)
{
    private readonly bool isLeft = direction == LaneLocomotion.SwitchDirection.Left;
    private Timer timer;
    private bool hasSwitched;
    private float lastHeight;

    public override Allowed Allows => Allowed.Usual | Allowed.Skill;

    public override void OnEnter()
    {
        hasSwitched = false;
        timer = new Timer(owner.moveConfig.switchDuration);
        owner.locomotion.switchDuration = owner.moveConfig.switchDuration;
        Animator.SetFloat(Cues.AnimationSpeed, owner.giant.inGaint ? owner.moveConfig.gaintAnimationSpeed : 1);
        if (owner.isGlideState)
        {
            Animator.Play(isLeft ? Poses.GlideMoveLeft : Poses.GlideMoveRight, Poses.Side);
            lastHeight = 0;
            owner.applyJumpMovement = true;
        }
        else
        {
            Animator.Play(isLeft ? Poses.MoveLeft : Poses.MoveRight, Poses.Side);
        }

        Animator.Play(Poses.Null, Poses.Hurt);
        owner.voice?.Play(RunnerVoice.Move.Step);
    }

    public override void Update()
    {
        timer.Update();
        if (owner.isGlideState) owner.UpdateGlideSideMoveJumpMovement(timer.NormalizedTime, ref lastHeight);
        // The flag limits the switch to one per step, however many frames follow. It stands before
        // the IsEnd check, so one long frame that passes both times still changes the lane before
        // the step ends.
        if (!hasSwitched && timer.Exceed(owner.moveConfig.waitTime))
        {
            hasSwitched = true;
            owner.locomotion.SwitchLane(direction);
        }

        // Has no flag like the switch above: it runs in each frame in which the time is exceeded.
        if (timer.Exceed(owner.moveConfig.switchInputDetectTime)) owner.UpdatePendingMove();
        if (timer.IsEnd) owner.HandleStepEnd();
    }

    public override void OnExit()
    {
        owner.ResetPendingMove();
        owner.SyncMoveAnimation();
        owner.applyJumpMovement = false;
        owner.locomotion.switchDuration = owner.moveConfig.switchDuration;
        owner.attackController?.ForceRefreshAttack();
    }
}
