/*
 * Lets a coin rise for half a second from where it was activated, then hands it to
 * GameElementSplineMove, or lets it arrive at once if no flight is possible. Arrive pays the gold
 * and returns the object to the pool.
 */
namespace Tallowen.Run.Combat.Enemies;

/// <summary>A coin that jumps out of who was beaten and flies to the counter.</summary>
public sealed class TossedCoin : Component, IDynamicGroupElement
{
    public static readonly Template Template = new("Enemy/Coin", static () => new SceneObject("Coin")
    {
        Layer = Layers.Items,
        Components = [new TossedCoin(), new SplineMoveItem { Enabled = false }],
        Children = [new("Model")
        {
            Layer = Layers.Items,
            Components = [new ModelRenderer { model = Pickups.CoinGold, castsShadow = false }, new Rotator { rotateSpeed = new(0, 540, 0) }],
        }],
    });

    private const float Seconds = 0.5f, Height = 1.3f, Reach = 1.1f;

    /// <summary>
    /// Made once per object, so a reused coin needs no new delegate for each flight.
    /// </summary>
    private readonly Action arrive;
    private float time;
    private bool hasArrived;
    private bool isFlying;
    private Vector3 from;
    private float aside;

    public TossedCoin() => arrive = Arrive;

    public void Kill() => Arrive();

    protected override void OnActivate()
    {
        (time, hasArrived, isFlying) = (0, false, false);
        from = Owner.WorldPosition + new Vector3(0, 0.8f, -0.2f);
        aside = Rng.Looks.Between(-Reach, Reach);
    }

    protected override void OnUpdate(in FrameTime frame)
    {
        if (isFlying) return;
        time += frame.Delta;
        var share = time / Seconds;
        // Rises ever more slowly: 0.975 m at half the time, 1.3 m at the end.
        Owner.WorldPosition = from + new Vector3(aside * share, Height * share * (2 - share), 0);
        if (share < 1) return;
        // From here on OnUpdate leaves the position to the flight.
        isFlying = true;
        if (GameElementSplineMove.Instance is { } flights && flights.CanFlying())
            flights.OnCollectItem(Owner, arrive, GameGUIInstance.Instance?.goldTarget, ignoreMaxCount: false);
        else Arrive();
    }

    private void Arrive()
    {
        // Kill and the end of the flight can both come here; only the first pays.
        if (hasArrived) return;
        hasArrived = true;
        if (GameData.Instance is { } run) run.GoldNumber += GameData.CalculateFloatGold(1);
        GameElementController.Instance?.pool.SetFreeObject(Owner);
    }
}
