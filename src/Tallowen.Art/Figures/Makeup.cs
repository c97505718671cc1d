/*
 * Paints the flat pictures for faces, masks and props onto one shared sheet, and keeps a Cell for
 * each in a static field. A cell comes either from a drawing handed straight to Sheet.Paint or
 * through Hero, Critter or Mask, which turn a small private record of options into such a drawing.
 * The fields are initialised from top to bottom, and the cells depend on the sheet. Within a
 * drawing later strokes cover earlier ones, so their order is part of the picture. Paired features
 * come from a loop over side, -1 for the left of the picture and 1 for the right.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Art.Figures;

/// <summary>Everything painted on figures: faces, stripes, prints. The only place where a figure gets fine lines. Eyes lie on the middle of the cell.</summary>
public static class Makeup
{
    /// <summary>
    /// Must stay above the cells: static fields are initialised in written order, so a cell placed
    /// before it would call Paint on null and the class would fail to load. The cells ask for about
    /// 2.48 of its 3.67 million square units, before any gaps; check this when adding or enlarging
    /// one.
    /// </summary>
    public static readonly Sheet Sheet = new(2048, 1792);

    /// <summary>
    /// Mouth, brow width and right eye keep the defaults of Look. With Tilt 5 the inner brow end
    /// lies at -104 + 5 = -99 and the outer at -102 - 5 = -107, so the brow slopes down to the
    /// nose.
    /// </summary>
    public static readonly Cell Pav = Hero(new("#2C6B4F", "#8FE0A8", "#4A2A20") { Tilt = 5 });

    /// <summary>
    /// The half-shut right eye is squashed to 0.42 and moved down by 30 * 0.58 = 17.4: its top edge
    /// goes from -66 to -10.3, its lower edge from 62 to 43.4.
    /// </summary>
    public static readonly Cell Ren = Hero(new("#6A3A8E", "#C99AF0", "#3E2450")
    {
        Tilt = 8, RightEye = 0.42f, BrowWidth = 15,
        Mouth = "M228 352 Q262 366 300 340 Q292 384 262 386 Q236 384 228 352 Z",
    });

    public static readonly Cell Ob = Hero(new("#7A4A2A", "#F0B878", "#2B2430")
    {
        Tilt = -4, BrowWidth = 30, Mouth = "M232 352 Q256 364 280 352 Q276 380 256 380 Q236 380 232 352 Z",
    });

    public static readonly Cell Mil = Hero(new("#A82A3E", "#FFB04E", "#2B1B2E")
    {
        Tilt = 3, Lashes = true, BrowWidth = 13,
        Mouth = "M214 342 Q256 358 298 342 Q294 412 256 412 Q218 412 214 342 Z",
    });

    /// <summary>
    /// Still swaps the curved brow for a level stroke, so Tilt has no effect here. The mouth lies
    /// between y 366 and 376, below the teeth and above the tongue, and shows neither.
    /// </summary>
    public static readonly Cell Tud = Hero(new("#2F7FB8", "#B4F0FF", "#5A8AA8")
    {
        Tilt = 0, Still = true, BrowWidth = 14, Mouth = "M234 366 H278 Q280 374 276 376 H236 Q232 374 234 366 Z",
    });

    public static readonly Cell Roll = Critter(new(58, 118, 24, 31) { Cheeks = "#FF9A8A70" });

    /// <summary>
    /// With zero radii and no cheeks, lid or brows, the eye steps of Critter draw nothing; the open
    /// smile is what remains.
    /// </summary>
    public static readonly Cell Crab = Critter(new(0, 0, 0, 0) { Mouth = "M92 128 Q128 158 164 128" });

    public static readonly Cell Duck = Critter(new(54, 104, 19, 25) { Worry = 16, Cheeks = "#FF8A6A70" });

    /// <summary>
    /// White is larger than the eye's height, so the lid is measured on the ring: r = 46 + 3 = 49,
    /// and its edge lies at 110 - 49 + 98 * 0.42 = 102.2, a little above the middle of the eye.
    /// </summary>
    public static readonly Cell Owl = Critter(new(50, 110, 34, 36) { White = 46, Lid = 0.42f, Bags = true, Iris = "#FFB52E" });

    public static readonly Cell Cat = Critter(new(58, 118, 30, 32)
    {
        Iris = "#C8E85A", Lid = 0.38f, Slit = true, Worry = -10, Mouth = "M112 176 Q128 166 144 176",
    });

    /// <summary>
    /// The inner brow ends drop to 112 - 22 - 16 + 18 = 92 and the outer ones rise to 66.8, which
    /// gives the stern look.
    /// </summary>
    public static readonly Cell Goose = Critter(new(50, 112, 17, 22) { Worry = -18 });

    public static readonly Cell Tortoise = Critter(new(56, 120, 26, 26) { Closed = true, Mouth = "M104 168 Q128 186 152 168", Cheeks = "#FF9A6A60" });

    public static readonly Cell Kettle = Critter(new(52, 110, 30, 38) { Iris = "#FF8A2E", Cheeks = "#FF7A5A60", Mouth = "M92 166 Q128 204 164 166 Z" });

    public static readonly Cell Express = Sheet.Paint(
        150, 150, b => b.Oval(75, 75, 72, 72, "#E8263E").Oval(75, 75, 60, 60, "#FFF3DC").Text("急", 75, 112, 100, "#E8263E"));

    public static readonly Cell Watch = Sheet.Paint(150, 64, b => b.Box(0, 0, 150, 64, 0, "#E8263E").Text("保安", 75, 50, 52, "#FFFFFF"));

    /// <summary>
    /// Shares its three colours with Pav. The mouth starts at y 368, lower than the default 346,
    /// because the moustache reaches down to 352 and the mouth is painted over it.
    /// </summary>
    public static readonly Cell Sparring = Hero(new("#2C6B4F", "#8FE0A8", "#4A2A20")
    {
        Tilt = 9, Mouth = "M226 372 Q256 384 286 368 Q280 396 256 396 Q232 396 226 372 Z", Moustache = true,
    });

    public static readonly Cell Rival = Hero(new("#6A2E9A", "#E0A0FF", "#2B1B3E")
    {
        Tilt = 12, RightEye = 0.7f, Mouth = "M232 362 Q270 366 296 344 Q290 388 262 388 Q240 386 232 362 Z",
    });

    public static readonly Cell MaskExtra = Mask(new("#FFF6E4", "#E8503E"));

    public static readonly Cell MaskStar = Mask(new("#FFE9F4", "#FF5CA8") { Lashes = true, Grin = true });

    public static readonly Cell MaskHeckler = Mask(new("#F4F0D0", "#5AA84A") { Angry = true, Shout = true });

    public static readonly Cell MaskWire = Mask(new("#F0ECFF", "#7A8AF0") { Sad = true });

    public static readonly Cell MaskClerk = Mask(new("#FFF0DC", "#4A5A7A") { Glasses = true });

    public static readonly Cell MaskTumbler = Mask(new("#FFF3DC", "#FFB52E") { Dizzy = true });

    public static readonly Cell MaskNinja = Sheet.Paint(256, 256, b =>
    {
        b.Fill("M20 96 Q128 76 236 96 Q240 150 128 156 Q16 150 20 96 Z", "#FFD9B8");
        foreach (var side in new[] { -1, 1 })
            b.Oval(128 + (side * 52), 118, 25, 27, "#FFFFFF").Oval(128 + (side * 46), 122, 12, 16, "#2A1A38")
                .Oval(132 + (side * 46), 115, 4, 5, "#FFFFFF").Line($"M{128 + (side * 22)} 100 L{128 + (side * 84)} 84", "#1E1A30", 10);
    });

    public static readonly Cell Clock = Sheet.Paint(256, 256, b =>
    {
        b.Oval(128, 128, 124, 124, "#FFF8E4");
        // At turns the mark about the middle of the dial, and 12 steps of 30 degrees close the
        // circle. A mark reaches from radius 112 in to 90.
        for (var i = 0; i < 12; i++) b.At(128, 128, () => b.Box(-5, -112, 10, 22, 3, "#4A3A6E"), turn: i * 30);
        b.Line("M128 128 V44", "#E8364F", 13).Line("M128 128 L176 96", "#2A1A38", 15);
        foreach (var side in new[] { -1, 1 })
            b.Oval(128 + (side * 44), 150, 17, 22, "#2A1A38").Oval(134 + (side * 44), 142, 6, 7, "#FFFFFF")
                .Line($"M{128 + (side * 22)} 124 L{128 + (side * 70)} 108", "#2A1A38", 10);
        b.Line("M98 196 Q128 178 158 196", "#2A1A38", 10);
    });

    public static readonly Cell Abacus = Sheet.Paint(256, 160, b =>
    {
        b.Box(0, 0, 256, 160, 10, "#8A4B2C", "#6E3420").Box(14, 14, 228, 132, 4, "#F3DFB8");
        for (var i = 0; i < 7; i++)
        {
            b.Line($"M{34 + (i * 31)} 14 V146", "#8A4B2C", 4);
            // Bead 0 sits alone above the bar, the other four below it. The remainder by 70 keeps
            // their middles between y 76 and 145: on the second rod they fall at 99, 116, 133 and,
            // wrapped round, 80.
            for (var k = 0; k < 5; k++) b.Oval(34 + (i * 31), k == 0 ? 32 : 76 + (((k * 17) + (i % 3 * 6)) % 70), 13, 8, "#D23C3C", "#9A1E32");
        }

        // Drawn last to lie over the rods, in the gap between the upper beads, which end at 40,
        // and the lower ones, which begin at 72.
        b.Box(14, 50, 228, 8, 0, "#8A4B2C");
    });

    public static readonly Cell Letter = Critter(new(44, 96, 15, 20) { Mouth = "M104 150 Q128 168 152 150", Cheeks = "#FF9AA880", Worry = 8 });

    public static readonly Cell MaskBarbarian = Sheet.Paint(256, 256, b =>
    {
        // An arc that ends where it starts draws nothing, so the ring is made of two half circles
        // of radius 36. The inner edges lie at 114 and 142, just where the bridge drawn after the
        // loop begins and ends.
        foreach (var side in new[] { -1, 1 })
            b.Oval(128 + (side * 50), 112, 34, 34, "#FFFFFFC0").Oval(128 + (side * 50), 114, 10, 13, "#2A1A38")
                .Line($"M{128 + (side * 50) - 36} 112 a36 36 0 1 0 72 0 a36 36 0 1 0 -72 0", "#FFC23D", 8)
                .Line($"M{128 + (side * 12)} 84 L{128 + (side * 92)} 62", "#8A2E1E", 18);
        b.Line("M114 108 Q128 98 142 108", "#FFC23D", 8).Fill("M84 188 Q128 206 172 188 Q168 226 128 228 Q88 226 84 188 Z", "#6A1E2A")
            .Fill("M96 190 l8 -22 l10 24 Z M160 190 l-8 -22 l-10 24 Z", "#FFF6DC");
    });

    public static readonly Cell MaskSamurai = Sheet.Paint(256, 256, b =>
    {
        b.Fill("M30 120 Q128 100 226 120 Q216 230 128 244 Q40 230 30 120 Z", "#B81C38");
        // The glow takes its place from side, while the eye is mirrored by the x scale of -1; its
        // x values therefore count outwards from the middle, and its inner end is the lower one.
        foreach (var side in new[] { -1, 1 })
            b.Glow(128 + (side * 58), 94, 52, "#FFB43EC0").At(128, 0, () => b.Fill("M22 104 L86 70 Q84 112 40 112 Z", "#FFF3C0"), side);
        for (var i = 0; i < 5; i++) b.Box(76 + (i * 21), 184, 18, i is 0 or 4 ? 30 : 22, 4, "#FFF6DC");
    });

    public static readonly Cell MaskTap = Sheet.Paint(320, 220, b =>
    {
        foreach (var side in new[] { -1, 1 })
            b.Oval(160 + (side * 78), 96, 50, 56, "#FFFFFF").Oval(160 + (side * 70), 104, 26, 34, "#1F6FB8", "#6FE0F0")
                .Oval(160 + (side * 70), 104, 13, 19, "#122A48").Oval(168 + (side * 70), 90, 9, 10, "#FFFFFF")
                .Line($"M{160 + (side * 30)} 40 L{160 + (side * 132)} 20", "#6A2E1E", 18);
    });

    public static readonly Cell Banner = Sheet.Paint(160, 400, b => b
        .Oval(80, 200, 67, 67, "#FFE7B0").Text("甲", 80, 240, 108, "#8E2A1E").Box(0, 22, 160, 12, 0, "#FFE7B0").Box(0, 366, 160, 12, 0, "#FFE7B0"));

    public static readonly Cell Carpet = Sheet.Paint(256, 256, b =>
    {
        b.Box(0, 0, 256, 256, 0, "#B8384A").Box(14, 14, 228, 228, 0, "#F2C878").Box(26, 26, 204, 204, 0, "#8E2840");
        // Column is i % 3 and row i / 3, with middles at 60, 128 and 196. As a row has an odd
        // number of diamonds, i % 2 gives a chequered pattern. The lambda reads the shared loop
        // variable, so it relies on At running it at once.
        for (var i = 0; i < 9; i++)
            b.At(
                60 + (i % 3 * 68), 60 + (i / 3 * 68),
                () => b.Fill("M0 -28 L28 0 L0 28 L-28 0 Z", "#F2C878").Fill("M0 -15 L15 0 L0 15 L-15 0 Z", i % 2 == 0 ? "#2F7A8E" : "#E8604A"));
    });

    /// <summary>White cloth with green stripes at the ends.</summary>
    public static readonly Cell Towel = Sheet.Paint(64, 192, b =>
    {
        // Two stripes at the top, y 0 to 22, and three at the bottom, 148 to 184; the stretch
        // between them stays unpainted.
        foreach (var y in new[] { 0, 14, 148, 162, 176 }) b.Box(0, y, 64, 8, 0, "#2F9A6C");
    });

    /// <summary>
    /// Drawn in the 512 square of Paint and halved to 256. The eye centres, 256 plus or minus 110,
    /// and the scale of 1.14 equal those in Paint, so the lids take the same share of the cell as a
    /// hero's eyes. Change them together.
    /// </summary>
    public static readonly Cell Closed = Sheet.Paint(256, 256, b => b.At(0, 0, () =>
    {
        foreach (var side in new[] { -1, 1 })
            b.At(
                256 + (side * 110), 256, () => b.Line("M-52 4 Q-6 50 50 -4", "#2A1A38", 17).Line("M50 -4 L66 -10 M30 22 L42 34", "#2A1A38", 9),
                side * 1.14f, 1.14f);
    }, 0.5f, 0.5f));

    /// <summary>
    /// Same placing as Closed. The stroke's point is at x -34, towards the nose, so mirroring makes
    /// the pair look like &gt; and &lt;.
    /// </summary>
    public static readonly Cell Squeezed = Sheet.Paint(256, 256, b => b.At(0, 0, () =>
    {
        foreach (var side in new[] { -1, 1 }) b.At(256 + (side * 110), 256, () => b.Line("M44 -44 L-34 4 L44 50", "#2A1A38", 19), side * 1.14f, 1.14f);
    }, 0.5f, 0.5f));

    /// <summary>A hero's eyes, brows and mouth, painted in a square of 512.</summary>
    private sealed record Look(string Iris, string IrisLight, string Brow)
    {
        /// <summary>Lowers the inner ends of the brows: 6 is brave, 0 kind.</summary>
        public float Tilt { get; init; }

        public bool Lashes { get; init; }

        /// <summary>Share of the right eye that is open.</summary>
        public float RightEye { get; init; } = 1;

        /// <summary>Wide open, straight ahead: he never blinks.</summary>
        public bool Still { get; init; }

        public bool Moustache { get; init; }

        public float BrowWidth { get; init; } = 19;

        /// <summary>
        /// Has to be a closed path, since Paint fills it and clips teeth and tongue to it. Those
        /// stay at fixed heights, 336 to 357 and 380 to 412, whatever mouth is given.
        /// </summary>
        public string Mouth { get; init; } = "M222 346 Q256 360 290 346 Q286 398 256 398 Q226 398 222 346 Z";
    }

    public static readonly Cell Rings = Sheet.Paint(128, 64, b =>
    {
        // A stripe of 7 and a gap of 9 make 16, and four of them fill the 64 exactly, so the
        // pattern runs on when the cell is repeated downwards.
        for (var i = 0; i < 4; i++) b.Box(0, i * 16, 128, 7, 0, "#FFFFFF");
    });

    public static readonly Cell Clouds = Sheet.Paint(192, 192, b =>
    {
        // Three to a row, with the middle row shifted by 28: cloud 4 lands at 26 + 66 + 28 = 120,
        // 92. The ninth place, at the lower right, stays empty.
        for (var i = 0; i < 8; i++)
            b.At(
                26 + (i % 3 * 66) + (i / 3 % 2 * 28), 30 + (i / 3 * 62),
                () => b.Line("M-18 8 a10 10 0 0 1 4 -18 a12 12 0 0 1 22 -2 a9 9 0 0 1 8 18 q-10 4 -16 -2", "#FFE28A", 5));
    });

    public static readonly Cell Patches = Sheet.Paint(160, 160, b => b
        .Box(20, 26, 54, 50, 6, "#C8923E").Line("M14 40 H80 M14 60 H80", "#FFF3DC", 4).Box(92, 92, 46, 46, 6, "#8E5AA8")
        .Line("M86 104 H144 M104 86 V144", "#FFF3DC", 4));

    public static readonly Cell Rice = Sheet.Paint(96, 96, b => b.Text("饭", 48, 76, 78, "#C8323C"));

    public static readonly Cell Number = Sheet.Paint(140, 130, b => b.Text("丙", 70, 64, 66, "#8E5A3A").Text("37", 70, 122, 62, "#8E5A3A"));

    /// <summary>A pet's face in a square of 256: half the distance of the eyes, their height, and their radii.</summary>
    private sealed record Muzzle(float Apart, float Y, float Rx, float Ry)
    {
        /// <summary>Null: a plain dark eye.</summary>
        public string? Iris { get; init; }

        /// <summary>Radius of a white ring around the eye.</summary>
        public float White { get; init; }

        /// <summary>Share that the upper lid covers.</summary>
        public float Lid { get; init; }

        public bool Bags { get; init; }

        public bool Slit { get; init; }

        public bool Closed { get; init; }

        /// <summary>Brows: positive is sorry, negative stern, 0 none.</summary>
        public float Worry { get; init; }

        public string? Cheeks { get; init; }

        public string? Mouth { get; init; }
    }

    /// <summary>An actor's mask in a square of 256: paper colour and the paint on it.</summary>
    private sealed record Paper(string Back, string Paint)
    {
        public bool Lashes { get; init; }

        public bool Grin { get; init; }

        /// <summary>
        /// Beats Sad for the brows, but has no say in the mouth.
        /// </summary>
        public bool Angry { get; init; }

        public bool Shout { get; init; }

        public bool Sad { get; init; }

        public bool Glasses { get; init; }

        public bool Dizzy { get; init; }
    }

    /// <summary>
    /// Layers run from the outside in: the dark shape first, then the paper set in by about 8 so
    /// that a dark rim remains, then the paint.
    /// </summary>
    private static Cell Mask(Paper m) => Sheet.Paint(256, 256, b =>
    {
        const string dark = "#2A1A38";
        b.Fill("M36 96 Q40 20 128 18 Q216 20 220 96 Q220 176 176 214 Q128 244 80 214 Q36 176 36 96 Z", dark)
            .Fill("M44 98 Q48 28 128 26 Q208 28 212 98 Q212 172 170 207 Q128 234 86 207 Q44 172 44 98 Z", m.Back)
            .Fill("M128 30 Q112 60 118 92 H138 Q144 60 128 30 Z", m.Paint);
        foreach (var side in new[] { -1, 1 })
            b.At(128, 0, () =>
            {
                // Two digits are appended to the colour, so Paint has to be given as # and exactly
                // six digits. Inside this At, x counts outwards from the middle of the mask.
                b.Oval(58, 158, 19, 15, m.Paint + "90");
                // The spiral takes the place of the eye alone; glasses, lashes and brows are still
                // drawn over it.
                if (m.Dizzy) b.Line("M64 112 a8 8 0 1 1 -10 -10 a17 17 0 1 1 -6 22", dark, 8);
                else b.Oval(46, 112, 22, 25, "#FFFFFF").Oval(42, 115, 12, 17, dark).Oval(46, 107, 4.5f, 5, "#FFFFFF");
                if (m.Glasses) b.Line("M14 112 a32 32 0 1 0 64 0 a32 32 0 1 0 -64 0", "#FFC23D", 8);
                if (m.Lashes) b.Line("M62 94 L78 82 M66 104 L84 98", dark, 7);
                b.Line(m.Angry ? "M16 92 L74 66" : m.Sad ? "M18 72 Q40 66 74 88" : "M20 80 Q46 62 74 76", m.Paint, 12);
            }, side);
        // The mouth crosses the middle, so it stands outside the mirrored loop. One is chosen:
        // Shout comes before Grin, and Sad merely bends the plain line downwards at its corners.
        if (m.Shout) b.Oval(128, 184, 26, 24, "#6A1E2E").Oval(128, 196, 15, 9, "#FF8A8A");
        else if (m.Grin) b.Fill("M90 172 Q128 190 166 172 Q158 206 128 206 Q98 206 90 172 Z", "#8E2B3C").Box(100, 174, 56, 9, 2, "#FFFFFF");
        else b.Line(m.Sad ? "M104 190 Q128 174 152 190" : "M102 180 Q128 196 154 180", m.Paint, 10);
    });

    private static Cell Critter(Muzzle m) => Sheet.Paint(256, 256, b =>
    {
        const string dark = "#2B1B2E";
        foreach (var side in new[] { -1, 1 })
        {
            var x = 128 + (side * m.Apart);
            if (m.Cheeks != null) b.Glow(x + (side * 22), m.Y + m.Ry + 18, 30, m.Cheeks);
            if (m.Bags)
                b.Oval(x, m.Y + (m.White * 0.55f), m.White * 0.95f, m.White * 0.8f, "#7A5A9AB0")
                    .Oval(x, m.Y + (m.White * 0.35f), m.White * 0.92f, m.White * 0.75f, "#9A7AB4");
            if (m.White > 0) b.Oval(x, m.Y, m.White, m.White, "#FFFFFF");
            // A closed eye is one sagging curve, whose lowest point is half of Ry below Y. The
            // continue also skips lid and brows, so Lid and Worry do nothing together with Closed.
            if (m.Closed)
            {
                b.Line($"M{x - m.Rx} {m.Y} q{m.Rx} {m.Ry} {m.Rx * 2} 0", dark, 10);
                continue;
            }

            // Without an Iris the eye is dark throughout and the pupil gets radius 0. With one, a
            // white rim, the iris at 0.88 and the pupil follow. The highlights use Rx for both
            // radii to stay round, and are not mirrored, so the light falls from one side.
            if (m.Rx > 0)
                b.Oval(x, m.Y, m.Rx, m.Ry, m.Iris == null ? dark : "#FFFFFF")
                    .Oval(x, m.Y, m.Rx * 0.88f, m.Ry * 0.88f, m.Iris ?? dark, m.Iris == null ? "#6A4A5A" : "#FFF0A0")
                .Oval(x, m.Y, m.Iris == null ? 0 : m.Rx * (m.Slit ? 0.22f : 0.5f), m.Iris == null ? 0 : m.Ry * 0.62f, dark)
                .Oval(x + (m.Rx * 0.32f), m.Y - (m.Ry * 0.36f), m.Rx * 0.36f, m.Rx * 0.36f, "#FFFFFF")
                .Oval(x - (m.Rx * 0.36f), m.Y + (m.Ry * 0.34f), m.Rx * 0.17f, m.Rx * 0.17f, "#FFFFFF");
            if (m.Lid > 0)
            {
                // The lid is a disc 3 larger than the eye, clipped to what lies above y. Lid 0
                // would put y at the top of the disc and 1 at its bottom.
                float r = MathF.Max(m.White, m.Ry) + 3, y = m.Y - r + (2 * r * m.Lid);
                b.Inside($"M{x - r - 4} {m.Y - r - 4} H{x + r + 4} V{y} H{x - r - 4} Z", () => b.Oval(x, m.Y, r, r, "#5A4668"))
                    .Line($"M{x - r + 3} {y} H{x + r - 3}", dark, 9);
            }

            // The side factor puts the first point towards the nose. A positive Worry raises it by
            // the full amount and lowers the outer end by 0.4 of it: 16 gives 47 and 69.4 for
            // Duck.
            if (m.Worry != 0) b.Line($"M{x - (side * 20)} {m.Y - m.Ry - 16 - m.Worry} L{x + (side * 22)} {m.Y - m.Ry - 16 + (m.Worry * 0.4f)}", dark, 9);
        }

        // The last letter decides: a path ending in a capital Z is filled and outlined, anything
        // else is stroked as a line.
        if (m.Mouth != null && m.Mouth.EndsWith('Z')) b.Fill(m.Mouth, "#8E2B3C").Line(m.Mouth, dark, 6);
        else if (m.Mouth != null) b.Line(m.Mouth, dark, 8);
    });

    /// <summary>
    /// Look is drawn in units of 512, and 512 * 0.625 = 320 fits the cell exactly; the two numbers
    /// have to change together.
    /// </summary>
    private static Cell Hero(Look look) => Sheet.Paint(320, 320, b => b.At(0, 0, () => Paint(b, look), 0.625f, 0.625f));

    private static void Paint(Brush b, Look look)
    {
        const string eye = "M0 -66 C30 -66 48 -40 48 -4 C48 34 28 62 0 62 C-28 62 -48 34 -48 -4 C-48 -40 -30 -66 0 -66 Z";
        foreach (var side in new[] { -1, 1 })
        {
            // The figure faces us, so its right eye is on the left of the picture.
            var open = side < 0 ? look.RightEye : 1;
            // The negative x scale mirrors the left eye, so positive x points away from the nose
            // in both. The squash by open covers eye and lashes but leaves cheek and brow as they
            // are.
            b.At(256 + (side * 110), 256, () => b
                .At(34, 90, () => b.Glow(0, 0, 46, "#FF5A6E78"), 1, 0.65f)
                .At(0, 30 * (1 - open), () => b
                    .Fill(eye, "#FFFFFF")
                    .Inside(eye, () => b.Oval(-5, 2, 40, 58, look.Iris, look.IrisLight).Oval(-5, -2, 21, 33, "#1B1430").Oval(0, -74, 62, 34, "#281B405A"))
                    .Line("M-46 -30 Q-18 -80 22 -66 Q46 -52 52 -18" + (look.Lashes ? " L68 -34 M44 -48 L62 -66" : ""), "#2A1A38", 15), 1, open)
                .Line(
                    look.Still ? "M-34 -112 H42" : $"M-36 {-104 + look.Tilt} Q8 {-126 - look.Tilt} 46 {-102 - look.Tilt}", look.Brow, look.BrowWidth),
                side * 1.14f, 1.14f);
            // Placed outside the mirrored block so that both eyes catch the light on the same
            // side. A narrowed eye gets none, as these spots are not squashed or clipped with it.
            if (open == 1) b.Oval(256 + (side * 104) + 17, 228, 15, 18, "#FFFFFF").Oval(256 + (side * 104) - 16, 288, 8, 9, "#FFFFFF");
        }

        if (look.Moustache)
            b.Fill("M256 330 Q206 318 176 352 Q214 350 256 352 Q298 350 336 352 Q306 318 256 330 Z", "#1E1426")
                .Line("M180 350 q-14 2 -16 -12 M332 350 q14 2 16 -12", "#1E1426", 9);
        // The outline comes last to cover the clipped edges of teeth and tongue.
        b.Fill(look.Mouth, "#8E2B3C").Inside(look.Mouth, () => b.Oval(256, 396, 24, 16, "#FF8A8A").Box(212, 336, 88, 21, 0, "#FFFFFF"))
            .Line(look.Mouth, "#5A1E33", 7);
    }
}
