/*
 * Renews the daily counters once midnight has passed and pays the reward for signing in.
 * OnDailyReset clears the counters through DailyReset, lets VerifyDailyReward bring the sign-in
 * count up to date, and then saves. ClaimDailyReward calls SignIn, which works out the day, gives
 * its rewards and returns what it gave. Both paths work on player.SignDays, SignStage and
 * LastSignTime.
 */
namespace Tallowen.Server;

// What begins anew each day, and the calendar of daily rewards.
public sealed partial class LocalServerService
{
    public void ClaimDailyReward()
    {
        // Counted before SignIn gives anything, as ReportMoney needs the state from before the
        // grant.
        var before = CountMoney();
        var reply = SignIn();
        Client.RaiseReplyClaimDailyRewardEvent(reply is null ? DailyRewardResult.AlreadyClaimed : DailyRewardResult.Success, reply);
        ReportMoney(before, "DailyReward", "DailySignIn", isAdd: true);
    }

    /// <summary>Midnight has passed while the game runs. The date is noted, or the next start would do all this again.</summary>
    private void OnDailyReset(DateTime now)
    {
        player.LastLogin = now;
        DailyReset();
        VerifyDailyReward();
        SaveAndPush(DocumentKind.Inventory, DocumentKind.Player, DocumentKind.State);
    }

    private void DailyReset()
    {
        player.DailyLevelChallengeResetCount = 0;
        foreach (var (levelID, level) in state.LevelStates)
        {
            if (gameData.GetLevelData(levelID) is not { } row) continue;
            level.ChallengeCount = row.ChallengeCount;
            level.DailyResetCount = 0;
        }

        foreach (var ad in state.AdItemStates.Values)
        {
            ad.ViewCount = 0;
            // Finish is the one state that is turned back; an ad in another state keeps it.
            if (ad.ItemState == AdsItemSate.Finish) ad.ItemState = AdsItemSate.CountDownComplete;
        }

        ResetDailyMission();
        ResetActivityMissions();
        ResetVipMissions();
        foreach (var condition in state.PopupStates.Values) condition.Count = 0;
        foreach (var offer in state.PopupItemStates.Values) offer.Count = 0;
    }

    /// <summary>A full week leads to the next one, a gap of two days back to the first day.</summary>
    private void VerifyDailyReward()
    {
        if (!TimeUtility.IsNewDay(player.LastSignTime, Now)) return;
        if (player.SignDays >= Config.MaxDailyRewardDays)
        {
            player.SignDays = 0;
            player.SignStage = DailyRewardType.DailyReward_B;
        }

        // With a last sign-in on Monday at 20:00 the count outlives Wednesday's midnight, 28 hours
        // later, and falls at Thursday's, after 52.
        if (Now - player.LastSignTime >= 2 * TimeUtility.OneDay) player.SignDays = 0;
    }

    private RewardReplyMessage? SignIn()
    {
        var now = Now;
        if (!TimeUtility.IsNewDay(player.LastSignTime, now)) return null;

        var isNextWeek = player.SignDays >= Config.MaxDailyRewardDays;
        // If the maximum is 7, a count of 7 gives day 1 in stage B, and a count of 3 gives day 4
        // in the stored stage.
        var day = isNextWeek ? 1 : player.SignDays + 1;
        var stage = isNextWeek ? DailyRewardType.DailyReward_B : player.SignStage;
        // Looked up before anything is stored, so a day without rewards leaves the count and the
        // sign-in time as they were.
        if (FindSignInRewards(day, stage) is not { } rewards)
        {
            Log.Error($"Invalid day {day}");
            return null;
        }

        (player.SignDays, player.SignStage, player.LastSignTime) = (day, stage, now);
        var reply = new RewardReplyMessage();
        var factor = Math.Max(1, player.PaymentState.DailyRewardFactor);
        foreach (var reward in rewards)
        {
            // Must come before AddItem: once granted, a new weapon would count as owned and be
            // listed as its parts.
            var given = ToGive(new(reward.ItemType, reward.ItemID, reward.Amount * factor));
            reply.Rewards.Add(given);
            AddItem(given);
        }

        SaveAndPush(DocumentKind.Player, DocumentKind.Inventory, DocumentKind.State);
        return reply;
    }

    /// <summary>From the second week on the last day is a draw.</summary>
    private List<Reward>? FindSignInRewards(int day, DailyRewardType stage)
    {
        if (stage != DailyRewardType.DailyReward_B || day < Config.MaxDailyRewardDays) return gameData.GetDailyRewardData(day)?.Rewards;
        // Next yields 0 up to TotalWeight - 1.
        return gameData.dailyRewardGachaBox is { } box && box.DrawNormalItem(Random.Next(box.TotalWeight)) is { } prize
            ? [new(prize.ItemType, prize.ItemID, prize.Amount)]
            : null;
    }
}
