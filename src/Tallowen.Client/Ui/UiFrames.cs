using Tallowen.Engine.Art;

namespace Tallowen.Client.Ui;

/// <summary>Paper, wood and cloth that stretch to any size.</summary>
public static class UiFrames
{
    private const string Speech =
        "M40 8 H360 a32 32 0 0 1 32 32 V84 a32 32 0 0 1 -32 32 H150 L104 146 L110 116 H40 a32 32 0 0 1 -32 -32 V40 a32 32 0 0 1 32 -32 Z";
    private const string SpeechInside =
        "M40 13 H360 a27 27 0 0 1 27 27 V84 a27 27 0 0 1 -27 27 H146 L112 134 L117 111 H40 a27 27 0 0 1 -27 -27 V40 a27 27 0 0 1 27 -27 Z";

    public static readonly Painting[] All =
    [
        new("Ui_Bubble", 400, 150, static brush => brush.Fill(Speech, "#3B2463").Fill(SpeechInside, "#FFFFFF", "#F3ECFF")) { Border = new(160, 40, 40, 40) },
        new("Ui_BubbleRight", 400, 150, static brush => brush
            .Fill("M40 8 H360 a32 32 0 0 1 32 32 V84 a32 32 0 0 1 -32 32 H290 L296 146 L250 116 H40 a32 32 0 0 1 -32 -32 V40 a32 32 0 0 1 32 -32 Z", "#3B2463")
            .Fill(
                "M40 13 H360 a27 27 0 0 1 27 27 V84 a27 27 0 0 1 -27 27 H283 L288 134 L254 111 H40 a27 27 0 0 1 -27 -27 V40 a27 27 0 0 1 27 -27 Z",
                "#FFFFFF", "#F3ECFF"))
            { Border = new(40, 40, 160, 40) },
        new("Ui_StampFrame", 120, 120, static brush => brush.Line(
            "M26 10 H94 a16 16 0 0 1 16 16 V94 a16 16 0 0 1 -16 16 H26 a16 16 0 0 1 -16 -16 V26 a16 16 0 0 1 16 -16 Z", "#E0283E", 9))
        {
            Border = new(34, 34, 34, 34),
        },
        new("Ui_StampRing", 160, 160, static brush => brush.Line("M80 12 a68 68 0 1 1 -0.1 0 Z", "#E0283E", 10)
            .Line("M80 26 a54 54 0 1 1 -0.1 0 Z", "#E0283E", 3)),
        new("Ui_Ribbon", 120, 44, static brush => brush.Fill("M2 4 H118 L108 22 L118 40 H2 Z", "#5E1440")
            .Fill("M5 7 H111 L102 22 L111 37 H5 Z", "#FF8AB4", "#F03A78")) { Border = new(12, 0, 20, 0) },
        new("Ui_Slip", 240, 120, PaintSlip) { Border = new(30, 30, 30, 30) },
        new("Ui_Tray", 400, 240, static brush => brush
            .Box(2, 2, 396, 236, 26, "#5A2E1E").Box(8, 6, 384, 222, 22, "#F0B888", "#C07A48").Box(24, 22, 352, 194, 14, "#7A4630", "#A4643E")
                .Box(24, 22, 352, 12, 6, "#4A2418A0")) { Border = new(50, 50, 50, 50) },
        new("Ui_Slot", 192, 192, static brush => brush
            .Box(2, 2, 188, 188, 20, "#FFD9A0").Box(6, 6, 180, 178, 17, "#6A3A28", "#8E5638")
            .Box(6, 6, 180, 14, 8, "#3A1C1490")) { Border = new(40, 40, 40, 40) },
        new("Ui_Rail", 300, 34, static brush => brush
            .Box(2, 10, 296, 20, 10, "#2E157080").Box(2, 4, 296, 20, 10, "#5A2E1E").Box(5, 6, 290, 14, 7, "#F0B070", "#B86A3A")
                .Box(12, 8, 276, 4, 2, "#FFE9C890")) { Border = new(20, 0, 20, 0) },
        new("Ui_Shelf", 300, 44, static brush => brush
            .Box(0, 14, 300, 28, 8, "#2E157050").Box(0, 0, 300, 30, 8, "#5A2E1E").Box(4, 3, 292, 13, 5, "#FFD9A0", "#E8A86A")
                .Box(4, 17, 292, 10, 4, "#B86A3A")) { Border = new(14, 0, 14, 0) },
        new("Ui_Dashes", 16, 320, static brush =>
        {
            for (var i = 0; i < 16; i++) brush.Box(5, (i * 20) + 4, 6, 12, 3, "#C0A878");
        }),
        Fade("Ui_FadeDown", 0), Fade("Ui_FadeUp", 180), Fade("Ui_FadeLeft", 90), Fade("Ui_FadeRight", -90),
        new("Ui_Tip", 64, 40, static brush => brush.Fill("M4 36 L32 4 L60 36 Z", "#4A2E86").Fill("M11 40 L32 13 L53 40 Z", "#FFFFFF")),
    ];

    /// <summary>From nothing to white, towards one side, which is wholly white.</summary>
    private static Painting Fade(string name, float degrees) => new(name, 64, 64, brush =>
    {
        brush.Canvas.RotateDegrees(degrees, 32, 32);
        brush.Box(0, 0, 64, 58, 0, "#FFFFFF00", "#FFFFFF").Box(0, 58, 64, 6, 0, "#FFFFFF");
    });

    /// <summary>Printed paper, torn off below.</summary>
    private static void PaintSlip(Brush brush)
    {
        var path = "M8 8 H232 V108";
        for (var x = 232; x > 8; x -= 14) path += $" L{x - 7} {(x / 14 % 2 == 0 ? 114 : 104)}";
        path += " L8 108 Z";
        brush.At(0, 5, () => brush.Line(path, "#2A165050", 8)).Line(path, "#C89A5A", 5).Fill(path, "#FFF6DE", "#F7E4BC")
            .Line("M20 21 H220 M20 94 H220", "#C89A5A80", 2.5f);
    }
}
