namespace Tallowen.Data.Tables.Checks;

/// <summary>Each step up has its price, and the figures that mark the top are those of the last step.</summary>
internal sealed class UpgradeRules : IContentCheck
{
    private const int MostStages = 4;

    public IEnumerable<ContentProblem> Problems(GameDataSet data) =>
    [
        .. data.characterItemUpgradeDataDictionary.Values.Must(
            row => ArePaid(row.Payments, row.MaxLevel), "Each level below the top needs a price, and the top a default price of 0"),
        .. data.characterItemUpgradeDataDictionary.Values.Must(row => row.MaxHP == row.HP.GetValue(row.MaxLevel)
            && row.MaxPowerUpDuration == row.PowerUpDuration.GetValue(row.MaxLevel)
            && row.MaxFightingCapacity == row.FightingCapacity.GetValue(row.MaxLevel), TopDiffers),
        .. data.WeaponItemUpgradeDataDictionary.Values.Must(
            row => ArePaid(row.CurrencyColumn, row.MaxLevel), "Each level below the top needs a price, and the top a default price of 0"),
        .. data.WeaponItemUpgradeDataDictionary.Values.Must(row => row.MaxAttack == row.Attack.GetValue(row.MaxLevel)
            && row.MaxAttackSpeed == row.AttackSpeed.GetValue(row.MaxLevel)
            && row.MaxFightingCapacity == row.FightingCapacity.GetValue(row.MaxLevel), TopDiffers),
        .. data.WeaponItemStarUpgradeDataDictionary.Values.Must(
            row => row.MaxAttack == row.Attack.GetValue(row.MaxStarLevel) && row.MaxFightingCapacity == row.FightingCapacity.GetValue(row.MaxStarLevel),
            TopDiffers),
        .. data.WeaponItemStarUpgradeDataDictionary.Values.Must(
            row => row.MaxStarLevel <= MostStages && row.AttackIDs.Count == row.MaxStarLevel && row.AssetData.Count == row.MaxStarLevel,
            $"A weapon has at most {MostStages} stages, each with its model and its attack"),
        .. data.WeaponItemStarUpgradeDataDictionary.Values.Must(
            row => HasCosts(row, data.WeaponItemDataDictionary.GetValueOrDefault(row.ItemID)),
            "Each stage below the top needs its price and its materials"),
        .. data.petItemUpgradeDataDictionary.Values.Must(
            row => row.MaxExp == Enumerable.Range(1, row.MaxLevel - 1).Sum(level => row.ExpColumn.GetValue(level)),
            "MaxExp must be the sum of all steps"),
        .. data.petItemUpgradeDataDictionary.Values.Must(
            row => row.MaxExp % SmallestMeal(data) == 0, "MaxExp must be made of whole pieces of the smallest food, or no pet is ever full"),
        .. data.petItemUpgradeDataDictionary.Values.Must(row => row.MaxFightingCapacity == row.FightingCapacity.GetValue(row.MaxLevel), TopDiffers),
        .. data.petItemStarUpgradeDataDictionary.Values.Must(
            row => Counts(row.CostColumn, 1, row.MaxStarLevel) && Counts(row.FragmentCostColumn, 1, row.MaxStarLevel),
            "Each star below the top needs its price and its materials, from row 1 on"),
        .. data.pickUpItemUpgradeDataDictionary.Values.Must(
            row => Counts(row.CostColumn, 0, row.MaxLevel - 1), "Each level below the top needs its materials, from row 0 on"),
        .. data.activeSkillItemDataDictionary.Values.Must(
            row => row.SkillMaxValue == Last(row.StarUpValueColumn) && row.ExtraMaxValue == Last(row.ExtraValueColumn), TopDiffers),
        .. data.petSkillItemDataDictionary.Values.Must(
            row => row.MaxCoolDown == Last(row.CoolDownColumn) && row.MaxPara == Last(row.SkillParaColumn), TopDiffers),
    ];

    private const string TopDiffers = "Its Max value must equal the last value exactly, or the mark of the top never shows";

    private static int SmallestMeal(GameDataSet data) =>
        data.fragmentItemDataDictionary.Values.Select(static row => row.ExpProvideData?.Exp ?? 0).Where(static exp => exp > 0).DefaultIfEmpty(1).Min();

    private static bool ArePaid(ObjectListDataColumn<Payment> prices, int top) =>
        Enumerable.Range(1, top - 1).All(level => prices.GetValue(level)?.Price > 0) && prices.GetValue(top)?.Price == 0;

    private static bool HasCosts(WeaponEvolveUpgradeData row, WeaponItemData? weapon) =>
        weapon is not null && row.CostColumn.Count == row.MaxStarLevel - weapon.InitStarLevel && row.CostFramentColumn.Count == row.CostColumn.Count;

    private static bool Counts(ListDataColumn<int> costs, int first, int top) =>
        costs.rowStart == first && costs.valueList?.Count == top - first && costs.valueList.TrueForAll(cost => cost > 0);

    private static float? Last(ListDataColumn<float> column) => column.valueList?.LastOrDefault();
}
