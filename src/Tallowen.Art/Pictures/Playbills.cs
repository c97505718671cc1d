using Tallowen.Engine.Art;

namespace Tallowen.Art.Pictures;

/// <summary>Paper, wax, cloth and wood of the teahouse: what the menus are dressed with.</summary>
public static class Playbills
{
    private const string Wax = "M48 3 C62 -1 70 9 80 15 C94 25 90 39 92 49 C92 65 80 71 72 81 C60 91 48 85 40 89 C24 89 20 77 12 69 C2 57 8 45 6 35 "
        + "C8 19 20 17 28 9 C34 3 42 5 48 3 Z";
    private const string Drop = "M100 232 Q84 196 54 176 A88 88 0 1 1 146 176 Q116 196 100 232 Z";
    private const string CardInside = "M37 10 H167 a27 27 0 0 1 27 27 V311 a27 27 0 0 1 -27 27 H37 a27 27 0 0 1 -27 -27 V37 a27 27 0 0 1 27 -27 Z";

    public static readonly Painting[] Papers =
    [
        // A pin with room for a face, its point on the episode.
        new("Ui_Pin", 200, 240, static b => b
            .At(0, 4, () => b.Line(Drop, "#2A165060", 16)).Line(Drop, "#4A2E86", 14).Fill(Drop, "#FFFFFF", "#E9DFFB")
            .Oval(100, 102, 72, 72, "#FFD76A", "#FF9C4E").Rays(100, 102, 72, 10, "#FFFFFF80")),
        new("Ui_Sting", 240, 8, static b => b.At(0, 0, () => b.Box(0, -240, 8, 240, 0, "#FF2F5C00", "#FF2F5C98"), turn: 90)),
        new("Ui_Needle", 72, 72, static b => b.Oval(38, 44, 24, 20, "#3B246350").Oval(35, 34, 24, 24, "#FF8A9A", "#D0284A").Oval(28, 25, 8, 6, "#FFFFFFC0")),
        new("Ui_Wax", 96, 96, static b => b
            .At(0, 3, () => b.Fill(Wax, "#5E144060")).Fill(Wax, "#FF7A7A", "#C8203E")
            .Oval(48, 46, 29, 29, "#A8182E", "#E84458").Text("茶", 48, 62, 42, "#FFD8C8")),
        Ribbon("Ui_Bookmark", "#FF7A8E", "#E0344E"), Ribbon("Ui_BookmarkGold", "#FFE66E", "#FF9C24"), Ribbon("Ui_BookmarkGrey", "#C9C0DE", "#B0A4CC"),
        new("Icon_bookmark", 128, 128, static b => b.At(64, 64, () => b
            .Fill("M-30 -58 H30 V58 L0 36 L-30 58 Z", "#FFFFFF").Fill("M-23 -51 H23 V44 L0 27 L-23 44 Z", "#FF7A8E", "#D8284A")
            .Oval(0, -34, 8, 8, "#FFFFFF").Text("签", 0, 14, 38, "#FFE9C8"), turn: 8)),
        new("Icon_ticket", 128, 128, static b => b.At(64, 64, () => b
            .Box(-60, -38, 120, 76, 12, "#FFFFFF").Box(-53, -31, 106, 62, 8, "#FFFDF2", "#FFE2A8").Box(-53, -31, 34, 62, 8, "#FF8FB4", "#E8447C")
            .Oval(-19, -34, 7, 7, "#FFFFFF").Oval(-19, 34, 7, 7, "#FFFFFF").Line("M-19 -22 V24", "#C89A5A", 3).Text("捧", 17, 16, 44, "#B8560E"), turn: -10)),
        new("Ui_Lines", 900, 500, static b =>
        {
            for (var i = 1; i < 10; i++) b.Box(0, (i * 50) - 3, 900, 3, 0, "#D8C8A0");
        }),
        // The tear-off line of a ticket, with a notch at each end in the colour of the paper behind.
        new("Ui_TearLine", 380, 36, static b =>
        {
            b.Oval(4, 18, 17, 17, "#9A6A3E").Oval(2, 18, 16, 16, "#F7F2FF").Oval(376, 18, 17, 17, "#9A6A3E").Oval(378, 18, 16, 16, "#F7F2FF");
            for (var i = 0; i < 16; i++) b.Box(32 + (i * 20), 15, 12, 6, 3, "#D0AE78");
        }),
        new("Ui_Postmark", 190, 190, static b => b
            .Line("M9 95 a86 86 0 1 0 172 0 a86 86 0 1 0 -172 0", "#FFF3DCD8", 6).Line("M37 95 a58 58 0 1 0 116 0 a58 58 0 1 0 -116 0", "#FFF3DCD8", 4)
            .Text("烛湾", 95, 90, 38, "#FFF3DCD8").Text("雪灯节", 95, 122, 26, "#FFF3DCD8")),
        CardBack("Ui_CardBack", "谜"), CardBack("Ui_GiftBack", "赏"),
        new("Ui_Confetti", 700, 700, PaintConfetti),
    ];

    public static readonly Painting[] Wood =
    [
        // A wooden name tag on a red string, as the teahouse hangs them out for tonight's cast.
        Tag("Ui_Tag", "#F8D49A", "#E0A25E", "#8A4B2C"), Tag("Ui_TagOn", "#FFF3B0", "#FFC23D", "#B8560E"), Tag("Ui_TagOff", "#D8D4E4", "#A9A3BE", "#5E587A"),
        Door("Ui_Door", "#C9A0FF", "#8A62E0", "#5B2FC0", "#FFE9B8", "#FFC490"), Door("Ui_DoorOn", "#FFE25A", "#FFA31A", "#8E4A10", "#FFFFFF", "#FFE9B8"),
        Door("Ui_DoorOff", "#D8D4E4", "#A9A3BE", "#7E789A", "#8E88A8", "#6E6888"),
        // One printer's letter, and the place where one is missing.
        new("Ui_Type", 96, 112, static b => b
            .Box(3, 4, 90, 104, 14, "#6E3420").Box(8, 8, 80, 84, 11, "#FFE9C0", "#F0BE80").Box(8, 94, 80, 10, 5, "#B8703E").Box(16, 12, 64, 6, 3, "#FFFFFF90")),
        new("Ui_TypeOff", 96, 112, static b => b.Box(4, 5, 88, 102, 13, "#D89A66")
            .Box(7, 8, 82, 96, 11, "#6A3A28", "#8E5638").Box(7, 8, 82, 10, 5, "#3A1C1490")),
        Seal("Ui_Seal", "#D8263E", static b => b.Box(13, 13, 70, 70, 12, "#FFF6EC")
            .Box(18, 18, 60, 60, 9, "#E8364F", "#C81E38").Text("印", 48, 68, 50, "#FFF6EC")),
        Seal("Ui_SealOff", "#CFC0EC", static b => b.Box(11, 11, 74, 74, 14, "#F6F1FF")),
        Seal("Ui_SealNext", "#1FA34A", static b => b.Box(12, 12, 72, 72, 13, "#EAFBE4").Line("M48 30 V66 M30 48 H66", "#1FA34A", 11)),
        new("Ui_Hook", 60, 80, static b => b.Line("M30 6 V26 a13 13 0 1 0 13 13", "#5A2E1E", 13).Line("M30 6 V26 a13 13 0 1 0 13 13", "#FFD27A", 7)),
        new("Ui_TeaTray", 1100, 330, static b => b
            .Box(30, 64, 1040, 250, 70, "#1C0F3850")
            .Fill(
                "M0 130 a60 60 0 0 1 60 -60 h40 v120 h-40 a60 60 0 0 1 -60 -60 Z M1100 130 a60 60 0 0 0 -60 -60 h-40 v120 h40 a60 60 0 0 0 60 -60 Z",
                "#8E3A1E")
            .Oval(52, 130, 22, 30, "#3B246390").Oval(1048, 130, 22, 30, "#3B246390")
            .Box(30, 20, 1040, 280, 70, "#6E2A10").Box(36, 24, 1028, 262, 64, "#E8A060", "#B8642E")
            .Box(62, 48, 976, 214, 46, "#8E3A1E").Box(66, 56, 968, 206, 42, "#C8743C", "#D98A4A")
            .Line("M110 110 H620 M700 96 H980 M150 170 H420 M520 180 H960 M110 226 H760", "#FFFFFF18", 7)),
        new("Ui_RiddleBoard", 1200, 700, static b => b
            .Line("M300 0 V60 M900 0 V60", "#7A2A12", 12).Box(12, 46, 1176, 644, 64, "#1C0F3850")
            .Box(0, 34, 1200, 650, 64, "#6E2A10").Box(8, 40, 1184, 628, 58, "#E8503E", "#B81E34")
            .Box(36, 66, 1128, 576, 40, "#8E1420").Box(40, 72, 1120, 570, 38, "#FFFDF2", "#FFEFCB")
            .Oval(300, 56, 24, 24, "#FFD25E", "#E0861E").Oval(900, 56, 24, 24, "#FFD25E", "#E0861E")),
    ];

    public static readonly Painting[] Cloth =
    [
        new("Ui_Awning", 992, 96, PaintAwning),
        // The band behind a hero who fires his skill.
        new("Ui_SkillBand", 1280, 720, static b => b
            .Fill("M0 250 L1280 110 V520 L0 640 Z", "#FFE25A").Fill("M0 262 L1280 122 V508 L0 628 Z", "#2A1A5E", "#7A3FE0")
            .Inside("M0 262 L1280 122 V508 L0 628 Z", () => b.Rays(330, 400, 1100, 26, "#FFFFFF48").Glow(330, 390, 420, "#8FE8B880", 0.1f))),
        new("Ui_StageCurtain", 1280, 720, PaintCurtain),
    ];

    private static Painting Ribbon(string name, string top, string low) => new(name, 64, 120, b => b
        .Fill("M14 0 H50 V112 L32 94 L14 112 Z", "#3B246330").Fill("M14 0 H50 V106 L32 88 L14 106 Z", top, low).Fill("M14 0 H22 V106 L14 106 Z", "#FFFFFF60"));

    private static Painting CardBack(string name, string sign) => new(name, 204, 348, b => b
        .Box(0, 0, 204, 348, 36, "#FFFFFF").Box(6, 6, 192, 336, 30, "#2E1570").Box(10, 10, 184, 328, 27, "#A468F4", "#5B2FC0")
        .Inside(CardInside, () => b.Rays(102, 174, 230, 12, "#FFFFFF50"))
        .Line("M40 26 H164 a14 14 0 0 1 14 14 V308 a14 14 0 0 1 -14 14 H40 a14 14 0 0 1 -14 -14 V40 a14 14 0 0 1 14 -14 Z", "#FFD25E", 5)
        .Oval(102, 174, 62, 62, "#FFD25E").Oval(102, 174, 54, 54, "#E0303E", "#A0142E").Text(sign, 102, 202, 78, "#FFE9A8"));

    private static Painting Tag(string name, string top, string low, string edge) => new(name, 200, 240, b => b
        .Line("M100 4 L66 46 M100 4 L134 46", "#C8323C", 6).Box(6, 36, 188, 200, 26, edge).Box(12, 42, 176, 184, 21, top, low)
        .Line("M26 84 q60 -10 148 4 M26 132 q70 12 148 -4 M26 190 q80 -12 148 2", "#FFFFFF38", 5)
        .Oval(66, 56, 7, 7, edge).Oval(134, 56, 7, 7, edge).Box(22, 46, 156, 7, 3, "#FFFFFF70"))
    {
        Border = new(40, 60, 40, 70),
    };

    /// <summary>The arched door of a kennel; who looks out lies over it.</summary>
    private static Painting Door(string name, string top, string low, string edge, string lit, string dim) => new(name, 160, 190, b => b
        .Fill("M6 184 V82 a74 74 0 0 1 148 0 V184 Z", edge).Fill("M12 176 V82 a68 68 0 0 1 136 0 V176 Z", top, low)
        .Fill("M26 176 V84 a54 54 0 0 1 108 0 V176 Z", lit, dim)
        .Line("M24 66 a58 58 0 0 1 40 -38", "#FFFFFF90", 6).Box(2, 172, 156, 14, 7, edge).Box(5, 173, 150, 8, 4, top));

    private static Painting Seal(string name, string edge, Action<Brush> inside) => new(name, 96, 96, b => inside(b.Box(5, 5, 86, 86, 18, edge)));

    /// <summary>Red and cream stripes with round ends.</summary>
    private static void PaintAwning(Brush brush)
    {
        for (var i = 0; i < 16; i++)
        {
            var x = i * 62;
            var (top, low) = i % 2 == 0 ? ("#FF6A6A", "#E0344E") : ("#FFFFFF", "#FFEFD8");
            brush.Fill($"M{x} 4 H{x + 62} V66 a31 26 0 0 1 -62 0 Z", "#3B246330").Fill($"M{x} 0 H{x + 62} V58 a31 26 0 0 1 -62 0 Z", top, low);
        }

        brush.Box(0, 0, 992, 14, 0, "#5A1440", "#8E1F44").Box(0, 14, 992, 12, 0, "#3B246338", "#3B246300");
    }

    private static void PaintConfetti(Brush brush)
    {
        brush.Rays(350, 350, 350, 16, "#FFE6A0C0").Glow(350, 350, 260, "#FFD76A90");
        var random = new Random(3);
        string[] colours = ["#FF6A9A", "#FFE45C", "#7FE0FF", "#A8F05A", "#C9A0FF"];
        for (var i = 0; i < 80; i++)
        {
            var (angle, far) = (random.NextSingle() * MathF.Tau, 190 + (random.NextSingle() * 150));
            brush.At(
                350 + (MathF.Cos(angle) * far), 350 + (MathF.Sin(angle) * far),
                () => brush.Box(-7, -4, 14, 8, 2, colours[i % colours.Length]), turn: random.Next(180));
        }
    }

    /// <summary>Gathered at both sides; the middle half stays free for who steps out.</summary>
    private static void PaintCurtain(Brush brush)
    {
        foreach (var (x, side) in new[] { (0, 1), (1280, -1) })
            brush.At(x, 0, () =>
            {
                for (var i = 0; i < 6; i++)
                    brush.Fill(
                        $"M{i * 46} 0 H{(i * 46) + 50} C{(i * 40) + 44} 260 {(i * 24) + 30} 420 {(i * 14) + 26} 470 "
                            + $"C{(i * 22) + 30} 560 {(i * 30) + 36} 660 {(i * 32) + 40} 720 "
                        + $"H{i * 32} C{i * 30} 640 {i * 20} 560 {i * 12} 470 C{i * 24} 420 {i * 42} 260 {i * 46} 0 Z",
                        i % 2 == 0 ? "#E0303E" : "#B01A34",
                        i % 2 == 0 ? "#A0142E" : "#7E0F28");
                brush.Line("M0 470 C40 486 70 480 92 470", "#FFD25E", 16);
            }, side);
        for (var i = 0; i < 11; i++)
            brush.At(i * 118, 0, () => brush
                .Fill("M-10 0 H112 C100 62 70 84 51 84 C32 84 0 62 -10 0 Z", i % 2 == 0 ? "#C8203A" : "#E0303E", "#8E1430")
                .Line("M-8 6 C0 62 32 84 51 84 C70 84 100 62 110 6", "#FFD25E", 6));
    }
}
