using Tallowen.Engine.Binding;

namespace Tallowen.Game.Ui;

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
    public static Button Card(string name, Bound<string> card, Bound<string> icon, Bound<string> title, Bound<bool> isChosen, SourcePath? click, params IReadOnlyList<Widget> foot) => new(name)
    {
        Click = click,
        Place = Place.Center(CardSize.X, CardSize.Y),
        Children =
        [
            new Panel("Chosen") { Skin = Skin.Gold, Radius = 42, Place = Place.Fill(-9, -9, -9, -9), Visible = isChosen },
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
}
