using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Answers an opponent in the lane, swipe by swipe.</summary>
internal sealed class CounterState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    /// <summary>The last answer was given.</summary>
    public bool exitFlag;

    // Kept, for each exchange would make another.
    private Action<int, int>? answered;
    private float timer;
    private string previousState = "";

    public override void Follow(Vector3 lane) => owner.Owner.WorldPosition = lane;

    public override void OnEnter()
    {
        previousState = hsm.PreviousState?.Name ?? "";
        owner.MoveSpeed = owner.moveConfig.counterMoveSpeed;
        exitFlag = false;
        owner.disableLocomotion = true;
        timer = owner.counterAttackDuration;
        owner.ResetAnimator(resetAttack: false);
        Animator.SetTrigger(Cues.StopMove);
        if (previousState != PlayerControllerStateName.PrepareDizzyBattleState) Animator.Play(Poses.AttackDown, Poses.Arms);
        if (owner.counterController is not { } counter) return;
        if (counter.flyingCounterArgs is { } view) CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.RotateEffect, view);
        counter.OnCorrectInput += answered ??= OnCorrectInput;
    }

    public override void Update()
    {
        if (!exitFlag) return;
        timer -= Clock.Delta;
        var range = owner.counterController?.animationSpeedRange ?? Vector2.One;
        Animator.SetFloat(Cues.AnimationSpeed, Maths.Lerp(range.X, range.Y, timer / owner.counterAttackDuration));
        owner.UpdateAnimator(LevelStateMachine.GetInstance() is { IsPaused: true } ? 0 : Clock.RealDelta);
        if (timer < 0) hsm.ChangeState(previousState == PlayerControllerStateName.SplineMoveState ? previousState : PlayerControllerStateName.IdleState);
    }

    public override void OnExit()
    {
        owner.disableLocomotion = false;
        owner.FreePace();
        owner.SetMoveAnimationSpeed(0);
        Animator.SetTrigger(Cues.ResumeMove);
        Animator.Play(Poses.Null, Poses.Arms);
        owner.previousIsCounter = true;
        if (!owner.IsDead) CameraEffectManager.GetInstance()?.StartResumeCamera();
        Animator.SetFloat(Cues.AnimationSpeed, 1);
        if (owner.counterController is not { } counter) return;
        if (counter.target is not { IsCounterEnemy: true }) counter.DamageTarget();
        counter.OnCorrectInput -= answered;
    }

    private void OnCorrectInput(int correctInput, int maxCount)
    {
        if (correctInput >= maxCount) Animator.SetTrigger(Cues.CounterAttack);
    }
}
