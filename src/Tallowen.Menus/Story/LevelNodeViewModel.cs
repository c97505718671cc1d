namespace Tallowen.Menus.Story;

/// <summary>The story map: the volumes, the one that lies open, and the way into its newest episode.</summary>
public sealed class LevelNodeViewModel : ScreenModel
{
    private readonly GameStateManager state = GameStateManager.Instance;
    private PageNodeInfo? selected;
    private bool canPlay;

    public LevelNodeViewModel()
    {
        PopStartGameCommand = new RelayCommand(EnterStartGame);
        BackCommand = new RelayCommand(LeaveScreen);
        OpenDropsCommand = new RelayCommand(OpenDrops);
    }

    public ICommand PopStartGameCommand { get; }

    public ICommand BackCommand { get; }

    public ICommand OpenDropsCommand { get; }

    public int SelectedChapterIndex => Math.Max(0, SelectedChapterID - 1);

    public int SelectedChapterID => selected?.ChapterID ?? 0;

    public string ChapterName => selected?.ChapterName ?? "";

    /// <summary>What the way on is called; once all is told, it leads to an episode that still lacks stars.</summary>
    public string WayOn => IsAllTold ? "再讲一遍" : "接着讲";

    public string TitleIconName => selected?.TitleIconName ?? "";

    public string ChapterStarCountFormat => selected?.ChapterStarCountFormat ?? "";

    /// <summary>What the open volume's stars open, the nearest first.</summary>
    public ObservableList<StarTreasureItemModel> Treasures { get; } = [];

    /// <summary>How far the stars reach along the chests, which stand at equal distances.</summary>
    public float TreasureShare
    {
        get
        {
            if (selected is not { StarTreasures.Count: > 0 } page) return 0;
            var (share, last) = (0f, 0);
            foreach (var treasure in page.StarTreasures)
            {
                share += Maths.Clamp01((page.StarNumber - last) / (float)Math.Max(1, treasure.TargetStarNumber - last));
                last = treasure.TargetStarNumber;
            }

            return share / page.StarTreasures.Count;
        }
    }

    public string RoleIconName => BagManager.Instance.CurrentCharacterItem?.IconName ?? "";

    public bool ShowRedPoint { get; private set => SetProperty(ref field, value); }

    public ObservableList<FriendItemModel> FriendItemList { get; } = [];

    private bool IsAllTold => state.ToldEpisodes >= state.LevelNodeList.Count;

    /// <summary>What widgets call a volume: ChapterA, ChapterB…</summary>
    internal static string PageName(int chapterID) => $"Chapter{(char)('A' + chapterID - 1)}";

    public void SelectChapter(PageNodeInfo page)
    {
        if (selected is { } last && last != page) last.IsSelect = false;
        if (selected != page || Treasures.Count == 0)
        {
            Treasures.Clear();
            foreach (var treasure in page.StarTreasures) Treasures.Add(treasure);
        }

        selected = page;
        NotifyAllPropertiesChanged();
        page.IsSelect = true;
        CheckChapterRedPoint();
        if (canPlay) GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
    }

    /// <summary>Opens the book at an episode whose ticket is shown: whoever runs an old one again comes back to its own volume.</summary>
    public void ShowVolumeOf(LevelNodeInfo episode)
    {
        if (episode.ChapterID != SelectedChapterID && state.PageNodeDic.TryGetValue(episode.ChapterID, out var page)) SelectChapter(page);
    }

    /// <summary>A treasure of the open volume waits.</summary>
    public void CheckChapterRedPoint() => ShowRedPoint = selected is { CanGetReward: true };

    protected override void OnBegin()
    {
        foreach (var page in state.PageNodeList)
        {
            page.UpdateChapterRedPoint();
            page.IsSelect = false;
            page.SelectCommand = new RelayCommand(() => SelectChapter(page));
        }

        foreach (var page in state.PageNodeList) BindUtility.AddSource(page, PageName(page.ChapterID));
        if (state.NewUnlockPageNode is { } newest) SelectChapter(newest);
        Follow(nameof(ClientService.ReplySelectCharacterEvent), OnSelected);
    }

    protected override void OnEnd()
    {
        foreach (var page in state.PageNodeList)
        {
            page.SelectCommand = null;
            BindUtility.RemoveSource(page);
        }
    }

    protected override void OnEnter() => ShowNewest();

    /// <summary>Opens the newest volume and celebrates what has come since the player last looked.</summary>
    internal void ShowNewest()
    {
        PlayNewLevelNodeFx();
        foreach (var page in state.PageNodeList) page.IsSelect = false;
        if (state.NewUnlockPageNode is { } newest) SelectChapter(newest);
        PlayNewChapterFx();
        if (state.SelectedLevelNode is null || state.SelectedLevelNode.ChapterID != SelectedChapterID) state.SelectedLevelNode = state.CurrentUnlockedLevelNode;
        canPlay = true;
    }

    protected override void OnExit()
    {
        if (state.CurrentUnlockedLevelNode is { } newest) newest.PlayLatestLevelFx = false;
        canPlay = false;
    }

    private void EnterStartGame()
    {
        if (state.CurrentUnlockedLevelNode is not { } newest) return;
        if (IsAllTold)
        {
            (state.LevelNodeList.FirstOrDefault(static node => node.NodeStarNumber < (int)LevelStarNumber.Three) ?? newest).ClickLevelNode?.Execute();
            return;
        }

        // The volume is told: only stars are missing for the next volume, and those can be paid for.
        if (newest.NodeStarNumber > 0 && Scene.Find<UnlockLevelViewModel>()?.UnlockLevelNode(state.LevelNodeDic.GetValueOrDefault(newest.NodeId + 1)) == true)
            MessageBoxManager.Instance?.Open(UnlockLevelBox.BoxName, new());
        else newest.ClickLevelNode?.Execute();
    }

    private void OpenDrops()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        selected?.OpenTreasureBoxDetail();
    }

    private void PlayNewLevelNodeFx()
    {
        if (state.CurrentUnlockedLevelNode is not { } newest) return;
        newest.PlayLatestLevelFx = true;
        newest.PlayUnlockFx = Math.Min(state.CurrentUnlockLevelID, state.ShownLevelID) < newest.NodeId;
        state.CurrentUnlockLevelID = state.ShownLevelID = newest.NodeId;
        if (newest.PlayUnlockFx) StartRoutine(DropLock(newest));
    }

    private static IEnumerator<Wait> DropLock(LevelNodeInfo node)
    {
        yield return Wait.Seconds(0.35f);
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.UnLocked);
        yield return Wait.Seconds(1.2f);
        node.PlayUnlockFx = false;
    }

    private void PlayNewChapterFx()
    {
        if (state.NewUnlockPageNode is not { } newest) return;
        newest.IsPlayUnlockFx = Math.Min(state.CurrentUnlockChapterID, state.ShownChapterID) < newest.ChapterID;
        state.CurrentUnlockChapterID = state.ShownChapterID = newest.ChapterID;
    }

    private void OnSelected(SelectionResult result, SelectPetPosition slot)
    {
        if (result == SelectionResult.Success && slot != SelectPetPosition.SecondPosition) NotifyPropertyChanged(nameof(RoleIconName));
    }
}
