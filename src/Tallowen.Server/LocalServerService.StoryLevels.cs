using Tallowen.Server.Objectives;

namespace Tallowen.Server;

// Story runs. Hearts are paid at the start, a challenge of the day by a win.
public sealed partial class LocalServerService
{
    private int startedStoryLevelID;
    private bool storyLevelStarted;

    public void StartStoryLevel(int levelID)
    {
        var result = CheckLevelOpen(levelID, out var row, out var level);
        if (result == LevelResult.Success && level.ChallengeCount < 1) result = LevelResult.NotEnoughChallengeCount;
        if (result == LevelResult.Success && !CanAffordHeart(row.HeartCount)) result = LevelResult.NotEnoughHeart;
        if (result == LevelResult.Success)
        {
            DoUseHeart(row.HeartCount);
            BeginStoryRun(levelID);
            foreach (var each in state.LevelStates.Values) each.FreeAdCount = 0;
            SaveAndPush(DocumentKind.Player, DocumentKind.State);
        }

        Client.RaiseReplyStartStoryLevelEvent(result);
    }

    /// <summary>Starts again without a price and without an answer.</summary>
    public void FreeStartStoryLevel(int levelID)
    {
        if (CheckLevelOpen(levelID, out _, out _) != LevelResult.Success) return;
        BeginStoryRun(levelID);
        SaveState();
        SavePlayer();
    }

    public void EndStoryLevel(StoryLevelEndMessage message)
    {
        var result = !storyLevelStarted ? LevelResult.NotStarted
            : gameData.GetLevelData(startedStoryLevelID) is null ? LevelResult.InvalidLevelID
            : message?.valueDictionary is null ? LevelResult.InvalidCount
            : LevelResult.Success;
        if (result != LevelResult.Success)
        {
            Client.RaiseReplyEndStoryLevelEvent(result, null);
            return;
        }

        var before = CountMoney();
        storyLevelStarted = false;
        var reply = FinishStoryRun(gameData.GetLevelData(startedStoryLevelID)!, message!);
        SaveAndPush(DocumentKind.Inventory, DocumentKind.State, DocumentKind.Player);
        Client.RaiseReplyEndStoryLevelEvent(LevelResult.Success, reply);
        ReportMoney(before, "LevelReward", "LevelSuccess", isAdd: true);
    }

    /// <summary>Takes the random rewards of a perfected level without running it.</summary>
    public void CrushStoryLevel(int levelID, int count)
    {
        var result = CheckSweep(levelID, count);
        if (result != LevelResult.Success)
        {
            Client.RaiseReplyCrushStoryLevelEvent(result, null);
            return;
        }

        var row = gameData.GetLevelData(levelID)!;
        state.GetLevelState(levelID)!.ChallengeCount -= count;
        DoUseHeart(count * row.HeartCount);
        var reply = new CrushLevelReplyMessage();
        for (var i = 0; i < count; i++)
        {
            var rewards = GenerateLevelRandomRewardList(row);
            AddItems(rewards);
            reply.RewardDic[i] = rewards;
        }

        PostEvent(KPIType.DoneStoryLevelCount);
        PostEvent(KPIType.DoneSomeOneStoryLevel, levelID);
        SaveAndPush(DocumentKind.Player, DocumentKind.Inventory, DocumentKind.State);
        Client.RaiseReplyCrushStoryLevelEvent(LevelResult.Success, reply);
    }

    /// <summary>Buys back the day's challenges. Too few diamonds are only notified.</summary>
    public void ResetLevelChallengeCount(int levelID)
    {
        var result = CheckLevelOpen(levelID, out var row, out var level);
        if (result == LevelResult.Success && level.ChallengeCount == row.ChallengeCount) result = LevelResult.ChallengeCountReachMax;
        if (result == LevelResult.Success && level.DailyResetCount >= player.LevelChallengeResetMax) result = LevelResult.ResetChallengeCountReachUpperLimit;
        if (result == LevelResult.Success)
        {
            var prices = gameData.levelConfigData;
            var price = prices[Math.Clamp(level.DailyResetCount, 0, prices.Count - 1)].ResetChallengeCountPrice;
            if (!CanAfford(CurrencyType.Diamond, price))
            {
                NotifyPaymenError(CurrencyType.Diamond, price);
                return;
            }

            Spend(CurrencyType.Diamond, price);
            level.DailyResetCount++;
            level.ChallengeCount = row.ChallengeCount;
            SaveAndPush(DocumentKind.Player, DocumentKind.State);
        }

        Client.RaiseReplyResetLevelChallengeCountEvent(result);
    }

    /// <summary>Free in the first levels; the run itself lets the runner get up.</summary>
    public void ReviveCharacter()
    {
        if (storyLevelStarted && startedStoryLevelID <= Config.FreeReviveLevel)
        {
            Client.RaiseReplyReviveCharacterEvent(ReviveResult.Success);
            return;
        }

        var result = PayRevival();
        Client.RaiseReplyReviveCharacterEvent(result);
        if (result == ReviveResult.Success) Analytics?.SendEvent(new ReviveEvent($"Level_{startedStoryLevelID}"));
    }

    private ReviveResult PayRevival()
    {
        if (gameData.reviveItemDataDictionary.Values.FirstOrDefault() is not { ItemPayment: var price }) return ReviveResult.Fail;
        if (!CanAfford(price)) return price.Currency == CurrencyType.Gold ? ReviveResult.NotEnoughGold : ReviveResult.NotEnoughRuble;
        Spend(price);
        SaveAndPush(DocumentKind.Player);
        return ReviveResult.Success;
    }

    /// <summary>A run that was left without an end must not lend its free revivals to the next.</summary>
    private void BeginStoryRun(int levelID)
    {
        startedStoryLevelID = levelID;
        storyLevelStarted = true;
        endlessLevelStarted = false;
        Analytics?.MissionStart($"{levelID}");
    }

    private LevelResult CheckLevelOpen(int levelID, out LevelData row, out LevelState level)
    {
        row = gameData.GetLevelData(levelID)!;
        level = state.GetLevelState(levelID)!;
        if (row is null) return LevelResult.InvalidLevelID;
        if (!CheckLevelChapterUnlocked(row.ChapterID)) return LevelResult.LockedLevelChapter;
        if (!CheckLevelUnlocked(levelID)) return LevelResult.LockedLevel;
        if (level is not null) return LevelResult.Success;
        Logger.Error("LevelState is null");
        return LevelResult.InvalidLevelID;
    }

    private LevelResult CheckSweep(int levelID, int count)
    {
        if (count < 1) return LevelResult.InvalidCount;
        if (!CheckLevelUnlocked(levelID)) return LevelResult.LockedLevel;
        if (gameData.GetLevelData(levelID) is not { } row || state.GetLevelState(levelID) is not { } level) return LevelResult.InvalidLevelID;
        if (level.BestStarLevel != LevelStarNumber.Three) return LevelResult.NotEnoughStarNumber;
        if (level.ChallengeCount < count) return LevelResult.NotEnoughChallengeCount;

        // Tickets are shown, not used up.
        if (count > 1 && player.LevelTicketCount <= 0) return LevelResult.NotEnoughLevelTicket;
        return CanAffordHeart((long)count * row.HeartCount) ? LevelResult.Success : LevelResult.NotEnoughHeart;
    }

    /// <summary>Only statistics of a run count, and none below 0.</summary>
    private Dictionary<KPIType, int> VerifyReport(Dictionary<KPIType, int> reported)
    {
        var verified = new Dictionary<KPIType, int>(reported.Count);
        foreach (var (type, value) in reported)
        {
            if (gameData.GetKPIConfig(type)?.Category == KPICategory.Game) verified[type] = Math.Max(0, value);
        }

        return verified;
    }

    private void PostReport(Dictionary<KPIType, int> values)
    {
        foreach (var (type, value) in values)
        {
            PostEvent(type, value);
            if (gameData.GetKPIConfig(type) is { RelatedType: not KPIType.None and var related }) PostEvent(related, value);
        }
    }

    /// <summary>A lost run counts for missions and brings nothing else.</summary>
    private LevelEndReplyMessage FinishStoryRun(LevelData row, StoryLevelEndMessage message)
    {
        var values = message.valueDictionary = VerifyReport(message.valueDictionary);
        PostReport(values);
        var stars = message.isClearLevel ? EvaluateLevelStarNumber(row, values) : LevelStarNumber.None;
        var reply = new LevelEndReplyMessage();
        if (stars == LevelStarNumber.None)
        {
            Analytics?.MissionFailed($"{row.LevelID}", "Defeated");
            return reply;
        }

        Analytics?.MissionCompleted($"{row.LevelID}");
        if (values.TryGetValue(KPIType.Coin, out var coins)) AddGold(coins);
        var isFirstClear = state.GetLevelState(row.LevelID)?.BestStarLevel == LevelStarNumber.None;
        NoteStars(row, stars, values.GetValueOrDefault(KPIType.Score));
        UnlockNextLevel(row);
        CheckLevelChapterState();
        PostEvent(KPIType.LevelStarCount, state.LevelStarAmount);
        PostEvent(KPIType.DoneThreeStarCount, GetLevelThreeStarNumber());
        PostEvent(KPIType.DoneStoryLevelCount);
        PostEvent(KPIType.DoneSomeOneStoryLevel, row.LevelID);

        reply.FixedRewards.AddRange(GenerateLevelRandomRewardList(row));
        reply.FixedRewards.AddRange(row.FixedRewards.Select(ToGive));
        if (isFirstClear) reply.FixedRewards.AddRange(row.FirstClearRewards.Select(ToGive));
        AddItems(reply.FixedRewards);
        if (values.TryGetValue(KPIType.DogFood, out var food)) AddItem(ItemType.Fragment, "PetFood_Small", food);
        return reply;
    }

    private LevelStarNumber EvaluateLevelStarNumber(LevelData row, Dictionary<KPIType, int> values)
    {
        if (!values.TryGetValue(row.TaskType, out var value) || gameData.GetKPIConfig(row.TaskType) is not { Function: var function })
            return LevelStarNumber.None;
        return function.Holds(value, row.TargetValueC) ? LevelStarNumber.Three
            : function.Holds(value, row.TargetValueB) ? LevelStarNumber.Two
            : function.Holds(value, row.TargetValueA) ? LevelStarNumber.One
            : LevelStarNumber.None;
    }

    /// <summary>A chapter counts the best of each level, so that no star counts twice.</summary>
    private void NoteStars(LevelData row, LevelStarNumber stars, int score)
    {
        if (state.GetLevelState(row.LevelID) is not { } level) return;
        if (stars > level.BestStarLevel)
        {
            if (state.GetLevelChapterState(row.ChapterID) is { } chapter) chapter.LevelChapterStarNumber += stars - level.BestStarLevel;
            level.BestStarLevel = stars;
        }

        level.LastStarLevel = stars;
        level.BestScore = Math.Max(level.BestScore, score);
        level.ChallengeCount = Math.Max(level.ChallengeCount - 1, 0);
        state.LevelStarAmount = GetLevelTotalStarNumber();
    }

    private int GetLevelTotalStarNumber() => state.LevelStates.Values.Sum(level => (int)level.BestStarLevel);

    private int GetLevelThreeStarNumber() => state.LevelStates.Values.Count(level => level.BestStarLevel == LevelStarNumber.Three);

    /// <summary>The threshold is drawn without its upper end, an amount with it.</summary>
    private List<Reward> GenerateLevelRandomRewardList(LevelData row)
    {
        var threshold = Random.Next(row.ThresholdRange.MinValue, row.ThresholdRange.MaxValue);
        var rewards = new List<Reward>();
        foreach (var reward in row.RandomRewards)
        {
            if (reward.Threshold < threshold) continue;
            var amount = Random.Next(reward.MinAmount, reward.MaxAmount + 1);
            if (amount > 0) rewards.Add(ToGive(new(reward.ItemRef, amount)));
        }

        return rewards;
    }
}
