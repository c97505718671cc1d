/*
 * Paints the places for screens about heroes, pets and weapons, as static paintings of the shared
 * 1280 by 720 size. All but the theatre go through Behind, which has the violet light painted
 * first, then the place, then a shade from y 520 down, so whatever a place draws below 520 ends up
 * under that shade. Within a place later strokes cover earlier ones, so the order of calls is the
 * order of depth. The theatre brings its own background and gets neither light nor shade.
 */
using Tallowen.Engine.Art;

namespace Tallowen.Art.Pictures;

/// <content>Behind the stage: where heroes, pets and weapons wait.</content>
public static partial class Backdrops
{
    // Further left than elsewhere: these screens have the wider paper.
    private const int Middle = 262;

    /// <summary>A dressing mirror with lamps, costumes left and right in the dark.</summary>
    public static readonly Painting DressingRoom = Behind("DressingRoom", brush =>
    {
        brush.Box(Middle - 196, 84, 392, 470, 60, "#3B2463C0").Box(Middle - 184, 96, 368, 446, 50, "#8A55EE", "#5B2FC0")
            .Box(Middle - 150, 128, 300, 400, 34, "#FFF0D0", "#FFB4C0");
        // The glow reaches 260 from the middle but the glass only 150, so both glow and gleam are
        // kept inside the glass.
        brush.Inside($"M{Middle - 150} 128 h300 v400 h-300 Z", () => brush.Glow(Middle, 300, 260, "#FFFFFFB0", 0.2f)
            .Fill($"M{Middle - 150} 300 L{Middle + 20} 128 L{Middle + 90} 128 L{Middle - 150} 380 Z", "#FFFFFF50"));
        // 167 is halfway between the edges of glass (150) and frame (184), so the lamps sit in the
        // middle of the rim, at x 95 and 429.
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 6; i++) PaintLamp(brush, Middle + (side * 167), 146 + (i * 70));
        for (var i = 0; i < 4; i++) PaintLamp(brush, Middle - 96 + (i * 64), 112);
    });

    /// <summary>A rail of costumes.</summary>
    public static readonly Painting CostumeRail = Behind("CostumeRail", brush =>
    {
        brush.Line("M-20 120 H560", "#3B246380", 16).Line("M-20 116 H560", "#C9A0FF", 8);
        // One colour for each costume: the loop below indexes this directly, so a longer loop
        // needs more entries.
        string[] colours = ["#6A4AC8", "#7A50D4", "#5E44C0", "#8458DC", "#6A4AC8", "#7A50D4", "#5E44C0"];
        for (var i = 0; i < 7; i++)
        {
            // Costumes stand 84 apart but are 116 wide, so each covers 32 of the one before. Hems
            // repeat 430, 456, 482.
            int x = 6 + (i * 84), hem = 430 + (i % 3 * 26);
            brush.Line($"M{x} 116 q0 -16 8 -10", "#E4D0FF", 4);
            brush.Fill(
                $"M{x - 8} 126 L{x + 8} 126 L{x + 46} 150 L{x + 58} 270 L{x + 34} 272 L{x + 42} {hem} Q{x} {hem + 20} {x - 42} {hem} "
                + $"L{x - 34} 272 L{x - 58} 270 L{x - 46} 150 Z",
                colours[i],
                "#4B3BB8");
            brush.Line($"M{x} 150 V{hem - 20}", "#FFFFFF20", 5);
        }
    });

    /// <summary>A round kennel door.</summary>
    public static readonly Painting Kennel = Behind("Kennel", brush =>
    {
        brush.Fill($"M{Middle - 250} 240 L{Middle} 60 L{Middle + 250} 240 L{Middle + 226} 268 L{Middle} 108 L{Middle - 226} 268 Z", "#FF8FB4", "#E0528A");
        // The wall's top follows the underside of the roof: both meet at 108, and at 200 from the
        // middle the roof's lower edge is at about 250.
        brush.Fill($"M{Middle - 200} 250 L{Middle} 108 L{Middle + 200} 250 V600 H{Middle - 200} Z", "#8A62E0", "#6A44C8");
        for (var i = 0; i < 5; i++) brush.Line($"M{Middle - 200} {290 + (i * 62)} H{Middle + 200}", "#FFFFFF18", 4);
        // The arc's radius is half the door's width, which makes a true half circle with its top
        // at 210. The outline is left open so that no line crosses the threshold.
        brush.Fill($"M{Middle - 140} 600 V350 a140 140 0 0 1 280 0 V600 Z", "#FFE9B8", "#FFB47A")
            .Line($"M{Middle - 140} 600 V350 a140 140 0 0 1 280 0 V600", "#FFFFFFB0", 10);
        brush.Glow(Middle, 380, 130, "#FFFFFFC0", 0.1f);
        Paws.Paint(brush, Middle, 172, 1.1f, "#FFFFFFD0");
    });

    /// <summary>A storyteller's desk: shelves of type cases.</summary>
    public static readonly Painting TypeCase = Behind("TypeCase", brush =>
    {
        brush.Box(Middle - 246, 88, 492, 440, 30, "#3B246390").Box(Middle - 240, 82, 480, 436, 26, "#8E5638", "#6A3A5A");
        for (var y = 0; y < 5; y++)
            for (var x = 0; x < 5; x++)
            {
                brush.Box(Middle - 224 + (x * 91), 98 + (y * 82), 84, 74, 8, "#4A2450")
                    .Box(Middle - 224 + (x * 91), 104 + (y * 82), 84, 68, 8, "#C07A6A", "#8E5078");
                // The text must keep at least 25 characters, one for each case, read row by row: y
                // 2, x 1 takes index 11. Its x is then 171, the middle of a case that runs from
                // 129 to 213.
                brush.Text("风花雪月灯茶剑马人生如戏锣鼓书墨末页信笺龙凤和鸣好"[(y * 5) + x].ToString(), Middle - 182 + (x * 91), 154 + (y * 82), 46, "#FFE9C860");
            }

        brush.Glow(Middle, 300, 250, "#FFE6B090", 0.2f);
    });

    /// <summary>A lattice of wood with pegs.</summary>
    public static readonly Painting WeaponRack = Behind("WeaponRack", brush =>
    {
        brush.Box(Middle - 236, 96, 472, 430, 34, "#3B246390").Box(Middle - 230, 90, 460, 426, 30, "#7A4AD0", "#5A38B4")
            .Box(Middle - 208, 112, 416, 382, 18, "#FFE0A8", "#F0967A");
        brush.Inside($"M{Middle - 208} 112 h416 v382 h-416 Z", () =>
        {
            brush.Glow(Middle, 300, 230, "#FFFFFFA0", 0.2f);
            for (var i = 0; i < 8; i++) brush.Line($"M{Middle - 208 + (i * 60)} 112 V494", "#8A4AA050", 7);
            for (var i = 0; i < 7; i++) brush.Line($"M{Middle - 208} {122 + (i * 62)} H{Middle + 208}", "#8A4AA050", 7);
        });
    });

    /// <summary>The stage on which a skill is tried: curtains and a warm light.</summary>
    public static readonly Painting Theatre = new("Backdrop_Theatre", Width, Height, brush =>
    {
        brush.Box(0, 0, 1280, 720, 0, "#FFE6B0", "#F7A07A").Glow(640, 250, 560, "#FFFBE0", 0.2f);
        foreach (var (x, hill) in new[] { (240, "#F6B98A"), (700, "#F2A880"), (1120, "#F6B98A") }) brush.Oval(x, 470, 330, 190, hill);
        for (var i = 0; i < 9; i++)
        {
            var w = 26f;
            // The right fold is the left one with the sign of every x step turned and measured
            // from 1280; change both together.
            brush.Fill($"M{i * w} 0 h{w} q10 340 -4 720 h-{w} Z", i % 2 == 0 ? "#D8324A" : "#B01E38", "#7A1230")
                .Fill($"M{1280 - (i * w)} 0 h-{w} q-10 340 4 720 h{w} Z", i % 2 == 0 ? "#D8324A" : "#B01E38", "#7A1230");
        }

        // Drawn after the folds to hide their tops. Thirteen pieces of 100 are needed to span
        // 1280.
        for (var i = 0; i < 13; i++)
            brush.Fill($"M{i * 100} 0 h100 v56 a50 44 0 0 1 -100 0 Z", i % 2 == 0 ? "#E8465A" : "#C82840", "#8E1430")
                .Line($"M{i * 100} 56 a50 44 0 0 0 100 0", "#FFC85A", 7);
    });

    /// <summary>
    /// Passes Middle as the light too, as Place would otherwise centre the rays on Left, 80 to the
    /// right of the things painted here.
    /// </summary>
    private static Painting Behind(string name, Action<Brush> paint) => Place(name, paint, Middle);

    private static void PaintLamp(Brush brush, float x, float y) => brush.Glow(x, y, 40, "#FFF3A890", 0.1f)
        .Oval(x, y, 13, 13, "#FFFFFF", "#FFE27A");
}
