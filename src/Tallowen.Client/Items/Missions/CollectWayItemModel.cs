namespace Tallowen.Client.Items.Missions;

/// <summary>Says where something can be done or found, and leads there.</summary>
public sealed class CollectWayItemModel : BindableObject, IComparable
{
    private static readonly Log Log = new(typeof(CollectWayItemModel));

    private readonly CollectWayItemData nestObtainWayItemData;

    public CollectWayItemModel(string itemID)
    {
        if (itemID.Length == 0) Log.Error("data is null");
        nestObtainWayItemData = (itemID.Length == 0 ? null : GameDataSet.Instance.GetCollectWayItemData(itemID)) ?? new() { ItemID = itemID };
        GotoCommand = new RelayCommand(Go);
    }

    public string Title => nestObtainWayItemData.Title;

    public string Desc => nestObtainWayItemData.Description;

    /// <summary>The player has come far enough.</summary>
    public bool EnableGotoButton => GameStateManager.Instance.StateMsg.UnlockedLevels >= nestObtainWayItemData.LevelID;

    /// <summary>Goes to 1 and back with each tap.</summary>
    public int ClickGoToButton { get; set => SetProperty(ref field, value); }

    public ICommand GotoCommand { get; }

    /// <summary>Open ways first.</summary>
    public int CompareTo(object? obj) => obj is CollectWayItemModel other ? other.EnableGotoButton.CompareTo(EnableGotoButton) : 1;

    private void Go()
    {
        ClickGoToButton++;
        ClickGoToButton = 0;
        IMenuRoads.Instance?.GoTo(nestObtainWayItemData);
    }
}
