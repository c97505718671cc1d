namespace Tallowen.Client.Ui;

/// <content>Buttons in their usual sizes.</content>
public static partial class Parts
{
    /// <summary>The one main action of a screen: large, golden and breathing. Enter presses it.</summary>
    public static Button MainButton(string name, Bound<string> caption, Place place, SourcePath? click = null) => new(name)
    {
        Skin = Skin.Gold, Radius = 60, Caption = caption, CaptionSize = 84, Click = click, Place = place, Components = [new Breathe(), new KeyStart()],
    };

    /// <summary>For all else that a screen offers.</summary>
    public static Button SmallButton(string name, Bound<string> caption, Skin skin, SourcePath? click = null, Place? place = null) => new(name)
    {
        Skin = skin, Radius = 27, Caption = caption, CaptionSize = 38, Click = click, Place = place ?? Place.Center(225, 78),
    };

    /// <summary>A button of any size: corners and letters follow its height.</summary>
    /// <param name="name">For scripts and tests.</param>
    /// <param name="caption">What it does.</param>
    /// <param name="skin">Its colours.</param>
    /// <param name="click">The command.</param>
    /// <param name="place">Where it lies.</param>
    /// <param name="takesEnter">It is what most players want here, and costs nothing.</param>
    public static Button Action(string name, Bound<string> caption, Bound<Skin> skin, SourcePath? click, Place place, bool takesEnter = false) => new(name)
    {
        Skin = skin, Radius = RadiusFor(place), Caption = caption, CaptionSize = place.Size.Y * 0.52f, Click = click, Place = place,
        Components = takesEnter ? [new KeyStart()] : [],
    };

    /// <summary>A button of any size that says what it costs, green unless said otherwise.</summary>
    public static Button PriceButton(
        string name, Bound<string> currencyIcon, Bound<string> price, SourcePath? click = null, Place? place = null, Skin? skin = null)
    {
        var where = place ?? Place.Center(225, 78);
        var (width, height) = (where.Size.X, where.Size.Y);
        var icon = height * 0.72f;
        return new(name)
        {
            Skin = skin ?? Skin.Green,
            Radius = RadiusFor(where),
            Click = click,
            Place = where,
            Children =
            [
                new Picture("Currency") { Sprite = currencyIcon, Place = Place.At(0, 0.5f, width * 0.07f, height * 0.05f, icon, icon) },
                new Label("Amount") { Text = price, Size = height * 0.5f, Place = Place.Fill((width * 0.07f) + icon, 8, width * 0.07f, 2) },
            ],
        };
    }

    /// <summary>What it does, and then what that costs.</summary>
    public static Button BuyButton(
        string name, Bound<string> caption, Bound<string> currencyIcon, Bound<string> price, SourcePath? click, Place place, Bound<Skin> skin = default)
    {
        var (width, height) = (place.Size.X, place.Size.Y);
        var icon = height * 0.66f;
        return new(name)
        {
            Skin = skin.IsSet ? skin : Skin.Gold,
            Radius = RadiusFor(place),
            Click = click,
            Place = place,
            Children =
            [
                new Label("Caption") { Text = caption, Size = height * 0.54f, Place = Place.At(0, 0.5f, 16, 4, width * 0.46f, height) },
                new Picture("Currency") { Sprite = currencyIcon, Place = Place.At(0, 0.5f, width * 0.49f, 4, icon, icon) },
                new Label("Amount") { Text = price, Size = height * 0.46f, Align = TextAlign.Left, Place = Place.Fill((width * 0.5f) + icon, 8, 12) },
            ],
        };
    }

    /// <summary>Less and more around a number; holding a button repeats it.</summary>
    public static Panel Stepper(string name, Bound<string> value, SourcePath less, SourcePath more, Place place)
    {
        var side = place.Size.Y;
        return new(name)
        {
            Place = place,
            Children =
            [
                Sign("Less", "Ui_Minus", less, 0),
                new Label("Value") { Text = value, Size = side * 0.6f, Ink = Ink.Gold, Place = Place.Fill(side * 1.15f, 0, side * 1.15f) },
                Sign("More", "Ui_Plus", more, 1),
            ],
        };

        Button Sign(string sign, string icon, SourcePath click, float edge) => new(sign)
        {
            Skin = Skin.Green, Radius = side / 3, Click = click, Icon = icon,
            Place = Place.At(edge, 0.5f, width: side * 1.1f, height: side), Components = [new HoldToRepeat()],
        };
    }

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
    public static Button SideButton(
        string name, Bound<string> icon, Bound<string> caption, Skin skin, SourcePath? click = null, SourcePath<int>? news = null) => new(name)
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
    public static Panel News(SourcePath<bool> hasNews) =>
        new("News") { Skin = Skin.Pink, Radius = 18, Place = Place.At(1, 1, 10, 10, 36, 42), Visible = hasNews };

    /// <summary>One of several tabs; give all the same group.</summary>
    public static Toggle Tab(string name, Bound<string> caption, string group, Bound<bool> isOn = default) => new(name)
    {
        Caption = caption, Group = group, IsOn = isOn, Place = Place.Center(213, 75),
    };

    /// <summary>The same with a picture that stands out over its left side: what is worn there. Without one the caption has the whole tab.</summary>
    public static Toggle IconTab(string name, Bound<string> icon, Bound<string> caption, string group, Bound<bool> isOn = default) => new(name)
    {
        Group = group,
        IsOn = isOn,
        Place = Place.Center(240, 96),
        Children =
        [
            new Picture("Icon") { Sprite = icon, Place = Place.At(0, 0.5f, -8, 10, 112, 112) },
            new Label("Name") { Text = caption, Size = 40, Visible = Whether(icon, isThere: true), Place = Place.Fill(92, 8, 12, 2) },
            new Label("NameAlone") { Text = caption, Size = 40, Visible = Whether(icon, isThere: false), Place = Place.Fill(12, 8, 12, 2) },
        ],
    };

    private static Bound<bool> Whether(Bound<string> icon, bool isThere) => icon.Path is SourcePath<string> path
        ? path.As(name => name.Length > 0 == isThere) : isThere;

    /// <summary>A tab that runs a command instead of keeping its own state.</summary>
    public static Button CommandTab(string name, Bound<string> caption, SourcePath<bool> isOn, SourcePath click) => new(name)
    {
        Skin = isOn.As(static on => on ? Skin.Violet : Skin.Grey), Caption = caption, Click = click, Place = Place.Center(213, 75),
    };

    private static float RadiusFor(in Place place) => MathF.Min(60, place.Size.Y * 0.36f);
}
