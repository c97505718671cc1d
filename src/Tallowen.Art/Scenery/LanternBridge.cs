using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Scenery;

/// <summary>Where the armoured swordsman waits: a bridge over the harbour that never ends, among floating lanterns.</summary>
public sealed class LanternBridge() : Landscape("IceWorldArena", 2)
{
    protected override Air Light { get; } = new()
    {
        SkyTop = Color.Hex("#161E4A"), Fog = Color.Hex("#7A7CC4"), FogNear = 34, FogFar = 108, Shadow = Color.Hex("#7A7EC4"),
        Light = Tallowen.Engine.Art.Light.Of("#6A6078", "#AAB2EC", "#D89A90", "#FFC890", V(-0.44f, 0.85f, -0.30f)),
    };

    protected override (float, float)[] GroundLine => [
        (-60, -2.4f), (-12, -2.4f), (-4.32f, -2.4f), (-4.3f, -0.1f), (-4.15f, 0.06f), (-3.95f, 0), (0, 0.05f), (3.95f, 0), (4.15f, 0.06f),
        (4.3f, -0.1f), (4.32f, -2.4f), (12, -2.4f), (60, -2.4f)];

    protected override void PaintSky(Brush b)
    {
        b.Box(0, 0, 1280, 330, 0, "#161E4A", "#7A7CC4").Box(0, 329, 1280, 400, 0, "#7A7CC4").Glow(640, 340, 460, "#FFB89860");
        var random = new Random(8);
        for (var i = 0; i < 110; i++) b.Oval(random.Next(1280), random.Next(240), 1 + random.NextSingle(), 1 + random.NextSingle(), "#FFFFFFC0");
        foreach (var (x, y, r, colour) in new[] { (330, 120, 92, "#FFB45E"), (860, 90, 110, "#FF6A9A"), (1080, 190, 70, "#8FE0FF"), (150, 210, 60, "#B48AFF") })
        {
            b.Glow(x, y, r * 1.5f, colour + "50");
            for (var i = 0; i < 22; i++) b.At(x, y, () => b.Line($"M0 {-r * 0.4f} V{-r}", colour, 4).Oval(0, -r - 5, 4, 4, "#FFFFFF"), turn: i * 360f / 22);
        }

        b.Fill(
            "M0 330 V286 H60 L90 262 L120 286 H210 V300 H300 L322 280 L344 300 H460 V318 H820 V300 H900 L930 270 L960 300 H1080 V280 H1160 L1184 258 "
                + "L1208 280 H1280 V340 H0 Z",
            "#5A5EAC");
        for (var i = 0; i < 40; i++) b.Box(random.Next(1270), 292 + random.Next(30), 5, 6, 0, "#FFD98C");
    }

    protected override void PaintTile(Brush b)
    {
        var random = new Random(12);
        b.Box(-12, 0, 24, 12, 0, "#27356E");
        for (var i = 0; i < 90; i++)
        {
            float x = ((i % 2 * 2) - 1) * (4.6f + (random.NextSingle() * 7.2f)), y = 0.2f + (random.NextSingle() * 11.6f);
            b.Line($"M{x} {y} q.3 .09 .6 0 t.6 0", i % 4 == 0 ? "#FFB87A70" : "#6A82D080", 0.06f);
        }

        b.Box(-4.3f, 0, 8.6f, 12, 0, "#6A3A4E");
        string[] planks = ["#B4787A", "#A86C72", "#BE8480", "#AC7074"];
        for (var i = 0; i < 24; i++)
            b.Box(-4.15f, (i * 0.5f) + 0.02f, 8.3f, 0.46f, 0.05f, planks[random.Next(4)])
                .Line($"M{random.Next(-3, 2)} {(i * 0.5f) + 0.2f} h{1 + random.Next(2)}", "#8A505E70", 0.03f);
        for (var i = 0; i < 4; i++) b.Box(-1.33f, (i * 3) + 0.5f, 0.16f, 1.6f, 0.05f, "#FFE9C0").Box(1.17f, (i * 3) + 0.5f, 0.16f, 1.6f, 0.05f, "#FFE9C0");
        b.Box(-4.1f, 0, 0.26f, 12, 0, "#E4ECFF").Box(3.84f, 0, 0.26f, 12, 0, "#E4ECFF");
    }

    public override Sculpt New() => new() { Reach = 0.6f, Occluded = new(0.42f, 0.34f, 0.56f) };

    protected override void Build(Sculpt all, int variant, Random random)
    {
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 0; i < 15; i++)
            {
                var z = 2 + (i * 4f);
                all.Add(
                    Block(0.24f, 1.0f, 0.24f, 0.04f).Move(side * 4.45f, 0.4f, z).Colour("#A8263C", "#F2604A"),
                    Block(0.34f, 0.12f, 0.34f).Move(side * 4.45f, 0.95f, z).Colour("#F4F8FF"));
                if (i % 2 == 0)
                    all.Add(Lathe(11, (0.02f, 0), (0.17f, 0.01f), (0.25f, 0.14f), (0.25f, 0.28f), (0.12f, 0.42f)).Sharp(80)
                        .Move(side * 4.45f, 1.02f, z).Colour("#FF8A2E", "#FFE27A").Glow(0.8f));
            }

            // in short pieces, so that they follow the bend of the world
            for (var i = 0; i < 15; i++)
                foreach (var y in new[] { 0.35f, 0.75f }) all.Add(Block(0.10f, 0.10f, 4).Move(side * 4.45f, y, (i * 4) + 2).Colour("#C83A44"));
            for (var i = 0; i < 5; i++) all.Add(Lathe(8, (0.4f, -4), (0.34f, -0.2f)).Move(side * 3.6f, 0, 6 + (i * 12)).Colour("#3A2A5A", "#7A4A5E"));

            // wishes on the water
            for (var i = 0; i < 26; i++)
            {
                float x = side * (6 + (random.NextSingle() * 14)), z = random.NextSingle() * 58, size = 0.7f + (random.NextSingle() * 0.6f);
                all.Add(
                    Block(0.55f * size, 0.5f * size, 0.55f * size).Turn(0, random.Next(90)).Move(x, -2.0f, z)
                        .Colour(i % 3 == 0 ? "#FF7A9A" : "#FF9A3E", "#FFF0A8").Glow(0.9f),
                    Block(0.8f * size, 0.1f, 0.8f * size).Turn(0, random.Next(90)).Move(x, -2.32f, z).Colour("#C85A7A"));
            }

            Junk(all, V(side * (12 + random.Next(4)), -2.5f, variant == 1 ? 18 : 42), side, random);
        }

        for (var i = 0; i < 3; i++)
            Hang(all, V(-6.5f, 8.2f, 10 + (i * 20)), V(6.5f, 8.2f, 10 + (i * 20)), 1.0f, 5, k =>
                [
                    Lathe(11, (0.02f, -0.24f), (0.17f, -0.23f), (0.30f, -0.09f), (0.30f, 0.09f), (0.15f, 0.24f)).Sharp(80).Scale(1.2f, 1.2f, 1.2f)
                        .Move(0, -0.4f, 0).Colour("#F2402E", "#FF9A5C").Glow(0.75f),
                    Block(0.06f, 0.3f, 0.06f).Move(0, -0.84f, 0).Colour("#FFC23D")]);
        foreach (var x in new[] { -6.5f, 6.5f })
            for (var i = 0; i < 3; i++)
                all.Add(Lathe(7, (0.20f, -3), (0.13f, 8.3f), (0.3f, 8.4f), (0.02f, 8.8f)).Move(x, 0, 10 + (i * 20)).Colour("#5A2A4A", "#C8506A"));
        InOwnColours(all);
    }

    private static void Junk(Sculpt all, Vector3 at, int side, Random random)
    {
        var s = new Sculpt().Add(
            Ball(1.6f, 1.1f, 4.2f, 2.5f, 6).Map(p => p.Y > 0 ? p with { Y = 0.2f + (0.05f * p.Z * p.Z) } : p).Move(0, 0.9f, 0)
                .Colour("#4A2440", "#C8644A"),
            Limb(V(0, 1, 0), V(0, 7.6f, 0), 0.13f, 0.07f, 6, 1).Colour("#7A4A4E"));
        for (var i = 0; i < 5; i++)
            s.Add(Block(0.07f, 0.9f, 3.4f - (i * 0.42f)).Turn(0, side * 12).Move(0, 2.6f + (i * 0.95f), 0.2f)
                .Colour(i % 2 == 0 ? "#C8324E" : "#E8604A", i % 2 == 0 ? "#FF7A5C" : "#FF9A78"));
        s.Add(Ball(0.3f, 4).Move(0, 2.2f, -3.4f).Colour("#FF8A2E", "#FFE27A").Glow());
        all.AddAt(s, at, random.Next(-12, 12));
    }
}
