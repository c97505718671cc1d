/*
 * Holds the chapter on offer and derives its texts, star count and price from it and from the
 * player's state. The chapter is set through UnlockLevelNode or, failing that, found in OnEnter.
 * The purchase runs in two steps: the command sends a request to the server, and the reply event
 * either starts OpenBook or shows the error.
 */
namespace Tallowen.Menus.Story;

/// <summary>Sells the next volume to somebody who hasn't all its stars yet: a price for each that is missing.</summary>
public sealed class UnlockLevelViewModel : ScreenModel
{
    /// <summary>Seconds in which the seal is seen to crack.</summary>
    public float openingDelay = 0.9f;

    private readonly GameStateManager state = GameStateManager.Instance;
    private PageNodeInfo? page;
    /// <summary>
    /// True from the request until its reply, so that a second tap can't buy twice.
    /// </summary>
    private bool isWaiting;

    public UnlockLevelViewModel()
    {
        UnlockCommand = new RelayCommand(UnlockLevelChapter);
        CloseCommand = new RelayCommand(Close);
    }

    public ICommand UnlockCommand { get; }

    public ICommand CloseCommand { get; }

    public string ChapterName => page?.ChapterName ?? "";

    public string BookIconName => page is null ? "" : $"Icon_chapter_{page.ChapterID}";

    /// <summary>The seal gives way.</summary>
    public bool IsBroken { get; private set => SetProperty(ref field, value); }

    /// <summary>
    /// Without a chapter or a demand for stars the share is 0, which also avoids dividing by zero.
    /// The cast keeps the fraction: 30 of 40 stars give 0.75.
    /// </summary>
    public float StarShare => NeededStars == 0 ? 0 : Maths.Clamp01(state.StateMsg.LevelStarAmount / (float)NeededStars);

    public string StarText => $"{state.StateMsg.LevelStarAmount}/{NeededStars}";

    public string PayIcon => Price is { } price ? PlayerCharacter.ConvertMoneyTypeToIconName(price.Currency) : "";

    public int NeedStarCount => page is null ? 0 : Math.Max(0, NeededStars - state.StateMsg.LevelStarAmount);

    /// <summary>
    /// The price for one star is cut to a whole number before it is multiplied: at 5 a star, 10
    /// missing ones cost 50.
    /// </summary>
    public int PayCount => (int)(Price?.Price ?? 0) * NeedStarCount;

    private int NeededStars => page?.NestLevelChapterData.UnlockStarNumber ?? 0;

    private Payment? Price => page?.NestLevelChapterData.UnlockPayment;

    /// <summary>Whether the player has played all before the chapter, and lacks only stars.</summary>
    public bool CheckChapterNeedUnlock(PageNodeInfo? chapter)
    {
        if (chapter is null || chapter.IsLevelChapterUnlock || chapter.IsUnlock
            || state.StateMsg.LevelStarAmount >= chapter.NestLevelChapterData.UnlockStarNumber)
            return false;
        // The last level before the chapter: if its lowest level is 21, this is 20. The player
        // must have got past 20, or stand at 20 and have won it with at least one star. For a
        // chapter that starts at level 1 the result is held at 1.
        var before = Math.Max(chapter.NestLevelChapterData.levelIDs.Min() - 1, 1);
        var reached = state.StateMsg.UnlockedLevels;
        return reached > before
            || (reached == before && state.StateMsg.LevelStates.TryGetValue(before, out var last) && last.BestStarLevel != LevelStarNumber.None);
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
        // The shown properties are computed from page, which raises no change itself, so they have
        // to be announced together.
        NotifyAllPropertiesChanged();
    }

    protected override void OnEnter()
    {
        // A chapter chosen beforehand is kept. If none qualifies, page stays null, the texts that
        // need it are empty and the purchase command does nothing.
        if (page is null && state.PageNodeList.FirstOrDefault(CheckChapterNeedUnlock) is { } next) UnlockLevelNode(next);
        isWaiting = IsBroken = false;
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
        if (isWaiting || IsBroken || page is null || ClientService.Instance.ServerService is not { } server) return;
        // Set before the call, so that a reply arriving during it would clear the flag and not be
        // overwritten.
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
        if (result == LevelResult.Success) StartRoutine(OpenBook());
        else ScreenStates.PopLevelResultMessagebox(result);
    }

    /// <summary>The seal cracks, then the new volume lies open on the table.</summary>
    private IEnumerator<Wait> OpenBook()
    {
        // Shows the cracked seal and also blocks another purchase while the box is still open. The
        // map is told to show its newest episode only after the box has closed.
        IsBroken = true;
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.UnLocked);
        yield return Wait.Seconds(openingDelay);
        MessageBoxManager.Instance?.Close(UnlockLevelBox.BoxName, isCallback: false);
        InstanceManager.Instance?.LevelNode?.ShowNewest();
    }
}
