using Tallowen.Engine.Art;

namespace Tallowen.Client.Ui;

/// <summary>White signs for buttons.</summary>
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
        Sign("Ui_Lock", "#3B2463", "M21 30 V23 a11 11 0 0 1 22 0 V30 M17 32 H47 V50 H17 Z M32 38 V43"),
    ];

    private static Painting Sign(string name, string edge, string lines) => new(name, 128, 128, brush =>
        brush.At(0, 0, () => brush.Line(lines, edge, 18).Line(lines, "#FFFFFF", 10), 2, 2));
}
