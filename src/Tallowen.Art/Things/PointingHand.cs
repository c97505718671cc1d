/*
 * Models a gloved hand from simple solids: balls for palm and folded fingers, two bent tubes for
 * the raised finger and the thumb, turned shapes for sleeve and cuff. Hand gets its tubes from
 * Finger and bakes the sum.
 */
using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Things;

/// <summary>A white glove with one finger up, in the sleeve of the teahouse.</summary>
public static class PointingHand
{
    public static readonly Model Hand = new("PointingHand", static () => Pickups.Thing().Add(
        Ball(0.27f, 0.27f, 0.15f, 2.7f, 6).Colour("#E8DCF4", "#FFFFFF"),
        Finger(0.105f, new(-0.15f, 0.08f, 0.02f), new(-0.16f, 0.45f, 0.02f), new(-0.16f, 0.78f, 0.02f)),
        Ball(0.105f, 5).Move(-0.16f, 0.78f, 0.02f).Colour("#FFFFFF"),
        Ball(0.095f, 0.15f, 0.13f, 2.2f, 5).Move(0.03f, 0.25f, 0.07f).Colour("#E8DCF4", "#FFFFFF"),
        Ball(0.09f, 0.14f, 0.13f, 2.2f, 5).Move(0.16f, 0.22f, 0.07f).Colour("#E8DCF4", "#FFFFFF"),
        Ball(0.08f, 0.12f, 0.11f, 2.2f, 5).Move(0.27f, 0.16f, 0.05f).Colour("#E8DCF4", "#FFFFFF"),
        Finger(0.085f, new(-0.16f, -0.12f, 0.08f), new(-0.34f, 0.05f, 0.10f), new(-0.38f, 0.24f, 0.10f)),
        Ball(0.085f, 4).Move(-0.38f, 0.24f, 0.10f).Colour("#FFFFFF"),
        Lathe(20, (0.02f, -0.62f), (0.30f, -0.62f), (0.31f, -0.40f), (0.24f, -0.28f), (0.02f, -0.26f)).Scale(1, 1, 0.72f).Colour("#2F7A5A", "#6FD0A0"),
        Lathe(20, (0.02f, -0.36f), (0.33f, -0.38f), (0.33f, -0.26f), (0.02f, -0.24f)).Scale(1, 1, 0.74f).Colour("#FFF3DC", "#FFFFFF")).Bake());

    /// <summary>
    /// Keeps one thickness along the whole way. Hand sets a ball of the same radius on the last
    /// point, such as 0.105 at (-0.16, 0.78, 0.02), so move or thicken both together.
    /// </summary>
    private static Shape Finger(float thick, params Vector3[] way) => Tube(way, _ => new(thick), 12, 6).Colour("#F0E6FA", "#FFFFFF");
}
