namespace Tallowen.Menus.Rewards;

/// <summary>Over the menus: the places that won things fly to, where the counters of the top bar lie.</summary>
public sealed class RewardFlights : IMenuPart
{
    public IEnumerable<SceneObject> Build()
    {
        SceneObject hearts = Counter("Hearts", -915), coins = Counter("Coins", -628), gems = Counter("Diamonds", -286);
        var bag = new Panel("Bag") { Place = Place.At(0.5f, 0, 0, 90, 120, 120) }.Build();
        var icons = new Panel("Icons").Build();
        return
        [
            new("Flights")
            {
                Components =
                [
                    new Canvas { depth = 30 },
                    new ItemFlyManager { flyItemParent = icons, heartTarget = hearts, coinTarget = coins, collectTarget = gems, fragmentTarget = bag },
                ],
                Children = [hearts, coins, gems, bag, icons],
            },
        ];
    }

    private static SceneObject Counter(string name, float x) => new Panel(name) { Place = Place.At(1, 1, x, -42, 60, 60) }.Build();
}
