using static Tallowen.Run.Player.Controls.GameInput;
using static Tallowen.Run.Player.Locomotion.LaneLocomotion;

namespace Tallowen.Run.Player;

/// <content>Turns swipes into moves. One that comes too early waits a little for its moment.</content>
public sealed partial class PlayerController
{
    /// <summary>What a step notes for afterwards.</summary>
    internal VirtualButton pendingMove;

    /// <summary>Changes of lane since he last stood.</summary>
    internal int switchCount;

    /// <summary>He doesn't bump against the edge of the road.</summary>
    internal bool disableEdgeAnimation;

    private InputBuffer pendingInput = null!;
    private bool revertInput;
    private bool fpsModeEnabled;

    public void ClearInput() => pendingInput.Clear();

    /// <summary>Notes the newest swipe; it is made when the step is over.</summary>
    internal void UpdatePendingMove()
    {
        if (tutorialMode)
        {
            ResetPendingMove();
            return;
        }

        if (GameInput.Instance is not { } input) return;
        foreach (var direction in InputBuffer.Directions)
            if (input.IsButtonDown(direction)) pendingMove = direction;
    }

    internal void HandleStepEnd()
    {
        var move = revertInput ? Mirror(pendingMove) : pendingMove;

        // Which lanes lie beside him is only known once he has arrived.
        if (move is VirtualButton.Left or VirtualButton.Right && locomotion.IsSwitching) return;
        switch (move)
        {
            case VirtualButton.None: StandOrFall(); break;
            case VirtualButton.Left when locomotion.LeftLaneSwitchable: Accept(PlayerControllerStateName.StepLeftState); break;
            case VirtualButton.Right when locomotion.RightLaneSwitchable: Accept(PlayerControllerStateName.StepRightState); break;
            case VirtualButton.Up when IsGrounded && !inGaint: Accept(PlayerControllerStateName.JumpState); break;
            case VirtualButton.Down when !inGaint: Accept(PlayerControllerStateName.SlideState); break;
        }

        ResetPendingMove();
    }

    internal void HandleJumpEnd()
    {
        if (pendingMove == VirtualButton.None) StandOrFall();
        else if (pendingMove == VirtualButton.Up && characterController.IsGrounded) Accept(PlayerControllerStateName.JumpState);
        ResetPendingMove();
    }

    internal void ResetPendingMove() => pendingMove = VirtualButton.None;

    internal void StandOrFall() =>
        Hsm.ChangeState(characterController.IsGrounded ? PlayerControllerStateName.IdleState : PlayerControllerStateName.FallState);

    private static VirtualButton Mirror(VirtualButton button) => button switch
    {
        VirtualButton.Left => VirtualButton.Right,
        VirtualButton.Right => VirtualButton.Left,
        _ => button,
    };

    private void DispatchInput()
    {
        switch (revertInput ? Mirror(pendingInput.Pending) : pendingInput.Pending)
        {
            case VirtualButton.Left: HandleInputSide(SwitchDirection.Left); break;
            case VirtualButton.Right: HandleInputSide(SwitchDirection.Right); break;
            case VirtualButton.Up: HandleInputUp(); break;
            case VirtualButton.Down: HandleInputDown(); break;
            default: HandleTaps(); break;
        }
    }

    private void HandleTaps()
    {
        // A double tap is the player's too, but the runner has no use for it.
        if (GameInput.Instance is not { } input || (input.IsButtonDown(VirtualButton.Bomb) && InputExtention.IsDoubleTapValid())) return;
        if (!input.IsButtonDown(VirtualButton.SingleTap) || counterController is { disableSingleTap: true }) return;
        if (!inGaint && !IsDriving && !IsBoostMoving && !IsRidingRocket) PowerUpItemCreator.Instance?.TakeWeaponSkill();
    }

    private void HandleInputUp()
    {
        if (inGaint || IsDead || HasWon || isBossBattleAcceleration) return;
        if (!Hsm.In(PlayerControllerStateName.PreAirComboState, PlayerControllerStateName.PreAirAttackState) && HasTarget(InputDirectionType.Jump))
            Accept(Hsm.In(PlayerControllerStateName.AirAttackFallState) ? PlayerControllerStateName.PreAirComboState : PlayerControllerStateName.PreAirAttackState);
        else if (Hsm.In(PlayerControllerStateName.IdleState, PlayerControllerStateName.SlideState) && IsGrounded)
            Accept(PlayerControllerStateName.JumpState);
        else if (enableAirJump && Hsm.In(PlayerControllerStateName.JumpState) && !characterController.IsGrounded)
            Accept(PlayerControllerStateName.AirJumpState);
        else if (Hsm.CurrentStateName == PlayerControllerStateName.SpringIdle && IsGrounded)
            Accept(PlayerControllerStateName.SpringJump);
    }

    private void HandleInputDown()
    {
        if (inGaint || isGlideState || IsDead) return;
        if (Hsm.In(PlayerControllerStateName.IdleState, PlayerControllerStateName.SlideState, PlayerControllerStateName.FallState, PlayerControllerStateName.AirAttackFallState))
        {
            Accept(PlayerControllerStateName.SlideState);
        }
        else if (Hsm.In(PlayerControllerStateName.JumpState))
        {
            Accept(PlayerControllerStateName.SlideState);
            previousIsJumping = true;
        }
    }

    private void HandleInputSide(SwitchDirection side)
    {
        if (IsDead || locomotion.IsSwitching) return;
        var isLeft = side == SwitchDirection.Left;
        var isFree = isLeft ? locomotion.LeftLaneSwitchable : locomotion.RightLaneSwitchable;
        switch (Hsm.CurrentState!.Name)
        {
            case PlayerControllerStateName.AirAttackFallState or PlayerControllerStateName.JumpState or PlayerControllerStateName.FallState
                when HasTarget(isLeft ? InputDirectionType.Left : InputDirectionType.Right):
                locomotion.SwitchLane(side);
                Accept(PlayerControllerStateName.PreAirComboState);
                break;
            case PlayerControllerStateName.IdleState or PlayerControllerStateName.SlideState or PlayerControllerStateName.SpecialMoveState when !isBossBattleAcceleration:
            case PlayerControllerStateName.FallState:
                if (isFree) Accept(isLeft ? PlayerControllerStateName.StepLeftState : PlayerControllerStateName.StepRightState);
                else BumpEdge(isLeft);
                break;
            case PlayerControllerStateName.JumpState or PlayerControllerStateName.AirAttackFallState when !isGlideState:
                if (isFree && switchCount <= airSwitchMaxCount) SwitchInAir(side);
                break;
            case PlayerControllerStateName.SpringRunState:
                SwitchOnSpring(side, isFree);
                break;
            case PlayerControllerStateName.SplineJumpState:
                // To the left the swipe is used up also where no lane is.
                if (isFree) SwitchInAir(side);
                else if (isLeft) CountAirSwitch();
                break;
            case PlayerControllerStateName.FlyingState or PlayerControllerStateName.DrivingCarState:
                FlySwitchLane(side, isFree);
                break;
            case PlayerControllerStateName.SkillState:
                SkillSwitchLane(side);
                break;
        }
    }

    private bool HasTarget(InputDirectionType direction) => availableTargets?.CheckHasTargetToAttack(direction, isGrounded: false) == true;

    private void BumpEdge(bool isLeft)
    {
        pendingInput.Accept();
        if (disableEdgeAnimation) return;
        animator.SetTrigger(isLeft ? Cues.LeftEdge : Cues.RightEdge);
        voice?.Play(RunnerVoice.Move.Land);
    }

    /// <summary>Standing on the spring he steps right only once; why left and right differ nobody remembers, but the players are used to it.</summary>
    private void SwitchOnSpring(SwitchDirection side, bool isFree)
    {
        var most = side == SwitchDirection.Right ? 0 : airSwitchMaxCount;
        if (Hsm.CurrentStateName == PlayerControllerStateName.SpringIdle && switchCount > most) return;
        if (!isFree) return;
        pendingInput.Accept();
        LeanOver(side);
    }

    private void FlySwitchLane(SwitchDirection side, bool isFree)
    {
        pendingInput.Accept();
        Shift(side);
        if (!isFree) return;
        var isLeft = side == SwitchDirection.Left;
        animator.SetTrigger(isLeft ? Cues.FlyLeft : Cues.FlyRight);
        currentEngineAnimator?.Play(isLeft ? Rides.TurnLeft : Rides.TurnRight);
    }

    private void SwitchInAir(SwitchDirection side)
    {
        CountAirSwitch();
        LeanOver(side);
    }

    private void CountAirSwitch()
    {
        pendingInput.Accept();
        switchCount++;
    }

    private void SkillSwitchLane(SwitchDirection side)
    {
        pendingInput.Accept();
        Shift(side);
    }

    private void Shift(SwitchDirection side)
    {
        locomotion.SwitchLane(side);
        voice?.Play(RunnerVoice.Move.Step);
    }

    /// <summary>Throws himself to the side without a foot on the ground.</summary>
    private void LeanOver(SwitchDirection side)
    {
        Shift(side);
        animator.Play(side == SwitchDirection.Left ? Poses.MoveLeft : Poses.MoveRight, Poses.Side);
    }

    private void Accept(string state)
    {
        pendingInput.Accept();
        Hsm.ChangeState(state);
    }
}
