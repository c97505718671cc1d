using Tallowen.Engine.Widgets.Scrolling;

namespace Tallowen.Client.Ui;

/// <content>Cards of things to own and to buy.</content>
public static partial class Parts
{
    public static readonly Vector2 CardSize = new(204, 348);

    /// <summary>A thing on rays of light, its name, and what the foot says of it.</summary>
    /// <param name="name">For scripts and tests.</param>
    /// <param name="card">The back, by grade: "Card_S".</param>
    /// <param name="icon">Name of its sprite.</param>
    /// <param name="title">Its name.</param>
    /// <param name="isChosen">Shows the golden frame.</param>
    /// <param name="click">Runs when the card is clicked.</param>
    /// <param name="foot">Usually a <see cref="Price"/> or a <see cref="Owned"/>.</param>
    public static Button Card(
        string name, Bound<string> card, Bound<string> icon, Bound<string> title, Bound<bool> isChosen, SourcePath? click,
        params IReadOnlyList<Widget> foot) => new(name)
    {
        Click = click,
        Place = Place.Center(CardSize.X, CardSize.Y),
        Children =
        [
            new Panel("Chosen")
            {
                Skin = Skin.Gold, Radius = 42, Place = Place.Fill(-9, -9, -9, -9), Visible = isChosen, Components = [new StaysInView()],
            },
            new Picture("Back") { Sprite = card },
            new Picture("Icon") { Sprite = icon, Place = Place.At(0.5f, 1, 0, -37, 177, 177) },
            new Label("Title") { Text = title, Size = 37, Place = Place.At(0.5f, 1, 0, -216, 190, 54) },
            new Panel("Foot") { Place = Place.At(0.5f, 0, 0, 15, 174, 57), Children = foot },
        ],
    };

    /// <summary>What it costs: a coin and a number on paper.</summary>
    public static Panel Price(Bound<string> currencyIcon, Bound<string> price) => new("Price")
    {
        Skin = Skin.Paper,
        Radius = 24,
        Children =
        [
            new Picture("Currency") { Sprite = currencyIcon, Place = Place.At(0, 0.5f, 8, 1, 45, 45) },
            new Label("Amount") { Text = price, Size = 33, Ink = Ink.Plain, Place = Place.Fill(50, 5, 14, 0) },
        ],
    };

    /// <summary>A green plate with a word: in use, owned, reached.</summary>
    public static Panel Owned(Bound<string> word) => new("Owned")
    {
        Skin = Skin.Green, Radius = 24, Children = [new Label("Word") { Text = word, Size = 33, Place = Place.Fill(8, 6, 8, 1) }],
    };

    /// <summary>A square with a thing and how many of it, to be tapped: the bag. Any size from 96 up.</summary>
    public static Button Cell(
        string name, Bound<string> frame, Bound<string> icon, Bound<string> amount, SourcePath? click = null, float size = 165) => new(name)
    {
        Click = click, Place = Place.Center(size, size), Children = [.. ThingIn(frame, icon, size), AmountIn(amount, size)],
    };

    /// <summary>One line of a thing's figures: what it is on the left, how much on the right.</summary>
    public static Panel Figure(string name, Bound<string> icon, Bound<string> caption, Bound<string> value) => new(name)
    {
        Place = Place.Top(66),
        Children =
        [
            new Panel("Line") { Skin = Skin.Pale, Radius = 0 },
            new Picture("Icon") { Sprite = icon, Place = Place.At(0, 0.5f, 10, 0, 56, 56) },
            new Label("Caption") { Text = caption, Ink = Ink.Plain, Size = 34, Align = TextAlign.Left, Place = Place.Fill(78, 0, 170) },
            new Label("Value") { Text = value, Ink = Ink.Plain, Size = 38, Align = TextAlign.Right, Place = Place.Right(160, 26) },
        ],
    };

    /// <summary>Goods on a shelf: what one gets in large numbers, and a button that says its price.</summary>
    /// <param name="name">For scripts and tests.</param>
    /// <param name="card">The back, by grade: "Card_B".</param>
    /// <param name="icon">Name of its sprite.</param>
    /// <param name="amount">What one gets.</param>
    /// <param name="title">What it is called.</param>
    /// <param name="button">Usually a <see cref="PriceButton"/> of 228 × 72.</param>
    /// <param name="tags">On its upper corners.</param>
    public static Panel GoodsCard(
        string name, Bound<string> card, Bound<string> icon, Bound<string> amount, Bound<string> title, Widget button,
        params IReadOnlyList<Widget> tags) => new(name)
    {
        Place = Place.Center(288, 404),
        Children =
        [
            new Picture("Back") { Sprite = card, KeepsAspect = false },
            new Picture("Icon") { Sprite = icon, Place = Place.At(0.5f, 1, 0, -20, 176, 176) },
            new Label("Amount") { Text = amount, Size = 62, Ink = Ink.Gold, Place = Place.Top(68, 194) },
            new Label("Title") { Text = title, Size = 32, Place = Place.Top(44, 258) },
            new Panel("Foot") { Place = Place.At(0.5f, 0, 0, 16, 228, 72), Children = [button] },
            .. tags,
        ],
    };

    /// <summary>A wooden name tag on a string: who is there tonight. Golden while chosen, grey while he isn't hired yet.</summary>
    public static Button NameTag(
        string name, Bound<string> icon, Bound<string> title, Bound<bool> isChosen, Bound<bool> isLocked, SourcePath? click,
        params IReadOnlyList<Widget> foot) => new(name)
    {
        Click = click,
        Place = Place.Center(198, 238),
        Children =
        [
            new Picture("Wood") { Sprite = "Ui_Tag", KeepsAspect = false },
            new Picture("Chosen") { Sprite = "Ui_TagOn", KeepsAspect = false, Visible = isChosen },
            new Picture("Locked") { Sprite = "Ui_TagOff", KeepsAspect = false, Visible = isLocked },
            new Picture("Icon") { Sprite = icon, Place = Place.At(0.5f, 1, 0, -50, 124, 124) },
            new Label("Title") { Text = title, Size = 34, Place = Place.Bottom(44, 34) },
            new Panel("Foot") { Place = Place.Bottom(40, 0), Children = foot },
        ],
    };
}
