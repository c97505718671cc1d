using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Has lost an exchange of blows in the air; the camera stays and looks after him.</summary>
internal sealed class CounterDeadState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private Timer timer;

    public override Allowed Allows => Allowed.Nothing;

    public override void OnEnter()
    {
        owner.disableLocomotion = true;
        Animator.SetTrigger(Cues.CounterDead);
        timer = new Timer(owner.counterDeadConfig.duration);
    }

    public override void Update()
    {
        timer.Update();
        Sink(owner.counterDeadConfig.downSpeed);
        if (RunnerCamera.Instance?.CameraNode is { } camera) camera.Forward = owner.Owner.WorldPosition - camera.WorldPosition;
        if (timer.IsEnd) owner.Dead();
    }

    public override void OnExit()
    {
        owner.disableLocomotion = false;
        if (RunnerCamera.Instance?.CameraNode is { } camera) camera.Rotation = Quaternion.Identity;
    }
}
