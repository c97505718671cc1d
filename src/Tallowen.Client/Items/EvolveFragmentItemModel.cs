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

    /// <summary>What has left the bag for this stage isn't missing while it flies to the weapon.</summary>
    public bool IsPaid
    {
        get;
        set
        {
            if (SetProperty(ref field, value)) NotifyPropertyChanged(nameof(PriceDescription));
        }
    }

    public int Missing => IsPaid ? 0 : Math.Max(0, NeedCount - Count);

    /// <summary>Red while there are too few.</summary>
    public string PriceDescription => $"<color={(Missing > 0 ? "red" : "green")}>{(IsPaid ? NeedCount : Count)}</color>/{NeedCount}";

    protected override void TellCount()
    {
        base.TellCount();
        NotifyPropertyChanged(nameof(PriceDescription));
    }
}
