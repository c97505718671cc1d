using Tallowen.Engine.Art;

namespace Tallowen.Game.Art;

/// <summary>Everything painted on figures: faces, stripes, prints. The only place where a figure gets fine lines. Eyes lie on the middle of the cell.</summary>
public static class Makeup
{
    public static readonly Sheet Sheet = new(2048);

    public static readonly Cell Pav = Hero(new("#2C6B4F", "#8FE0A8", "#4A2A20") { Tilt = 5 });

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

        public float BrowWidth { get; init; } = 19;

        public string Mouth { get; init; } = "M222 346 Q256 360 290 346 Q286 398 256 398 Q226 398 222 346 Z";
    }

    private static Cell Hero(Look look) => Sheet.Paint(320, 320, b => b.At(0, 0, () => Paint(b, look), 0.625f, 0.625f));

    private static void Paint(Brush b, Look look)
    {
        const string eye = "M0 -66 C30 -66 48 -40 48 -4 C48 34 28 62 0 62 C-28 62 -48 34 -48 -4 C-48 -40 -30 -66 0 -66 Z";
        foreach (var side in new[] { -1, 1 })
        {
            var open = side < 0 ? look.RightEye : 1;
            b.At(256 + (side * 110), 256, () => b
                .At(34, 90, () => b.Glow(0, 0, 46, "#FF5A6E78"), 1, 0.65f)
                .At(0, 30 * (1 - open), () => b
                    .Fill(eye, "#FFFFFF")
                    .Inside(eye, () => b.Oval(-5, 2, 40, 58, look.Iris, look.IrisLight).Oval(-5, -2, 21, 33, "#1B1430").Oval(0, -74, 62, 34, "#281B405A"))
                    .Line("M-46 -30 Q-18 -80 22 -66 Q46 -52 52 -18" + (look.Lashes ? " L68 -34 M44 -48 L62 -66" : ""), "#2A1A38", 15), 1, open)
                .Line($"M-36 {-104 + look.Tilt} Q8 {-126 - look.Tilt} 46 {-102 - look.Tilt}", look.Brow, look.BrowWidth), side * 1.14f, 1.14f);
            if (open == 1) b.Oval(256 + (side * 104) + 17, 228, 15, 18, "#FFFFFF").Oval(256 + (side * 104) - 16, 288, 8, 9, "#FFFFFF");
        }

        b.Fill(look.Mouth, "#8E2B3C").Inside(look.Mouth, () => b.Oval(256, 396, 24, 16, "#FF8A8A").Box(212, 336, 88, 21, 0, "#FFFFFF")).Line(look.Mouth, "#5A1E33", 7);
    }
}
