/*
 * Builds a figure as three models, head, outfit and shoes, from simple shapes tied to bones by
 * name. Each recipe begins with a fresh sculpt from New(), adds its shapes and ends with Bake. The
 * models share one space and one skeleton, so shapes that meet must agree in their numbers. The
 * front is towards +Z; side parts are made for the right, at positive X, and then mirrored.
 */
using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;
using static Tallowen.Game.Art.Person;

namespace Tallowen.Game.Art;

/// <summary>The crew of the teahouse, each in three skinned parts: head, outfit, shoes.</summary>
public static class Heroes
{
    private const string Skin = "#FFD5B0";

    /// <summary>
    /// Some tufts pair up by the sign of their first and third numbers, as (84, 50, 82, -22) and
    /// (-84, 50, -82, -22); change both, or the sides no longer match.
    /// </summary>
    public static readonly Model HeadPav = new("Head_PAV", () => Part(
    [
        Head(Skin, Makeup.Pav), Nose("#FFB58C"), Ear(Skin), Ear(Skin).Mirror(),
        .. Hair(V(0, 1.265f, -0.05f), V(0.345f, 0.315f, 0.325f), "#5A2E22", "#C8743C",
            (5, 88, -30, 22, 1.16f, 0.13f), (20, 80, 8, 20, 1.15f, 0.12f), (50, 74, 42, 16, 1.13f, 0.12f), (-50, 74, -62, 12, 1.12f, 0.12f),
            (84, 50, 82, -22, 1.10f, 0.10f), (-84, 50, -82, -22, 1.10f, 0.10f),
            (60, 55, 100, 30, 1.34f, 0.13f), (-60, 55, -100, 30, 1.34f, 0.13f),
            (140, 40, 142, 8, 1.36f, 0.14f), (-140, 40, -140, 4, 1.36f, 0.14f), (180, 25, 184, -8, 1.30f, 0.15f),
            (152, 0, 155, -42, 1.22f, 0.12f), (-152, 0, -156, -42, 1.22f, 0.12f), (180, 0, 180, -52, 1.2f, 0.12f)),
        .. TopKnot(),
    ]));

    public static readonly Model BodyPav = new("Body_PAV", () =>
    {
        // The ring of the collar ends on the point where it began, (0, 0.90, 0.10), so the neck
        // closes. Of the two bands that cross before it the second is thicker, 0.026 against
        // 0.024, and so shows on top.
        const string tea = "#2F7A5A", light = "#57B98A", cream = "#FFF3DC", copper = "#C8743C", dark = "#2B4A46";
        var s = New().Add(
            Torso(tea, light),
            Tube([V(0, 0.485f, 0), V(0, 0.53f, 0)], _ => new(0.198f, 0.163f), 14, 2, 2.6f, 0.4f).Colour(copper).Gloss(0.3f).On("hips"),
            // crossed collar
            Limb(V(-0.10f, 0.90f, 0.10f), V(0.03f, 0.72f, 0.155f), 0.024f, 0.024f, 7, 4).Colour(cream).On("chest"),
            Limb(V(0.10f, 0.90f, 0.10f), V(-0.06f, 0.66f, 0.155f), 0.026f, 0.026f, 7, 4).Colour(cream).On("chest"),
            Tube([V(0, 0.90f, 0.10f), V(0.13f, 0.90f, 0), V(0, 0.905f, -0.12f), V(-0.13f, 0.90f, 0), V(0, 0.90f, 0.10f)], _ => new(0.035f), 8, 14).Colour(cream).On("chest"),
            Ball(0.185f, 0.10f, 0.155f, 2.6f, 6).Move(0, 0.46f, 0).Colour(dark).On("hips"));
        // a small apron and a purse for the tips that never come
        s.Add(Tube([V(0, 0.52f, 0.165f), V(0, 0.36f, 0.19f)], t => new(0.125f + (0.02f * t), 0.02f), 8, 4, 5, 0.4f).Colour(cream).On("hips"),
            Ball(0.05f, 0.055f, 0.035f, 2.2f, 4).Move(0.17f, 0.45f, 0.06f).Colour("#8E4A26", copper).Gloss(0.5f).On("hips"));
        // right sleeve down, left one rolled up
        s.Add(Sleeve(light), Cuff(cream)).Both(Hand(Skin));
        // All of the left arm is made as a right one and mirrored last: the ball sits at X 0.185
        // on "armR" until Mirror takes it across.
        s.Add(Sleeve(Skin, 0.74f).Mirror(), Cuff(cream, 0.08f, 1.12f).Mirror(), Cuff(light, -0.18f, 1.1f).Mirror(),
            Ball(0.088f, 0.10f, 0.088f, 2.3f, 5).Move(0.185f, 0.79f, 0).Colour(light).On("armR").Mirror());
        s.Both(TrouserLeg(dark, 1.04f, 0.22f), Shin(cream), Lathe(10, (0.05f, 0), (0.066f, 0.004f), (0.068f, 0.05f), (0.05f, 0.054f)).Move(0.107f, 0.13f, -0.01f).Colour(cream).On("shinR"));
        // the towel: over the left shoulder, then flying behind him
        s.Add(Tube([V(-0.10f, 0.70f, 0.165f), V(-0.11f, 0.86f, 0.13f), V(-0.10f, 0.935f, 0), V(-0.08f, 0.88f, -0.16f)], _ => new(0.075f, 0.026f), 8, 10, 4, 0.3f, Vector3.UnitX).Colour(cream).On("chest"),
            Cape(0.115f, 0.022f, 0.34f, -0.05f, 0.25f).Colour("#FFFDF2").BackDecal(Makeup.Towel, -0.05f, 0.59f, 0.30f, 0.62f));
        return s.Bake();
    });

    public static readonly Model FeetPav = new("Feet_PAV", () => New().Both(Shoe("#35424E", "#FFF8EA", "#FFF3DC")).Bake());

    /// <summary>
    /// The faces and prints used here are cells of Makeup.Sheet, so the sculpt must carry that same
    /// sheet.
    /// </summary>
    private static Sculpt New() => new(Bones) { Sheet = Makeup.Sheet, Outline = 0.013f };

    private static ModelData Part(Shape[] shapes) => New().Add(shapes).Bake();

    /// <summary>
    /// The pin runs from X -0.20 to 0.20 through a ball of radius 0.10, so both ends stick out. All
    /// three hang on "head" and turn with it.
    /// </summary>
    private static Shape[] TopKnot() =>
    [
        Ball(0.10f, 0.095f, 0.10f, 2.2f, 5).Move(0, 1.62f, -0.14f).Colour("#8A4426", "#D98446").Gloss(0.4f).On("head"),
        Lathe(10, (0.05f, -0.03f), (0.085f, -0.028f), (0.085f, 0.028f), (0.05f, 0.03f)).Turn(-20).Move(0, 1.545f, -0.115f).Colour("#57B98A").On("head"),
        Limb(V(-0.20f, 1.67f, -0.16f), V(0.20f, 1.60f, -0.13f), 0.016f, 0.012f, 6, 2).Colour("#FFC23D").Gloss(0.9f).On("head"),
    ];
}
