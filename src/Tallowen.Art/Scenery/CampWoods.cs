using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Scenery;

/// <summary>Empty Camp Woods: an army left for lunch here years ago, and the forest has taken its seats.</summary>
public sealed class CampWoods() : Landscape("Forest", 8, WoodsSights.All)
{
    /// <summary>Firs change less with the year than other trees.</summary>
    private const float EverGreen = 0.7f;

    /// <summary>Only the first pieces have orange and pink trees: those are not for the winter.</summary>
    private const int ColourfulPieces = 4;

    private static readonly (string Low, string High)[] Crowns =
        [("#1F7F5A", "#A6E05A"), ("#1E6F62", "#6FD48A"), ("#2F8F4A", "#D6F06A"), ("#B8502E", "#FFC25E"), ("#C2527F", "#FFC2D8")];

    protected override Air Light { get; } = new()
    {
        SkyTop = Color.Hex("#3FB4E8"), Fog = Color.Hex("#DDF3C4"), Shadow = Color.Hex("#8796B4"),
        Light = Tallowen.Engine.Art.Light.Of("#86703C", "#B4BFC6", "#94A070", "#D8E8A8", V(-0.50f, 0.80f, -0.34f)),
    };

    /// <summary>Leaves and grass.</summary>
    protected override Vector3 Dyed => V(-0.6f, 1, -0.5f);

    /// <summary>There is no green on the path but along its edges.</summary>
    protected override float DyeOnRoad => 1;

    protected override Vector3 DyeOf(Season season) => season switch
    {
        Season.Spring => V(0.7f, 0.14f, -0.17f), Season.Autumn => V(1.4f, -0.58f, -0.35f), Season.Winter => V(1.3f, 0.53f, 2), _ => default,
    };

    protected override (float, float)[] GroundLine =>
        [
            (-30, 5f), (-18, 2.6f), (-11.9f, 1.0f), (-7, 0.42f), (-4.6f, 0.18f), (-3.9f, 0), (0, 0.04f), (3.9f, 0), (4.6f, 0.18f), (7, 0.42f),
            (11.9f, 1.0f), (18, 2.6f), (30, 5f)];

    protected override void PaintSky(Brush b)
    {
        b.Box(0, 0, 1280, 320, 0, "#3FB4E8", "#E4F7CF").Box(0, 319, 1280, 410, 0, "#DDF3C4");
        b.At(700, 150, () => b.Rays(0, 0, 520, 9, "#FFFBD060"));
        Cloud(b, 930, 120, 90, "#FFFFFF", "#D8F5EE");
        Cloud(b, 300, 160, 70, "#FFFFFF", "#D8F5EE");
        Skyline(b, "#B5E2C4", "#CDEFC0", "");
    }

    protected override void Skyline(Brush b, string far, string near, string lights)
    {
        b.Fill("M0 300 Q160 190 330 280 T640 270 T960 250 T1280 290 V720 H0 Z", far);
        var random = new Random(2);
        for (var x = 10; x < 1280; x += 38)
        {
            var t = 30 + random.Next(46);
            b.Fill($"M{x} {300 - t} l{16 + random.Next(8)} {t + 40} h-{40} Z", far);
        }

        b.Fill("M0 326 Q120 290 300 320 T620 312 T900 322 T1280 304 V720 H0 Z", near);
    }

    protected override void PaintTile(Brush b)
    {
        var random = new Random(9);
        b.Box(-12, 0, 24, 12, 0, "#7CC24E");
        Blots(b, random, 90, -12, 12, 1.3f, "#9BDB5E5A", "#62AC465A");
        foreach (var (colour, x) in new[] { ("#56A040", 4.02f), ("#A8703F", 3.90f), ("#DDAA6C", 3.76f) })
            b.Fill($"M{-x} 0 q-.4 1.5 0 3 t0 3 t0 3 t0 3 H{x} q.4 -1.5 0 -3 t0 -3 t0 -3 t0 -3 Z", colour);
        foreach (var lane in new[] { -Lane, 0, Lane }) Blots(b, random, 26, lane - 0.8f, lane + 0.8f, 0.7f, "#C8935650", "#EEC38450", "#EEC38450");
        // boots marched here, all in step, all towards lunch
        for (var i = 0; i < 12; i++)
            foreach (var lane in new[] { -Lane, 0, Lane }) b.Oval(lane + (i % 2 == 0 ? 0.17f : -0.17f), (i * 1) + 0.5f, 0.10f, 0.2f, "#B8824A70");
        for (var i = 0; i < 24; i++)
        {
            float x = (i % 2 == 0 ? -1.25f : 1.25f) + (random.NextSingle() * 0.12f) - 0.06f, y = (i / 2) + 0.5f, s = 0.13f + (random.NextSingle() * 0.06f);
            b.Oval(x + 0.03f, y - 0.05f, s * 1.15f, s * 1.5f, "#9A653696").Oval(x, y, s, s * 1.35f, i % 3 == 0 ? "#F6E7CC" : "#FFF5E0");
        }

        for (var i = 0; i < 260; i++)
            b.At(((i % 2 * 2) - 1) * (4.5f + (random.NextSingle() * 7.3f)), 0.2f + (random.NextSingle() * 11.4f), () =>
            {
                if (i % 5 > 0) b.Line("M0 0 L-.09 .24 M0 0 V.26 M0 0 L.09 .24", i % 3 == 0 ? "#B5EC73" : "#56A046", 0.05f);
                else b.Line("M0 -.08 V.08 M-.08 0 H.08", i % 3 == 0 ? "#FF8FB4" : "#FFFFFF", 0.11f).Oval(0, 0, 0.05f, 0.05f, "#FFD23F");
            });
    }

    public override Sculpt New() => new() { Sheet = Paint.Sheet, Reach = 0.7f, Occluded = new(0.36f, 0.42f, 0.50f) };

    protected override void Build(Sculpt all, int variant, Random random)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var landmark = variant % 2 == 0 == side > 0;
            for (var i = 0; i < 15; i++)
            {
                float z = 1.5f + (i * 3.9f) + random.NextSingle();
                var near = i % 2 == 0;
                if (landmark && z is > 24 and < 37 && near) continue;
                var x = side * (near ? 6.1f + (random.NextSingle() * 1.3f) : 10.4f + (random.NextSingle() * 3));
                var tall = near ? 4.0f + (random.NextSingle() * 1.6f) : 7.5f + (random.NextSingle() * 3);
                var (low, high) = Crowns[random.Next(variant > ColourfulPieces ? 9 : 12) switch { < 4 => 0, < 7 => 1, < 9 => 2, < 11 => 3, _ => 4 }];
                all.AddAt(i % 3 == 1 ? Fir(tall * 1.15f) : Tree(random, Paint.Leaves, tall, low, high, "#7A4E42"), V(x, High(x), z));
            }

            for (var i = 0; i < 10; i++)
            {
                float z = 2.5f + (i * 5.8f), x = side * (5.0f + (random.NextSingle() * 0.7f));
                if (landmark && z is > 25 and < 36) continue;
                switch ((i + variant + (side > 0 ? 3 : 0)) % 8)
                {
                    case 0: all.AddAt(Mushrooms(random), V(x, 0.22f, z)); break;
                    case 1 or 5: Bush(all, x, z, side); break;
                    case 2: all.AddAt(Camp(random, variant + i), V(side * 7.0f, 0.4f, z + 1), side < 0 ? 135 : -135); break;
                    case 3: all.AddAt(Spears(), V(x, 0.2f, z)); break;
                    case 4: all.AddAt(Banner(i % 2 == 0 ? Paint.Food : Paint.Army), V(side * 4.95f, 0.2f, z), side < 0 ? 150 : -150); break;
                    case 6: all.AddAt(Kitchen(), V(side * 5.9f, 0.3f, z)); break;
                    default: all.Add(Ball(0.55f, 0.40f, 0.48f, 3, 4).Turn(0, random.Next(90), 8).Move(x, 0.35f, z).Colour("#8290A8", "#D3DEE6")); break;
                }
            }

            if (landmark) Show(all, variant, random, V(side * 8.4f, 0.4f, 30.5f), side < 0 ? 135 : -135);
        }

        if (!Crown(all, variant, 8.0f, 14, title => Gate(all, 14, Paint.Titles[title], 1.3f))) Span(all, variant, 14, random);
        Span(all, variant + 3, 47, random);
    }

    /// <summary>How high the ground lies there.</summary>
    private static float High(float x)
    {
        x = MathF.Abs(x);
        return x < 7 ? 0.3f : x < 12 ? 0.42f + ((x - 7) * 0.118f) : 1 + ((x - 12) * 0.267f);
    }

    /// <summary>Something high over the path: a fallen trunk, washing of a whole regiment, or the camp's gate.</summary>
    /// <remarks>Branches throw the runner up here, and the eye follows him: washing hangs above it.</remarks>
    private static void Span(Sculpt all, int kind, float z, Random random)
    {
        switch (kind % 3)
        {
            case 0:
                all.Add(
                    Tube([V(-9, 6.7f, z), V(0, 7.1f, z + 0.6f), V(9, 7.7f, z + 1)], t => new(0.62f - (0.12f * t)), 11, 5).Colour("#6E4640", "#B07A55")
                        .Cover(Paint.Bark, 6).Sharp(80),
                    Tube([V(-8.6f, 7.25f, z), V(-1, 7.6f, z + 0.5f), V(5, 7.95f, z + 0.8f)], _ => new(0.40f, 0.14f), 7, 5).Colour("#3FA552", "#9BDB5E"));
                for (var i = 0; i < 6; i++)
                    all.Add(Tuft(
                        0.16f, 0.05f, V(-5 + (i * 1.7f), 6.8f, z + 0.1f), V(-5 + (i * 1.7f), 6.3f, z - 0.05f),
                        V(-4.9f + (i * 1.7f), 6.5f - (0.2f * (i * 7 % 3)), z)).Colour("#3FA552", "#8ED45C"));
                break;
            case 1:
                string[] colours = ["#E8DCC0", "#C8503E", "#6FA8B8", "#F0C878"];
                Hang(all, V(-7, 8.7f, z), V(7, 8.7f, z), 0.5f, 9, i =>
                [
                    i % 3 == 0 ? Block(0.26f, 0.7f, 0.05f).Move(-0.15f, -0.4f, 0).Colour(colours[i % 4]) : Block(0.72f, 0.62f, 0.05f)
                        .Move(0, -0.36f, 0).Colour(colours[i % 4]),
                    i % 3 == 0 ? Block(0.26f, 0.7f, 0.05f).Move(0.17f, -0.4f, 0).Colour(colours[i % 4]) : Block(1.02f, 0.2f, 0.05f).Move(0, -0.16f, 0)
                        .Colour(colours[i % 4]),
                ], "#8A5A48");
                break;
            default: Gate(all, z, Paint.Gate); break;
        }
    }

    private static void Gate(Sculpt all, float z, Cell board, float size = 1)
    {
        foreach (var x in new[] { -5.0f, 5.0f })
            all.Add(
                Lathe(8, (0.36f, 0), (0.30f, 7.2f), (0.02f, 8.1f)).Move(x, 0, z).Colour("#6E4640", "#B8845A"),
                Lathe(8, (0.40f, 3), (0.42f, 3.2f), (0.34f, 3.3f)).Move(x, 0, z).Colour("#E0C08A"));
        all.Add(
            Lathe(8, (0.26f, -5.8f), (0.26f, 5.8f)).Turn(0, 0, 90).Move(0, 6.7f, z).Colour("#6E4640", "#B8845A"),
            Block(4.6f * size, 1.2f * size, 0.16f).Move(0, 7.4f, z).Colour("#A6512E", "#D9764A"),
            Panel(4.4f * size, 1.05f * size, board).Colour("#A6512E", "#D9764A").Turn(0, 180).Move(0, 7.4f - (0.52f * size), z - 0.1f));
    }

    public static Sculpt Fir(float tall)
    {
        var s = new Sculpt().Add(Lathe(7, (0.16f, 0), (0.12f, tall * 0.4f)).Colour("#7A4E42"));
        for (var i = 0; i < 4; i++)
        {
            float y = tall * (0.20f + (0.19f * i)), w = tall * (0.24f - (0.045f * i)), h = tall * 0.30f;
            s.Add(Lathe(11, (w * 0.3f, y + (h * 0.08f)), (w, y), (w * 0.45f, y + (h * 0.55f)), (0.02f, y + h))
                .Colour("#16705A", i == 3 ? "#A9E87A" : "#4AB878").Gloss(EverGreen).Sharp(60));
        }

        return s;
    }

    private static void Bush(Sculpt all, float x, float z, int side) => all.Add(
        Ball(0.55f, 0.45f, 0.55f, 2.2f, 5).Move(x, 0.45f, z).Colour("#2C9655", "#B0E65E").Cover(Paint.Leaves, 1.1f),
        Ball(0.38f, 0.32f, 0.38f, 2.2f, 4).Move(x + (side * 0.45f), 0.40f, z + 0.4f).Colour("#2C9655", "#9BDB5E").Cover(Paint.Leaves, 0.8f));

    public static Sculpt Mushrooms(Random random)
    {
        var s = new Sculpt();
        for (var i = 0; i < 2; i++)
        {
            float k = 0.7f + (random.NextSingle() * 0.6f), x = i * 0.5f, z = i * 0.3f;
            s.Add(Lathe(8, (0.13f * k, 0), (0.10f * k, 0.3f * k), (0.12f * k, 0.45f * k)).Move(x, 0, z).Colour("#F3DFC4", "#FFF8E8"),
                Lathe(12, (0.10f * k, 0.40f * k), (0.40f * k, 0.38f * k), (0.38f * k, 0.52f * k), (0.22f * k, 0.70f * k), (0.02f, 0.76f * k))
                    .Move(x, 0, z).Colour("#E2334B", "#FF6A5C")
                    .Project((p, n) => n.Y < 0.05f ? default : Paint.Dots.At((p.X - x + 0.4f) / 0.8f, (p.Z - z + 0.4f) / 0.8f)).Sharp(70));
        }

        return s;
    }

    private static Shape Canvas(float wide, float tall, float deep) =>
        Relief(wide, deep, 6, 2, (x, _) => tall * (1 - MathF.Abs(x)) * (1 - (0.18f * MathF.Sin(MathF.Abs(x) * MathF.PI)))).Colour("#B09A68", "#F4E4B8");

    /// <summary>A tent with its bed still made.</summary>
    public static Sculpt Camp(Random random, int seed)
    {
        var s = new Sculpt().Add(
            Canvas(2.7f, 2.0f, 3.0f),
            Puff(0.02f, 0.1f, [new(0, 1.98f), new(-1.33f, 0), new(1.33f, 0)]).Move(0, 0, 1.46f).Colour("#C9B48A", "#F4E4B8"),
            Puff(0.03f, 0.1f, [new(0, 1.5f), new(-0.42f, 0), new(0.42f, 0)]).Move(0, 0, 1.48f).Colour("#5A3E46"),
            Block(0.07f, 2.3f, 0.07f).Move(0, 1.15f, 1.52f).Colour("#8A5A48"),
            Puff(0.02f, 0.1f, [new(0, 0.26f), new(-0.02f, -0.1f), new(0.62f, 0.06f)]).Move(0, 2.2f, 1.52f).Colour(seed % 2 == 0 ? "#C8503E" : "#3F8EA8"));
        if (random.Next(2) == 0) s.AddAt(Fire(), V(0.3f, 0, 2.9f), 0, 0.8f);
        return s;
    }

    public static Sculpt Fire()
    {
        var s = new Sculpt().Add(Lathe(7, (0.30f, 0.05f), (0.22f, 0.4f), (0.02f, 0.95f)).Colour("#FF6A2E", "#FFE45C").Glow());
        for (var i = 0; i < 3; i++) s.Add(Block(0.14f, 0.14f, 1.0f).Turn(14, i * 60).Move(0, 0.12f, 0).Colour("#5A3A3E", "#8A5A48"));
        for (var i = 0; i < 6; i++) s.Add(Block(0.26f, 0.2f, 0.22f, 0.05f).Move(0, 0.08f, 0.58f).Turn(0, i * 60).Colour("#8290A8", "#C8D4DC"));
        return s;
    }

    /// <summary>The pot is still warm; nobody asks why.</summary>
    public static Sculpt Kitchen()
    {
        var s = new Sculpt().AddAt(Fire(), default, 0, 0.9f)
            .Add(Lathe(11, (0.1f, 0.85f), (0.42f, 0.95f), (0.50f, 1.25f), (0.42f, 1.45f), (0.48f, 1.5f), (0.36f, 1.44f), (0.02f, 1.42f))
                .Colour("#33384E", "#7E88A8"));
        for (var i = 0; i < 3; i++) s.Add(Limb(V(0, 0, 1.0f), V(0, 2.3f, 0.02f), 0.05f, 0.04f, 5, 1).Turn(0, i * 120).Colour("#8A5A48"));
        return s;
    }

    public static Sculpt Spears()
    {
        var s = new Sculpt();
        for (var i = 0; i < 4; i++)
            s.Add(
                Limb(V(0, 0, 0.5f), V(0, 2.3f, -0.12f), 0.035f, 0.03f, 5, 1).Turn(0, i * 90).Colour("#8A5A48", "#C08A5C"),
                Puff(0.03f, 0.4f, [new(0, 0.34f), new(-0.09f, 0.06f), new(0, 0), new(0.09f, 0.06f)]).Move(0, 2.3f, -0.12f).Turn(0, i * 90)
                    .Colour("#9FB4C8", "#F4FCFF"));
        return s.Add(Lathe(9, (0.30f, 0.9f), (0.52f, 1.1f), (0.50f, 1.2f), (0.2f, 1.45f), (0.02f, 1.5f)).Colour("#A6512E", "#E8905A"));
    }

    public static Sculpt Banner(Cell cell) => new Sculpt().Add(
        Limb(V(0, 0, 0), V(0, 3.9f, 0), 0.05f, 0.04f, 6, 1).Colour("#8A5A48"), Block(1.1f, 0.06f, 0.06f).Move(0.5f, 3.75f, 0).Colour("#8A5A48"),
        Block(0.95f, 2.1f, 0.04f).Move(0.55f, 2.68f, 0).Colour("#A6512E", "#E8764A").Decal(cell, 0.55f, 2.68f, 0.9f, 2.05f));

    protected override Sculpt Landmark(int variant, Random random) => variant switch
    {
        1 => Watchtower(),
        2 => Pot(),
        3 => Ring(random),
        4 => Marsh(random),
        5 => Catapult(),
        6 => Hollow(),
        7 => Drum(),
        _ => Statue(),
    };

    public static Sculpt Watchtower()
    {
        var s = new Sculpt();
        foreach (var (x, z) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            s.Add(Limb(V(x * 1.7f, 0, z * 1.7f), V(x * 1.1f, 6.2f, z * 1.1f), 0.16f, 0.13f, 6, 1).Colour("#6E4640", "#B07A55"));
        for (var i = 0; i < 7; i++) s.Add(Block(1.1f, 0.1f, 0.1f).Move(0, 0.8f + (i * 0.75f), 1.66f - (i * 0.07f)).Colour("#C98C5A"));
        return s.Add(
            Block(3.2f, 0.22f, 3.2f, 0.05f).Move(0, 6.2f, 0).Colour("#C98C5A"),
            Block(3.2f, 0.8f, 0.1f).Move(0, 6.8f, 1.55f).Colour("#B07A55", "#E0AA70"),
            Block(0.1f, 0.8f, 3.2f).Move(1.55f, 6.8f, 0).Colour("#B07A55", "#E0AA70"),
            Block(0.1f, 0.8f, 3.2f).Move(-1.55f, 6.8f, 0).Colour("#B07A55", "#E0AA70"),
            Lathe(8, (2.7f, 8.3f), (2.6f, 8.45f), (0.05f, 10.2f)).Colour("#A6512E", "#F0945A").Sharp(40),
            Limb(V(0, 6.2f, 0), V(0, 8.6f, 0), 0.1f, 0.1f, 5, 1).Colour("#8A5A48"),
            Lathe(9, (0.1f, 7.4f), (0.42f, 7.0f), (0.36f, 7.9f), (0.1f, 8.0f)).Move(0.9f, 0, 0.9f).Colour("#FFC23D"));
    }

    /// <summary>The pot that fed a regiment.</summary>
    public static Sculpt Pot() => new Sculpt().Add(
        Lathe(18, (0.6f, 0.5f), (2.3f, 0.9f), (2.9f, 2.4f), (2.4f, 3.7f), (2.7f, 3.95f), (2.2f, 3.9f), (2.1f, 3.6f), (0.02f, 3.5f))
            .Colour("#33384E", "#8A94B8").Sharp(50),
        Lathe(12, (2.1f, 3.55f), (0.02f, 3.7f)).Colour("#E8A04E", "#FFD98C"), Limb(V(0.4f, 3.4f, 0), V(2.6f, 6.2f, 0.4f), 0.13f, 0.10f, 7, 1).Colour("#C98C5A"),
        Ball(0.8f, 0.6f, 0.8f, 2.1f, 4).Move(-0.6f, 5.0f, 0).Colour("#F0F4E0", "#FFFFFF").Glow(0.3f),
        Ball(0.55f, 0.45f, 0.55f, 2.1f, 4).Move(-0.1f, 6.0f, 0.2f).Colour("#FFFFFF").Glow(0.3f))
        .AddAt(Fire(), V(0, 0, 2.6f)).AddAt(Fire(), V(-2.2f, 0, 1.6f)).AddAt(Fire(), V(2.2f, 0, 1.6f));

    public static Sculpt Ring(Random random)
    {
        var s = new Sculpt().AddAt(Fire(), V(0, 0, 0.5f), 0, 1.9f);
        for (var i = 0; i < 4; i++) s.AddAt(Camp(new Random(2), i), V(-4.5f + (i * 3.0f), 0, -3.2f + (i is 0 or 3 ? 1.6f : 0)), 36 - (i * 24), 1.1f);
        foreach (var x in new[] { -1.9f, 1.9f })
            s.Add(Lathe(8, (0.26f, -0.9f), (0.26f, 0.9f)).Turn(90, x > 0 ? -35 : 35).Move(x, 0.25f, 1.2f).Colour("#6E4640", "#C08A5C"));
        return s;
    }

    public static Sculpt Marsh(Random random)
    {
        var s = new Sculpt().Add(Ball(5.2f, 0.12f, 3.2f, 2.4f, 6).Move(0, -0.02f, 0).Colour("#2F8A8E", "#6FD0C0"));
        for (var i = 0; i < 7; i++) s.Add(Ball(0.6f, 0.05f, 0.55f, 2.2f, 3).Move(-4 + (i * 1.3f), 0.12f, (i * 5 % 4) - 1.6f).Colour("#3FA552", "#9BDB5E"));
        for (var i = 0; i < 12; i++)
            s.Add(
                Limb(V(-4.7f + (i * 0.85f), 0, 2.0f - (i % 3 * 0.3f)), V(-4.6f + (i * 0.85f), 1.7f, 2.1f - (i % 3 * 0.3f)), 0.03f, 0.02f, 4, 1)
                    .Colour("#3F8F4A"),
                Block(0.12f, 0.4f, 0.12f).Move(-4.6f + (i * 0.85f), 1.7f, 2.1f - (i % 3 * 0.3f)).Colour("#7A4A36"));
        // a helmet became a boat; a frog has taken command
        return s.Add(
            Ball(0.9f, 0.5f, 0.9f, 2.1f, 5).Map(p => p.Y > 0 ? p * V(1, 0.1f, 1) : p).Move(0.6f, 0.45f, 0.4f).Colour("#A6512E", "#E8905A"),
            Ball(0.42f, 0.36f, 0.38f, 2.3f, 5).Move(0.6f, 0.78f, 0.4f).Colour("#3F9A3E", "#A6E05A"),
            Ball(0.13f, 3).Move(0.42f, 1.12f, 0.6f).Colour("#FFFFFF"), Ball(0.13f, 3).Move(0.78f, 1.12f, 0.6f).Colour("#FFFFFF"),
            Ball(0.06f, 3).Move(0.42f, 1.12f, 0.72f).Colour("#2A1A38"), Ball(0.06f, 3).Move(0.78f, 1.12f, 0.72f).Colour("#2A1A38"));
    }

    public static Sculpt Catapult()
    {
        var s = new Sculpt();
        foreach (var x in new[] { -1.2f, 1.2f })
            s.Add(
                Block(0.3f, 0.34f, 5.4f).Move(x, 0.9f, 0).Colour("#6E4640", "#B07A55"),
                Limb(V(x, 0.9f, -1.6f), V(x, 3.7f, 0), 0.14f, 0.14f, 5, 1).Colour("#8A5A48"),
                Limb(V(x, 0.9f, 1.6f), V(x, 3.7f, 0), 0.14f, 0.14f, 5, 1).Colour("#8A5A48"),
                Lathe(12, (0.02f, -0.12f), (0.8f, -0.12f), (0.8f, 0.12f), (0.02f, 0.12f)).Turn(0, 0, 90).Move(x * 1.35f, 0.8f, 1.9f)
                    .Colour("#8A5A48", "#D9A06A").Sharp(40),
                Lathe(12, (0.02f, -0.12f), (0.8f, -0.12f), (0.8f, 0.12f), (0.02f, 0.12f)).Turn(0, 0, 90).Move(x * 1.35f, 0.8f, -1.9f)
                    .Colour("#8A5A48", "#D9A06A").Sharp(40));
        // loaded with cabbages
        s.Add(
            Limb(V(0, 1.2f, 2.8f), V(0, 6.4f, -2.2f), 0.2f, 0.14f, 6, 1).Colour("#B07A55"),
            Lathe(9, (0.2f, 0), (0.8f, 0.3f), (0.7f, 0.4f)).Turn(-40).Move(0, 6.2f, -2.4f).Colour("#8A5A48", "#C08A5C"));
        for (var i = 0; i < 4; i++)
            s.Add(Ball(0.42f, 0.38f, 0.42f, 2.2f, 4).Move((i % 2 * 0.6f) - 0.3f, 6.8f + (i / 2 * 0.4f), -2.5f + (i / 2 * 0.4f))
                .Colour("#4FA552", "#D6F09A").Cover(Paint.Leaves, 1));
        return s;
    }

    /// <summary>An old stump with a door and a lit window.</summary>
    public static Sculpt Hollow() => new Sculpt().Add(
        Lathe(14, (3.4f, -0.2f), (2.4f, 0.8f), (2.0f, 3.0f), (2.2f, 5.4f), (1.8f, 5.5f), (0.02f, 5.2f))
            .Map(p => p * V(1 + (0.08f * MathF.Sin(MathF.Atan2(p.X, p.Z) * 5)), 1, 1)).Colour("#6E4640", "#C08A5C").Cover(Paint.Bark, 6),
        Ball(2.5f, 1.3f, 2.5f, 2.2f, 5).Move(-0.6f, 6.2f, 0).Colour("#2C9655", "#B0E65E").Cover(Paint.Leaves, 4),
        Ball(1.6f, 1.0f, 1.6f, 2.2f, 4).Move(1.4f, 6.6f, 0.6f).Colour("#2C9655", "#D6F06A").Cover(Paint.Leaves, 3),
        Panel(1.5f, 2.3f, Paint.Door).Move(0, 0.1f, 2.5f), Ball(0.46f, 0.46f, 0.14f, 2.2f, 4).Move(0.95f, 3.6f, 1.75f).Colour("#FFC25E", "#FFF0A0").Glow());

    public static Sculpt Drum() => new Sculpt().Add(
        Block(5.4f, 1.2f, 4.2f, 0.1f).Move(0, 0.6f, 0).Colour("#8A5A48", "#D9A06A"),
        Lathe(18, (0.02f, -1.1f), (1.6f, -1.1f), (1.95f, 0), (1.6f, 1.1f), (0.02f, 1.1f)).Turn(78).Move(0, 3.2f, 0)
            .Colour(p => Rgb(p.Z > 0.75f + ((p.Y - 3.2f) * -0.21f) ? "#FFF3DC" : "#C8503E")).Sharp(45),
        Limb(V(-2.4f, 1.2f, 0), V(-2.4f, 5.2f, 0), 0.16f, 0.14f, 6, 1).Colour("#6E4640"),
        Limb(V(2.4f, 1.2f, 0), V(2.4f, 5.2f, 0), 0.16f, 0.14f, 6, 1).Colour("#6E4640"), Block(5.4f, 0.3f, 0.4f).Move(0, 5.3f, 0).Colour("#A6512E"));

    /// <summary>The general in stone, spoon in hand.</summary>
    public static Sculpt Statue() => new Sculpt().Add(
        Block(2.8f, 1.6f, 2.8f, 0.15f).Move(0, 0.8f, 0).Colour("#7E8AA0", "#C4D0D8"),
        Lathe(10, (1.0f, 1.6f), (1.1f, 2.2f), (0.75f, 3.6f), (0.5f, 4.0f)).Colour("#8290A8", "#C8D4DC"),
        Ball(0.75f, 0.7f, 0.7f, 2.4f, 5).Move(0, 4.6f, 0).Colour("#94A2B8", "#D8E2E8"),
        Lathe(10, (0.95f, 4.8f), (0.9f, 4.95f), (0.6f, 5.3f), (0.05f, 5.6f)).Colour("#8290A8", "#D8E2E8"),
        Limb(V(0.7f, 3.2f, 0.2f), V(1.5f, 4.4f, 0.6f), 0.26f, 0.2f, 7, 1).Colour("#94A2B8"),
        Limb(V(1.5f, 3.6f, 0.6f), V(1.7f, 6.2f, 0.7f), 0.08f, 0.08f, 5, 1).Colour("#A8B4C4"),
        Ball(0.34f, 0.5f, 0.14f, 2.2f, 4).Move(1.74f, 6.5f, 0.7f).Colour("#A8B4C4", "#E4ECF0"),
        Ball(1.2f, 0.3f, 1.0f, 2.2f, 4).Move(-0.4f, 1.7f, 0.3f).Colour("#3FA552", "#A6E05A"),
        Ball(0.5f, 0.2f, 0.5f, 2.2f, 3).Move(-0.2f, 5.5f, 0).Colour("#3FA552", "#A6E05A"));

    public static class Paint
    {
        public static readonly Sheet Sheet = new(1024);

        /// <summary>Light and dark dabs that turn a smooth lump into leaves; the clay shows through.</summary>
        public static readonly Cell Leaves = Sheet.Paint(256, 256, b =>
        {
            var random = new Random(1);
            for (var i = 0; i < 420; i++)
                b.At(random.Next(256), random.Next(256), () => b.Oval(0, 0, 5, 9, i % 5 < 2 ? "#14465022" : "#FFFA9628"), turn: random.Next(-60, 60));
        });

        public static readonly Cell Bark = Sheet.Paint(256, 256, b =>
        {
            var random = new Random(3);
            for (var i = 0; i < 110; i++)
                b.Line(
                    $"M{random.Next(256)} {random.Next(-20, 240)} q{random.Next(-6, 7)} 16 0 {18 + random.Next(40)}",
                    i % 3 == 0 ? "#FFE0B030" : "#3A1C2E34", 4 + random.Next(5));
        });

        public static readonly Cell Dots = Sheet.Paint(128, 128, b =>
        {
            foreach (var (x, y, r) in new[] { (64, 58, 13), (30, 40, 9), (96, 34, 10), (34, 92, 11), (94, 92, 12), (64, 112, 7) })
                b.Oval(x, y, r, r, "#FFFFFF");
        });

        public static readonly Cell Food = Sheet.Paint(110, 250, b => b.Text("开", 55, 100, 84, "#FFE9C0").Text("饭", 55, 200, 84, "#FFE9C0"));

        public static readonly Cell Army = Sheet.Paint(110, 250, b => b.Oval(55, 125, 46, 46, "#FFE9C0").Text("伙", 55, 150, 70, "#A6512E"));

        public static readonly Cell Gate = Sheet.Paint(480, 116, b => b.Text("空 营 · 稍后回来", 240, 84, 66, "#FFE9C0"));

        /// <summary>Of the episodes that play here.</summary>
        public static readonly Cell[] Titles =
        [
            .. WoodsSights.All.Select(static sight => Sheet.Paint(320, 76, b => sight.PaintTitle(b, "#A6512E", "#FFE9C0"))),
        ];

        public static readonly Cell Door = Sheet.Paint(150, 230, b => b
            .Fill("M0 230 V80 Q0 0 75 0 Q150 0 150 80 V230 Z", "#4A2E34").Fill("M12 230 V84 Q12 14 75 14 Q138 14 138 84 V230 Z", "#E0924A", "#A8562E")
            .Line("M44 24 V230 M75 14 V230 M106 24 V230", "#8A4422", 4).Oval(118, 130, 8, 8, "#FFD98C").Oval(75, 74, 20, 20, "#FFE9A0"));
    }
}
