/*
 * Builds the models of the rides from simple shapes: each field gives Model a name and a lambda
 * that starts from Pickups.Thing(), adds coloured parts and ends with Bake. The z axis runs from
 * back to front, as the car's tail at -0.62 and the rocket's tip at 1.06 show. Lathe profiles are
 * pairs of radius and height, so the rocket's parts are turned by 90 degrees to lie along z. Coil
 * winds 33 points, 45 degrees apart, into four turns that climb from 0.03 to 0.334; with a wire of
 * 0.024 it stays above y 0.
 */
using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Figures;

/// <summary>What the runner rides for a while: all from the property room. They stand where a running hero carries them.</summary>
public static class Mounts
{
    /// <summary>A spear of the paper army; somebody has put a spring below it.</summary>
    public static readonly Model SpringStick = new("SpringStick", () => Pickups.Thing().Add(
        Limb(new(0, 0.32f, 0.20f), new(0, 1.78f, 0.20f), 0.032f, 0.032f, 8, 1).Colour("#A82038", "#FF6A5C").Gloss(0.5f),
        Limb(new(-0.30f, 0.34f, 0.14f), new(0.30f, 0.34f, 0.14f), 0.038f, 0.038f, 8, 1).Colour("#8A4B2C", "#D9A06A"),
        Limb(new(-0.46f, 0.90f, 0.22f), new(0.46f, 0.90f, 0.22f), 0.032f, 0.032f, 8, 1).Colour("#8A4B2C", "#D9A06A"),
        Puff(0.035f, 0.3f, new(0, 0.36f), new(-0.12f, 0.03f), new(0, -0.08f), new(0.12f, 0.03f)).Move(0, 1.84f, 0.20f).Colour("#B8C8E8", "#FFFFFF").Gloss(1),
        Tuft(0.12f, 0.04f, new(0, 1.78f, 0.20f), new(0.14f, 1.74f, 0.10f), new(0.20f, 1.56f, 0.02f)).Colour("#FFC23D", "#FFE98A")).Bake());

    /// <summary>It stands on its own ground, so that it can be pressed together.</summary>
    public static readonly Model Coil = new("Coil", () => Pickups.Thing().Add(
        Tube([.. Enumerable.Range(0, 33).Select(i => new Vector3(
            MathF.Sin(i * MathF.PI / 4) * 0.13f, 0.03f + (i * 0.0095f), (MathF.Cos(i * MathF.PI / 4) * 0.13f) + 0.1f))], _ => new(0.024f), 6, 64)
            .Colour("#7A8AB4", "#F4FAFF")
            .Gloss(1),
        Lathe(12, (0.02f, 0), (0.17f, 0), (0.17f, 0.03f), (0.02f, 0.04f)).Move(0, 0, 0.1f).Colour("#3A3358")).Bake());

    /// <summary>窜天猴, the biggest one of the festival, with its stick; the fuse is behind.</summary>
    public static readonly Model Firework = new("Firework", () => Pickups.Thing().Add(
        Lathe(16, (0.02f, -0.66f), (0.15f, -0.66f), (0.155f, -0.62f), (0.155f, 0.62f), (0.15f, 0.64f))
            .Turn(90).Colour("#B81E38", "#FF5A4E").Gloss(0.6f).Sharp(50),
        Lathe(16, (0.20f, 0.60f), (0.20f, 0.64f), (0.11f, 0.86f), (0.01f, 1.06f)).Turn(90).Colour("#2F6FC4", "#7FC4FF").Gloss(0.8f).Sharp(50),
        Band(-0.58f), Band(-0.30f), Band(0.54f),
        Limb(new(0.17f, -0.02f, -1.35f), new(0.17f, -0.02f, 0.5f), 0.022f, 0.026f, 6, 1).Colour("#C8923E", "#FFE08A"),
        Ball(0.05f, 4).Move(0, 0, 1.06f).Colour("#FFC23D").Gloss(1)).Bake());

    /// <summary>Painted boards without a floor: the legs do the work.</summary>
    public static readonly Model PlankCar = new("PlankCar", () =>
    {
        // Kept in a variable because the paired parts are added to it in later steps. The plate's
        // box and its decal share the height 0.55, and the decal is 0.04 narrower; move or resize
        // them together.
        var s = Pickups.Thing().Add(
            // The tail, with its plate and lamps, is what the audience sees.
            Box(1.16f, 0.44f, 0.07f, 0.03f, 2).Move(0, 0.58f, -0.62f).Colour("#D8324A", "#FF7A5C").Gloss(0.6f),
            Box(1.24f, 0.10f, 0.11f, 0.04f).Move(0, 0.37f, -0.66f).Colour("#FFB82E", "#FFE98A").Gloss(0.9f),
            Box(0.56f, 0.17f, 0.03f, 0.012f).Move(0, 0.55f, -0.665f).Colour("#3B2463").BackDecal(Signs.NextScene, 0, 0.55f, 0.52f, 0.14f),
            Box(1.16f, 0.38f, 0.07f, 0.03f, 2).Move(0, 0.55f, 0.82f).Colour("#D8324A", "#FF7A5C").Gloss(0.6f),
            Box(1.12f, 0.05f, 0.52f, 0.02f, 2).Turn(6).Move(0, 0.74f, 0.58f).Colour("#E8503E", "#FF8A6C").Gloss(0.7f),
            Tube([.. Pickups.Ring3(0.14f)], _ => new(0.022f), 6, 18).Turn(-28).Move(0, 0.86f, 0.36f).Colour("#5A2E2E", "#A8623A"));
        // The side board's outline, seen from the side: x becomes the car's z after the turn by
        // -90, y is the height around 0.57. It runs from -0.70 to 0.86 and so covers the ends of
        // the tail and front boards.
        Vector2[] side =
        [
            new(-0.68f, -0.20f), new(-0.70f, 0.14f), new(-0.52f, 0.27f), new(0.02f, 0.22f), new(0.34f, 0.27f), new(0.80f, 0.16f), new(0.86f, -0.20f),
        ];
        // Parts for Both are given at positive x. The board stands at 0.58, half the 1.16 width of
        // tail and front, so that the corners meet.
        s.Both(Puff(0.035f, 0.06f, side).Turn(0, -90).Move(0.58f, 0.57f, 0).Colour("#D8324A", "#FF7A5C").Gloss(0.6f),
            Ball(0.075f, 0.075f, 0.04f, 2, 5).Move(0.44f, 0.64f, -0.665f).Colour("#FFD25E", "#FFF6C0").Glow(0.7f),
            Ball(0.10f, 0.10f, 0.05f, 2, 5).Move(0.40f, 0.60f, 0.86f).Colour("#FFF3C0").Glow(0.6f),
            // Braces over the shoulders
            Tube(
                [new(0.13f, 0.74f, -0.60f), new(0.14f, 0.93f, -0.16f), new(0.13f, 0.93f, 0.08f), new(0.16f, 0.76f, 0.40f)],
                _ => new(0.030f, 0.012f), 6, 12, side: Vector3.UnitX).Colour("#FFF3DC"));
        // The turn by -90 lays the wheel's axis along x. With radius 0.22 at height 0.36 a wheel
        // ends at 0.14, clear of y 0. The hub starts at 0.655, just inside the wheel's outer face
        // at 0.66, so no gap shows.
        foreach (var z in new[] { -0.40f, 0.50f })
            s.Both(Lathe(18, (0.02f, 0), (0.20f, 0), (0.22f, 0.03f), (0.20f, 0.06f), (0.02f, 0.06f))
                .Turn(0, 0, -90).Move(0.60f, 0.36f, z).Colour("#2A2444", "#5A4A7A").Sharp(50),
                Lathe(14, (0.02f, 0), (0.10f, 0), (0.10f, 0.02f), (0.02f, 0.03f)).Turn(0, 0, -90).Move(0.655f, 0.36f, z).Colour("#FFF3DC").Sharp(50));
        return s.Bake();
    });

    /// <summary>
    /// A ring around the rocket's body: its middle radius of 0.168 stands out from the body's
    /// 0.155, and its edges at 0.15 sink into it. It is turned before it is moved, so z is the
    /// place along the finished rocket.
    /// </summary>
    private static Shape Band(float z) =>
        Lathe(16, (0.15f, -0.035f), (0.168f, -0.03f), (0.168f, 0.03f), (0.15f, 0.035f)).Turn(90).Move(0, 0, z).Colour("#FFC23D", "#FFE98A").Gloss(0.9f);
}
