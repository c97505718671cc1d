using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Scenery;

/// <summary>Candle Bay on the evening of the Snow Lantern Festival: first snow, warm windows, everybody outside.</summary>
public sealed class SnowTown() : Landscape("IceWorld", 8, TownSights.All)
{
    private static readonly (string Low, string High)[] Walls =
        [("#8E4A6A", "#E08A78"), ("#4A5CA8", "#8FA8E8"), ("#3F7C8E", "#86CFCB"), ("#A8624E", "#F2B878"), ("#6A4E9A", "#B79AE6"), ("#9A5A4A", "#F2D0A8")];

    protected override Air Light { get; } = new()
    {
        SkyTop = Color.Hex("#1E2A5A"), Fog = Color.Hex("#A9A6E0"), FogNear = 32, FogFar = 108, Shadow = Color.Hex("#8A8ED0"),
        Light = Tallowen.Engine.Art.Light.Of("#6E6478", "#B4BCF0", "#C89AA0", "#FFD0A0", V(-0.44f, 0.85f, -0.30f)),
    };

    /// <summary>Slate and cobbles. Snow has little of their blue and stays white.</summary>
    protected override Vector3 Dyed => V(-0.5f, -0.5f, 1);

    /// <summary>Quarters rather than seasons: one under clay tiles, one under turquoise ones.</summary>
    protected override Vector3 DyeOf(Season season) => season switch
    {
        Season.Spring => V(0.85f, 0.2f, -0.85f), Season.Autumn => V(-0.5f, 0.3f, 0.2f), _ => default,
    };

    protected override (float, float)[] GroundLine =>
        [
            (-30, 0.2f), (-11.9f, 0.2f), (-4.9f, 0.18f), (-4.35f, 0.30f), (-4.0f, 0.16f), (-3.86f, 0), (0, 0.03f), (3.86f, 0), (4.0f, 0.16f),
            (4.35f, 0.30f), (4.9f, 0.18f), (11.9f, 0.2f), (30, 0.2f)];

    protected override void PaintSky(Brush b)
    {
        b.Box(0, 0, 1280, 330, 0, "#22306E", "#A9A6E0").Box(0, 329, 1280, 400, 0, "#A9A6E0");
        b.Glow(640, 350, 520, "#FFC9A880");
        var random = new Random(3);
        for (var i = 0; i < 70; i++)
            b.Oval(random.Next(1280), random.Next(200), 1 + random.NextSingle(), 1 + random.NextSingle(), i % 3 == 0 ? "#FFE9B8" : "#FFFFFFB0");
        b.Glow(726, 150, 150, "#FFF3C860").Oval(726, 150, 40, 40, "#FFF6DC").Oval(714, 142, 9, 9, "#F0DFC0").Oval(737, 164, 6, 6, "#F0DFC0");
        Cloud(b, 260, 150, 80, "#8C96DC", "#A4A8E4");
        Cloud(b, 880, 190, 60, "#9AA0E0", "#A9A6E0");
        Skyline(b, "#8D93D6", "#9A9DDC", "#FFD98C");
    }

    protected override void Skyline(Brush b, string far, string near, string lights)
    {
        var random = new Random(3);
        foreach (var (colour, tall) in new[] { (far, 46), (near, 26) })
            for (var x = -10; x < 1280; x += 31)
            {
                var t = tall * (0.4f + random.NextSingle());
                b.Box(x, 331 - t, 23, t + 60, 0, colour)
                    .Fill($"M{x - 5} {331 - t} Q{x + 6} {327 - t} {x + 12} {318 - t} Q{x + 17} {327 - t} {x + 28} {331 - t} Z", colour);
                if (random.Next(2) == 0) b.Box(x + 6, 338 - t, 3, 4, 0, lights).Box(x + 14, 338 - t, 3, 4, 0, lights);
            }
    }

    protected override void PaintTile(Brush b)
    {
        var random = new Random(5);
        b.Box(-12, 0, 24, 12, 0, "#5E689E");
        // cobbles in rows, swept by a thousand feet
        string[] stones = ["#7680B4", "#6E78AC", "#7E88BC", "#727CB2"];
        for (var row = 0; row < 24; row++)
            for (var i = 0; i < 17; i++)
                b.Box(-4.1f + (i * 0.5f) + (row % 2 * 0.25f) + 0.025f, (row * 0.5f) + 0.03f, 0.45f, 0.44f, 0.13f, stones[random.Next(4)]);
        foreach (var lane in new[] { -Lane, 0, Lane }) b.Box(lane - 0.82f, 0, 0.36f, 12, 0, "#A4ACDC38").Box(lane + 0.46f, 0, 0.36f, 12, 0, "#A4ACDC38");
        for (var i = 0; i < 4; i++)
            foreach (var x in new[] { -1.25f, 1.25f })
                b.Box(x - 0.08f, (i * 3) + 0.5f, 0.16f, 1.5f, 0.07f, "#E6ECFF").Box(x - 0.03f, (i * 3) + 0.6f, 0.05f, 1.2f, 0.02f, "#FFFFFF");
        // snow on both sides with a soft edge that repeats
        foreach (var (colour, x) in new[] { ("#8C98D0", 3.72f), ("#C4D0F4", 3.84f), ("#E4ECFF", 4.0f) })
            b.Fill(
                $"M-12 0 H{-x} q.16 .75 0 1.5 t0 1.5 t0 1.5 t0 1.5 t0 1.5 t0 1.5 t0 1.5 t0 1.5 H-12 Z M12 0 "
                    + $"H{x} q-.16 .75 0 1.5 t0 1.5 t0 1.5 t0 1.5 t0 1.5 t0 1.5 t0 1.5 t0 1.5 H12 Z",
                colour);
        Blots(b, random, 40, -11, -5.2f, 1.1f, "#F4F8FF", "#D0DAF6A0");
        Blots(b, random, 40, 5.2f, 11, 1.1f, "#F4F8FF", "#D0DAF6A0");
        for (var i = 0; i < 44; i++)
        {
            float x = (i % 2 == 0 ? 5.9f : -6.1f) + (i / 2 % 2 * 0.24f) + (i % 4 < 2 ? 0 : 0.5f), y = 0.2f + (i * 0.265f);
            b.Oval(x, y, 0.09f, 0.15f, "#A8B6E4");
        }
    }

    public override Sculpt New() => new() { Sheet = Paint.Sheet, Reach = 0.8f, Occluded = new(0.42f, 0.36f, 0.56f) };

    protected override void Build(Sculpt all, int variant, Random random)
    {
        var colour = random.Next(6);
        foreach (var side in new[] { -1, 1 })
        {
            // the landmark takes a house's place on one side
            var gap = variant % 2 == 0 ? side > 0 : side < 0;
            var shownAt = float.MaxValue;
            for (float z = 0.3f; z < Length - 4;)
            {
                var wide = MathF.Min(6.6f + random.Next(3), Length - z - 0.2f);
                if (gap && z > 24)
                {
                    gap = false;
                    var room = HasSight(variant) ? 15.6f : 11.2f;
                    shownAt = z + (room / 2) - 0.1f;
                    Show(all, variant, random, V(side * 7.9f, 0.18f, shownAt), side < 0 ? 90 : -90);
                    z += room;
                    continue;
                }

                all.AddAt(House(random, wide, 1 + random.Next(2), Walls[colour++ % 6]), V(side * 7.5f, 0.18f, z + (wide / 2)), side < 0 ? 90 : -90);
                z += wide + 0.3f;
            }

            for (var i = 0; i < 5; i++)
            {
                var z = 4 + (i * 12) + (side > 0 ? 5 : 0);

                // Nothing hides what an episode is about.
                if (HasSight(variant) && z - shownAt is > -18 and < 8) continue;
                all.AddAt(Lamp(), V(side * 4.85f, 0.2f, z), side < 0 ? 90 : -90);
                switch ((i + variant + (side > 0 ? 2 : 0)) % 5)
                {
                    case 0: all.AddAt(Snowman(), V(side * 5.5f, 0.2f, z + 4), side < 0 ? 130 : -130); break;
                    case 1 or 3: all.AddAt(SnowTree(random), V(side * 5.5f, 0.2f, z + 5)); break;
                    case 2: all.AddAt(Stall(random), V(side * 6.1f, 0.2f, z + 5), side < 0 ? 90 : -90); break;
                    default: all.Add(Heap(1.1f).Move(side * 5.2f, 0.2f, z + 4.5f), Heap(0.7f).Move(side * 5.3f, 0.2f, z + 5.6f)); break;
                }
            }
        }

        for (var i = 0; i < 4; i++)
        {
            var z = 7 + (i * 15f);
            if (i == 1 && Crown(all, variant, 7.9f, z, title => Arch(all, z, Paint.Titles[title], isOpen: true))) continue;
            if (variant is 1 or 5 && i == 2) Arch(all, z, variant == 1 ? Paint.Festival : Paint.Harbour);
            else if (variant == 3 && i == 1) Dragon(all, z);
            else Hang(
                all, V(-6.8f, 9.2f, z), V(6.8f, 9.2f, z + (i % 2)), 0.6f, 6,
                k => Lantern(k % 3 == 0 ? 1.25f : 0.95f, (k + i) % 2 == 0 ? "#FF8A2E" : "#F2402E", (k + i) % 2 == 0 ? "#FFD25E" : "#FF8A5C"));
        }
    }

    /// <summary>A round paper lantern hanging below its place.</summary>
    public static Shape[] Lantern(float size, string low, string high) =>
    [
        Lathe(11, (0.02f, -0.24f), (0.17f, -0.23f), (0.30f, -0.09f), (0.30f, 0.09f), (0.15f, 0.24f)).Scale(size, size, size).Sharp(80)
            .Move(0, -0.36f * size, 0).Colour(low, high).Glow(0.75f),
        Block(0.05f * size, 0.26f * size, 0.05f * size).Move(0, -0.72f * size, 0).Colour("#FFC23D"),
    ];

    /// <summary>Timber house with a curved tiled roof under snow, front towards +z, standing on y = 0 behind z = 0.</summary>
    public static Sculpt House(Random random, float wide, int floors, (string Low, string High) wall)
    {
        const float floor = 2.6f, ground = 3.0f, deep = 5;
        var tall = ground + (floors * floor);
        var s = new Sculpt();
        s.Add(Block(wide, tall, deep, 0.12f).Move(0, tall / 2, -deep / 2).Colour(wall.Low, wall.High));
        // timber frame and floors
        foreach (var x in new[] { -0.5f, 0.5f }) s.Add(Block(0.22f, tall, 0.16f).Move(x * (wide - 0.3f), tall / 2, 0.04f).Colour("#5A2E3E", "#8E4A46"));
        for (var f = 0; f < floors; f++) s.Add(Block(wide + 0.1f, 0.20f, 0.2f).Move(0, ground + (f * floor), 0.05f).Colour("#6A3644", "#A8624E"));
        var window = Paint.Windows[random.Next(Paint.Windows.Length)];
        var bays = Math.Max(2, (int)(wide / 2.1f));
        for (var f = 0; f < floors; f++)
        {
            var y = ground + (f * floor) + 0.45f;
            for (var i = 0; i < bays; i++) s.Add(Panel(1.4f, 1.75f, window).Move((i - ((bays - 1) / 2f)) * wide / bays, y, 0.02f).Glow(0.5f));
            foreach (var e in new[] { -1, 1 }) s.Add(Panel(1.4f, 1.75f, window).Turn(0, 90 * e).Move(e * ((wide / 2) + 0.015f), y, -1.4f).Glow(0.5f));
        }

        // shop: lit front, board, snow-covered eaves with lanterns
        s.Add(Panel(wide * 0.86f, 2.45f, Paint.Shops[random.Next(Paint.Shops.Length)]).Move(0, 0, 0.03f).Glow(0.45f));
        s.Add(
            Roof(wide + 0.3f, 1.5f, 0.42f, 0.16f).Map(p => p with { Y = p.Y - (0.30f * (p.Z + 0.75f)) }).Move(0, 2.95f, 0.62f)
                .Colour("#3A4A8E", "#6A7CC0").Project(Tiles(0.9f)),
            Roof(wide + 0.1f, 1.2f, 0.40f, 0.14f, under: false).Map(p => p with { Y = p.Y - (0.30f * (p.Z + 0.6f)) }).Move(0, 3.05f, 0.56f)
                .Colour("#C4D2F6", "#FFFFFF"));
        s.Add(
            Block(2.6f, 0.86f, 0.14f).Move(0, 3.72f, 0.16f).Colour("#6A2E3E"),
            Panel(2.5f, 0.78f, Paint.Boards[random.Next(Paint.Boards.Length)]).Move(0, 3.33f, 0.24f));
        foreach (var x in new[] { -0.42f, 0.42f })
            foreach (var part in Lantern(0.9f, "#FF8A2E", "#FFD25E")) s.Add(part.Move(x * wide, 2.62f, 1.2f));
        // main roof, snow on it, and a chimney now and then
        s.Add(Roof(wide + 1.1f, deep + 1.7f, 1.35f, 0.45f).Move(0, tall - 0.12f, -deep / 2).Colour("#33427E", "#6678BE").Project(Tiles(1.2f)),
            Roof(wide + 0.5f, deep + 1.0f, 1.42f, 0.40f, under: false).Move(0, tall + 0.02f, -deep / 2).Colour("#B8C8F4", "#FFFFFF"),
            Block(wide * 0.7f, 0.26f, 0.34f).Move(0, tall + 1.36f, -deep / 2).Colour("#D4E0FF", "#FFFFFF"));
        if (random.Next(2) == 0)
            s.Add(
                Block(0.7f, 1.5f, 0.7f, 0.06f).Move(wide * 0.25f, tall + 1.0f, -1.6f).Colour("#7A4A5E", "#B8746A"),
                Ball(0.46f, 0.2f, 0.46f, 3, 3).Move(wide * 0.25f, tall + 1.8f, -1.6f).Colour("#D4E0FF", "#FFFFFF"));
        return s;
    }

    /// <summary>Curved roof whose corners turn up.</summary>
    private static Shape Roof(float wide, float deep, float tall, float corner, bool under = true) => Relief(wide, deep, 4, deep > 2 ? 4 : 2, (x, z) =>
        (tall * MathF.Pow(1 - MathF.Abs(z), 1.35f)) + (corner * MathF.Pow(MathF.Abs(x), 4) * (0.35f + (0.65f * MathF.Abs(z)))), under);

    private static Func<Vector3, Vector3,
    Vector2> Tiles(float size) => (p, n) => n.Y < 0 ? default : Paint.RoofTiles.At(Wave(p.X / size / 4), Wave(p.Z / size / 4));

    /// <summary>Back and forth within a cell, so that it can go on.</summary>
    private static float Wave(float x) => MathF.Abs((((x % 2) + 2) % 2) - 1);

    public static Sculpt Lamp()
    {
        var s = new Sculpt().Add(
            Lathe(7, (0.20f, 0), (0.18f, 0.22f), (0.07f, 0.32f), (0.055f, 3.6f)).Colour("#4A2E4E", "#A8624E"),
            Tube([V(0, 3.5f, 0), V(0, 3.9f, 0.1f), V(0, 3.9f, 0.62f)], _ => new(0.045f), 5, 4).Colour("#A8624E"),
            Ball(0.16f, 0.08f, 0.2f, 2.4f, 3).Move(0, 3.98f, 0.15f).Colour("#E4ECFF"));
        foreach (var part in Lantern(1.15f, "#FFA23E", "#FFF0A0")) s.Add(part.Move(0, 3.88f, 0.62f));
        return s;
    }

    public static Shape Heap(float size) => Ball(size, size * 0.42f, size * 0.8f, 2.2f, 4).Colour("#A8B8EC", "#FFFFFF");

    public static Sculpt Snowman() => new Sculpt().Add(
        Ball(0.55f, 0.50f, 0.55f, 2.1f, 5).Move(0, 0.42f, 0).Colour("#B4C4F4", "#FFFFFF"),
        Ball(0.40f, 0.37f, 0.40f, 2.1f, 5).Move(0, 1.12f, 0).Colour("#C4D2F8", "#FFFFFF"),
        Lathe(7, (0.06f, 0), (0.01f, 0.34f)).Turn(90).Move(0, 1.14f, 0.36f).Colour("#FF8A2E"),
        Ball(0.05f, 3).Move(0.14f, 1.26f, 0.36f).Colour("#2A1A38"), Ball(0.05f, 3).Move(-0.14f, 1.26f, 0.36f).Colour("#2A1A38"),
        Lathe(9, (0.30f, 0.88f), (0.36f, 0.92f), (0.32f, 1.0f)).Colour("#E8364F"),
        Lathe(9, (0.34f, 1.42f), (0.34f, 1.47f), (0.22f, 1.48f), (0.20f, 1.74f), (0.02f, 1.76f)).Colour("#6A3644", "#A8624E").Sharp(40));

    public static Sculpt SnowTree(Random random)
    {
        var s = new Sculpt().Add(Lathe(7, (0.15f, 0), (0.11f, 1.2f)).Colour("#6A4450"));
        var tall = 3.4f + random.NextSingle();
        for (var i = 0; i < 3; i++)
        {
            float y = tall * (0.22f + (0.24f * i)), w = tall * (0.27f - (0.06f * i)), h = tall * 0.36f;
            s.Add(
                Lathe(10, (w * 0.3f, y + (h * 0.08f)), (w, y), (w * 0.93f, y + (h * 0.10f)), (w * 0.45f, y + (h * 0.55f)), (0.02f, y + h))
                    .Colour("#2A6A8A", "#7FC0C8").Sharp(60),
                Lathe(10, (w * 0.80f, y + (h * 0.26f)), (w * 0.48f, y + (h * 0.56f)), (0.02f, y + (h * 1.04f))).Colour("#C4D2F8", "#FFFFFF"));
        }

        for (var i = 0; i < 6; i++)
            s.Add(Block(0.13f, 0.13f, 0.13f).Turn(45, 45).Move(0, tall * (0.27f + (0.11f * i)), tall * (0.255f - (0.038f * i))).Turn(0, i * 130)
                .Colour(i % 2 == 0 ? "#FFE45C" : "#FF7A5C").Glow());
        return s;
    }

    public static Sculpt Stall(Random random)
    {
        string[] stripe = ["#E8364F", "#2FA8D8", "#F79A2E", "#8A55EE"];
        var paint = stripe[random.Next(4)];
        var s = new Sculpt().Add(
            Block(2.4f, 0.95f, 0.9f, 0.05f).Move(0, 0.48f, 0).Colour("#7A4048", "#C98C5A"),
            Block(2.6f, 0.1f, 1.1f).Move(0, 1.0f, 0).Colour("#FFD98C"),
            Block(2.8f, 0.08f, 1.5f).Turn(20).Move(0, 2.42f, 0.2f).Colour(paint).Project((p, _) => Paint.Awning.At((p.X / 2.8f) + 0.5f, 0.5f)),
            Ball(1.3f, 0.14f, 0.5f, 3, 3).Turn(20).Move(0, 2.58f, -0.1f).Colour("#D4E0FF", "#FFFFFF"));
        foreach (var x in new[] { -1.2f, 1.2f })
            s.Add(
                Block(0.09f, 2.4f, 0.09f).Move(x, 1.2f, -0.4f).Colour("#7A4048"), Block(0.09f, 2.1f, 0.09f).Move(x, 1.05f, 0.45f).Colour("#7A4048"));
        for (var i = 0; i < 5; i++)
            s.Add(Ball(0.19f, 0.17f, 0.19f, 2.2f, 3).Move((i - 2) * 0.46f, 1.2f, 0.1f)
                .Colour(i % 2 == 0 ? "#FF6A4E" : "#FFE0A8", i % 2 == 0 ? "#FFB06A" : "#FFFFFF"));
        foreach (var part in Lantern(0.8f, "#FF8A2E", "#FFE27A")) s.Add(part.Move(0, 2.2f, 0.7f));
        return s;
    }

    /// <summary>Painted gate over the whole street.</summary>
    /// <param name="isOpen">Without a roof: something stands on it.</param>
    private static void Arch(Sculpt all, float z, Cell board, bool isOpen = false)
    {
        foreach (var side in new[] { -1, 1 })
            all.Add(
                Block(0.6f, 7.0f, 0.6f, 0.08f).Move(side * 4.95f, 3.5f, z).Colour("#A8263C", "#E8503E"),
                Block(0.95f, 0.6f, 0.95f, 0.1f).Move(side * 4.95f, 0.45f, z).Colour("#8A90B8", "#D8E0F8"),
                Roof(2.6f, 1.8f, 0.5f, 0.25f).Move(side * 5.6f, 6.1f, z).Colour("#2F6A7E", "#5AB4A8").Project(Tiles(0.8f)),
                Roof(2.2f, 1.3f, 0.55f, 0.22f, under: false).Move(side * 5.6f, 6.2f, z).Colour("#C4D2F6", "#FFFFFF"));
        all.Add(
            Block(10.6f, 0.44f, 0.46f, 0.06f).Move(0, 6.5f, z).Colour("#2F6A7E", "#4FC0A0"),
            Block(10.6f, 0.40f, 0.46f, 0.06f).Move(0, 7.7f, z).Colour("#A8263C", "#E8503E"),
            Block(5.0f, 1.0f, 0.30f, 0.05f).Move(0, 7.1f, z).Colour("#FFC23D"), Panel(4.8f, 0.9f, board).Turn(0, 180).Move(0, 6.65f, z - 0.17f),
            Panel(4.8f, 0.9f, board).Move(0, 6.65f, z + 0.17f));
        if (isOpen)
            all.Add(Block(7.7f, 1.7f, 0.3f, 0.05f).Move(0, 7.1f, z - 0.3f).Colour("#FFC23D"), Panel(7.4f, 1.4f, board).Turn(0, 180).Move(0, 6.4f, z - 0.47f));
        else all.Add(
            Roof(7.6f, 2.2f, 0.9f, 0.5f).Move(0, 7.95f, z).Colour("#2F6A7E", "#5AB4A8").Project(Tiles(0.9f)),
            Roof(7.0f, 1.6f, 0.95f, 0.45f, under: false).Move(0, 8.05f, z).Colour("#C4D2F6", "#FFFFFF"));

        // Beside the road: who is thrown up by an awning passes right below the beam, and the camera with him.
        foreach (var x in new[] { -6.3f, -5.6f, 5.6f, 6.3f })
            foreach (var part in Lantern(1.2f, "#F2402E", "#FF9A5C")) all.Add(part.Move(x, MathF.Abs(x) > 6 ? 6 : 5.7f, z - 0.5f));
    }

    /// <summary>A paper dragon, lit from inside, winds above the street.</summary>
    private static void Dragon(Sculpt all, float z)
    {
        Vector3[] way = [
            V(-1.5f, 8.6f, z + 17), V(1.9f, 7.5f, z + 13.5f), V(-1.9f, 8.3f, z + 10), V(1.9f, 7.4f, z + 6.5f), V(-1.5f, 8.1f, z + 3),
            V(0, 7.4f, z - 0.5f)];
        all.Add(Tube(way, t => new(0.20f + (0.42f * Smooth(0, 0.5f, t))), 10, 26).Colour("#F2602E", "#FFD25E").Glow(0.45f));
        for (var i = 1; i < 14; i++)
        {
            var p = Along(way, i / 14f);
            all.Add(Puff(0.06f, 0.3f, [new(-0.26f, 0), new(0.26f, 0), new(0, 0.55f)]).Turn(0, 90)
                .Move(p + V(0, 0.25f + (0.35f * Smooth(0, 0.5f, i / 14f)), 0)).Colour("#C8223C"));
        }

        var head = way[^1];
        all.Add(
            Ball(0.75f, 0.62f, 0.85f, 2.6f, 6).Move(head).Colour("#F2602E", "#FFD25E").Glow(0.4f),
            Ball(0.6f, 0.28f, 0.6f, 2.8f, 5).Move(head + V(0, -0.12f, -0.75f)).Colour("#FF9A4E", "#FFE9A0").Glow(0.4f));
        foreach (var x in new[] { -1, 1 })
            all.Add(
                Ball(0.2f, 4).Move(head + V(x * 0.42f, 0.42f, -0.5f)).Colour("#FFFFFF").Glow(),
                Ball(0.1f, 3).Move(head + V(x * 0.44f, 0.42f, -0.66f)).Colour("#2A1A38"),
                Tube(
                    [head + V(x * 0.3f, 0.5f, 0), head + V(x * 0.6f, 1.0f, 0.3f), head + V(x * 0.7f, 1.3f, 0.9f)], t => new(0.12f * (1.1f - t)), 6, 4)
                    .Colour("#FFF0C0"),
                Tube(
                    [head + V(x * 0.3f, -0.1f, -1.2f), head + V(x * 0.9f, -0.2f, -1.5f), head + V(x * 1.3f, 0.1f, -1.0f)],
                    t => new(0.05f * (1.1f - t)), 5, 4).Colour("#C8223C"));
        all.Add(
            Limb(head + V(0, 0.6f, 0.4f), head + V(0, 3, 0.4f), 0.02f, 0.02f, 4, 1).Colour("#5A3B5E"),
            Limb(way[2] + V(0, 0.5f, 0), way[2] + V(0, 3, 0), 0.02f, 0.02f, 4, 1).Colour("#5A3B5E"));
    }

    /// <summary>Something of its own for each piece, 11 m wide, front towards +z.</summary>
    protected override Sculpt Landmark(int variant, Random random)
    {
        switch (variant)
        {
            case 2: return Teahouse(random);
            case 4: return Tower();
            case 6: return Rink(random);
            case 8: return Kettle();
            case 7: return Ship();
            default: return Square(random);
        }
    }

    /// <summary>The Lampflower Teahouse itself.</summary>
    public static Sculpt Teahouse(Random random)
    {
        var s = new Sculpt().AddAt(House(random, 10.4f, 2, ("#7A2E4A", "#E8745A")), default);
        s.Add(Box(5.4f, 1.5f, 0.24f, 0.08f).Move(0, 6.1f, 0.5f).Colour("#8E2E3C", "#D9563C"), Panel(5.1f, 1.3f, Paint.Teahouse).Move(0, 5.45f, 0.63f));
        for (var i = 0; i < 9; i++)
            s.Add(Tuft(0.42f, 0.14f, V(0, 0, 0), V(0, 0.55f, 0.25f), V(0, 0.95f, 0.7f)).Turn(0, i * 40).Move(0, 10.3f, -1.6f)
                .Colour("#FF7A3E", "#FFE27A").Glow(0.6f));
        return s.Add(
            Ball(0.55f, 5).Move(0, 10.7f, -1.6f).Colour("#FFF3A8").Glow(),
            Lathe(8, (0.5f, 9.0f), (0.3f, 9.8f), (0.7f, 10.2f)).Move(0, 0, -1.6f).Colour("#8E4A46"));
    }

    public static Sculpt Tower()
    {
        var s = new Sculpt().Add(
            Block(5.4f, 6, 5.4f, 0.2f).Move(0, 3, -3.4f).Colour("#6A708E", "#B4BCD8").Cover(Paint.Bricks, 5.6f), Heap(2).Move(-4, 0, -1.6f),
            Heap(1.5f).Move(4, 0, -2));
        for (var i = 0; i < 2; i++)
        {
            float y = 6 + (i * 3.2f), w = 4.6f - (i * 1.1f);
            s.Add(
                Block(w, 3, w, 0.1f).Move(0, y + 1.4f, -3.4f).Colour("#A8263C", "#E8604A"),
                Panel(w * 0.7f, 2, Paint.Windows[0]).Move(0, y + 0.4f, -3.38f + (w / 2)),
                Roof(w + 2.2f, w + 2.2f, 1.1f, 0.6f).Move(0, y + 2.7f, -3.4f).Colour("#2F5A7E", "#5A9AC0").Project(Tiles(1)),
                Roof(w + 1.5f, w + 1.5f, 1.2f, 0.55f, under: false).Move(0, y + 2.8f, -3.4f).Colour("#C4D2F6", "#FFFFFF"));
        }

        // the big drum that gives the beat
        return s.Add(
            Lathe(16, (0.02f, -0.9f), (1.15f, -0.9f), (1.45f, 0), (1.15f, 0.9f), (0.02f, 0.9f)).Turn(90).Move(0, 3.6f, -0.1f)
                .Colour("#C8223C", "#FF6A4E").Sharp(45),
            Lathe(16, (0.02f, 0), (1.08f, 0)).Turn(90).Move(0, 3.6f, 0.83f).Colour("#FFF3DC"));
    }

    public static Sculpt Rink(Random random)
    {
        var s = new Sculpt().Add(Ball(4.9f, 0.10f, 2.8f, 2.6f, 6).Move(0, 0.02f, -2.9f).Colour("#9FD4F4", "#D8F4FF"));
        for (var i = 0; i < 3; i++) s.AddAt(Snowman(), V(-2.6f + (i * 2.4f), 0.08f, -2.4f - (i % 2 * 1.6f)), 30 - (i * 40), 0.9f);
        for (var i = 0; i < 5; i++) s.AddAt(SnowTree(random), V(-4.8f + (i * 2.4f), 0, -6.4f), 0, 1.3f);
        return s;
    }

    /// <summary>A copper kettle as high as a house pours light.</summary>
    public static Sculpt Kettle() => new Sculpt().Add(
        Lathe(18, (0.4f, 0.4f), (2.3f, 0.6f), (2.9f, 2.0f), (2.5f, 3.6f), (1.3f, 4.5f), (1.2f, 4.7f)).Move(0, 0, -3.2f).Colour("#A84A2E", "#FFB878"),
        Lathe(14, (1.4f, 4.6f), (1.4f, 4.8f), (0.3f, 5.4f), (0.3f, 5.7f), (0.05f, 5.9f)).Move(0, 0, -3.2f).Colour("#C8743C", "#FFE0A8"),
        Tube([V(2.2f, 1.8f, -3.2f), V(3.8f, 2.6f, -2.8f), V(4.3f, 4.3f, -2.6f)], t => new(0.62f - (0.34f * t)), 10, 7).Colour("#B8562E", "#FFC08A"),
        Tube([V(-1.6f, 4.2f, -3.2f), V(-2.6f, 6.3f, -3.2f), V(0, 7.3f, -3.2f), V(2.6f, 6.3f, -3.2f), V(1.6f, 4.2f, -3.2f)], _ => new(0.2f), 8, 14)
            .Colour("#6A2E3E", "#A8624E"),
        Ball(1.0f, 0.8f, 1.0f, 2.1f, 5).Move(4.5f, 5.4f, -2.6f).Colour("#FFE9C0", "#FFFFFF").Glow(0.5f),
        Ball(0.7f, 0.6f, 0.7f, 2.1f, 4).Move(5.0f, 6.6f, -2.7f).Colour("#FFF3DC", "#FFFFFF").Glow(0.5f),
        Block(6.4f, 0.5f, 5.4f, 0.15f).Move(0, 0.25f, -3.2f).Colour("#8A90B8", "#E4ECFF"));

    /// <summary>A sleepy junk, drawn up on the quay for the winter.</summary>
    public static Sculpt Ship()
    {
        var s = new Sculpt().Add(
            Ball(4.8f, 2.2f, 2.0f, 2.6f, 7)
                .Map(p => p.Y > 0 ? p with { Y = 0.2f + (0.07f * p.X * p.X) } : p * V(1 + (p.Y * 0.12f), 1, 1 + (p.Y * 0.2f))).Move(0, 2.1f, -3)
                .Colour("#6A2E3E", "#C8743C"),
            Limb(V(0, 2, -3), V(0, 9, -3), 0.16f, 0.08f, 7, 1).Colour("#8E4A46"));
        for (var i = 0; i < 5; i++)
            s.Add(Block(3.8f - (i * 0.45f), 0.95f, 0.08f).Turn(0, 14).Move(0.3f, 4.2f + (i * 1.0f), -2.8f)
                .Colour(i % 2 == 0 ? "#C8324E" : "#E8604A", i % 2 == 0 ? "#FF7A5C" : "#FF9A78"));
        return s.Add(Heap(1.4f).Move(-3.2f, 2.7f, -3), Heap(1.2f).Move(3.2f, 2.8f, -3), Heap(2.2f).Move(-3, 0, -1.8f), Heap(2.0f).Move(3, 0, -1.9f));
    }

    public static Sculpt Square(Random random)
    {
        var s = new Sculpt().AddAt(Stall(random), V(-3.4f, 0, -1.4f), 20).AddAt(Stall(random), V(0, 0, -3.4f)).AddAt(Stall(random), V(3.4f, 0, -1.4f), -20);
        for (var i = 0; i < 4; i++) s.AddAt(SnowTree(random), V(-4.5f + (i * 3), 0, -6.2f), 0, 1.35f);
        return s;
    }

    /// <summary>All painted things of the town on one sheet.</summary>
    public static class Paint
    {
        public static readonly Sheet Sheet = new(2048, 960);

        public static readonly Cell[] Windows = [.. new[]
        {
            ("#6A2E3E", "#FFE9A0", "#FF9A4E"), ("#3A3464", "#FFF3C0", "#FFB45E"),
            ("#7A3A34", "#FFDF8C", "#FF8A3E"),
        }.Select(w => Sheet.Paint(160, 200, b => Window(b, w.Item1, w.Item2, w.Item3)))];

        public static readonly Cell[] Shops = [.. new[]
        {
            ("#5A2E44", "#FFD98C"), ("#2E4A72", "#FFE9B8"), ("#6A3A2E", "#FFC878"),
        }.Select((w, i) => Sheet.Paint(448, 224, b => Shop(b, w.Item1, w.Item2, i)))];

        public static readonly Cell[] Boards = [.. new[]
        {
            ("面馆", "#C8323C"), ("灯铺", "#D9742E"), ("书坊", "#2F5FA8"), ("糖画", "#B8447A"), ("药铺", "#2F8A6A"),
            ("布庄", "#7A4FC0"), ("包子", "#C85A2E"), ("钟表", "#3A6A8E"),
        }.Select(w => Sheet.Paint(320, 100, b => Board(b, w.Item1, w.Item2)))];

        public static readonly Cell Festival = Sheet.Paint(640, 120, b => b.Box(0, 0, 640, 120, 10, "#1E2A5A").Text("雪 灯 节", 320, 92, 92, "#FFD98C"));

        public static readonly Cell Harbour = Sheet.Paint(640, 120, b => b.Box(0, 0, 640, 120, 10, "#8E1F34").Text("烛 湾 镇", 320, 92, 92, "#FFE9B8"));

        public static readonly Cell Teahouse = Sheet.Paint(
            640, 164, b => b.Box(0, 0, 640, 164, 16, "#FFE9B8", "#FFC878").Text("灯花茶馆", 320, 124, 124, "#8E1F34"));

        public static readonly Cell Awning = Sheet.Paint(256, 32, b =>
        {
            for (var i = 0; i < 8; i++) b.Box((i * 32) + 16, 0, 16, 32, 0, "#FFFFFF");
        });

        public static readonly Cell RoofTiles = Sheet.Paint(256, 256, b =>
        {
            for (var i = 0; i < 9; i++) b.Box((i * 32) - 6, 0, 12, 256, 0, "#1E285A60").Box((i * 32) + 6, 0, 7, 256, 0, "#B4C4FF38");
            for (var i = 0; i < 8; i++) b.Box(0, i * 32, 256, 5, 0, "#1E285A48");
        });

        public static readonly Cell Bricks = Sheet.Paint(256, 256, b =>
        {
            for (var row = 0; row < 10; row++)
                for (var i = -1; i < 5; i++)
                    b.Box((i * 58) + (row % 2 * 29) + 3, (row * 26) + 3, 52, 20, 4, ((row * 7) + i) % 3 == 0 ? "#FFFFFF30" : "#3A3A6A24");
        });

        /// <summary>Of the episodes that play here.</summary>
        public static readonly Cell[] Titles = [.. TownSights.All.Select(static sight => Sheet.Paint(330, 62, b => sight.PaintTitle(b, "#8E1F34", "#FFE9B8")))];

        /// <summary>Paper window, lit from inside, with a lattice.</summary>
        private static void Window(Brush b, string frame, string light, string low)
        {
            b.Glow(80, 96, 108, low + "50", 0.3f).Box(16, 14, 128, 166, 8, frame).Box(26, 24, 108, 146, 4, light, low);
            for (var i = 1; i < 4; i++) b.Box(26 + (i * 27) - 2.5f, 24, 5, 146, 0, frame).Box(26, 24 + (i * 36.5f) - 2.5f, 108, 5, 0, frame);
            b.Box(76, 24, 8, 146, 0, frame).Box(8, 178, 144, 14, 5, "#F4F8FF", "#C4D2F6");
        }

        /// <summary>Open shop front with shelves and a door.</summary>
        private static void Shop(Brush b, string frame, string light, int seed)
        {
            var random = new Random(seed + 4);
            string[] goods = ["#E8503E", "#FFC531", "#3CA9A0", "#6F7CE0", "#FF9CB0", "#FFF3DC"];
            b.Box(0, 0, 448, 224, 8, frame).Box(14, 14, 270, 166, 4, light, "#FF9A4E").Box(300, 14, 132, 210, 4, "#FFF0B8", "#FFA85E");
            for (var i = 0; i < 14; i++)
            {
                float h = 26 + random.Next(26), y = i < 7 ? 88 : 162;
                b.Box(24 + (i % 7 * 37), y - h, 26, h, 8, goods[random.Next(6)]).Box(14, y, 270, 8, 0, frame);
            }

            b.Box(362, 14, 8, 210, 0, frame).Box(300, 92, 132, 6, 0, frame).Oval(354, 132, 5, 8, "#FFE08A").Oval(378, 132, 5, 8, "#FFE08A")
                .Box(0, 180, 290, 44, 4, "#00000030");
        }

        private static void Board(Brush b, string text, string back) =>
            b.Box(0, 0, 320, 100, 12, "#FFD98C", "#D9964E").Box(8, 8, 304, 84, 8, back).Text(text, 160, 76, 74, "#FFF6DC");
    }
}
