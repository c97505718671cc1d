using Tallowen.Engine.Art;

namespace Tallowen.Run.Trials;

/// <summary>Lays the street before the runner and takes up what lies behind him.</summary>
[Order(FrameOrder.Spawners)]
public sealed class LanesStreet : Component
{
    private const int Pieces = 3;
    private const float Length = Landscape.Length;
    private const float CoinReach = 0.9f;
    private const int CoinsInRow = 8;

    private static readonly string[] Barriers = ["Jump", "Slide", "Block"];

    private readonly Piece[] pieces = new Piece[Pieces];
    private int next;

    protected override void OnCreate()
    {
        var place = Places.All[Rng.Run.Next(0, Places.All.Length)];
        Air.Now = place.Air;
        if (PlaceMusic.Instance is { } music) music.style = place.Style;
        for (var i = 0; i < Pieces; i++)
        {
            pieces[i] = new Piece(Owner, place, i);
            pieces[i].Lay(next++);
        }
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (Scene.Find<LanesRunner>() is not { } runner) return;
        var at = runner.Owner.Position;
        foreach (var piece in pieces)
        {
            if (at.Z > piece.Root.Position.Z + Length + 8) piece.Lay(next++);
            piece.Meet(runner, at - piece.Root.Position, time);
        }
    }

    /// <summary>One piece of street with a row of coins and two barriers.</summary>
    private sealed class Piece
    {
        private readonly SceneObject[] coins = new SceneObject[CoinsInRow];
        private readonly SceneObject[] barriers = new SceneObject[Barriers.Length];
        private readonly ParticleEffect sparks;

        public Piece(SceneObject street, Landscape place, int number)
        {
            Root = new("Piece") { Components = [.. StraightRoad.Sight(place, number)] };
            for (var i = 0; i < CoinsInRow; i++) coins[i] = Add("Coin", Pickups.CoinGold);
            for (var i = 0; i < Barriers.Length; i++) barriers[i] = Add(Barriers[i], Model.Named($"{Barriers[i]}_{place.Style}")!);
            sparks = new ParticleEffect
            {
                duration = 0.1f, burst = 8, life = new(0.3f, 0.55f), speed = new(2, 5),
                size = new(0.16f, 0.3f), endSize = 0.2f, pull = new(0, -6, 0), spin = 200,
                startColor = Color.Hex("#FFF2A0"), endColor = Color.Hex("#FFC24200"),
                playOnActivate = false, adds = true, sprite = Sprite.Named(EffectPictures.Star.Name),
            };
            new SceneObject("Sparks") { Components = [sparks] }.SetParent(Root, keepWorldPose: false);
            Root.SetParent(street, keepWorldPose: false);
        }

        public SceneObject Root { get; }

        public void Lay(int number)
        {
            Root.Position = new Vector3(0, 0, number * Length);
            var row = Rng.Run.Next(-1, 2);
            for (var i = 0; i < CoinsInRow; i++)
            {
                coins[i].Active = number > 0;
                coins[i].Position = new Vector3(row * Landscape.Lane, 0.7f + (1.1f * MathF.Sin(i / 7f * MathF.PI)), 4 + (i * 1.7f));
            }

            var (first, second) = (Rng.Run.Next(0, Barriers.Length), Rng.Run.Next(0, Barriers.Length));
            for (var i = 0; i < Barriers.Length; i++)
            {
                barriers[i].Active = number > 0 && (i == first || i == second);
                barriers[i].Position = new Vector3(Rng.Run.Next(-1, 2) * Landscape.Lane, 0, i == first ? 26 : 46);
            }
        }

        public void Meet(LanesRunner runner, Vector3 at, in FrameTime time)
        {
            foreach (var coin in coins)
            {
                if (!coin.Active) continue;
                coin.Angles = new Vector3(0, ((float)time.Time * 200) + (coin.Position.Z * 14), 0);
                if (Vector3.Distance(coin.Position, at + new Vector3(0, 0.7f, 0.3f)) > CoinReach) continue;
                coin.Active = false;
                runner.Take(1);
                sparks.Owner.Position = coin.Position;
                sparks.Play();
            }

            for (var i = 0; i < barriers.Length; i++)
            {
                var barrier = barriers[i];
                if (!barrier.Active || MathF.Abs(barrier.Position.Z - at.Z) > 0.4f || MathF.Abs(barrier.Position.X - at.X) > 1.1f) continue;
                if (Barriers[i] == "Slide" ? runner.IsSliding : at.Y > 0.8f) continue;
                runner.Stumble();
            }
        }

        private SceneObject Add(string name, Model model)
        {
            var thing = new SceneObject(name) { Layer = Layers.Items, Components = [new ModelRenderer { model = model }] };
            thing.SetParent(Root, keepWorldPose: false);
            return thing;
        }
    }
}
