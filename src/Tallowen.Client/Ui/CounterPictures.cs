using Tallowen.Engine.Art;

namespace Tallowen.Client.Ui;

/// <summary>Round plates, rings and signs for counters over a picture.</summary>
public static class CounterPictures
{
    private const string Lamp = "M64 22 C104 22 118 44 118 66 C118 90 100 108 64 108 C28 108 10 90 10 66 C10 44 24 22 64 22 Z";
    private const string ArrowUp = "M100 22 L172 96 H130 V174 H70 V96 H28 Z";
    private const string Sheet = "M-42 -54 H28 L46 -36 V54 H-42 Z";
    private const string HandShape = "M70 168 C40 150 26 122 22 100 C20 88 34 82 42 92 L56 110 V34 C56 16 82 16 82 34 V80 C86 70 104 70 106 84 "
        + "C112 74 128 76 130 90 C136 82 152 86 152 100 V132 C152 154 140 168 128 176 Z";

    public static readonly Painting[] All =
    [
        new("Ui_Ring", 256, 256, static b => b.Line("M128 14 A114 114 0 1 1 127.9 14 Z", "#FFFFFF", 20)),
        new("Ui_Disc", 256, 256, static b => b.Oval(128, 128, 126, 126, "#FFFFFF30").Oval(128, 128, 122, 122, "#3B2463D0", "#20123CD0")),
        Plate("Ui_PlateViolet", "#2E1570", "#5B2FC0", "#C9A0FF", "#8A55EE"),
        Plate("Ui_PlateGold", "#6E2A10", "#D9660B", "#FFE25A", "#FFA31A"),
        Plate("Ui_PlateBlue", "#142E78", "#1B5CC4", "#7FE0FF", "#2F8CF0"),

        // Darkens a plate that isn't ready.
        new("Ui_PlateShade", 256, 256, static b => b.Oval(128, 128, 114, 114, "#FFFFFF")),
        new("Ui_Rays", 512, 512, static b => b.Glow(256, 256, 250, "#FFC24AB0", 0.12f).Rays(256, 256, 256, 14, "#FFD25ED0")),
        new("Ui_Shine", 512, 512, static b => b.Glow(256, 256, 250, "#FFF3B0A0", 0.1f).Rays(256, 256, 250, 12, "#FFF8D0B0")),
        new("Ui_Glow", 192, 192, static b => b.Glow(96, 96, 96, "#FFFFFF", 0.35f).Rays(96, 96, 94, 9, "#FFE27A")),
        Letter("Ui_Power", "力", "#FF8A5A", "#D8263E"), Letter("Ui_Attack", "打", "#FFC85A", "#E0701E"), Letter("Ui_Speed", "快", "#8FE87A", "#1F9A4E"),
        new("Ui_LampOn", 128, 144, static b => b
            .Glow(64, 66, 62, "#FFB84E90").Line("M64 2 V22", "#7A2A12", 6).Box(42, 14, 44, 12, 5, "#FFD25E", "#C8701E").Fill(Lamp, "#FFB05A", "#F0402E")
            .Line("M64 24 V106 M38 28 C24 50 24 80 38 102 M90 28 C104 50 104 80 90 102", "#FFE08A90", 4).Oval(46, 50, 12, 16, "#FFF6C8A0")
            .Box(42, 102, 44, 12, 5, "#FFD25E", "#C8701E").Line("M54 116 V134 M64 116 V140 M74 116 V134", "#FFB82E", 5)),
        new("Ui_LampOff", 128, 144, static b => b
            .Line("M64 2 V22", "#3B2463", 6).Box(42, 14, 44, 12, 5, "#7A6A9A").Fill(Lamp, "#5A4888D0", "#3B2463D0")
            .Line("M64 24 V106 M38 28 C24 50 24 80 38 102 M90 28 C104 50 104 80 90 102", "#FFFFFF28", 4)
            .Box(42, 102, 44, 12, 5, "#7A6A9A").Line("M54 116 V134 M64 116 V140 M74 116 V134", "#7A6A9A", 5)),
        new("Ui_LastPage", 144, 144, static b => b.At(72, 74, () => b
            .Line(Sheet, "#FFFFFF", 14).Line(Sheet, "#6E2A10", 5).Fill(Sheet, "#FFFDF0", "#FFE9B8").Fill("M28 -54 V-36 H46 Z", "#E8B868")
                .Text("终", 1, 34, 74, "#D8324A"), turn: 8)),
        new("Ui_ArrowUp", 200, 200, static b => b.Line(ArrowUp, "#FFFFFF", 10).Fill(ArrowUp, "#FFFFFF")),
        new("Ui_Chevron", 200, 130, static b => b.Line("M28 98 L100 32 L172 98", "#7A2A12", 44).Line("M28 98 L100 32 L172 98", "#FFE25A", 28)),
        new("Ui_Hand", 180, 190, static b => b.Line(HandShape, "#3B2463", 16).Line(HandShape, "#FFFFFF", 6).Fill(HandShape, "#FFFFFF", "#F3E4D0")
            .Box(62, 160, 76, 24, 8, "#57B98A", "#2F7A5A")),
    ];

    private static Painting Plate(string name, string edge, string lip, string top, string low) => new(name, 256, 256, b => b
        .Oval(128, 134, 122, 120, "#1C0F3860").Oval(128, 128, 122, 120, edge).Oval(128, 126, 114, 112, lip).Oval(128, 119, 113, 107, top, low)
            .Oval(128, 70, 78, 42, "#FFFFFF60", "#FFFFFF08"));

    /// <summary>Marks a figure of a thing: fighting power, attack, speed.</summary>
    private static Painting Letter(string name, string letter, string top, string low) => new(name, 128, 128, b => b
        .Oval(64, 64, 60, 60, "#FFFFFF").Oval(64, 64, 53, 53, low).Oval(64, 62, 49, 47, top, low).Text(letter, 64, 90, 70, "#FFFFFF", 4, "#5E1A2A"));
}
