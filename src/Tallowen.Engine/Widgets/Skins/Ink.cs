namespace Tallowen.Engine.Widgets.Skins;

/// <summary>How letters look: filled from top to low, with an outline that is thicker below.</summary>
/// <param name="Top">Colour of the upper parts.</param>
/// <param name="Low">Colour of the lower parts.</param>
/// <param name="Edge">Colour of the outline.</param>
/// <param name="Width">Width of the outline as a share of the font size; 0 for plain text.</param>
public sealed record Ink(Color Top, Color Low, Color Edge, float Width = 0.13f)
{
    public static readonly Ink White = new(Color.White, Color.Hex("#FFF3D6"), Color.Hex("#3B2463"));

    /// <summary>Numbers of joy.</summary>
    public static readonly Ink Gold = new(Color.Hex("#FFF6A8"), Color.Hex("#FFA51E"), Color.Hex("#7A2A12"));
    public static readonly Ink Hot = new(Color.Hex("#FFE45C"), Color.Hex("#FF4B3A"), Color.Hex("#5A0F3C"));

    /// <summary>On paper, without outline.</summary>
    public static readonly Ink Plain = Flat("#4A3A6E");

    /// <summary>What matters less on paper.</summary>
    public static readonly Ink Quiet = Flat("#8A78B4");

    /// <summary>On cream.</summary>
    public static readonly Ink Brown = Flat("#6E3A22");

    /// <summary>The next, better value.</summary>
    public static readonly Ink Better = Flat("#178A3C");

    /// <summary>Of stamps, and what is missing.</summary>
    public static readonly Ink Red = Flat("#E0283E");

    /// <summary>The same with less outline: for letters above 90, and numbers inside bars.</summary>
    public Ink Thin => this with { Width = 0.075f };

    private static Ink Flat(string color) => new(Color.Hex(color), Color.Hex(color), Color.Clear, 0);
}
