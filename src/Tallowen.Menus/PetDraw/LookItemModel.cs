namespace Tallowen.Menus.PetDraw;

/// <summary>What one of several looks has found.</summary>
public sealed class LookItemModel(GachaboxReplyMessage look) : RewardItemModel(new Reward(look.ItemType, look.ItemID, look.Amount))
{
    public bool IsNewcomer => look is { IsNewItem: true, ItemType: ItemType.Pet };

    /// <summary>It lives with the player already: its footprints come instead.</summary>
    public bool IsExchanged => look.ExchangeItemType != ItemType.None;
}
