/*
 * Builds the models for skills and effects out of turned profiles, tubes and limbs. Each field
 * pairs a name with a lambda that takes a new Sculpt from Thing, adds coloured shapes and returns
 * the baked result. Repeated parts come from loops whose index sets angle, size and tint. Calls on
 * a shape work in order: a part is turned or warped around its own origin, then moved out, and
 * where needed turned again around the middle.
 */
using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;
using static Tallowen.Art.Figures.Person;

namespace Tallowen.Art.Things;

/// <summary>What skills and effects bring into the road. All stand on y = 0 around their middle; let them spin.</summary>
public static class SkillThings
{
    /// <summary>Tea-scented, 3.2 m high.</summary>
    public static readonly Model Tornado = new("Skill_Tornado", () =>
    {
        var s = Thing();
        for (var i = 0; i < 8; i++)
        {
            // Coils widen on the way up, from 0.22 at the lowest to 1.27 at the eighth.
            var wide = 0.22f + (0.15f * i);
            // Thirteen points 0.48 rad apart span 5.76 rad, a little short of a full turn, so each
            // coil stays open. The next one starts 0.9 rad further on, which staggers the gaps.
            // The sine makes the tube 0.06 thick at its ends and 0.18 halfway.
            s.Add(Tube(
                [
                    .. Enumerable.Range(0, 13).Select(k => (k * 0.48f) + (i * 0.9f))
                        .Select(a => V(MathF.Sin(a) * wide, 0.14f + (0.37f * i) + (0.03f * a), MathF.Cos(a) * wide)),
                ],
                t => new(0.06f + (0.12f * MathF.Sin(t * MathF.PI))), 7, 18).Colour("#2F9A6E", i % 2 == 0 ? "#C4F8D8" : "#8FE8B8").Glow(0.25f));
        }

        // Leaves climb from 0.4 to 2.8 while their distance grows from 0.5 to 1.3. Moving before
        // turning swings them around the axis, and steps of 83 degrees give all nine different
        // directions.
        for (var i = 0; i < 9; i++)
            s.Add(Tuft(0.10f, 0.03f, V(0, 0, 0), V(0.14f, 0.06f, 0), V(0.28f, 0, 0)).Move(0.5f + (0.10f * i), 0.4f + (0.3f * i), 0).Turn(0, i * 83)
                .Colour("#2F7A3A", "#A6E05A"));
        return s.Bake();
    });

    /// <summary>Three pot lids that circle around the runner.</summary>
    public static readonly Model Shield = new("Skill_Shield", () =>
    {
        var s = Thing();
        // The first turn tips a lid on edge, the move takes it 0.95 out, and the second turn
        // spreads the three at 0, 120 and 240 degrees. The knob repeats the same steps, so change
        // both chains alike or it leaves its lid.
        for (var i = 0; i < 3; i++)
            s.Add(
                Lathe(16, (0.02f, -0.02f), (0.28f, -0.02f), (0.33f, 0.01f), (0.32f, 0.05f), (0.20f, 0.10f), (0.02f, 0.14f)).Turn(90)
                    .Move(0, 0.85f, 0.95f).Turn(0, i * 120)
                    .Colour("#7E8CB8", "#E8F0FF").Gloss(1).Sharp(40),
                Lathe(8, (0.03f, 0.12f), (0.03f, 0.17f), (0.07f, 0.19f), (0.06f, 0.23f), (0.01f, 0.24f)).Turn(90).Move(0, 0.85f, 0.95f)
                    .Turn(0, i * 120).Colour("#5A2E22", "#C8743C"));
        return s.Bake();
    });

    /// <summary>The lid of the largest pot in the kitchen, carried like a shield; it looks forwards.</summary>
    public static readonly Model Lid = new("Enemy_Lid", static () => Thing().Add(
        Lathe(18, (0.02f, -0.03f), (0.56f, -0.03f), (0.64f, 0.02f), (0.62f, 0.08f), (0.38f, 0.16f), (0.02f, 0.22f))
            .Turn(90).Colour("#8A5A3C", "#FFD9A0").Sharp(40),
        Lathe(10, (0.06f, 0.2f), (0.06f, 0.28f), (0.13f, 0.32f), (0.11f, 0.38f), (0.01f, 0.4f)).Turn(90).Colour("#3B2463", "#7A5AC0")).Bake());

    /// <summary>The note that bends windows: a ring of 1 m, to be blown up.</summary>
    public static readonly Model Ring = new("Skill_Ring", () => Thing().Add(
        Tube([.. Pickups.Ring3(1).Select(p => V(p.X, 0.5f, p.Y))], t => new(0.05f, 0.16f), 8, 36, side: Vector3.UnitY).Colour("#FFB82E", "#FFF6C0")
            .Glow(0.6f)).Bake());

    /// <summary>A wall of ice over one lane.</summary>
    public static readonly Model Ice = new("Skill_Ice", () =>
    {
        var s = Thing();
        // Each entry holds place, size and lean. Size k scales width and height, so the tallest
        // spike, k = 1.5, reaches about 2.4. The foot begins at -0.2 whatever k is, which keeps
        // its rim below the ground when the spike leans.
        foreach (var (x, z, k, lean) in new[]
        {
            (-0.75f, 0.1f, 0.8f, 12f), (-0.3f, -0.15f, 1.25f, 5), (0.2f, 0.1f, 1.5f, -3), (0.65f, -0.1f, 1.0f, -10), (1.0f, 0.15f, 0.6f, -20),
            (-1.05f, -0.1f, 0.5f, 22),
        })
            s.Add(Lathe(6, (0.22f * k, -0.2f), (0.28f * k, 0.5f * k), (0.20f * k, 1.2f * k), (0.004f, 1.6f * k)).Turn(0, x * 90, lean).Move(x, 0, z)
                .Colour("#3F9AE0", "#EFFFFF").Gloss(1).Sharp(20));
        return s.Bake();
    });

    /// <summary>A pillar from the furnace.</summary>
    public static readonly Model Fire = new("Skill_Fire", () =>
    {
        var s = Thing();
        for (var i = 0; i < 5; i++)
        {
            // Five steps of 1.26 rad come to 6.3, about one full circle, so the flames stand
            // evenly on a ring of 0.42. Sizes run 0.8, 1.05, 1.3, 0.8, 1.05.
            float a = i * 1.26f, x = MathF.Sin(a) * 0.42f, z = MathF.Cos(a) * 0.42f, k = 0.8f + (0.25f * (i % 3));
            // The sway bends a flame sideways by up to 0.10 according to height, with i shifting
            // the wave so that neighbours differ. The small flame stands at 1.25 times the ring's
            // radius, outside the large one.
            s.Add(
                Lathe(9, (0.20f * k, 0), (0.36f * k, 0.4f * k), (0.22f * k, 1.0f * k), (0.004f, 1.9f * k))
                    .Map(p => p + V(0.10f * MathF.Sin((p.Y * 4) + i), 0, 0)).Move(x, 0, z)
                    .Colour("#FF7A1E", "#FFE27A").Glow(0.5f),
                Lathe(8, (0.12f * k, 0), (0.22f * k, 0.3f * k), (0.004f, 1.1f * k)).Move(x * 1.25f, 0, z * 1.25f).Colour("#FFB82E", "#FFF6C0").Glow());
        }

        return s.Bake();
    });

    /// <summary>Out of the quiver, open and spinning.</summary>
    public static readonly Model Umbrella = new("Skill_Umbrella", () => Thing().Add(
        Lathe(12, (0.62f, 0), (0.52f, 0.16f), (0.30f, 0.29f), (0.02f, 0.36f))
            .Colour("#1FB8A0")
            .Project((p, _) => Signs.Parasol.At(0.5f + (p.X / 1.26f), 0.5f + (p.Z / 1.26f))).Gloss(0.5f),
        Lathe(12, (0.02f, -0.33f), (0.30f, -0.26f), (0.52f, -0.14f), (0.62f, 0)).Scale(1, -1, 1)
            .Map(p => p * V(1, -1, 1)).Move(0, 0.02f, 0).Colour("#158A80", "#7CFFE0"),
        Limb(V(0, -0.6f, 0), V(0, 0.48f, 0), 0.022f, 0.018f, 6, 1).Colour("#8A4B2C", "#FFE08A"),
        Tube([V(0, -0.6f, 0), V(0.03f, -0.72f, 0), V(0.12f, -0.70f, 0)], _ => new(0.024f), 6, 6).Colour("#FFC23D")).Bend(p => p.Turn(90)).Bake());

    /// <summary>
    /// Gives each model a Sculpt of its own, so no shapes are shared. Umbrella paints with a cell
    /// of Signs, so the sheet has to stay the matching one.
    /// </summary>
    private static Sculpt Thing() => new() { Sheet = Signs.Sheet, Reach = 0.2f, Outline = 0.012f };
}
