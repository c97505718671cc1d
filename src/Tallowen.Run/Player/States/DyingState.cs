using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>His death runs its course; any key shortens the rest of it.</summary>
internal abstract class DyingState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    /// <summary>Seconds that everybody sees: a swipe that came too late mustn't skip them.</summary>
    private const float LeastSeen = 0.45f;

    private Timer rest;

    public override Allowed Allows => Allowed.Nothing;

    protected void LieFor(float seconds) => rest = new Timer(seconds);

    /// <summary>The camera comes round to his face on the side of the road that is wider: lamps and stalls stand beside the other.</summary>
    protected void ShowFace(CameraRotateEffect.RotateCameraArgs view)
    {
        var side = owner.Owner.WorldPosition.X > 1 ? -1 : 1;
        (view.targetPosition.X, view.targetRotation.Y) = (side * MathF.Abs(view.targetPosition.X), -side * MathF.Abs(view.targetRotation.Y));
        CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.RotateEffect, view);
    }

    /// <summary>Counts on, once a frame; true when the run can go on.</summary>
    protected bool HasBeenSeen()
    {
        rest.Update();
        return rest.IsEnd || (rest.Exceed(LeastSeen) && Input.WasAnythingPressed);
    }
}
