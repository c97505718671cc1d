using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Stands in the middle lane and shoots arrows.</summary>
internal sealed class BowAttackState : CompositeRunnerState
{
    public BowAttackState(PlayerController owner, HierarchicalStateMachine hsm)
        : base(owner, hsm) =>
        Init([new PrepareBowAttackState(owner, hsm), new BowAttackIdleState(owner, hsm), new DoBowAttackState(owner, hsm)], nameof(PrepareBowAttackState));

    public override void OnEnter()
    {
        base.OnEnter();
        owner.AutoSnapToCenter();
        owner.disableLocomotion = false;
    }

    public override void OnExit()
    {
        base.OnExit();
        owner.disableLocomotion = false;
        owner.animator.Play(Poses.Null, Poses.Arms);
        owner.customization.SwitchToBow(false);
        owner.animator.SetFloat(Cues.Speed, 0);
        owner.animator.Play(Poses.Run, Poses.Legs);
    }

    /// <summary>Slows down until he stands in the middle, then takes the bow out.</summary>
    private sealed class PrepareBowAttackState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
    {
        private const float Seconds = 1;

        private float pace;

        public override void OnEnter()
        {
            owner.disableLocomotion = false;
            owner.MoveSpeed = pace = MathF.Min(owner.MoveSpeed, owner.moveSpeedBackup);
        }

        public override void Update()
        {
            owner.MoveSpeed = MathF.Max(0, owner.MoveSpeed - (pace / Seconds * Clock.Delta));
            if (owner.MoveSpeed > 0 || owner.locomotion.IsSwitching) return;
            Animator.Play(Poses.ArcheryIdle, Poses.Arms);
            hsm.ChangeState(PlayerControllerStateName.BowAttackIdle);
            owner.customization.SwitchToBow(true);
        }

        public override void OnExit()
        {
            Animator.Play(Poses.Idle, Poses.Legs);
            owner.disableLocomotion = true;
        }
    }

    private sealed class BowAttackIdleState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
    {
        public override void Update() => Sink(owner.moveConfig.fallSpeed);
    }

    private sealed class DoBowAttackState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
    {
        public override void OnEnter()
        {
            Animator.Play(Poses.Archery, Poses.Arms);
            After(FPSModeController.Instance?.reloadSpeed ?? 1, PlayerControllerStateName.BowAttackIdle);
            owner.customization.SetEnableArrow(false);
        }

        public override void OnExit() => owner.customization.SetEnableArrow(true);
    }
}
