/*
 * Sculpts five crew members as separate head, body and feet models, named by a prefix and the
 * member's id. The parts fit together because they start from New, on the same person's bones and
 * at the same scale, so none of them may be scaled or shifted alone. Whole relies on the naming:
 * it looks up Head_, Body_ and Feet_ with one id and merges the three. WaiterHead and WaiterBody
 * also dress two of the extras, so they take their colours, and the body its sculpt, from the
 * caller.
 */
using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;
using static Tallowen.Art.Figures.Person;

namespace Tallowen.Art.Figures;

/// <summary>The crew of the teahouse, each in three skinned parts: head, outfit, shoes.</summary>
public static class Heroes
{
    /// <summary>
    /// Skin of the waiter and of REN. The others bring their own tone, which has to match between
    /// the head and the bare parts of the body.
    /// </summary>
    private const string Skin = "#FFD5B0";

    /// <summary>
    /// The last colour is the band of the topknot and repeats the light green of the coat in
    /// Body_PAV; recolour both.
    /// </summary>
    public static readonly Model HeadPav = new("Head_PAV", () => Part(WaiterHead(Makeup.Pav, "#5A2E22", "#C8743C", "#57B98A")));

    /// <summary>
    /// WaiterBody returns its sculpt unbaked so that others can add to it; here nothing is added
    /// and it is baked at once.
    /// </summary>
    public static readonly Model BodyPav = new("Body_PAV", () => WaiterBody(New(), "#2F7A5A", "#57B98A").Bake());

    public static readonly Model FeetPav = new("Feet_PAV", () => New().Both(Shoe("#35424E", "#FFF8EA", "#FFF3DC")).Bake());

    /// <summary>
    /// The head is only 0.93 wide, so the ears move inwards by 0.02. The Move stands before Mirror,
    /// which turns it into the opposite shift on the left; after Mirror it would push the left ear
    /// outwards. Two tails of unequal length share the same bones and lie a little apart, which
    /// makes one thick, uneven tail. The feather is bound to head and stays stiff while the tails
    /// swing.
    /// </summary>
    public static readonly Model HeadRen = new("Head_REN", () => Part(
    [
        .. WithLids(Head(Skin, Makeup.Ren, 0.93f, 1.06f, 0.16f)), Nose("#FFB58C", 1.3f), Ear(Skin).Move(-0.02f, 0, 0), Ear(Skin).Move(-0.02f, 0, 0).Mirror(),
        .. Hair(V(0, 1.285f, -0.05f), V(0.325f, 0.325f, 0.315f), "#4A2A62", "#9A62C0",
            (60, 80, -40, 10, 1.18f, 0.16f), (40, 84, -8, 26, 1.10f, 0.13f), (50, 74, 38, 18, 1.12f, 0.12f), (-50, 74, -64, 2, 1.14f, 0.13f),
            (84, 50, 82, -26, 1.08f, 0.10f), (-84, 50, -84, -36, 1.10f, 0.11f), (140, 40, 148, -14, 1.14f, 0.14f),
            (-140, 40, -148, -14, 1.14f, 0.14f), (180, 30, 180, -40, 1.16f, 0.15f)),
        // long tail, bound with straw, and a feather that he calls a prize
        Tail(-0.13f, 1, 0.095f, "#4A2A62", "#9A62C0"), Tail(-0.07f, 0.8f, 0.07f, "#4A2A62", "#9A62C0"),
        Lathe(10, (0.04f, -0.05f), (0.075f, -0.045f), (0.075f, 0.045f), (0.04f, 0.05f)).Turn(-58).Move(0, 1.49f, -0.33f).Colour("#D9A02E", "#FFE27A")
            .On("head"),
        Tuft(0.10f, 0.018f, V(0.18f, 1.46f, -0.16f), V(0.33f, 1.66f, -0.30f), V(0.33f, 1.80f, -0.58f)).Colour("#E8503E", "#FFE27A").On("head"),
    ]));

    /// <summary>The quiver is full of umbrellas. He would rather not talk about it.</summary>
    public static readonly Model BodyRen = new("Body_REN", () =>
    {
        const string plum = "#6A3F80", light = "#A878C4", straw = "#F2C84E", dark = "#3A2A50";
        // The second Torso is the straw cape over the shirt. Scaling its height by 0.86 and
        // lifting it by 0.115 leaves points near y 0.82 where they were, while a point at 0.50
        // rises to 0.545: the shoulders fit and the hem goes up, so the plum shirt shows below.
        // Its Colour comes after Torso and replaces the colours passed there.
        var s = New().Add(
            Torso(plum, light, 0.88f, 0.92f),
            Torso("#D9A02E", straw, 0.95f, 1.0f, 0.66f).Scale(1, 0.86f, 1).Move(0, 0.115f, 0).Colour("#C8923E", straw)
                .BackDecal(Makeup.Patches, -0.02f, 0.74f, 0.22f, 0.22f),
            Tube([V(0, 0.52f, 0), V(0, 0.55f, 0)], _ => new(0.172f, 0.148f), 14, 2, 2.6f, 0.4f).Colour("#8A4B2C").On("hips"),
            Block(0.07f, 0.07f, 0.03f, 0.01f).Move(0, 0.535f, 0.155f).Colour("#FFC23D").Gloss(0.9f).On("hips"),
            Lathe(14, (0.09f, 0.86f), (0.19f, 0.85f), (0.20f, 0.87f), (0.12f, 0.93f)).Scale(1, 1, 0.88f).Colour(plum).On("chest"),
            Ball(0.165f, 0.10f, 0.14f, 2.6f, 6).Move(0, 0.46f, 0).Colour(dark).On("hips"),
            Tube([V(-0.13f, 0.90f, 0.06f), V(0.02f, 0.76f, 0.165f), V(0.17f, 0.58f, 0.08f)], _ => new(0.024f, 0.012f), 6, 6).Colour("#8A4B2C").On("chest"));
        // Sleeve and both cuffs get the same 0.86, so the cuffs stay fitted to the thin arm;
        // change the three together.
        s.Both(Sleeve(plum, 0.86f), Cuff(straw, 0.55f, 0.86f), Cuff(straw, 1, 0.86f)).Both(Hand(Skin, 0.94f)).Both(TrouserLeg(dark, 0.86f, 0.16f));
        // A roll of -0.42 radians, about 24 degrees, leans the quiver's top towards +x, the side
        // of armR, and the small pitch tips it away from the back.
        var slant = Quaternion.CreateFromYawPitchRoll(0, -0.12f, -0.42f);
        // Quiver and umbrellas are drawn upright around their own axis, and At carries each point
        // to the back: first the turn, then the shift. The quiver's origin lands at (0.02, 0.70,
        // -0.27), and a point 0.2 above it at about (0.10, 0.88, -0.29). New contents must go
        // through At as well, or they stay standing inside the body.
        Vector3 At(float x, float y, float z) => Vector3.Transform(V(x, y, z), slant) + V(0.02f, 0.70f, -0.27f);
        s.Add(
            Lathe(14, (0.06f, -0.30f), (0.105f, -0.29f), (0.135f, 0.16f), (0.15f, 0.18f), (0.12f, 0.20f), (0.02f, 0.14f)).Map(p => At(p.X, p.Y, p.Z))
                .Colour("#8A4B2C", "#D9965E").Gloss(0.3f).On("chest"),
            Lathe(14, (0.125f, -0.02f), (0.14f, 0), (0.13f, 0.03f)).Map(p => At(p.X, p.Y, p.Z)).Colour(straw).Gloss(0.5f).On("chest"));
        // One colour for each umbrella; the loop below counts to four and indexes this list
        // directly.
        string[] paper = ["#E8506A", "#2FA8D8", "#FFC531", "#4FBF7A"];
        for (var i = 0; i < 4; i++)
        {
            // Steps of 1.6 radians, a little over a quarter turn, spread the four around a ring of
            // radius 0.055. Every second one sticks out 0.08 further, so the crooks don't touch.
            float x = 0.055f * MathF.Cos(i * 1.6f), z = 0.055f * MathF.Sin(i * 1.6f), up = 0.08f * (i % 2);
            // The umbrellas splay as they rise: the distance from the axis grows by 1.2 for each
            // unit of height above 0.1. At 0.1 it is the plain offset, at the tip at 0.56 it is
            // 1.55 times as much. The crook uses a fixed 1.6 and thus sits on the tip; if the
            // splay changes, that number must follow.
            s.Add(
                Lathe(8, (0.02f, 0.10f + up), (0.062f, 0.20f + up), (0.052f, 0.36f + up), (0.018f, 0.50f + up), (0.006f, 0.56f + up))
                    .Map(p => At(p.X + x + (x * 1.2f * (p.Y - 0.1f)), p.Y, p.Z + z + (z * 1.2f * (p.Y - 0.1f)))).Colour(paper[i]).Gloss(0.4f)
                    .On("chest"),
                Tube(
                    [.. new[]
                    {
                        V(0, 0.54f + up, 0), V(0, 0.62f + up, 0), V(0.05f, 0.65f + up, 0), V(0.07f, 0.60f + up, 0),
                    }.Select(p => At(p.X + (x * 1.6f), p.Y, p.Z + (z * 1.6f)))],
                    _ => new(0.011f), 5, 6).Colour("#FFE08A").Gloss(0.6f).On("chest"));
        }

        return s.Bake();
    });

    /// <summary>
    /// The boot's shaft is bound to the shin and not to the foot, so the ankle can bend below it.
    /// Both parts take the same brown, which hides the seam.
    /// </summary>
    public static readonly Model FeetRen = new(
        "Feet_REN", () => New().Both(Shoe("#8A4B2C", "#F2D8A8", "#F2C84E")).Both(Boot("#8A4B2C", "#F2C84E", 0.24f)).Bake());

    /// <summary>
    /// A broad head made from its own ball instead of Head, so the face picture is placed here, at
    /// y 1.165. The headband takes 17 points at sixteenths of a turn; the last equals the first,
    /// which closes the loop, and the side vector along y makes the strap stand upright. Goggles
    /// are built for x and -x by hand, because Part takes a list of shapes and offers no Both. The
    /// beard narrows to 0.7 at its lower end, measured from its own centre, so that Map must
    /// precede the Move.
    /// </summary>
    public static readonly Model HeadOb = new("Head_OB", () => Part(
    [
        .. WithLids(Ball(0.335f, 0.30f, 0.30f, 3.3f, 9).Move(0, 1.19f, 0).Colour("#F0B48A").Decal(Makeup.Ob, 0, 1.165f, 0.60f, 0.60f).On("head")),
        Nose("#E88A64", 2.1f), Ear("#F0B48A"), Ear("#F0B48A").Mirror(),
        // short hair, band and goggles
        Ball(0.345f, 0.24f, 0.32f, 3.0f, 8).Move(0, 1.36f, -0.045f).Colour("#2B2430", "#54485E").Gloss(0.2f).On("head"),
        Ball(0.33f, 0.23f, 0.20f, 2.8f, 7).Move(0, 1.17f, -0.135f).Colour("#2B2430", "#4A3E54").Gloss(0.2f).On("head"),
        Tube(
            [.. Enumerable.Range(0, 17).Select(i => i * MathF.Tau / 16).Select(a => V(MathF.Sin(a) * 0.355f, 1.41f, (MathF.Cos(a) * 0.335f) - 0.045f))],
            _ => new(0.035f, 0.02f), 6, 24, side: Vector3.UnitY).Colour("#8A4B2C").On("head"),
        .. new[] { 0.115f, -0.115f }.SelectMany(x => new[]
        {
            Lathe(12, (0.03f, -0.03f), (0.10f, -0.03f), (0.105f, 0.02f), (0.075f, 0.035f)).Turn(80).Move(x, 1.44f, 0.315f)
                .Colour("#C8862E", "#FFD86E").Gloss(0.9f).On("head"),
            Bump(0.075f, 0.075f, 0.045f, 2.2f).Move(x, 1.445f, 0.32f).Colour("#2F7FB8", "#A8ECFF").Gloss(1).On("head"),
        }),
        // the beard, tied with a red string
        Ball(0.26f, 0.17f, 0.13f, 2.6f, 6).Map(p => p * V(1 - (0.3f * Smooth(0, -0.17f, p.Y)), 1, 1)).Move(0, 0.975f, 0.235f)
            .Colour("#2B2430", "#5E5068").On("head"),
        Ball(0.075f, 0.045f, 0.045f, 2.2f, 4).Turn(0, 0, 24).Move(0.08f, 1.085f, 0.325f).Colour("#4A3E54").On("head"),
        Ball(0.075f, 0.045f, 0.045f, 2.2f, 4).Turn(0, 0, -24).Move(-0.08f, 1.085f, 0.325f).Colour("#4A3E54").On("head"),
        Tuft(0.13f, 0.09f, V(0, 0.90f, 0.27f), V(0, 0.78f, 0.31f), V(0, 0.60f, 0.28f)).Colour("#2B2430", "#4A3E54").On("head"),
        Lathe(9, (0.05f, -0.02f), (0.085f, -0.015f), (0.085f, 0.015f), (0.05f, 0.02f)).Move(0, 0.79f, 0.305f).Colour("#E8364F").Gloss(0.4f).On("head"),
        Tuft(0.04f, 0.02f, V(0.05f, 0.79f, 0.36f), V(0.13f, 0.80f, 0.38f), V(0.17f, 0.74f, 0.37f)).Colour("#E8364F").On("head"),
        Tuft(0.04f, 0.02f, V(-0.05f, 0.79f, 0.36f), V(-0.13f, 0.80f, 0.38f), V(-0.17f, 0.74f, 0.37f)).Colour("#E8364F").On("head"),
    ]));

    public static readonly Model BodyOb = new("Body_OB", () =>
    {
        const string rust = "#9A3E22", light = "#D9693A", soot = "#33303E", leather = "#7A4A36", brass = "#FFC23D", skin = "#F0B48A";
        // The apron widens from 0.15 to 0.22 within its upper 40 percent and hangs out to z 0.245,
        // in front of the belly. It passes from hips to chest at the spine joint, so it bends with
        // him; pocket and spanner are bound to hips alone and stay with its lower part. The two
        // back straps cross near y 0.74, and the brass ring at 0.73 covers the crossing.
        var s = New().Add(
            Torso(rust, light, 1.42f, 1.36f), Ball(0.27f, 0.13f, 0.215f, 2.8f, 6).Move(0, 0.47f, 0).Colour(soot).On("hips"),
            // apron to the knees, straps crossed on the back
            Tube(
                [V(0, 0.84f, 0.185f), V(0, 0.62f, 0.235f), V(0, 0.42f, 0.245f), V(0, 0.25f, 0.225f)],
                t => new(0.15f + (0.07f * Smooth(0, 0.4f, t)), 0.022f), 8, 8, 5, 0.3f, Vector3.UnitX)
                .Colour("#5A3428", "#A06A48").Gloss(0.25f).On("hips", "chest", Bones["spine"], Vector3.UnitY, 0.1f),
            Box(0.18f, 0.12f, 0.03f, 0.012f).Move(0, 0.52f, 0.278f).Colour(leather).On("hips"),
            Limb(V(0.05f, 0.50f, 0.285f), V(0.05f, 0.66f, 0.285f), 0.012f, 0.012f, 6, 1).Colour("#9FB4C8").Gloss(0.9f).On("hips"),
            Box(0.08f, 0.035f, 0.035f, 0.01f).Move(0.05f, 0.665f, 0.285f).Colour("#9FB4C8").Gloss(0.9f).On("hips"),
            Tube([V(0, 0.53f, 0), V(0, 0.57f, 0)], _ => new(0.272f, 0.222f), 14, 2, 2.8f, 0.4f).Colour(leather).On("hips"),
            Limb(V(-0.17f, 0.88f, -0.14f), V(0.19f, 0.58f, -0.235f), 0.034f, 0.034f, 7, 4).Colour(leather).On("chest"),
            Limb(V(0.17f, 0.88f, -0.14f), V(-0.19f, 0.58f, -0.235f), 0.034f, 0.034f, 7, 4).Colour(leather).On("chest"),
            Tube([.. Pickups.Ring3(0.07f).Select(p => p + V(0, 0.73f, -0.245f))], _ => new(0.022f), 6, 12).Colour(brass).Gloss(1).On("chest"));
        // Bare arms: the sleeve shape takes the skin colour, and only the ball at the shoulder is
        // cloth. The brass band gets 1.46 against the leather's 1.42, so that it lies on top of
        // the leather and is not hidden in it.
        s.Both(
            Ball(0.125f, 0.12f, 0.12f, 2.4f, 6).Move(0.225f, 0.80f, 0).Colour(light).On("armR"), Sleeve(skin, 1.28f, 0.12f, 0.075f),
            Cuff(leather, 0.95f, 1.42f, 0.08f), Cuff(brass, 0.78f, 1.46f, 0.07f).Gloss(0.9f));
        // The legs are shifted by 0.02 before Both mirrors them, so they move apart to the two
        // sides, under the wide hips.
        s.Both(Hand(skin, 1.35f, 0.085f)).Both(TrouserLeg(soot, 1.16f, 0.20f).Move(0.02f, 0, 0));
        return s.Bake();
    });

    /// <summary>
    /// Scaling works from the origin between the feet, so it also spreads them: what was at x 0.107
    /// goes to about 0.131. The toecap at 0.135 and the boot, moved out by 0.014, are set to meet
    /// the widened shoe. Another factor in x means new places for both, and for the trousers in
    /// Body_OB.
    /// </summary>
    public static readonly Model FeetOb = new("Feet_OB", () => New().Both([.. Shoe("#4A3A42", "#2B2430", "#7A4A36").Select(p => p.Scale(1.22f, 1.1f, 1.16f))])
        .Both(
            Ball(0.085f, 0.05f, 0.07f, 2.6f, 4).Move(0.135f, 0.10f, 0.155f).Colour("#C8862E", "#FFD86E").Gloss(0.9f).On("footR"),
            Boot("#4A3A42", "#7A4A36", 0.20f, 1.25f).Move(0.014f, 0, 0)).Bake());

    /// <summary>
    /// The earrings, buns and drumsticks are written for 1 and -1, since Part gets plain shapes;
    /// the sign also flips the tilt of the ribbon ring. Each stick runs from x 0.10 to 0.50 through
    /// the bun at 0.25 and ends in the ball at 0.52. The two ribbons pass from head to tailA, a
    /// bone in the middle and not one of a pair, so both swing together.
    /// </summary>
    public static readonly Model HeadMil = new("Head_MIL", () => Part(
    [
        .. WithLids(Head("#FFDCC0", Makeup.Mil)), Nose("#FFB58C", 0.8f), Ear("#FFDCC0"), Ear("#FFDCC0").Mirror(),
        Ball(0.028f, 3).Move(0.35f, 1.09f, 0).Colour("#FFC531").Gloss(1).On("head"),
        Ball(0.028f, 3).Move(-0.35f, 1.09f, 0).Colour("#FFC531").Gloss(1).On("head"),
        .. Hair(V(0, 1.265f, -0.045f), V(0.35f, 0.32f, 0.33f), "#2A2034", "#6A4A78",
            (20, 84, 12, 20, 1.16f, 0.11f), (0, 86, -14, 20, 1.16f, 0.11f), (40, 80, 38, 16, 1.16f, 0.12f), (-40, 80, -40, 16, 1.16f, 0.12f),
            (62, 70, 62, 4, 1.10f, 0.11f), (-62, 70, -62, 4, 1.10f, 0.11f),
            (80, 50, 78, -40, 1.08f, 0.075f), (-80, 50, -78, -40, 1.08f, 0.075f), (110, 30, 118, -30, 1.08f, 0.13f),
            (-110, 30, -118, -30, 1.08f, 0.13f), (150, 30, 154, -34, 1.08f, 0.14f), (-150, 30, -154, -34, 1.08f, 0.14f),
            (180, 20, 180, -36, 1.08f, 0.13f)),
        .. new[] { 1, -1 }.SelectMany(x => new[]
        {
            // a drumstick through each bun
            Ball(0.15f, 0.14f, 0.15f, 2.2f, 6).Move(x * 0.25f, 1.56f, -0.10f).Colour("#2A2034", "#7A5688").Gloss(0.4f).On("head"),
            Lathe(10, (0.07f, -0.025f), (0.115f, -0.02f), (0.115f, 0.02f), (0.07f, 0.025f)).Turn(0, 0, x * -24).Move(x * 0.205f, 1.455f, -0.09f)
                .Colour("#E8364F").Gloss(0.5f).On("head"),
            Limb(V(x * 0.10f, 1.54f, -0.10f), V(x * 0.50f, 1.66f, -0.12f), 0.018f, 0.018f, 6, 1).Sharp(75).Colour("#FFC878").On("head"),
            Ball(0.045f, 4).Move(x * 0.52f, 1.665f, -0.12f).Colour("#FFF3DC").On("head"),
            Tuft(0.035f, 0.014f, V(x * 0.25f, 1.46f, -0.20f), V(x * 0.34f, 1.26f, -0.32f), V(x * 0.36f, 0.98f, -0.36f)).Colour("#E8364F", "#FF7A5C")
                .On("head", "tailA", Person.Bones["tailA"], V(0, -1, -0.6f), 0.2f),
        }),
    ]));

    /// <summary>Festival dress with sleeves as wide as her voice; the suona on her back is taller than her arm.</summary>
    public static readonly Model BodyMil = new("Body_MIL", () =>
    {
        const string crimson = "#B8263A", light = "#F0564E", marigold = "#FFB52E", ink = "#33283E", white = "#FFF6E8";
        // Twelve pleats push the skirt in and out by 5 percent. The Smooth runs downwards, from
        // nothing at y 0.6 to full at 0.38, so the waist stays round under the sash; V(1, 0, 1)
        // keeps heights unchanged. The marigold hem is a plain ring: its 0.292 is a little more
        // than the 0.289 of the widest pleat, 0.275 * 1.05. Deeper pleats would break through it.
        var s = New().Add(
            Torso(crimson, light, 0.92f, 0.92f),
            Lathe(28, (0.15f, 0.40f), (0.27f, 0.33f), (0.275f, 0.35f), (0.24f, 0.43f), (0.175f, 0.55f), (0.15f, 0.60f))
                .Map(p => p * (Vector3.One + (V(1, 0, 1) * 0.05f * Smooth(0.6f, 0.38f, p.Y) * MathF.Cos(12 * MathF.Atan2(p.X, p.Z)))))
                .Colour(crimson, light).Sharp(70).On("hips"),
            Lathe(28, (0.255f, 0.325f), (0.292f, 0.33f), (0.287f, 0.365f), (0.255f, 0.36f)).Colour(marigold).Gloss(0.4f).On("hips"),
            Tube([V(0, 0.57f, 0), V(0, 0.62f, 0)], _ => new(0.178f, 0.15f), 14, 2, 2.5f, 0.5f).Colour(marigold).Gloss(0.5f).On("hips"),
            Limb(V(-0.10f, 0.90f, 0.10f), V(0.04f, 0.70f, 0.145f), 0.024f, 0.024f, 7, 4).Sharp(75).Colour(white).On("chest"),
            Limb(V(0.10f, 0.90f, 0.10f), V(-0.05f, 0.66f, 0.145f), 0.026f, 0.026f, 7, 4).Sharp(75).Colour(marigold).On("chest"),
            Tuft(0.06f, 0.02f, V(0.02f, 0.60f, 0.16f), V(0.05f, 0.48f, 0.24f), V(0.04f, 0.34f, 0.27f)).Colour(marigold).On("hips"));
        // The bell sleeve and its marigold edge are two lathes with the same squash, tilt and
        // shift, and both hang on foreR. Repeat each change to one in the other, or the edge comes
        // off the cloth.
        s.Both(
            Sleeve(light, 0.95f, 0.2f),
            Lathe(13, (0.10f, -0.11f), (0.18f, -0.15f), (0.185f, -0.13f), (0.10f, 0.05f), (0.06f, 0.10f)).Scale(1, 1, 0.8f).Turn(0, 0, 17)
                .Move(0.272f, 0.565f, 0.005f).Colour(crimson, light).On("foreR"),
            Lathe(13, (0.17f, -0.15f), (0.195f, -0.145f), (0.18f, -0.115f)).Scale(1, 1, 0.8f).Turn(0, 0, 17).Move(0.272f, 0.565f, 0.005f)
                .Colour(marigold).Gloss(0.4f).On("foreR"));
        s.Both(Hand("#FFDCC0", 0.92f)).Both(TrouserLeg(white, 0.78f, 0.16f));
        // the suona
        var slant = Quaternion.CreateFromYawPitchRoll(0, -0.06f, 0.52f);
        // The parts of the suona share one origin, so the same turn and shift on each keeps the
        // instrument whole. Rolled by 0.52 radians, about 30 degrees, it lies across the back at z
        // -0.235 and follows the chest.
        foreach (var part in SuonaShape(1)) s.Add(part.Map(p => Vector3.Transform(p, slant) + V(0.0f, 0.72f, -0.235f)).On("chest"));
        s.Add(Tube([V(0.13f, 0.90f, 0.06f), V(-0.02f, 0.76f, 0.15f), V(-0.17f, 0.58f, 0.07f)], _ => new(0.018f, 0.012f), 6, 6).Colour(ink).On("chest"));
        return s.Bake();
    });

    public static readonly Model FeetMil = new(
        "Feet_MIL",
        () => New().Both(Shoe("#C8263A", "#FFF3DC", "#FFB52E"))
            .Both(Ball(0.035f, 4).Move(0.11f, 0.14f, 0.17f).Colour("#FFB52E", "#FFE27A").On("footR")).Bake());

    /// <summary>
    /// The hat's crown is a ball whose lower half is pressed flat at its centre height, before the
    /// Move to y 1.40, so nothing of it hangs down into the face; the fur ring hides the cut. That
    /// ring closes with a 17th point equal to the first. It starts at the back at y 1.38 and climbs
    /// to 1.44 in front, which frees the forehead. Being round in section, it needs no side vector.
    /// </summary>
    public static readonly Model HeadTud = new("Head_TUD", () => Part(
    [
        .. WithLids(Head("#FFE3D4", Makeup.Tud, 1, 0.98f, 0.04f), blinks: false), Nose("#F7A48C", 1.2f),
        Ball(0.31f, 0.20f, 0.17f, 2.6f, 7).Move(0, 1.14f, -0.155f).Colour("#6A9AB8", "#A8D0E4").Gloss(0.2f).On("head"),
        // fur hat with ear flaps; frost on the brim
        Ball(0.37f, 0.29f, 0.36f, 2.5f, 9).Map(p => p with { Y = MathF.Max(p.Y, 0) }).Move(0, 1.40f, -0.03f)
            .Colour("#3F8FB4", "#A4E4F4").On("head"),
        Tube(
            [.. Enumerable.Range(0, 17).Select(i => i * MathF.Tau / 16)
                .Select(a => V(MathF.Sin(a) * 0.335f, 1.41f - (0.03f * MathF.Cos(a)), (MathF.Cos(a) * -0.32f) - 0.03f))],
            _ => new(0.09f), 9, 20).Colour("#DCEAF8", "#FFFFFF").On("head"),
        Ball(0.085f, 5).Move(0, 1.72f, -0.03f).Colour("#DCEAF8", "#FFFFFF").On("head"),
        .. new[] { 1, -1 }.SelectMany(x => new[]
        {
            Ball(0.06f, 0.15f, 0.11f, 2.4f, 5).Turn(0, 0, x * 8).Move(x * 0.355f, 1.20f, -0.03f).Colour("#3F8FB4", "#8FD8EC").On("head"),
            Limb(V(x * 0.37f, 1.07f, -0.02f), V(x * 0.36f, 0.94f, 0.02f), 0.012f, 0.012f, 5, 1).Sharp(75).Colour("#FFFFFF").On("head"),
            Ball(0.035f, 3).Move(x * 0.36f, 0.92f, 0.02f).Colour("#FFFFFF").On("head"),
        }),
    ]));

    /// <summary>A coat like a snowball on thin legs, with an icebox on the back.</summary>
    public static readonly Model BodyTud = new("Body_TUD", () =>
    {
        const string ice = "#7FC4D9", white = "#FFFFFF", orange = "#FF8A3E", dark = "#3A5A78";
        // The coat is one ball that passes from hips to chest around the spine joint. The upper
        // button is therefore bound to chest and the lower one to hips, so each moves with the
        // cloth beneath it. The scarf's ring repeats its first point at the end to close. Its
        // loose end is a Cape at x -0.19, and the pattern of rings is placed at the same x.
        var s = New().Add(
            Ball(0.285f, 0.26f, 0.26f, 2.25f, 9).Move(0, 0.64f, 0).Colour("#8FB4DC", white).On("hips", "chest", Person.Bones["spine"], Vector3.UnitY, 0.14f),
            Tube([V(0, 0.44f, 0), V(0, 0.46f, 0)], _ => new(0.235f, 0.215f), 14, 2, 2.2f, 0.6f).Colour(ice).On("hips"),
            Bump(0.03f, 0.03f, 0.048f, 2, 3).Move(0, 0.66f, 0.23f).Colour(dark).Gloss(0.7f).On("chest"),
            Bump(0.03f, 0.03f, 0.048f, 2, 3).Move(0, 0.56f, 0.222f).Colour(dark).Gloss(0.7f).On("hips"),
            // scarf, flying
            Tube(
                [
                    V(0, 0.88f, 0.19f), V(0.20f, 0.885f, 0.02f), V(0.10f, 0.88f, -0.17f), V(-0.10f, 0.88f, -0.17f), V(-0.20f, 0.885f, 0.02f),
                    V(0, 0.88f, 0.19f)],
                _ => new(0.062f), 9, 18).Colour("#E86A24", orange).On("chest"),
            Cape(0.075f, 0.022f, 0.42f, -0.19f, 0.2f).Colour("#E86A24", orange).BackDecal(Makeup.Rings, -0.19f, 0.30f, 0.24f, 0.12f),
            Tuft(0.09f, 0.03f, V(0.08f, 0.86f, 0.21f), V(0.13f, 0.74f, 0.29f), V(0.12f, 0.58f, 0.29f)).Colour("#E86A24", orange).On("chest"));
        // icebox with a door that doesn't quite shut, and mist
        s.Add(Box(0.33f, 0.40f, 0.20f, 0.05f, 2).Move(0.02f, 0.68f, -0.33f).Colour("#4FA0C4", "#B4ECF8").Gloss(0.6f).On("chest"),
            Box(0.29f, 0.34f, 0.035f, 0.015f).Turn(0, -10, 0).Move(0.02f, 0.68f, -0.445f).Colour("#DFF6FF", white).Gloss(0.7f).On("chest"),
            Box(0.035f, 0.12f, 0.035f, 0.012f).Move(-0.08f, 0.68f, -0.475f).Colour(orange).Gloss(0.8f).On("chest"),
            Puff(0.02f, 0.3f, Star(6, 0.075f, 0.022f)).Move(0.06f, 0.70f, -0.475f).Colour("#5AB4DC").On("chest"),
            Ball(0.09f, 0.05f, 0.07f, 2.1f, 4).Move(-0.10f, 0.90f, -0.36f).Colour("#E8FAFF", white).Glow(0.4f).On("chest"),
            Ball(0.06f, 0.04f, 0.05f, 2.1f, 4).Move(0.14f, 0.93f, -0.34f).Colour("#E8FAFF", white).Glow(0.4f).On("chest"));
        // Sleeve and cuff share 1.22 and 0.05, which fit them to each other and hold them out from
        // the round coat; the hand gets the same 0.05 so that it stays at the end of the sleeve.
        s.Both(Sleeve("#C4DCF0", 1.22f, 0, 0.05f), Cuff(ice, 1, 1.22f, 0.05f)).Both(Hand("#3F8FB4", 1.02f, 0.05f)).Both(TrouserLeg(dark, 0.62f, 0.13f));
        return s.Bake();
    });

    public static readonly Model FeetTud = new(
        "Feet_TUD", () => New().Both(Shoe("#3F8FB4", "#FFFFFF", "#DCEAF8")).Both(Boot("#3F8FB4", "#FFFFFF", 0.19f, 1.1f)).Bake());

    /// <summary>A hero in his own things, as one model for close-ups.</summary>
    public static ModelData Whole(string id) =>
        MergedModels.Of([.. new[] { "Head_", "Body_", "Feet_" }.Select(part => Model.Named(part + id)!)]).Make(1);

    /// <summary>Bell downwards at y = -0.36, mouthpiece up.</summary>
    public static Shape[] SuonaShape(float size) =>
    [
        Lathe(16, (0.15f, -0.40f), (0.165f, -0.395f), (0.10f, -0.27f), (0.055f, -0.20f), (0.05f, -0.17f)).Scale(size, size, size)
            .Colour("#E0861E", "#FFE66E").Gloss(1),
        Lathe(10, (0.042f, -0.19f), (0.05f, -0.17f), (0.028f, 0.28f), (0.02f, 0.30f)).Scale(size, size, size).Colour("#6A2A22", "#A8503A").Gloss(0.6f),
        .. Enumerable.Range(0, 5).Select(i => Ball(0.013f * size, 3).Move(0, (-0.10f + (i * 0.075f)) * size, -0.04f * size).Colour("#FFE08A").Gloss(0.8f)),
        Lathe(10, (0.02f, 0.29f), (0.05f, 0.30f), (0.05f, 0.32f), (0.015f, 0.33f), (0.012f, 0.40f)).Scale(size, size, size).Colour("#FFC23D").Gloss(1),
        Tuft(0.03f * size, 0.012f * size, V(0, -0.17f, -0.05f) * size, V(-0.06f, -0.26f, -0.08f) * size, V(-0.07f, -0.42f, -0.09f) * size).Colour("#E8364F"),
    ];

    /// <summary>
    /// A shaft for the right leg, so callers use Both. The wide factor changes the radii but not
    /// the height. Colour is chosen by height and switches 0.035 below the top, between the end of
    /// the shaft at 0.045 and the start of the rim at 0.03: with tall 0.24 the change is at 0.205.
    /// Keep tall above 0.125, or the profile turns back on itself.
    /// </summary>
    private static Shape Boot(string colour, string rim, float tall, float wide = 1) =>
        Lathe(
            11, (0.05f, 0.075f), (0.075f * wide, 0.08f), (0.078f * wide, tall - 0.045f), (0.090f * wide, tall - 0.03f), (0.088f * wide, tall),
            (0.05f, tall)).Move(0.107f, 0, -0.01f)
            .Colour(p => Rgb(p.Y > tall - 0.035f ? rim : colour)).Gloss(0.3f).On("shinR");

    /// <summary>Tail of hair on two loose bones.</summary>
    private static Shape Tail(float x, float length, float width, string low, string high)
    {
        // The path starts above and behind the first tail joint, swings out by x and falls past
        // the second one. Only the last two points depend on length, so a shorter tail keeps its
        // arch and loses its end.
        Vector3 root = Bones["tailA"] + V(0, 0.18f, -0.04f), knee = Bones["tailB"];
        // The thickness factor starts at 0.57, peaks near the middle at about 0.8 and falls to
        // 0.02 at the tip, so the tail swells like a brush. The 0.02 keeps the end from shrinking
        // to nothing. Around the knee the hair passes from tailA to tailB, which lets the lower
        // half lag behind.
        return Tube(
            [
                root, root + V(x * 0.6f, 0.05f, -0.14f), knee + V(x, 0.02f, -0.08f), knee + V(x * 1.5f, -0.30f * length, 0),
                knee + V(x * 0.8f, -0.52f * length, -0.10f)],
            t => new Vector2(width, width * 0.8f) * ((MathF.Pow(1 - t, 0.55f) * (0.55f + (1.2f * t))) + 0.02f), 9,
            12).Colour(low, high).Gloss(0.35f).On("tailA", "tailB", knee, -Vector3.UnitY, 0.16f);
    }

    /// <summary>
    /// A new sculpt on each call, because adding shapes changes it; a shared one would collect the
    /// parts of several heroes.
    /// </summary>
    private static Sculpt New() => new(Bones) { Sheet = Makeup.Sheet, Outline = 0.013f };

    private static ModelData Part(Shape[] shapes) => New().Add(shapes).Bake();

    /// <summary>The waiter's head; others have copied his hair.</summary>
    public static Shape[] WaiterHead(Cell face, string low, string high, string band) =>
    [
        .. WithLids(Head(Skin, face)), Nose("#FFB58C"), Ear(Skin), Ear(Skin).Mirror(),
        .. Hair(V(0, 1.265f, -0.05f), V(0.345f, 0.315f, 0.325f), low, high,
            (5, 88, -30, 22, 1.24f, 0.13f), (20, 80, 8, 20, 1.15f, 0.12f), (50, 74, 42, 16, 1.13f, 0.12f), (-50, 74, -62, 12, 1.12f, 0.12f),
            (84, 50, 82, -22, 1.10f, 0.10f), (-84, 50, -82, -22, 1.10f, 0.10f),
            (60, 55, 100, 30, 1.34f, 0.13f), (-60, 55, -100, 30, 1.34f, 0.13f),
            (140, 40, 142, 8, 1.36f, 0.14f), (-140, 40, -140, 4, 1.36f, 0.14f), (180, 25, 184, -8, 1.30f, 0.15f),
            (152, 0, 155, -42, 1.22f, 0.12f), (-152, 0, -156, -42, 1.22f, 0.12f), (180, 0, 180, -52, 1.2f, 0.12f)),
        .. TopKnot(high, band),
    ];

    /// <summary>
    /// Adds the clothes, arms and legs to the caller's sculpt and returns that same sculpt, still
    /// open. The positions assume a sculpt on Person.Bones. Head and shoes are not included, so
    /// that the hero can wear them as separate models.
    /// </summary>
    public static Sculpt WaiterBody(Sculpt s, string tea, string light)
    {
        const string cream = "#FFF3DC", copper = "#C8743C", dark = "#2B4A46";
        // The belt at y 0.485 to 0.53 covers the line where the coat meets the dark ball of the
        // hips. The two collar strips end at different heights, 0.72 and 0.66, and the second is
        // slightly thicker, so one lies visibly over the other.
        s.Add(
            Torso(tea, light),
            Tube([V(0, 0.485f, 0), V(0, 0.53f, 0)], _ => new(0.198f, 0.163f), 14, 2, 2.6f, 0.4f).Colour(copper).Gloss(0.3f).On("hips"),
            // crossed collar
            Limb(V(-0.10f, 0.90f, 0.10f), V(0.03f, 0.72f, 0.155f), 0.024f, 0.024f, 7, 4).Sharp(75).Colour(cream).On("chest"),
            Limb(V(0.10f, 0.90f, 0.10f), V(-0.06f, 0.66f, 0.155f), 0.026f, 0.026f, 7, 4).Sharp(75).Colour(cream).On("chest"),
            Tube([V(0, 0.90f, 0.10f), V(0.13f, 0.90f, 0), V(0, 0.905f, -0.12f), V(-0.13f, 0.90f, 0), V(0, 0.90f, 0.10f)], _ => new(0.035f), 8, 14)
                .Colour(cream).On("chest"),
            Ball(0.185f, 0.10f, 0.155f, 2.6f, 6).Move(0, 0.46f, 0).Colour(dark).On("hips"));
        // a small apron and a purse for the tips that never come
        s.Add(Tube([V(0, 0.52f, 0.165f), V(0, 0.36f, 0.19f)], t => new(0.125f + (0.02f * t), 0.02f), 8, 4, 5, 0.4f).Colour(cream).On("hips"),
            Ball(0.05f, 0.055f, 0.035f, 2.2f, 4).Move(0.17f, 0.45f, 0.06f).Colour("#8E4A26", copper).Gloss(0.5f).On("hips"));
        // right sleeve down, left one rolled up
        s.Add(Sleeve(light), Cuff(cream)).Both(Hand(Skin));
        // The two arms differ, so the left is built from right-hand shapes with Mirror and not
        // with Both. The bare arm is the sleeve shape in skin colour at 0.74 of the width; two
        // cuffs at 1.12 and 1.1, clearly wider than the arm, make the roll, and a ball of coat
        // cloth covers the shoulder.
        s.Add(Sleeve(Skin, 0.74f).Mirror().Unshaded(), Cuff(cream, 0.08f, 1.12f).Mirror(), Cuff(light, -0.18f, 1.1f).Mirror(),
            Ball(0.088f, 0.10f, 0.088f, 2.3f, 5).Move(0.185f, 0.79f, 0).Colour(light).On("armR").Mirror());
        // The trouser leg, the shin and the cream band go on both sides. The band circles x 0.107,
        // the same line on which Boot stands, and is bound to the shin so that it doesn't turn
        // with the foot.
        s.Both(
            TrouserLeg(dark, 1.04f, 0.22f), Shin(cream),
            Lathe(10, (0.05f, 0), (0.066f, 0.004f), (0.068f, 0.05f), (0.05f, 0.054f)).Move(0.107f, 0.13f, -0.01f).Colour(cream).On("shinR"));
        // the towel: over the left shoulder, then flying behind him
        s.Add(
            Tube(
                [V(-0.10f, 0.70f, 0.165f), V(-0.11f, 0.86f, 0.13f), V(-0.10f, 0.935f, 0), V(-0.08f, 0.88f, -0.16f)], _ => new(0.075f, 0.026f), 8, 10,
                4, 0.3f, Vector3.UnitX).Colour(cream).On("chest"),
            Cape(0.115f, 0.032f, 0.34f, -0.05f, 0.25f).Colour("#FFFDF2").Glow(0.7f).BackDecal(Makeup.Towel, -0.05f, 0.59f, 0.30f, 0.62f));
        return s;
    }

    /// <summary>
    /// Bun, ring and pin for the crown of the head. The pin slopes from y 1.67 on the left to 1.60
    /// on the right and passes through the bun, which is centred at 1.62, so both ends show. Since
    /// it is slanted, the knot is placed whole and not mirrored.
    /// </summary>
    private static Shape[] TopKnot(string hair, string band) =>
    [
        Ball(0.10f, 0.095f, 0.10f, 2.2f, 5).Move(0, 1.62f, -0.14f).Colour(hair).Gloss(0.4f).On("head"),
        Lathe(10, (0.05f, -0.03f), (0.085f, -0.028f), (0.085f, 0.028f), (0.05f, 0.03f)).Turn(-20).Move(0, 1.545f, -0.115f).Colour(band).On("head"),
        Limb(V(-0.20f, 1.67f, -0.16f), V(0.20f, 1.60f, -0.13f), 0.016f, 0.012f, 6, 2).Sharp(75).Colour("#FFC23D").Gloss(0.9f).On("head"),
    ];
}
