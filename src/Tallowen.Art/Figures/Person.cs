using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Figures;

/// <summary>The body that all heroes and most enemies share: its bones and the parts that everybody has.</summary>
public static class Person
{
    /// <summary>
    /// tail = what hangs from the head (hair, ribbons), cape = what hangs from the shoulders. Closed eyes lie inside the head:
    /// .045 m forwards brings them out, lids to blink, wince for pain.
    /// </summary>
    public static readonly Rig Bones = new("""
        hips   -      0     .48  0
        spine  hips   0     .58  0
        chest  spine  0     .70  0
        head   chest  0     .90  0
        armR   chest  .165  .83  0
        foreR  armR   .235  .675 0
        handR  foreR  .285  .525 .01
        legR   hips   .09   .46  0
        shinR  legR   .10   .28  0
        footR  shinR  .105  .11  -.01
        tailA  head   0     1.30 -.27
        tailB  tailA  0     1.05 -.40
        capeA  chest  0     .86  -.15
        capeB  capeA  0     .64  -.20
        lids   head   0     1.17 .25
        wince  head   0     1.17 .25
        """);

    /// <summary>Hats are made in this place: their origin is the joint of the neck.</summary>
    public static Vector3 HatNode => Bones["head"];

    /// <summary>What is carried on the back hangs on the chest's joint.</summary>
    public static Vector3 BagNode => Bones["chest"];

    /// <summary>Weapons point up and are held at their origin; this is where the right hand's joint carries them.</summary>
    public static readonly Vector3 Grip = new(0.02f, -0.08f, 0.03f), GripAngles = new(70, 0, 0);

    public static Shape Head(string skin, Cell face, float wide = 1, float tall = 1, float jaw = 0.10f) =>
        Ball(0.325f * wide, 0.295f * tall, 0.30f, 2.5f, 9)
            .Map(p => p * V(1 - (jaw * Smooth(0.02f, -0.28f, p.Y)), 1, 1 - (0.06f * Smooth(0, -0.28f, p.Y))))
            .Move(0, 1.19f, 0).Colour(skin).Decal(face, 0, 1.165f, 0.60f, 0.60f).On("head");

    /// <summary>The head with its other eyes: closed, and squeezed shut.</summary>
    public static Shape[] WithLids(Shape head, bool blinks = true) =>
        [head, Lid(head, Makeup.Squeezed).On("wince"), .. blinks ? [Lid(head, Makeup.Closed).On("lids")] : Array.Empty<Shape>()];

    /// <summary>Its upper edge lies a little higher than on the head, or that of the open eye would look out.</summary>
    private static Shape Lid(Shape head, Cell eyes) => head.Copy().Keep(p => p.Z > 0.1f && p.Y is > 1.07f and < 1.27f)
        .Map(p => new(p.X, p.Y + (0.1f * MathF.Max(0, p.Y - 1.17f)), p.Z - 0.035f)).Decal(eyes, 0, 1.165f, 0.60f, 0.60f).Unshaded();

    public static Shape Nose(string colour, float size = 1) =>
        Bump(0.022f * size, 0.018f * size, 0.027f + (0.02f * size), 2, 3).Move(0, 1.135f, 0.275f).Colour(colour).On("head");

    /// <summary>
    /// What swells out of a face or a coat: the front of a ball whose middle lies below. With its back it would have an outline, which
    /// breaks up into dots where it sinks.
    /// </summary>
    public static Shape Bump(float rx, float ry, float rz, float round = 2, int n = 4) => Ball(rx, ry, rz, round, n).Keep(p => p.Z > 0);

    public static Shape Ear(string skin) => Ball(0.05f, 0.06f, 0.035f, 2, 4).Move(0.325f, 1.16f, -0.01f).Colour(skin).On("head");

    /// <summary>Locks in layers over a cap of hair: turn and height from, turn and height to (degrees, 90 is the right), lift, width.</summary>
    public static IEnumerable<Shape> Hair(Vector3 top, Vector3 egg, string low, string high, params (float, float, float, float, float, float)[] locks)
    {
        Vector3 a = Rgb(low), b = Rgb(high);
        Vector3 Hue(Vector3 p) => Vector3.Lerp(a, b, Smooth(1.05f, 1.68f, p.Y));
        yield return Ball(egg.X, egg.Y, egg.Z, 2.3f, 9).Move(top).Colour(Hue).Gloss(0.3f).On("head");
        foreach (var (turn, height, toTurn, toHeight, lift, width) in locks)
            yield return Lock(top, egg, new(turn, height), new(toTurn, toHeight), lift, width).Colour(Hue).Gloss(0.3f).On("head");
    }

    /// <summary>widen lets it swell towards the hand; beside moves it away from a broad chest.</summary>
    public static Shape Sleeve(string colour, float thick = 1, float widen = -0.1f, float beside = 0) =>
        Tube(
            [Bones["armR"] + V(-0.03f + beside, 0.01f, 0), Bones["foreR"] + V(beside, 0, 0), Bones["handR"] + V(beside, 0, 0)],
            t => new(0.078f * thick * (1 + (widen * t))), 10, 8)
            .Colour(colour).On("armR", "foreR", Bones["foreR"], V(0.3f, -1, 0), 0.06f);

    public static Shape Cuff(string colour, float along = 1, float wide = 1, float beside = 0)
    {
        var at = Vector3.Lerp(Bones["foreR"], Bones["handR"], along);
        return Lathe(10, (0.05f, -0.025f), (0.082f * wide, -0.022f), (0.086f * wide, 0), (0.082f * wide, 0.022f), (0.05f, 0.025f))
            .Turn(0, 0, 17).Move(at.X - 0.008f + beside, at.Y + 0.015f, at.Z).Colour(colour).On("foreR");
    }

    /// <summary>Without the shade of the hip that it hangs beside: it would stay dark when he waves.</summary>
    public static Shape[] Hand(string skin, float size = 1, float beside = 0)
    {
        var w = Bones["handR"] + V(beside, 0, 0);
        return
        [
            Ball(0.075f * size, 0.085f * size, 0.08f * size, 2.4f, 5).Turn(0, 0, 12).Move(w.X + 0.018f, w.Y - 0.075f, w.Z).Colour(skin).Unshaded().On("handR"),
            Limb(w + V(-0.02f, -0.045f, 0.05f), w + V(-0.025f, -0.09f, 0.075f), 0.032f * size, 0.028f * size, 8, 2).Colour(skin).Unshaded().On("handR"),
        ];
    }

    /// <summary>Jacket or shirt from the hips to the neck.</summary>
    public static Shape Torso(string low, string high, float wide = 1, float deep = 1, float from = 0.50f) =>
        Tube([V(0, from, 0), V(0, 0.88f, 0)], t => new Vector2(0.185f * wide, 0.15f * deep) * (1 - (0.42f * Smooth(0.62f, 1.05f, t))), 14, 8, 2.6f, 0.5f)
            .Colour(low, high).On("hips", "chest", Bones["spine"], Vector3.UnitY, 0.12f);

    public static Shape TrouserLeg(string colour, float wide = 1, float to = 0.28f) =>
        Tube([V(0.09f, 0.46f, 0), V(0.10f, to, 0)], t => new((0.088f + (0.014f * t)) * wide), 10, 6, 2, 0.25f)
            .Colour(colour).On("legR", "shinR", Bones["shinR"], -Vector3.UnitY, 0.05f);

    public static Shape Shin(string colour) => Limb(V(0.10f, 0.29f, 0), V(0.107f, 0.13f, -0.01f), 0.058f, 0.054f, 9, 3).Colour(colour).On("shinR");

    public static Shape[] Shoe(string body, string sole, string tongue) =>
    [
        Ball(0.089f, 0.030f, 0.158f, 3.4f, 5).Map(p => p + V(0, 0.02f * Smooth(0.05f, 0.15f, p.Z), 0)).Move(0.11f, 0.03f, 0.035f).Colour(sole).On("footR"),
        Ball(0.08f, 0.075f, 0.145f, 2.8f, 6).Map(p => p.Y > 0 ? p * V(1, 1 - (0.3f * Smooth(0, 0.12f, p.Z)), 1) : p).Move(0.11f, 0.085f, 0.035f)
            .Colour(body).Gloss(0.5f).On("footR"),
        Ball(0.055f, 0.055f, 0.05f, 2.4f, 4).Move(0.11f, 0.135f, 0.035f).Colour(tongue).On("footR"),
    ];

    /// <summary>A flat band that hangs down the back from the shoulders and flies in the wind.</summary>
    public static Shape Cape(float width, float thick, float length, float x = 0, float widen = 0)
    {
        var (a, b) = (Bones["capeA"], Bones["capeB"]);
        return Tube(
            [a + V(x, 0.03f, -0.04f), b + V(x, 0, -0.06f), b + V(x, -length, -0.10f)], t => new Vector2(width * (1 + (widen * t)), thick), 8, 10, 5,
            0.2f, Vector3.UnitX)
            .On("capeA", "capeB", b, -Vector3.UnitY, 0.10f);
    }

    public static Vector3 V(float x, float y, float z) => new(x, y, z);
}
