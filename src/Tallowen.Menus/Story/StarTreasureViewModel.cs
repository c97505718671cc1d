namespace Tallowen.Menus.Story;

/// <summary>The treasures for the stars of a volume, to be claimed one by one.</summary>
public sealed class StarTreasureViewModel : ScreenModel, IStarTreasureBox
{
    public StarTreasureViewModel() => ExitCommand = new RelayCommand(ExitAction);

    public ICommand ExitCommand { get; }

    public string Description { get; private set => SetProperty(ref field, value); } = "";

    public ObservableList<StarTreasureItemModel> StarTreasureItemList { get; } = [];

    public void ShowStarTreasureBox(string description, List<StarTreasureItemModel> rows)
    {
        if (rows.Count == 0) return;
        StarTreasureItemList.Clear();
        foreach (var row in rows) StarTreasureItemList.Add(row);
        Description = description;
        MessageBoxManager.Instance?.Open(ScreenStates.StarDropsMessageBox, new());
    }

    protected override void OnBegin() => Follow(nameof(ClientService.ReplyClaimLevelChapterStarTreasureEvent), OnClaimed);

    private static void ExitAction()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
        MessageBoxManager.Instance?.Close(ScreenStates.StarDropsMessageBox, isCallback: true);
    }

    private static void OnClaimed(MissionResult result, int treasureID)
    {
        if (result != MissionResult.Success || !GameDataSet.Instance.levelChapterStarItemDataDictionary.TryGetValue(treasureID, out var row)) return;
        IRewardPopup.Instance?.CollectRewardItems(row.Rewards, exit: null);
        InstanceManager.Instance?.LevelNode?.CheckChapterRedPoint();
    }
}
