namespace Tallowen.Menus.Story;

/// <summary>Sells the next volume to somebody who hasn't all its stars yet: a price for each that is missing.</summary>
public sealed class UnlockLevelViewModel : ScreenModel
{
    private readonly GameStateManager state = GameStateManager.Instance;
    private PageNodeInfo? page;
    private bool isWaiting;

    public UnlockLevelViewModel()
    {
        UnlockCommand = new RelayCommand(UnlockLevelChapter);
        CloseCommand = new RelayCommand(Close);
    }

    public ICommand UnlockCommand { get; }

    public ICommand CloseCommand { get; }

    public string ChapterName => page?.ChapterName ?? "";

    public string PayIcon => Price is { } price ? PlayerCharacter.ConvertMoneyTypeToIconName(price.Currency) : "";

    public int NeedStarCount => page is null ? 0 : Math.Max(0, page.NestLevelChapterData.UnlockStarNumber - state.StateMsg.LevelStarAmount);

    public int PayCount => (int)(Price?.Price ?? 0) * NeedStarCount;

    private Payment? Price => page?.NestLevelChapterData.UnlockPayment;

    /// <summary>Whether the player has played all before the chapter, and lacks only stars.</summary>
    public bool CheckChapterNeedUnlock(PageNodeInfo? chapter)
    {
        if (chapter is null || chapter.IsLevelChapterUnlock || chapter.IsUnlock || state.StateMsg.LevelStarAmount >= chapter.NestLevelChapterData.UnlockStarNumber) return false;
        var before = Math.Max(chapter.NestLevelChapterData.levelIDs.Min() - 1, 1);
        var reached = state.StateMsg.UnlockedLevels;
        return reached > before || (reached == before && state.StateMsg.LevelStates.TryGetValue(before, out var last) && last.BestStarLevel != LevelStarNumber.None);
    }

    /// <summary>Offers the chapter of a level; false when it can't be bought.</summary>
    public bool UnlockLevelNode(LevelNodeInfo? node)
    {
        if (node is not { IsLock: true } || !state.PageNodeDic.TryGetValue(node.ChapterID, out var chapter) || !CheckChapterNeedUnlock(chapter)) return false;
        UnlockLevelNode(chapter);
        return true;
    }

    public void UnlockLevelNode(PageNodeInfo chapter)
    {
        page = chapter;
        NotifyAllPropertiesChanged();
    }

    protected override void OnEnter()
    {
        isWaiting = false;
        Follow(nameof(ClientService.ReplyUnlockLevelChapterEvent), OnReplyUnlockLevelChapterEvent);
        Follow(state.StateMsg, nameof(state.StateMsg.PropertyChanged), OnStateChanged);
    }

    private static void Close()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
        MessageBoxManager.Instance?.Close(UnlockLevelBox.BoxName, isCallback: false);
    }

    private void UnlockLevelChapter()
    {
        if (isWaiting || page is null || ClientService.Instance.ServerService is not { } server) return;
        isWaiting = true;
        server.UnlockLevelChapter(page.ChapterID);
    }

    private void OnStateChanged(object sender, string? property)
    {
        if (property == nameof(StateMessage.LevelStarAmount)) NotifyAllPropertiesChanged();
    }

    private void OnReplyUnlockLevelChapterEvent(LevelResult result, int chapterID)
    {
        isWaiting = false;
        if (result == LevelResult.Success) Close();
        else ScreenStates.PopLevelResultMessagebox(result);
    }
}
