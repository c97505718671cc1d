namespace Tallowen.Menus.Bag;

/// <summary>What the bag tells of the entry that was chosen, as it was when it was chosen.</summary>
public sealed class BagItemSellItemModel : BindableObject
{
    public string Name { get; set => SetProperty(ref field, value); } = "";

    public string Desc { get; set => SetProperty(ref field, value); } = "";

    public string BagDesc { get; set => SetProperty(ref field, value); } = "";

    public int Count { get; set => SetProperty(ref field, value); }

    public string GradeIconName { get; set => SetProperty(ref field, value); } = "";

    public bool IsUseGradeIcon { get; set => SetProperty(ref field, value); }

    public string FrameBgName { get; set => SetProperty(ref field, value); } = "";

    public string IconBgName { get; set => SetProperty(ref field, value); } = "";

    public string IconName { get; set => SetProperty(ref field, value); } = "";

    public int SellPrices { get; set => SetProperty(ref field, value); }

    public void SetGameBagItemInfo(IBagItemCollect other)
    {
        var item = (IItem)other;
        Name = item.Name;
        Desc = other.Desc;
        Count = other.Count;
        GradeIconName = other.GradeIconName;
        IsUseGradeIcon = other.IsUseGradeIcon;
        IconBgName = item.IconBgName;
        IconName = item.IconName;
        BagDesc = other.BagDesc;
    }
}
