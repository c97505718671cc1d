/*
 * Sculpts the extras and the things they throw as static models, each a name paired with a
 * function that builds it. A bean figure usually starts with Body, gains props, arms and legs
 * bound to bones, and ends in Grown, which enlarges and bakes it. Positions are written at drawing
 * size, before that growth, so the functions look up joints in Drawn and not in Bean. Figures on
 * the rigs of Person and Pets bake at the size they are drawn, while Pyramid and the missiles have
 * no rig. Sculpt calls change the sculpt in place and return it, so they work as statements or in
 * a chain.
 */
using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;
using static Tallowen.Art.Figures.Person;

namespace Tallowen.Art.Figures;

/// <summary>
/// Everybody who stands in the runner's way, by the names that levels use. An extra is one bean with a mask; its bones have
/// the names of a person's, so that every movement fits.
/// </summary>
public static class Extras
{
    /// <summary>
    /// Each row is a bone, its parent and a position in the figure's own space, not an offset from
    /// the parent: the head at .62 sits .16 above the chest at .46. The figures are drawn around
    /// these numbers, so a moved joint needs the shapes near it checked. Only right limbs have
    /// rows, yet coins below bind to handL, so the left side has to come from the rig.
    /// </summary>
    private const string Joints = """
        hips   -      0     .26  0
        spine  hips   0     .36  0
        chest  spine  0     .46  0
        head   chest  0     .62  0
        armR   chest  .33   .50  0
        foreR  armR   .41   .38  0
        handR  foreR  .45   .26  .02
        legR   hips   .15   .22  0
        shinR  legR   .155  .15  0
        footR  shinR  .16   .08  0
        tailA  head   0     .92  -.18
        tailB  tailA  0     .80  -.34
        capeA  chest  0     .62  -.26
        capeB  capeA  0     .42  -.32
        """;

    /// <summary>Extras are drawn small and grow to a head below the runner.</summary>
    private const float Size = 1.35f;

    /// <summary>Give it to whoever moves an extra.</summary>
    public static readonly Rig Bean = new(Joints, Size);

    /// <summary>
    /// The same joints without the growth, for use while sculpting. A shape is still at drawing
    /// size when it asks for the elbow at (.41, .38, 0); the enlarged joints of Bean would pull
    /// arms and scarves away from a body that Grown has not scaled yet.
    /// </summary>
    private static readonly Rig Drawn = new(Joints);

    /// <summary>跑龙套的: paper armour, one shoe, and a broom that plays a sword.</summary>
    public static readonly Model Extra = Small("NormalAttack", () =>
    {
        // The belt's half-widths of 0.385 and 0.345 are just larger than the 0.375 and 0.33 of the
        // bean in Body, so it shows as a band around him. A fatter body would swallow it.
        var s = Body("#B8935E", "#F0D8A0", Makeup.MaskExtra).Add(
            Tube([V(0, 0.30f, 0), V(0, 0.47f, 0)], _ => new(0.385f, 0.345f), 14, 2, 2.4f, 0.2f).Colour("#E8503E", "#FF8A5C").Gloss(0.3f).On("hips"),
            Box(0.30f, 0.16f, 0.05f, 0.02f).Turn(-8).Move(0, 0.38f, 0.335f).Colour("#FFF3DC").On("hips"));
        // Arm and the shoulder plate are modelled for the right side only; Both adds them together
        // with their mirror images. Things that belong to one hand go through Add instead.
        s.Both(Arm("#D8B478")).Both(Box(0.20f, 0.05f, 0.26f, 0.02f).Turn(0, 0, -24).Move(0.34f, 0.60f, 0).Colour("#E8503E", "#FF8A5C").On("armR"));
        // The right foot comes first, then the left, which is how he gets one red shoe and one
        // white foot.
        Legs(s, "#8A6A4A", "#E8364F", "#FFFFFF");
        // the broom
        s.Add(Limb(V(0.465f, 0.21f, -0.30f), V(0.465f, 0.21f, 0.62f), 0.035f, 0.035f, 7, 1).Colour("#8A4B2C", "#D9A06A").On("handR"));
        // Six bristles at steps of 1.05 radians make 6.3, almost exactly one turn, so they close
        // into a cone. They start at z 0.56, inside the stick that ends at 0.62, and spread to a
        // radius of 0.22 at z 1.08.
        for (var i = 0; i < 6; i++)
            s.Add(Limb(
                V(0.465f, 0.21f, 0.56f), V(0.465f + (0.22f * MathF.Sin(i * 1.05f)), 0.21f + (0.22f * MathF.Cos(i * 1.05f)), 1.08f), 0.05f,
                0.085f, 6, 1).Colour("#C8923E", "#FFE08A").On("handR"));
        // a tuft of paper on top
        for (var i = 0; i < 5; i++)
            s.Add(Tuft(0.07f, 0.02f, V(0, 0.94f, 0), V(0.07f, 1.08f, 0), V(0.17f, 1.14f, 0)).Turn(0, i * 72).Colour("#E8503E", "#FFD8A8").On("head"));
        return Grown(s);
    });

    /// <summary>抢镜的: feathers on every side, always turned to the audience.</summary>
    public static readonly Model SceneStealer = Small("JumpAttack", () =>
    {
        var s = Body("#C82E8A", "#FF8AC8", Makeup.MaskStar);
        // Five colours for seven feathers: the index wraps with i % 5, so the last two repeat the
        // first two.
        string[] hues = ["#2FA8D8", "#FFC531", "#4FBF7A", "#8A5AF0", "#FF7A3E"];
        for (var i = 0; i < 7; i++)
        {
            // The feathers fan symmetrically around straight up: i = 3 gives 0, and the ends give
            // -1.38 and 1.38 radians, about 79 degrees to either side. Another feather count needs
            // another middle than 3.
            var a = (i - 3) * 0.46f;
            // Roots lie on a small arc behind the body, tips on a circle of radius 0.78 around (0,
            // 0.58). The middle feather thus ends at y 1.36, and the outermost ones at about x
            // 0.77 and y 0.73, to the left and right.
            Vector3 from = V(MathF.Sin(a) * 0.2f, 0.55f + (MathF.Cos(a) * 0.15f), -0.24f), to = V(MathF.Sin(a) * 0.78f, 0.58f + (MathF.Cos(a) * 0.78f), -0.42f);
            // The half-width swells from 0.04 at the root to 0.155 near the tip, like a peacock's
            // eye. The side vector (cos a, -sin a) is at right angles to the feather's direction
            // (sin a, cos a), which keeps the flat face towards the front at each angle.
            s.Add(
                Tube(
                    [from, Vector3.Lerp(from, to, 0.6f), to], t => new Vector2(0.04f + (0.115f * Smooth(0.3f, 0.85f, t)), 0.02f), 7, 4,
                    side: V(MathF.Cos(a), -MathF.Sin(a), 0)).Colour(hues[i % 5]).Gloss(0.4f).On("chest"));
        }

        s.Both(Arm("#FF6AB0")).Both(Tuft(0.10f, 0.03f, V(0.44f, 0.32f, 0), V(0.60f, 0.36f, 0), V(0.68f, 0.50f, 0)).Colour("#FFC531", "#FFF0A0").On("foreR"));
        Legs(s, "#A82070", "#FFC531", "#FFC531");
        return Grown(s.Add(Puff(0.03f, 0.3f, Star(5, 0.13f, 0.06f)).Turn(-14).Move(0, 0.33f, 0.345f).Colour("#FFD25E", "#FFF6C0").Gloss(1).On("hips"),
            Tuft(0.09f, 0.03f, V(0, 0.95f, 0), V(-0.05f, 1.16f, 0.02f), V(0.12f, 1.34f, 0.06f)).Colour("#8A5AF0", "#FFB0E8").On("head"),
            Tuft(0.07f, 0.03f, V(0.04f, 0.95f, 0), V(0.16f, 1.10f, 0), V(0.32f, 1.14f, 0.04f)).Colour("#2FA8D8", "#B4F0FF").On("head")));
    });

    /// <summary>递菜叶的: apron full of cabbage, front-row ticket in the hat.</summary>
    public static readonly Model Heckler = Small("ShootAttack", () =>
    {
        // The apron bulges from z 0.30 to 0.37 and back to 0.32, and the cord in front of it
        // reaches 0.44. That leaves the pocket where the cabbages at z 0.37 lie, so these depths
        // belong together. Lathe pairs are radius and height, here the hat from brim to crown.
        var s = Body("#3F7A4A", "#9AD078", Makeup.MaskHeckler).Add(
            Tube([V(0, 0.47f, 0.30f), V(0, 0.30f, 0.37f), V(0, 0.16f, 0.32f)], _ => new(0.24f, 0.03f), 8, 6, 5, 0.3f, Vector3.UnitX)
                .Colour("#C8B08A", "#FFF3DC").On("hips"),
            Tube([V(-0.25f, 0.32f, 0.34f), V(0, 0.26f, 0.44f), V(0.25f, 0.32f, 0.34f)], _ => new(0.05f), 7, 6).Colour("#E8D8B0").On("hips"),
            Lathe(15, (0.50f, 0.88f), (0.52f, 0.91f), (0.26f, 0.96f), (0.22f, 1.12f), (0.02f, 1.15f)).Turn(-4, 0, -7).Colour("#8A5A3A", "#D9A06A")
                .Sharp(45).On("head"),
            Block(0.12f, 0.17f, 0.015f).Turn(0, 0, 14).Move(0.17f, 1.06f, 0.21f).Colour("#FFE27A").On("head"));
        // The middle cabbage sits 0.03 higher than its neighbours, so they look heaped and not
        // lined up.
        foreach (var (x, y) in new[] { (-0.15f, 0.38f), (0.0f, 0.41f), (0.15f, 0.38f) }) s.Add(CabbageShape(0.115f).Move(x, y, 0.37f).On("hips"));
        s.Both(Arm("#6AAA5A")).Add(CabbageShape(0.24f).Move(0.50f, 0.16f, 0.14f).On("handR"));
        return Grown(Legs(s, "#2E5A3A", "#8A5A3A", "#8A5A3A"));
    });

    /// <summary>吊威亚的: hangs from a rope that goes nowhere, robe too long.</summary>
    public static readonly Model WireActor = Small("FlyingEnemy", () =>
    {
        // He gets no call to Legs: the robe narrows to a tip at y -0.42, below the level where the
        // others have their soles. Its Map pushes x and z in and out by up to a tenth in five
        // folds and leaves y alone. From around y 0 downwards the cloth passes from hips to capeB
        // and can trail. Rope and harness both hang on hips, so they stay joined when he swings;
        // the rope's end at 4.6 becomes 6.21 after Grown.
        var s = Body("#5A6AD0", "#B8C4FF", Makeup.MaskWire).Add(
            Lathe(16, (0.04f, -0.42f), (0.16f, -0.34f), (0.30f, -0.02f), (0.40f, 0.30f), (0.36f, 0.48f))
                .Map(p => p * V(1 + (0.10f * MathF.Sin(MathF.Atan2(p.X, p.Z) * 5)), 1, 1 + (0.10f * MathF.Sin(MathF.Atan2(p.X, p.Z) * 5))))
                .Colour("#F0ECFF", "#7A8AE8").On("hips", "capeB", V(0, 0, 0), -Vector3.UnitY, 0.2f),
            Tube([V(0, 0.44f, 0), V(0, 0.50f, 0)], _ => new(0.385f, 0.345f), 14, 2, 2.4f, 0.3f).Colour("#FFC23D").Gloss(0.5f).On("hips"),
            Limb(V(0, 0.85f, -0.1f), V(0, 4.6f, -0.1f), 0.022f, 0.022f, 5, 1).Colour("#C8A878", "#FFF3DC").On("hips"),
            Tube([V(-0.34f, 0.66f, -0.06f), V(0, 1.06f, -0.1f), V(0.34f, 0.66f, -0.06f)], _ => new(0.022f), 5, 8).Colour("#C8A878").On("hips"),
            Lathe(10, (0.12f, 0.93f), (0.15f, 0.95f), (0.10f, 1.10f), (0.02f, 1.14f)).Colour("#2E2A5A", "#5A5AA8").On("head"),
            Ball(0.04f, 3).Move(0, 1.16f, 0).Colour("#FF7A9A").On("head"));
        // The sleeve widens from 0.09 to 0.15 and ends at y -0.06, well below the hand at 0.21, so
        // the hand disappears in it.
        s.Both(Arm("#8A9AF0")).Both(Tube(
            [V(0.40f, 0.40f, 0), V(0.46f, 0.24f, 0), V(0.50f, -0.06f, -0.02f)], t => new(0.09f + (0.06f * t), 0.035f), 8,
            6, 4, 0.2f, Vector3.UnitX).Colour("#E4E8FF", "#9AA8F4").On("foreR"));
        return Grown(s.Add(SandbagShape().Move(0.47f, 0.05f, 0.10f).On("handR")));
    });

    /// <summary>卷款账房: abacus on the back, coins falling from both sleeves.</summary>
    public static readonly Model Bookkeeper = Small("EscapeEnemy", () =>
    {
        // The abacus picture is 1.10 by 0.70 on a board of 1.16 by 0.74, which leaves a narrow
        // wooden frame around it. The picture is centred on the board's own height of 0.66; move
        // the two together.
        var s = Body("#2E3A5E", "#6A7EB4", Makeup.MaskClerk).Add(
            Box(1.16f, 0.74f, 0.09f, 0.03f).Turn(6).Move(0, 0.66f, -0.40f).Colour("#8A4B2C", "#E8A04E")
                .BackDecal(Makeup.Abacus, 0, 0.66f, 1.10f, 0.70f).On("chest"),
            Lathe(14, (0.20f, 0.90f), (0.24f, 0.91f), (0.23f, 1.06f), (0.02f, 1.08f)).Colour("#1E2442", "#3E4A7A").Sharp(45).On("head"),
            Ball(0.035f, 3).Move(0, 1.09f, 0).Colour("#E8364F").Gloss(0.8f).On("head"));
        s.Both(Box(0.26f, 0.035f, 0.10f, 0.015f).Turn(0, 0, 6).Move(0.30f, 0.97f, -0.05f).Colour("#1E2442").On("head")).Both(Arm("#4A5A8E"))
            .Both(Lathe(12, (0.10f, -0.10f), (0.15f, -0.10f), (0.11f, 0.08f)).Turn(0, 0, 18).Move(0.44f, 0.31f, 0.01f).Colour("#2E3A5E", "#6A7EB4")
                .On("foreR"));
        // The coins are placed one by one because the two sides differ, so Both would not do. The
        // sign of x picks the hand that carries each coin, and x * 90 also tilts it: 0.50 gives 45
        // degrees and -0.57 about -51. They hang in the air beside the hand and move with it.
        foreach (var (x, y, z) in new[] { (0.50f, 0.13f, 0.08f), (0.56f, 0.04f, -0.02f), (-0.50f, 0.12f, 0.05f), (-0.57f, 0.02f, 0.10f) })
            s.Add(Lathe(10, (0.004f, -0.014f), (0.06f, -0.014f), (0.06f, 0.014f), (0.004f, 0.014f)).Turn(60, x * 90).Move(x, y, z)
                .Colour("#FFB82E", "#FFEC6E").Gloss(1).On(x > 0 ? "handR" : "handL"));
        s.Add(
            Ball(0.20f, 0.20f, 0.17f, 2.2f, 6).Move(0, 0.24f, 0.33f).Colour("#A8623A", "#E8B070").On("hips"),
            Puff(0.02f, 0.3f, Ring(12, _ => 0.09f)).Move(0, 0.24f, 0.50f).Colour("#FFE27A").Gloss(1).On("hips"));
        return Grown(Legs(s, "#1E2442", "#3A2A3E", "#3A2A3E"));
    });

    /// <summary>
    /// The third colour is the left shoe. Here it equals the suit's dark red, which is also the
    /// right shoe, so the pair matches; the blue one passes red and gets an odd pair.
    /// </summary>
    public static readonly Model Tumbler = Small("DashEnemy", () => TumblerShape("#C8202E", "#FF6A4E", "#C8202E"));

    /// <summary>蓝跟头: the same suit, washed with the wrong sock.</summary>
    public static readonly Model BlueTumbler = Small("BlueDashEnemy", () => TumblerShape("#1F5FC8", "#6FB4FF", "#E8503E"));

    /// <summary>叠罗汉: six extras in a ball; the lowest one complains. It rolls around its middle, which is the origin.</summary>
    public static readonly Model Pyramid = Small("BigDashEnemy", () =>
    {
        // No rig is given and no shape is bound to a bone, so the ball is one stiff piece and can
        // only be moved or rolled as a whole.
        var s = new Sculpt { Sheet = Makeup.Sheet, Outline = 0.02f };
        (Vector3 Way, string Low, string High, Cell Face)[] crew =
        [
            (V(0, 0, 1), "#B8935E", "#F0D8A0", Makeup.MaskExtra), (V(0, 0, -1), "#5A6AD0", "#B8C4FF", Makeup.MaskWire),
            (V(1, 0, 0), "#C8202E", "#FF7A5C", Makeup.MaskTumbler),
            (V(-1, 0, 0), "#3F7A4A", "#9AD078", Makeup.MaskHeckler), (V(0, 1, 0), "#C82E8A", "#FF8AC8", Makeup.MaskStar),
            (V(0, -1, 0), "#8A6ABA", "#D0B4F4", Makeup.MaskWire),
        ];
        foreach (var (way, low, high, face) in crew)
        {
            // Each member is modelled facing +z and then turned to its own direction. Sideways
            // ones turn around y: (1, 0, 0) gives a quarter turn. For the top and bottom ones
            // Atan2(0, 0) would be 0 and leave them facing forward, so they tip around x by a
            // quarter turn, backwards for up and forwards for down.
            var turn = way.Y == 0 ? Quaternion.CreateFromAxisAngle(
                Vector3.UnitY, MathF.Atan2(way.X, way.Z)) : Quaternion.CreateFromAxisAngle(Vector3.UnitX, -way.Y * MathF.PI / 2);
            // Put must wrap the finished shape, after its Move, because it turns around the centre
            // of the ball and so swings the piece out to its place.
            Shape Put(Shape p) => p.Map(q => Vector3.Transform(q, turn));
            // The face is put on while the body is still at the origin, hence its centre of 0, 0;
            // Body does it the other way round and gives the moved height. The body then spans z
            // 0.14 to 1.18, so the six overlap near the middle and leave no hole.
            s.Add(Put(Ball(0.66f, 0.66f, 0.52f, 2.3f, 8).Colour(low, high).Gloss(0.3f).Decal(face, 0, 0, 0.86f, 0.86f).Move(0, 0, 0.66f)));
            // Left and right are made by the sign of x before the turn. Mirroring the turned
            // shapes with Both would instead send the arms of the one facing +x over to the one
            // facing -x.
            foreach (var x in new[] { -1, 1 })
                s.Add(
                    Put(Tube([V(x * 0.5f, 0.1f, 0.75f), V(x * 0.86f, 0.25f, 0.66f), V(x * 0.98f, 0.42f, 0.36f)], t => new(0.13f), 8, 5).Colour(high)),
                    Put(Ball(0.17f, 0.17f, 0.17f, 2.3f, 5).Move(x * 1.0f, 0.48f, 0.30f).Colour("#FFD5B0")),
                    Put(Ball(0.18f, 0.13f, 0.22f, 2.5f, 5).Move(x * 0.34f, -0.62f, 0.86f).Colour("#E8364F", "#FF8A5C").Gloss(0.5f)));
        }

        // Pyramid bypasses Grown and uses its own factor of 1.5. Scaling around the origin keeps
        // the rolling centre in place; the bodies then reach 1.18 * 1.5 = 1.77 from it.
        return s.Bend(p => p.Scale(1.5f, 1.5f, 1.5f)).Bake();
    });

    /// <summary>检场的: all in black; by custom nobody can see him.</summary>
    public static readonly Model Stagehand = Small("NinjaShootEnemy", () =>
    {
        // The two scarf ends start at the knot behind the head and pass from tailA to tailB around
        // the drawn tailB joint, so their lower parts swing later than the knot.
        var s = Body("#1E1C34", "#4A4A78", Makeup.MaskNinja).Add(
            Tube([V(0, 0.38f, 0), V(0, 0.50f, 0)], _ => new(0.40f, 0.36f), 14, 2, 2.4f, 0.3f).Colour("#E8364F").Gloss(0.3f).On("hips"),
            Ball(0.09f, 0.07f, 0.06f, 2.3f, 4).Move(0.12f, 0.86f, -0.26f).Colour("#E8364F").On("head"),
            Tube(
                [V(0.12f, 0.86f, -0.24f), V(0.42f, 1.02f, -0.34f), V(0.78f, 0.92f, -0.40f)], t => new(0.06f + (0.05f * t), 0.02f), 7, 7, 4, 0.2f,
                Vector3.UnitX).Colour("#E8364F", "#FF7A8A").On("tailA", "tailB", Drawn["tailB"], -Vector3.UnitY, 0.1f),
            Tube(
                [V(0.08f, 0.86f, -0.24f), V(0.40f, 0.86f, -0.36f), V(0.66f, 0.66f, -0.42f)], t => new(0.05f + (0.04f * t), 0.02f), 7, 7, 4, 0.2f,
                Vector3.UnitX).Colour("#E8364F", "#FF7A8A").On("tailA", "tailB", Drawn["tailB"], -Vector3.UnitY, 0.1f));
        // The shared stool leg is about 0.53 long; stretched by 1.9 it becomes a club of about
        // 1.0. The quarter turn comes before the Move, so it lies along z first and is then
        // carried to the hand.
        s.Both(Arm("#33325A")).Add(StoolLegShape().Scale(2, 1.9f, 2).Turn(90).Move(0.465f, 0.21f, 0.20f).On("handR"));
        return Grown(Legs(s, "#1E1C34", "#33325A", "#33325A"));
    });

    /// <summary>活布景: a painted pine with legs and somebody behind it.</summary>
    public static readonly Model Scenery = Small("TankEnemy", () =>
    {
        // This one makes its own sculpt, since there is no bean to see, but on the same Bean rig,
        // so the movements of the other extras still drive it.
        var s = new Sculpt(Bean) { Sheet = Makeup.Sheet, Outline = 0.018f };
        for (var i = 0; i < 3; i++)
        {
            // Three tiers rise by 0.52 while their half-width shrinks: y 0.62, 1.14, 1.66 with w
            // 1.0, 0.8, 0.6.
            float y = 0.62f + (0.52f * i), w = 1.0f - (0.20f * i);
            // Each tier stands 0.05 before the one below, so that the overlapping boards don't
            // share a plane. The outline goes from the tip down the left, along the jagged hem and
            // up the right. The top tier ends at 1.66 + 0.86 = 2.52, just under the centre of the
            // star at 2.56.
            s.Add(Puff(
                0.10f, 0.12f,
                [
                    new(0, 0.86f), new(-w * 0.55f, 0.34f), new(-w, 0.06f), new(-w * 0.66f, 0), new(-w * 0.33f, 0.07f), new(0, 0),
                    new(w * 0.33f, 0.07f), new(w * 0.66f, 0), new(w, 0.06f), new(w * 0.55f, 0.34f)])
                .Move(0, y, 0.05f * i).Colour("#1F7A5A", i == 2 ? "#B8EC7A" : "#5AC080").Sharp(30).On("chest"));
        }

        s.Add(
            Box(0.44f, 0.62f, 0.24f, 0.05f).Move(0, 0.48f, 0).Colour("#7A4A3A", "#B87A50").On("hips"),
            Ball(0.28f, 0.24f, 0.10f, 2.4f, 6).Move(0, 1.02f, 0.12f).Colour("#FFF3DC").Decal(Makeup.MaskWire, 0, 1.02f, 0.62f, 0.62f).On("chest"),
            Box(0.10f, 1.6f, 0.08f, 0.02f).Turn(8).Move(0.30f, 1.1f, -0.18f).Colour("#C98C5A").On("chest"),
            Box(0.10f, 1.6f, 0.08f, 0.02f).Turn(8).Move(-0.30f, 1.1f, -0.18f).Colour("#C98C5A").On("chest"),
            Box(0.90f, 0.10f, 0.08f, 0.02f).Move(0, 1.1f, -0.16f).Colour("#D9A06A").On("chest"),
            Puff(0.05f, 0.3f, Star(5, 0.17f, 0.08f)).Move(0, 2.56f, 0.1f).Colour("#FFC23D", "#FFF0A0").Gloss(1).On("chest"));
        // The hands hold the edge of the lowest tier and are bound to chest like the boards, so
        // they keep their grip whatever the arm bones do. Only the legs and feet move by
        // themselves.
        s.Both(
            Ball(0.12f, 0.12f, 0.09f, 2.4f, 5).Move(0.88f, 0.80f, 0.10f).Colour("#FFD5B0").On("chest"),
            Limb(V(0.15f, 0.26f, 0), V(0.16f, 0.10f, 0), 0.09f, 0.08f, 8, 1).Colour("#6A5E8E").On("legR"),
            Ball(0.13f, 0.08f, 0.19f, 2.6f, 5).Move(0.17f, 0.07f, 0.05f).Colour("#E8364F", "#FF8A5C").Gloss(0.5f).On("footR"));
        // The pine is drawn too large for its rig's scale, so it shrinks to 0.8 first; with the
        // 1.35 of Grown it ends at 1.08 times the drawn size.
        return Grown(s.Bend(p => p.Scale(0.8f, 0.8f, 0.8f)));
    });

    /// <summary>对戏的: the runner's own costume, moustache drawn on.</summary>
    public static readonly Model Sparring = Small("CounterEnemy", () => Waiter(Makeup.Sparring, "#2F7A5A", "#57B98A", "#5A2E22", "#C8743C", "#35424E"));

    /// <summary>隔壁馆的快腿: purple copy of the waiter with a competing kettle.</summary>
    public static readonly Model Rival = Small("RivalRunner", () => Waiter(Makeup.Rival, "#5A2E8A", "#A870E0", "#1E2A4A", "#5A7AC8", "#2E2444", kettle: true));

    /// <summary>催稿的: clock for a head, ink on the fists.</summary>
    public static readonly Model Deadline = Small("FpsEnemy", () =>
    {
        const string suit = "#4A4A6E", light = "#8A90C0";
        // Built on Person.Bones with parts from Person, so it must not pass through Grown. The
        // clock case is a lathe turned by 90 degrees to face forward; its profile steps back from
        // 0.13 at the rim to 0.09, which makes the hollow for the dial.
        var s = new Sculpt(Person.Bones) { Sheet = Makeup.Sheet, Outline = 0.014f }.Add(
            Lathe(22, (0.02f, -0.11f), (0.33f, -0.12f), (0.39f, -0.06f), (0.39f, 0.07f), (0.34f, 0.13f), (0.30f, 0.09f), (0.02f, 0.09f)).Turn(90)
                .Move(0, 1.24f, 0).Colour("#C8262E", "#FF7A4E").Gloss(0.8f).Sharp(45).On("head"),
            Person.Torso(suit, light, 0.95f), Ball(0.18f, 0.10f, 0.15f, 2.6f, 6).Move(0, 0.46f, 0).Colour("#33304E").On("hips"),
            Tuft(0.05f, 0.02f, V(0, 0.86f, 0.14f), V(0, 0.74f, 0.17f), V(0, 0.56f, 0.17f)).Colour("#E8364F").On("chest"));
        s.Both(
            Ball(0.13f, 0.10f, 0.13f, 2.2f, 5).Turn(0, 0, -32).Move(0.24f, 1.63f, 0).Colour("#FFB82E", "#FFEC6E").Gloss(1).On("head"),
            Person.Sleeve(light), Person.Cuff("#FFFFFF"))
            .Both(Person.Hand("#1E1A3A", 1.35f)).Both(Person.TrouserLeg("#33304E", 0.9f, 0.14f)).Both(Person.Shoe("#1E1A2E", "#FFFFFF", "#33304E"));
        // The dial has a radius of 0.31 and its picture a width of 0.62, exactly across it. It
        // lies at z 0.10, between the floor of the case at 0.09 and the rim at 0.13.
        return s.Add(Limb(V(0, 1.60f, 0), V(0, 1.72f, 0), 0.03f, 0.03f, 6, 1).Colour("#FFC23D").On("head"))
            .Add(Puff(0.012f, 0.05f, Ring(20, _ => 0.31f)).Move(0, 1.24f, 0.10f).Colour("#FFF8E4").Decal(Makeup.Clock, 0, 1.24f, 0.62f, 0.62f)
                .On("head")).Bake();
    });

    /// <summary>退稿信: a folded bird with a very polite face.</summary>
    public static readonly Model Rejection = Small("FpsFlyingEnemy", () =>
    {
        var s = new Sculpt(Pets.Bones) { Sheet = Makeup.Sheet, Outline = 0.012f }.Add(
            Box(0.56f, 0.36f, 0.10f, 0.03f).Turn(-62).Move(0, 0.28f, 0).Colour("#E4D4B8", "#FFFBF0").On("body"),
            Ball(0.26f, 0.20f, 0.12f, 2.6f, 7).Move(0, 0.46f, 0.20f).Colour("#F0E2C8", "#FFFFFF").Decal(Makeup.Letter, 0, 0.45f, 0.44f, 0.44f)
                .On("head"),
            Lathe(5, (0.05f, 0), (0.002f, 0.14f)).Turn(96).Move(0, 0.42f, 0.30f).Colour("#FFB52E").On("head"),
            Ball(0.07f, 0.07f, 0.03f, 2.4f, 5).Turn(-62).Move(0, 0.36f, -0.10f).Colour("#C8202E", "#FF6A5C").Gloss(0.9f).On("body"),
            Puff(0.015f, 0.2f, [new(-0.22f, -0.30f), new(0, -0.22f), new(0.22f, -0.30f), new(0.05f, 0.10f), new(-0.05f, 0.10f)]).Turn(80)
                .Move(0, 0.28f, -0.36f).Colour("#F4E8D0").On("tailA"));
        // One wing is drawn from the shoulder outwards to x 0.86 and bound to armR; Both makes the
        // other, so they flap as a pair.
        return s.Both(Puff(0.018f, 0.2f, [new(0, 0.16f), new(0, -0.18f), new(0.44f, -0.26f), new(0.86f, 0.06f), new(0.42f, 0.10f)]).Turn(48, 0, 0)
            .Move(0.16f, 0.34f, 0).Colour("#F0E4CC", "#FFFFFF").Sharp(20).On("armR")).Bake();
    });

    // What they throw

    public static readonly Model Cabbage = Small("Shot_Cabbage", () => Thrown(CabbageShape(0.22f)));
    public static readonly Model Sandbag = Small("Shot_Sandbag", () => Thrown(SandbagShape().Scale(1.6f, 1.6f, 1.6f)));
    public static readonly Model StoolLeg = Small("Shot_StoolLeg", () => Thrown(StoolLegShape()));

    /// <summary>They stand in crowds and are no larger than a thumb on the screen.</summary>
    private static Model Small(string name, Func<ModelData> make) => new(name, make) { Detail = 0.5f };

    /// <summary>
    /// Scales around the origin, which lies at the soles, so the feet stay on the ground: a hand at
    /// x 0.465 moves to about 0.628. The factor must be the one given to Bean, or shapes and joints
    /// drift apart. It bakes too, so it has to be the last step.
    /// </summary>
    private static ModelData Grown(Sculpt extra) => extra.Bend(p => p.Scale(Size, Size, Size)).Bake();

    /// <summary>
    /// Missiles are built around the origin without bones, so they turn around their own middle.
    /// </summary>
    private static ModelData Thrown(Shape shape) => new Sculpt { Sheet = Makeup.Sheet, Outline = 0.012f }.Add(shape).Bake();

    /// <summary>
    /// Five lobes swell and shrink the ball by a tenth around its waist. Smooth runs backwards from
    /// size to 0, so the ripple is full at y 0 and fades almost to nothing at the poles, where the
    /// angle jumps between neighbouring points. The Map works on a ball at the origin; callers move
    /// it afterwards.
    /// </summary>
    private static Shape CabbageShape(float size) =>
        Ball(size, size * 0.92f, size, 2.2f, 5).Map(p => p * (1 + (0.10f * MathF.Sin(MathF.Atan2(p.X, p.Z) * 5) * Smooth(size, 0, MathF.Abs(p.Y)))))
            .Colour("#3F9A4A", "#DCF4A0").Gloss(0.3f);

    private static Shape SandbagShape() => Lathe(
        11, (0.02f, -0.14f), (0.11f, -0.12f), (0.13f, -0.02f), (0.05f, 0.09f), (0.04f, 0.11f), (0.07f, 0.15f), (0.02f, 0.15f)).Colour("#A8844E", "#E8CC94");

    private static Shape StoolLegShape() => Lathe(
        9, (0.02f, -0.26f), (0.035f, -0.25f), (0.05f, -0.05f), (0.035f, 0), (0.055f, 0.05f), (0.045f, 0.25f), (0.02f, 0.27f))
        .Colour("#8A4B2C", "#E0AA70").Gloss(0.4f);

    /// <summary>
    /// The ripple-free bean narrows only in x, and only above its middle, to about 0.8 at the top.
    /// That Map reads heights from the ball's centre and must therefore come before the Move to y
    /// 0.56, while the mask is placed after it, at y 0.65. The skin passes from hips to head around
    /// y 0.42, so a nod bends the whole upper body.
    /// </summary>
    private static Sculpt Body(string low, string high, Cell mask) => new Sculpt(Bean) { Sheet = Makeup.Sheet, Outline = 0.016f }.Add(
        Ball(0.375f, 0.42f, 0.33f, 2.35f, 9).Map(p => p * V(1 - (0.20f * Smooth(0, 0.45f, p.Y)), 1, 1)).Move(0, 0.56f, 0).Colour(low, high)
            .Gloss(0.3f).Decal(mask, 0, 0.65f, 0.56f, 0.56f).On("hips", "head", V(0, 0.42f, 0), Vector3.UnitY, 0.25f));

    /// <summary>
    /// Right arm only; callers hand it to Both. The tube starts at x 0.31, inside the body, so no
    /// gap opens at the shoulder, and goes through the drawn elbow and hand joints, so that it
    /// bends where the bone does.
    /// </summary>
    private static Shape[] Arm(string colour) =>
    [
        Tube([V(0.31f, 0.50f, 0), Drawn["foreR"], Drawn["handR"]], t => new(0.072f - (0.01f * t)), 9, 6).Colour(colour)
            .On("armR", "foreR", Drawn["foreR"], V(0.3f, -1, 0), 0.05f),
        Ball(0.085f, 0.09f, 0.085f, 2.4f, 5).Move(0.465f, 0.21f, 0.025f).Colour("#FFD5B0").On("handR"),
    ];

    /// <summary>
    /// The trouser legs are a plain pair, but the feet may differ in colour, so each is made for
    /// the right side and the left one is mirrored by hand. The soles come out at y 0, because a
    /// foot of half-height 0.06 is centred at 0.06.
    /// </summary>
    private static Sculpt Legs(Sculpt s, string leg, string right, string left)
    {
        Shape Foot(string colour) => Ball(0.10f, 0.06f, 0.135f, 2.6f, 5).Move(0.165f, 0.06f, 0.04f).Colour(colour).Gloss(0.5f).On("footR");
        return s.Both(Limb(V(0.15f, 0.24f, 0), V(0.16f, 0.10f, 0), 0.085f, 0.07f, 9, 2).Colour(leg).On("legR")).Add(Foot(right), Foot(left).Mirror());
    }

    private static ModelData TumblerShape(string low, string high, string sock)
    {
        var s = Body(low, high, Makeup.MaskTumbler).Add(
            Tube([V(0, 0.40f, 0), V(0, 0.48f, 0)], _ => new(0.385f, 0.345f), 14, 2, 2.4f, 0.3f).Colour("#FFC23D", "#FFE98A").Gloss(0.6f).On("hips"),
            Ball(0.05f, 4).Move(0, 1.02f, 0).Colour("#FFFFFF").On("head"),
            Lathe(14, (0.25f, 0.885f), (0.24f, 0.93f), (0.14f, 1.0f), (0.02f, 1.02f)).Colour("#FFF3DC").On("head"));
        // The feelers start inside the cap and end under the pompons at (0.40, 1.30); both parts
        // hang on head and so stay together.
        s.Both(
            Limb(V(0.10f, 0.96f, 0), V(0.36f, 1.24f, 0), 0.03f, 0.02f, 6, 1).Colour(high).On("head"),
            Ball(0.15f, 4).Move(0.40f, 1.30f, 0).Colour("#FFE98A", "#FFFFFF").On("head"));
        s.Both(Arm(high)).Both(Ball(0.05f, 4).Move(0.13f, 0.34f, 0.33f).Colour("#FFF3DC").On("hips"));
        return Grown(Legs(s, "#FFF3DC", low, sock));
    }

    /// <summary>
    /// Reuses the hero waiter's body and head, so a change to those in Heroes shows here too. The
    /// light tea colour also serves as the band of the topknot.
    /// </summary>
    private static ModelData Waiter(Cell face, string low, string high, string hairLow, string hairHigh, string shoes, bool kettle = false)
    {
        var s = Heroes.WaiterBody(new Sculpt(Person.Bones) { Sheet = Makeup.Sheet, Outline = 0.014f }, low, high)
            .Add(Heroes.WaiterHead(face, hairLow, hairHigh, high)).Both(Person.Shoe(shoes, "#FFF8EA", "#FFF3DC"));
        // Without a kettle the figure is finished here, since Bake gives the final data; anything
        // for both variants has to be added above.
        if (!kettle) return s.Bake();
        var hand = Person.Bones["handR"];
        // Kettle and spout are placed relative to the hand joint, so they follow it if the rig
        // changes. The spout starts at z 0.22 from the hand, inside the belly that reaches 0.25,
        // and thins from 0.035 to 0.02.
        return s.Add(
            Lathe(14, (0.06f, -0.12f), (0.13f, -0.10f), (0.15f, 0), (0.09f, 0.10f), (0.02f, 0.14f)).Move(hand + V(0.03f, -0.22f, 0.10f))
                .Colour("#3A4A8E", "#A8B8F4").Gloss(1).On("handR"),
            Tube(
                [hand + V(0.03f, -0.22f, 0.22f), hand + V(0.03f, -0.17f, 0.34f), hand + V(0.03f, -0.06f, 0.40f)], t => new(0.035f - (0.015f * t)), 7,
                5).Colour("#7A8AD8").Gloss(1).On("handR")).Bake();
    }
}
