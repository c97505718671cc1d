namespace Tallowen.Engine.Widgets.Skins;

/// <summary>The colours of a plate, as #RRGGBB: face from top to low, the lip that it is pressed onto, the edge around.</summary>
public sealed record Skin(string Top, string Low, string Lip, string Edge)
{
    /// <summary>The one main action of a screen.</summary>
    public static readonly Skin Gold = new("#FFE25A", "#FFA31A", "#D9660B", "#6E2A10");

    /// <summary>Yes, owned.</summary>
    public static readonly Skin Green = new("#A8F05A", "#35C24A", "#1A8A44", "#0E4A3A");
    public static readonly Skin Blue = new("#7FE0FF", "#2F8CF0", "#1B5CC4", "#142E78");

    /// <summary>News, danger.</summary>
    public static readonly Skin Pink = new("#FFA0C4", "#FF4F86", "#C42763", "#5E1440");

    /// <summary>Tabs, skills.</summary>
    public static readonly Skin Violet = new("#C9A0FF", "#8A55EE", "#5B2FC0", "#2E1570");

    /// <summary>What is off.</summary>
    public static readonly Skin Grey = new("#D8D4E4", "#A9A3BE", "#7E789A", "#4A4468");

    /// <summary>Panels.</summary>
    public static readonly Skin Paper = new("#FFFFFF", "#F3ECFF", "#CFC0EC", "#4A2E86") { IsGlossy = false };

    /// <summary>Slips, cards and story pages.</summary>
    public static readonly Skin Cream = new("#FFFDF2", "#FFF0CC", "#E8C88A", "#8A5A2E") { IsGlossy = false };

    /// <summary>Shelves, trays and rails.</summary>
    public static readonly Skin Wood = new("#E8A868", "#C87A42", "#96502A", "#5A2A1E") { IsGlossy = false };

    /// <summary>Dark glass, for counters over a picture.</summary>
    public static readonly Skin Dark = new("#3B2463B0", "#2A184CB0", "#1C0F38B0", "#FFFFFF30") { IsGlossy = false, IsFlat = true };

    /// <summary>Lines on paper.</summary>
    public static readonly Skin Pale = new("#E9DFFB", "#DDD0F6", "#DDD0F6", "#DDD0F6") { IsGlossy = false, IsFlat = true };

    /// <summary>Lines on paper that can be had right now.</summary>
    public static readonly Skin Now = new("#FFF3C4", "#FFE7A0", "#FFE7A0", "#FFE7A0") { IsGlossy = false, IsFlat = true };

    /// <summary>Lines on paper that are done with.</summary>
    public static readonly Skin Faint = new("#F3EDFD", "#EEE6FB", "#EEE6FB", "#EEE6FB") { IsGlossy = false, IsFlat = true };

    /// <summary>Only a bright line, dark on its outer side so that it shows on paper: around what the keys have chosen.</summary>
    public static readonly Skin Rim = new("#B4FBFF", "#3FE4FF", "#3FE4FF", "#3B2463") { IsGlossy = false, IsHollow = true };

    /// <summary>Small parts that move, such as the handle of a scroll bar.</summary>
    public static readonly Skin Handle = Violet.Flat;

    /// <summary>Shines like candy and can be pressed.</summary>
    public bool IsGlossy { get; init; } = true;

    /// <summary>Neither edge nor lip nor shadow.</summary>
    public bool IsFlat { get; init; }

    /// <summary>Has no face: one sees through it.</summary>
    public bool IsHollow { get; init; }

    /// <summary>The same without shine, edge and lip: a sign, not a button.</summary>
    public Skin Flat => this with { IsGlossy = false, IsFlat = true };
}
