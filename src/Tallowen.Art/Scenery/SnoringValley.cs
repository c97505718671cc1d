using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Scenery;

/// <summary>Snoring Valley at sunset: a dragon sleeps under the hills, and here and there he shows.</summary>
public sealed class SnoringValley() : Landscape("Canyon", 8, ValleySights.All)
{
    private static readonly string[] Bands = ["#C8683C", "#F0A060", "#D97A4E", "#F7BE84", "#C0604A"];

    protected override Air Light { get; } = new()
    {
        SkyTop = Color.Hex("#3E8EC8"), Fog = Color.Hex("#FFD9C0"), Shadow = Color.Hex("#A07CA8"),
        Light = Tallowen.Engine.Art.Light.Of("#8A6A44", "#C2B2CC", "#C48A78", "#F8CFA4", V(-0.48f, 0.82f, -0.32f)),
    };

    /// <summary>Rock and sand: green after rain, violet where iron shows, white with flour or salt.</summary>
    protected override Vector3 Dyed => V(1, -0.5f, -0.5f);

    protected override Vector3 DyeOf(Season season) => season switch
    {
        Season.Spring => V(-0.75f, 0.25f, 0), Season.Autumn => V(-0.45f, -0.12f, 0.65f), Season.Winter => V(0, 0.5f, 0.9f), _ => default,
    };

    protected override (float, float)[] GroundLine =>
        [(-30, 2), (-11.9f, 0.9f), (-6.5f, 0.3f), (-4.2f, 0.14f), (-3.9f, 0), (0, 0.03f), (3.9f, 0), (4.2f, 0.14f), (6.5f, 0.3f), (11.9f, 0.9f), (30, 2)];

    protected override void PaintSky(Brush b)
    {
        b.Box(0, 0, 1280, 200, 0, "#3E8EC8", "#F2B4B0").Box(0, 199, 1280, 131, 0, "#F2B4B0", "#FFD9C0").Box(0, 329, 1280, 400, 0, "#FFD9C0");
        b.Glow(560, 262, 340, "#FFE9A8A0", 0.05f).Oval(560, 262, 60, 60, "#FFF6D0");
        Cloud(b, 250, 120, 90, "#FFE3D8", "#F2AAB4");
        Cloud(b, 960, 150, 110, "#FFE9DC", "#F4B8B8");
        Skyline(b, "#E8A49C", "#F4BEA8", "#FFF0E4C0");
    }

    protected override void Skyline(Brush b, string far, string near, string lights)
    {
        // the sleeper's back, from nose to tail, with his breath above
        b.Fill(
            "M60 330 Q90 262 180 272 Q230 236 300 262 L318 236 L336 258 L362 226 L380 250 L410 216 L430 244 L462 212 L484 244 L520 220 L540 252 "
                + "Q640 270 700 300 Q800 326 900 300 Q960 286 980 310 Q960 300 930 330 Z",
            far)
            .Fill("M-10 330 L60 290 L190 318 L330 284 L520 322 L700 296 L860 320 L1010 280 L1140 314 L1290 284 V720 H-10 Z", near);
        foreach (var (x, y, r) in new[] { (104, 232, 14), (78, 206, 20), (40, 176, 28) }) b.Oval(x, y, r * 1.3f, r, lights);
    }

    protected override void PaintTile(Brush b)
    {
        var random = new Random(4);
        b.Box(-12, 0, 24, 12, 0, "#DC8A54");
        Blots(b, random, 110, -12, 12, 1.5f, "#ECA2685A", "#C876485A");
        foreach (var (colour, x) in new[] { ("#A8563A", 4.02f), ("#EFBE86", 3.86f) })
            b.Fill($"M{-x} 0 q-.25 1 0 2 t0 2 t0 2 t0 2 t0 2 t0 2 H{x} q.25 -1 0 -2 t0 -2 t0 -2 t0 -2 t0 -2 t0 -2 Z", colour);
        foreach (var lane in new[] { -Lane, 0, Lane }) b.Box(lane - 0.75f, 0, 0.34f, 12, 0, "#D8986460").Box(lane + 0.41f, 0, 0.34f, 12, 0, "#D8986460");
        Blots(b, random, 50, -3.5f, 3.5f, 0.7f, "#FFDCA850", "#D0905C40");
        for (var i = 0; i < 8; i++)
            foreach (var x in new[] { -1.25f, 1.25f })
                b.Box(x - 0.09f, (i * 1.5f) + 0.30f, 0.22f, 0.85f, 0.08f, "#B0623C90")
                    .Box(x - 0.11f, (i * 1.5f) + 0.35f, 0.22f, 0.85f, 0.08f, "#FFF0D2");
        // cart ruts, cracks from the sleeper's last turn, and sand that has blown over the edges
        foreach (var x in new[] { -2.9f, -2.1f, -0.4f, 0.4f, 2.1f, 2.9f }) b.Line($"M{x} 0 q.06 1.5 0 3 t0 3 t0 3 t0 3", "#C8824E38", 0.13f);
        foreach (var (x, y) in new[] { (-3.2f, 2.1f), (0.7f, 5.2f), (2.3f, 9.1f), (-1.4f, 10.2f) })
            b.Line($"M{x} {y} l.35 .3 l.1 .5 l.45 .25 M{x + 0.45f} {y + 0.8f} l-.3 .35", "#A0603C78", 0.05f);
        foreach (var (x, y, side) in new[] { (-3.9f, 3.6f, 1), (3.9f, 7.4f, -1), (-3.9f, 10.4f, 1), (3.9f, 1.6f, -1) })
            b.Fill($"M{x} {y - 0.9f} q{side * 1.5f} .5 {side * 0.9f} 1 q{side * -0.3f} .6 {side * -0.9f} .9 Z", "#FFDCA880");
        // wind has combed the sand
        for (var i = 0; i < 24; i++) b.Line($"M{((i % 2 * 2) - 1) * (5 + (i % 7))} {(i * 0.48f) + 0.2f} q.5 .14 1 0 t1 0", "#F6B47C90", 0.06f);
        for (var i = 0; i < 70; i++)
        {
            var x = ((i % 2 * 2) - 1) * (4.5f + (random.NextSingle() * 7));
            var y = 0.3f + (random.NextSingle() * 11.4f);
            var s = 0.06f + (random.NextSingle() * 0.14f);
            b.Oval(x + 0.04f, y - 0.05f, s * 1.2f, s, "#A0502E90").Oval(x, y, s * 1.1f, s * 0.9f, i % 3 == 0 ? "#FFC68E" : "#CC7A50");
        }
    }

    public override Sculpt New() => new() { Sheet = Paint.Sheet, Reach = 0.9f, Occluded = new(0.52f, 0.32f, 0.44f) };

    protected override void Build(Sculpt all, int variant, Random random)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var landmark = variant % 2 == 0 == side > 0;
            for (var i = 0; i < 9; i++)
            {
                var z = 3.4f + (i * 6.7f);
                if (landmark && z is > 21 and < 39) continue;
                all.AddAt(Mesa(random, 4 + random.Next(4), 5 + (random.NextSingle() * 2)), V(side * (10.2f + (random.NextSingle() * 2.4f)), 0.2f, z));
            }

            for (var i = 0; i < 10; i++)
            {
                var z = 2.5f + (i * 5.8f);
                if (landmark && z is > 23 and < 37) continue;
                var at = V(side * (5.2f + random.NextSingle()), 0.18f, z);
                switch ((i + variant + (side > 0 ? 2 : 0)) % 7)
                {
                    case 0 or 4: all.AddAt(Cactus(random), at, random.Next(-25, 25), 0.9f + (random.NextSingle() * 0.5f)); break;
                    case 1: all.AddAt(Spring(), at + V(side * 0.8f, 0, 0)); break;
                    case 2: all.AddAt(Chimes(), at, side < 0 ? 60 : -60); break;
                    case 3: all.AddAt(DryTree(random), at + V(side * 0.5f, 0, 0), random.Next(360)); break;
                    case 5: all.AddAt(Claw(), at + V(side * 0.4f, 0, 0), side < 0 ? 80 : -80); break;
                    default: all.AddAt(Mesa(random, 2, 1.2f), at, random.Next(90), 0.6f); break;
                }
            }

            if (landmark) Show(all, variant, random, V(side * 9.4f, 0.4f, 30), side < 0 ? 142 : -142);
        }

        if (!Crown(all, variant, 8.1f, 15, title => Gate(all, 15, Paint.Titles[title]))) Span(all, variant, 15);
        Span(all, variant + 1, 46);
        foreach (var side in new[] { -1, 1 }) Roadside(all, side, variant, random);
    }

    /// <summary>What pilgrims have left at the edge of the road: strings of flags, piled stones, lamps, and grass between.</summary>
    private static void Roadside(Sculpt all, int side, int variant, Random random)
    {
        const float step = 4;
        for (var i = 0; i < 15; i++)
        {
            var at = V(side * (4.55f + (0.35f * random.NextSingle())), 0.16f, (i * step) + 1.4f);
            switch ((i + (variant * 2) + (side > 0 ? 3 : 0)) % 6)
            {
                case 0:
                    var end = V(side * 4.7f, 0.15f, at.Z + (2 * step) - 0.6f);
                    foreach (var foot in new[] { at, end }) all.Add(Limb(foot, foot + V(0, 1.25f, 0), 0.06f, 0.045f, 5, 1).Colour("#7A3E34", "#B8744A"));
                    Hang(all, at + V(0, 1.2f, 0), end + V(0, 1.2f, 0), 0.3f, 7, Flag, "#8A4B2C");
                    break;
                case 2: all.AddAt(Cairn(random), at, random.Next(360)); break;
                case 3 or 5: all.AddAt(Grass(random), at, random.Next(360)); break;
                case 4: all.AddAt(Lamp(), at); break;
            }
        }

        static Shape[] Flag(int i) =>
            [Puff(0.01f, 0.06f, [new(0, -0.34f), new(0.17f, 0), new(-0.17f, 0)]).Turn(0, 90)
                .Colour(i % 4 == 0 ? "#E8506A" : i % 4 == 1 ? "#2FA8A0" : i % 4 == 2 ? "#FFF0D2" : "#FFD25E")];
    }

    private static Sculpt Cairn(Random random)
    {
        var s = new Sculpt();
        var y = 0f;
        for (var i = 0; i < 4; i++)
        {
            var r = 0.34f - (0.07f * i);
            s.Add(Ball(r, r * 0.5f, r * 0.9f, 2.3f, 3).Turn(0, random.Next(90)).Move(0.04f * (random.NextSingle() - 0.5f), y + (r * 0.42f), 0)
                .Colour(i % 2 == 0 ? "#B8603E" : "#C88A6A", i % 2 == 0 ? "#F0A878" : "#FFE3C0"));
            y += r * 0.84f;
        }

        return s;
    }

    private static Sculpt Grass(Random random)
    {
        var s = new Sculpt();
        for (var i = 0; i < 5; i++)
        {
            var a = (i * 1.3f) + random.NextSingle();
            s.Add(Limb(V(0, -0.05f, 0), V(MathF.Sin(a) * 0.32f, 0.42f + (0.2f * random.NextSingle()), MathF.Cos(a) * 0.32f), 0.06f, 0.01f, 4, 1)
                .Colour("#5E8A5A", "#F6D27A"));
        }

        return s;
    }

    /// <summary>A paper lamp on a stone, for whoever comes late.</summary>
    private static Sculpt Lamp() => new Sculpt().Add(
        Block(0.5f, 0.3f, 0.5f, 0.08f).Move(0, 0.12f, 0).Colour("#A8563A", "#F0A878"),
        Lathe(8, (0.14f, 0), (0.24f, 0.14f), (0.24f, 0.34f), (0.12f, 0.48f)).Move(0, 0.26f, 0).Colour("#FF9A4A", "#FFE9A8").Glow(0.5f),
        Lathe(8, (0.2f, 0), (0.02f, 0.16f)).Move(0, 0.72f, 0).Colour("#2E6F73"));

    private static void Span(Sculpt all, int kind, float z)
    {
        switch (kind % 3)
        {
            case 0:
                for (var i = 0; i < 9; i++)
                {
                    var a = (i - 4) / 4f;
                    all.Add(Block(2.5f, 1.5f - (0.1f * (i % 2)), 2.6f, 0.28f).Turn(0, i * 17 % 12, -a * 26).Move(a * 9, 8.4f - (a * a * 2.6f), z)
                        .Colour("#B8583C", i % 2 == 0 ? "#F0A068" : "#E8905C"));
                }

                break;
            case 1:
                // a rib of the sleeper
                foreach (var off in new[] { 0f, 3.2f })
                    all.Add(
                        Tube(
                            [V(-7.4f, -0.3f, z + off), V(-6.6f, 5.0f, z + off), V(-3.4f, 8.1f, z + off), V(0.6f, 8.7f, z + off + 0.4f)],
                            t => new(0.55f - (0.42f * t)), 8, 9).Colour("#D8B48E", "#FFF0D8"),
                        Tube(
                            [V(7.4f, -0.3f, z + off), V(6.6f, 5.0f, z + off), V(3.4f, 8.1f, z + off), V(-0.2f, 8.9f, z + off - 0.3f)],
                            t => new(0.55f - (0.42f * t)), 8, 9).Colour("#D8B48E", "#FFF0D8"));
                break;
            default:
                // rope bridge with prayer flags
                Hang(all, V(-8, 8.2f, z), V(8, 8.2f, z), 0.9f, 15, i => [Block(0.9f, 0.08f, 1.2f).Colour(i % 2 == 0 ? "#A8623A" : "#D9965E")], "#8A4B2C");
                foreach (var edge in new[] { -0.6f, 0.6f })
                    Hang(
                        all, V(-8, 9.2f, z + edge), V(8, 9.2f, z + edge), 0.9f, 11,
                        i => [Puff(0.01f, 0.1f, [new(0, -0.5f), new(0.22f, 0), new(-0.22f, 0)])
                            .Colour(i % 3 == 0 ? "#E8506A" : i % 3 == 1 ? "#2FA8A0" : "#FFD25E")],
                        "#8A4B2C");
                break;
        }
    }

    /// <summary>Two piles of stone and a slab, with a board that somebody has hung on it.</summary>
    private static void Gate(Sculpt all, float z, Cell board)
    {
        foreach (var x in new[] { -5.4f, 5.4f })
            for (var i = 0; i < 5; i++)
                all.Add(Block(1.5f - (i % 2 * 0.25f), 1.42f, 1.7f - (i % 2 * 0.2f), 0.24f)
                    .Turn(0, i * 23 % 14).Move(x, 0.6f + (i * 1.36f), z).Colour(Bands[i], Bands[(i + 1) % 5]));
        all.Add(
            Block(13, 0.9f, 1.9f, 0.3f).Move(0, 7.6f, z).Colour("#B8583C", "#F0A068"),
            Block(6.4f, 1.6f, 0.16f, 0.05f).Move(0, 7.4f, z - 1.05f).Colour("#7A3E34", "#B8744A"),
            Panel(6.1f, 1.41f, board).Turn(0, 180).Move(0, 6.7f, z - 1.15f));
    }

    /// <summary>Pile of rounded slabs in banded colours.</summary>
    public static Sculpt Mesa(Random random, int slabs, float wide)
    {
        var s = new Sculpt();
        float y = 0;
        for (var i = 0; i < slabs; i++)
        {
            float h = wide * (0.16f + (0.16f * random.NextSingle())), k = 1 - (0.08f * i) - (0.10f * random.NextSingle());
            s.Add(Block(wide * k, h * 1.08f, wide * k * 0.95f, h * 0.24f).Turn(0, random.Next(-9, 9))
                .Move(wide * 0.05f * (random.NextSingle() - 0.5f), y + (h / 2), 0).Colour(Bands[i % 5], Bands[(i + 1) % 5]));
            y += h;
        }

        return s;
    }

    public static Sculpt Cactus(Random random) => new Sculpt().Add(
        Tube([V(0, 0, 0), V(0, 2.1f, 0)], _ => new(0.27f), 9, 2).Colour("#1F7A72", "#6FD0A0").Cover(Paint.Ribs, 2.6f),
        Tube([V(0.1f, 0.9f, 0), V(0.62f, 0.95f, 0), V(0.68f, 1.7f, 0)], _ => new(0.16f), 8, 5).Colour("#2A8A78", "#7FDBA8"),
        Tube([V(-0.1f, 0.6f, 0), V(-0.55f, 0.65f, 0), V(-0.62f, 1.25f, 0)], _ => new(0.15f), 8, 5).Colour("#2A8A78", "#7FDBA8"),
        Ball(0.15f, 0.11f, 0.15f, 2, 3).Move(0, 2.38f, 0).Colour(random.Next(2) == 0 ? "#FF6FA0" : "#FFD23F"));

    public static Sculpt Spring() => new Sculpt().Add(
        Lathe(12, (0.95f, 0), (0.9f, 0.26f), (0.66f, 0.34f), (0.6f, 0.2f)).Colour("#B8603E", "#F7BE84"),
        Lathe(10, (0.62f, 0.22f), (0.02f, 0.24f)).Colour("#4FD0C4").Glow(0.3f),
        Ball(0.3f, 0.24f, 0.3f, 2.1f, 3).Move(0.1f, 0.75f, 0).Colour("#FFF0E4", "#FFFFFF").Glow(0.3f),
        Ball(0.42f, 0.32f, 0.42f, 2.1f, 4).Move(-0.05f, 1.3f, 0.1f).Colour("#FFF6F0", "#FFFFFF").Glow(0.3f));

    /// <summary>They ring with each breath.</summary>
    public static Sculpt Chimes()
    {
        var s = new Sculpt().Add(
            Limb(V(0, 0, 0), V(0, 3.2f, 0), 0.07f, 0.05f, 6, 1).Colour("#7A3E34", "#B8744A"),
            Block(1.5f, 0.09f, 0.09f).Move(0.55f, 3.1f, 0).Colour("#B8744A"));
        for (var i = 0; i < 4; i++)
            s.Add(
                Block(0.02f, 0.3f, 0.02f).Move(0.15f + (i * 0.34f), 2.92f, 0).Colour("#7A3E34"),
                Lathe(7, (0.13f, -0.5f + (0.08f * i)), (0.09f, 0), (0.02f, 0.04f)).Move(0.15f + (i * 0.34f), 2.76f, 0).Colour("#2F8A86", "#A8F0DC"));
        return s;
    }

    public static Sculpt DryTree(Random random)
    {
        var s = new Sculpt().Add(Tube([V(0, -0.1f, 0), V(0.3f, 1.4f, 0), V(0, 2.8f, 0.2f)], t => new(0.26f - (0.14f * t)), 7, 4).Colour("#7A4A3E", "#B87A58"));
        for (var i = 0; i < 4; i++)
        {
            var a = (i * 1.7f) + random.NextSingle();
            var end = V(MathF.Sin(a) * 1.1f, 3.2f + (0.4f * (i % 2)), MathF.Cos(a) * 1.1f);
            s.Add(
                Limb(V(0.05f, 2.2f, 0.15f), end, 0.10f, 0.06f, 5, 1).Colour("#9A6248"),
                Ball(0.75f, 0.42f, 0.75f, 2.3f, 4).Move(end + V(0, 0.2f, 0)).Colour("#2E6F73", "#7FC8A8"));
        }

        return s;
    }

    /// <summary>A toe of the dragon, asleep like the rest of him.</summary>
    public static Sculpt Claw()
    {
        var s = new Sculpt();
        for (var i = 0; i < 3; i++)
        {
            var x = (i - 1) * 0.62f;
            s.Add(
                Ball(0.36f, 0.34f, 0.75f, 2.4f, 4).Move(x, 0.2f, i == 1 ? 0.2f : 0).Colour("#2E6F73", "#6FB8A4").Cover(Paint.Scales, 1.4f),
                Lathe(7, (0.2f, 0), (0.14f, 0.34f), (0.01f, 0.66f)).Turn(104).Move(x, 0.2f, 0.72f + (i == 1 ? 0.2f : 0)).Colour("#FFF0D2", "#F0C896"));
        }

        return s;
    }

    protected override Sculpt Landmark(int variant, Random random) => variant switch
    {
        1 => Nose(),
        2 => Eye(),
        3 => Tail(),
        4 => Falls(random),
        5 => Bed(),
        6 => Mill(),
        7 => Spine(),
        _ => Temple(random),
    };

    private static Shape Hide(Shape shape) => shape.Colour("#245E66", "#7FC4A8").Cover(Paint.Scales, 5);

    public static Sculpt Nose() => new Sculpt().Add(
        Hide(Ball(3.6f, 2.7f, 3.4f, 2.5f, 7).Move(0, 1.4f, -1.4f)), Hide(Ball(2.9f, 1.5f, 2.2f, 2.7f, 6).Move(0, 1.0f, 1.6f)),
        Ball(0.7f, 0.6f, 0.4f, 2.2f, 4).Move(1.1f, 1.9f, 3.3f).Colour("#163E4A"), Ball(0.7f, 0.6f, 0.4f, 2.2f, 4).Move(-1.1f, 1.9f, 3.3f).Colour("#163E4A"),
        Tube([V(-2.7f, 0.5f, 2.4f), V(0, 0.25f, 3.9f), V(2.7f, 0.5f, 2.4f)], _ => new(0.09f), 5, 8).Colour("#163E4A"),
        Ball(0.7f, 0.55f, 0.7f, 2.1f, 4).Move(1.3f, 3.5f, 3.9f).Colour("#FFF0E4", "#FFFFFF").Glow(0.3f),
        Ball(1.0f, 0.8f, 1.0f, 2.1f, 4).Move(1.9f, 4.9f, 4.1f).Colour("#FFF6F0", "#FFFFFF").Glow(0.3f),
        Lathe(8, (0.5f, 0), (0.3f, 1.3f), (0.02f, 2.2f)).Turn(-30).Move(1.9f, 3.4f, -2).Colour("#F0C896", "#FFF6E0"),
        Lathe(8, (0.5f, 0), (0.3f, 1.3f), (0.02f, 2.2f)).Turn(-30).Move(-1.9f, 3.4f, -2).Colour("#F0C896", "#FFF6E0"));

    /// <summary>Tightly shut, with a night cap over it.</summary>
    public static Sculpt Eye() => new Sculpt().Add(
        Hide(Ball(4.2f, 3.6f, 3.0f, 2.4f, 8).Move(0, 1.6f, -1.2f)), Hide(Ball(1.9f, 1.3f, 0.9f, 2.3f, 6).Move(0, 2.5f, 1.3f)),
        Tube([V(-1.8f, 2.5f, 1.75f), V(0, 1.7f, 2.35f), V(1.8f, 2.5f, 1.75f)], _ => new(0.13f), 6, 8).Colour("#163E4A"),
        Tube([V(-2.0f, 4.2f, 1.2f), V(0, 4.7f, 1.6f), V(2.0f, 4.2f, 1.2f)], t => new(0.3f * MathF.Sin(0.3f + (t * 2.5f))), 6, 8).Colour("#F0C896", "#FFF6E0"),
        Lathe(13, (3.5f, 4.2f), (3.6f, 4.7f), (2.4f, 6.2f), (1.0f, 7.8f), (0.2f, 8.6f)).Map(p => p + V(0.12f * (p.Y - 4.2f) * (p.Y - 4.2f), 0, 0))
            .Move(0, 0, -1.4f).Colour("#C8405E", "#FF8FA0").Cover(Paint.Night, 4),
        Lathe(13, (3.5f, 4.0f), (3.8f, 4.1f), (3.8f, 4.6f), (3.4f, 4.8f)).Move(0, 0, -1.4f).Colour("#FFF0E4"),
        Ball(0.6f, 4).Move(2.4f, 8.6f, -1.4f).Colour("#FFF0E4", "#FFFFFF"));

    public static Sculpt Tail()
    {
        Vector3[] way = [V(-5, -0.8f, 0), V(-3.2f, 1.6f, 0.6f), V(0, 3.2f, 0), V(2.6f, 5.8f, -0.4f), V(1.0f, 8.2f, 0), V(-1.2f, 7.2f, 0.4f)];
        var s = new Sculpt().Add(Hide(Tube(way, t => new(1.5f - (1.25f * t)), 11, 16)));
        for (var i = 1; i < 10; i++)
        {
            var p = Along(way, i / 11f);
            s.Add(Puff(0.12f, 0.3f, [new(-0.4f, 0), new(0.4f, 0), new(0.1f, 1.0f)]).Scale(1 - (i * 0.06f), 1 - (i * 0.06f), 1)
                .Move(p + V(0, 1.2f - (i * 0.1f), 0)).Colour("#E2857A", "#FFC8A8"));
        }

        return s.Add(Puff(0.2f, 0.3f, [new(-1.0f, 0), new(0, -0.3f), new(1.0f, 0), new(0, 1.7f)]).Turn(0, 0, 100).Move(-1.4f, 7.1f, 0.4f)
            .Colour("#E2857A", "#FFC8A8"));
    }

    public static Sculpt Falls(Random random)
    {
        var s = new Sculpt().AddAt(Mesa(random, 6, 5), V(-3.2f, 0, -1.5f)).AddAt(Mesa(random, 6, 5), V(3.4f, 0, -1.5f)).AddAt(Mesa(random, 5, 6), V(0, 0, -4));
        return s.Add(
            Relief(2.2f, 7.5f, 3, 8, (_, z) => 7.2f * MathF.Pow((1 - z) / 2, 0.6f) * (z < 0.75f ? 1 : (1 - z) * 4)).Scale(1, 1, 0.34f)
                .Move(0.1f, 0.1f, 0.9f).Colour("#4FC8D0", "#E0FFF8").Glow(0.2f),
            Ball(3.0f, 0.14f, 1.9f, 2.3f, 5).Move(0, 0.02f, 2.6f).Colour("#2F9AA8", "#8FE8E0"),
            Ball(0.9f, 0.4f, 0.5f, 2.1f, 4).Move(0, 0.2f, 2.1f).Colour("#E8FFFC", "#FFFFFF").Glow(0.3f));
    }

    /// <summary>Somebody put a blanket over his paw.</summary>
    public static Sculpt Bed() => new Sculpt().Add(
        Relief(
            8.4f, 6.4f, 10, 8,
            (x, z) => 2.9f * MathF.Sqrt(MathF.Max(0, 1 - (x * x))) * (1 - (0.5f * z * z)) * (0.9f + (0.1f * MathF.Sin((x * 9) + (z * 4)))))
            .Colour("#B84A6A", "#FF9AA8").Project((p, _) => Paint.Quilt.At((p.X / 8.4f) + 0.5f, 0.5f - (p.Z / 6.4f))))
        .AddAt(Claw(), V(-1.2f, 0.3f, 3.4f), 0, 1.8f).Add(Ball(2.0f, 0.8f, 1.2f, 2.6f, 5).Turn(0, 12).Move(4.6f, 0.5f, -0.6f).Colour("#E8DCF0", "#FFFFFF"));

    public static Sculpt Mill()
    {
        var s = new Sculpt().Add(
            Lathe(9, (2.3f, 0), (1.5f, 6.2f), (1.7f, 6.4f)).Colour("#C8906A", "#FFE3C0"),
            Lathe(9, (2.0f, 6.3f), (0.05f, 8.6f)).Colour("#2E6F73", "#6FC0B0"), Panel(1.3f, 2.1f, Paint.Door).Move(0, 0.05f, 2.18f),
            Ball(0.35f, 4).Move(0, 6.0f, 1.9f).Colour("#7A3E34"));
        for (var i = 0; i < 4; i++)
            s.Add(
                Block(0.16f, 4.2f, 0.12f).Move(0, 2.2f, 0).Turn(0, 0, 20 + (i * 90)).Move(0, 6.0f, 2.1f).Colour("#7A3E34"),
                Block(1.1f, 3.0f, 0.05f).Move(0.6f, 2.6f, 0).Turn(0, 0, 20 + (i * 90)).Move(0, 6.0f, 2.1f).Colour(i % 2 == 0 ? "#FFF0D8" : "#F0A890"));
        return s;
    }

    public static Sculpt Spine()
    {
        var s = new Sculpt().Add(Hide(Ball(6.4f, 3.2f, 2.8f, 2.2f, 8).Move(0, 0.4f, -1)));
        for (var i = 0; i < 7; i++)
            s.Add(Puff(0.24f, 0.3f, [new(-0.8f, -0.4f), new(0.8f, -0.4f), new(0.35f, 1.9f)])
                .Move(-4.5f + (i * 1.5f), 3.5f - (0.13f * (i - 3) * (i - 3)), -1).Colour("#E2857A", "#FFC8A8"));
        return s;
    }

    public static Sculpt Temple(Random random)
    {
        var s = new Sculpt().AddAt(Mesa(random, 3, 8), V(0, 0, -1.5f));
        foreach (var x in new[] { -1.6f, 0, 1.6f })
            s.Add(Lathe(8, (0.3f, 0), (0.22f, 0.2f), (0.22f, 2.4f), (0.32f, 2.5f)).Move(x, 4.2f, 0).Colour("#A8503E", "#E8845A"));
        return s.Add(
            Block(4.6f, 0.3f, 3.4f, 0.05f).Move(0, 6.8f, -1).Colour("#FFE0B0"),
            Relief(6.2f, 5.0f, 6, 4, (x, z) => (1.5f * MathF.Pow(1 - MathF.Abs(z), 1.3f)) + (0.5f * MathF.Pow(MathF.Abs(x), 4)), true)
                .Move(0, 6.9f, -1).Colour("#2E6F73", "#7FC8B4"),
            Ball(0.7f, 4).Move(0, 5.0f, -1).Colour("#FFD25E", "#FFF6C0").Glow());
    }

    public static class Paint
    {
        public static readonly Sheet Sheet = new(1024);

        public static readonly Cell Scales = Sheet.Paint(256, 256, b =>
        {
            for (var row = 0; row < 9; row++)
                for (var i = 0; i < 9; i++)
                    b.Line($"M{(i * 32) - (row % 2 * 16)} {row * 30} a16 18 0 0 0 32 0", "#0E3A4650", 5)
                        .Line($"M{(i * 32) - (row % 2 * 16) + 5} {(row * 30) + 2} a12 12 0 0 0 14 9", "#E8FFF030", 4);
        });

        public static readonly Cell Ribs = Sheet.Paint(128, 128, b =>
        {
            for (var i = 0; i < 8; i++) b.Box(i * 16, 0, 5, 128, 2, "#0E4A4640");
        });

        public static readonly Cell Night = Sheet.Paint(256, 256, b =>
        {
            for (var i = 0; i < 9; i++)
                b.At(
                    40 + (i % 3 * 86), 40 + (i / 3 * 86),
                    () => b.Fill("M0 -20 L6 -6 L20 -6 L9 3 L13 18 L0 9 L-13 18 L-9 3 L-20 -6 L-6 -6 Z", "#FFE9A0"), turn: i * 23);
        });

        public static readonly Cell Quilt = Sheet.Paint(384, 384, b =>
        {
            string[] patches = ["#FFD98C90", "#6FC0B890", "#F8F0E090", "#E8506A60"];
            for (var i = 0; i < 36; i++)
                b.Box(i % 6 * 64, i / 6 * 64, 60, 60, 6, patches[((i * 5) + (i / 6)) % 4])
                    .Line($"M{(i % 6 * 64) + 8} {(i / 6 * 64) + 30} h44", "#FFFFFF80", 3);
        });

        public static readonly Cell Door = Sheet.Paint(
            130, 210,
            b => b.Fill("M0 210 V60 Q0 0 65 0 Q130 0 130 60 V210 Z", "#7A3E34")
                .Fill("M12 210 V62 Q12 12 65 12 Q118 12 118 62 V210 Z", "#C8744A", "#8E4A36").Oval(100, 120, 7, 7, "#FFD98C"));

        /// <summary>Of the episodes that play here.</summary>
        public static readonly Cell[] Titles =
        [
            .. ValleySights.All.Select(static sight => Sheet.Paint(320, 74, b => sight.PaintTitle(b, "#2E6F73", "#FFF0D2"))),
        ];
    }
}
