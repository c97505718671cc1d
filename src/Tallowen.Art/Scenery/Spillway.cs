/*
 * Paints and models one landscape: sky, ground texture and the solid props along both banks. The
 * base class Landscape takes the pieces through overrides; Build fills the sculpt and hands the
 * repeated bank fittings to Outlet and Wheel. Nothing links ground height, texture and props
 * except shared x positions, so a channel or pipe moved in one place must be moved in the others
 * too.
 */
using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Scenery;

/// <summary>Where the Tap lives: a dry river bed between stone walls, pipes that knock.</summary>
public sealed class Spillway() : Landscape("CanyonArena", 2)
{
    protected override Air Light { get; } = new()
    {
        SkyTop = Color.Hex("#2E6F93"), Fog = Color.Hex("#CFE4DC"), Shadow = Color.Hex("#8094B4"),
        Light = Tallowen.Engine.Art.Light.Of("#7E7050", "#B4C4D4", "#A89A88", "#D8F0E8", V(-0.46f, 0.84f, -0.30f)),
    };

    /// <summary>
    /// Pairs of x and height, mirrored about 0. The channel floors at -0.5 span 4.9 to 7.0 on
    /// either side, under the water strips of PaintTile, and the raised bed ends at 3.95, like its
    /// mud.
    /// </summary>
    protected override (float, float)[] GroundLine => [
        (-30, 5), (-9.8f, 5), (-8.6f, 0.1f), (-7.0f, -0.5f), (-4.9f, -0.5f), (-4.25f, -0.04f), (-3.95f, 0), (0, 0.03f), (3.95f, 0), (4.25f, -0.04f),
        (4.9f, -0.5f), (7.0f, -0.5f), (8.6f, 0.1f), (9.8f, 5), (30, 5)];

    protected override void PaintSky(Brush b)
    {
        // The gradient ends in the same colour as Fog, and the flat band starts one unit early, at
        // 329, so no seam shows.
        b.Box(0, 0, 1280, 330, 0, "#2E6F93", "#CFE4DC").Box(0, 329, 1280, 400, 0, "#CFE4DC");
        Cloud(b, 240, 150, 110, "#8FA8B8", "#A8C0C4");
        Cloud(b, 620, 100, 90, "#7E9AB0", "#9AB4BE");
        Cloud(b, 1020, 150, 130, "#8FA8B8", "#A8C0C4");
        // the dam
        b.Fill("M180 330 V214 H1100 V330 Z", "#A4BCC0").Box(170, 204, 940, 18, 4, "#B8CCCC");
        // Each opening is 60 wide and its pale box 32, so an inset of 14 centres it: 230 + 14 =
        // 244.
        for (var i = 0; i < 7; i++) b.Fill($"M{230 + (i * 124)} 330 V272 a30 30 0 0 1 60 0 V330 Z", "#86A4B0").Box(244 + (i * 124), 276, 32, 54, 0, "#B4E4E8");
    }

    protected override void PaintTile(Brush b)
    {
        // The fixed seed gives the same cracks at every painting.
        var random = new Random(4);
        b.Box(-12, 0, 24, 12, 0, "#94A09C");
        // Eight courses of 1.5 fill the 12 units exactly; the 0.06 left between stones lets the
        // base colour show as joints.
        for (var row = 0; row < 8; row++)
            for (var i = 0; i < 24; i++)
                b.Box(-12 + i + (row % 2 * 0.5f) + 0.03f, (row * 1.5f) + 0.03f, 0.94f, 1.44f, 0.08f, (i + row) % 3 == 0 ? "#A4AEA6" : "#9CA8A2");
        foreach (var x in new[] { -7.1f, 4.9f })
        {
            b.Box(x, 0, 2.2f, 12, 0, "#3FA0A8");
            // The furthest ripple starts at 0.2 + 1.0 and is 1.0 long, so it ends at 2.2, the
            // strip's edge.
            for (var i = 0; i < 16; i++) b.Line($"M{x + 0.2f + (i % 3 * 0.5f)} {(i * 0.75f) + 0.2f} q.3 .1 .6 0 t.4 0", "#A8F0E8A0", 0.07f);
        }

        // cracked mud
        b.Box(-4.1f, 0, 8.2f, 12, 0, "#8E7A62").Box(-3.95f, 0, 7.9f, 12, 0, "#D8BE96");
        for (var i = 0; i < 60; i++)
        {
            // x stays below 3.5 because a crack reaches up to 0.45 further right, to the mud's
            // edge at 3.95.
            float x = -3.7f + (random.NextSingle() * 7.2f), y = 0.3f + (random.NextSingle() * 11.2f);
            b.Line($"M{x} {y} l{(random.NextSingle() * 0.5f) - 0.1f} .3 l-.2 .25 M{x + 0.1f} {y + 0.15f} l.35 -.1", "#B0946C90", 0.045f);
        }

        for (var i = 0; i < 8; i++)
            foreach (var x in new[] { -1.25f, 1.25f }) b.Box(x - 0.11f, (i * 1.5f) + 0.35f, 0.22f, 0.85f, 0.08f, "#F4F8E8");
    }

    public override Sculpt New() => new() { Reach = 0.8f, Occluded = new(0.36f, 0.42f, 0.52f) };

    /// <summary>
    /// The variant swaps outlets with wheels and shifts the crossing pipes by 3; random only
    /// scatters the loose blocks.
    /// </summary>
    protected override void Build(Sculpt all, int variant, Random random)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // long pipe with joints, and what comes out of the wall
            all.Add(Tube([V(side * 8.7f, 2.6f, 0), V(side * 8.7f, 2.6f, Length)], _ => new(0.42f), 9, 26, dome: 0.02f).Colour("#3F6A8E", "#9AC8E0"));
            for (var i = 0; i < 8; i++)
            {
                var z = 4 + (i * 7.5f);
                // The inner radius equals the pipe's 0.42, so the collar closes on it once turned
                // to lie along z.
                all.Add(Lathe(9, (0.42f, -0.16f), (0.60f, -0.14f), (0.60f, 0.14f), (0.42f, 0.16f)).Turn(90).Move(side * 8.7f, 2.6f, z)
                    .Colour("#A8561E", "#FFDC7A"));
                // With variant 0, i = 0 puts an outlet at 7.6, about midway between the collars at
                // 4 and 11.5.
                if ((i + variant) % 2 == 0) Outlet(all, side, z + 3.6f, random);
                else Wheel(all, side, z + 3.6f);
                all.Add(Block(0.9f, 0.7f, 0.8f, 0.16f).Turn(0, random.Next(60)).Move(side * (4.8f + random.NextSingle()), 0, z + 1)
                    .Colour("#7E8C90", "#C4D0CC"));
            }

            // Blocks are centred on their position: the pillar tops out at 7.3 and its cap starts
            // at 7.25, so they overlap.
            for (var i = 0; i < 4; i++)
                all.Add(
                    Block(1.5f, 7.4f, 1.8f, 0.12f).Move(side * 10.2f, 3.6f, 8 + (i * 15)).Colour("#7E8E94", "#C8D4D0"),
                    Block(1.9f, 0.5f, 2.2f, 0.08f).Move(side * 10.2f, 7.5f, 8 + (i * 15)).Colour("#A4B4B4", "#E0E8E0"));
        }

        // pipes over the river bed
        for (var i = 0; i < 2; i++)
        {
            // Variant 0 gives 14 and 44, variant 1 gives 17 and 47. Both pipe ends lie inside the
            // long bank pipes, which hides the joins.
            float z = 14 + (i * 30) + (variant * 3);
            all.Add(
                Tube(
                    [V(-8.7f, 2.8f, z), V(-8.5f, 7.4f, z), V(-6.5f, 8.2f, z), V(0, 8.3f, z), V(6.5f, 8.2f, z), V(8.5f, 7.4f, z), V(8.7f, 2.8f, z)],
                    _ => new(0.36f), 9, 22).Colour("#3F6A8E", "#B4DCF0"),
                Lathe(9, (0.36f, -0.2f), (0.56f, -0.18f), (0.56f, 0.18f), (0.36f, 0.2f)).Turn(0, 0, 90).Move(0, 8.3f, z).Colour("#A8561E", "#FFDC7A"),
                Lathe(9, (0.18f, 0), (0.14f, 0.9f)).Move(0, 8.5f, z).Colour("#A8561E", "#FFDC7A"),
                Tube([.. Pickups.Ring3(0.7f).Select(p => V(p.X, 9.4f, z + p.Y))], _ => new(0.11f), 7, 18, side: Vector3.UnitY).Colour("#9A1428", "#FF6A5C"));
        }

        InOwnColours(all);
    }

    /// <summary>
    /// The water's height falls along a root curve, 1.5 at v = -1 to 0 at v = 1, where the foam
    /// ball sits; Max keeps the root from a negative number.
    /// </summary>
    private static void Outlet(Sculpt all, int side, float z, Random random) => all.Add(
        Lathe(10, (0.5f, 0), (0.72f, 0.05f), (0.72f, 0.5f), (0.6f, 0.5f), (0.5f, 0.1f)).Turn(0, 0, side * 90).Move(side * 9.3f, 1.6f, z)
            .Colour("#5A6A7E", "#B4C4CC"),
        Relief(0.8f, 1.8f, 2, 5, (_, v) => 1.5f * MathF.Sqrt(MathF.Max(0, (1 - v) / 2)), true).Turn(0, -side * 90).Move(side * 7.9f, -0.4f, z)
            .Colour("#3FA8C0", "#D8FFFA"),
        Ball(0.5f, 0.2f, 0.6f, 2.1f, 3).Move(side * 7.1f, -0.35f, z).Colour("#D8FFFA", "#FFFFFF"));

    private static void Wheel(Sculpt all, int side, float z)
    {
        // Tilted by 60 degrees, the 0.7 stem rises 0.35 and leans 0.61 inwards from (8.5, 2.9),
        // ending at the wheel's centre (7.9, 3.25).
        all.Add(
            Lathe(8, (0.12f, 0), (0.12f, 0.7f)).Turn(0, 0, side * 60).Move(side * 8.5f, 2.9f, z).Colour("#A8561E", "#FFDC7A"),
            Tube([.. Pickups.Ring3(0.5f)], _ => new(0.09f), 6, 14).Turn(0, 90, side * -30).Move(side * 7.9f, 3.25f, z).Colour("#9A1428", "#FF6A5C"));
        // The quarter turn comes before the tilt, so both spokes lie in the ring's plane.
        for (var i = 0; i < 2; i++) all.Add(Block(0.08f, 0.95f, 0.08f).Turn(i * 90).Turn(0, 0, side * -30).Move(side * 7.9f, 3.25f, z).Colour("#D8323E"));
    }
}
