/*
 * Builds small props out of lathed, boxed, tubed and puffed shapes, each method returning one
 * sculpt around the origin with y up and z towards the viewer. Some build on others: Cart takes
 * Purse, which takes Coins, and Lamp takes a single one of the Gems, so a change to the inner one
 * shows in the outer. Scattered parts get their places from the loop index and not from chance, so
 * the same arguments give the same layout. Turns are made about the origin, which is why a part is
 * turned before it is moved, unless it should swing around the middle.
 */
using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;
using static Tallowen.Art.Figures.Person;

namespace Tallowen.Art.Things;

/// <summary>Small things that are only seen in the menus: materials, gifts, medals. The icons are pictures of them.</summary>
public static class Keepsakes
{
    /// <summary>
    /// The cup's profile climbs the outside, crosses the rim and comes back to an inner floor at
    /// 0.08. The tea lies just above that at 0.10, and its edge of 0.30 reaches into the wall, so
    /// no gap shows. The saucer meets the cup's foot at -0.23. The steam is thickest near its
    /// middle, because the sine runs from 0 to 3, almost half a swing.
    /// </summary>
    public static Sculpt Tea() => Thing().Add(
        Lathe(20, (0.10f, -0.24f), (0.14f, -0.23f), (0.27f, -0.08f), (0.34f, 0.14f), (0.31f, 0.15f), (0.25f, 0.08f), (0.02f, 0.08f))
            .Colour("#3F9A7A", "#F4FFF8").Gloss(0.8f).Sharp(60),
        Lathe(18, (0.30f, 0.10f), (0.02f, 0.11f)).Colour("#D98A2E").Gloss(0.8f),
        Lathe(20, (0.10f, -0.28f), (0.33f, -0.25f), (0.36f, -0.21f), (0.14f, -0.23f)).Colour("#2F7A5A", "#8FE0B8").Gloss(0.7f),
        Tube([V(-0.07f, 0.18f, 0), V(0, 0.27f, 0), V(-0.09f, 0.36f, 0), V(-0.02f, 0.46f, 0)], t => new(0.03f + (0.02f * MathF.Sin(t * 3))), 8, 10)
            .Colour("#FFFFFF").Glow(0.4f),
        Tube([V(0.10f, 0.17f, 0), V(0.16f, 0.25f, 0), V(0.09f, 0.32f, 0)], t => new(0.024f + (0.014f * MathF.Sin(t * 3))), 8, 8).Colour("#FFFFFF")
            .Glow(0.4f));

    /// <summary>A tea tin that doesn't say what is in it.</summary>
    public static Sculpt Tin() => Thing().Add(
        Lathe(24, (0.02f, -0.40f), (0.28f, -0.40f), (0.32f, -0.36f), (0.32f, 0.20f), (0.28f, 0.24f)).Colour("#1F7A5A", "#7FE0A8").Gloss(0.8f)
            .Decal(Signs.Riddle, 0, -0.09f, 0.36f, 0.50f),
        Lathe(24, (0.27f, 0.20f), (0.35f, 0.21f), (0.35f, 0.33f), (0.30f, 0.38f), (0.02f, 0.40f)).Colour("#E0861E", "#FFE27A").Gloss(1),
        Ball(0.07f, 0.06f, 0.07f).Move(0, 0.43f, 0).Colour("#E8364F").Gloss(0.8f));

    /// <summary>A printer's block with a sign on its face.</summary>
    public static Sculpt Type(string low, string high, Cell sign, float gloss = 0.6f) => Thing().Add(
        Box(0.46f, 0.62f, 0.46f, 0.05f, 2).Colour(low, high).Gloss(gloss),
        Box(0.36f, 0.36f, 0.06f, 0.02f).Move(0, 0.08f, 0.24f).Colour(high).Gloss(gloss).Decal(sign, 0, 0.08f, 0.36f, 0.36f),
        Box(0.48f, 0.05f, 0.48f, 0.02f).Move(0, -0.18f, 0).Colour(low).Gloss(gloss));

    /// <summary>A seal with its knob.</summary>
    public static Sculpt Seal(string low, string high, Cell sign) => Thing().Add(
        Box(0.50f, 0.40f, 0.50f, 0.06f, 2).Move(0, -0.12f, 0).Colour(low, high).Gloss(0.9f).Decal(sign, 0, -0.12f, 0.36f, 0.36f),
        Ball(0.18f, 0.16f, 0.18f, 2.3f, 7).Move(0, 0.22f, 0).Colour(low, high).Gloss(0.9f),
        Lathe(14, (0.14f, 0.07f), (0.17f, 0.09f), (0.12f, 0.12f)).Colour("#FFC23D").Gloss(1),
        Tuft(0.04f, 0.02f, V(0.10f, 0.30f, 0.06f), V(0.28f, 0.26f, 0.10f), V(0.34f, 0.08f, 0.12f)).Colour("#E8364F"));

    /// <summary>
    /// Gives 5 coins for no heaps and 4 more for each: Coins(3) makes 17.
    /// </summary>
    public static Sculpt Coins(int heaps)
    {
        var s = Thing();
        for (var i = 0; i < 5 + (heaps * 4); i++)
        {
            // Steps of 2.4 radians with a radius growing by the square root spread the coins
            // evenly, like seeds in a sunflower. The first lies in the middle, the 17th at 0.0825
            // * 4 = 0.33.
            float a = i * 2.4f, r = 0.075f * MathF.Sqrt(i) * 1.1f;
            // The tilts come from remainders and stay between -13 and 12 degrees. Height falls
            // with the radius, and heaps raise only coins nearer than 0.3: with 3 heaps the middle
            // one lies at 0.10 + 0.09 = 0.19, the outermost at about -0.08.
            s.Add(Lathe(16, (0.004f, -0.03f), (0.15f, -0.03f), (0.165f, 0), (0.15f, 0.03f), (0.004f, 0.03f))
                .Turn((i * 37 % 26) - 13, 0, (i * 53 % 26) - 13)
                .Move(MathF.Sin(a) * r, 0.10f - (0.55f * r) + (0.10f * heaps * MathF.Max(0, 0.3f - r)), MathF.Cos(a) * r)
                .Colour("#FFB02A", "#FFEC6E").Gloss(1));
        }

        return s;
    }

    /// <summary>
    /// The coins are lifted by 0.16 to show at the bag's mouth. The Map makes the folds: seven
    /// whole waves around the bag, so they meet without a seam, widening or narrowing it by up to 4
    /// percent along x only.
    /// </summary>
    public static Sculpt Purse(int heaps) => Coins(heaps).Bend(p => p.Move(0, 0.16f, 0)).Add(
        Lathe(18, (0.08f, -0.42f), (0.30f, -0.38f), (0.40f, -0.16f), (0.32f, 0.06f), (0.37f, 0.12f), (0.33f, 0.12f), (0.27f, 0.04f))
            .Map(p => p * V(1 + (0.04f * MathF.Sin(MathF.Atan2(p.X, p.Z) * 7)), 1, 1)).Colour("#8E3A22", "#F09A4E").Gloss(0.3f),
        Lathe(18, (0.31f, 0.02f), (0.345f, 0.04f), (0.31f, 0.07f)).Colour("#FFE27A").Gloss(0.8f));

    /// <summary>
    /// The purse is scaled before it is moved, so the lift of 0.30 stays whole. Its bottom then
    /// lies at -0.42 * 0.9 + 0.30, about -0.08, sunk into the box whose top is at 0.09. Both wheels
    /// stand at z 0.36, just in front of the box, and their spokes cross at the same centre as the
    /// ring, so x, -0.28 and 0.36 must change together.
    /// </summary>
    public static Sculpt Cart() => Purse(3).Bend(p => p.Scale(0.9f, 0.9f, 0.9f).Move(0, 0.30f, 0))
        .Add(
            Box(1.0f, 0.34f, 0.62f, 0.05f, 2).Move(0, -0.08f, 0).Colour("#9A2430", "#FF6A4E").Gloss(0.6f),
            Box(1.06f, 0.06f, 0.68f, 0.025f).Move(0, 0.10f, 0).Colour("#FFC23D").Gloss(0.9f),
            Limb(V(0.5f, -0.10f, 0.2f), V(0.86f, 0.02f, 0.24f), 0.035f, 0.035f, 7, 1).Colour("#A8623A"))
        .Add([.. new[] { -0.28f, 0.30f }.SelectMany(x => new[]
        {
            Tube([.. Pickups.Ring3(0.20f).Select(p => p + V(x, -0.28f, 0.36f))], _ => new(0.04f), 7, 18)
                .Colour("#6A2E2E", "#C8743C"),
            Limb(V(x - 0.18f, -0.28f, 0.36f), V(x + 0.18f, -0.28f, 0.36f), 0.022f, 0.022f, 6, 1)
                .Colour("#E0AA70"),
            Limb(V(x, -0.46f, 0.36f), V(x, -0.10f, 0.36f), 0.022f, 0.022f, 6, 1).Colour("#E0AA70"),
        })]);

    /// <summary>
    /// The first gem is the big one in the middle, and Lamp hangs just that one; a count of 0 gives
    /// an empty sculpt.
    /// </summary>
    public static Sculpt Gems(int count)
    {
        var s = Thing();
        for (var i = 0; i < count; i++)
        {
            // The others circle it at 0.35, 0.40, 0.30 and so on, by the remainder of 3, so that
            // they don't form a strict ring.
            float a = i * 2.4f, r = i == 0 ? 0 : 0.30f + (0.05f * (i % 3));
            var size = i == 0 ? 1.15f : 0.72f;
            // The small gems sit lower, lean by up to 28 degrees depending on their side, and lie
            // on a circle pressed to 0.7 in depth. Those with index 2, 5, 8 get the second pair of
            // colours.
            s.Add(
                Lathe(8, (0.01f, -0.36f), (0.31f, 0.07f), (0.32f, 0.11f), (0.20f, 0.25f), (0.01f, 0.26f)).Scale(size, size, size)
                    .Turn(i * 11 % 17, 0, i == 0 ? -6 : MathF.Sin(a) * -28).Move(MathF.Sin(a) * r, i == 0 ? 0.10f : -0.12f, MathF.Cos(a) * r * 0.7f)
                .Colour(i % 3 == 2 ? "#7A4AF0" : "#2E7BFF", i % 3 == 2 ? "#E8C0FF" : "#9BF3FF").Gloss(1).Sharp(10));
        }

        return s;
    }

    /// <summary>A chandelier, taken whole.</summary>
    /// <param name="lit">How many of its six candles burn.</param>
    public static Sculpt Lamp(int lit = 6) => Gems(1).Bend(p => p.Scale(0.6f, 0.6f, 0.6f).Move(0, -0.34f, 0)).Add(
        Lathe(14, (0.03f, 0.05f), (0.16f, 0.10f), (0.05f, 0.24f), (0.03f, 0.56f)).Colour("#E0861E", "#FFE66E").Gloss(1),
        Tube([.. Pickups.Ring3(0.46f).Select(p => V(p.X, 0.06f, p.Y))], _ => new(0.045f), 8, 24, side: Vector3.UnitY).Colour("#E0861E", "#FFE66E")
            .Gloss(1))
        .Add([.. Enumerable.Range(0, 6).SelectMany(i => new[]
        {
            Lathe(8, (0.01f, -0.22f), (0.085f, -0.06f), (0.06f, 0.02f), (0.01f, 0.03f)).Move(0, 0, 0.46f).Turn(0, i * 60).Colour("#2E9BFF", "#C4FBFF")
                .Gloss(1).Sharp(10),
            Lathe(8, (0.045f, 0.08f), (0.045f, 0.24f), (0.01f, 0.25f)).Move(0, 0, 0.46f).Turn(0, i * 60).Colour("#FFF8E4"),
            i < lit
                ? Lathe(7, (0.02f, 0.25f), (0.045f, 0.30f), (0.004f, 0.42f)).Move(0, 0, 0.46f).Turn(0, i * 60).Colour("#FF8A2E", "#FFF0A0").Glow()
                : Lathe(5, (0.01f, 0.25f), (0.008f, 0.29f)).Move(0, 0, 0.46f).Turn(0, i * 60).Colour("#5A4A5E"),
        })]);

    /// <summary>
    /// The ribbon is two boxes crossing through the whole gift. They measure 0.84 against the lid's
    /// 0.82 and reach from -0.405 to 0.335, a little past the box at top and bottom. Make the gift
    /// bigger without them and the ribbon sinks into it.
    /// </summary>
    public static Sculpt Gift(string low, string high, string ribbon) => Thing().Add(
        Box(0.74f, 0.56f, 0.74f, 0.05f, 2).Move(0, -0.10f, 0).Colour(low, high).Gloss(0.6f),
        Box(0.82f, 0.16f, 0.82f, 0.04f, 2).Move(0, 0.22f, 0).Colour(low, high).Gloss(0.6f),
        Box(0.17f, 0.74f, 0.84f, 0.03f).Move(0, -0.035f, 0).Colour(ribbon).Gloss(0.8f),
        Box(0.84f, 0.74f, 0.17f, 0.03f).Move(0, -0.035f, 0).Colour(ribbon).Gloss(0.8f),
        Ball(0.075f, 0.06f, 0.06f).Move(0, 0.38f, 0).Colour(ribbon)
            .Gloss(0.8f)).Both(Tube(
                [V(0.03f, 0.36f, 0), V(0.26f, 0.56f, 0), V(0.34f, 0.40f, 0), V(0.04f, 0.34f, 0)], _ => new(0.05f, 0.03f), 8, 12).Colour(ribbon).Gloss(0.8f));

    /// <summary>
    /// Three layers share the middle, each thicker than the last, 0.07, 0.10 and 0.15, so that each
    /// shows in front of the one before. The tuples are the leaves at the sides: length, angle and
    /// height. Moving a leaf by half its length puts its inner end at the origin, so the turn
    /// swings it from there, before it goes behind the shield at z -0.05.
    /// </summary>
    public static Sculpt Medal(string low, string high, string ribbon, int points) => Thing().Add(
        Pillow(
            0.07f,
            [
                new(0, 0.40f), new(-0.20f, 0.33f), new(-0.37f, 0.33f), new(-0.37f, 0.02f), new(-0.26f, -0.24f), new(0, -0.42f), new(0.26f, -0.24f),
                new(0.37f, 0.02f), new(0.37f, 0.33f), new(0.20f, 0.33f)]).Colour(low, high).Gloss(1),
        Pillow(
            0.10f,
            [
                new(0, 0.32f), new(-0.17f, 0.26f), new(-0.29f, 0.26f), new(-0.29f, 0.02f), new(-0.20f, -0.19f), new(0, -0.33f), new(0.20f, -0.19f),
                new(0.29f, 0.02f), new(0.29f, 0.26f), new(0.17f, 0.26f)]).Colour(ribbon).Gloss(0.8f),
        Puff(0.15f, 0.3f, Star(points, 0.20f, 0.09f)).Colour(low, high)
            .Gloss(1)).Both([.. new[] { (0.46f, 34f, 0.20f), (0.40f, 8f, 0.08f), (0.30f, -20f, -0.04f) }.Select(f =>
            Ball(f.Item1 / 2, 0.07f, 0.03f, 2.2f, 6).Move(f.Item1 / 2, 0, 0).Turn(0, 12, f.Item2).Move(0.26f, f.Item3, -0.05f).Colour(low, high).Gloss(0.8f))]);

    /// <summary>
    /// The profile runs up the outside, over the rim at 0.42 and down to 0.10 inside, which makes
    /// the cup hollow. The star's z of 0.32 follows the bowl's radius of about 0.33 at that height,
    /// and the handles end inside the wall; a new profile needs both set again.
    /// </summary>
    public static Sculpt Trophy(string low, string high) => Thing().Add(
        Lathe(
            18, (0.20f, -0.44f), (0.24f, -0.42f), (0.22f, -0.34f), (0.07f, -0.28f), (0.06f, -0.14f), (0.20f, -0.04f), (0.33f, 0.18f), (0.36f, 0.42f),
            (0.31f, 0.42f), (0.26f, 0.18f), (0.02f, 0.10f)).Colour(low, high).Gloss(1),
        Box(0.52f, 0.14f, 0.40f, 0.03f).Move(0, -0.50f, 0).Colour("#5A2E44", "#9A4A5E").Gloss(0.6f),
        Puff(0.05f, 0.3f, Star(5, 0.14f, 0.065f)).Move(0, 0.20f, 0.32f).Colour("#FFFFFF")
            .Gloss(1)).Both(Tube(
                [V(0.32f, 0.34f, 0), V(0.54f, 0.30f, 0), V(0.50f, 0.08f, 0), V(0.26f, 0.04f, 0)], _ => new(0.038f), 8, 12).Colour(low, high).Gloss(1));

    /// <summary>
    /// The cord comes first and sets the length: it runs from 0.5 down to -0.4.
    /// </summary>
    public static Sculpt Firecrackers()
    {
        var s = Thing().Add(Tube([V(0, 0.5f, 0), V(0.02f, 0.2f, 0), V(-0.02f, -0.4f, 0)], _ => new(0.02f), 6, 8).Colour("#FFE27A"));
        // The crackers hang right and left in turn, each 0.10 lower, from 0.34 to -0.36. More than
        // eight would hang below the cord.
        for (var i = 0; i < 8; i++)
            s.Add(Lathe(10, (0.004f, -0.13f), (0.065f, -0.13f), (0.065f, 0.13f), (0.004f, 0.13f)).Turn(0, 0, i % 2 == 0 ? 34 : -34)
                .Move(i % 2 == 0 ? 0.13f : -0.13f, 0.34f - (i * 0.10f), 0).Colour("#C8182E", "#FF6A4E").Gloss(0.7f));
        return s.Add(Puff(0.06f, 0.3f, Star(7, 0.20f, 0.09f)).Move(0, 0.56f, 0).Colour("#FF7A2E", "#FFF0A0").Glow());
    }

    /// <summary>
    /// Only the side at positive x is written out, and Both gives the pair. The glass, 0.20 wide
    /// from its middle, ends inside the frame's tube, which covers 0.175 to 0.265. The bridge
    /// crosses the middle, so it is added once, afterwards.
    /// </summary>
    public static Sculpt Spectacles() => Thing().Both(
        Tube([.. Pickups.Ring3(0.22f).Select(p => p + V(0.26f, 0, 0))], _ => new(0.045f), 8, 24).Colour("#8A3A1E", "#E0904E").Gloss(0.8f),
        Lathe(18, (0.004f, -0.02f), (0.20f, -0.02f), (0.20f, 0.02f), (0.004f, 0.02f)).Turn(90).Move(0.26f, 0, 0).Colour("#FFB82E", "#FFEC6E")
            .Gloss(1),
        Block(0.13f, 0.13f, 0.05f).Move(0.26f, 0, 0).Colour("#B8560E"),
        Tube([V(0.46f, 0.05f, 0), V(0.50f, 0.08f, -0.3f), V(0.46f, -0.04f, -0.5f)], _ => new(0.026f), 7, 8).Colour("#8A3A1E", "#E0904E"))
        .Add(Tube([V(-0.08f, 0.05f, 0), V(0, 0.10f, 0.02f), V(0.08f, 0.05f, 0)], _ => new(0.032f), 7, 6).Colour("#E0904E"));

    /// <summary>
    /// The rods are lathed upright and turned by 90 degrees to lie across. At 0.35 with a radius of
    /// 0.07 they cover the sheet's edges at 0.33 and begin at 0.28, just where the text ends.
    /// </summary>
    public static Sculpt Scroll(Cell text, string edge = "#E8364F") => Thing().Add(
        Box(0.62f, 0.66f, 0.03f, 0.012f).Colour("#F2E0B8", "#FFFBEE").Decal(text, 0, 0, 0.54f, 0.56f),
        Lathe(12, (0.03f, -0.42f), (0.04f, -0.40f), (0.07f, -0.34f), (0.07f, 0.34f), (0.04f, 0.40f), (0.03f, 0.42f)).Turn(0, 0, 90).Move(0, 0.35f, 0)
            .Colour(edge).Gloss(0.7f),
        Lathe(12, (0.03f, -0.42f), (0.04f, -0.40f), (0.07f, -0.34f), (0.07f, 0.34f), (0.04f, 0.40f), (0.03f, 0.42f)).Turn(0, 0, 90).Move(0, -0.35f, 0)
            .Colour(edge).Gloss(0.7f));

    /// <summary>
    /// The second sock is the first one moved by 0.30, 0.08 and -0.24. The toe's 0.12 and -0.26
    /// already contain the sock's own shift: 0.36 - 0.24 = 0.12. So a change to -0.24 must be made
    /// there too.
    /// </summary>
    public static Sculpt Socks() => Thing().Add([.. new[] { 0f, 1 }.SelectMany(i => new[]
    {
        Tube([V(0, 0.44f, 0), V(0, 0, 0), V(0.05f, -0.20f, 0), V(0.32f, -0.26f, 0)], _ => new(0.135f), 12, 14)
            .Move((i * 0.30f) - 0.24f, i * 0.08f, i * -0.24f).Colour("#8E1F5A", "#FF6A9A"),
        Lathe(14, (0.12f, 0.36f), (0.155f, 0.37f), (0.155f, 0.48f), (0.12f, 0.50f)).Move((i * 0.30f) - 0.24f, i * 0.08f, i * -0.24f)
            .Colour("#FFF3DC"),
        Ball(0.14f, 0.13f, 0.14f, 2.2f, 5).Move((i * 0.30f) + 0.12f, (i * 0.08f) - 0.26f, i * -0.24f).Colour("#E8ECF8").Gloss(1),
    })]);

    /// <summary>
    /// Each layer is sunk into the one below: the rice is rounded up to 0.30, and its topping
    /// begins at 0.15. The rice's radius of 0.36 stays within the rim's 0.38.
    /// </summary>
    public static Sculpt RiceBowl() => Thing().Add(
        Lathe(18, (0.14f, -0.30f), (0.18f, -0.28f), (0.36f, -0.06f), (0.42f, 0.10f), (0.38f, 0.10f)).Colour("#C8462E", "#FFB08A").Gloss(0.8f),
        Ball(0.36f, 0.22f, 0.36f, 2.2f, 8).Move(0, 0.08f, 0).Colour("#E8D8B8", "#FFFDF4"),
        Ball(0.24f, 0.10f, 0.22f, 2.2f, 6).Move(0.02f, 0.25f, 0.06f).Colour("#8A3E1E", "#D98A4A").Gloss(0.8f),
        Ball(0.06f, 0.03f, 0.06f, 2, 3).Move(-0.14f, 0.29f, 0.10f).Colour("#4FBF5B"), Ball(0.06f, 0.03f, 0.06f, 2, 3).Move(0.14f, 0.31f, 0).Colour("#4FBF5B"));

    public static Sculpt Bucket()
    {
        var s = Thing();
        // The bones stand side by side along x, while the remainders set them at different heights
        // and depths: z goes -0.15, 0.15, 0.05, -0.05, -0.15.
        for (var i = 0; i < 5; i++)
            s.AddAt(
                Pickups.BoneShape().Bend(p => p.Turn(0, 0, 55)), V((i - 2) * 0.14f, 0.34f + (0.05f * (i % 2)), ((i * 3 % 4) * 0.10f) - 0.15f), i * 33);
        // The stripes come from the angle around the bucket, each 1 / 3.2 radians wide, about 18
        // degrees. Adding 4 keeps the number positive, so the cast always rounds down. It runs
        // from 2.7 to 22.9, and since 2 and 22 are both even, red meets red at the back; other
        // factors can break that seam.
        return s.Add(Lathe(18, (0.26f, -0.44f), (0.30f, -0.42f), (0.42f, 0.20f), (0.45f, 0.21f), (0.45f, 0.27f), (0.39f, 0.27f))
            .Colour(p => Rgb((int)((MathF.Atan2(p.X, p.Z) + 4) * 3.2f) % 2 == 0 ? "#E8364F" : "#FFF6E4")).Gloss(0.4f));
    }

    /// <summary>Five small things of one kind, thrown on a heap: weapon parts.</summary>
    public static Sculpt Heap(Func<int, Shape[]> thing)
    {
        var s = Thing();
        // All parts of one thing get the same turn and move, so it stays whole. Multiplying by 2
        // and 3 before the remainder of 5 uses each place across and in depth once: x goes -0.34,
        // 0, 0.34, -0.17, 0.17. The whole-number i / 2 stacks them in layers of two, two and one.
        for (var i = 0; i < 5; i++)
            foreach (var part in thing(i))
                s.Add(part.Turn((i * 29 % 40) - 20, i * 47, (i * 61 % 80) - 40)
                    .Move((((i * 2 % 5) - 2) * 0.17f), (i / 2 * 0.17f) - 0.14f, ((i * 3 % 5) - 2) * 0.09f));
        return s;
    }

    /// <summary>
    /// Each striped bar's decal repeats the height its bar was moved to, 0.24 and 0.44, so change
    /// them in pairs. The upper bar is turned about its own middle before it is lifted, and its
    /// decal is taller, 0.24 against 0.14, because the slanted bar takes up more height.
    /// </summary>
    public static Sculpt Clapperboard() => Thing().Add(
        Box(0.84f, 0.56f, 0.08f, 0.03f, 2).Move(0, -0.12f, 0).Colour("#2E2A54", "#5A54A0").Gloss(0.5f),
        Box(0.84f, 0.14f, 0.08f, 0.02f).Move(0, 0.24f, 0).Colour("#FFFFFF").Decal(Signs.Stripes, 0, 0.24f, 0.84f, 0.14f),
        Box(0.84f, 0.14f, 0.08f, 0.02f).Turn(0, 0, 14).Move(0, 0.44f, 0).Colour("#FFFFFF").Decal(Signs.Stripes, 0, 0.44f, 0.84f, 0.24f),
        Puff(0.06f, 0.2f, [new(0.13f, -0.17f), new(0.13f, 0.17f), new(-0.18f, 0)]).Move(0, -0.14f, 0.06f).Colour("#FFB82E", "#FFEC6E").Gloss(1));

    /// <summary>
    /// Only the lower half holds sand, widened by 1.09 so that its 0.22 comes to the glass's 0.24.
    /// The posts stand just outside the glass and run to 0.38, which sinks their ends into the
    /// plates that begin at 0.36.
    /// </summary>
    public static Sculpt Hourglass() => Thing().Add(
        Lathe(16, (0.02f, -0.38f), (0.24f, -0.36f), (0.24f, -0.20f), (0.05f, 0), (0.24f, 0.20f), (0.24f, 0.36f), (0.02f, 0.38f))
            .Colour("#8FD8F0", "#E8FCFF").Gloss(1),
        Lathe(14, (0.02f, -0.36f), (0.22f, -0.35f), (0.20f, -0.24f), (0.02f, -0.12f)).Scale(1.09f, 1, 1.09f).Colour("#FFB82E", "#FFEC6E"),
        Lathe(16, (0.02f, 0.36f), (0.31f, 0.36f), (0.31f, 0.46f), (0.02f, 0.46f)).Colour("#8A4B2C", "#E0AA70").Gloss(0.5f),
        Lathe(16, (0.02f, -0.46f), (0.31f, -0.46f), (0.31f, -0.36f), (0.02f, -0.36f)).Colour("#8A4B2C", "#E0AA70")
            .Gloss(0.5f)).Both(Limb(V(0.27f, -0.38f, 0), V(0.27f, 0.38f, 0), 0.03f, 0.03f, 7, 1).Colour("#C8844E"));

    /// <summary>
    /// This one doesn't start from Thing, because its dial is drawn from Makeup and needs that
    /// sheet. The case is lathed lying down and turned to face the front; the dial at 0.075 floats
    /// just before its floor at 0.06. The decal's 0.74 is twice the dial's radius.
    /// </summary>
    public static Sculpt ClockFace() => new Sculpt { Sheet = Makeup.Sheet, Reach = 0.12f }.Add(
        Lathe(24, (0.02f, -0.10f), (0.40f, -0.10f), (0.46f, -0.04f), (0.46f, 0.05f), (0.40f, 0.10f), (0.36f, 0.06f), (0.02f, 0.06f)).Turn(90)
            .Colour("#C8262E", "#FF7A4E").Gloss(0.9f).Sharp(45),
        Puff(0.012f, 0.05f, Ring(24, _ => 0.37f)).Move(0, 0, 0.075f).Colour("#FFF8E4").Decal(Makeup.Clock, 0, 0, 0.74f, 0.74f))
        .Both(Ball(0.15f, 0.11f, 0.13f, 2.2f, 5).Turn(0, 0, -36).Move(0.30f, 0.44f, 0).Colour("#FFB82E", "#FFEC6E").Gloss(1));

    /// <summary>A volume of the story with its number on the cover.</summary>
    public static Sculpt Book(string low, string high, Cell sign) => Thing().Add(
        Box(0.62f, 0.84f, 0.18f, 0.04f, 2).Colour(low, high).Gloss(0.5f).Decal(sign, 0, 0.02f, 0.50f, 0.50f),
        Box(0.05f, 0.78f, 0.14f, 0.01f).Move(0.30f, 0, 0).Colour("#FFF6DC"),
        Box(0.08f, 0.86f, 0.20f, 0.03f).Move(-0.28f, 0, 0).Colour("#FFC23D").Gloss(0.8f),
        Tuft(0.05f, 0.02f, V(0.10f, -0.40f, 0), V(0.13f, -0.52f, 0.01f), V(0.10f, -0.66f, 0.01f)).Colour("#E8364F"));

    public static Sculpt Tornado()
    {
        var s = Thing();
        // Six open loops, each 0.16 higher and 0.065 wider than the last. Thirteen points half a
        // radian apart span 6 radians, a little short of a full turn, and the 0.9 shifts the gap
        // from loop to loop. The tube swells from 0.035 at its ends to 0.085 in the middle.
        for (var i = 0; i < 6; i++)
            s.Add(Tube(
                [.. Enumerable.Range(0, 13).Select(k => (k * 0.5f) + (i * 0.9f))
                .Select(a => V(
                    MathF.Sin(a) * (0.10f + (0.065f * i)), -0.42f + (0.16f * i) + (0.012f * a),
                    MathF.Cos(a) * (0.10f + (0.065f * i)) * 0.8f))],
                t => new(0.035f + (0.05f * MathF.Sin(t * MathF.PI))), 8, 18).Colour("#2F9A6E", i % 2 == 0 ? "#C4F8D8" : "#8FE8B8").Gloss(0.6f));
        return s.Add(
            Tuft(0.06f, 0.02f, V(0.36f, 0.30f, 0.1f), V(0.50f, 0.42f, 0.1f), V(0.62f, 0.38f, 0.1f)).Colour("#2F7A4A", "#A6E05A"),
            Tuft(0.05f, 0.02f, V(-0.32f, 0.05f, 0.2f), V(-0.46f, 0.14f, 0.2f), V(-0.56f, 0.06f, 0.2f)).Colour("#2F7A4A", "#A6E05A"));
    }

    /// <summary>
    /// The Map sways the flame sideways by its height without changing that height: 0.08 to the
    /// left near -0.26, 0.08 to the right near 0.26. The inner flame is moved forward by 0.22, so
    /// it comes out through the front of the outer one.
    /// </summary>
    public static Sculpt Flame(string low = "#E8361E", string high = "#FFD25E") => Thing().Add(
        Lathe(14, (0.02f, -0.42f), (0.28f, -0.36f), (0.36f, -0.12f), (0.22f, 0.16f), (0.10f, 0.34f), (0.004f, 0.56f))
            .Map(p => p + V(0.08f * MathF.Sin(p.Y * 6), 0, 0)).Colour(low, high).Glow(0.35f),
        Lathe(12, (0.02f, -0.38f), (0.17f, -0.33f), (0.21f, -0.18f), (0.10f, 0.02f), (0.004f, 0.18f)).Move(0.02f, 0, 0.22f)
            .Colour("#FFB82E", "#FFF6C0").Glow(0.8f),
        Tuft(0.13f, 0.09f, V(0.26f, -0.14f, 0), V(0.40f, 0.08f, 0), V(0.38f, 0.32f, 0)).Colour(low, high).Glow(0.35f),
        Tuft(0.12f, 0.09f, V(-0.26f, -0.18f, 0), V(-0.40f, 0.02f, 0), V(-0.34f, 0.24f, 0)).Colour(low, high).Glow(0.35f));

    /// <summary>
    /// Each arm is built upright and then turned by its share of 360 degrees. The twigs are turned
    /// twice: first by 50 degrees on the spot, then, after the move, around the middle together
    /// with their arm.
    /// </summary>
    public static Sculpt Snowflake() => Thing().Add([.. Enumerable.Range(0, 6).SelectMany(i => new[]
    {
        Box(0.10f, 0.46f, 0.10f, 0.03f).Move(0, 0.25f, 0).Turn(0, 0, i * 60).Colour("#4FB4F0", "#E8FCFF").Gloss(1),
        Box(0.07f, 0.20f, 0.08f, 0.02f).Turn(0, 0, 50).Move(-0.075f, 0.34f, 0).Turn(0, 0, i * 60).Colour("#8FD8FF").Gloss(1),
        Box(0.07f, 0.20f, 0.08f, 0.02f).Turn(0, 0, -50).Move(0.075f, 0.34f, 0).Turn(0, 0, i * 60).Colour("#8FD8FF").Gloss(1),
    })]).Add(Puff(0.10f, 0.3f, Star(6, 0.16f, 0.10f)).Colour("#C4F0FF", "#FFFFFF").Gloss(1));

    /// <summary>
    /// All sculpts here but ClockFace begin with this, directly or through another, so a change to
    /// Pickups.Thing reaches them.
    /// </summary>
    private static Sculpt Thing() => Pickups.Thing();
}
