using Tallowen.Engine.Art;

namespace Tallowen.Art.Pictures;

/// <summary>Everything painted on things: boards, planks, cloths, warning stripes.</summary>
public static class Signs
{
    public static readonly Sheet Sheet = new(2048, 1536);

    public static readonly Cell Crate = Sheet.Paint(256, 256, b => Planks(b, "#F7B765", "#E0924A", "#FFD08A", "#EFA352"));

    public static readonly Cell Bomb = Sheet.Paint(256, 256, b =>
    {
        Planks(b, "#E8604E", "#C23A3A", "#FF8A6A", "#DE5145");
        b.Oval(128, 128, 74, 74, "#3A1F3E").Oval(128, 128, 62, 62, "#FFE9B8").Text("响", 128, 168, 108, "#C22A32");
    });

    public static readonly Cell Stripes = Sheet.Paint(320, 64, b => Slanted(b, "#FFFFFF", "#FF6A3C", 64));

    public static readonly Cell Caution = Sheet.Paint(320, 100, b => Slanted(b, "#FFD23F", "#3A3358", 100));

    /// <summary>"Lunch break", the last order the army got; the stripes below say: duck.</summary>
    public static readonly Cell Lunch = Sheet.Paint(320, 150, b => b
        .Text("午 休 中", 160, 88, 84, "#FFE9C0").At(0, 108, () => Slanted(b, "#FFD23F", "#3A3358", 42)));

    public static readonly Cell Tea = Sheet.Paint(160, 160, b => b.Oval(80, 80, 74, 74, "#FFF6DC").Text("茶", 80, 124, 118, "#C8323C"));

    public static readonly Cell Fortune = Sheet.Paint(160, 160, b => b.Oval(80, 80, 76, 76, "#D8324A").Text("福", 80, 122, 112, "#FFE28A"));

    public static readonly Cell Money = Sheet.Paint(160, 220, b => b
        .Box(0, 0, 160, 74, 0, "#A81E30").Fill("M0 74 Q80 130 160 74 Z", "#A81E30").Oval(80, 96, 40, 40, "#FFC42E").Oval(80, 96, 32, 32, "#FFE98A")
        .Text("倍", 80, 119, 60, "#B8560E"));

    public static readonly Cell Riddle = Sheet.Paint(160, 220, b => b
        .Box(10, 10, 140, 200, 16, "#FFF3D2", "#F5DDA8").Line("M28 10 V210 M132 10 V210", "#D98446", 5).Text("谜", 80, 130, 96, "#8E2B3C")
        .Text("?", 80, 196, 64, "#C8323C"));

    public static readonly Cell Script = Sheet.Paint(200, 200, b =>
    {
        for (var i = 0; i < 8; i++) b.Line($"M24 {30 + (i * 20)} h{(i % 3 == 2 ? 90 : 146)}", "#7A6A9A", 6);
        b.Line("M60 60 L150 120 M60 120 L150 60", "#E8364F", 9);
    });

    public static readonly Cell Caption = Sheet.Paint(256, 160, b => b.Text("妙!", 124, 122, 136, "#FFE45C", 10, "#7A2A12"));

    public static readonly Cell Flowers = Sheet.Paint(256, 192, b =>
    {
        for (var i = 0; i < 15; i++)
            b.At(28 + (i % 5 * 50), 30 + (i / 5 * 66) + (i % 2 * 10), () =>
            {
                for (var k = 0; k < 5; k++) b.At(0, 0, () => b.Oval(0, -11, 8, 10, "#FFFFFF"), turn: k * 72);
                b.Oval(0, 0, 6, 6, "#FFD23F");
            });
    });

    public static readonly Cell Checks = Sheet.Paint(256, 192, b =>
    {
        for (var i = 0; i < 8; i++) b.Box(i * 32, 0, 14, 192, 0, "#FFFFFF90").Box(0, i * 32, 256, 14, 0, "#FFFFFF90");
    });

    public static readonly Cell Awning = Sheet.Paint(256, 64, b =>
    {
        for (var i = 0; i < 8; i++) b.Box((i * 32) + 16, 0, 16, 64, 0, "#FFFFFF");
    });

    public static readonly Cell Arrows = Sheet.Paint(256, 256, b =>
    {
        for (var i = 0; i < 3; i++) b.At(128, 214 - (i * 74), () => b.Fill("M-84 26 L0 -44 L84 26 V58 L0 -12 L-84 58 Z", i == 2 ? "#FFFFFF" : "#FFF3A8"));
    });

    public static readonly Cell Bark = Sheet.Paint(256, 256, b =>
    {
        var random = new Random(3);
        for (var i = 0; i < 90; i++)
            b.Line(
                $"M{random.Next(256)} {random.Next(-20, 240)} q{random.Next(-6, 7)} 16 0 {18 + random.Next(40)}",
                i % 3 == 0 ? "#FFE0B038" : "#3A1C2E38", 4 + random.Next(5));
    });

    public static readonly Cell Rings = Sheet.Paint(128, 128, b =>
    {
        b.Oval(64, 64, 62, 62, "#F0C88C");
        for (var r = 50; r > 5; r -= 11) b.Line($"M{64 - r} 64 a{r} {r} 0 1 0 {2 * r} 0 a{r} {r} 0 1 0 {-2 * r} 0", "#C98C50", 4);
    });

    public static readonly Cell Cracks = Sheet.Paint(256, 256, b => b
        .Line("M40 0 L70 60 L52 110 L96 150 L80 256 M70 60 L130 74 L168 40 M96 150 L170 168 L256 140 M170 168 L190 256", "#5A2E4650", 7)
        .Line("M46 0 L76 58 L58 108 M136 72 L172 36 M176 164 L256 134", "#FFF0D040", 4));

    public static readonly Cell Landscape = Sheet.Paint(384, 192, b =>
    {
        b.Glow(290, 60, 60, "#FFB45EA0", 0.4f).Fill("M0 192 V120 Q40 60 86 112 Q130 40 186 118 Q230 84 280 130 Q330 96 384 140 V192 Z", "#3F8E6A")
            .Fill("M0 192 V150 Q70 110 140 160 Q230 120 384 170 V192 Z", "#2A6A56");
        for (var i = 0; i < 4; i++) b.Line($"M{60 + (i * 34)} {46 + (i % 2 * 12)} q8 -10 14 0 q8 -10 14 0", "#4A3A6E", 4);
    });

    /// <summary>Over the goal, and over the way to the next place.</summary>
    public static readonly Cell Finish = Sheet.Paint(384, 128, b => b.Text("本 集 完", 192, 98, 98, "#FFE98A", 8, "#7A1A22"));
    public static readonly Cell NextAct = Sheet.Paint(384, 128, b => b.Text("下 一 幕", 192, 98, 98, "#FFF6DC", 8, "#3B2463"));

    public static readonly Cell Hanko = Sheet.Paint(96, 96, b => b.Box(4, 4, 88, 88, 10, "#D8263E").Text("啪", 48, 74, 70, "#FFF3DC"));

    public static readonly Cell Post = Sheet.Paint(160, 112, b => b
        .Box(0, 0, 160, 112, 6, "#FFF8E8").Line("M4 8 L80 62 L156 8", "#D8C4A0", 6).Box(118, 74, 30, 28, 3, "#E8506A")
        .Line("M16 78 h60 M16 92 h40", "#8A7AA8", 5));

    public static readonly Cell Target = Sheet.Paint(256, 256, b => b
        .Box(0, 0, 256, 256, 0, "#00000000").Oval(128, 128, 122, 122, "#E8263E").Oval(128, 128, 96, 96, "#FFE9B8").Oval(128, 128, 70, 70, "#E8263E")
        .Oval(128, 128, 42, 42, "#FFE9B8").Oval(128, 128, 18, 18, "#E8263E"));

    /// <summary>One sign in a square: on type, seals and books.</summary>
    public static readonly Cell Gold = Letter("金", "#8A5A0E");
    public static readonly Cell Wood = Letter("木", "#5A2E1E");
    public static readonly Cell Water = Letter("水", "#1F4A9A");
    public static readonly Cell Fire = Letter("火", "#8E1420");
    public static readonly Cell Soil = Letter("土", "#5A3A22");
    public static readonly Cell One = Letter("一", "#FFE9A8");
    public static readonly Cell Two = Letter("二", "#FFE9A8");
    public static readonly Cell Three = Letter("三", "#FFE9A8");
    public static readonly Cell Good = Letter("好", "#D8263E");
    public static readonly Cell Signed = Letter("到", "#FFF3DC");
    public static readonly Cell Surprise = Letter("?", "#FFE98A");
    public static readonly Cell Patrol = Letter("巡", "#FFF3DC");
    public static readonly Cell Rune = Letter("字", "#3B2463");

    public static readonly Cell NextScene = Sheet.Paint(420, 108, b => b.Text("下 一 场", 210, 82, 82, "#FFE9A8"));

    // Holes are seen from before them: the far wall with its edge in the light, then the dark, then only the lip that hides the near wall.

    public static readonly Cell Ice = Sheet.Paint(384, 192, b => Pit(b, "#9AA4DC", "#6F9FE0", "#123A80", "#061638", "#D4E0FF")
        .Line("M40 44 V70 M104 40 V78 M190 46 V72 M262 38 V80 M340 44 V68", "#A8D0FF90", 6)
        .Fill("M150 132 l30 -12 l34 10 l-8 16 l-40 4 Z M272 118 l20 -8 l18 8 l-12 10 Z", "#8FB4E8").Line("M60 142 q16 6 32 0 t32 0", "#3F74C0", 4));

    public static readonly Cell Marsh = Sheet.Paint(384, 192, b => Pit(b, "#D8A266", "#7E4E2C", "#2A2A1C", "#082224", "#F6D69A")
        .Line("M50 40 q4 20 -2 34 M130 44 q-6 16 2 30 M236 40 q6 18 0 36 M330 42 q-4 18 2 30", "#6E4A2C", 5)
        .Oval(96, 138, 24, 11, "#4E9A4A").Oval(236, 148, 28, 12, "#6FB85A").Oval(306, 124, 18, 8, "#4E9A4A").Line("M140 126 q16 5 32 0", "#3F8E7A", 4));

    public static readonly Cell Chasm = Sheet.Paint(384, 192, b => Pit(b, "#E8B67E", "#A04A2E", "#2E1028", "#0A0514", "#FFE4B4")
        .Line("M0 50 H384 M0 66 H384", "#8E3E2C90", 5).Line("M52 34 V84 M148 32 V90 M250 34 V82 M338 32 V88", "#5A2430", 5));

    public static readonly Cell Parasol = Sheet.Paint(160, 160, b =>
    {
        for (var i = 0; i < 8; i += 2) b.At(80, 80, () => b.Fill("M0 0 L-33 -78 L33 -78 Z", "#FFF3DC"), turn: i * 45);
    });

    private static Cell Letter(string text, string colour) => Sheet.Paint(120, 120, b => b.Text(text, 60, 97, 108, colour));

    private static void Planks(Brush b, string light, string low, string frame, string frameLow)
    {
        b.Box(0, 0, 256, 256, 0, low);
        for (var i = 0; i < 4; i++) b.Box(24 + (i * 53), 20, 49, 216, 5, light, low);
        b.Line("M44 212 L212 44", "#6E2D1EA0", 30).Line("M44 209 L212 41", frame, 22);
        foreach (var (x, y, w, h) in new[] { (0, 0, 256, 40), (0, 216, 256, 40), (0, 0, 40, 256), (216, 0, 40, 256) })
            b.Box(x, y + 5, w, h, 8, "#6E2D1E78").Box(x, y, w, h, 8, frame, frameLow);
        foreach (var (x, y) in new[] { (20, 20), (236, 20), (20, 236), (236, 236) }) b.Oval(x, y, 6, 6, "#8A4422");
    }

    private static void Slanted(Brush b, string one, string two, int high)
    {
        b.Box(0, 0, 320, high, 0, one);
        for (var x = -high; x < 320; x += 76) b.Fill($"M{x} {high} l{high} {-high} h38 l{-high} {high} Z", two);
    }

    private static Brush Pit(Brush b, string road, string wall, string foot, string depth, string lip) => b
        .Box(0, 0, 384, 192, 0, road)
        .Fill("M0 22 L34 12 L70 24 L130 14 L180 26 L250 12 L310 24 L384 14 V178 L330 170 L270 180 L200 170 L140 180 L80 170 L0 178 Z", depth)
        .Fill("M0 22 L34 12 L70 24 L130 14 L180 26 L250 12 L310 24 L384 14 V92 L320 102 L240 90 L160 104 L80 92 L0 102 Z", wall, foot)
        .Line("M0 22 L34 12 L70 24 L130 14 L180 26 L250 12 L310 24 L384 14", lip, 3)
        .Line("M0 180 L80 172 L140 182 L200 172 L270 182 L330 172 L384 180", lip, 4);
}
