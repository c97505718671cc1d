using Tallowen.Engine.Art;

namespace Tallowen.Run.Track.Obstacles;

/// <summary>What flies apart: broken crates, and coins that were earned at one blow.</summary>
public static class Wrecks
{
    /// <summary>Boards that tumble over the road and shrink away.</summary>
    public static readonly Template Crate = Make(nameof(Crate), Art.Things.Obstacles.CrateShard, 6, new(0.5f, 0.9f), static () => new()
    {
        angleRandom = 50, linearSpeed = 6, linearSpeedRandom = 1.8f, rotationSpeed = 420,
        rotationSpeedRandom = 160, acceleration = new(0, -17, 0), duration = 0.75f,
        scaleCurve = new(new(0, 1), new(0.6f, 1), new(1, 0.05f)),
    });

    /// <summary>A handful of coins; then they are drawn to whoever has earned them.</summary>
    public static readonly Template Coins = Burst(nameof(Coins), 5);
    public static readonly Template ManyCoins = Burst(nameof(ManyCoins), 10);

    /// <summary>How many are ready when a run begins.</summary>
    public static readonly PreloadConfig[] All = [new(Crate, 3), new(Coins, 3), new(ManyCoins, 1)];

    private static Template Burst(string name, int pieces) => Make(name, Pickups.CoinGold, pieces, new(0.35f, 0.2f), static () => new()
    {
        angleRandom = 40, linearSpeed = 4.6f, linearSpeedRandom = 1, rotationSpeed = 540,
        acceleration = new(0, -11, 0), duration = 0.4f, enableMoveToPlayer = true,
        scaleCurve = new(new(0, 0.3f), new(0.3f, 0.7f), new(1, 0.55f)),
    });

    /// <summary>Its pieces begin in a ring.</summary>
    private static Template Make(
        string name, Model piece, int pieces, Vector2 ring, Func<WreckController> build) => new($"Wreck/{name}", () => new SceneObject(name)
    {
        Components = [build()],
        Children =
        [
            .. Enumerable.Range(0, pieces).Select(i => new SceneObject("Piece")
            {
                Position = new Vector3(MathF.Cos(i * MathF.Tau / pieces) * ring.X, ring.Y, MathF.Sin(i * MathF.Tau / pieces) * ring.X),
                Angles = new(0, i * 360f / pieces, 0),
                Components = [new ModelRenderer { model = piece, castsShadow = false }],
            }),
        ],
    });
}
