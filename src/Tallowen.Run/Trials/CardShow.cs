/*
 * Shows eight fixed goods as cards in a grid, beside a stage with a figure put together from three
 * parts and a duck. Build hands on the stage's objects first, then a Canvas that holds the widget
 * tree from Shelf. Each entry of Things becomes one card, and Foot chooses what stands at the
 * bottom of it.
 */
namespace Tallowen.Run.Trials;

/// <summary>The parts that menu screens are made of, as a shelf of cards.</summary>
public sealed class CardShow : SceneDefinition
{
    /// <summary>
    /// The first entry counts as owned, so its Price is a caption and not a sum; keep that in mind
    /// when reordering. Grade becomes part of a picture name: "SS" gives "Card_SS".
    /// </summary>
    private static readonly (string Icon, string Name, string Grade, string Price)[] Things =
    [
        ("Icon_WP_Broom", "扫帚", "SS", "已装备"), ("Icon_WP_Bow", "弓", "A", "2,400"), ("Icon_WP_Suona", "唢呐", "S", "5,800"), ("Icon_WP_Tongs", "火钳", "C", "600"),
        ("Icon_PU_SHIELD", "锅盖", "A", "1,900"), ("Icon_PU_MAGNET", "吸铁石", "B", "900"),
        ("Icon_WP_Fan", "扇子", "S", "320"), ("Icon_PU_BOOST", "抹油鞋", "Myth", "9,999"),
    ];

    public override string Name => nameof(CardShow);

    public override IEnumerable<SceneObject> Build()
    {
        foreach (var thing in ShowStage.Build(Parts.BackdropLeft, new(1.55f, 1.5f, -6.6f), 0.124f, [Heroes.HeadRen, Heroes.BodyRen, Heroes.FeetRen], Pets.Duck))
            yield return thing;
        yield return new("Canvas") { Components = [new Canvas { depth = 10 }, new PointerInput()], Children = [Shelf().Build()] };
    }

    private static Panel Shelf() => new("Shelf")
    {
        Children =
        [
            Parts.PlayerBadge("Icon_juese_touxiang_2", "任百发", 0.66f),
            Parts.TopBar("5/5", "24,680", "320"),
            new Panel("Paper")
            {
                Skin = Skin.Paper,
                Radius = 51,
                Place = Place.At(1, 1, -51, -147, 954, 894),
                Components = [new SlideIn { from = new Vector2(200, 0) }],
                Children =
                [
                    new Row("Tabs")
                    {
                        // All three tabs share "kind", and only the first begins switched on.
                        Spacing = 15,
                        Place = Place.At(0, 1, 45, -27, 800, 75),
                        Children = [Parts.Tab("Weapons", "武器", "kind", isOn: true), Parts.Tab("Items", "道具", "kind"), Parts.Tab("Pets", "宠物", "kind")],
                    },
                    new Grid("Cards")
                    {
                        CellSize = Parts.CardSize,
                        Spacing = 18,
                        Place = Place.At(0, 1, 39, -129, 876, 740),
                        Children = [.. Things.Select((thing, index) => Parts.Card(
                            thing.Name, $"Card_{thing.Grade}", thing.Icon, thing.Name, index == 0, null, Foot("Icon_jinbi", thing.Price, index == 0)))],
                    },
                ],
            },
        ],
    };

    /// <summary>
    /// The currency goes unused for an owned thing: entry 0 gives Owned("已装备"), entry 1 gives
    /// Price("Icon_jinbi", "2,400").
    /// </summary>
    private static Panel Foot(string currency, string price, bool isOwned) => isOwned ? Parts.Owned(price) : Parts.Price(currency, price);
}
