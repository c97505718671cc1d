using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Slides down and out of the picture.</summary>
internal sealed class KnockFallState(PlayerController owner, HierarchicalStateMachine hsm) : DyingState(owner, hsm)
{
    private Timer timer;
    private float downSpeed;

    public override void OnEnter()
    {
        owner.MoveSpeed = 0;
        timer = new Timer(owner.knockConfig.downFallDuration);
        downSpeed = 0;
        owner.applyOverridePosition = true;
    }

    public override void Update()
    {
        timer.Update();
        downSpeed += owner.knockConfig.downAcceleration * Clock.Delta;
        Sink(downSpeed);
        if (timer.IsEnd) owner.Dead();
    }

    public override void OnExit() => owner.applyOverridePosition = false;
}
