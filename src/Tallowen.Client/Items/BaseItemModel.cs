namespace Tallowen.Client.Items;

/// <summary>Base of cells that show some item, whatever its kind.</summary>
public class BaseItemModel : BindableObject
{
    public virtual ItemType ItemType
    {
        get => ItemType.None;
        set { }
    }

    public virtual string ItemID
    {
        get => "";
        set { }
    }

    public virtual string IconName
    {
        get => "";
        set { }
    }

    public virtual string Name
    {
        get => "";
        set { }
    }

    /// <summary>How many of an item the player holds; 0 for kinds that aren't counted.</summary>
    public static int GetItemCount(ItemType itemType, string itemID) => itemType switch
    {
        ItemType.Fragment => BagManager.Instance.GetFragmentItemCount(itemID),
        ItemType.PowerUpItem => BagManager.Instance.PowerUpItemDic.GetValueOrDefault(itemID)?.Count ?? 0,
        ItemType.Currency => GetBalance(itemID),
        ItemType.Accessory => BagManager.Instance.GetAccessoryItemCount(itemID),
        _ => 0,
    };

    /// <summary>The same for this cell, which doesn't count accessories.</summary>
    public int ItemCount() => ItemType == ItemType.Accessory ? 0 : GetItemCount(ItemType, ItemID);

    private static int GetBalance(string itemID)
    {
        var balance = GameDataSet.Instance.GetCurrencyItemData(itemID)?.CurrencyType switch
        {
            CurrencyType.Gold => PlayerCharacter.Instance.Gold,
            CurrencyType.Diamond => PlayerCharacter.Instance.Diamond,
            _ => 0,
        };
        return (int)Math.Min(balance, int.MaxValue);
    }
}
