namespace Tallowen.Client.Items;

/// <summary>A material of the menus.</summary>
public class FragmentItemModel : BindableObject, IBagItemCollect, IItem
{
    public const string IconFramebg = "icon_bg";

    public FragmentItemModel(FragmentItemData fragmentItemData)
    {
        NestFragmentItemData = fragmentItemData;
        ShowRewardDetailCommand = new RelayCommand(ClickIconAction);
    }

    public FragmentItemData NestFragmentItemData { get; }

    public FragmentItem NestFragmentMsg { get; private set; } = new();

    public ItemType ItemType => ItemType.Fragment;

    public string ItemID => NestFragmentItemData.ItemID;

    public string Name => NestFragmentItemData.Name;

    public string IconName => NestFragmentItemData.IconName;

    public string IconBgName => NestFragmentItemData.IconBGName;

    public string Desc => NestFragmentItemData.Description;

    public string BagDesc => NestFragmentItemData.BagDesc;

    public int SellPrices => NestFragmentItemData.SellPrice;

    public int Count => NestFragmentMsg.Count;

    public int FragmentCount => Count;

    public bool IsUseGradeIcon => false;

    public string GradeIconName => "";

    public string GradeImageName => "";

    public string FrameBgName => IsPet ? "diban-3" : "diban-2";

    public ICommand? GotoCommand { get; set; }

    public ICommand? ClickCommand { get; set; }

    public ICommand? ClickIconCommand { get; set; }

    public ICommand? ShowRewardDetailCommand { get; set => SetProperty(ref field, value); }

    private bool IsPet => NestFragmentItemData.Type == FragmentType.Pet;

    public void SetFragmentItemMsg(FragmentItem? msg)
    {
        if (msg is null) return;
        Follow(msg);
        TellCount();
        ShowRewardDetailCommand = new RelayCommand(ClickIconAction);
    }

    /// <summary>None are left.</summary>
    public void ResetFragmentItemMsg() => Follow(new FragmentItem());

    protected virtual void TellCount()
    {
        NotifyPropertyChanged(nameof(FragmentCount));
        NotifyPropertyChanged(nameof(Count));
    }

    private void Follow(FragmentItem msg)
    {
        NestFragmentMsg.PropertyChanged -= OnRecordChanged;
        NestFragmentMsg = msg;
        NestFragmentMsg.PropertyChanged += OnRecordChanged;
    }

    private void OnRecordChanged(object sender, string? property)
    {
        if (property != nameof(FragmentItem.Count)) return;
        TellCount();
        BagManager.Instance.FragmentEventInvoke(ItemID);
    }

    private void ClickIconAction() => IItemInfoBox.Instance?.PopItemInfoMessageBox(IconName, IconBgName, Name, Desc, IsPet);
}
