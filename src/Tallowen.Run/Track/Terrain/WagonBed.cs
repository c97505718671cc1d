namespace Tallowen.Run.Track.Terrain;

/// <summary>The top of a wagon: it carries who comes from above, isn't there for who is below, and takes along the coins that lie on it.</summary>
public sealed class WagonBed : Component
{
    /// <summary>Who is only so many metres too low gets up all the same.</summary>
    private const float Lift = 0.15f;

    /// <summary>Solid, as long as the wagon, and in the place of its top.</summary>
    public required SceneObject floor;
    public required MoveableCar wheels;

    private readonly List<CollectableItem> coins = [];
    private Vector3 half;

    private Life life;

    protected override void OnReuse() => life = default;

    protected override void OnCreate() => half = floor.Get<Collider>()!.shape.Size / 2;

    protected override void OnUpdate(in FrameTime time)
    {
        floor.Active = PlayerController.Instance is { } runner && runner.Owner.WorldPosition.Y > floor.WorldPosition.Y - Lift;
        var now = Owner.WorldPosition;
        var way = now - (life.place ?? now);
        life.place = now;
        if (wheels.IsRolling && way != Vector3.Zero) Carry(way);
    }

    private void Carry(Vector3 way)
    {
        coins.Clear();
        Scene.FindAll(coins);
        foreach (var coin in coins)
        {
            var aside = Vector3.Abs(coin.Owner.WorldPosition - floor.WorldPosition);
            if (aside.X < half.X && aside.Z < half.Z && coin is { markedAsMagnetEffected: false, splineMove: false }) coin.Owner.WorldPosition += way;
        }
    }

    /// <summary>All that must not survive recycling.</summary>
    private struct Life
    {
        public Vector3? place;
    }
}
