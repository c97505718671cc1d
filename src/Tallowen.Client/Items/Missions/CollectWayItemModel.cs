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

    public string IconName => nestObtainWayItemData.PanelName switch
    {
        ScreenStates.GameStoryPanel => "Icon_chapter_1",
        ScreenStates.EndlessPanel => "Icon_task_Distance",
        ScreenStates.TimerDropsPanel => "Icon_SP_Box",
        ScreenStates.LuckDrawPanel or ScreenStates.PetPanel => "Icon_PET_Owl",
        ScreenStates.MissionPanel => "Ui_Bookmark",
        ScreenStates.WeaponPanel => "Icon_WP_Bow",
        ScreenStates.RolePanel => "Icon_juese_touxiang_2",
        ScreenStates.AvatarPanel => "Icon_HD_Lantern",
        ScreenStates.ImprintPanel => "icon_seal_water",
        _ => "Icon_PG_CoinB",
    };

    /// <summary>The episode that has to be told to its end first.</summary>
    public int OpensAfter => nestObtainWayItemData.LevelID - 1;

    /// <summary>The player has come far enough.</summary>
    public bool EnableGotoButton => GameStateManager.Instance.StateMsg.UnlockedLevels >= nestObtainWayItemData.LevelID;

    /// <summary>Goes to 1 and back with each tap.</summary>
    public int ClickGoToButton { get; set => SetProperty(ref field, value); }

    public ICommand GotoCommand { get; }

    /// <summary>The tip speaks for itself.</summary>
    public ICommand ClickTipCommand { get; } = new RelayCommand(static () => { });

    /// <summary>Open ways first.</summary>
    public int CompareTo(object? obj) => obj is CollectWayItemModel other ? other.EnableGotoButton.CompareTo(EnableGotoButton) : 1;

    private void Go()
    {
        ClickGoToButton++;
        ClickGoToButton = 0;
        IMenuRoads.Instance?.GoTo(nestObtainWayItemData);
    }
}
