using Tallowen.Engine.Binding.Lists;

namespace Tallowen.Client.Ui;

/// <content>Whatever counts, fills or runs out.</content>
public static partial class Parts
{
    private static readonly Source<ChestItemModel> Chest = new();
    private static readonly Color RingColor = Color.Hex("#FFD23F");

    /// <summary>An icon on round glass, with a ring that fills clockwise: effects, skills, reloading.</summary>
    /// <param name="name">For scripts and tests.</param>
    /// <param name="icon">Name of the sprite.</param>
    /// <param name="share">Of the ring, from 0 to 1.</param>
    /// <param name="text">Over the lower edge: seconds, a number.</param>
    /// <param name="place">Square.</param>
    /// <param name="ring">Its colour, gold by default.</param>
    /// <param name="back">"Ui_Disc", or a plate such as "Ui_PlateGold".</param>
    /// <param name="visible">Always, by default.</param>
    public static Panel RoundCounter(
        string name, Bound<string> icon, Bound<float> share, Bound<string> text, Place place,
        Bound<Color> ring = default, string back = "Ui_Disc", Bound<bool> visible = default) => new(name)
    {
        Place = place,
        Visible = visible,
        Children =
        [
            new Picture("Back") { Sprite = back },
            new Picture("Ring") { Sprite = "Ui_Ring", Color = ring.IsSet ? ring : RingColor, Fill = ImageFill.Round, FillAmount = share },
            new Picture("Icon") { Sprite = icon, Place = Place.Center(place.Size.X * 0.74f, place.Size.Y * 0.74f) },
            new Label("Text") { Text = text, Size = Math.Clamp(place.Size.X * 0.26f, 31, 45), Place = Place.Bottom(46, -14) },
        ],
    };

    /// <summary>A large number in a ring that runs out: seconds to decide.</summary>
    public static Panel Countdown(string name, Bound<string> seconds, Bound<float> share, Place place) => new(name)
    {
        Place = place,
        Children =
        [
            new Picture("Back") { Sprite = "Ui_Disc" },
            new Picture("Ring") { Sprite = "Ui_Ring", Color = Color.Hex("#FF4F86"), Fill = ImageFill.Round, FillAmount = share },
            new Label("Seconds") { Text = seconds, Size = place.Size.Y * 0.62f, Ink = Ink.White.Thin },
        ],
    };

    /// <summary>A clock and the time until something is ready: "01:24:09".</summary>
    public static Panel TimeLeft(string name, Bound<string> time, Place place) => new(name)
    {
        Skin = Skin.Dark,
        Radius = 0,
        Place = place,
        Children =
        [
            new Picture("Clock") { Sprite = "Ui_Clock", Place = Place.At(0, 0.5f, -6, 0, place.Size.Y * 1.1f, place.Size.Y * 1.1f) },
            new Label("Time") { Text = time, Size = place.Size.Y * 0.66f, Ink = Ink.White.Thin, Place = Place.Fill(place.Size.Y, 0, 16) },
        ],
    };

    /// <summary>A bar with its number inside: "12/30".</summary>
    public static Bar NumberBar(string name, Bound<float> value, Bound<string> text, Place place, Skin? skin = null) => new(name)
    {
        Value = value, Skin = skin ?? Skin.Green, Place = place,
        Children = [new Label("Number") { Text = text, Size = place.Size.Y * 0.78f, Ink = Ink.White.Thin }],
    };

    /// <summary>A bar with a star at each third; a star lights when the bar gets there, or as the number of reached ones says.</summary>
    public static Bar StarBar(
        string name, SourcePath<float> value, Place place, float starSize = 66, Skin? skin = null, SourcePath<int>? reached = null) => new(name)
    {
        Value = value,
        Skin = skin ?? Skin.Green,
        Place = place,
        Children = [.. Enumerable.Range(1, 3).Select(number => new Picture($"Star{number}")
        {
            Sprite = "Ui_StarOff",
            Place = Place.At(number / 3f, 0.5f, 0, 2, starSize, starSize).Around(0.5f, 0.5f) with { Position = new(0, 2) },
            Children = [new Picture("Lit")
            {
                Sprite = "Ui_Star", Visible = reached?.As(count => count >= number) ?? value.As(share => share >= ThirdOf(number)),
            }],
        })],
    };

    /// <summary>Steps on the way to the highest: small diamonds, the reached ones golden.</summary>
    public static Row Steps(SourcePath<int> reached, int count, float size = 36) => new("Steps")
    {
        CellSize = new(size),
        Spacing = 4,
        Align = 0.5f,
        Children = [.. Enumerable.Range(1, count).Select(number => new Picture($"Step{number}")
        {
            Sprite = "Ui_PipOff", Children = [new Picture("Lit") { Sprite = "Ui_Pip", Visible = reached.As(steps => steps >= number) }],
        })],
    };

    /// <summary>A golden bar with a chest at each <see cref="ChestItemModel"/>'s share of the way: it can be opened once the bar gets there.</summary>
    public static Panel ChestBar(string name, Bound<float> value, SourcePath chests, Place place) => new(name)
    {
        Place = place,
        Children =
        [
            new Bar("Way") { Value = value, Skin = Skin.Gold, Place = Place.Bottom(40, 46) },
            new Panel("Chests")
            {
                Components = [new CollectionBinder { collectionPath = chests, viewTemplate = CellTemplate.Of(Milestone) }, new MilestonePlaces()],
            },
        ],
    };

    private static Button Milestone() => new("Milestone")
    {
        Click = Chest.At(m => m.ClickGetRewardCommand),
        Place = Place.Center(116, 170),
        Children =
        [
            new Picture("Ready")
            {
                Sprite = "Ui_Shine", Place = Place.Center(184, 184, y: 30), Visible = Chest.At(m => m.CurrentMissionState).Is(MissionState.Completed),
            },
            new Picture(MilestonePlaces.Chest)
            {
                Sprite = "Icon_chest_Wood", Place = Place.Top(116),
                Visible = Chest.At(m => m.CurrentMissionState).As(state => state != MissionState.Claimed),
            },
            new Picture("Empty")
            {
                Sprite = "Icon_chest_Open", Place = Place.Top(116), Alpha = 0.6f,
                Visible = Chest.At(m => m.CurrentMissionState).Is(MissionState.Claimed),
                Children = [new Picture("Tick") { Sprite = "Ui_Tick", Place = Place.Center(56, 56) }],
            },
            new Label("Target") { Text = Chest.At(m => m.TargetValue, "{0:#,0}"), Size = 38, Place = Place.Bottom(46, -4) },
        ],
    };

    /// <summary>Where the rules of the tasks put each star.</summary>
    private static float ThirdOf(int star) => star switch { 1 => 0.33f, 2 => 0.66f, _ => 1 };
}
