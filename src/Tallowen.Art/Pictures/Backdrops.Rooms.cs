/*
 * Paints the teahouse rooms that stand behind the menus' figures, one static painting for each.
 * Place wraps every drawing between the violet light and the shade from y 520 down, and centres
 * the light on the left figure unless told otherwise. The drawings work in plain picture
 * coordinates and build up from back to front, so moving a call changes what covers what. They
 * share only constants, so it doesn't matter in which order the fields are set up.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Art.Pictures;

/// <content>Rooms of the teahouse: shop, missions, boxes, guests.</content>
public static partial class Backdrops
{
    /// <summary>Shelves of the stall.</summary>
    public static readonly Painting Stall = Place("Stall", brush =>
    {
        brush.Box(44, 104, 500, 420, 26, "#6A3A5E", "#4E2A5A").Box(58, 118, 472, 400, 18, "#A86A6A", "#7A4A72");
        string[] jars = ["#E8907A", "#7AB8C8", "#E8C07A", "#A88AE0", "#8AC89A", "#E89AB8"];
        for (var row = 0; row < 3; row++)
        {
            float y = 222 + (row * 112);
            for (var i = 0; i < 6; i++)
            {
                // Heights come out as 44, 53, 62 or 71: i 2 in row 1 gives 27 % 4 = 3, so 71. With
                // its lid the tallest jar takes 80 of the 85 free under the board above; greater
                // heights would run into it.
                float x = 74 + (i * 76), h = 44 + (((i * 7) + (row * 13)) % 4 * 9), w = 50;
                // Two colours further for each row, so that no jar stands right below one of its
                // own colour. Opacity is appended below, so the entries must stay at six digits.
                var c = jars[(i + (row * 2)) % 6];
                if ((i + row) % 3 == 2) brush.Box(x, y - h, w, h, 6, c + "D0", c + "90").Box(x + 20, y - h, 10, h, 0, "#FFF0C890");
                else brush.Box(x + 4, y - h, w - 8, h, 14, c + "E0", c + "90").Box(x + 9, y - h - 9, w - 18, 12, 5, "#FFE8C0C0")
                    .Box(x + 10, y - h + 14, w - 20, 18, 4, "#FFF6E0B0");
            }

            brush.Box(58, y, 472, 15, 4, "#E8B080", "#A8684E").Box(58, y + 15, 472, 12, 0, "#3B246350", "#3B246300");
        }

        brush.Glow(300, 330, 300, "#FFE6A860");
    });

    /// <summary>A huge open book with lines, and ribbons.</summary>
    public static readonly Painting OpenBook = Place("OpenBook", brush =>
    {
        brush.Fill("M30 130 Q170 84 296 126 Q424 84 560 130 V520 H30 Z", "#8A3A5E", "#5E2A5A");
        brush.Fill("M48 122 Q170 80 296 124 V500 H48 Z", "#FFF3DC", "#F0D8C4").Fill("M542 122 Q424 80 296 124 V500 H542 Z", "#FFF8E8", "#F4DEC8");
        brush.Fill("M296 124 Q262 110 236 108 V500 H296 Z", "#B8848A00", "#B8848A50")
            .Fill("M296 124 Q330 110 356 108 V500 H296 Z", "#B8848A60", "#B8848A20");
        for (var i = 0; i < 9; i++)
        {
            float y = 158 + (i * 36);
            // The right page's lines end at 516, 476 or 436 in turn, like the ragged end of
            // written text.
            brush.Line($"M74 {y} Q170 {y - 26} 262 {y - 4}", "#C8A0A070", 7)
                .Line($"M330 {y - 4} Q424 {y - 26} {516 - (i % 3 * 40)} {y}", "#C8A0A070", 7);
        }

        brush.Fill("M480 92 H512 V252 L496 236 L480 252 Z", "#FF7A8E", "#E0344E").Fill("M86 96 H112 V206 L99 192 L86 206 Z", "#FFD25E", "#F09A2E");
    });

    /// <summary>Theatre curtain.</summary>
    public static readonly Painting Curtain = Place("Curtain", brush =>
    {
        for (var i = 0; i < 5; i++)
        {
            // Folds go inwards from both edges in pairs, and the number sets shade and length
            // alike, so the sides match.
            PaintFold(i * 30, i);
            PaintFold(560 - (i * 30), i);
        }

        // Seven swags of 85 make 595, the length of the rod, which is drawn last to cover their
        // upper edge.
        for (var i = 0; i < 7; i++) brush.Fill($"M{i * 85} 84 H{(i * 85) + 85} V118 Q{(i * 85) + 42} 176 {i * 85} 118 Z", "#F05A72", "#B82A4E")
            .Line($"M{i * 85} 118 Q{(i * 85) + 42} 176 {(i * 85) + 85} 118", "#FFD25E", 7);
        brush.Box(0, 78, 595, 16, 6, "#FFE27A", "#E0962E");

        void PaintFold(int x, int number)
        {
            // Each fold inwards ends 24 higher, which opens the curtain towards the middle: number
            // 0 hangs to 520, number 4 to 424.
            var (isLight, low) = (number % 2 == 0, 520 - (number * 24));
            brush.Fill($"M{x} 92 H{x + 30} V{low} Q{x + 15} {low + 20} {x} {low} Z", isLight ? "#E0405E" : "#B82A4E", isLight ? "#A82048" : "#86183E");
        }
    });

    /// <summary>Moon window of the teahouse.</summary>
    public static readonly Painting MoonWindow = Place("MoonWindow", brush =>
    {
        brush.Oval(296, 300, 232, 232, "#8A4A5E", "#5E2E5E").Oval(296, 300, 212, 212, "#2A3A7A", "#F0A07A");
        // The arc stops 0.1 short of its start, because an arc whose ends coincide is not drawn at
        // all. The circle matches the glass of radius 212 and cuts off houses and bars that reach
        // beyond it.
        brush.Inside("M296 88 a212 212 0 1 1 -0.1 0 Z", () =>
        {
            brush.Oval(390, 180, 38, 38, "#FFF6D0").Glow(390, 180, 110, "#FFF6D060");
            // The remainder scatters the heights without a random source: i 1 gives 37, i 2 gives
            // 14. The lit window uses the same term and so stays 20 below the eaves.
            for (var i = 0; i < 8; i++) brush.Fill($"M{70 + (i * 62)} 520 V{380 - (i * 37 % 60)} l31 -28 l31 28 V520 Z", "#5A3A7A", "#3E2A66")
                .Box(92 + (i * 62), 400 - (i * 37 % 60), 18, 22, 3, "#FFD27A");
            foreach (var x in new[] { 190, 296, 402 }) brush.Line($"M{x} 80 V520", "#7A4258B0", 10);
            brush.Line("M80 250 H510 M80 360 H510", "#7A4258B0", 10);
        });
        // Here y is where the cord ends; cap, lantern and tassel are all placed from it.
        foreach (var (x, y) in new[] { (60, 170), (532, 150) })
            brush.Line($"M{x} 88 V{y}", "#7A2A3E", 5).Glow(x, y + 36, 80, "#FFC86A80").Oval(x, y + 36, 38, 32, "#FF8A5E", "#D8304A")
                .Box(x - 16, y, 32, 9, 3, "#FFD25E").Box(x - 16, y + 64, 32, 9, 3, "#FFD25E").Line($"M{x} {y + 72} V{y + 104}", "#FFD25E", 5);
    });

    /// <summary>Prop room: ropes, sandbags, painted clouds.</summary>
    public static readonly Painting PropRoom = Place("PropRoom", brush =>
    {
        brush.Box(0, 92, 595, 20, 6, "#C87A52", "#8A4A4E");
        foreach (var (x, y, size) in new[] { (64, 210, 1f), (470, 176, 0.87f), (548, 250, 1.07f) })
            brush.Line($"M{x} 108 V{y}", "#E8C08A", 6).At(x, y, () => brush
                .Fill("M-30 30 Q-30 0 0 -6 Q30 0 30 30 Q30 66 0 66 Q-30 66 -30 30 Z", "#D8A878", "#9A6458").Box(-12, -8, 24, 9, 4, "#7A4A52"), size, size);
        // The cords are drawn outside the scaled part, so their distance is multiplied by size by
        // hand: at 0.8 they hang 32 to each side and still meet the cloud.
        foreach (var (x, y, size) in new[] { (214, 168, 1f), (372, 226, 0.8f) })
            brush.Line($"M{x - (40 * size)} 108 V{y} M{x + (40 * size)} 108 V{y}", "#E8C08A90", 4)
                .At(x, y, () => brush.Fill("M-84 34 Q-100 -6 -56 -10 Q-44 -48 -2 -38 Q36 -56 54 -16 Q100 -14 84 34 Z", "#FFFFFFE0", "#D8C8F4E0")
                    .Line("M-50 12 Q-36 -6 -20 10 M6 8 Q22 -14 42 8", "#A88AD8A0", 6), size, size);
    });

    /// <summary>Private box with drapes.</summary>
    public static readonly Painting PrivateBox = Place("PrivateBox", brush =>
    {
        brush.Fill("M52 520 V250 Q52 92 296 92 Q540 92 540 250 V520 Z", "#8A5A4E", "#5E2E5A")
            .Fill("M76 520 V256 Q76 116 296 116 Q516 116 516 256 V520 Z", "#F8C890", "#D87A8A");
        brush.Glow(320, 250, 260, "#FFF0B8D0", 0.1f).Rays(320, 250, 240, 14, "#FFFFFF60");
        // The right drape mirrors the left about x 296, so each pair of x values adds up to 592,
        // as 200 and 392 do. Both come after the rays, to frame them.
        brush.Fill("M76 256 Q76 130 200 120 Q180 250 112 330 Q124 430 98 520 H76 Z", "#D83A5E", "#8E1F4E")
            .Fill("M516 256 Q516 130 392 120 Q412 250 480 330 Q468 430 494 520 H516 Z", "#D83A5E", "#8E1F4E");
        brush.Box(82, 322, 44, 14, 6, "#FFE27A", "#E0962E").Box(466, 322, 44, 14, 6, "#FFE27A", "#E0962E");
    });

    /// <summary>Bunting with paws over the adoption corner.</summary>
    public static readonly Painting Adoption = Place("Adoption", brush =>
    {
        brush.Line("M0 96 Q320 196 640 110 Q960 196 1280 96", "#FFF3D6", 6);
        string[] hues = ["#FF8AA8", "#7FD0FF", "#FFD25E", "#9AE08A"];
        for (var i = 0; i < 16; i++)
        {
            // Along the two arcs of the string.
            float t = (i + 0.5f) / 8, u = t % 1, x = 640 * t;
            var (from, to) = t < 1 ? (96, 110) : (110, 96);
            // The quadratic curve of the string itself, so its numbers must follow the line drawn
            // above. For i 3, u is 0.4375, x is 280 and y about 147.9.
            var y = ((1 - u) * (1 - u) * from) + (2 * u * (1 - u) * 196) + (u * u * to);
            brush.At(x, y, () => brush.Fill("M-26 0 H26 L0 58 Z", hues[i % 4], hues[i % 4] + "C0").Oval(0, 20, 8, 7, "#FFFFFFD0")
                .Oval(-9, 10, 3.6f, 4.4f, "#FFFFFFD0").Oval(0, 7, 3.6f, 4.4f, "#FFFFFFD0").Oval(9, 10, 3.6f, 4.4f, "#FFFFFFD0"));
        }
    }, 640);
}
