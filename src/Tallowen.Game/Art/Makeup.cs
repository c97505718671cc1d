/*
 * Paints the cells that figures wear, all on one shared sheet. A hero's face starts as a Look,
 * which holds only what differs from the defaults; Hero makes a cell for it and Paint draws both
 * eyes, then the mouth. The other cells are prints, drawn straight into their own squares.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Game.Art;

/// <summary>Everything painted on figures: faces, stripes, prints. The only place where a figure gets fine lines. Eyes lie on the middle of the cell.</summary>
public static class Makeup
{
    /// <summary>
    /// Must stay above the cells: static fields are set from top to bottom, and a cell placed
    /// before this one would call Paint on null.
    /// </summary>
    public static readonly Sheet Sheet = new(2048);

    public static readonly Cell Pav = Hero(new("#2C6B4F", "#8FE0A8", "#4A2A20") { Tilt = 5 });

    /// <summary>
    /// An eye open by 0.42 is drawn low and gets no glints; the mouth rises from Y 352 to 340 at
    /// one corner, a crooked smile.
    /// </summary>
    public static readonly Cell Ren = Hero(new("#6A3A8E", "#C99AF0", "#3E2450") { Tilt = 8, RightEye = 0.42f, BrowWidth = 15, Mouth = "M228 352 Q262 366 300 340 Q292 384 262 386 Q236 384 228 352 Z" });

    public static readonly Cell Ob = Hero(new("#7A4A2A", "#F0B878", "#2B2430") { Tilt = -4, BrowWidth = 30, Mouth = "M232 352 Q256 364 280 352 Q276 380 256 380 Q236 380 232 352 Z" });

    public static readonly Cell Mil = Hero(new("#A82A3E", "#FFB04E", "#2B1B2E") { Tilt = 3, Lashes = true, BrowWidth = 13, Mouth = "M214 342 Q256 358 298 342 Q294 412 256 412 Q218 412 214 342 Z" });

    public static readonly Cell Tud = Hero(new("#2F7FB8", "#B4F0FF", "#5A8AA8") { Tilt = 0, Still = true, BrowWidth = 14, Mouth = "M234 366 H278 Q280 374 276 376 H236 Q232 374 234 366 Z" });

    /// <summary>White cloth with green stripes at the ends.</summary>
    public static readonly Cell Towel = Sheet.Paint(64, 192, b =>
    {
        foreach (var y in new[] { 0, 14, 148, 162, 176 }) b.Box(0, y, 64, 8, 0, "#2F9A6C");
    });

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

        public float BrowWidth { get; init; } = 19;

        public string Mouth { get; init; } = "M222 346 Q256 360 290 346 Q286 398 256 398 Q226 398 222 346 Z";
    }

    public static readonly Cell Rings = Sheet.Paint(128, 64, b =>
    {
        for (var i = 0; i < 4; i++) b.Box(0, i * 16, 128, 7, 0, "#FFFFFF");
    });

    public static readonly Cell Clouds = Sheet.Paint(192, 192, b =>
    {
        // Three clouds to a row, with the middle row moved by 28: i = 4 gives X 26 + 66 + 28 = 120
        // and Y 30 + 62 = 92.
        for (var i = 0; i < 8; i++)
            b.At(26 + (i % 3 * 66) + (i / 3 % 2 * 28), 30 + (i / 3 * 62), () => b.Line("M-18 8 a10 10 0 0 1 4 -18 a12 12 0 0 1 22 -2 a9 9 0 0 1 8 18 q-10 4 -16 -2", "#FFE28A", 5));
    });

    public static readonly Cell Patches = Sheet.Paint(160, 160, b => b
        .Box(20, 26, 54, 50, 6, "#C8923E").Line("M14 40 H80 M14 60 H80", "#FFF3DC", 4).Box(92, 92, 46, 46, 6, "#8E5AA8").Line("M86 104 H144 M104 86 V144", "#FFF3DC", 4));

    public static readonly Cell Rice = Sheet.Paint(96, 96, b => b.Text("饭", 48, 76, 78, "#C8323C"));

    public static readonly Cell Number = Sheet.Paint(140, 130, b => b.Text("丙", 70, 64, 66, "#8E5A3A").Text("37", 70, 122, 62, "#8E5A3A"));

    /// <summary>
    /// Looks are drawn in 512 units, and 512 * 0.625 = 320 fills the cell; change the size and the
    /// factor together.
    /// </summary>
    private static Cell Hero(Look look) => Sheet.Paint(320, 320, b => b.At(0, 0, () => Paint(b, look), 0.625f, 0.625f));

    private static void Paint(Brush b, Look look)
    {
        const string eye = "M0 -66 C30 -66 48 -40 48 -4 C48 34 28 62 0 62 C-28 62 -48 34 -48 -4 C-48 -40 -30 -66 0 -66 Z";
        // The negative X scale mirrors the drawing for side -1, so positive X points outwards in
        // both eyes.
        foreach (var side in new[] { -1, 1 })
        {
            // Side -1 lies at X 146, left for the viewer but the hero's own right.
            var open = side < 0 ? look.RightEye : 1;
            // A narrowed eye is squashed and also moved down, by 30 * 0.58 = 17.4 for 0.42, so
            // that mostly the upper lid sinks. The brow stays outside that block and keeps its
            // height. Y grows downwards: a Tilt of 5 puts its inner end at -99 and its outer end
            // at -107.
            b.At(256 + (side * 110), 256, () => b
                .At(34, 90, () => b.Glow(0, 0, 46, "#FF5A6E78"), 1, 0.65f)
                .At(0, 30 * (1 - open), () => b
                    .Fill(eye, "#FFFFFF")
                    .Inside(eye, () => b.Oval(-5, 2, 40, 58, look.Iris, look.IrisLight).Oval(-5, -2, 21, 33, "#1B1430").Oval(0, -74, 62, 34, "#281B405A"))
                    .Line("M-46 -30 Q-18 -80 22 -66 Q46 -52 52 -18" + (look.Lashes ? " L68 -34 M44 -48 L62 -66" : ""), "#2A1A38", 15), 1, open)
                .Line(look.Still ? "M-34 -112 H42" : $"M-36 {-104 + look.Tilt} Q8 {-126 - look.Tilt} 46 {-102 - look.Tilt}", look.Brow, look.BrowWidth), side * 1.14f, 1.14f);
            // Glints are drawn outside the mirrored block, as the light falls from the same side
            // on both eyes.
            if (open == 1) b.Oval(256 + (side * 104) + 17, 228, 15, 18, "#FFFFFF").Oval(256 + (side * 104) - 16, 288, 8, 9, "#FFFFFF");
        }

        // Teeth and tongue are clipped to the mouth, and the outline comes last to cover the cut
        // edges. The teeth end at Y 357, so a mouth that starts lower shows none.
        b.Fill(look.Mouth, "#8E2B3C").Inside(look.Mouth, () => b.Oval(256, 396, 24, 16, "#FF8A8A").Box(212, 336, 88, 21, 0, "#FFFFFF")).Line(look.Mouth, "#5A1E33", 7);
    }
}
