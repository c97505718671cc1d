namespace Tallowen.Client.Ui;

/// <content>What lies on top of something else: stamps, tags, bubbles, dots.</content>
public static partial class Parts
{
    /// <summary>What somebody says; its tip points down to the left.</summary>
    public static Panel Bubble(string name, Bound<string> text, Place place, float size = 40, bool tipsRight = false) => new(name)
    {
        Place = place,
        Components = [new Pop { onAppear = true, amount = 0.12f }],
        Children =
        [
            new Picture("Paper") { Sprite = tipsRight ? "Ui_BubbleRight" : "Ui_Bubble", KeepsAspect = false },
            new Label("Text") { Text = text, Size = size, Ink = Ink.Plain, Wraps = true, Place = Place.Fill(24, 42, 24, 12) },
        ],
    };

    /// <summary>Stamped in red, a little aslant: taken, a new record.</summary>
    public static Panel Stamp(Bound<string> text, Place place, float tilt = -8, Bound<bool> visible = default) => new("Stamp")
    {
        Place = place,
        Tilt = tilt,
        Visible = visible,
        Children =
        [
            new Picture("Frame") { Sprite = "Ui_StampFrame", KeepsAspect = false },
            new Label("Text") { Text = text, Size = place.Size.Y * 0.58f, Ink = Ink.Red, Place = Place.Fill(8, 4, 8, 4) },
        ],
    };

    /// <summary>The same round, for one letter.</summary>
    public static Panel RoundStamp(Bound<string> letter, Place place, float tilt = -14, Bound<bool> visible = default) => new("Stamp")
    {
        Place = place,
        Tilt = tilt,
        Visible = visible,
        Children = [new Picture("Frame") { Sprite = "Ui_StampRing" }, new Label("Text") { Text = letter, Size = place.Size.Y * 0.52f, Ink = Ink.Red }],
    };

    /// <summary>A small coloured sign on a corner: a discount, a bonus, "new".</summary>
    public static Panel Tag(Bound<string> text, Skin skin, Place place, float tilt = 0, Bound<bool> visible = default) => new("Tag")
    {
        Skin = skin,
        Radius = place.Size.Y * 0.32f,
        Place = place,
        Tilt = tilt,
        Visible = visible,
        Children = [new Label("Text") { Text = text, Size = place.Size.Y * 0.6f, Place = Place.Fill(6, 6, 6, 1) }],
    };
}
