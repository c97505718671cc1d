using Tallowen.Engine.Art;

namespace Tallowen.Client.Ui;

/// <summary>Backs of the item cards, one for each grade; a bound text such as "Card_S" names them; green is for goods without one.</summary>
public static class CardGrade
{
    public static readonly Painting[] All =
    [
        Card("Card_C", "#C4CFE0", "#8797B4", "#55637F"),
        Card("Card_B", "#86DBFF", "#3B8CF2", "#1E55B4"),
        Card("Card_A", "#D7A6FF", "#8E52F0", "#5526B0"),
        Card("Card_S", "#FFE66E", "#FF9C24", "#B8560E"),
        Card("Card_SS", "#FF9A7A", "#F0364E", "#98143A"),
        Card("Card_Green", "#A8F0A0", "#2FA862", "#14683E"),
        Card("Card_Myth", "#FF9A7A", "#F0364E", "#98143A"),
    ];

    private static Painting Card(string name, string top, string low, string edge) => new(name, 204, 348, brush => brush
        .Box(0, 0, 204, 348, 36, edge).Box(6, 6, 192, 331.5f, 30, top, low)
        .Inside("M36 6 H168 a30 30 0 0 1 30 30 V307.5 a30 30 0 0 1 -30 30 H36 a30 30 0 0 1 -30 -30 V36 a30 30 0 0 1 30 -30 Z", () =>
            brush.Rays(102, 123, 165, 10, "#FFFFFFA0").Box(6, 213, 192, 124.5f, 0, edge + "46")));
}
