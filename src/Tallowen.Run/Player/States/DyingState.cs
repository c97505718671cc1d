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

    /// <summary>Counts on, once a frame; true when the run can go on.</summary>
    protected bool HasBeenSeen()
    {
        rest.Update();
        return rest.IsEnd || (rest.Exceed(LeastSeen) && Input.WasAnythingPressed);
    }
}
