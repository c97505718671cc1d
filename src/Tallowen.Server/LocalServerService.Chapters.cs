/*
 * Tracks how far the story is open with two counters, state.UnlockedLevels and
 * state.UnlockedLevelChapters: an id up to the counter is open. UnlockNextLevel advances within a
 * chapter, while CheckLevelChapterState opens the next chapter for stars and BuyChapter for money,
 * each together with one new level. BeginLevel first brings the saved records in line with the
 * tables. The star treasures of a chapter are paid here too, with a bit for each one taken.
 */
namespace Tallowen.Server;

// How far the story is open. Level ids run on through all chapters; a chapter opens with its first level.
public sealed partial class LocalServerService
{
    /// <summary>Sells the stars that are missing for the next chapter.</summary>
    public void UnlockLevelChapter(int chapterID) => Client.RaiseReplyUnlockLevelChapterEvent(BuyChapter(chapterID), chapterID);

    public void ClaimLevelChapterStarTreasure(int treasureID)
    {
        var before = CountMoney();
        Client.RaiseReplyClaimLevelChapterStarTreasureEvent(ClaimStarTreasure(treasureID), treasureID);
        ReportMoney(before, "ClaimLevelStarReward", "LevelStarSuccess", isAdd: true);
    }

    /// <summary>Follows the tables: new levels and chapters get their record, lost ones lose it.</summary>
    private void BeginLevel()
    {
        FollowTable(gameData.levelChapterDataDictionary, state.LevelChapterStates, row => new() { LevelChapterID = row.ChapterID });
        FollowTable(gameData.levelDataDictionary, state.LevelStates, row => new() { LevelID = row.LevelID, ChallengeCount = row.ChallengeCount });

        // A chapter that has grown goes on for who had won all of it.
        var isWon = state.GetLevelState(state.UnlockedLevels) is { BestStarLevel: not LevelStarNumber.None };
        // If level 10 was the last and is won, a new level 11 in the same chapter opens now. If 11
        // belongs to a chapter still closed, it waits for that chapter.
        var next = gameData.levelDataDictionary.GetValueOrDefault(state.UnlockedLevels + 1);
        if (isWon && next is not null && CheckLevelChapterUnlocked(next.ChapterID)) UnlockLevel();
    }

    private static void FollowTable<TRow, TRecord>(Dictionary<int, TRow> rows, Dictionary<int, TRecord> records, Func<TRow, TRecord> begin)
    {
        foreach (var (id, row) in rows)
        {
            if (!records.ContainsKey(id)) records.Add(id, begin(row));
        }

        // Removing entries while walking the keys is allowed by the .NET dictionary; adding in
        // this loop would not be.
        foreach (var id in records.Keys)
        {
            if (!rows.ContainsKey(id)) records.Remove(id);
        }
    }

    private bool CheckLevelChapterUnlocked(int chapterID) => chapterID <= state.UnlockedLevelChapters;

    private bool CheckLevelUnlocked(int levelID) => levelID <= state.UnlockedLevels;

    private void CheckStarAmountLevelItems()
    {
        // The stored amount never falls: with 30 stored and 27 counted, after a level left the
        // table, it stays 30.
        state.LevelStarAmount = Math.Max(state.LevelStarAmount, GetLevelTotalStarNumber());
        CheckLevelChapterState();
    }

    private void UnlockNextLevel(LevelData row)
    {
        // Winning an older level again only moves CacheLevelID. In a chapter with levels 11 to 20,
        // winning 14 as the newest opens 15, but winning 20 opens nothing here, because the next
        // chapter has its own conditions.
        if (row.LevelID < state.UnlockedLevels)
        {
            player.CacheLevelID = row.LevelID;
        }
        else if (row.LevelID < gameData.GetLevelChapterData(row.ChapterID)?.levelIDs.Max())
        {
            UnlockLevel();
            player.CacheLevelID = state.UnlockedLevels;
        }
    }

    /// <summary>The next chapter opens once the level before it is won and the stars suffice.</summary>
    private void CheckLevelChapterState()
    {
        foreach (var chapterID in state.LevelChapterStates.Keys)
        {
            if (CheckLevelChapterUnlocked(chapterID) || gameData.GetLevelChapterData(chapterID) is not { } row) continue;
            if (state.LevelStarAmount < row.UnlockStarNumber || !IsFrontierWon(row)) continue;
            // The counter can simply go up by one, because IsFrontierWon holds only for the
            // chapter that starts right after the newest open level. One chapter opens per call,
            // as its first level must be won before another can follow.
            state.UnlockedLevelChapters++;
            UnlockLevel();
            return;
        }
    }

    /// <summary>
    /// Changes the state only; saving and pushing are left to the caller.
    /// </summary>
    private void UnlockLevel()
    {
        state.UnlockedLevels++;
        Log.Debug($"Opened: episode {state.UnlockedLevels}");
        PostEvent(KPIType.StoryLevelTo, state.UnlockedLevels);
    }

    /// <summary>Whether the player has just won all there is before this chapter.</summary>
    private bool IsFrontierWon(LevelChapterData row)
    {
        // For a chapter with levels 21 to 30 this is 20, which must be both the newest open level
        // and won. The first chapter has no level before it, so its 0 is raised to 1.
        var frontier = Math.Max(row.levelIDs.Min() - 1, 1);
        return frontier == state.UnlockedLevels && state.GetLevelState(frontier) is { BestStarLevel: not LevelStarNumber.None };
    }

    private LevelResult BuyChapter(int chapterID)
    {
        if (state.GetLevelChapterState(chapterID) is null || gameData.GetLevelChapterData(chapterID) is not { } row) return LevelResult.InvalidChapterID;
        if (CheckLevelChapterUnlocked(chapterID)) return LevelResult.ALreadyUnlockChapter;
        // With 45 stars needed and 40 collected, 5 are missing; at a price of 10 each the chapter
        // costs 50. The product is a long so that it cannot overflow an int.
        var missing = row.UnlockStarNumber - state.LevelStarAmount;
        if (missing <= 0 || !IsFrontierWon(row)) return LevelResult.NotUsePayForUnlock;
        var (currency, price) = (row.UnlockPayment.Currency, (long)missing * row.UnlockPayment.Price);
        if (!CanAfford(currency, price)) return GetLevelOutOfMoneyError(currency, price);

        Spend(currency, price);
        // The stars paid for are not added to LevelStarAmount, so the chapter after this one still
        // counts only those collected.
        state.UnlockedLevelChapters++;
        UnlockLevel();
        SaveAndPush(DocumentKind.Player, DocumentKind.State);
        return LevelResult.Success;
    }

    private MissionResult ClaimStarTreasure(int treasureID)
    {
        if (gameData.GetLevelChapterStarItemData(treasureID) is not { } row) return MissionResult.InvalidMissionID;
        if (state.GetLevelChapterState(row.ChapterID) is not { } chapter) return MissionResult.InvalidMissionID;
        if (chapter.LevelChapterStarNumber < row.TargetStarNumber) return MissionResult.UncompletedMission;
        // With ClaimState 1 and ClaimLevel 2 no bit is shared: the treasure is paid and the state
        // becomes 3, so a second claim is refused.
        if ((chapter.ClaimState & row.ClaimLevel) != 0) return MissionResult.AlreadyClaimed;

        chapter.ClaimState |= row.ClaimLevel;
        AddItems(row.Rewards);
        SaveAndPush(DocumentKind.Player, DocumentKind.Inventory, DocumentKind.State);
        return MissionResult.Success;
    }
}
