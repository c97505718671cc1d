namespace Tallowen.Data.Tables.Checks;

/// <summary>Heroes, pets and accessories fit what runs and menus do with them.</summary>
internal sealed class HeroRules : IContentCheck
{
    private const string OnlyWoman = "MC_MIL";

    // A longer effect is felt only where the effect asks for it.
    private static readonly string[] Abilities =
    [
        nameof(ModifyDataType.MagnetExtraDuration), nameof(ModifyDataType.ShieldExtraDuration),
        nameof(ModifyDataType.BoostExtraDuration), nameof(ModifyDataType.PerfectExtraDuration),
        nameof(ModifyDataType.DoubleCoinExtraDuration), nameof(ModifyDataType.DoubleScoreExtraDuration),
        nameof(ModifyDataType.DangerConvertExtraDuration), nameof(ModifyDataType.ScoreScaleExtraDuration),
    ];

    public IEnumerable<ContentProblem> Problems(GameDataSet data) =>
    [
        .. data.characterItemDataDictionary.Values.Must(
            hero => hero.IsFemale == (hero.ItemID == OnlyWoman), $"Only {OnlyWoman} is a woman: the others have no such clothes"),
        .. data.characterItemDataDictionary.Values.Must(
            hero => hero.DefaultFashionID != "" && hero.DefaultWeaponID != "" && hero.SkillID != "" && hero.PassivityID != ModifyDataType.None,
            "A hero needs an outfit, a weapon, a skill and a passive ability"),
        .. data.characterItemDataDictionary.Values.Must(
            hero => data.characterItemUpgradeDataDictionary.TryGetValue(hero.ItemID, out var levels) && levels.AbilityID != "",
            "A hero needs his levels, and a thing met on the road that lasts longer with him"),
        .. data.WeaponItemDataDictionary.Values.Must(
            weapon => data.WeaponItemUpgradeDataDictionary.ContainsKey(weapon.ItemID) && data.WeaponItemStarUpgradeDataDictionary.ContainsKey(weapon.ItemID),
            "A weapon needs its levels and stages"),
        .. data.petItemDataDictionary.Values.Must(
            pet => data.petItemUpgradeDataDictionary.ContainsKey(pet.ItemID) && data.petItemStarUpgradeDataDictionary.ContainsKey(pet.ItemID),
            "A pet needs its levels and stars"),
        .. data.pickUpItemDataDictionary.Values.Must(
            item => data.pickUpItemUpgradeDataDictionary.ContainsKey(item.ItemID), "A thing met on the road needs its levels"),
        .. data.pickUpItemDataDictionary.Values.Must(item => Abilities.Contains(item.AbilityType), item => $"No effect listens to {item.AbilityType}"),
        .. new[] { data.fashionAccessoryDictionary, data.headAccessoryDictionary, data.backAccessoryDictionary, data.shoesAccessoryDictionary }.SelectMany(
            SlotsCompareByPlace),
        .. data.petSkillItemDataDictionary.Values.Must(
            skill => !skill.IsReviveSkill || skill.CoolDownColumn.valueList?.TrueForAll(hearts => hearts >= 1) == true,
            "Its waiting time is the hearts that the runner gets up with: at least 1"),
        .. data.petSkillItemDataDictionary.Values.Must(
            skill => skill.IsApplyDragonRunes || skill.EffectNames.TrueForAll(effect => effect == "ScoreScaleModifyEffect"),
            "Its effects take no value, so they must keep their own duration"),
    ];

    private static IEnumerable<ContentProblem> SlotsCompareByPlace(Dictionary<string, AccessoryItemData> slot)
    {
        var first = slot.Values.FirstOrDefault();
        return slot.Values.Must(
            item => item.ExtraList.Select(extra => extra.ItemID).SequenceEqual(first!.ExtraList.Select(extra => extra.ItemID)),
            "All things of one slot must list the same extras in the same order: the preview compares them by place");
    }
}
