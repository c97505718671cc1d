namespace Tallowen.Client.Ui;

/// <content>Round counters and bars with stars.</content>
public static partial class Parts
{
    /// <summary>Round glass with an icon and a ring around it that runs clockwise from the top.</summary>
    public static Panel Round(string name, Bound<string> icon, Bound<float> left, Bound<string> text, Place place, string ring = "#FFD23F", float iconSize = 0.72f, float textSize = 33) => new(name)
    {
        Place = place,
        Children =
        [
            new Picture("Back") { Sprite = "Ui_Disc" },
            new Picture("Ring") { Sprite = "Ui_Ring", Color = Color.Hex(ring), Fill = ImageFill.Round, FillAmount = left },
            new Picture("Icon") { Sprite = icon, Place = Place.Center(place.Size.X * iconSize, place.Size.Y * iconSize) },
            new Label("Text") { Text = text, Size = textSize, Place = Place.Bottom(textSize * 1.27f, -12) },
        ],
    };

    /// <summary>A bar with three stars at its thirds; each lights up when the bar reaches it.</summary>
    public static Bar StarBar(SourcePath<float> progress, Place place, float starSize = 66) => new("Stars")
    {
        Value = progress,
        Place = place,
        Children = [.. Enumerable.Range(1, 3).Select(number => new Picture($"Star{number}")
        {
            Sprite = "Ui_StarOff",
            Place = Place.At(0, 0.5f, (number * place.Size.X / 3) - (starSize / 2), 2, starSize, starSize),
            Children = [new Picture("Lit") { Sprite = "Ui_Star", Visible = progress.As(done => done >= ThirdOf(number)) }],
        })],
    };

    /// <summary>Where the rules of the tasks put each star.</summary>
    private static float ThirdOf(int star) => star switch { 1 => 0.33f, 2 => 0.66f, _ => 1 };
}
