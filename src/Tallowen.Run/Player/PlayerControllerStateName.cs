namespace Tallowen.Run.Player;

/// <summary>The names of what the runner can be doing, for all who ask or wish for it.</summary>
public static class PlayerControllerStateName
{
    public const string IdleState = "IdleState";
    public const string SplineJumpState = "SplineJumpState";
    public const string SpecialMoveState = "SpecialMoveState";
    public const string StepLeftState = "StepLeftState";
    public const string StepRightState = "StepRightState";
    public const string WallRunFadeState = "WallRunFadeState";
    public const string TutorialSlideAttackState = "TutorialSlideAttackState";
    public const string SlideState = "SlideState";
    public const string KnockBackState = "KnockBackState";
    public const string KnockAirState = "KnockAirState";
    public const string KnockFallState = "KnockFallState";
    public const string CrashState = "CrashState";
    public const string JumpState = "JumpState";
    public const string AirJumpState = "AirJumpState";
    public const string FallState = "FallState";
    public const string ImpactState = "ImpactState";
    public const string PreAirAttackState = "PreAirAttackState";
    public const string PreAirComboState = "PreAirComboState";
    public const string AirAttackFallState = "AirAttackFallState";
    public const string WaittingReviveState = "WaittingReviveState";
    public const string DeadState = "DeadState";
    public const string GlideState = "GlideState";
    public const string RevivingPositionSnapState = "RevivingPositionSnapState";
    public const string RevivingShowState = "RevivingShowState";
    public const string RevivingState = "RevivingState";
    public const string PrepareDizzyBattleState = "PrepareDizzyBattleState";
    public const string TauntState = "TauntState";
    public const string IntroState = "IntroState";
    public const string VictoryState = "VictoryState";
    public const string PrepareFlyState = "PrepareFlyState";
    public const string FlyingState = "FlyingState";
    public const string SplineMoveState = "SplineMoveState";
    public const string SpringRunState = "SpringRunState";
    public const string SkillState = "SkillState";
    public const string CounterState = "CounterState";
    public const string BossCounterExitState = "BossCounterExitState";
    public const string CounterDeadState = "CounterDeadState";
    public const string BowAttackState = "BowAttackState";
    public const string RelayViewState = "RelayViewState";
    public const string VictoryViewState = "VictoryViewState";
    public const string ShowState = "ShowState";
    public const string PrepareDriveState = "PrepareDriveState";
    public const string DrivingCarState = "DrivingCarState";
    public const string BossCounterState = "BossCounterState";

    public const string SpringIdleState = "SpringIdleState";
    public const string SpringJumpState = "SpringJumpState";
    public const string BowAttackIdleState = "BowAttackIdleState";
    public const string DoBowAttackState = "DoBowAttackState";

    // What is part of another state is asked and wished for with that.
    public const string SpringIdle = SpringRunState + "::" + SpringIdleState;
    public const string SpringJump = SpringRunState + "::" + SpringJumpState;
    public const string BowAttackIdle = BowAttackState + "::" + BowAttackIdleState;
    public const string DoBowAttack = BowAttackState + "::" + DoBowAttackState;
}
