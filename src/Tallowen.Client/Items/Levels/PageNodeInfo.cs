/*
 * Joins a chapter's row, the player's record of it and its star treasures into one page of the
 * map. UpdateStarTreasureItemList picks the treasures out of GameStateManager, and
 * SetLevelChapterStateMsg attaches the record. From then on two handlers keep the bindings
 * current: OnStateChanged follows the number of open chapters, and OnRecordChanged follows the
 * chapter's stars and claims. Each treasure reads a record that is set on it separately, so
 * CanGetReward stays false until the treasures have theirs.
 */
namespace Tallowen.Client.Items.Levels;

/// <summary>A chapter of the story map.</summary>
public sealed class PageNodeInfo : BindableObject
{
    /// <summary>
    /// HasFlag with this mask asks for all three bits: with LevelA and LevelB claimed but not
    /// LevelC, OpenTreasureBox is still false.
    /// </summary>
    private const ClaimLevelChapterRewardFlag FirstThree =
        ClaimLevelChapterRewardFlag.LevelA | ClaimLevelChapterRewardFlag.LevelB | ClaimLevelChapterRewardFlag.LevelC;

    private readonly GameStateManager gameStateManager = GameStateManager.Instance;
    private readonly List<StarTreasureItemModel> starTreasures = [];
    /// <summary>
    /// Highest target among the collected treasures, and 0 before UpdateStarTreasureItemList has
    /// run.
    /// </summary>
    private int maxStarNumber;
    private bool isSelect;

    public PageNodeInfo(LevelChapterData row)
    {
        NestLevelChapterData = row;
        ClickLockedCommand = new RelayCommand(ClickLockedChapter);
        gameStateManager.StateMsg.PropertyChanged += OnStateChanged;
    }

    public LevelChapterData NestLevelChapterData { get; }

    /// <summary>Null until the player has come here.</summary>
    public LevelChapterState? NestMsg { get; private set; }

    public int ChapterID => NestLevelChapterData.ChapterID;

    public string ChapterName => NestLevelChapterData.ChapterName;

    public string TitleIconName => NestLevelChapterData.TitleIconName;

    /// <summary>
    /// With 3 chapters unlocked, chapter 3 is open and chapter 4 is locked.
    /// </summary>
    public bool IsUnlock => gameStateManager.StateMsg.UnlockedLevelChapters >= ChapterID;

    public SelectState CurrentState => IsUnlock ? SelectState.Normal : SelectState.Lock;

    public int StarNumber => NestMsg?.LevelChapterStarNumber ?? 0;

    public IReadOnlyList<StarTreasureItemModel> StarTreasures => starTreasures;

    /// <summary>
    /// With 7 stars and treasures at 10, 20 and 30 this gives 7/30.
    /// </summary>
    public string ChapterStarCountFormat => $"{StarNumber}/{maxStarNumber}";

    public string UnlockInfo => $"{NestLevelChapterData.UnlockStarNumber}星解锁";

    /// <summary>All stars so far against those that open the chapter.</summary>
    public string StarNumberFormat
    {
        get
        {
            // The first chapter and numbers beyond the page list show 0 in place of the total.
            // With 5 pages, chapters 1 and 6 show 0, while 2 to 5 show all stars of the player.
            var stars = ChapterID < 2 || ChapterID > gameStateManager.PageNodeList.Count ? 0 : gameStateManager.StateMsg.LevelStarAmount;
            return $"<color=red>{stars}</color>/{NestLevelChapterData.UnlockStarNumber}";
        }
    }

    /// <summary>A treasure waits.</summary>
    public bool CanGetReward
    {
        get
        {
            foreach (var treasure in starTreasures)
                if (treasure.CanGetAward && !treasure.IsGetedAward) return true;
            return false;
        }
    }

    public bool OpenTreasureBox => NestMsg is not null && NestMsg.ClaimState.HasFlag(FirstThree);

    public bool IsSelect
    {
        get => isSelect;
        set
        {
            if (SetProperty(ref isSelect, value)) NotifyPropertyChanged(nameof(CurrentState));
        }
    }

    public bool IsLevelChapterUnlock { get; set => SetProperty(ref field, value); }

    public bool IsPlayUnlockFx { get; set => SetProperty(ref field, value); }

    public ICommand? SelectCommand { get; set => SetProperty(ref field, value); }

    public ICommand ClickLockedCommand { get; }

    /// <summary>Raised with <see cref="CanGetReward"/> when that may have changed.</summary>
    public BoolEvent CanGetRewardEvent { get; } = new();

    /// <summary>Collects the treasures of this chapter; they must be there already.</summary>
    public void UpdateStarTreasureItemList()
    {
        // Adds to the list without clearing it, so this is to be called once per page; a second
        // call would list the same treasures twice.
        foreach (var treasure in gameStateManager.StarTreasureItemDic.Values)
        {
            if (treasure.NestStarItemData.ChapterID != ChapterID) continue;
            starTreasures.Add(treasure);
            maxStarNumber = Math.Max(maxStarNumber, treasure.TargetStarNumber);
        }
    }

    public void SetLevelChapterStateMsg(LevelChapterState msg)
    {
        // There is no record at first, hence the test; a replaced record must lose the handler, or
        // it would go on raising events for this page.
        if (NestMsg is not null) NestMsg.PropertyChanged -= OnRecordChanged;
        NestMsg = msg;
        NestMsg.PropertyChanged += OnRecordChanged;
        // This is a stored copy of IsUnlock and doesn't follow it by itself, so it is set here and
        // again in OnStateChanged.
        IsLevelChapterUnlock = IsUnlock;
        NotifyAllPropertiesChanged();
    }

    public void UpdateChapterRedPoint()
    {
        foreach (var treasure in starTreasures) treasure.UpdateRedPoint();
    }

    public void OpenTreasureBoxDetail()
    {
        var levels = gameStateManager.LevelNodeDic;
        var ids = NestLevelChapterData.levelIDs;
        // Min and Max throw on an empty list of numbers, so the count is tested first. Both end
        // levels must be known as well, or no box is shown.
        if (ids.Count == 0 || !levels.TryGetValue(ids.Min(), out var first) || !levels.TryGetValue(ids.Max(), out var last)) return;
        // A chapter with levels 11 to 20 gets the title 第11集-第20集.
        IStarTreasureBox.Instance?.ShowStarTreasureBox($"{first.LevelName}-{last.LevelName}", starTreasures);
    }

    /// <summary>Says what is still missing.</summary>
    public void ClickLockedChapter()
    {
        // Stars may not be what is missing. If 30 are needed, a player with 32 gets the hint about
        // the levels, and one with 25 gets the text with the chapter's name and the 30.
        var needed = NestLevelChapterData.UnlockStarNumber;
        var text = gameStateManager.StateMsg.LevelStarAmount >= needed
            ? GameDataSet.GetHintText("ChapterLockedNeedDoneAllLevel")
            : Format.Safe(GameDataSet.GetHintText("ChapterLocked"), ChapterName, needed);
        IToast.Instance?.ShowGeneralText(text);
    }

    private void OnStateChanged(object sender, string? property)
    {
        if (property != nameof(StateMessage.UnlockedLevelChapters)) return;
        IsLevelChapterUnlock = IsUnlock;
        NotifyPropertyChanged(nameof(IsUnlock));
        NotifyPropertyChanged(nameof(CurrentState));
    }

    private void OnRecordChanged(object sender, string? property)
    {
        if (property == nameof(LevelChapterState.LevelChapterStarNumber)) NotifyPropertyChanged(nameof(ChapterStarCountFormat));
        else if (property == nameof(LevelChapterState.ClaimState)) NotifyPropertyChanged(nameof(OpenTreasureBox));
        else return;
        // Reached for stars and for claims, as either can change whether a treasure waits. The
        // value is computed from the treasures' records at this moment, so it doesn't matter
        // whether their own handlers have run yet.
        NotifyPropertyChanged(nameof(CanGetReward));
        CanGetRewardEvent.Invoke(CanGetReward);
    }
}
