using Tallowen.Engine.Art;

namespace Tallowen.Run.Track.Collectables;

/// <summary>The things to collect as they stand on the road.</summary>
public static class CollectableTemplates
{
    /// <summary>The usual tip; copper would be lost on brown roads.</summary>
    public static readonly Template CoinIron = Coin(nameof(CoinIron), Pickups.CoinGold, 1);
    public static readonly Template CoinSilver = Coin(nameof(CoinSilver), Pickups.CoinSilver, 2);
    public static readonly Template CoinGold = Coin(nameof(CoinGold), Pickups.CoinFly, 5);
    public static readonly Template CoinBigGold = Coin(nameof(CoinBigGold), Pickups.CoinBigGold, 20);

    /// <summary>Flutters over the road; only who jumps gets it.</summary>
    public static readonly Template CoinFly = Coin(nameof(CoinFly), Pickups.CoinFly, 10);

    /// <summary>A savings doll: the dearest find of the road.</summary>
    public static readonly Template CoinDoll = Coin(nameof(CoinDoll), Pickups.CoinDoll, 50);
    public static readonly Template ScoreSmall1 = Snack(CollectableGPEType.ScoreSmall1, Pickups.ScoreSmall1, 10);
    public static readonly Template ScoreSmall2 = Snack(CollectableGPEType.ScoreSmall2, Pickups.ScoreSmall2, 10);
    public static readonly Template ScoreSmall3 = Snack(CollectableGPEType.ScoreSmall3, Pickups.ScoreSmall3, 10);
    public static readonly Template ScoreSmall4 = Snack(CollectableGPEType.ScoreSmall4, Pickups.ScoreSmall4, 10);
    public static readonly Template ScoreMedium1 = Snack(CollectableGPEType.ScoreMedium1, Pickups.ScoreMedium1, 40);
    public static readonly Template ScoreMedium2 = Snack(CollectableGPEType.ScoreMedium2, Pickups.ScoreMedium2, 40);
    public static readonly Template ScoreMedium3 = Snack(CollectableGPEType.ScoreMedium3, Pickups.ScoreMedium3, 40);
    public static readonly Template ScoreMedium4 = Snack(CollectableGPEType.ScoreMedium4, Pickups.ScoreMedium4, 40);
    public static readonly Template ScoreFly = Snack(CollectableGPEType.ScoreFly, Pickups.ScoreFly, 60);
    public static readonly Template Diamond = Make(
        nameof(Diamond), Pickups.Diamond, () => new DiamondItem { gpeType = CollectableGPEType.Diamond, enableRotate = true, rotateSpeed = 200 });

    public static readonly Template Treasure = Make(nameof(Treasure), Pickups.Treasure, static () => new TreasureItem
    {
        flyFxTemplate = TrackEffects.Shine, gpeType = CollectableGPEType.Treasure, enableRotate = true, rotateSpeed = 60,
    });

    /// <summary>What starts a timed effect; ItemHP heals.</summary>
    public static readonly (CollectableGPEType Type, Template Template)[] PowerUps =
    [
        PowerUp(CollectableGPEType.ItemHP, Pickups.ItemHp, EffectType.HPModifyEffect),
        PowerUp(CollectableGPEType.ItemMagnet, Pickups.ItemMagnet, EffectType.MagnetEffect),
        PowerUp(CollectableGPEType.ItemRevert, Pickups.ItemRevert, EffectType.ScoreScaleModifyEffect),
        PowerUp(CollectableGPEType.ItemDef, Pickups.ItemDef, EffectType.ShieldEffect),
        PowerUp(CollectableGPEType.ItemRush, Pickups.ItemRush, EffectType.BoostPlayerStateEffect),
        PowerUp(CollectableGPEType.ItemDouble, Pickups.ItemDouble, EffectType.DoubleScoreEffect),
        PowerUp(CollectableGPEType.ItemChange, Pickups.ItemChange, EffectType.DangerConvertEffect),
        PowerUp(CollectableGPEType.ItemGold, Pickups.ItemGold, EffectType.DoubleCoinEffect),
        PowerUp(CollectableGPEType.ItemStamp, Pickups.ItemStamp, EffectType.PerfectPlayerStateEffect),
        PowerUp(CollectableGPEType.FlyKey, Pickups.FlyKey, EffectType.FlyingPlayerStateEffect),
        PowerUp(CollectableGPEType.ItemGaint, Pickups.ItemGaint, EffectType.GaintPlayerStateEffect),
        PowerUp(CollectableGPEType.ItemDriving, Pickups.ItemDriving, EffectType.DrivingPlayerStateEffect),
    ];

    public static readonly Template Riddle = Make(nameof(Riddle), Pickups.Riddle, static () => new PackageItem { enableRotate = true, rotateSpeed = 60 });

    /// <summary>Starts any of the timed effects; nobody knows which.</summary>
    public static readonly Template Surprise = Make(nameof(Surprise), Pickups.Surprise, static () => Effect(EffectType.Random));

    /// <summary>A bone for the pet; it is dropped, not laid out.</summary>
    public static readonly Template Bone = Make(nameof(Bone), Pickups.Bone, () => new DogFood { enableRotate = true, rotateSpeed = 200 }, falls: true);

    /// <summary>A flame for the street's lanterns; crates hold some.</summary>
    public static readonly Template Flame = Make(
        nameof(Flame), Pickups.Energy,
        () => new FeverEnergyItem { gpeType = CollectableGPEType.Energy, value = 5, enableRotate = true, rotateSpeed = 160 }, falls: true);

    /// <summary>The small coin that flies out of broken things.</summary>
    public static readonly Template FlyingCoin = Flying(nameof(FlyingCoin), Pickups.CoinGold);

    /// <summary>A heart that comes back.</summary>
    public static readonly Template FlyingHeart = Flying(nameof(FlyingHeart), Pickups.ItemHp);

    /// <summary>A rune of the place: green in the woods, orange in the valley, blue in the town.</summary>
    public static readonly Template Energy = new($"Collectable/{nameof(Energy)}", static () =>
    {
        SceneObject[] looks = [.. new[] { "#B8FFB0", "#FFFFFF", "#B0D8FF" }.Select(static tint => new SceneObject("Look")
        {
            Components = [new ModelRenderer { model = Pickups.Rune, tint = Color.Hex(tint) }],
        })];
        var made = Build(
            nameof(Energy), null,
            new Energy
            {
                gpeType = CollectableGPEType.Energy, enableRotate = true, rotateSpeed = 120,
                models = looks, flyMoveTemplate = Flying("FlyingRune", Pickups.Rune),
            },
            falls: false);
        foreach (var look in looks) made.Find("Model")!.Hang(look);
        return made;
    });

    /// <summary>What each kind is on the road, and how many are ready.</summary>
    public static readonly CollectableItemSpawner.CollectableItemConfig[] All =
    [
        new(CollectableGPEType.CoinIron, CoinIron, 90),
        new(CollectableGPEType.CoinSilver, CoinSilver, 32),
        new(CollectableGPEType.CoinGold, CoinGold, 24),
        new(CollectableGPEType.CoinBigGold, CoinBigGold, 3),
        new(CollectableGPEType.ScoreSmall1, ScoreSmall1),
        new(CollectableGPEType.ScoreSmall2, ScoreSmall2),
        new(CollectableGPEType.ScoreSmall3, ScoreSmall3),
        new(CollectableGPEType.ScoreSmall4, ScoreSmall4),
        new(CollectableGPEType.ScoreMedium1, ScoreMedium1, 3),
        new(CollectableGPEType.ScoreMedium2, ScoreMedium2, 3),
        new(CollectableGPEType.ScoreMedium3, ScoreMedium3, 3),
        new(CollectableGPEType.ScoreMedium4, ScoreMedium4, 3), new(CollectableGPEType.Diamond, Diamond, 2),
        new(CollectableGPEType.CoinFly, CoinFly, 8),
        new(CollectableGPEType.CoinDoll, CoinDoll, 1),
        new(CollectableGPEType.ScoreFly, ScoreFly, 4),
        new(CollectableGPEType.Energy, Energy, 1),
        new(CollectableGPEType.Treasure, Treasure, 2),
        .. PowerUps.Select(static item => new CollectableItemSpawner.CollectableItemConfig(item.Type, item.Template, 2)),
    ];

    private static Template Coin(string name, Model model, int value)
    {
        var type = Enum.Parse<CollectableGPEType>(name);
        return Make(name, model, () => new CoinItem { gpeType = type, value = value, enableRotate = true, rotateSpeed = 200, sectionScore = 5 });
    }

    private static Template Snack(CollectableGPEType type, Model model, float value) =>
        Make(type.ToString(), model, () => new ScoreItem { gpeType = type, value = value, enableRotate = true, rotateSpeed = 90, sectionScore = 10 });

    private static (CollectableGPEType Type, Template Template) PowerUp(CollectableGPEType type, Model model, EffectType effect) =>
        (type, Make(type.ToString(), model, () =>
        {
            var item = Effect(effect);
            item.gpeType = type;
            return item;
        }));

    private static CollectableEffectItem Effect(EffectType effect) => new()
    {
        itemType = effect, enableRotate = true, rotateSpeed = 90, glowFxTemplate = TrackEffects.Shine, fxVisibleDistance = 45, checkInterval = 0.3f,
    };

    private static Template Make(string name, Model model, Func<CollectableItem> item, bool falls = false) =>
        new($"Collectable/{name}", () => Build(name, model, item(), falls));

    private static SceneObject Build(string name, Model? model, CollectableItem item, bool falls)
    {
        var shown = item.model = new SceneObject("Model")
        {
            Layer = Layers.Items, Components = [.. model is null ? Array.Empty<Component>() : [new ModelRenderer { model = model }]],
        };
        var made = new SceneObject(name)
        {
            Tag = Tags.Collectable,
            Layer = Layers.Items,
            Components = [item, new Collider { shape = Volume.Sphere(0.75f), isTrigger = true }, new SplineMoveItem { Enabled = false }],
            Children = [shown],
        };
        if (falls)
            made.Add(new ItemDropping
            {
                rotatePivot = shown, linearForce = 5, fallAcceleration = -14, moveSpeed = -2,
                upSpeed = [3.4f, 2], animationSpeed = new(120, 260), closeSpeed = 3,
            });
        return made;
    }

    private static Template Flying(string name, Model model) => new($"Collectable/{name}", () => new SceneObject(name)
    {
        Scale = new(0.7f),
        Components = [new SplineMoveItem { Enabled = false }],
        Children = [new SceneObject("Model") { Components = [new ModelRenderer { model = model, castsShadow = false }] }],
    });
}
