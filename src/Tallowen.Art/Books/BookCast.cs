using Tallowen.Engine.Art;

namespace Tallowen.Art.Books;

/// <summary>Sets up what pops out of the pages of a volume: its sights, its boss at the end of the road, and small things where there is room.</summary>
internal sealed class BookCast
{
    private static readonly Vector2 Boss = new(4.9f, 8.8f);

    private static readonly (string Low, string High)[] Walls =
    [
        ("#8E4A6A", "#E08A78"), ("#4A5CA8", "#8FA8E8"), ("#3F7C8E", "#86CFCB"), ("#A8624E", "#F2B878"), ("#6A4E9A", "#B79AE6"), ("#9A5A4A", "#F2D0A8"),
        ("#4A5CA8", "#8FA8E8"), ("#8E4A6A", "#E08A78"),
    ];

    private readonly List<BookThing> things = [];
    private readonly Landscape place;
    private readonly Random random;

    private BookCast(Landscape place, int volume) => (this.place, random) = (place, new Random(volume * 7));

    /// <param name="volume">From 1.</param>
    public static List<BookThing> Of(int volume)
    {
        var cast = new BookCast(Places.All[volume - 1], volume);
        switch (volume)
        {
            case 1: cast.SetUpTown(); break;
            case 2: cast.SetUpWoods(); break;
            default: cast.SetUpValley(); break;
        }

        return cast.things;
    }

    private void SetUpTown()
    {
        Put(SnowTown.Teahouse(random), -8.3f, 4.3f, 172, 0.20f);
        Put(SnowTown.Tower(), -2.9f, 4.0f, 190, 0.19f);
        Put(SnowTown.Kettle(), 3.5f, 3.9f, 180, 0.20f);
        Put(SnowTown.Ship(), 8.0f, 7.6f, 186, 0.30f);
        Put(SnowTown.Rink(random), -1.4f, 7.3f, 180, 0.17f);
        for (var i = 0; i < Walls.Length; i++) Put(SnowTown.House(random, 7, 1 + (i % 2), Walls[i]), -8.9f + (i * 1.45f), 11.25f, 180, 0.165f);
        Scatter(60, 150, 210, i => (i % 4 == 0 ? SnowTown.Snowman() : i % 4 == 1 ? SnowTown.Lamp() : SnowTown.SnowTree(random), 0.27f));
        PutBoss("Boss_Samurai", Moves.Guard, 1.3f);
    }

    private void SetUpWoods()
    {
        Put(CampWoods.Watchtower(), -8.6f, 4.3f, 172, 0.21f);
        Put(CampWoods.Pot(), -3.2f, 3.9f, 190, 0.22f);
        Put(CampWoods.Drum(), 3.4f, 3.9f, 180, 0.23f);
        Put(CampWoods.Statue(), 8.3f, 7.4f, 186, 0.26f);
        Put(CampWoods.Marsh(random), -1.4f, 7.2f, 180, 0.20f);
        Put(CampWoods.Catapult(), 7.0f, 10.6f, 200, 0.2f);
        for (var i = 0; i < 5; i++) Put(CampWoods.Camp(random, i), -7.8f + (i * 1.75f), 10.7f, 165 + (i * 8), 0.42f);
        Scatter(78, 0, 360, i => (i % 5) switch
        {
            0 => (CampWoods.Mushrooms(random), 0.5f),
            1 or 2 => (CampWoods.Fir(4.2f), 0.27f),
            _ when i % 2 == 0 => (Landscape.Tree(random, CampWoods.Paint.Leaves, 4.2f, "#1F8F5A", "#A6E05A"), 0.27f),
            _ => (Landscape.Tree(random, CampWoods.Paint.Leaves, 4.2f, "#D9742E", "#FFD76A"), 0.27f),
        });
        PutBoss("Boss_Barbarian", Moves.Guard, 1.3f);
    }

    private void SetUpValley()
    {
        Put(SnoringValley.Mill(), -8.5f, 4.2f, 172, 0.22f);
        Put(SnoringValley.Nose(), -2.8f, 3.9f, 190, 0.24f);
        Put(SnoringValley.Bed(), 3.4f, 3.9f, 180, 0.24f);
        Put(SnoringValley.Eye(), 8.2f, 7.5f, 186, 0.27f);
        Put(SnoringValley.Tail(), -1.6f, 7.1f, 180, 0.18f);
        Put(SnoringValley.Temple(random), 7.4f, 10.7f, 190, 0.2f);
        for (var i = 0; i < 6; i++) Put(SnoringValley.Mesa(random, 4, 5), -8.6f + (i * 1.75f), 11.0f, random.Next(90), 0.28f);
        Scatter(66, 0, 360, i => ((i % 5) switch
        {
            0 => SnoringValley.Chimes(),
            1 => SnoringValley.DryTree(random),
            2 => SnoringValley.Mesa(random, 2, 2.4f),
            _ => SnoringValley.Cactus(random),
        }, 0.34f));
        PutBoss("Boss_Water", Moves.TapIdle, 1.25f);
    }

    private static Matrix4x4 Pose(float x, float z, float yaw, float size, float sunk = 0) =>
        Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(yaw * Maths.ToRadians) * Matrix4x4.CreateTranslation(
            StoryRoad.OnPage(x, z) - new Vector3(0, sunk, 0));

    private void Put(Sculpt thing, float x, float z, float yaw, float size) =>
        things.Add(new(place.New().AddAt(thing, default).Bake(), Pose(x, z, yaw, size, 0.02f)));

    private void PutBoss(string name, Clip clip, float size)
    {
        var model = Model.Named(name)!.Make(1);
        var pose = new Pose(model.Rig!);
        pose.Mix(clip, 0);
        things.Add(new(model, Pose(Boss.X, Boss.Y, 196, size), pose.Solve()));
    }

    /// <summary>Fills free places until there are this many things.</summary>
    private void Scatter(int most, int fromYaw, int toYaw, Func<int, (Sculpt Thing, float Size)> make)
    {
        for (var i = 0; i < 700 && things.Count < most; i++)
        {
            var at = new Vector2((random.NextSingle() - 0.5f) * StoryRoad.Half * 2, random.NextSingle() * StoryRoad.Deep);
            if (!IsFree(at)) continue;
            var (thing, size) = make(i);
            Put(thing, at.X, at.Y, random.Next(fromYaw, toYaw), size);
        }
    }

    private bool IsFree(Vector2 at)
    {
        const float Room = 1.25f;
        if (MathF.Abs(at.X) < 0.5f || MathF.Abs(at.X) > StoryRoad.Half - 0.7f || at.Y < 0.8f || at.Y > StoryRoad.Deep - 0.7f) return false;
        if (StoryRoad.DistanceTo(at) < Room || Vector2.Distance(Boss, at) < 1.9f) return false;
        if (things.Exists(thing => Vector2.Distance(thing.Place, at) < Room * 0.75f)) return false;

        // Nothing may stand before the button of an episode, nor look out behind it.
        var foot = StoryRoad.OnPicture(StoryRoad.OnPage(at.X, at.Y));
        return !Array.Exists(StoryRoad.Places, place =>
        {
            var way = (foot - place) * new Vector2(StoryRoad.Width, StoryRoad.Height);
            return MathF.Abs(way.X) < 93 && way.Y is > -60 and < 138;
        });
    }
}
