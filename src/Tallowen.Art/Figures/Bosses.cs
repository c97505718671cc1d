/*
 * Models three bosses and the objects of their fights from simple shapes. The samurai and the
 * barbarian share the rig Bones; the tap has its own, Pipes. Each builder starts a Sculpt, through
 * New for figures and Thing for the loose objects except Mark, gives its shapes a place, colours
 * and, on figures, one or two bones with On, and ends with Bake. Builders read some joints back
 * from the rig, but many coordinates are plain numbers in the same space: after moving a joint,
 * the parts around it have to be moved by hand.
 */
using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;
using static Tallowen.Art.Figures.Person;

namespace Tallowen.Art.Figures;

/// <summary>The three who wait for their last page, and their weapons. Draw the figures at <see cref="Size"/>.</summary>
public static class Bosses
{
    /// <summary>Scale of the object that carries a boss: they are made as tall as a person, so that all movements fit.</summary>
    public const float Size = 2.2f;

    /// <summary>
    /// Each row gives a bone, its parent and its place in the model's space, not relative to the
    /// parent: handR at height .62 hangs below foreR at .88. Parents stand above their children.
    /// Arms and legs have rows for the right side alone; their shapes are added through Both under
    /// these names.
    /// </summary>
    public static readonly Rig Bones = new("""
        hips   -      0     .60  0
        spine  hips   0     .72  0
        chest  spine  0     .90  0
        head   chest  0     1.22 .02
        armR   chest  .37   1.14 0
        foreR  armR   .50   .88  0
        handR  foreR  .56   .62  .03
        legR   hips   .16   .56  0
        shinR  legR   .19   .34  0
        footR  shinR  .20   .13  0
        tailA  chest  0     1.0  -.34
        tailB  tailA  0     1.9  -.36
        capeA  chest  0     1.12 -.26
        capeB  capeA  0     .72  -.36
        """);

    /// <summary>The tap stands on a neck of pipes; his handles are his arms, the wheel on top his crown.</summary>
    public static readonly Rig Pipes = new("""
        hips   -      0     .10  0
        spine  hips   0     .50  -.10
        chest  spine  0     .95  -.14
        head   chest  0     1.36 0
        armR   head   .38   1.60 0
        tailA  head   0     1.98 0
        """);

    /// <summary>甲不离: rust-red lacquer, a pillow for three hundred pages of waiting, gold crescent and banner.</summary>
    public static readonly Model Samurai = new("Boss_Samurai", () =>
    {
        const string lacquer = "#C8442E", dark = "#7E2218", coal = "#2E2A44", gold = "#FFC23D", cloth = "#3B3F78", rope = "#FFE7B0";
        // Plates only returns its shapes, so the caller can pass them to Add or to Both. Each row
        // is a plate with a gold strip, one step lower, 0.012 further out and 7% of the base width
        // wider: 0.24, 0.257 and 0.274 for the skirt. Plates are 1.1 times as high as the step, so
        // neighbours overlap. The row's own shift comes before put, which therefore moves the
        // whole stack as one piece.
        var s = New(Bones);

        // rows of lacquered plates with a gold edge: shoulders and skirt
        Shape[] Plates(float wide, float high, int rows, string bone, Func<Shape, Shape> put) =>
        [
            .. Enumerable.Range(0, rows).SelectMany(i => new[]
            {
                put(Box(wide * (1 + (0.07f * i)), high * 1.1f, 0.055f, 0.02f).Turn(10).Move(0, -high * i, 0.012f * i))
                    .Colour(i % 2 == 0 ? lacquer : dark).Gloss(0.7f).On(bone),
                put(Box(wide * (1 + (0.07f * i)) * 1.01f, 0.018f, 0.03f, 0.008f).Move(0, -high * (i + 0.5f), (0.012f * i) + 0.03f)).Colour(gold)
                    .Gloss(0.9f).On(bone),
            }),
        ];

        // The trunk swells with a sine: its half-width goes from 0.248 at the hips over about
        // 0.308 to 0.279 at the shoulders. On with two bones takes the joint between them and a
        // direction from the first towards the second, upwards here and downwards for the legs.
        // The front is +z, so the star at 0.295 lies before the gold disc at 0.265.
        s.Add(
            Tube([V(0, 0.62f, 0), V(0, 1.17f, 0)], t => new Vector2(0.27f, 0.22f) * (0.92f + (0.22f * MathF.Sin(t * 2.6f))), 16, 7, 2.6f, 0.4f)
                .Colour(dark, "#E8603E").Gloss(0.7f).On("hips", "chest", Bones["spine"], Vector3.UnitY, 0.1f),
            Box(0.40f, 0.07f, 0.06f, 0.02f).Move(0, 1.09f, 0.215f).Colour(gold).Gloss(1).On("chest"),
            Puff(0.03f, 0.25f, Ring(16, _ => 0.095f)).Move(0, 0.92f, 0.265f).Colour(gold).Gloss(1).On("chest"),
            Puff(0.02f, 0.3f, Star(4, 0.06f, 0.025f)).Move(0, 0.92f, 0.295f).Colour(lacquer).Gloss(0.8f).On("chest"),
            Lathe(16, (0.22f, -0.05f), (0.30f, -0.045f), (0.31f, 0.04f), (0.22f, 0.05f)).Scale(1, 1, 0.85f).Move(0, 0.66f, 0).Colour(rope).On("hips"));
        // Order matters: each stack is first moved out to z = 0.245 and then turned round the
        // body's axis, which makes a ring of six. The scale comes last and makes the whole ring
        // wider than it is deep.
        foreach (var turn in new[] { 0f, 60, 120, 180, 240, 300 })
            s.Add(Plates(0.24f, 0.085f, 3, "hips", p => p.Turn(-16).Move(0, 0.57f, 0.245f).Turn(0, turn).Scale(1.1f, 1, 0.95f)));
        // The trouser leg ends at 0.28 and the shin starts at 0.32, so they overlap close to the
        // knee joint at 0.34.
        s.Both(
            Tube([V(0.16f, 0.58f, 0), V(0.185f, 0.28f, 0)], t => new(0.125f + (0.02f * MathF.Sin(t * 3))), 11, 5).Colour(cloth)
                .On("legR", "shinR", Bones["shinR"], -Vector3.UnitY, 0.06f),
            Limb(V(0.187f, 0.32f, 0), V(0.20f, 0.12f, 0), 0.092f, 0.085f, 10, 2).Colour(coal).On("shinR"),
            Box(0.15f, 0.22f, 0.07f, 0.03f).Move(0.195f, 0.22f, 0.075f).Colour(lacquer).Gloss(0.7f).On("shinR"),
            Ball(0.112f, 0.07f, 0.17f, 2.8f, 5).Move(0.205f, 0.07f, 0.045f).Colour(coal).On("footR"),
            Box(0.22f, 0.03f, 0.34f, 0.014f).Move(0.205f, 0.016f, 0.04f).Colour(rope).On("footR"));
        // The sleeve runs through the rig's own joints and follows them when Bones changes.
        // Forearm guard and fist stand at plain numbers and would stay behind.
        s.Both(
            Tube([V(0.33f, 1.14f, 0), Bones["foreR"], Bones["handR"]], t => new(0.118f - (0.03f * t)), 11, 8).Colour(cloth)
                .On("armR", "foreR", Bones["foreR"], V(0.2f, -1, 0), 0.08f),
            Lathe(11, (0.07f, -0.10f), (0.108f, -0.09f), (0.118f, 0.07f), (0.08f, 0.085f)).Turn(0, 0, 14).Move(0.535f, 0.73f, 0.015f).Colour(lacquer)
                .Gloss(0.7f).On("foreR"),
            Ball(0.115f, 0.12f, 0.115f, 2.5f, 6).Move(0.575f, 0.545f, 0.035f).Colour(coal).On("handR"));
        // The quarter turn makes the plates face outwards before they are moved to the shoulder.
        // Four rows drop by 3 * 0.105 = 0.315 in all, and the gold cap sits over the upper edge of
        // the first.
        s.Both(Plates(0.34f, 0.105f, 4, "armR", p => p.Turn(-20).Turn(0, 90).Move(0.44f, 1.20f, 0)))
            .Both(Ball(0.16f, 0.09f, 0.17f, 2.6f, 5).Turn(0, 0, -18).Move(0.385f, 1.225f, 0).Colour(gold).Gloss(0.9f).On("armR"));

        // mask with glowing eyes, white beard, helmet, neck guard, crescent
        s.Add(
            Ball(0.225f, 0.215f, 0.21f, 2.5f, 7).Move(0, 1.40f, 0.03f).Colour(coal).Decal(Makeup.MaskSamurai, 0, 1.40f, 0.44f, 0.44f).On("head"),
            Ball(0.275f, 0.235f, 0.275f, 2.2f, 8).Map(p => p.Y < 0 ? p * V(1, 0.12f, 1) : p).Move(0, 1.475f, 0).Colour(dark, lacquer).Gloss(0.8f)
                .On("head"));
        // The chin tuft starts at x = 0 and the moustache at 0.02, so the mirrored halves meet in
        // the middle of the face.
        s.Both(
            Tuft(0.045f, 0.03f, V(0.02f, 1.335f, 0.23f), V(0.12f, 1.33f, 0.255f), V(0.22f, 1.23f, 0.25f)).Colour("#FFFFFF").On("head"),
            Tuft(0.05f, 0.04f, V(0, 1.26f, 0.2f), V(0.02f, 1.19f, 0.26f), V(0.01f, 1.06f, 0.26f)).Colour("#FFFFFF").On("head"));
        // Seven ribs from -153 to 153 degrees, the fourth straight to the front; the gap at the
        // back is 54 degrees instead of 51.
        for (var i = 0; i < 7; i++)
            s.Add(Tube([V(0, 1.715f, 0), V(0, 1.66f, 0.185f), V(0, 1.50f, 0.285f)], _ => new(0.014f), 5, 6).Turn(0, (i - 3) * 51).Colour(gold)
                .Gloss(0.9f).On("head"));
        // Map lifts the guard's lower rim at the front to free the face: with z of 0.2 or more, a
        // point at height 1.24 rises by 0.27 to 1.51, while the top edge and the back stay. Colour
        // bands are 1/22 high, so 1.30 gives 28, lacquer, and 1.35 gives 29, dark. The crescent
        // follows an arc of about 106 degrees to each side of its lowest point. Max is needed
        // there because the sine of a rounded pi can fall just below zero, and Pow would turn that
        // into NaN.
        s.Add(
            Lathe(24, (0.28f, 1.235f), (0.40f, 1.24f), (0.41f, 1.26f), (0.36f, 1.36f), (0.29f, 1.48f), (0.2f, 1.49f))
                .Map(p => p + V(0, 0.27f * Smooth(-0.02f, 0.2f, p.Z) * Smooth(1.49f, 1.25f, p.Y), 0))
                .Colour(p => Rgb((int)(p.Y * 22) % 2 == 0 ? lacquer : dark)).Gloss(0.6f).On("head"),
            Box(0.32f, 0.035f, 0.12f, 0.015f).Turn(14).Move(0, 1.525f, 0.275f).Colour(gold).Gloss(0.9f).On("head"),
            Tube(
                [.. Enumerable.Range(0, 9).Select(i => ((i / 8f) - 0.5f) * 3.7f)
                .Select(a => V(MathF.Sin(a) * 0.31f, 1.86f - (MathF.Cos(a) * 0.31f), 0.27f))],
                t => new(0.024f, 0.004f + (0.062f * MathF.Pow(MathF.Max(0, MathF.Sin(t * MathF.PI)), 0.8f))), 8, 20, 2, 0.3f, Vector3.UnitZ)
                .Colour("#FFB52E", "#FFE58A").Gloss(1).Sharp(70).On("head"));

        // banner and pillow
        s.Add(
            Limb(V(0, 0.95f, -0.30f), V(0, 2.62f, -0.34f), 0.022f, 0.018f, 7, 3).Colour(coal).On("chest"),
            Limb(V(-0.03f, 2.56f, -0.34f), V(0.50f, 2.56f, -0.34f), 0.016f, 0.016f, 6, 1).Colour(coal).On("chest"),
            Box(0.44f, 1.05f, 0.02f, 0.008f).Move(0.25f, 2.02f, -0.34f).Colour("#A8382A", "#E8603E").Decal(Makeup.Banner, 0.25f, 2.02f, 0.42f, 1.05f)
                .On("chest"),
            Ball(0.27f, 0.17f, 0.10f, 3.2f, 7).Turn(0, 0, 8).Move(0, 0.95f, -0.31f).Colour("#C4D4F4", "#FFFFFF").On("chest"),
            Box(0.03f, 0.40f, 0.24f, 0.01f).Move(0.13f, 0.95f, -0.30f).Colour(rope).On("chest"),
            Box(0.03f, 0.40f, 0.24f, 0.01f).Move(-0.13f, 0.95f, -0.30f).Colour(rope).On("chest"));
        return s.Bake();
    });

    /// <summary>霍霍: round as a drum, reading glasses, a carpet for a cape.</summary>
    public static readonly Model Barbarian = new("Boss_Barbarian", () =>
    {
        const string skin = "#F0A878", light = "#FFCBA0", fur = "#5A3A3E", brown = "#8A5A44", gold = "#FFC23D", beard = "#D9562E";
        // The belly reaches from 0.46 to 1.30, and its bend at the spine is given 0.16 where the
        // slimmer samurai has 0.1. Map pleats the fur skirt: seven waves round the axis change its
        // radius by up to 6%, fully at the hem of 0.36 and not at all from 0.5 upwards, so the
        // belt sits on a smooth edge.
        var s = New(Bones).Add(
            Ball(0.44f, 0.42f, 0.38f, 2.3f, 10).Move(0, 0.88f, 0).Colour("#E0905E", light).On("hips", "chest", Bones["spine"], Vector3.UnitY, 0.16f),
            Ball(0.30f, 0.24f, 0.10f, 2.2f, 7).Move(0, 0.80f, 0.31f).Colour(light).On("hips"),
            Ball(0.03f, 0.03f, 0.02f, 2, 3).Move(0, 0.74f, 0.41f).Colour("#C8704A").On("hips"),
            Tube([V(0, 0.58f, 0), V(0, 0.68f, 0)], _ => new(0.425f, 0.37f), 16, 2, 2.3f, 0.4f).Colour(brown).Gloss(0.3f).On("hips"),
            Puff(0.04f, 0.3f, Ring(16, _ => 0.13f)).Move(0, 0.62f, 0.40f).Colour(gold, "#FFF0A0").Gloss(1).On("hips"),
            Lathe(20, (0.26f, 0.36f), (0.40f, 0.38f), (0.42f, 0.58f), (0.30f, 0.62f))
                .Map(p => p * (Vector3.One + (V(1, 0, 1) * 0.06f * Smooth(0.5f, 0.36f, p.Y) * MathF.Sin(7 * MathF.Atan2(p.X, p.Z)))))
                .Colour(fur, brown).Sharp(60).On("hips"),
            Tube([V(-0.30f, 1.20f, 0.12f), V(0, 0.96f, 0.40f), V(0.40f, 0.72f, 0.12f)], _ => new(0.045f, 0.02f), 7, 8).Colour(brown).On("chest"));
        // Elbow and hand are pushed out by 0.05 to clear the round body, and bracer and fist are
        // placed to match. The bend still uses the joint itself, since that is where the bone
        // turns.
        s.Both(
            Tube([V(0.30f, 1.14f, 0), Bones["foreR"] + V(0.05f, 0, 0), Bones["handR"] + V(0.05f, 0, 0)], t => new(0.15f - (0.035f * t)), 11, 8)
                .Colour(skin, light).On("armR", "foreR", Bones["foreR"], V(0.2f, -1, 0), 0.08f),
            Lathe(11, (0.08f, -0.07f), (0.135f, -0.06f), (0.14f, 0.06f), (0.09f, 0.07f)).Turn(0, 0, 14).Move(0.585f, 0.74f, 0.015f).Colour(fur, brown)
                .On("foreR"),
            Ball(0.135f, 0.135f, 0.13f, 2.5f, 6).Move(0.62f, 0.545f, 0.035f).Colour(skin).On("handR"),
            Ball(0.24f, 0.14f, 0.22f, 2.2f, 6).Turn(0, 0, -20).Move(0.36f, 1.20f, -0.02f).Colour(fur, "#9A6A5A").On("armR"));
        // The leg is one tube down to 0.14. The fur boot, 0.14 to 0.15 in radius, hides its lower
        // end, which has narrowed to 0.115.
        s.Both(
            Tube([V(0.17f, 0.52f, 0), V(0.20f, 0.14f, 0)], t => new(0.13f - (0.015f * t)), 10, 4).Colour(skin)
                .On("legR", "shinR", Bones["shinR"], -Vector3.UnitY, 0.06f),
            Lathe(11, (0.08f, 0.08f), (0.14f, 0.09f), (0.15f, 0.26f), (0.09f, 0.27f)).Move(0.20f, 0, 0).Colour(fur, brown).On("shinR"),
            Ball(0.13f, 0.08f, 0.19f, 2.8f, 5).Move(0.205f, 0.08f, 0.045f).Colour(brown).On("footR"));

        // small head, big beard, horned helmet, glasses
        s.Add(
            Ball(0.235f, 0.21f, 0.205f, 2.5f, 8).Move(0, 1.42f, 0.05f).Colour(skin).Decal(Makeup.MaskBarbarian, 0, 1.42f, 0.46f, 0.46f).On("head"),
            Ball(0.045f, 0.04f, 0.05f, 2.2f, 4).Move(0, 1.385f, 0.265f).Colour("#F08A5E").On("head"),
            Tube(
                [V(0, 1.28f, 0.20f), V(0, 1.12f, 0.34f), V(0, 0.90f, 0.41f)],
                t => new Vector2(0.23f, 0.10f) * ((MathF.Pow(1 - t, 0.6f) * (0.75f + (0.6f * t))) + 0.03f), 10, 8).Colour("#A8361E", beard).On("head"),
            Ball(0.27f, 0.21f, 0.25f, 2.2f, 8).Map(p => p.Y < 0 ? p * V(1, 0.1f, 1) : p).Move(0, 1.52f, 0.02f).Colour("#7E8CB0", "#E0E8FA")
                .Gloss(0.9f).On("head"),
            Lathe(18, (0.25f, -0.03f), (0.285f, -0.025f), (0.285f, 0.025f), (0.25f, 0.03f)).Scale(1, 1, 0.94f).Move(0, 1.52f, 0.02f).Colour(gold)
                .Gloss(1).On("head"));
        // Horns taper from a radius of about 0.079 to 0.004; the added 0.05 keeps the tip from
        // shrinking to nothing.
        s.Both(
            Tube([V(0.24f, 1.58f, 0), V(0.44f, 1.64f, 0.02f), V(0.50f, 1.86f, 0.06f)], t => new(0.075f * (MathF.Pow(1 - t, 0.7f) + 0.05f)), 9, 8)
                .Colour("#E8C890", "#FFF6E0").Gloss(0.6f).On("head"),
            Tuft(0.06f, 0.04f, V(0.02f, 1.33f, 0.25f), V(0.15f, 1.34f, 0.27f), V(0.28f, 1.22f, 0.24f)).Colour(beard).On("head"));

        // the carpet
        Vector3 a = Bones["capeA"], b = Bones["capeB"];
        // The carpet hangs from 1.20 to 0.24 and widens from 0.34 to 0.44 on each side; UnitX
        // keeps its broad side across the back. The decal, centred at 0.72 with a size of 0.90 by
        // 1.0, spans 0.22 to 1.22 and so just covers it. Change the path and the decal together.
        s.Add(Tube(
            [a + V(0, 0.08f, -0.08f), b + V(0, 0.02f, -0.14f), b + V(0, -0.48f, -0.20f)], t => new(0.34f + (0.10f * t), 0.03f), 10, 10, 6, 0.1f,
            Vector3.UnitX).Colour("#8E2840", "#C8485A").BackDecal(Makeup.Carpet, 0, 0.72f, 0.90f, 1.0f).On("capeA", "capeB", b, -Vector3.UnitY, 0.14f));
        // The fringe starts 0.02 above the carpet's end, which hides its roots, and hangs on capeB
        // alone to swing with the hem.
        for (var i = 0; i < 7; i++)
            s.Add(Tuft(
                0.035f, 0.02f, b + V((i - 3) * 0.13f, -0.46f, -0.20f), b + V((i - 3) * 0.13f, -0.53f, -0.21f),
                b + V((i - 3) * 0.135f, -0.60f, -0.21f)).Colour("#FFE7B0").On("capeB"));
        return s.Bake();
    });

    /// <summary>水龙头: a brass tap as big as a house. Drips when sad.</summary>
    public static readonly Model Water = new("Boss_Water", () =>
    {
        const string low = "#A8561E", high = "#FFDC7A", pipe = "#3F6A8E", shine = "#A8D8F0", red = "#D8323E";
        var s = New(Pipes);
        // One On call blends two bones, so the neck, which bends at two joints, needs two tubes.
        // They share the middle stretch from 0.45 to 0.95, where spine carries the end of one and
        // the start of the other.
        Vector3[] neck = [V(0, -0.1f, 0.1f), V(0, 0.45f, -0.12f), V(0, 0.95f, -0.18f), V(0, 1.40f, 0)];
        s.Add(
            Tube(neck[..3], t => new(0.21f - (0.03f * t)), 14, 8, 2, 0.1f).Colour(pipe, shine).Gloss(0.9f)
                .On("hips", "spine", Pipes["spine"], Vector3.UnitY, 0.25f),
            Tube(neck[1..], t => new(0.185f), 14, 8, 2, 0.1f).Colour(pipe, shine).Gloss(0.9f)
                .On("spine", "chest", Pipes["chest"], Vector3.UnitY, 0.22f));
        // Each collar hides a stretch of pipe and hangs on a single bone, so it stays rigid while
        // the pipe bends. Its share along the neck and its bone have to be chosen together.
        foreach (var (t, bone) in new[] { (0.05f, "hips"), (0.36f, "spine"), (0.68f, "chest") })
            s.Add(Lathe(14, (0.18f, -0.07f), (0.26f, -0.065f), (0.26f, 0.065f), (0.18f, 0.07f)).Move(Along(neck, t)).Colour(low, high).Gloss(1).On(bone));
        // Both of these pipes belong to hips, so the sign of x alone mirrors them.
        foreach (var x in new[] { -1, 1 })
            s.Add(
                Tube([V(x * 0.5f, -0.1f, 0), V(x * 0.46f, 0.34f, -0.05f), V(x * 0.16f, 0.42f, -0.1f)], _ => new(0.09f), 10, 8).Colour(pipe, shine)
                    .Gloss(0.9f).On("hips"),
                Lathe(11, (0.08f, -0.04f), (0.13f, -0.035f), (0.13f, 0.035f), (0.08f, 0.04f)).Move(x * 0.5f, 0.08f, 0).Colour(low, high).Gloss(1)
                    .On("hips"));

        // the tap's body, spout and face
        s.Add(Ball(0.42f, 0.37f, 0.40f, 2.5f, 10).Move(0, 1.62f, 0.02f).Colour(low, high).Gloss(1).Decal(Makeup.MaskTap, 0, 1.68f, 0.74f, 0.51f).On("head"),
            Tube([V(0, 1.44f, 0.30f), V(0, 1.46f, 0.66f), V(0, 1.36f, 0.84f), V(0, 1.16f, 0.87f)], t => new(0.155f - (0.02f * t)), 13, 10, 2, 0.05f)
                .Colour(low, high).Gloss(1).On("head"),
            Lathe(14, (0.11f, 1.08f), (0.17f, 1.085f), (0.17f, 1.17f), (0.13f, 1.19f)).Move(0, 0, 0.87f).Colour(low, high).Gloss(1).On("head"),
            Lathe(12, (0.004f, 1.095f), (0.115f, 1.095f)).Scale(1, -1, 1).Move(0, 2.185f, 0.87f).Colour("#1E3A5A").On("head"),
            Lathe(9, (0.004f, 0.86f), (0.065f, 0.92f), (0.055f, 0.98f), (0.004f, 1.09f)).Move(0, 0, 0.87f).Colour("#3F9AF0", "#C4F4FF").Gloss(1)
                .On("head"),
            // crown: the wheel
            Lathe(12, (0.12f, 1.94f), (0.15f, 1.95f), (0.09f, 2.06f), (0.09f, 2.16f)).Colour(low, high).Gloss(1).On("tailA"),
            Tube([.. Pickups.Ring3(0.34f).Select(p => V(p.X, 2.20f, p.Y))], _ => new(0.06f), 9, 26, side: Vector3.UnitY).Colour("#9A1428", "#FF6A5C")
                .Gloss(0.9f).On("tailA"),
            Ball(0.11f, 0.08f, 0.11f, 2.3f, 5).Move(0, 2.20f, 0).Colour(high).Gloss(1).On("tailA"));
        // Five spokes and knobs, 72 degrees apart. The knobs are moved out to 0.36 before the
        // turn, otherwise they would all end up in one place. Like the rim they hang on tailA,
        // which lies on the wheel's axis, so the wheel can spin without wobbling.
        for (var i = 0; i < 5; i++)
            s.Add(
                Limb(V(0, 2.20f, 0), V(0, 2.20f, 0.33f), 0.035f, 0.035f, 7, 1).Turn(0, i * 72).Colour(red).Gloss(0.8f).On("tailA"),
                Ball(0.075f, 0.12f, 0.075f, 2.3f, 5).Move(0, 2.27f, 0.36f).Turn(0, i * 72).Colour("#FFB82E", "#FFF0A0").Gloss(1).On("tailA"));
        // side valves: his ears and fists
        s.Both(
            Limb(V(0.36f, 1.60f, 0), V(0.56f, 1.60f, 0), 0.085f, 0.085f, 10, 1).Colour(low, high).Gloss(1).On("armR"),
            Lathe(8, (0.05f, -0.035f), (0.20f, -0.03f), (0.20f, 0.03f), (0.05f, 0.035f)).Turn(0, 0, 90).Move(0.62f, 1.60f, 0)
                .Colour("#1F5FA8", "#6FC4FF").Gloss(0.9f).On("armR"));
        return s.Bake();
    });

    /// <summary>With a bookmark's ribbon: he has kept his page.</summary>
    public static readonly Model Spear = new("Boss_Spear", () =>
    {
        var s = Thing().Add(
            Limb(V(0, -0.75f, 0), V(0, 1.15f, 0), 0.028f, 0.028f, 8, 3).Colour("#7A3B2E", "#B8683E"),
            Lathe(10, (0.02f, 1.08f), (0.05f, 1.10f), (0.05f, 1.18f), (0.02f, 1.2f)).Colour("#FFC23D").Gloss(1),
            Puff(0.035f, 0.45f, [new(0, 1.70f), new(-0.10f, 1.42f), new(-0.05f, 1.18f), new(0.05f, 1.18f), new(0.10f, 1.42f)])
                .Colour("#9FD8F5", "#F4FCFF").Gloss(1).Sharp(25));
        // The tassel's four tufts start on the axis at 1.12, inside the gold collar that reaches
        // from 1.08 to 1.20, so their roots don't show.
        for (var i = 0; i < 4; i++)
            s.Add(Tuft(0.05f, 0.035f, V(0, 1.12f, 0), V(0.06f, 1.06f, 0.05f), V(0.075f, 0.86f, 0.05f)).Turn(0, i * 90).Colour("#FF4B5C"));
        return s.Add(Tube(
            [V(0.02f, 1.10f, 0), V(0.14f, 0.94f, 0.02f), V(0.08f, 0.74f, 0.04f), V(0.20f, 0.58f, 0.02f)], _ => new(0.05f, 0.01f), 6, 9, 5,
            0.1f).Colour("#2FA8A0", "#8FF0DC")).Bake();
    });

    /// <summary>Butcher-size and worn thin by sharpening.</summary>
    public static readonly Model Blade = new("Boss_Blade", () => Thing().Add(
        Limb(V(0, -0.12f, 0), V(0, 0.10f, 0), 0.036f, 0.034f, 8, 2).Colour("#6A3428", "#A8623A"),
        Box(0.16f, 0.05f, 0.09f, 0.02f).Move(0.02f, 0.12f, 0).Colour("#FFC23D").Gloss(1),
        Ball(0.05f, 4).Move(0, -0.14f, 0).Colour("#FFC23D").Gloss(1),
        Puff(
            0.03f, 0.45f,
            [new(0.06f, 0.92f), new(-0.06f, 0.80f), new(-0.05f, 0.14f), new(0.07f, 0.14f), new(0.18f, 0.34f), new(0.15f, 0.55f), new(0.24f, 0.78f)])
            .Colour("#8FA8C8", "#F8FCFF").Gloss(1).Sharp(25)).Bake());

    /// <summary>Comes out of the road where the ground cracked.</summary>
    public static readonly Model Spike = new("Boss_Spike", () =>
    {
        var s = Thing();
        // k scales width and height, but each foot stays at -0.2, so that a leaning spike does not
        // lift out of the ground. The lean follows the place: x = 0.5 tips it by 15 degrees, away
        // from the middle one, which stands upright at 1.7. The second is 0.66 * 1.7 = 1.12 high.
        foreach (var (x, z, k) in new[] { (0f, 0f, 1f), (0.5f, 0.2f, 0.66f), (-0.46f, -0.2f, 0.74f), (0.1f, -0.5f, 0.6f), (-0.15f, 0.5f, 0.55f) })
            s.Add(Lathe(7, (0.34f * k, -0.2f), (0.26f * k, 0.3f * k), (0.004f, 1.7f * k)).Turn(z * 30, 0, x * -30).Move(x, 0, z)
                .Colour("#6A4A5E", "#F2C8A8").Sharp(30));
        return s.Bake();
    });

    /// <summary>
    /// Built round the origin, with the widest part just below it and the point upwards. The small
    /// glowing ball is a highlight, half sunk into the side towards -z.
    /// </summary>
    public static readonly Model Drop = new(
        "Boss_Drop",
        () => Thing().Add(
            Lathe(14, (0.004f, -0.34f), (0.24f, -0.26f), (0.33f, -0.04f), (0.22f, 0.22f), (0.004f, 0.52f)).Colour("#1F7AE0", "#B4F0FF").Gloss(1),
            Ball(0.07f, 0.09f, 0.05f, 2, 4).Move(-0.12f, 0.04f, -0.25f).Colour("#FFFFFF").Glow()).Bake());

    /// <summary>One metre of the jet along z; scale it to its length.</summary>
    public static readonly Model Jet = new(
        "Boss_Jet",
        () => Thing().Add(
            Tube([V(0, 0, 0), V(0, 0, 1)], _ => new(0.45f), 12, 4, 2, 0.02f).Colour("#2F9AF0", "#C8F6FF").Glow(0.4f),
            Tube([V(0, 0, 0), V(0, 0, 1)], _ => new(0.30f), 10, 2, 2, 0.02f).Move(0.05f, 0.2f, 0).Colour("#FFFFFF").Glow(0.7f)).Bake());

    /// <summary>The mark on the ground that says where something will land; 2 m wide.</summary>
    public static readonly Model Mark = new(
        "Boss_Mark",
        () => new Sculpt { Sheet = Signs.Sheet }.Add(Lathe(28, (1, 0.03f), (0.004f, 0.03f)).Colour("#E8263E")
            .Project((p, _) => Signs.Target.At((p.X / 2) + 0.5f, 0.5f - (p.Z / 2))).Glow(0.6f)).Bake());

    /// <summary>
    /// Decals on figures come from Makeup, so the sheet has to be Makeup's as well. The rig given
    /// here must be the one whose bone names the shapes use in On.
    /// </summary>
    private static Sculpt New(Rig rig) => new(rig) { Sheet = Makeup.Sheet, Outline = 0.022f };

    /// <summary>
    /// Without a rig: shapes of these objects are not tied to bones, and the object moves as a
    /// whole.
    /// </summary>
    private static Sculpt Thing() => new() { Sheet = Signs.Sheet, Outline = 0.02f };
}
