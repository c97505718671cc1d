using Tallowen.Engine.Art;

namespace Tallowen.Client.Ui;

/// <summary>White signs for buttons, and small marks beside texts.</summary>
public static class UiSigns
{
    public static readonly Painting[] All =
    [
        Sign("Ui_Plus", "#0E4A3A", "M32 15 V49 M15 32 H49"),
        Sign("Ui_Back", "#142E78", "M38 14 L19 32 L38 50 M21 32 H51"),
        Sign("Ui_Close", "#5E1440", "M18 18 L46 46 M46 18 L18 46"),
        Sign("Ui_Next", "#142E78", "M24 14 L43 32 L24 50"),
        Sign("Ui_Previous", "#142E78", "M40 14 L21 32 L40 50"),
        Sign("Ui_Pause", "#142E78", "M23 17 V47 M41 17 V47"),
        Sign("Ui_Minus", "#0E4A3A", "M16 32 H48"),
        Sign("Ui_Up", "#0E4A3A", "M32 50 V16 M16 31 L32 14 L48 31"),
        Sign("Ui_Play", "#2E1570", "M23 14 L48 32 L23 50 Z M30 26 V38 M36 30 V34"),
        Sign("Ui_Turn", "#142E78", "M14 30 a18 10 0 1 0 12 -8 M26 12 L14 22 L26 33", 6),
        Sign("Ui_Copy", "#142E78", "M24 24 H48 V52 H24 Z M16 42 V12 H40", 6),
        Sign("Ui_Pencil", "#142E78", "M16 48 L20 36 L42 14 L50 22 L28 44 Z", 7),
        Sign("Ui_Question", "#2E1570", "M22 24 a10 10 0 1 1 16 8 q-6 4 -6 9 M32 50 V50.1"),
        Sign("Ui_Lock", "#3B2463", "M21 30 V23 a11 11 0 0 1 22 0 V30 M17 32 H47 V50 H17 Z M32 38 V43"),
        // From the present value to the next one.
        new(
            "Ui_ToNext", 64, 64,
            static brush => brush.Line("M10 32 H50 M34 16 L51 32 L34 48", "#FFFFFF", 20).Line("M10 32 H50 M34 16 L51 32 L34 48", "#1FA34A", 11)),
        new("Ui_Dice", 128, 128, static brush => brush
            .Box(16, 16, 96, 96, 24, "#2E1570").Box(26, 26, 76, 76, 16, "#FFFFFF").Oval(64, 64, 10, 10, "#E8364F")
            .Oval(46, 46, 10, 10, "#8A55EE").Oval(82, 82, 10, 10, "#8A55EE").Oval(82, 46, 10, 10, "#8A55EE").Oval(46, 82, 10, 10, "#8A55EE")),
        new("Ui_Speaker", 128, 128, static brush => brush
            .Line("M18 48 H42 L74 22 V106 L42 80 H18 Z M88 46 Q98 64 88 82 M100 32 Q120 64 100 96", "#142E78", 18)
            .Fill("M18 48 H42 L74 22 V106 L42 80 H18 Z", "#FFFFFF", "#E8DCFF").Line("M88 46 Q98 64 88 82 M100 32 Q120 64 100 96", "#FFFFFF", 9)),
        new("Ui_Gear", 128, 128, static brush =>
        {
            foreach (var (colour, grow) in new[] { ("#142E78", 7f), ("#FFFFFF", 0f) })
            {
                for (var i = 0; i < 8; i++) brush.At(64, 64, () => brush.Box(-9 - grow, -50 - grow, 18 + (2 * grow), 30, 6, colour), turn: i * 45);
                brush.Oval(64, 64, 37 + grow, 37 + grow, colour);
            }

            brush.Oval(64, 64, 15, 15, "#142E78");
        }),
        new("Ui_Clock", 96, 96, static brush => brush
            .Oval(48, 48, 42, 42, "#3B2463").Oval(48, 48, 35, 35, "#FFFFFF", "#E8DCFF").Line("M48 28 V50 L62 58", "#3B2463", 8)),
        new("Ui_Pip", 64, 64, static brush => brush.Fill("M32 4 L60 32 L32 60 L4 32 Z", "#7A2A12").Fill("M32 11 L53 32 L32 53 L11 32 Z", "#FFF08A", "#FFA51E")),
        new("Ui_PipOff", 64, 64, static brush => brush.Fill("M32 4 L60 32 L32 60 L4 32 Z", "#A99BC8").Fill("M32 11 L53 32 L32 53 L11 32 Z", "#E9DFFB")),
    ];

    private static Painting Sign(string name, string edge, string lines, float width = 10) => new(name, 128, 128, brush =>
        brush.At(0, 0, () => brush.Line(lines, edge, width + 8).Line(lines, "#FFFFFF", width), 2, 2));
}
