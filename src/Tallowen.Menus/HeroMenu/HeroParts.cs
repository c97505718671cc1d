namespace Tallowen.Menus.HeroMenu;

/// <summary>What the menus of heroes, clothes and pets share.</summary>
public static class HeroParts
{
    private static readonly Color Dim = Color.Hex("#B8B0D0");

    /// <summary>The colour of a face that isn't the player's yet.</summary>
    public static Color Dimmed(bool isLocked) => isLocked ? Dim : Color.White;

    /// <summary>The main action at the lower right of a paper; its caption holds the price.</summary>
    public static Button Gold(string name, Bound<string> caption, SourcePath click, float width) => new(name)
    {
        Skin = Skin.Gold, Radius = 38, Caption = caption, CaptionSize = 54, Click = click, Place = Place.Center(width, 104), Components = [new Breathe()],
    };

    /// <summary>A name and directly behind it a small coloured sign.</summary>
    public static Row Heading(string name, Bound<string> text, string sign, Skin skin, Place place, float size) => new(name)
    {
        Place = place,
        Spacing = 18,
        Children =
        [
            new Label("Text")
            {
                Text = text, Size = size, Ink = Ink.Plain, Align = TextAlign.Left, Place = Place.Center(0, place.Size.Y),
                Components = [new TextFit { fitsWidth = true }],
            },
            Parts.Tag(sign, skin with { IsFlat = true, IsGlossy = false }, Place.Center(82, 42)),
        ],
    };

    /// <summary>Below a figure: its grade, its name, and a sentence about it.</summary>
    public static Panel About(Bound<string> gradeIcon, Bound<string> name, Bound<string> text) => new("About")
    {
        Skin = Skin.Dark,
        Radius = 40,
        Place = Place.UpperLeft(60, 892, 668, 140),
        Children =
        [
            new Picture("Grade") { Sprite = gradeIcon, Place = Place.UpperLeft(18, 22, 118, 92) },
            new Label("Name") { Text = name, Size = 50, Align = TextAlign.Left, Place = Place.UpperLeft(148, 10, 500, 66) },
            new Label("Text") { Text = text, Size = 31, Align = TextAlign.Left, Place = Place.UpperLeft(148, 76, 510, 50) },
        ],
    };

    /// <summary>In the place of the main action where nothing is left to do.</summary>
    public static Panel Reached(Bound<string> word) => new("Reached")
    {
        Skin = Skin.Green, Radius = 38, Children = [new Label("Word") { Text = word, Size = 54, Place = Place.Fill(8, 10, 8, 1) }],
    };
}
