using Tallowen.Engine.Art;

namespace Tallowen.Art.Things;

/// <summary>Keepsakes large enough for the podium of the menus: "Stage_Cart". Most are centred at their own middle.</summary>
public static class StageThings
{
    /// <summary>Candles of the chandelier: one for each level of a guest, and one more.</summary>
    public const int MostCandles = 6;

    public static readonly Model[] All =
    [
        Thing("Cart", Keepsakes.Cart),
        Thing("Tea", Keepsakes.Tea),
        Thing("Trophy", static () => Keepsakes.Trophy("#E0861E", "#FFEC6E")),
        Thing("Gems", static () => Keepsakes.Gems(5)),
        Thing("Gift", static () => Keepsakes.Gift("#1F8A5A", "#8FE87A", "#FFE27A")),
        Thing("GiftVip", static () => Keepsakes.Gift("#6A2EB8", "#C08AFF", "#FFD25E")),
        Thing("Type", static () => Keepsakes.Type("#A8621E", "#FFD27A", Signs.Gold)),
        .. Enumerable.Range(1, MostCandles).Select(static lit => Thing($"Lamp_{lit}", () => Keepsakes.Lamp(lit))),
    ];

    /// <summary>What all run for.</summary>
    public static readonly Model LastPage = Thing("LastPage", static () => Keepsakes.Scroll(Signs.Script));

    /// <summary>What lies in the bag, by its name there: "Bag_FE_Wood".</summary>
    public static readonly Model[] Belongings =
    [
        Own("FE_Metal", static () => Keepsakes.Type("#A8621E", "#FFD27A", Signs.Gold)),
        Own("FE_Wood", static () => Keepsakes.Type("#6E3420", "#D0905A", Signs.Wood)),
        Own("FE_Soil", static () => Keepsakes.Type("#8A5A3E", "#E0B890", Signs.Soil)), Own("FE_Water", static () => Keepsakes.Scroll(Signs.Water, "#2F8CF0")),
        Own("FE_Fire", static () => Keepsakes.Type("#8E1420", "#FF6A4E", Signs.Fire, 1)),
        Own("PetFood_Medium", Keepsakes.RiceBowl), Own("PetFood_Big", Keepsakes.Bucket),
        Own("PowerUp_0", Keepsakes.Firecrackers),
        Own("PowerUp_2", Keepsakes.Spectacles),
        Own("PowerUp_3", static () => Keepsakes.Scroll(Signs.Good)),
        Own("PowerUp_4", Keepsakes.Socks),
    ];

    /// <summary>"Seal_gold" to "Seal_soil", as their icons are called.</summary>
    public static readonly Model[] Seals =
    [
        Seal("gold", "#C8861E", "#FFF08A", Signs.Gold), Seal("wood", "#2E7A3E", "#A8E88A", Signs.Wood), Seal("water", "#1F5FC8", "#9BE4FF", Signs.Water),
        Seal("fire", "#C8202E", "#FF9A7A", Signs.Fire), Seal("soil", "#8A5A2E", "#F0C88A", Signs.Soil),
    ];

    /// <summary>All five in a ring: whichever way it is turned, one shows its sign.</summary>
    public static readonly Model SealRing = new("Stage_Seals", static () =>
    {
        (string Low, string High, Cell Sign)[] seals =
        [
            ("#C8861E", "#FFF08A", Signs.Gold), ("#2E7A3E", "#A8E88A", Signs.Wood), ("#1F5FC8", "#9BE4FF", Signs.Water),
            ("#C8202E", "#FF9A7A", Signs.Fire), ("#8A5A2E", "#F0C88A", Signs.Soil),
        ];
        var ring = new Sculpt { Sheet = Signs.Sheet, Outline = 0.012f };
        for (var i = 0; i < seals.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / seals.Length);
            ring.AddAt(Keepsakes.Seal(seals[i].Low, seals[i].High, seals[i].Sign), new(sin * 0.52f, 0.27f, cos * 0.52f), i * 360f / seals.Length, 0.84f);
        }

        return ring.Bake();
    });

    /// <summary>"Medal_Bronze" to "Medal_Ace", by groups of the ladder.</summary>
    public static readonly Model[] Medals =
    [
        Medal("Bronze", "#8E4A2A", "#F0A878", "#5A2E3E", 4),
        Medal("Silver", "#7E8CB0", "#F4F8FF", "#3A4A7E", 5),
        Medal("Gold", "#E0861E", "#FFEC6E", "#8E1F34", 5),
        Medal("Platinum", "#3FA8A0", "#D8FFF4", "#1F5A6E", 6),
        Medal("Diamond", "#2E7BFF", "#B8F4FF", "#2A2E8A", 6),
        Medal("Master", "#7A3FE0", "#E8C4FF", "#3A1A6A", 7),
        Medal("Ace", "#D8263E", "#FFD25E", "#5A0F2E", 8),
    ];

    private static Model Thing(string name, Func<Sculpt> make) => new($"Stage_{name}", () => make().Bake());

    private static Model Own(string name, Func<Sculpt> make) => new($"Bag_{name}", () => make().Bake());

    private static Model Seal(string name, string low, string high, Cell sign) => new($"Seal_{name}", () => Keepsakes.Seal(low, high, sign).Bake());

    private static Model Medal(string name, string low, string high, string field, int points) =>
        new($"Medal_{name}", () => Keepsakes.Medal(low, high, field, points).Bake());
}
