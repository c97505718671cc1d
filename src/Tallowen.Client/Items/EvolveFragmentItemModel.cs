namespace Tallowen.Client.Items;

/// <summary>A material that a weapon's next stage costs.</summary>
public sealed class EvolveFragmentItemModel : FragmentItemModel
{
    private int needCount;

    public EvolveFragmentItemModel(FragmentItemData itemData, int needCount)
        : base(itemData)
    {
        this.needCount = needCount;
        SearchCommand = new RelayCommand(() => IFragmentBox.Instance?.ShowFragment(ItemID));
    }

    /// <summary>Tells where it can be found.</summary>
    public ICommand SearchCommand { get; }

    public int NeedCount
    {
        get => needCount;
        set => SetProperty(ref needCount, value);
    }

    /// <summary>Red while there are too few.</summary>
    public string PriceDescription => $"<color={(Count < NeedCount ? "red" : "green")}>{Count}</color>/{NeedCount}";

    protected override void TellCount()
    {
        base.TellCount();
        NotifyPropertyChanged(nameof(PriceDescription));
    }
}
