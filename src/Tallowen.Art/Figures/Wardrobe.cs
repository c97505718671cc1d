/*
 * Builds the costumes, footwear, headgear and back pieces by joining simple shapes into a Sculpt
 * and baking it into a named Model. Clothes and shoes start from Skinned and tie their shapes to
 * named bones, while hats and bags start from Hat, name no bones and finish in Done, which shifts
 * them so that their joint lies at the origin. Extra and Dazzling share Lower for the part below
 * the waist; Rain makes its own gown. Loops drop the result of Add and Both, so these change the
 * sculpt in place, and Bake has to come after the last shape.
 */
using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;
using static Tallowen.Art.Figures.Person;

namespace Tallowen.Art.Figures;

/// <summary>
/// What heroes can wear over their own things. Outfits and shoes are skinned to the common bones; hats are made around the
/// joint of the neck, what goes on the back around the joint of the chest.
/// </summary>
public static class Wardrobe
{
    /// <summary>
    /// Painted where the body shows through: the foot and shin in the straw sandals, and the hands
    /// of Extra and Rain. Dazzling passes white to Hand instead.
    /// </summary>
    private const string Skin = "#FFD5B0";

    /// <summary>
    /// The six outfits come in pairs that differ only in the flag given to one builder, so a change
    /// in Extra, Rain or Dazzling reaches both models of its pair.
    /// </summary>
    public static readonly Model BodyExtra = new("Body_Extra", () => Extra(female: false));
    public static readonly Model BodyExtraF = new("Body_Extra_F", () => Extra(female: true));
    public static readonly Model BodyRain = new("Body_Rain", () => Rain(female: false));
    public static readonly Model BodyRainF = new("Body_Rain_F", () => Rain(female: true));
    public static readonly Model BodyStar = new("Body_Star", () => Dazzling(female: false));
    public static readonly Model BodyStarF = new("Body_Star_F", () => Dazzling(female: true));

    /// <summary>
    /// A flat sole, a bare foot on it and two straps. The foot's top is at 0.075 + 0.06 = 0.135, so
    /// the straps peak at 0.145 and 0.15 to pass over it rather than through it.
    /// </summary>
    public static readonly Model FeetStraw = new("Feet_Straw", () => Skinned()
        .Both(
            Ball(0.095f, 0.03f, 0.165f, 3.2f, 5).Move(0.11f, 0.03f, 0.035f).Colour("#C8923E", "#F2D27A").On("footR"),
            Ball(0.07f, 0.06f, 0.13f, 2.8f, 5).Move(0.11f, 0.075f, 0.03f).Colour(Skin).On("footR"),
            Tube([V(0.03f, 0.05f, 0.06f), V(0.11f, 0.145f, 0.09f), V(0.19f, 0.05f, 0.06f)], _ => new(0.018f), 6, 8).Colour("#D9A84E").On("footR"),
            Tube([V(0.03f, 0.05f, -0.03f), V(0.11f, 0.15f, 0.02f), V(0.19f, 0.05f, -0.03f)], _ => new(0.018f), 6, 8).Colour("#D9A84E").On("footR"),
            Shin(Skin)).Bake());

    /// <summary>One slipper. The other foot has given up waiting.</summary>
    public static readonly Model FeetOne = new("Feet_One", () =>
    {
        var s = Skinned().Both(Shin("#FFF3DC"));
        // Add, not Both, keeps the shoe on the right foot alone; the stockings above went through
        // Both and cover both shins.
        foreach (var shape in Shoe("#E8508A", "#FFF3DC", "#FF9AC0")) s.Add(shape);
        // The pompom finishes the slipper. The last two shapes are the shoeless foot and its red
        // toe: they are written in right-foot coordinates like the rest, and Mirror after On
        // carries them to the other side.
        return s.Add(Ball(0.05f, 4).Move(0.11f, 0.17f, 0.10f).Colour("#FFE27A", "#FFFFFF").On("footR"),
            Ball(0.072f, 0.065f, 0.14f, 2.6f, 6).Move(0.11f, 0.065f, 0.03f).Colour("#FFFFFF").On("footR").Mirror(),
            Ball(0.05f, 0.05f, 0.045f, 2.2f, 4).Move(0.11f, 0.065f, 0.135f).Colour("#E8364F").On("footR").Mirror()).Bake();
    });

    /// <summary>
    /// The shoe is raised by 0.045, the height of the wheel axles, so the wheels sit half inside
    /// it. Their radius of 0.05 leaves them reaching down to -0.005. Turning each lathe by 90
    /// degrees about z lays its axle across the foot.
    /// </summary>
    public static readonly Model FeetWheel = new(
        "Feet_Wheel", () => Skinned().Both([.. Shoe("#2F7FE0", "#FFE27A", "#FFFFFF").Select(p => p.Move(0, 0.045f, 0))])
        .Both(
            [
                .. new[] { -0.06f, 0.13f }.Select(z => Lathe(11, (0.02f, -0.06f), (0.045f, -0.06f), (0.05f, 0), (0.045f, 0.06f), (0.02f, 0.06f))
                    .Turn(0, 0, 90).Move(0.11f, 0.045f, z).Colour("#C8263A", "#FF7A5C").Gloss(0.8f).On("footR")),
                Lathe(11, (0.05f, 0.10f), (0.076f, 0.11f), (0.088f, 0.20f), (0.05f, 0.22f)).Move(0.107f, 0, -0.01f)
                    .Colour("#2F7FE0", "#7FB8FF").Gloss(0.5f).On("shinR"),
            ]).Bake());

    public static readonly Model FeetCotton = new("Feet_Cotton", () =>
    {
        var s = Skinned().Both(Shin("#FFDCC0"));
        // Each row is x, y, z and radius of one puff on the right foot; Both gives the left foot
        // its own. The height is squeezed to 0.85 of the radius, so a puff of 0.10 is 0.085 high
        // from its centre.
        foreach (var (x, y, z, r) in new[]
        {
            (0.11f, 0.07f, 0.03f, 0.10f), (0.05f, 0.05f, 0.10f, 0.07f), (0.17f, 0.05f, 0.10f, 0.075f), (0.11f, 0.06f, 0.17f, 0.07f),
            (0.06f, 0.05f, -0.06f, 0.07f), (0.17f, 0.05f, -0.05f, 0.07f), (0.11f, 0.13f, 0.0f, 0.075f),
        })
            s.Both(Ball(r, r * 0.85f, r, 2.1f, 4).Move(x, y, z).Colour("#C4D8F8", "#FFFFFF").On("footR"));
        return s.Bake();
    });

    /// <summary>Far too elegant, and the price tag of the neighbour's wife is still on.</summary>
    public static readonly Model FeetNext = new("Feet_Next", () => Skinned().Both(Shoe("#C8862E", "#3A2034", "#FFF0A0")).Both(
        Tube([V(0.11f, 0.09f, 0.15f), V(0.11f, 0.13f, 0.23f), V(0.11f, 0.20f, 0.21f)], t => new(0.04f - (0.026f * t)), 7, 6)
            .Colour("#FFC23D", "#FFF0A0").Gloss(1).On("footR"),
        Ball(0.028f, 3).Move(0.11f, 0.215f, 0.20f).Colour("#E8364F").Gloss(1).On("footR"),
        Puff(0.012f, 0.3f, Star(4, 0.04f, 0.015f)).Turn(0, 90).Move(0.195f, 0.10f, 0.05f).Colour("#9BF3FF").Glow(0.5f).On("footR"),
        Block(0.01f, 0.07f, 0.05f).Turn(0, 0, -20).Move(0.19f, 0.13f, -0.09f).Colour("#FFFFFF").On("footR")).Bake());

    public static readonly Model HatBowl = new("Hat_Bowl", () =>
    {
        // Lathe pairs are radius and height. The close pairs 1.455/1.465 and 1.555/1.565 straddle
        // the colour limits 1.46 and 1.56, which gives the blue band a tight edge; move the limits
        // and the pairs together.
        var s = Hat().Add(Lathe(
                18, (0.36f, 1.44f), (0.39f, 1.44f), (0.387f, 1.455f), (0.385f, 1.465f), (0.366f, 1.555f), (0.363f, 1.565f), (0.36f, 1.58f),
                (0.22f, 1.74f), (0.14f, 1.77f), (0.15f, 1.82f), (0.10f, 1.82f))
            .Move(0, 0, -0.05f).Colour(p => Rgb(p.Y is > 1.46f and < 1.56f ? "#3F7FD0" : "#D3DEEE")).Gloss(0.5f));
        for (var i = 0; i < 6; i++)
        {
            // Noodles hang 0.9 radians apart from 0.4 to 4.9, which leaves a wider gap of about
            // 1.8 before the first one comes round again. The remainder i % 3 ends them at 1.24,
            // 1.19 and 1.14 in turn.
            float a = 0.4f + (i * 0.9f), x = MathF.Sin(a) * 0.36f, z = (MathF.Cos(a) * 0.36f) - 0.05f;
            s.Add(Tube([V(x, 1.46f, z), V(x * 1.10f, 1.36f, z * 1.10f), V(x * 1.04f, 1.24f - (0.05f * (i % 3)), z * 1.04f)], _ => new(0.018f), 6, 6)
                .Colour("#F2C84E", "#FFF0B0").Gloss(0.5f));
        }

        return Done(s.Add(Ball(0.05f, 0.03f, 0.05f, 2, 3).Move(0.30f, 1.47f, 0.14f).Colour("#4FBF5B")), HatNode);
    });

    /// <summary>
    /// The shaft drops 0.27 while it runs 0.58 forward, about 25 degrees below level. The ferrule
    /// is made upright, so it is turned by 90 + 25 = 115 degrees to follow the shaft.
    /// </summary>
    public static readonly Model HatBrush = new("Hat_Brush", () => Done(Hat().Add(
        Limb(V(0.37f, 1.15f, 0.24f), V(0.33f, 1.42f, -0.34f), 0.022f, 0.022f, 8, 1).Colour("#8A4B2C", "#E0AA70").Gloss(0.5f),
        Lathe(8, (0.02f, 0), (0.035f, 0.01f), (0.035f, 0.05f), (0.02f, 0.06f)).Turn(115, -5).Move(0.375f, 1.12f, 0.29f).Colour("#FFC23D").Gloss(0.9f),
        Tuft(0.042f, 0.042f, V(0.375f, 1.13f, 0.27f), V(0.38f, 1.10f, 0.36f), V(0.38f, 1.05f, 0.46f)).Colour("#2A1A38", "#FFF6E0")), HatNode));

    /// <summary>It hangs on a string and is two sizes too wise.</summary>
    public static readonly Model HatBeard = new("Hat_Beard", () => Done(Hat().Add(
        Tube(
            [V(0, 1.06f, 0.30f), V(0, 0.86f, 0.36f), V(0, 0.60f, 0.33f), V(0.02f, 0.42f, 0.29f)],
            t => new Vector2(0.20f, 0.06f) * ((MathF.Pow(1 - t, 0.7f) * (0.8f + (0.5f * t))) + 0.03f), 10, 9).Colour("#C4C8DC", "#FFFFFF").Gloss(0.2f),
        Tuft(0.05f, 0.035f, V(0.01f, 1.085f, 0.33f), V(0.12f, 1.07f, 0.35f), V(0.24f, 0.94f, 0.30f)).Colour("#DCE0F0", "#FFFFFF"),
        Tuft(0.05f, 0.035f, V(-0.01f, 1.085f, 0.33f), V(-0.12f, 1.07f, 0.35f), V(-0.24f, 0.94f, 0.30f)).Colour("#DCE0F0", "#FFFFFF"),
        Tube(
            [V(-0.19f, 1.05f, 0.26f), V(-0.35f, 1.13f, -0.02f), V(0, 1.20f, -0.38f), V(0.35f, 1.13f, -0.02f), V(0.19f, 1.05f, 0.26f)],
            _ => new(0.008f), 5, 16).Colour("#2A1A38")), HatNode));

    /// <summary>
    /// Seventeen points at sixteenths of a circle make the last equal the first, which closes the
    /// headband; sixteen would leave a gap. The lantern's cap starts at 1.735, just under the
    /// ball's top of 1.64 + 0.105 = 1.745, so the two overlap.
    /// </summary>
    public static readonly Model HatLantern = new("Hat_Lantern", () => Done(Hat().Add(
        Tube(
            [.. Enumerable.Range(0, 17).Select(i => i * MathF.Tau / 16).Select(a => V(MathF.Sin(a) * 0.37f, 1.42f, (MathF.Cos(a) * 0.35f) - 0.045f))],
            _ => new(0.035f, 0.02f), 6, 24, side: Vector3.UnitY).Colour("#8A2E3C"),
        Tube([V(0.12f, 1.46f, -0.36f), V(0.24f, 1.76f, -0.36f), V(0.33f, 1.87f, -0.02f), V(0.34f, 1.80f, 0.27f)], t => new(0.022f - (0.008f * t)), 6, 9)
            .Colour("#8A4B2C", "#E0AA70"),
        Ball(0.12f, 0.105f, 0.12f, 2.2f, 6).Move(0.34f, 1.64f, 0.28f).Colour("#FF8A2E", "#FFE27A").Glow(0.8f),
        Lathe(9, (0.04f, 1.735f), (0.056f, 1.743f), (0.04f, 1.767f)).Move(0.34f, 0, 0.28f).Colour("#8A2E3C"),
        Tuft(0.024f, 0.016f, V(0.34f, 1.545f, 0.28f), V(0.34f, 1.49f, 0.28f), V(0.34f, 1.42f, 0.28f)).Colour("#E8364F")), HatNode));

    /// <summary>Cut from yesterday's programme; glue still wet.</summary>
    public static readonly Model HatCrown = new("Hat_Crown", () =>
    {
        var s = Hat().Add(Lathe(20, (0.29f, 1.44f), (0.315f, 1.44f), (0.345f, 1.64f), (0.32f, 1.64f)).Move(0, 0, -0.05f).Colour("#F2A82E", "#FFE66E")
            .Gloss(0.7f));
        // Seven points at 51.4 degrees, close to 360 / 7. Each is moved out to the rim, turned
        // about the upright axis and only then shifted back by 0.05 to the band's centre; shifting
        // before the turn would swing that offset round with it. Seven is odd, so the red jewels
        // of i = 6 and i = 0 are neighbours.
        for (var i = 0; i < 7; i++)
            s.Add(
                Puff(0.016f, 0.2f, [new(-0.15f, -0.03f), new(0.15f, -0.03f), new(0, 0.20f)]).Turn(8).Move(0, 1.64f, 0.335f).Turn(0, i * 51.4f)
                    .Move(0, 0, -0.05f).Colour("#FFC23D", "#FFEC8A").Gloss(0.7f),
                Ball(0.028f, 3).Move(0, 1.845f, 0.365f).Turn(0, i * 51.4f).Move(0, 0, -0.05f).Colour(i % 2 == 0 ? "#E8364F" : "#2FA8D8").Gloss(1));
        return Done(s, HatNode);
    });

    public static readonly Model HatCloud = new("Hat_Cloud", () =>
    {
        var s = Hat();
        // Rows are x, y, z and radius. Clamping y at -0.09 before the move flattens the underside
        // of a puff whose half height, 0.8 of its radius, exceeds that: 0.18 gives 0.144 and is
        // cut, while the outer ones of 0.09 and 0.10 stay round.
        foreach (var (x, y, z, r) in new[]
        {
            (0, 1.73f, 0, 0.18f), (0.21f, 1.71f, 0.02f, 0.14f), (-0.21f, 1.71f, 0, 0.15f), (0.09f, 1.74f, 0.13f, 0.13f),
            (-0.11f, 1.76f, -0.12f, 0.14f), (0.34f, 1.68f, 0, 0.09f), (-0.34f, 1.68f, 0, 0.10f),
        })
            s.Add(Ball(r, r * 0.8f, r, 2.1f, 5).Map(p => p with { Y = MathF.Max(p.Y, -0.09f) }).Move(x, y, z - 0.05f).Colour("#4A568E", "#AEBBE2"));
        // Drops stand 60 degrees apart at heights 1.57, 1.50 and 1.43, repeated, so opposite drops
        // hang level. As on the crown, the shift of -0.05 follows the turn.
        for (var i = 0; i < 6; i++)
            s.Add(Lathe(6, (0.004f, -0.03f), (0.018f, -0.015f), (0.004f, 0.035f))
                .Move(0, 1.57f - (0.07f * (i % 3)), 0.43f).Turn(0, 30 + (i * 60)).Move(0, 0, -0.05f).Colour("#3F9AF0", "#B4ECFF").Gloss(1));
        return Done(s, HatNode);
    });

    /// <summary>
    /// Boxes 0.13 high at steps of 0.135 leave a seam of 0.005 between the tiers. The disc with the
    /// rice print lies at -0.455, just beyond the back face at -0.33 - 0.12 = -0.45, and would sink
    /// into the box if the tiers grew deeper.
    /// </summary>
    public static readonly Model BagBox = new("Bag_Box", () => Done(Hat().Add(
        Box(0.36f, 0.13f, 0.24f, 0.03f, 2).Move(0, 0.60f, -0.33f).Colour("#8E2230", "#D9403E").Gloss(0.7f),
        Box(0.36f, 0.13f, 0.24f, 0.03f, 2).Move(0, 0.735f, -0.33f).Colour("#8E2230", "#E04A42").Gloss(0.7f),
        Box(0.36f, 0.13f, 0.24f, 0.03f, 2).Move(0, 0.87f, -0.33f).Colour("#9A2832", "#F05A4A").Gloss(0.7f),
        Box(0.39f, 0.035f, 0.27f, 0.015f).Move(0, 0.95f, -0.33f).Colour("#FFC23D").Gloss(0.9f),
        Tube(
            [V(-0.19f, 0.56f, -0.33f), V(-0.20f, 0.98f, -0.33f), V(0, 1.09f, -0.33f), V(0.20f, 0.98f, -0.33f), V(0.19f, 0.56f, -0.33f)],
            _ => new(0.018f), 6, 14).Colour("#5A2E2E", "#A8623A"),
        Puff(0.012f, 0.3f, Ring(14, _ => 0.085f)).Move(0, 0.735f, -0.455f).Colour("#FFF3DC").BackDecal(Makeup.Rice, 0, 0.735f, 0.15f, 0.15f)), BagNode));

    /// <summary>
    /// The folded legs are two crossed pairs, set behind the seat one after the other in z; the
    /// stud at -0.32 covers the place where they cross.
    /// </summary>
    public static readonly Model BagStool = new("Bag_Stool", () => Done(Hat().Add(
        Box(0.40f, 0.30f, 0.045f, 0.02f).Move(0, 0.76f, -0.24f).Colour("#A8623A", "#F0B878").Gloss(0.4f),
        Limb(V(-0.16f, 0.60f, -0.27f), V(0.14f, 0.98f, -0.29f), 0.024f, 0.024f, 6, 1).Colour("#7A3E2E", "#C8743C"),
        Limb(V(0.16f, 0.60f, -0.27f), V(-0.14f, 0.98f, -0.29f), 0.024f, 0.024f, 6, 1).Colour("#7A3E2E", "#C8743C"),
        Limb(V(-0.16f, 0.54f, -0.31f), V(0.14f, 0.92f, -0.31f), 0.024f, 0.024f, 6, 1).Colour("#7A3E2E", "#C8743C"),
        Limb(V(0.16f, 0.54f, -0.31f), V(-0.14f, 0.92f, -0.31f), 0.024f, 0.024f, 6, 1).Colour("#7A3E2E", "#C8743C"),
        Ball(0.035f, 4).Move(0, 0.77f, -0.32f).Colour("#FFC23D").Gloss(0.9f)), BagNode));

    public static readonly Model BagKite = new("Bag_Kite", () =>
    {
        // The sail leans by 10 degrees, and the spar follows it by hand: it goes back 0.125 over a
        // height of 0.73. Change one and the other must be worked out again.
        var s = Hat().Add(
            Puff(0.014f, 0.2f, [new(0, 0.40f), new(-0.34f, 0.06f), new(0, -0.36f), new(0.34f, 0.06f)]).Turn(-10).Move(0, 0.92f, -0.30f)
                .Colour("#2FA8C8", "#8FF0E0").Gloss(0.3f),
            Pillow(0.03f, Ring(12, _ => 0.085f)).Move(0.09f, 0.98f, -0.315f).Colour("#FFFFFF"),
            Pillow(0.03f, Ring(12, _ => 0.085f)).Move(-0.09f, 0.98f, -0.315f).Colour("#FFFFFF"),
            Ball(0.035f, 3).Move(0.09f, 0.98f, -0.35f).Colour("#2A1A38"), Ball(0.035f, 3).Move(-0.09f, 0.98f, -0.35f).Colour("#2A1A38"),
            Limb(V(0, 1.30f, -0.26f), V(0, 0.57f, -0.385f), 0.012f, 0.012f, 5, 1).Colour("#8A4B2C"),
            Tube([V(0, 0.57f, -0.38f), V(0.09f, 0.45f, -0.42f), V(-0.04f, 0.33f, -0.42f), V(0.06f, 0.20f, -0.46f)], _ => new(0.008f), 4, 9)
                .Colour("#FFF3DC"));
        // The outline passes through the origin twice, which makes two triangles that meet in a
        // point: a bow. The three bows step down the tail by 0.11 and swing between x = 0.05 and
        // 0.005.
        for (var i = 0; i < 3; i++)
            s.Add(Puff(0.012f, 0.3f, [new(0, 0), new(0.07f, 0.035f), new(0.07f, -0.035f), new(0, 0), new(-0.07f, -0.035f), new(-0.07f, 0.035f)])
                .Move(0.05f - (0.045f * (i % 2)), 0.46f - (0.11f * i), -0.43f).Colour(i == 1 ? "#FFC531" : "#E8506A"));
        return Done(s, BagNode);
    });

    /// <summary>A drum with two hands that clap by themselves.</summary>
    public static readonly Model BagClap = new("Bag_Clap", () => Done(Hat().Add(
        Lathe(18, (0.02f, -0.10f), (0.17f, -0.10f), (0.20f, 0), (0.17f, 0.10f), (0.02f, 0.10f)).Turn(90).Move(0, 0.76f, -0.33f)
            .Colour(p => Rgb(p.Z < -0.42f ? "#FFF3DC" : "#D8324A")).Gloss(0.6f).Sharp(45))
        .Both(
            Limb(V(0.15f, 0.90f, -0.30f), V(0.30f, 1.10f, -0.32f), 0.022f, 0.022f, 6, 1).Colour("#FFC23D").Gloss(0.8f),
            Ball(0.085f, 0.095f, 0.035f, 2.5f, 5).Turn(0, 0, -24).Move(0.33f, 1.17f, -0.33f).Colour("#F4F7FF", "#FFFFFF"),
            Limb(V(0.30f, 1.24f, -0.33f), V(0.32f, 1.32f, -0.33f), 0.022f, 0.02f, 6, 1).Colour("#FFFFFF"),
            Limb(V(0.35f, 1.24f, -0.33f), V(0.39f, 1.31f, -0.33f), 0.022f, 0.02f, 6, 1).Colour("#FFFFFF"),
            Limb(V(0.28f, 1.17f, -0.33f), V(0.22f, 1.21f, -0.33f), 0.022f, 0.02f, 6, 1).Colour("#FFFFFF")), BagNode));

    /// <summary>
    /// The sine adds six folds round the roll, up to 7 percent and in x only. It is applied while
    /// the roll still stands upright; after the turn the same angle would no longer run round its
    /// axis.
    /// </summary>
    public static readonly Model BagCurtain = new("Bag_Curtain", () => Done(Hat().Add(
        Lathe(18, (0.02f, -0.42f), (0.10f, -0.42f), (0.125f, -0.38f), (0.125f, 0.38f), (0.10f, 0.42f), (0.02f, 0.42f))
            .Map(p => p * V(1 + (0.07f * MathF.Sin(MathF.Atan2(p.X, p.Z) * 6)), 1, 1)).Turn(0, 0, 78).Move(0, 0.90f, -0.29f)
            .Colour("#8E1230", "#E8364F").Gloss(0.3f),
        Tube([V(-0.22f, 0.86f, -0.40f), V(-0.21f, 0.62f, -0.38f), V(-0.24f, 0.36f, -0.37f)], _ => new(0.11f, 0.02f), 8, 6, 5, 0.2f, Vector3.UnitX)
            .Colour("#8E1230", "#D8263E"),
        Box(0.24f, 0.035f, 0.045f, 0.012f).Move(-0.24f, 0.34f, -0.37f).Colour("#FFC23D").Gloss(0.8f))
        .Both(Lathe(12, (0.11f, -0.03f), (0.145f, -0.025f), (0.145f, 0.025f), (0.11f, 0.03f)).Turn(0, 0, 78).Move(0.22f, 0.90f, -0.29f)
            .Colour("#FFC23D", "#FFE98A").Gloss(1)),
        BagNode));

    /// <summary>
    /// Start of what is worn on body and feet. It carries the bones, so the names given to On must
    /// exist among them.
    /// </summary>
    private static Sculpt Skinned() => new(Bones) { Sheet = Makeup.Sheet, Outline = 0.013f };

    private static Sculpt Hat() => new() { Sheet = Makeup.Sheet, Outline = 0.011f, Reach = 0.2f };

    /// <summary>
    /// Hats and bags are drawn in the coordinates of the whole figure, at head or back height.
    /// Subtracting the node once, over the finished sculpt, puts the joint at the origin. The
    /// result is baked, so shapes must be added before this call.
    /// </summary>
    private static ModelData Done(Sculpt sculpt, Vector3 node) => sculpt.Bend(p => p.Move(-node)).Bake();

    /// <summary>Gown or trousers below any of the shared outfits.</summary>
    private static Sculpt Lower(Sculpt s, bool female, string low, string high, string trim, string leg)
    {
        // Without the gown only low and leg are used; high and trim have no effect here.
        if (!female) return s.Add(Ball(0.19f, 0.10f, 0.16f, 2.6f, 6).Move(0, 0.46f, 0).Colour(low).On("hips")).Both(TrouserLeg(leg, 1.04f, 0.18f));
        // Twelve pleats widen and narrow the skirt by up to 5 percent in x and z, fading in from y
        // = 0.6 down to 0.38 so that the waist stays smooth. At the hem a radius of 0.262 swings
        // between 0.249 and 0.275, which the trim, from 0.25 to 0.277, hides.
        s.Add(
            Lathe(28, (0.15f, 0.40f), (0.262f, 0.33f), (0.268f, 0.35f), (0.235f, 0.43f), (0.175f, 0.55f), (0.15f, 0.60f))
                .Map(p => p * (Vector3.One + (V(1, 0, 1) * 0.05f * Smooth(0.6f, 0.38f, p.Y) * MathF.Cos(12 * MathF.Atan2(p.X, p.Z)))))
                .Colour(low, high).Sharp(70).On("hips"),
            Lathe(28, (0.25f, 0.325f), (0.277f, 0.33f), (0.272f, 0.36f), (0.25f, 0.355f)).Colour(trim).On("hips"));
        return s.Both(TrouserLeg(leg, 0.78f, 0.16f));
    }

    /// <summary>The extras' uniform: paper armour over a sack, with a number nobody remembers.</summary>
    private static ModelData Extra(bool female)
    {
        // Breastplate and back plate share one blend from hips to chest round the spine joint, so
        // they bend along with the waist. The number is printed on the back plate only.
        var s = Lower(Skinned(), female, "#8A7A62", "#D8C49A", "#6A5A4A", "#6A5E6E").Add(Torso("#A89470", "#E0CFA4"),
            Box(0.30f, 0.24f, 0.05f, 0.02f).Move(0, 0.72f, 0.15f).Colour("#B8A070", "#F0E2BC")
                .On("hips", "chest", Bones["spine"], Vector3.UnitY, 0.12f),
            Box(0.30f, 0.26f, 0.05f, 0.02f).Move(0, 0.73f, -0.155f).Colour("#B8A070", "#F0E2BC").BackDecal(Makeup.Number, 0, 0.73f, 0.24f, 0.22f)
                .On("hips", "chest", Bones["spine"], Vector3.UnitY, 0.12f),
            Tube([V(0, 0.53f, 0), V(0, 0.56f, 0)], _ => new(0.20f, 0.165f), 14, 2, 2.6f, 0.4f).Colour("#E8DCB8").On("hips"));
        return s.Both(Sleeve("#C8B488"), Cuff("#6A5A4A")).Both(Hand(Skin))
            .Both(Box(0.15f, 0.05f, 0.17f, 0.02f).Turn(0, 0, -22).Move(0.20f, 0.865f, 0).Colour("#D8C49A", "#F0E2BC").On("armR")).Bake();
    }

    /// <summary>Rainy-day gown of a storyteller, long and patient, with clouds on it.</summary>
    private static ModelData Rain(bool female)
    {
        const string deep = "#2E4A7E", light = "#6F9AD8", pale = "#E4EEFA", gold = "#FFC85E";
        // Both versions wear this gown, and the flag changes only its upper colour. Skirt and hem
        // are both narrowed to 0.86 in z; scaling just one would part them.
        var s = Skinned().Add(Torso(deep, light),
            Lathe(24, (0.16f, 0.26f), (0.24f, 0.19f), (0.245f, 0.21f), (0.21f, 0.40f), (0.19f, 0.56f), (0.15f, 0.60f)).Scale(1, 1, 0.86f)
                .Colour(deep, female ? "#B46FC8" : light).Cover(Makeup.Clouds, 0.5f).On("hips"),
            Lathe(24, (0.23f, 0.185f), (0.255f, 0.19f), (0.25f, 0.215f), (0.23f, 0.21f)).Scale(1, 1, 0.86f).Colour(gold).Gloss(0.5f).On("hips"),
            Tube([V(0, 0.555f, 0), V(0, 0.60f, 0)], _ => new(0.196f, 0.165f), 14, 2, 2.5f, 0.5f).Colour(pale).On("hips"),
            Limb(V(-0.10f, 0.90f, 0.10f), V(0.04f, 0.66f, 0.155f), 0.028f, 0.028f, 7, 4).Colour(pale).On("chest"),
            Limb(V(0.10f, 0.90f, 0.10f), V(-0.04f, 0.66f, 0.155f), 0.028f, 0.028f, 7, 4).Colour(pale).On("chest"),
            Cape(0.16f, 0.02f, 0.30f, 0, 0.2f).Colour("#3F66A8", "#8FB8EC").BackDecal(Makeup.Clouds, 0, 0.60f, 0.36f, 0.60f));
        return s.Both(
            Sleeve(light, 1, 0.25f),
            Lathe(13, (0.06f, -0.08f), (0.135f, -0.10f), (0.14f, -0.08f), (0.09f, 0.06f)).Turn(0, 0, 17).Move(0.275f, 0.56f, 0.005f)
                .Colour(deep, light).On("foreR"),
            Cuff(gold, 1.38f, 1.55f)).Both(Hand(Skin)).Both(TrouserLeg("#3A3E5E", 0.8f, 0.13f)).Bake();
    }

    /// <summary>The blinding costume: wear glasses.</summary>
    private static ModelData Dazzling(bool female)
    {
        const string gold = "#FFB52E", bright = "#FFF08A", pink = "#FF5C9A", violet = "#7A3FE0";
        // The collar is pressed down where z is above 0.08: a rim at 0.98 becomes 0.88 + 0.10 *
        // 0.3 = 0.91, so it stands high behind and leaves the chin free. The star on the back
        // blends between the two cape bones, downwards, to swing with the cloth.
        var s = Lower(Skinned(), female, violet, "#C08AFF", gold, "#FFF6E8").Add(Torso(gold, bright).Gloss(1),
            Puff(0.03f, 0.3f, Star(5, 0.12f, 0.055f)).Move(0, 0.73f, 0.165f).Colour(pink, "#FFB4D8").Gloss(1).On("chest"),
            Tube([V(0, 0.53f, 0), V(0, 0.575f, 0)], _ => new(0.20f, 0.165f), 14, 2, 2.6f, 0.4f).Colour(pink).Gloss(1).On("hips"),
            Lathe(20, (0.10f, 0.86f), (0.20f, 0.90f), (0.27f, 0.98f), (0.25f, 0.985f), (0.12f, 0.90f))
                .Map(p => p.Z > 0.08f ? p with { Y = 0.88f + ((p.Y - 0.88f) * 0.3f) } : p).Colour(pink, "#FFD0E8").Gloss(0.9f).On("chest"),
            Cape(0.22f, 0.022f, 0.30f, 0, 0.35f).Colour(violet, "#FF7AB8").Gloss(0.6f),
            Puff(0.022f, 0.3f, Star(5, 0.15f, 0.07f)).Move(0, 0.62f, -0.29f).Colour(gold, bright).Glow(0.3f)
                .On("capeA", "capeB", Bones["capeB"], -Vector3.UnitY, 0.1f));
        // Ten sparks in two climbs from 0.58 to 0.78, drawing in slightly as the body narrows.
        // Their angles run from 40 to 319 degrees, so the gap of 81 falls at the front, where the
        // pink star sits.
        for (var i = 0; i < 10; i++)
            s.Add(Ball(0.018f, 3).Move(0, 0.58f + (0.05f * (i % 5)), 0.178f - (0.004f * (i % 5))).Turn(0, 40 + (i * 31)).Colour("#FFFFFF").Glow(0.8f)
                .On("hips", "chest", Bones["spine"], Vector3.UnitY, 0.12f));
        // The star is laid flat at 0.935, just above the shoulder puff's top of 0.84 + 0.09 =
        // 0.93.
        return s.Both(
            Sleeve(gold).Gloss(1), Cuff(pink).Gloss(0.9f),
            Ball(0.10f, 0.09f, 0.10f, 2.2f, 5).Move(0.19f, 0.84f, 0).Colour(violet, "#C08AFF").Gloss(0.9f).On("armR"),
            Puff(0.02f, 0.3f, Star(5, 0.07f, 0.03f)).Turn(-90).Move(0.20f, 0.935f, 0).Colour(bright).Gloss(1).On("armR")).Both(Hand("#FFFFFF")).Bake();
    }
}
