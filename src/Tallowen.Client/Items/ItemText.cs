namespace Tallowen.Client.Items;

/// <summary>What the tables say of an item of any kind.</summary>
/// <param name="LevelDesc">Null where the kind has none.</param>
public sealed record ItemText(string Icon, string Name, string Desc, string BagDesc, string? LevelDesc, WeaponSlot Grade = WeaponSlot.C)
{
    public const string HeartIcon = "Icon_tili";

    private const string HeartDesc = "故事模式消耗的体力";

    private static readonly Log Log = new(typeof(ItemText));

    public string IconBg { get; init; } = "";

    public bool Glows { get; init; }

    private static GameDataSet Data => GameDataSet.Instance;

    /// <summary>Null for kinds without a text, and for an item that no table has.</summary>
    public static ItemText? Of(ItemType type, string itemID)
    {
        switch (type)
        {
            case ItemType.Currency when Data.GetCurrencyItemData(itemID) is { } row:
                return new(row.IconName, row.Name, row.Description, row.Description, Hint("CurrencyLevelDesc"));
            case ItemType.Heart:
                return new(HeartIcon, "体力", HeartDesc, HeartDesc, Hint("HeartLevelDesc"));
            case ItemType.Character when Data.GetCharacterItemData(itemID) is { } row:
                return new(row.IconName, row.Description, row.Description, row.BagDescription, Hint("CharacterLevelDesc"), row.Grade);
            case ItemType.PowerUpItem when Data.GetPowerUpItemData(itemID) is { } row:
                return new(row.IconName, row.Name, row.Description, row.BagDescription, Hint("PowerUpItemLevelDesc"));
            case ItemType.PickUpItem when Data.GetPickUpItemData(itemID) is { } row:
                return new(row.IconName, row.Name, row.Description, row.BagDescription, Hint("PickUpItemLevelDesc"));
            case ItemType.Weapon when Data.GetWeaponItemData(itemID) is { } row:
                return new(row.IconName, row.Name, row.Description, row.BagDescription, row.BagDescription, row.Grade);
            case ItemType.Pet when Data.GetPetItemData(itemID) is { } row:
                return new(row.IconName, row.NameDesc, row.Description, row.BagDescription, Hint("PetLevelDesc"), row.Grade);
            case ItemType.Fragment when Data.GetFragmentItemData(itemID) is { } row:
                return new(row.IconName, row.Name, row.Description, row.BagDesc, Hint("FragmentLevelDesc"), row.Grade)
                {
                    IconBg = row.IconBGName, Glows = row.Type == FragmentType.Pet,
                };
            case ItemType.SpecialItem when Data.GetSpecialItemData(itemID) is { } row:
                return new(row.IconName, row.Name, row.Description, row.BagDescription, Hint("SpecialItemLevelDesc"));
            case ItemType.Accessory when Data.GetAccessoryData(itemID) is { } row:
                return new(row.IconName, row.Description, row.Description, row.BagDescription, null, row.Grade);
            case ItemType.Gachabox or ItemType.Package or ItemType.FeatureUnlock:
                return null;
            case ItemType.None:
                Log.Warning("Invalid ItemType.");
                return null;
            default:
                Log.Error($"There is no {type} {itemID}");
                return null;
        }
    }

    private static string Hint(string key) => GameDataSet.GetHintText(key);
}
