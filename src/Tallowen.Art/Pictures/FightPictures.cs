using Tallowen.Engine.Art;

namespace Tallowen.Art.Pictures;

/// <summary>
/// What is shown over and under those who fight. Red with a white edge hurts the runner and nothing else in a run is red;
/// mint is his own; gold is his to take.
/// </summary>
public static class FightPictures
{
    public const string Danger = "#FF2E4C", Yours = "#3FF0C8", YoursLight = "#7CFFE0", Take = "#FFD45E";

    /// <summary>Beside the head of who winds up for a blow.</summary>
    public static readonly Painting Alert = new("Fight_Alert", 160, 160, static b => b
        .Fill("M80 2 L98 34 L134 16 L126 54 L158 70 L128 92 L142 128 L104 122 L88 156 L66 124 L28 138 L34 98 L2 82 L34 60 L22 22 L60 36 Z", "#5A0F2C")
        .Fill(
            "M80 14 L95 44 L124 30 L118 58 L145 72 L119 88 L130 116 L100 111 L87 140 L70 113 L39 125 L44 95 L16 81 L44 64 L34 34 L64 46 Z",
            "#FF5A4E", "#E8143C")
        .Text("!", 78, 116, 104, "#FFFFFF", 5, "#8E0F2C"));

    /// <summary>On the lane where something comes; the arrows point at the runner. The number is that of the arrows.</summary>
    public static readonly Painting Lane2 = LaneOf(2), Lane3 = LaneOf(3), Lane5 = LaneOf(5), Lane6 = LaneOf(6), Lane9 = LaneOf(9);

    /// <summary>Where the runner jumps onto something: arrows lead him to the board from which he takes off.</summary>
    public static readonly Painting TakeOff = new("Fight_TakeOff", 256, 480, static b =>
    {
        b.Box(4, 0, 248, 480, 20, "#16B894D8", "#16B89450");
        for (var i = 0; i < 3; i++)
        {
            var y = 112 + (i * 122);
            b.Fill($"M34 {y + 66} L128 {y} L222 {y + 66} L222 {y + 118} L128 {y + 52} L34 {y + 118} Z", $"#FFFFFF{250 - (60 * i):X2}");
        }

        b.Line("M9 90 L9 464", "#FFFFFF", 13).Line("M247 90 L247 464", "#FFFFFF", 13)
            .Box(0, 0, 256, 88, 18, "#FFFFFF").Box(14, 14, 228, 60, 10, YoursLight, Yours);
    });

    /// <summary>Where something lands: it is settled.</summary>
    public static readonly Painting Spot = new("Fight_Spot", 256, 256, static b => b
        .Oval(128, 128, 122, 122, "#FF2E4C80").Line("M128 12 A116 116 0 1 1 127.9 12 Z", "#FFFFFF", 10).Line("M128 24 A104 104 0 1 1 127.9 24 Z", Danger, 16));

    /// <summary>Grows inside the spot until it lands.</summary>
    public static readonly Painting SpotCore = new("Fight_SpotCore", 256, 256, static b => b
        .Oval(128, 128, 118, 118, "#FF2E4CE0").Line("M128 16 A112 112 0 1 1 127.9 16 Z", "#FFFFFF", 14));

    /// <summary>The place may still change: a broken ring.</summary>
    public static readonly Painting Seek = new("Fight_Seek", 256, 256, static b =>
    {
        b.Oval(128, 128, 112, 112, "#FF2E4C40");
        for (var i = 0; i < 8; i++)
            b.At(
                128, 128, () => b.Line("M-34 -106 A112 112 0 0 1 34 -106", "#FFFFFF", 26).Line("M-32 -106 A112 112 0 0 1 32 -106", Danger, 16),
                turn: (i * 45) + 8, scaleX: 0.82f, scaleY: 1);
    });

    /// <summary>Brackets around the one whom the runner shoots at.</summary>
    public static readonly Painting Aim = new("Fight_Aim", 256, 256, static b =>
    {
        for (var i = 0; i < 4; i++)
            b.At(128, 128, () => b.Line("M-104 -58 L-104 -82 Q-104 -104 -82 -104 L-58 -104", "#0E5A5A", 30)
                .Line("M-104 -58 L-104 -82 Q-104 -104 -82 -104 L-58 -104", YoursLight, 18), turn: i * 90);
    });

    /// <summary>The way of a blow.</summary>
    public static readonly Painting Slash = new("Fight_Slash", 256, 256, static b => b
        .Fill("M16 176 C40 60 150 10 244 58 C170 50 96 88 70 196 C60 216 18 212 16 176 Z", Danger)
        .Fill("M34 170 C56 74 150 26 226 58 C160 56 96 92 72 180 C62 198 34 196 34 170 Z", "#FFFFFF"));

    /// <summary>Goes round who rolls.</summary>
    public static readonly Painting Whirl = new("Fight_Whirl", 256, 256, static b =>
    {
        for (var i = 0; i < 3; i++)
            b.At(128, 128, () => b.Fill("M0 -122 C74 -120 122 -68 122 0 C104 -58 62 -94 0 -98 Z", Danger)
                .Fill("M8 -114 C66 -110 110 -62 114 -8 C100 -62 58 -98 8 -104 Z", "#FFFFFF"), turn: i * 120);
    });

    /// <summary>The air that a fast runner pushes before him.</summary>
    public static readonly Painting Bow = new("Fight_Bow", 256, 256, static b => b
        .Fill("M18 240 C10 60 70 14 128 14 C186 14 246 60 238 240 C226 110 184 44 128 44 C72 44 30 110 18 240 Z", "#FFFFFF", "#FFFFFF20"));

    /// <summary>For bars over heads.</summary>
    public static readonly Painting Plate = new("Fight_Plate", 200, 40, static b => b.Box(0, 0, 200, 40, 16, "#FFFFFF"));

    public static readonly Painting Dizzy = new(
        "Fight_Zzz", 128, 128, static b => b.Text("Z", 44, 110, 84, "#FFFFFF", 8, "#3B2463").Text("z", 94, 60, 56, "#FFFFFF", 7, "#3B2463"));

    /// <summary>Written into the air, as in a picture book: a whistle, and a shot that bounces off wood.</summary>
    public static readonly Painting Toot = Shout("Fight_Toot", "嘟!"), Clang = Shout("Fight_Clang", "当!");

    /// <summary>Over the head of the rival: "from next door".</summary>
    public static readonly Painting NextDoor = new("Fight_NextDoor", 360, 140, static b => b.Text("隔壁馆", 180, 104, 96, "#FFFFFF", 16, "#5A2E8A"));

    /// <summary>On the extra who has his first day: "new".</summary>
    public static readonly Painting FirstDay = new("Fight_FirstDay", 160, 160, static b => b
        .Oval(80, 80, 76, 76, "#FFFFFF").Oval(80, 80, 66, 66, "#3FA86A").Text("新", 80, 114, 96, "#FFFFFF", 6, "#1E5A3A"));

    /// <summary>A thin shell around the runner.</summary>
    public static readonly Painting Bubble = new("Fight_Bubble", 256, 256, static b => b
        .Glow(128, 128, 122, "#9FF0FF30", 0.7f).Line("M128 10 A118 118 0 1 1 127.9 10 Z", "#EFFFFFD0", 7).Line("M40 96 A92 92 0 0 1 98 40", "#FFFFFFE0", 14));

    private static Painting Shout(string name, string sound) => new(name, 240, 160, b => b.Text(sound, 120, 120, 112, "#FFFFFF", 16, "#3B2463"));

    private static Painting LaneOf(int arrows) => new($"Fight_Lane{arrows}", 256, 180 * arrows, b =>
    {
        var tall = 180 * arrows;
        b.Box(4, 0, 248, tall, 20, "#E8143C90", "#E8143CD8");
        for (var i = 0; i < arrows; i++)
        {
            var y = 30 + (i * 180);
            b.Fill($"M34 {y} L128 {y + 66} L222 {y} L222 {y + 52} L128 {y + 120} L34 {y + 52} Z", $"#FFFFFF{130 + (120 * (i + 1) / arrows):X2}");
        }

        b.Line($"M9 16 L9 {tall - 16}", "#FFFFFF", 13).Line($"M247 16 L247 {tall - 16}", "#FFFFFF", 13);
    });
}
