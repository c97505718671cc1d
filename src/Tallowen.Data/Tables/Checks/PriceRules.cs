namespace Tallowen.Data.Tables.Checks;

/// <summary>Everything costs something that players can pay, and no round trip earns money.</summary>
internal sealed class PriceRules : IContentCheck
{
    private const string FirstHero = "MC_PAV";
    private const string FirstPet = "PET_Roll";
    private const string FirstWeapon = "WP_Page";

    public IEnumerable<ContentProblem> Problems(GameDataSet data) =>
    [
        .. data.shopItemDataDictionary.Values.Must(
            offer => offer.Currency != CurrencyType.CNY && offer.IntPrice > 0 && offer.IntPrice == offer.GeneralPrice,
            "An offer's price must be whole, in gold or diamonds, and above 0"),
        .. data.characterItemDataDictionary.Values.Must(hero => hero.ItemID == FirstHero || IsPaid(hero.Payments), "Only the first hero is free"),
        .. data.petItemDataDictionary.Values.Must(pet => pet.ItemID == FirstPet || IsPaid(pet.Payments), "Only the first pet is free"),
        .. data.WeaponItemDataDictionary.Values.Must(weapon => weapon.ItemID == FirstWeapon || IsPaid(weapon.Payments), "Only the first weapon is free"),
        .. data.accessoryDictionary.Values.Must(
            item => item.Payment is null || IsPaid([item.Payment]), "Leave the price out when it isn't sold: 0 gives it away"),
        .. data.gachaboxDictionary.Values.Select(box => box.Config)
            .Must(draw => draw.Type == GachaboxType.TutorialPet || IsPaid([draw.OncePrice, draw.MultiplePrice]), "Only the first draw is free"),
        .. data.levelChapterDataDictionary.Values.Must(chapter => chapter.ChapterID == 1 || IsPaid([chapter.UnlockPayment]), "Only the first chapter is free"),
        .. RowRules.Must(
            data.reviveItemDataDictionary.Values.FirstOrDefault()?.ItemPayment is { Currency: CurrencyType.Diamond, Price: 2 },
            "The panel says that getting up costs 2 diamonds"),
        .. data.characterItemDataDictionary.Values.Must(
            hero => data.GetAccessoryData(hero.DefaultFashionID)?.SellPrice == 0, "A hero's own outfit can't be bought again, so it must sell for 0"),
        .. data.currencyItemDataDictionary.Values.Must(
            bundle => EndsBy(bundle, row => data.currencyItemDataDictionary.GetValueOrDefault(row.Extra ?? "")), "Its Extra leads back to itself"),
        .. data.heartItemDataDictionary.Values.Must(
            bundle => EndsBy(bundle, row => data.heartItemDataDictionary.GetValueOrDefault(row.Extra ?? "")), "Its Extra leads back to itself"),
        .. data.currencyItemDataDictionary.Values.Must(bundle => bundle.Extra != "", "Leave Extra out: an empty text shows a bonus of 0"),
        .. data.heartItemDataDictionary.Values.Must(bundle => bundle.Extra != "", "Leave Extra out: an empty text shows a bonus of 0"),
        .. data.packageItemDataDictionary.Values.Must(
            package => package.Data.TrueForAll(reward => reward.ItemType != ItemType.Package), "A package can't hold packages"),
        .. data.packageItemDataDictionary.Values.Must(
            package => package.ItemCategory == PackageCategoryFlag.None || data.GetPackageItemData(package.ItemCategory) == package,
            "Another package has its category"),
        .. data.advertisementItemDictionary.Values.Must(
            clip => clip.DailyCount >= (clip.EnableDailyCount ? 1 : 999), "A DailyCount of 0 means used up: without a limit it is 999"),
        .. data.powerUpItemDataDictionary.Values.Must(
            item => item is not { useMode: UseMode.AutoUse, effectOpportunity: EffectOpportunity.GameOver },
            "Everybody would get it free each time he gets up"),
        .. MoneyCantBeMadeByTrading(data),
        .. BoxesSellForLessThanTheyCost(data),
        .. data.questionItemDictionary.Values.SelectMany(box => box.EntryList).Must(
            question => question.GetAllPayment is { Currency: CurrencyType.Gold } price && LeastGoldLeft(data, question) >= price.Price,
            "The cards that are left must hold the gold that they cost, whichever was turned over"),
        .. WeaponsAreWorthTheirGold(data),
        .. WhatIsAskedForIsGivenSomewhere(data),
        .. WaysGiveWhatTheyPromise(data),
    ];

    private static bool IsPaid(List<Payment> prices) => prices.Count > 0 && prices.TrueForAll(price => price.Price > 0 && price.Currency != CurrencyType.CNY);

    private static bool EndsBy<TRow>(TRow first, Func<TRow, TRow?> next)
        where TRow : class
    {
        var row = next(first);
        for (var steps = 0; row is not null && steps < 10; steps++) row = next(row);
        return row is null;
    }

    private static IEnumerable<ContentProblem> WhatIsAskedForIsGivenSomewhere(GameDataSet data)
    {
        var rows = DataManager.Instance.Reader.Rows.Keys;
        var given = rows.OfType<Reward>().Select(reward => reward.ItemID)
            .Concat(rows.OfType<PrizeEntry>().Where(prize => prize.Weight > 0).Select(prize => prize.ItemID))
            .Concat(data.shopItemDataDictionary.Values.Select(offer => offer.ItemRef.ItemID)).ToHashSet();
        return
        [
            .. rows.OfType<Exchange>().Must(cost => cost.Prices == 0 || given.Contains(cost.ItemID), cost => $"Nobody is ever given {cost.ItemID}"),
            .. rows.OfType<WeaponFragment>().Must(cost => given.Contains(cost.ItemID), cost => $"Nobody is ever given {cost.ItemID}"),
            .. data.petItemStarUpgradeDataDictionary.Values.Must(
                stars => given.Contains(stars.FragmentID), stars => $"Nobody is ever given {stars.FragmentID}"),
        ];
    }

    /// <summary>Who looks for a material pays at the place that he is sent to.</summary>
    private static IEnumerable<ContentProblem> WaysGiveWhatTheyPromise(GameDataSet data)
    {
        var rows = DataManager.Instance.Reader.Rows.Keys;
        return [.. Must("WAY_Box", rows.OfType<TimeGachaboxEntry>()), .. Must("WAY_PetDraw", rows.OfType<GachaboxEntry>())];

        IEnumerable<ContentProblem> Must(string way, IEnumerable<PrizeEntry> prizes) => data.fragmentItemDataDictionary.Values.Must(
            item => !item.Ways.Contains(way) || prizes.Any(prize => prize.ItemID == item.ItemID), item => $"{way} never gives {item.ItemID}");
    }

    /// <summary>Who can pay has made his first weapon stronger by then: what he buys must not be weaker than the same gold makes that one.</summary>
    private static IEnumerable<ContentProblem> WeaponsAreWorthTheirGold(GameDataSet data)
    {
        if (!data.WeaponItemUpgradeDataDictionary.TryGetValue(FirstWeapon, out var first)) return [];
        return
            from weapon in data.WeaponItemDataDictionary.Values
            where weapon.ItemID != FirstWeapon
            let gold = weapon.Payments.Where(price => price.Currency == CurrencyType.Gold).Sum(price => price.Price)
            let rival = first.Attack.GetValue(LevelFor(gold))
            where data.WeaponItemUpgradeDataDictionary.GetValueOrDefault(weapon.ItemID)?.Attack.GetValue(weapon.InitLevel) < rival
            select new ContentProblem(weapon, $"Its first level is too weak: for {gold} gold the first weapon gets an attack of {rival}");

        int LevelFor(int gold)
        {
            var level = 1;
            while (level < first.MaxLevel && (gold -= first.CurrencyColumn.GetValue(level)?.Price ?? 0) >= 0) level++;
            return level;
        }
    }

    private static IEnumerable<ContentProblem> MoneyCantBeMadeByTrading(GameDataSet data)
    {
        var discounts = data.specialItemDataDictionary.Values.Where(item => item.ItemCategory == SpecialItemData.Category.GoldOnSaleDiscount);
        var goldForADiamond = Rates(data, CurrencyType.Gold, discounts.Select(item => item.ExtraInfo.FloatValue).Append(1).Min()).Max();
        var diamondsForAGold = Rates(data, CurrencyType.Diamond, discount: 1).Max();
        return RowRules.Must(
            goldForADiamond * diamondsForAGold < 1,
            $"A diamond buys up to {goldForADiamond:0.#} gold, and {1 / diamondsForAGold:0.#} gold buy a diamond: trading back and forth makes money");
    }

    /// <summary>How much gold a diamond buys, or the other way round, offer by offer; what is sold only once can't be traded.</summary>
    private static IEnumerable<double> Rates(GameDataSet data, CurrencyType bought, float discount) =>
        from offer in data.shopItemDataDictionary.Values
        where offer.Currency != bought && offer.IntPrice > 0
        select offer.ItemRef.ItemType switch
        {
            ItemType.Currency => AmountOf(data, offer.ItemRef.ItemID, bought) / Math.Ceiling(offer.IntPrice * discount),
            ItemType.Package when data.GetPackageItemData(offer.ItemRef.ItemID) is { IsRepeatBuy: true } package =>
                package.Data.Where(reward => reward.ItemType == ItemType.Currency)
                    .Sum(reward => (double)reward.Amount * AmountOf(data, reward.ItemID, bought)) / offer.IntPrice,
            _ => 0,
        };

    /// <summary>What all prizes of a box bring on average to a player who owns every weapon already and sells them.</summary>
    private static IEnumerable<ContentProblem> BoxesSellForLessThanTheyCost(GameDataSet data)
    {
        var goldForADiamond = 1 / Rates(data, CurrencyType.Diamond, discount: 1).Max();
        return
            from box in data.timeGachaboxDictionary.Values
            let price = box.Config.payment.Price * (box.Config.payment.Currency == CurrencyType.Diamond ? goldForADiamond : 1)
            where price > 0
            let value = (box.Config.normalRandom * Average(box.EntryList)) + (box.Config.specialRandom * Average(box.SpecialEntryList))
            where value >= price
            select new ContentProblem(box.Config, $"Its prizes sell for {value:0} gold, more than the {price:0} that it costs");

        double Average(List<TimeGachaboxEntry> prizes) =>
            prizes.Sum(prize => prize.Weight * ValueOf(prize.ItemType, prize.ItemID, prize.Amount)) / prizes.Sum(prize => prize.Weight);

        double ValueOf(ItemType type, string itemID, int amount) => amount * type switch
        {
            ItemType.Currency => AmountOf(data, itemID, CurrencyType.Gold) + (AmountOf(data, itemID, CurrencyType.Diamond) * goldForADiamond),
            ItemType.Fragment => data.GetFragmentItemData(itemID)?.SellPrice ?? 0,
            ItemType.PowerUpItem => data.GetPowerUpItemData(itemID)?.SellPrice ?? 0,
            ItemType.Accessory => data.GetAccessoryData(itemID)?.SellPrice ?? 0,
            ItemType.Weapon when data.GetWeaponParts(itemID) is { } parts => ValueOf(parts.ItemType, parts.ItemID, parts.Amount),
            _ => 0,
        };
    }

    /// <summary>After the best card.</summary>
    private static double LeastGoldLeft(GameDataSet data, QuestionItemData question)
    {
        double[] cards =
        [
            .. question.RewardItems.Where(card => card.ItemType == ItemType.Currency)
                .Select(card => card.Amount * AmountOf(data, card.ItemID, CurrencyType.Gold)),
        ];
        return cards.Sum() - cards.DefaultIfEmpty().Max();
    }

    private static double AmountOf(GameDataSet data, string itemID, CurrencyType bought) =>
        data.currencyItemDataDictionary.TryGetValue(itemID, out var row) && row.CurrencyType == bought
            ? row.Amount + (row.Extra is { } extra ? AmountOf(data, extra, bought) : 0)
            : 0;
}
