namespace Tallowen.Menus.WeaponMenu;

// What the selected weapon can do. One that isn't owned shows what it could become.
public sealed partial class WeaponViewModel
{
    public string WeaponName => SelectItem?.WeaponName ?? "";

    public bool IsOwned => SelectItem is { IsOwnItem: true };

    public bool IsEquiped => SelectItem is { IsEquiped: true };

    public string GradeImageName => SelectItem?.GradeImageName ?? "";

    /// <summary>Which first win still brings the weapon: nobody should buy it days before, unknowing.</summary>
    public string PrizeText => GameStateManager.Instance.LevelNodeList.FirstOrDefault(level =>
        level.NodeStarNumber == 0 && level.NestLevelData.FirstClearRewards.Exists(prize => prize.ItemID == SelectItem?.ItemID)) is { } giver
        ? $"{giver.LevelName}送"
        : "";

    public int WeaponMaxLevel => SelectItem?.MaxLevel ?? 0;

    public bool IsExclusive => ExclusiveRoleIconName.Length > 0;

    public string ExclusiveRoleIconName => SelectItem?.ExclusiveRoleIconName ?? "";

    public int Level => Of(static weapon => weapon.Level, static weapon => weapon.MaxLevel);

    public string LevelInfo => $"{Level}/{WeaponMaxLevel}";

    public float LevelShare => WeaponMaxLevel == 0 ? 0 : (float)Level / WeaponMaxLevel;

    public bool IsLevelMax => Of(static weapon => weapon.IsMaxLevel, static _ => true);

    public int FightingCapacity => IsOwned || SelectItem is not { } weapon
        ? FightingNow
        : weapon.NestWeaponUpgradeItemData.MaxFightingCapacity + weapon.EvolveMaxCapacity;

    public float Attack => IsOwned ? AttackNow : MaxAttack;

    public float NextAttack => Of(static weapon => weapon.NextAttack + weapon.EvolveAttack, Most);

    public float MaxAttack => SelectItem is { } weapon ? Most(weapon) : 0;

    public bool IsAttackMax => Of(static weapon => weapon.IsAttackMax, static _ => true);

    public float AttackSpeed => IsOwned ? AttackSpeedNow : MaxAttackSpeed;

    public float NextAttackSpeed => SelectItem?.NextAttackSpeed ?? 0;

    public int MaxAttackSpeed => SelectItem?.MaxAttackSpeed ?? 0;

    public bool IsAttackSpeedMax => Of(static weapon => weapon.IsAttackSpeedMax, static _ => true);

    // As he has it, or would have it once bought: then it lies in his hand at once.
    public float AttackNow => SelectItem is { } weapon ? weapon.Attack + weapon.EvolveAttack : 0;

    public float AttackSpeedNow => SelectItem?.AttackSpeed ?? 0;

    public int FightingNow => SelectItem is { } weapon ? weapon.FightingCapacity + weapon.EvolveFightingCapacity : 0;

    // After the next level, or in the end when it isn't his; empty when there is none.
    public string NextAttackText => !IsOwned ? $"{Attack:0.#}" : IsLevelMax || IsAttackMax ? "" : $"{NextAttack:0.#}";

    public string NextAttackSpeedText => !IsOwned ? $"{AttackSpeed:0%}" : IsLevelMax || IsAttackSpeedMax ? "" : $"{NextAttackSpeed:0%}";

    public string NextFightingText => !IsOwned ? $"{FightingCapacity}" : IsLevelMax || SelectItem is not { } weapon
        ? ""
        : $"{weapon.NestWeaponUpgradeItemData.FightingCapacity.GetValue(weapon.Level + 1) + weapon.EvolveFightingCapacity}";

    public int StarLevelIndex => SelectItem is { } weapon ? Math.Clamp(weapon.StarLevel, 0, weapon.MaxStarLevel) : 0;

    public string AttackCaption => Caption("威力");

    public string AttackSpeedCaption => Caption("出手");

    public string FightingCaption => Caption("战力");

    public string AttackIconName => SelectItem?.AttackIconName ?? "";

    public string AttackName => SelectItem?.AttackName ?? "";

    public string AttackDesc => SelectItem?.AttackDesc ?? "";

    public string BuyWeaponCost => PriceText(BuyWeaponCurrencyIcon, SelectItem?.BuyWeaponCost ?? 0);

    public string BuyWeaponCurrencyIcon => SelectItem?.BuyWeaponCurrencyIcon ?? "";

    public string UpgradeCost => PriceText(UpgradeCostIconName, SelectItem?.UpgradeCostPrice ?? 0);

    public string UpgradeCostIconName => SelectItem?.UpgradeCostIconName ?? "";

    internal static string PriceText(string icon, int price) => Format.Safe(GameDataSet.GetHintText("BtnBuyEmojiText"), icon, price);

    private static float Most(WeaponItemModel weapon) => weapon.MaxAttack + weapon.MaxEvolveAttack;

    private string Caption(string name) => IsOwned ? name : name + "到满级";

    private T? Of<T>(Func<WeaponItemModel, T> owned, Func<WeaponItemModel, T> unowned) =>
        SelectItem is not { } weapon ? default : weapon.IsOwnItem ? owned(weapon) : unowned(weapon);
}
