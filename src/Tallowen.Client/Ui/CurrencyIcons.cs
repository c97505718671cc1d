using Tallowen.Engine.Art;

namespace Tallowen.Client.Ui;

/// <summary>The pictures beside prices and counters.</summary>
public static class CurrencyIcons
{
    public static readonly Painting Gold = Counter("Icon_jinbi", Pickups.CoinGold, new Vector3(0, 24, 0));
    public static readonly Painting Diamond = Counter("Icon_zuanshi", Pickups.Diamond, new Vector3(14, 22, -12));

    /// <summary>Who runs needs tea.</summary>
    public static readonly Painting Tea = new("Icon_tili", 144, 144, () =>
        new Portrait { Model = Shape.WithDetail(1, () => Keepsakes.Tea().Bake()), Turn = new Vector3(20, 0, 0), Edge = 0 }.Sticker(144));

    public static readonly Painting Star = new("Ui_Star", 128, 128, static brush => PaintStar(brush, "#FFFFFF", "#E08A12", "#FFEC6E", "#FFB42E"));
    public static readonly Painting StarOff = new("Ui_StarOff", 128, 128, static brush => PaintStar(brush, "#FFFFFF", "#D9D0EE", "#EFE9FB", "#DCD3F0"));

    private static Painting Counter(string name, Model model, Vector3 turn) =>
        new(name, 144, 144, () => new Portrait { Model = model.Make(1), Turn = turn, Edge = 0 }.Sticker(144));

    private static void PaintStar(Brush brush, string rim, string edge, string top, string low)
    {
        const string Star = "M64 12 L79 45 L115 49 L88 73 L96 109 L64 91 L32 109 L40 73 L13 49 L49 45 Z";
        brush.Line(Star, rim, 20).Line(Star, edge, 8).Fill(Star, top, low).Fill("M64 20 L76 50 L64 60 L44 50 L52 47 Z", "#FFFFFF90");
    }
}
