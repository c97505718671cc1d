namespace Tallowen.Run.Powers;

/// <summary>Lays a winding row of coins into the air before a runner who flies. It ends where he will come down.</summary>
public sealed class SkyCoins : Component
{
    /// <summary>Metres before him.</summary>
    private const float Nearest = 16, Furthest = 60;

    /// <summary>Metres from one to the next, and from one bend to the next but one.</summary>
    private const float Span = 3, Wave = 88;

    /// <summary>Above his feet.</summary>
    private const float Height = 0.9f;

    private PlayerStateEffect flight = null!;

    /// <summary>Where the row begins, and where its next coin comes.</summary>
    private float start, next;

    protected override void OnCreate() => flight = Owner.Parent!.Get<PlayerStateEffect>()!;

    protected override void OnActivate() => next = 0;

    protected override void OnUpdate(in FrameTime time)
    {
        if (PlayerController.Instance is not { IsRidingRocket: true } runner) return;
        var at = runner.Owner.WorldPosition;
        if (next == 0)
        {
            // It begins in his lane.
            next = at.Z + Nearest;
            start = next - (at.X / Landscape.Lane * Wave / 4);
        }

        if (next > at.Z + MathF.Min(Furthest, flight.CurrentTimer * runner.MoveSpeed)) return;
        var place = new Vector3(MathF.Sin((next - start) / Wave * MathF.Tau) * Landscape.Lane, at.Y, next);
        place.Y = runner.locomotion.GetNearestPointEx(place).Y + runner.engineConfig.flyingHeight + Height;
        CollectableItemSpawner.Instance?.SpawnCoin(CollectableTemplates.CoinIron, place, randomAngle: true);
        next += Span;
    }
}
