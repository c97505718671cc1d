namespace Tallowen.Run.Track.Triggers;

/// <summary>Blows against the runner as long as he is in it: he comes on slowly, and jumps less far.</summary>
public sealed class HeadWind : Component
{
    /// <summary>Share of his speed that is left.</summary>
    public float share = 0.75f;

    private bool isInside;

    protected override void OnTriggerEnter(Collider other) => isInside |= other.Owner.Tag == Tags.Player;

    protected override void OnTriggerExit(Collider other) => isInside &= other.Owner.Tag != Tags.Player;

    protected override void OnDeactivate() => isInside = false;

    protected override void OnUpdate(in FrameTime time)
    {
        // Who is driven on by something stronger doesn't feel it.
        if (isInside && PlayerController.Instance is { IsDead: false, IsRiding: false, MoveType: PlayerController.PlayerMoveType.Normal } runner)
            runner.MoveSpeed = MathF.Min(runner.MoveSpeed, runner.MoveSpeedBake * share);
    }
}
