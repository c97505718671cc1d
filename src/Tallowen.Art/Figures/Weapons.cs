/*
 * Builds the weapon models and their projectiles from simple shapes. Each weapon has a method that
 * takes a stage from 1 to 3 and returns an unbaked Sculpt; All runs it through Adorn for the
 * stage's ornaments and bakes the result, while Shots bakes without Adorn. Weapons stand upright
 * along y round the grip at the origin, and long projectiles are turned by 90 degrees to lie along
 * z. Firework, LollyShape and AnvilShape return loose shapes so that a weapon and its shot can
 * share them at different sizes.
 */
using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;
using static Tallowen.Art.Figures.Person;

namespace Tallowen.Art.Figures;

/// <summary>
/// The weapons in their three stages, WP_Page_1 to WP_Fridge_3, and what flies out of them (Shot_WP_Page and so on).
/// They are held at the origin and point up; stage 2 wears gold, stage 3 glows.
/// </summary>
public static class Weapons
{
    /// <summary>
    /// Fifteen weapons in three stages give 45 models, grouped by weapon: the entry for stage s of
    /// weapon w, counted from 0, is at 3 * w + s - 1, so WP_Broom_2 is at 4. The ids become part of
    /// the model names, so renaming one renames its models.
    /// </summary>
    public static readonly Model[] All =
    [
        .. new (string Id, Func<int, Sculpt> Make)[]
        {
            ("Page", Page), ("Broom", Broom), ("Chalk", Chalk), ("Sling", Sling), ("Tongs", Tongs), ("Rocket", Rocket), ("Spout", Spout), ("Suona", Suona),
            ("Lolly", Lolly), ("Clapper", Clapper), ("Bow", Bow), ("Anvil", Anvil), ("Gong", Gong), ("Fan", Fan), ("Fridge", Fridge),
        }.SelectMany(w => Enumerable.Range(1, 3).Select(stage => new Model($"WP_{w.Id}_{stage}", () => Adorn(w.Make(stage), stage).Bake()))),
    ];

    /// <summary>
    /// One shot per weapon, whatever the stage, in the same order as All. The fan's shot is a
    /// crescent: nine points along the outer arc from right to left, then nine along the flatter
    /// inner arc back again, so that the outline closes without crossing itself.
    /// </summary>
    public static readonly Model[] Shots =
    [
        .. new (string Id, Func<Sculpt> Make)[]
        {
            ("Page", Crumple),
            (
                "Broom",
                () => New().Add(
                    Ball(0.14f, 0.11f, 0.14f, 2.1f, 4).Colour("#B8A088", "#F2E4CC"),
                    Ball(0.10f, 0.08f, 0.1f, 2.1f, 3).Move(0.10f, 0.05f, -0.08f).Colour("#D8C4A8", "#FFF6E4"))),
            ("Chalk", () => New().Add(Lathe(8, (0.004f, -0.11f), (0.04f, -0.10f), (0.045f, 0.09f), (0.004f, 0.11f)).Turn(90).Colour("#DCE4F8", "#FFFFFF"))),
            ("Sling", () => New().Add(Ball(0.09f, 0.08f, 0.09f, 2.6f, 4).Colour("#7E8CA8", "#D8E2F0").Gloss(0.5f))),
            (
                "Tongs",
                () => New().Add(
                    Ball(0.10f, 0.09f, 0.10f, 2.8f, 4).Colour("#8E1F12", "#FF8A2E").Glow(0.6f),
                    Lathe(7, (0.08f, 0), (0.004f, 0.26f)).Turn(-90).Colour("#FFD25E", "#FF7A2E").Glow())),
            ("Rocket", () => New().Add([.. Firework(0.7f).Select(s => s.Turn(90))])),
            (
                "Spout",
                () => New().Add(Lathe(10, (0.004f, -0.2f), (0.08f, 0.02f), (0.07f, 0.09f), (0.004f, 0.13f)).Turn(90).Colour("#8A4A1E", "#E8A04E")
                    .Gloss(1))),
            (
                "Suona",
                () => New().Add(
                    Ball(0.085f, 0.06f, 0.03f, 2.2f, 5).Turn(0, 0, 24).Move(-0.04f, -0.12f, 0).Colour("#E8364F", "#FF9A5C").Gloss(0.8f),
                    Block(0.025f, 0.26f, 0.025f).Move(0.035f, 0, 0).Colour("#E8364F"),
                    Tuft(0.05f, 0.02f, V(0.035f, 0.13f, 0), V(0.12f, 0.08f, 0), V(0.14f, -0.03f, 0)).Colour("#E8364F", "#FF9A5C"))),
            ("Lolly", () => New().Add(LollyShape("#5FC88A", "#C4F4C0", 0.62f))), ("Clapper", () => Ripple("#C89AFF", "#F4E4FF")),
            ("Bow", Arrow), ("Anvil", () => New().Add([.. AnvilShape().Select(s => s.Scale(0.5f, 0.5f, 0.5f))])), ("Gong", () => Ripple("#FFB52E", "#FFF0A0")),
            (
                "Fan",
                () => New().Add(Puff(
                    0.03f, 0.2f,
                    [
                        .. Enumerable.Range(0, 9).Select(i => (4 - i) * 0.28f)
                        .Select(a => new Vector2(MathF.Sin(a) * 0.34f, (MathF.Cos(a) * 0.34f) - 0.2f)),
                        .. Enumerable.Range(0, 9).Select(i => (i - 4) * 0.26f)
                        .Select(a => new Vector2(MathF.Sin(a) * 0.30f, (MathF.Cos(a) * 0.18f) - 0.12f))])
                    .Turn(90).Colour("#BFF4E0", "#FFFFFF").Glow(0.5f))),
            ("Fridge", () => New().Add(Puff(0.05f, 0.3f, Star(6, 0.17f, 0.06f)).Colour("#6FC8F0", "#F0FCFF").Glow(0.3f))),
        }.Select(w => new Model($"Shot_WP_{w.Id}", () => w.Make().Bake())),
    ];

    /// <summary>The homing letter of stage 2.</summary>
    public static readonly Model Letter = new("Shot_Letter", () => New().Add(
        Box(0.38f, 0.26f, 0.035f, 0.012f).Turn(-70).Colour("#FFF3DC")
            .Project((p, n) => n.Y < 0.2f ? default : Signs.Post.At(0.5f + (p.X / 0.38f), 0.5f - (p.Z / 0.26f))))
            .Both(Ball(0.14f, 0.03f, 0.06f, 2.2f, 4).Turn(0, 20, 24).Move(0.26f, 0.05f, -0.02f).Colour("#DCE6FF", "#FFFFFF")).Bake());

    /// <summary>For the bow episodes.</summary>
    public static readonly Model ArrowShot = new("Shot_Arrow", () => Arrow().Bake());

    /// <summary>Drawn, for an arm that hangs: its tips point ahead and back, its arrow down.</summary>
    public static readonly Model LongBow = new("LongBow", () => New().Add(
        Tube(
            [V(0, 0.16f, -0.46f), V(0, 0.02f, -0.30f), V(0, -0.03f, 0), V(0, 0.02f, 0.30f), V(0, 0.16f, 0.46f)],
            t => new(0.016f + (0.018f * MathF.Sin(t * MathF.PI))), 8, 16).Colour("#8A3A2E", "#E0904E").Gloss(0.7f),
        Limb(V(0, -0.03f, -0.07f), V(0, -0.03f, 0.07f), 0.045f, 0.045f, 8, 1).Colour("#FFC23D").Gloss(1),
        Tube([V(0, 0.16f, -0.46f), V(0, 0.40f, 0), V(0, 0.16f, 0.46f)], _ => new(0.007f), 4, 2).Colour("#FFF3DC")).Bake());

    private static Sculpt New() => new() { Sheet = Signs.Sheet, Outline = 0.011f, Reach = 0.12f };

    /// <summary>
    /// Ornaments add up: stage 1 returns the sculpt as it came, stage 2 adds a gold collar and a
    /// tassel, stage 3 has both and a second tassel and a star besides. They sit at fixed heights
    /// from -0.115 downwards, so a weapon's grip should end about there.
    /// </summary>
    private static Sculpt Adorn(Sculpt s, int stage)
    {
        if (stage > 1)
            s.Add(
                Lathe(12, (0.035f, -0.155f), (0.06f, -0.15f), (0.065f, -0.13f), (0.04f, -0.115f)).Colour("#FFC23D", "#FFF0A0").Gloss(1),
                Tuft(0.03f, 0.012f, V(0, -0.15f, 0), V(0.05f, -0.24f, 0), V(0.03f, -0.36f, 0)).Colour(stage == 3 ? "#8A4AF0" : "#E8364F"));
        if (stage == 3)
            s.Add(
                Tuft(0.03f, 0.012f, V(0, -0.15f, 0), V(-0.05f, -0.22f, 0.02f), V(-0.04f, -0.32f, 0.02f)).Colour("#FF6AB0"),
                Puff(0.022f, 0.3f, Star(4, 0.075f, 0.022f)).Move(0, -0.135f, 0.065f).Colour("#FFF6C0").Glow());
        return s;
    }

    /// <summary>
    /// Picks the value for a stage. Anything other than 1 or 2 gives the third.
    /// </summary>
    private static string Of(int stage, string one, string two, string three) => stage == 1 ? one : stage == 2 ? two : three;

    private static Sculpt Page(int stage)
    {
        var s = New().Add(Limb(V(0, -0.10f, 0), V(0, 0.10f, 0), 0.028f, 0.028f, 8, 1).Colour("#8A4B2C"));
        // Three, four or five sheets, 11 degrees apart. Counting from 1.5 centres the fan for four
        // sheets, from -16.5 to 16.5 degrees; with five it leans on to 27.5. The step of 0.03 in z
        // is more than the thickness of 0.014 and keeps the sheets apart.
        for (var i = 0; i < 2 + stage; i++)
            s.Add(Box(0.34f, 0.44f, 0.014f, 0.006f).Turn(0, 0, (i - 1.5f) * 11).Move((i - 1.5f) * 0.02f, 0.30f, (i - 1.5f) * 0.03f)
                .Colour(i % 2 == 0 ? "#F2E2C0" : "#FFFAEC").Decal(Signs.Script, 0, 0.30f, 0.32f, 0.42f));
        s.Add(Ball(0.10f, 0.045f, 0.07f, 2.4f, 4).Move(0, 0.10f, 0).Colour(Of(stage, "#C8A878", "#FFC23D", "#B478FF")).Gloss(0.5f));
        if (stage == 3) s.Add(Tuft(0.04f, 0.04f, V(0.16f, 0.52f, 0.05f), V(0.20f, 0.62f, 0.05f), V(0.20f, 0.74f, 0.05f)).Colour("#FFE45C").Glow());
        return s;
    }

    /// <summary>
    /// The sine pushes each point in or out by up to 16 percent. It depends on position alone, so
    /// the ball has the same dents each time it is built.
    /// </summary>
    private static Sculpt Crumple() => New().Add(Ball(0.14f, 0.13f, 0.14f, 2.2f, 4)
        .Map(p => p * (1 + (0.16f * MathF.Sin((p.X * 60) + (p.Y * 43) + (p.Z * 51))))).Sharp(20)
        .Colour("#E0D2B4", "#FFFFFF"));

    private static Sculpt Broom(int stage)
    {
        var s = New().Add(
            Limb(V(0, -0.30f, 0), V(0, 0.42f, 0), 0.026f, 0.026f, 8, 1).Colour("#8A4B2C", "#D9A06A"),
            Lathe(11, (0.04f, 0.38f), (0.07f, 0.40f), (0.075f, 0.48f), (0.05f, 0.50f)).Colour(Of(stage, "#E8364F", "#FFC23D", "#8A4AF0")).Gloss(0.5f));
        for (var i = 0; i < 9; i++)
        {
            // Nine bristles at 0.7 radians nearly fill the circle, the last one at 5.6. They start
            // at 0.46, hidden inside the binding, and spread wider in x than in z, so the broom is
            // flat.
            var a = i * 0.7f;
            s.Add(Limb(
                V(MathF.Sin(a) * 0.035f, 0.46f, MathF.Cos(a) * 0.035f), V(MathF.Sin(a) * 0.15f, 0.80f + (0.03f * (i % 2)), MathF.Cos(a) * 0.10f),
                0.028f, 0.045f, 6, 1).Colour("#C8923E", i % 2 == 0 ? "#FFE08A" : "#F0C060"));
        }

        return s.Add(Block(0.11f, 0.16f, 0.01f).Turn(0, 0, 12).Move(0.10f, 0.30f, 0.03f).Colour("#FFF8E4").Decal(Signs.Script, 0.10f, 0.30f, 0.10f, 0.15f));
    }

    private static Sculpt Chalk(int stage)
    {
        // Stage 3 puts in 1 + 3 = 4 sticks and uses up the four colours; more sticks need more
        // entries, or the index runs past the end.
        string[] colours = ["#FFFFFF", "#FF9AB8", "#8FD8FF", "#FFE27A"];
        var s = New().Add(
            Limb(V(0, -0.14f, 0), V(0, 0, 0), 0.03f, 0.03f, 8, 1).Colour("#7A3E2E", "#C8844E"),
            Box(0.17f, 0.22f, 0.12f, 0.03f, 2).Move(0, 0.06f, 0)
                .Colour(Of(stage, "#8A5A3A", "#2F8A6A", "#5A3AB0"), Of(stage, "#D09A6A", "#6FD0A0", "#A880F0")).Gloss(0.5f));
        // Subtracting half the stage centres the row: offsets are -0.5 and 0.5 at stage 1, and
        // -1.5 to 1.5 at stage 3. The division must stay in floating point, or odd stages would
        // shift to one side. Sticks start at 0.12, below the box's top of 0.17.
        for (var i = 0; i < 1 + stage; i++)
            s.Add(Lathe(9, (0.038f, 0), (0.042f, 0.34f - (0.05f * (i % 2))), (0.02f, 0.36f - (0.05f * (i % 2)))).Turn(0, 0, (i - (stage / 2f)) * -14)
                .Move((i - (stage / 2f)) * 0.05f, 0.12f, (i % 2 * 0.04f) - 0.02f).Colour("#DCE4F8", colours[i]));
        return s;
    }

    private static Sculpt Sling(int stage)
    {
        var s = New().Add(Limb(V(0, -0.16f, 0), V(0, 0.16f, 0), 0.036f, 0.04f, 9, 2).Colour("#7A3E2E", "#C8844E").Gloss(0.3f));
        // One prong with its knob and half of the rubber band; Both supplies the other.
        s.Both(
            Tube([V(0, 0.13f, 0), V(0.12f, 0.24f, 0), V(0.15f, 0.44f, 0)], t => new(0.04f - (0.008f * t)), 8, 6)
                .Colour("#A8623A", Of(stage, "#E0A46A", "#FFD86E", "#D8A8FF")).Gloss(0.3f),
            Ball(0.045f, 4).Move(0.15f, 0.45f, 0).Colour(Of(stage, "#8A4B2C", "#FFC23D", "#FF6AB0")).Gloss(0.9f),
            Tube([V(0.15f, 0.40f, 0), V(0.12f, 0.37f, -0.14f), V(0.03f, 0.34f, -0.24f)], _ => new(0.014f), 6, 6).Colour("#E8364F"));
        // The pouch is 0.06 to each side and so covers the two band ends, which stop at x = 0.03
        // left and right.
        return s.Add(
            Ball(0.06f, 0.035f, 0.03f, 2.6f, 4).Move(0, 0.34f, -0.25f).Colour("#5A3A3E"),
            Ball(0.045f, 4).Move(0, 0.34f, -0.22f).Colour("#9FB4C8", "#E4ECF4").Gloss(0.7f));
    }

    private static Sculpt Tongs(int stage)
    {
        // The arms keep their stage colour up to y = 0.40 and turn to glowing orange by 0.62,
        // where their tips disappear into the coal added below.
        var s = New().Both(
            Tube([V(0.055f, -0.22f, 0), V(0.035f, 0.10f, 0), V(0.11f, 0.36f, 0), V(0.03f, 0.62f, 0)], _ => new(0.026f), 7, 12)
                .Colour(p => Vector3.Lerp(Rgb(Of(stage, "#4A4A62", "#C8862E", "#5A3AB0")), Rgb("#FF7A2E"), Smooth(0.40f, 0.62f, p.Y))).Gloss(0.8f),
            Ball(0.035f, 4).Move(0.055f, -0.23f, 0).Colour("#FFC23D").Gloss(1));
        return s.Add(
            Ball(0.045f, 0.045f, 0.05f, 2.2f, 4).Move(0, 0.10f, 0).Colour("#FFC23D").Gloss(1),
            Ball(0.095f, 0.085f, 0.09f, 2.8f, 5).Move(0, 0.63f, 0).Colour("#C8261E", Of(stage, "#FFA23E", "#FFD25E", "#FFF0A0")).Glow(0.7f),
            Lathe(8, (0.05f, 0.68f), (0.06f, 0.74f), (0.004f, 0.90f)).Colour("#FF8A2E", "#FFE45C").Glow());
    }

    /// <summary>
    /// A rocket of any size, standing upright. The nose above 0.24 * size is yellow; below it,
    /// rings of size / 18 alternate between the stage colour and cream. Adding 1 before the cast
    /// keeps the number positive, since truncation towards zero would make the ring round y = 0
    /// twice as high. Only the stick's ends are scaled, not its thickness.
    /// </summary>
    private static Shape[] Firework(float size, int stage = 1) =>
    [
        Limb(V(0, -0.5f, -0.07f) * size, V(0, 0.2f, -0.07f) * size, 0.014f, 0.014f, 5, 1).Colour("#C98C5A"),
        Lathe(12, (0.03f, -0.14f), (0.075f, -0.13f), (0.08f, 0.24f), (0.10f, 0.25f), (0.004f, 0.46f)).Scale(size, size, size)
            .Colour(p => Rgb(p.Y > 0.24f * size ? "#FFC531" : (int)((p.Y + 1) * 18 / size) % 2 == 0 ? Of(stage, "#E8364F", "#2F7FE0", "#8A4AF0") : "#FFF3DC"))
            .Gloss(0.6f),
        Lathe(8, (0.004f, -0.30f), (0.05f, -0.16f), (0.02f, -0.12f)).Scale(size, size, size).Colour("#FF7A2E", "#FFE45C").Glow(),
    ];

    private static Sculpt Rocket(int stage)
    {
        var s = New();
        for (var i = 0; i < stage; i++)
        {
            // The bundle is centred on x = 0: two rockets stand at -0.075 and 0.075 and lean
            // outwards by 4.5 degrees. Each takes 1 + i as its own stage, so a bundle of three is
            // red, blue and violet.
            var x = (i - ((stage - 1) / 2f)) * 0.15f;
            s.Add([.. Firework(1.05f, 1 + i).Select(p => p.Turn(0, 0, (i - ((stage - 1) / 2f)) * -9).Move(x, 0.30f, 0))]);
        }

        return s.Add(Ball(0.06f, 0.05f, 0.06f, 2.4f, 4).Move(0, 0.02f, -0.05f).Colour("#E8364F"));
    }

    private static Sculpt Spout(int stage)
    {
        string low = Of(stage, "#A8502E", "#C8862E", "#6A3AB8"), high = Of(stage, "#FFC08A", "#FFEC8A", "#D8B0FF");
        // The long spout reaches forward along z and thins from 0.036 to 0.016; the puff of steam
        // sits just past its end. The handle curves out on the opposite side.
        return New().Add(
            Limb(V(0, -0.14f, 0), V(0, 0.04f, 0), 0.03f, 0.03f, 8, 1).Colour("#5A2E2E", "#A8623A"),
            Lathe(16, (0.06f, 0.02f), (0.15f, 0.04f), (0.18f, 0.15f), (0.14f, 0.27f), (0.07f, 0.31f), (0.08f, 0.33f), (0.02f, 0.38f))
                .Colour(low, high).Gloss(1),
            Ball(0.03f, 4).Move(0, 0.40f, 0).Colour("#FFC23D").Gloss(1),
            Tube([V(0, 0.12f, 0.14f), V(0, 0.22f, 0.28f), V(0, 0.56f, 0.36f), V(0, 0.94f, 0.44f)], t => new(0.036f - (0.020f * t)), 8, 10)
                .Colour(low, high).Gloss(1),
            Tube([V(0, 0.27f, -0.10f), V(0, 0.26f, -0.26f), V(0, 0.02f, -0.22f), V(0, 0.0f, -0.02f)], _ => new(0.024f), 7, 10)
                .Colour("#5A2E2E", "#A8623A"),
            Lathe(14, (0.155f, 0.20f), (0.175f, 0.21f), (0.155f, 0.22f)).Colour("#FFE27A").Gloss(1),
            Ball(0.04f, 0.035f, 0.04f, 2.1f, 4).Move(0, 0.99f, 0.47f).Colour("#FFFFFF").Glow(0.4f));
    }

    /// <summary>
    /// The heroes' instrument, enlarged and turned upside down, then lifted by 0.26. The stage
    /// shows only in the colour of the ring.
    /// </summary>
    private static Sculpt Suona(int stage) => New().Add([.. Heroes.SuonaShape(1.25f).Select(s => s.Turn(180).Move(0, 0.26f, 0))])
        .Add(Lathe(18, (0.185f, 0.735f), (0.215f, 0.75f), (0.20f, 0.77f)).Colour(Of(stage, "#E8364F", "#FFF0A0", "#C89AFF")).Gloss(1));

    /// <summary>
    /// Offsets are multiplied by size as well, since Scale comes before Move. The seeds use i * 3 %
    /// 5 - 2, which gives -2, 1, -1, 2, 0: each column once, without a visible row. They stand at
    /// 0.062, just out of the front face at 0.06.
    /// </summary>
    private static Shape[] LollyShape(string low, string high, float size) =>
    [
        Box(0.21f, 0.42f, 0.12f, 0.055f, 2).Scale(size, size, size).Move(0, 0.34f * size, 0).Colour(low, high).Gloss(1),
        Box(0.045f, 0.26f, 0.03f, 0.012f).Scale(size, size, size).Colour("#D9A06A", "#FFE3B0"),
        .. Enumerable.Range(0, 5).Select(i => Ball(0.026f, 0.022f, 0.014f, 2.2f, 3).Scale(size, size, size)
            .Move((((i * 3 % 5) - 2) * 0.038f) * size, (0.20f + (i * 0.065f)) * size, 0.062f * size).Colour(low)),
    ];

    /// <summary>
    /// At size 1.2 the ice ends at (0.34 + 0.21) * 1.2 = 0.66, the height of the frost on top. The
    /// drip hangs from 0.18, slightly above the lower edge; both must follow if the size changes.
    /// </summary>
    private static Sculpt Lolly(int stage) => New().Add(LollyShape(
        Of(stage, "#5FB878", "#C8405E", "#4A9AF0"), Of(stage, "#D8F8C8", "#FFC4CC", "#E8FBFF"),
        1.2f))
        .Add(
            Ball(0.09f, 0.05f, 0.07f, 2.2f, 4).Move(0.03f, 0.66f, 0).Colour("#E8F6FF", "#FFFFFF"),
            Lathe(7, (0.004f, -0.10f), (0.022f, 0)).Move(0.09f, 0.18f, 0.05f).Colour("#DFF4FF", "#FFFFFF").Gloss(1));

    /// <summary>
    /// The paper slips lie at 0.077 in front and behind, just clear of the block's faces at 0.075.
    /// The rear seal needs BackDecal because it faces the other way.
    /// </summary>
    private static Sculpt Clapper(int stage) => New().Add(
        Box(0.17f, 0.62f, 0.15f, 0.03f, 2).Move(0, 0.20f, 0)
            .Colour(Of(stage, "#5A1F2A", "#7A2A1E", "#3A1F6A"), Of(stage, "#A8483A", "#D8743E", "#8A5AE0")).Gloss(0.9f),
        Box(0.19f, 0.05f, 0.17f, 0.02f).Move(0, 0.45f, 0).Colour("#FFC23D").Gloss(1),
        Box(0.19f, 0.05f, 0.17f, 0.02f).Move(0, -0.02f, 0).Colour("#FFC23D").Gloss(1),
        Block(0.12f, 0.12f, 0.012f).Move(0, 0.22f, 0.077f).Colour("#FFF3DC").Decal(Signs.Hanko, 0, 0.22f, 0.12f, 0.12f),
        Block(0.12f, 0.12f, 0.012f).Move(0, 0.22f, -0.077f).Colour("#FFF3DC").BackDecal(Signs.Hanko, 0, 0.22f, 0.12f, 0.12f));

    private static Sculpt Bow(int stage)
    {
        string low = Of(stage, "#6E3A2A", "#A8562E", "#4A2E9A"), high = Of(stage, "#C8844E", "#FFC85E", "#B08AFF");
        var s = New().Add(
            Box(0.10f, 0.66f, 0.11f, 0.035f, 2).Move(0, 0.18f, 0).Colour(low, high).Gloss(0.5f),
            Box(0.15f, 0.24f, 0.17f, 0.03f, 2).Move(0, 0.18f, 0.11f).Colour("#5A2E3E", "#9A4A5A").Gloss(0.5f),
            Tube(
                [V(-0.40f, 0.30f, 0), V(-0.22f, 0.47f, 0), V(0, 0.50f, 0), V(0.22f, 0.47f, 0), V(0.40f, 0.30f, 0)],
                t => new(0.024f + (0.018f * MathF.Sin(t * MathF.PI))), 8, 14).Colour(low, high).Gloss(0.7f),
            Tube([V(-0.40f, 0.30f, 0.01f), V(0, 0.10f, 0.05f), V(0.40f, 0.30f, 0.01f)], _ => new(0.008f), 4, 2).Colour("#FFF3DC"));
        // Two to four bolts, centred in the same way as the chalk sticks. Shaft tops and heads
        // share the spacing of 0.06, so that each head stays on its shaft.
        for (var i = 0; i < 1 + stage; i++)
            s.Add(
                Limb(V((i - (stage / 2f)) * 0.055f, 0.10f, 0.07f), V((i - (stage / 2f)) * 0.06f, 0.62f, 0.07f), 0.010f, 0.010f, 5, 1)
                    .Colour("#E0C08A"),
                Lathe(5, (0.03f, 0), (0.002f, 0.09f)).Move((i - (stage / 2f)) * 0.06f, 0.61f, 0.07f).Colour("#9FB4C8", "#FFFFFF").Gloss(1));
        return s;
    }

    /// <summary>
    /// Drawn upright and then turned as a whole to fly along z. The second vane is the first one
    /// mirrored with its points in reverse order, which keeps both outlines running in the same
    /// direction.
    /// </summary>
    private static Sculpt Arrow() => New().Add([.. new[]
    {
        Limb(V(0, -0.34f, 0), V(0, 0.30f, 0), 0.014f, 0.014f, 6, 1).Colour("#8A4B2C", "#E0AA70"),
        Lathe(6, (0.004f, 0.27f), (0.045f, 0.28f), (0.002f, 0.44f)).Colour("#9FB4C8", "#FFFFFF").Gloss(1),
        Puff(0.008f, 0.2f, [new(0, -0.18f), new(0.07f, -0.26f), new(0.07f, -0.40f), new(0, -0.33f)]).Colour("#E8364F"),
        Puff(0.008f, 0.2f, [new(0, -0.33f), new(-0.07f, -0.40f), new(-0.07f, -0.26f), new(0, -0.18f)]).Colour("#E8364F"),
    }.Select(p => p.Turn(90))]);

    /// <summary>
    /// The default colours serve the shot, which takes these shapes at half size; the weapon passes
    /// its own.
    /// </summary>
    private static Shape[] AnvilShape(string low = "#3E4660", string high = "#9AA8CC") =>
    [
        Box(0.34f, 0.10f, 0.24f, 0.03f).Move(0, 0.05f, 0).Colour(low).Gloss(0.6f),
        Box(0.18f, 0.14f, 0.16f, 0.04f).Move(0, 0.16f, 0).Colour(low).Gloss(0.6f),
        Box(0.42f, 0.16f, 0.24f, 0.035f, 2).Move(-0.02f, 0.31f, 0).Colour(low, high).Gloss(0.9f),
        Lathe(11, (0.085f, 0), (0.07f, 0.10f), (0.004f, 0.26f)).Turn(0, 0, -90).Move(0.18f, 0.33f, 0).Colour(low, high).Gloss(0.9f),
    ];

    /// <summary>
    /// Enlarged first and then lifted, so the base rests at 0.14 and the handle, which ends at
    /// 0.18, reaches into it.
    /// </summary>
    private static Sculpt Anvil(int stage) => New().Add([.. AnvilShape(
        Of(stage, "#3E4660", "#A8623A", "#4A2E8A"), Of(stage, "#9AA8CC", "#FFD25E", "#C8A0FF"))
        .Select(s => s.Scale(1.25f, 1.25f, 1.25f).Move(0, 0.14f, 0))])
        .Add(
            Limb(V(0, -0.14f, 0), V(0, 0.18f, 0), 0.034f, 0.034f, 8, 1).Colour("#7A3E2E", "#C8844E"),
            Puff(0.03f, 0.3f, Star(4, 0.09f, 0.028f)).Move(-0.06f, 0.68f, 0.1f).Colour("#FFE45C").Glow());

    /// <summary>
    /// The hoop repeats its first point as the seventeenth to close the circle. With a radius of
    /// 0.40 round y = 0.46 its lowest point is at 0.06, where the handle ends.
    /// </summary>
    private static Sculpt Gong(int stage) => New().Add(
        Lathe(
            22, (0.02f, -0.02f), (0.11f, -0.045f), (0.13f, -0.02f), (0.30f, -0.015f), (0.34f, 0.03f), (0.32f, 0.045f), (0.28f, 0.015f), (0.02f, 0.02f))
            .Turn(-90).Move(0, 0.46f, 0).Colour(Of(stage, "#C8742E", "#E8A01E", "#A04AD8"), Of(stage, "#FFC85E", "#FFF08A", "#FFB0E8")).Gloss(1),
        Tube(
            [.. Enumerable.Range(0, 17).Select(i => i * MathF.Tau / 16).Select(a => V(MathF.Sin(a) * 0.40f, 0.46f + (MathF.Cos(a) * 0.40f), 0))],
            _ => new(0.026f), 7, 24).Colour("#7A1F2E", "#D8403E").Gloss(0.6f),
        Limb(V(0, -0.14f, 0), V(0, 0.07f, 0), 0.034f, 0.034f, 8, 1).Colour("#7A1F2E"));

    private static Sculpt Fan(int stage)
    {
        const int ribs = 9;
        string rib = Of(stage, "#A8623A", "#FFC23D", "#8A5AF0");
        var s = New().Add(
            Ball(0.045f, 0.045f, 0.05f, 2.2f, 4).Colour("#FFC23D").Gloss(1), Limb(V(0, -0.12f, 0), V(0, 0.02f, 0), 0.03f, 0.03f, 7, 1).Colour(rib));
        // Nineteen unit directions from 1.15 to -1.15 radians, about 66 degrees to either side of
        // upright.
        Vector2[] edge = [.. Enumerable.Range(0, (ribs * 2) + 1).Select(i => ((float)i / ribs) - 1).Select(t => t * 1.15f)
        .Select(a => new Vector2(MathF.Sin(-a), MathF.Cos(a)))];
        // The outer arc at 0.66 is followed by the inner one at 0.26 in reverse, so the outline
        // closes without crossing. The sine ripples the paper in z, almost nine waves over the
        // spread. The picture is 1.24 wide, against a leaf of about 1.2.
        s.Add(Puff(0.014f, 0.1f, [.. edge.Select(e => e * 0.66f), .. edge.Reverse().Select(e => e * 0.26f)])
            .Map(p => p with { Z = p.Z + (0.02f * MathF.Sin(MathF.Atan2(p.X, p.Y) * 24)) }).Colour(Of(stage, "#F8ECD0", "#FFF6DC", "#F4E8FF"))
            .Decal(Signs.Landscape, 0, 0.40f, 1.24f, 0.56f).Sharp(20));
        for (var i = 0; i < ribs; i++)
        {
            // Dividing by ribs - 1 sets the first and last rib exactly on the leaf's edges: i = 0
            // gives -1.15 and i = 8 gives 1.15. With a length of 0.68 they stand out a little past
            // the paper.
            var a = ((i / (ribs - 1f)) - 0.5f) * 2.3f;
            s.Add(Limb(V(0, 0, -0.012f), V(MathF.Sin(a) * 0.68f, MathF.Cos(a) * 0.68f, -0.012f), 0.013f, 0.011f, 5, 1).Colour(rib).Gloss(0.5f));
        }

        return s;
    }

    /// <summary>
    /// The door is open by 22 degrees, and the snowflake takes the same turn to lie flat on it. The
    /// icicles are thin below and hang from 0.12, just inside the bottom edge at 0.36 - 0.26 =
    /// 0.10.
    /// </summary>
    private static Sculpt Fridge(int stage) => New().Add(
        Box(0.40f, 0.52f, 0.34f, 0.06f, 2).Move(0, 0.36f, 0)
            .Colour(Of(stage, "#4A9AC4", "#2F7FC8", "#6A4AD8"), Of(stage, "#C0F0FA", "#A8E0FF", "#D8C4FF")).Gloss(0.8f),
        Box(0.36f, 0.46f, 0.05f, 0.02f).Turn(0, 22).Move(-0.03f, 0.36f, 0.22f).Colour("#E4F8FF", "#FFFFFF").Gloss(0.8f),
        Box(0.04f, 0.16f, 0.04f, 0.015f).Move(0.13f, 0.38f, 0.21f).Colour("#FF8A3E").Gloss(0.9f),
        Puff(0.02f, 0.3f, Star(6, 0.10f, 0.03f)).Turn(0, 22).Move(-0.06f, 0.40f, 0.265f).Colour("#3F9AE0"),
        Limb(V(0, -0.13f, 0), V(0, 0.12f, 0), 0.034f, 0.034f, 8, 1).Colour("#3A5A78"),
        Ball(0.10f, 0.06f, 0.08f, 2.1f, 4).Move(0.15f, 0.60f, 0.20f).Colour("#E8FAFF", "#FFFFFF").Glow(0.5f),
        Ball(0.07f, 0.05f, 0.06f, 2.1f, 4).Move(0.22f, 0.70f, 0.18f).Colour("#FFFFFF").Glow(0.5f),
        Lathe(7, (0.004f, -0.16f), (0.03f, 0)).Move(0.10f, 0.12f, 0.12f).Colour("#C8F0FF", "#FFFFFF").Gloss(1),
        Lathe(7, (0.004f, -0.11f), (0.025f, 0)).Move(-0.08f, 0.12f, 0.13f).Colour("#C8F0FF", "#FFFFFF").Gloss(1));

    /// <summary>A ring of sound.</summary>
    private static Sculpt Ripple(string low, string high) => New().Add(
        Tube([.. Pickups.Ring3(0.26f)], _ => new(0.032f), 7, 18).Colour(low, high).Glow(0.7f),
        Tube([.. Pickups.Ring3(0.13f).Select(p => p + V(0, 0, 0.08f))], _ => new(0.026f), 6, 14).Colour(low, high).Glow(0.7f));
}
