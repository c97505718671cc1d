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

    /// <summary>Left is right.</summary>
    internal bool revertInput;

    private InputBuffer pendingInput = null!;
    private bool fpsModeEnabled;

    private static bool IsAwaitingBoss => IBossBattle.Instance is { IsMakingEntrance: true };

    public void ClearInput() => pendingInput.Clear();

    /// <summary>The swipe is used up.</summary>
    internal void AcceptInput() => pendingInput.Accept();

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
            case VirtualButton.Up when IsGrounded && !giant.inGaint: Accept(PlayerControllerStateName.JumpState); break;
            case VirtualButton.Down when !giant.inGaint: Accept(PlayerControllerStateName.SlideState); break;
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

    internal void StandOrFall()
    {
        if (characterController.IsGrounded || IsAwaitingBoss) Stand();
        else Hsm.ChangeState(PlayerControllerStateName.FallState);
    }

    /// <summary>Runs on, unless a boss is making his entrance: also who has just got up waits for its end.</summary>
    internal void Stand() => Hsm.ChangeState(IsAwaitingBoss ? PlayerControllerStateName.TauntState : PlayerControllerStateName.IdleState);

    /// <summary>Changes his state as the player wished; the swipe is used up.</summary>
    internal void Accept(string state)
    {
        pendingInput.Accept();
        Hsm.ChangeState(state);
    }

    /// <summary>Leaps at a target above his lane, if there is one.</summary>
    internal bool LeapAtTarget(string leap)
    {
        if (!HasTarget(InputDirectionType.Jump)) return false;
        Accept(leap);
        return true;
    }

    /// <summary>The same at one above the lane beside him.</summary>
    internal bool LeapAside(SwitchDirection side)
    {
        if (!HasTarget(side == SwitchDirection.Left ? InputDirectionType.Left : InputDirectionType.Right)) return false;
        locomotion.SwitchLane(side);
        Accept(PlayerControllerStateName.PreAirComboState);
        return true;
    }

    internal void StepAside(SwitchDirection side, bool isFree)
    {
        if (isBossBattleAcceleration) return;
        var isLeft = side == SwitchDirection.Left;
        if (isFree) Accept(isLeft ? PlayerControllerStateName.StepLeftState : PlayerControllerStateName.StepRightState);
        else BumpEdge(isLeft);
    }

    /// <summary>In a jump he changes lane only so many times.</summary>
    internal void StrayInAir(SwitchDirection side, bool isFree)
    {
        if (isFree && !isGlideState && switchCount <= airSwitchMaxCount) SwitchInAir(side);
    }

    internal void SwitchInAir(SwitchDirection side)
    {
        switchCount++;
        LeanOver(side);
    }

    /// <summary>Throws himself to the side without a foot on the ground.</summary>
    internal void LeanOver(SwitchDirection side)
    {
        Shift(side);
        animator.Play(side == SwitchDirection.Left ? Poses.MoveLeft : Poses.MoveRight, Poses.Side);
    }

    internal void Shift(SwitchDirection side)
    {
        pendingInput.Accept();
        locomotion.SwitchLane(side);
        voice?.Play(RunnerVoice.Move.Step);
    }

    internal void CountAirSwitch()
    {
        pendingInput.Accept();
        switchCount++;
    }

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
        if (GameInput.Instance is not { } input) return;
        if (input.IsButtonDown(VirtualButton.Bomb) && InputExtention.IsDoubleTapValid())
        {
            SmallBoost();
            return;
        }

        if (!input.IsButtonDown(VirtualButton.SingleTap) || counterController is { disableSingleTap: true }) return;

        // Who presses a button of the screen doesn't tap on the road.
        if (Input.Touches is [var finger, ..] && Canvas.IsTaken(finger.Position)) return;
        if (!giant.inGaint && !IsDriving && !IsBoostMoving && !IsRidingRocket) PowerUpItemCreator.Instance?.TakeWeaponSkill();
    }

    private void HandleInputUp()
    {
        if (!giant.inGaint && !IsDead && !HasWon && !isBossBattleAcceleration) State.SwipeUp();
    }

    private void HandleInputDown()
    {
        if (!giant.inGaint && !isGlideState && !IsDead) State.SwipeDown();
    }

    private void HandleInputSide(SwitchDirection side)
    {
        if (!IsDead && !locomotion.IsSwitching)
            State.SwipeAside(side, side == SwitchDirection.Left ? locomotion.LeftLaneSwitchable : locomotion.RightLaneSwitchable);
    }

    private bool HasTarget(InputDirectionType direction) => availableTargets?.CheckHasTargetToAttack(direction, isGrounded: false) == true;

    private void BumpEdge(bool isLeft)
    {
        pendingInput.Accept();
        if (disableEdgeAnimation) return;
        animator.SetTrigger(isLeft ? Cues.LeftEdge : Cues.RightEdge);
        voice?.Play(RunnerVoice.Move.Land);
    }
}
