using Tallowen.Engine.Art;

namespace Tallowen.Engine.Widgets.Skins;

/// <summary>The few pictures that the controls themselves need.</summary>
public static class WidgetPictures
{
    /// <summary>Points down, at the right of a dropdown.</summary>
    public static readonly Painting Arrow = new("Ui_Arrow", 48, 48, static brush =>
        brush.Line("M12 18 L24 31 L36 18", "#3B2463", 15).Line("M12 18 L24 31 L36 18", "#FFFFFF", 8));

    public static readonly Painting Tick = new("Ui_Tick", 64, 64, static brush =>
        brush.Line("M16 34 L28 46 L50 19", "#0E4A3A", 17).Line("M16 34 L28 46 L50 19", "#FFFFFF", 10));
}
