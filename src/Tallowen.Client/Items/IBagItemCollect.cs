namespace Tallowen.Client.Items;

/// <summary>Something that lies in the bag in some number.</summary>
public interface IBagItemCollect
{
    string Desc { get; }

    string BagDesc { get; }

    int Count { get; }

    bool IsUseGradeIcon { get; }

    string GradeIconName { get; }

    string GradeImageName { get; }

    /// <summary>In gold, each.</summary>
    int SellPrices { get; }

    ICommand? ClickCommand { get; set; }
}
