using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Performs his own skill.</summary>
internal sealed class SkillState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private static readonly Log Log = new(typeof(SkillState));

    private Timer timer = new(1);
    private bool forceCancel;

    public override Allowed Allows => Allowed.Falls | Allowed.Wishes;

    public override void SwipeAside(LaneLocomotion.SwitchDirection side, bool isFree) => owner.Shift(side);

    public override void OnEnter()
    {
        if (FindSkill() is not { } skill) return;
        timer = new Timer(skill.skillDuration);
        forceCancel = true;
    }

    public override void Update()
    {
        timer.Update();
        if (!timer.IsEnd) return;
        forceCancel = false;
        owner.HandleJumpEnd();
    }

    public override void OnExit()
    {
        var skill = FindSkill();
        Animator.SetTrigger(Cues.EndSkill);
        if (forceCancel) skill?.CancelSkill();
        forceCancel = false;
    }

    private static BaseCharacterSkill? FindSkill()
    {
        if (SkillManager.Instance?.CharacterSkill is { } skill) return skill;
        Log.Error($"Invalid Character Skill");
        return null;
    }
}
