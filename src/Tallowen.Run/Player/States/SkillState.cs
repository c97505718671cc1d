/*
 * Runs for the skill's own duration and takes over a jump that is still under way, so the state
 * ends only when the timer is over and he is no longer in the air. While isInAir is set, this
 * state has to drive owner.jump itself and close it with End.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Performs his own skill; it works on while he jumps.</summary>
internal sealed class SkillState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private static readonly Log Log = new(typeof(SkillState));

    /// <summary>
    /// If no skill is found, OnEnter makes no new timer, and the one already here decides the end.
    /// </summary>
    private Timer timer = new(1);
    private bool forceCancel;
    private bool isInAir;

    public override Allowed Allows => Allowed.Falls | Allowed.Wishes;

    public override void SwipeUp()
    {
        // A leap at a target goes first; a plain jump needs ground and no jump under way.
        if (owner.LeapAtTarget(PlayerControllerStateName.PreAirAttackState) || isInAir || !owner.IsGrounded) return;
        owner.AcceptInput();
        owner.jump.Begin();
        isInAir = true;
    }

    public override void SwipeAside(LaneLocomotion.SwitchDirection side, bool isFree) => owner.Shift(side);

    public override void OnEnter()
    {
        isInAir = owner.applyJumpMovement = hsm.PreviousState is JumpState && owner.jump is { IsOver: false, HasLanded: false };
        if (FindSkill() is not { } skill) return;
        timer = new Timer(skill.skillDuration);
        forceCancel = true;
    }

    public override void Update()
    {
        timer.Update();
        if (isInAir) Fly();
        if (!timer.IsEnd || isInAir) return;
        // Cleared before HandleJumpEnd, which may leave the state: OnExit cancels the skill only
        // if it was cut short.
        forceCancel = false;
        owner.HandleJumpEnd();
    }

    public override void OnExit()
    {
        if (isInAir) Land();
        var skill = FindSkill();
        Animator.SetTrigger(Cues.EndSkill);
        if (forceCancel) skill?.CancelSkill();
        forceCancel = false;
    }

    private void Fly()
    {
        owner.jump.Update();
        if (owner.jump.HasLanded || owner.jump.IsOver) Land();
    }

    private void Land()
    {
        isInAir = false;
        owner.jump.End();
    }

    private static BaseCharacterSkill? FindSkill()
    {
        if (SkillManager.Instance?.CharacterSkill is { } skill) return skill;
        Log.Error($"Invalid Character Skill");
        return null;
    }
}
