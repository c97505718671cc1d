namespace Tallowen.Menus.Bag;

/// <summary>A weapon among the things of the bag: it can be looked at there, but not sold.</summary>
public sealed class BagWeaponModel(WeaponItemModel weapon) : BindableObject, IBagItemCollect, IItem
{
    public ItemType ItemType => weapon.ItemType;

    public string ItemID => weapon.ItemID;

    /// <summary>The rack of another hero hides it: here he reads whose it is.</summary>
    public string Name => BagManager.Instance.CharacterItemList.FirstOrDefault(hero => weapon.IsExclusive && weapon.Suits(hero)) is { } owner
        ? $"{owner.Name}的{weapon.WeaponName}"
        : weapon.WeaponName;

    public string IconName => weapon.IconName;

    public string IconBgName => "";

    public string Desc => weapon.NestWeaponItemData.Description;

    public string BagDesc => weapon.NestWeaponItemData.BagDescription;

    public int Count => IsOwned ? 1 : 0;

    public bool IsOwned => weapon.IsOwnItem;

    public bool IsUseGradeIcon => true;

    public string GradeIconName => weapon.GradeImageName;

    public string GradeImageName => weapon.GradeItemImageName;

    public int SellPrices => 0;

    public ICommand? ClickCommand { get; set; }

    public ICommand? ClickIconCommand { get; set; }

    internal string AssetName => weapon.AssetName;

    /// <summary>It may have been bought meanwhile.</summary>
    internal void Refresh() => NotifyAllPropertiesChanged();
}
