using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Scenery;

/// <summary>Where the barbarian sharpens his blades: round and round the camp fire at dusk, all extras on the benches.</summary>
public sealed class CampRing() : Landscape("ForestArena", 2)
{
    protected override Air Light { get; } = new()
    {
        SkyTop = Color.Hex("#4A3A8E"), Fog = Color.Hex("#F2B49A"), Shadow = Color.Hex("#8A78A8"),
        Light = Tallowen.Engine.Art.Light.Of("#8A603C", "#B4A4C8", "#B88468", "#FFC88A", V(-0.50f, 0.74f, -0.40f)),
    };

    protected override (float, float)[] GroundLine => [
        (-30, 3.4f), (-12, 0.5f), (-7.2f, 0.2f), (-4.5f, 0.14f), (-3.9f, 0), (0, 0.04f), (3.9f, 0), (4.5f, 0.14f), (7.2f, 0.2f), (12, 0.5f),
        (30, 3.4f)];

    protected override void PaintSky(Brush b)
    {
        b.Box(0, 0, 1280, 210, 0, "#4A3A8E", "#D87A8E").Box(0, 209, 1280, 125, 0, "#D87A8E", "#F2B49A").Box(0, 329, 1280, 400, 0, "#F2B49A")
            .Glow(640, 320, 300, "#FFE9A8C0");
        Cloud(b, 280, 130, 90, "#F2A0A0", "#C87A9A");
        Cloud(b, 980, 100, 80, "#F2A0A0", "#C07298");
        var random = new Random(2);
        for (var x = 0; x < 1280; x += 34)
        {
            var t = 40 + random.Next(60);
            b.Fill($"M{x} {316 - t} l{18 + random.Next(8)} {t + 30} h-44 Z", "#C8788E");
        }

        b.Fill("M0 322 Q320 290 640 320 T1280 306 V720 H0 Z", "#E09A90");
    }

    protected override void PaintTile(Brush b)
    {
        var random = new Random(9);
        b.Box(-12, 0, 24, 12, 0, "#76B24E");
        Blots(b, random, 90, -12, 12, 1.3f, "#92BE5A5A", "#6298445A");
        foreach (var (colour, x) in new[] { ("#7A5A3A", 4.1f), ("#D89A64", 3.92f) })
            b.Fill($"M{-x} 0 q-.2 1.5 0 3 t0 3 t0 3 t0 3 H{x} q.2 -1.5 0 -3 t0 -3 t0 -3 t0 -3 Z", colour);
        Blots(b, random, 70, -3.5f, 3.5f, 0.8f, "#C0824E50", "#EEB47C50");
        for (var i = 0; i < 12; i++)
            foreach (var x in new[] { -1.25f, 1.25f }) b.Oval(x, i + 0.5f, 0.15f, 0.2f, "#A8643C96").Oval(x - 0.03f, i + 0.54f, 0.13f, 0.17f, "#FFE9C8");
    }

    public override Sculpt New() => new() { Reach = 0.7f, Occluded = new(0.46f, 0.34f, 0.46f) };

    protected override void Build(Sculpt all, int variant, Random random)
    {
        string[] lows = ["#B8935E", "#5A6AD0", "#C8202E", "#3F7A4A", "#C82E8A", "#8A6ABA"];
        string[] highs = ["#F0D8A0", "#B8C4FF", "#FF7A5C", "#9AD078", "#FF8AC8", "#D0B4F4"];
        var trees = new Sculpt();
        foreach (var side in new[] { -1, 1 })
        {
            // three rows of benches, full of extras
            for (var row = 0; row < 3; row++)
            {
                float x = side * (6.3f + (row * 1.5f)), y = 0.2f + (row * 0.75f);
                for (var i = 0; i < 14; i++) all.Add(Block(1.3f, 0.30f, 4).Move(x, y + 0.2f, 4 + (i * 4)).Colour("#7A4A3E", "#D09A68"));
                for (var i = 0; i < 17; i++)
                {
                    if (random.Next(7) == 0) continue;
                    float z = 3.5f + (i * 3.3f) + (row * 1.1f), lean = (random.NextSingle() - 0.5f) * 0.2f;
                    var hue = random.Next(6);
                    all.Add(
                        Ball(0.40f, 0.48f, 0.36f, 2.3f, 4).Move(x, y + 0.78f, z + lean).Colour(lows[hue], highs[hue]),
                        Block(0.06f, 0.12f, 0.10f).Move(x - (side * 0.38f), y + 0.94f, z + lean - 0.12f).Colour("#2A1A38"),
                        Block(0.06f, 0.12f, 0.10f).Move(x - (side * 0.38f), y + 0.94f, z + lean + 0.12f).Colour("#2A1A38"));
                    if (random.Next(3) == 0)
                        all.Add(
                            Limb(V(x - (side * 0.1f), y + 0.9f, z + 0.36f), V(x - (side * 0.2f), y + 1.6f, z + 0.5f), 0.09f, 0.08f, 5, 1)
                                .Colour(highs[hue]),
                            Limb(V(x - (side * 0.1f), y + 0.9f, z - 0.36f), V(x - (side * 0.2f), y + 1.6f, z - 0.5f), 0.09f, 0.08f, 5, 1)
                                .Colour(highs[hue]));
                }
            }

            for (var i = 0; i < 5; i++)
            {
                var at = V(side * 4.95f, 0.15f, 5 + (i * 12));
                all.Add(
                    Lathe(7, (0.14f, 0), (0.10f, 1.9f), (0.28f, 2.1f), (0.24f, 2.2f)).Move(at).Colour("#6A3A3E", "#B87A50"),
                    Lathe(7, (0.20f, 2.15f), (0.24f, 2.4f), (0.02f, 3.0f)).Move(at).Colour("#FF6A2E", "#FFE45C").Glow());
            }

            for (var i = 0; i < 7; i++)
            {
                float z = 4 + (i * 8.6f), tall = 8 + (random.NextSingle() * 3), x = side * (13 + random.Next(3));
                trees.Add(Lathe(7, (0.2f, 0), (0.15f, tall * 0.4f)).Move(x, 0.6f, z).Colour("#5A3A42"));
                for (var k = 0; k < 3; k++)
                    trees.Add(Lathe(10, (tall * (0.24f - (0.05f * k)), tall * (0.22f + (0.24f * k))), (0.02f, tall * (0.56f + (0.24f * k))))
                        .Move(x, 0.6f, z).Colour("#2A5A5E", k == 2 ? "#E0A078" : "#7A9A78").Sharp(60));
            }
        }

        for (var i = 0; i < 3; i++)
            Hang(
                all, V(-8, 7.9f, 8 + (i * 20)), V(8, 7.9f, 8 + (i * 20)), 0.8f, 13,
                k => [Puff(0.01f, 0.1f, [new(0, -0.7f), new(0.3f, 0), new(-0.3f, 0)])
                    .Colour((k + variant) % 3 == 0 ? "#E8506A" : (k + variant) % 3 == 1 ? "#FFD25E" : "#5AB4C8")],
                "#6A3A3E");
        foreach (var x in new[] { -8f, 8f })
            for (var i = 0; i < 3; i++) all.Add(Lathe(7, (0.2f, 0), (0.12f, 8.1f), (0.02f, 8.6f)).Move(x, 0, 8 + (i * 20)).Colour("#5A3A42", "#B87A50"));
        InOwnColours(all).AddAt(trees, default);
    }
}
