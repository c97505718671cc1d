using Tallowen.Engine.Art;
using Tallowen.Engine.Binding;

namespace Tallowen.Game.Ui;

/// <summary>What appears on more than one screen.</summary>
public static partial class Parts
{
    /// <summary>Behind the menu: rays of light around the figure on its stage.</summary>
    public static readonly Painting Backdrop = new("Ui_Backdrop", 1280, 720, static brush => PaintBackdrop(brush, 640));

    /// <summary>The same, for screens whose figure stands on the left.</summary>
    public static readonly Painting BackdropLeft = new("Ui_BackdropLeft", 1280, 720, static brush => PaintBackdrop(brush, 342));

    /// <summary>A panel with a title plate over its upper edge. It slides in.</summary>
    public static Panel Window(string name, Bound<string> title, Place place, params IReadOnlyList<Widget> children) => new(name)
    {
        Place = place,
        Components = [new SlideIn()],
        Children =
        [
            new Panel("Paper") { Skin = Skin.Paper, Radius = 42, TakesPointer = true, Place = Place.Fill(top: 18) },
            new Panel("Header") { Skin = Skin.Violet, Radius = 36, Place = Place.Top(75), Children = [new Label("Title") { Text = title, Size = 40, Place = Place.Fill(30, 8, 30, 2) }] },
            new Panel("Content") { Place = Place.Fill(24, 24, 24, 90), Children = children },
        ],
    };

    /// <summary>The one main action of a screen: large, golden and breathing.</summary>
    public static Button MainButton(string name, Bound<string> caption, Place place, SourcePath? click = null) => new(name)
    {
        Skin = Skin.Gold, Radius = 60, Caption = caption, CaptionSize = 84, Click = click, Place = place, Components = [new Breathe()],
    };

    /// <summary>A square button whose icon stands out over its plate.</summary>
    /// <param name="name">For scripts and tests.</param>
    /// <param name="icon">Name of the sprite.</param>
    /// <param name="caption">Lies over the lower edge.</param>
    /// <param name="skin">Its colours.</param>
    /// <param name="click">The command.</param>
    /// <param name="news">Number in the pink dot, which shows while it isn't 0.</param>
    public static Button SideButton(string name, string icon, Bound<string> caption, Skin skin, SourcePath? click = null, SourcePath<int>? news = null) => new(name)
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

    /// <summary>One of several tabs; give all the same group.</summary>
    public static Toggle Tab(string name, Bound<string> caption, string group, bool isOn = false) => new(name)
    {
        Caption = caption, Group = group, IsOn = isOn, Place = Place.Center(213, 75),
    };

    /// <summary>Three stars, the reached ones golden.</summary>
    public static Row Stars(SourcePath<int> reached, float size = 66) => new("Stars")
    {
        CellSize = new Vector2(size),
        Spacing = -3,
        Align = 0.5f,
        Children = [.. Enumerable.Range(1, 3).Select(number => Star(number, reached))],
    };

    private static Picture Star(int number, SourcePath<int> reached) => new($"Star{number}")
    {
        Sprite = "Ui_StarOff",
        Children =
        [
            new Picture("Lit") { Sprite = "Ui_Star", Visible = reached.As(count => count >= number) },
        ],
    };

    private static void PaintBackdrop(Brush brush, float x)
    {
        brush.Box(0, 0, 1280, 720, 0, "#4B3BB8").Glow(x, 330, 900, "#8F6BF0", 0.3f).Glow(x, 330, 620, "#FF9CB4", 0.1f).Glow(x, 330, 330, "#FFE6A8").Rays(x, 330, 850, 14, "#FFFFFF80");
        var random = new Random(4);
        for (var i = 0; i < 46; i++)
        {
            float size = 3 + random.Next(i % 9 == 0 ? 40 : 9);
            brush.Oval(random.Next(1280), random.Next(720), size, size, i % 2 == 0 ? "#FFFFFF18" : "#FFFFFF38");
        }

        brush.Box(0, 520, 1280, 200, 0, "#3A2A9A00", "#3A2A9ABE");
    }
}
