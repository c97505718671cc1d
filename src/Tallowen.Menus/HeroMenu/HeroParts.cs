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
            Parts.Tag(sign, skin.Flat, Place.Center(82, 42)),
        ],
    };

    /// <summary>Below a figure: its grade, its name, and a sentence about it.</summary>
    public static Panel About(Bound<string> gradeIcon, Bound<string> name, Bound<string> text) => new("About")
    {
        Skin = Skin.Dark,
        Radius = 40,
        Place = Place.At(0, 0, 60, 48, 668, 140),
        Children =
        [
            new Picture("Grade") { Sprite = gradeIcon, Place = Place.UpperLeft(18, 22, 118, 92) },
            new Label("Name") { Text = name, Size = 50, Align = TextAlign.Left, Place = Place.UpperLeft(148, 10, 500, 66) },
            new Label("Text") { Text = text, Size = 31, Align = TextAlign.Left, Place = Place.UpperLeft(148, 76, 510, 50) },
        ],
    };

    /// <summary>The door to the next stage of the weapon, shut until the player may know of it.</summary>
    public static FeatureButton Evolving(Widget open) => new("Evolving", ConditionTutorialStage.Evolve)
    {
        Place = Place.UpperLeft(36, 746, 330, 100),
        Open = open,
        Locked = new Button("EvolveLock")
        {
            Skin = Skin.Grey,
            Radius = 36,
            Clicked = static () => IToast.Instance?.ShowGeneralText(GameDataSet.GetHintText("EvolveLocked")),
            Children =
            [
                new Label("Caption") { Text = "升阶", Size = 46, Align = TextAlign.Left, Place = Place.UpperLeft(30, 6, 120, 88) },
                new Label("When") { Text = "送完第5集", Size = 33, Align = TextAlign.Left, Place = Place.UpperLeft(136, 8, 190, 84) },
            ],
        },
    };

    /// <summary>In the place of the main action where nothing is left to do: flat, or it would ask to be pressed.</summary>
    public static Panel Reached(Bound<string> word, float size = 54) => new("Reached")
    {
        Skin = Skin.Green.Flat, Radius = 38, Children = [new Label("Word") { Text = word, Size = size, Place = Place.Fill(8, 10, 8, 1) }],
    };
}
