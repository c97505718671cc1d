using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Slides down and out of the picture.</summary>
internal sealed class KnockFallState(PlayerController owner, HierarchicalStateMachine hsm) : DyingState(owner, hsm)
{
    private float downSpeed;

    public override void OnEnter()
    {
        owner.MoveSpeed = 0;
        LieFor(owner.knockConfig.downFallDuration);
        downSpeed = 0;
        owner.applyOverridePosition = true;
    }

    public override void Update()
    {
        downSpeed += owner.knockConfig.downAcceleration * Clock.Delta;
        Sink(downSpeed);
        if (HasBeenSeen()) owner.Dead();
    }

    public override void OnExit() => owner.applyOverridePosition = false;
}
