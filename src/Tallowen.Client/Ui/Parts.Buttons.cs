using Tallowen.Engine.Binding;

namespace Tallowen.Client.Ui;

/// <content>Buttons in their usual sizes.</content>
public static partial class Parts
{
    /// <summary>The one main action of a screen: large, golden and breathing.</summary>
    public static Button MainButton(string name, Bound<string> caption, Place place, SourcePath? click = null) => new(name)
    {
        Skin = Skin.Gold, Radius = 60, Caption = caption, CaptionSize = 84, Click = click, Place = place, Components = [new Breathe()],
    };

    /// <summary>For all else that a screen offers.</summary>
    public static Button SmallButton(string name, Bound<string> caption, Skin skin, SourcePath? click = null, Place? place = null) => new(name)
    {
        Skin = skin, Radius = 27, Caption = caption, CaptionSize = 38, Click = click, Place = place ?? Place.Center(225, 78),
    };

    /// <summary>A green button that says what it costs.</summary>
    public static Button PriceButton(string name, Bound<string> currencyIcon, Bound<string> price, SourcePath? click = null, Place? place = null) => new(name)
    {
        Skin = Skin.Green,
        Radius = 27,
        Click = click,
        Place = place ?? Place.Center(225, 78),
        Children =
        [
            new Picture("Currency") { Sprite = currencyIcon, Place = Place.At(0, 0.5f, 16, 4, 56, 56) },
            new Label("Amount") { Text = price, Size = 38, Place = Place.Fill(68, 8, 18, 2) },
        ],
    };

    /// <summary>Back to the screen before, at the upper left.</summary>
    public static Button BackButton(SourcePath? click = null) => new("Back")
    {
        Skin = Skin.Blue, Radius = 33, Click = click, Icon = "Ui_Back", Place = Place.At(0, 1, 36, -27, 108, 96),
    };

    /// <summary>Closes a window, over its upper right corner.</summary>
    public static Button CloseButton(SourcePath? click = null) => new("Close")
    {
        Skin = Skin.Pink, Radius = 27, Click = click, Icon = "Ui_Close", Place = Place.At(1, 1, 18, 12, 78, 78),
    };

    /// <summary>A square button whose icon stands out over its plate.</summary>
    /// <param name="name">For scripts and tests.</param>
    /// <param name="icon">Name of the sprite.</param>
    /// <param name="caption">Lies over the lower edge.</param>
    /// <param name="skin">Its colours.</param>
    /// <param name="click">The command.</param>
    /// <param name="news">Number in the pink dot, which shows while it isn't 0.</param>
    public static Button SideButton(string name, Bound<string> icon, Bound<string> caption, Skin skin, SourcePath? click = null, SourcePath<int>? news = null) => new(name)
    {
        Skin = skin,
        Radius = 42,
        Click = click,
        Place = Place.Center(144, 144),
        Children =
        [
            new Picture("Icon") { Sprite = icon, Place = Place.Center(138, 138, y: 9) },
            new Label("Caption") { Text = caption, Size = 37, Place = Place.Bottom(50, -21) },
            .. news is null ? Array.Empty<Widget>() : [News(news)],
        ],
    };

    /// <summary>A pink dot with a number, over the upper right corner of what has news.</summary>
    public static Panel News(SourcePath<int> count) => new("News")
    {
        Skin = Skin.Pink,
        Radius = 24,
        Place = Place.At(1, 1, 18, 12, 48, 48),
        Visible = count.As(static number => number > 0),
        Children = [new Label("Count") { Text = count, Size = 30, Place = Place.Fill(2, 5, 2, 1) }],
    };

    /// <summary>A pink dot without a number.</summary>
    public static Panel News(SourcePath<bool> hasNews) => new("News") { Skin = Skin.Pink, Radius = 16, Place = Place.At(1, 1, 8, 6, 32, 32), Visible = hasNews };

    /// <summary>One of several tabs; give all the same group.</summary>
    public static Toggle Tab(string name, Bound<string> caption, string group, Bound<bool> isOn = default) => new(name)
    {
        Caption = caption, Group = group, IsOn = isOn, Place = Place.Center(213, 75),
    };
}
