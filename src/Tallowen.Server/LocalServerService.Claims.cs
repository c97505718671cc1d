/*
 * Pays the rewards of completed missions and marks them as claimed. Missions with a single reward
 * go through Claim, which checks the record, marks it, adds the items and saves. Achievements have
 * several steps and go through ClaimStep, which pays one and moves the record on to the next,
 * leaving the saving to its caller. The public methods count the money first, claim, raise the
 * reply and then report the difference to the analytics, so the count must be taken before
 * anything is granted.
 */
using Tallowen.Server.Objectives;

namespace Tallowen.Server;

// Rewards of missions that are done.
public sealed partial class LocalServerService
{
    public void ClaimDailyMission(int missionID)
    {
        var before = CountMoney();
        var row = gameData.dailyMissionDataDictionary.GetValueOrDefault(missionID);
        // The row cannot be null when the score is added: Claim invokes this only after it has
        // found rewards, and those come from the row.
        var result = Claim(state.GetDailyMission(missionID), row?.Rewards, "DailyMissionData", () => AddActivityValue(row!.ActivityScore));
        Client.RaiseReplyClaimDailyMissionEvent(result);
        ReportMoney(before, "DailyMissionReward", "DailyMissionSuccess", isAdd: true);
    }

    public void ClaimAllDailyMission()
    {
        var before = CountMoney();
        var reply = new RewardReplyMessage();
        foreach (var record in state.DailyMissions.Values)
        {
            // A mission without a table row is passed over and stays Completed, so it is not used
            // up without pay.
            if (record.State != MissionState.Completed || gameData.GetDailyMissionData(record.MissionID) is not { } row) continue;
            record.State = MissionState.Claimed;
            GrantInto(reply, row.Rewards);
            AddActivityValue(row.ActivityScore);
        }

        // One save for the whole round. The reply is a success even if nothing was there to claim.
        SaveAndPush(DocumentKind.Player, DocumentKind.Inventory, DocumentKind.State);
        Client.RaiseReplyClaimAllDailyMissionEvent(MissionResult.Success, reply);
        ReportMoney(before, "DailyMissionReward", "DailyMissionSuccess", isAdd: true);
    }

    /// <summary>Claims one step of one achievement.</summary>
    public void ClaimArrestMission(int missionID)
    {
        var before = CountMoney();
        var record = state.GetAchievementMission(missionID);
        var result = CheckClaim(record);
        if (result == MissionResult.Success && gameData.GetAchievementMissionData(missionID) is { } row)
        {
            // The collected rewards are dropped, since this reply carries only a result.
            ClaimStep(record!, row, new());
            SaveAndPush(DocumentKind.Player, DocumentKind.Inventory, DocumentKind.State);
        }
        else if (result == MissionResult.Success)
        {
            Log.Error("ArrestMissionData is null");
            // The record was not touched, so the step can still be claimed once its row exists.
            result = MissionResult.InvalidMissionID;
        }

        Client.RaiseReplyClaimArrestMissionEvent(result);
        ReportClaim(before, "DailyMissionArrestReward", "DailyMissionArrestSuccess", "成就任务");
    }

    /// <summary>Claims one step of each achievement that has one to claim.</summary>
    public void ClaimAllAchievementMission()
    {
        var before = CountMoney();
        var reply = new RewardReplyMessage();
        // A record may be Completed again after its step, when the value already reaches the next
        // target; that step needs another request.
        foreach (var record in state.AchievementMissions.Values)
        {
            if (record.State == MissionState.Completed && gameData.GetAchievementMissionData(record.MissionID) is { } row) ClaimStep(record, row, reply);
        }

        SaveAndPush(DocumentKind.Player, DocumentKind.Inventory, DocumentKind.State);
        Client.RaiseReplyClaimAllAchievementMissionEvent(MissionResult.Success, reply);
        ReportMoney(before, "AchievementReward", "AchievementSuccess", isAdd: true);
    }

    public void ClaimStarMission(int missionID)
    {
        var before = CountMoney();
        // An unknown ID gives null here, which Claim turns into InvalidMissionID.
        var rewards = gameData.starMissionDataDictionary.GetValueOrDefault(missionID)?.Rewards;
        Client.RaiseReplyClaimStarMissionEvent(Claim(state.GetStarMission(missionID), rewards, "StarMissionData"));
        ReportMoney(before, "AchievementArrestReward", "AchievementArrestSuccess", isAdd: true);
    }

    public void ClaimActivityMission(int missionID)
    {
        var before = CountMoney();
        var rewards = gameData.activityMissionDataDictionary.GetValueOrDefault(missionID)?.Rewards;
        Client.RaiseReplyClaimActivityMissionEvent(Claim(state.GetActivityMission(missionID), rewards, "ActivityMissionData"));
        ReportClaim(before, "ActivityMissionArrestReward", "ActivityMissionArrestSuccess", "每日任务宝箱");
    }

    public void ClaimAchievementActivityMission(int missionID)
    {
        var before = CountMoney();
        var rewards = gameData.achievementActivityMissionDataDictionary.GetValueOrDefault(missionID)?.Rewards;
        Client.RaiseReplayClaimAchievementActivityMissionEvent(Claim(
            state.GetAchievementActivityMission(missionID), rewards, "AchievementActivityMissionData"));
        ReportClaim(before, "AchievementActivityReward", "AchievementActivitySuccess", "成就任务宝箱");
    }

    /// <summary>Only the level that was reached pays.</summary>
    public void ClaimVipReward(int vipLevel)
    {
        var before = CountMoney();
        var record = state.GetVipMission(vipLevel);
        var result = CheckClaim(record);
        // At VIP level 3 a completed record of level 2 is refused. The state is checked first, so
        // a reward already taken is still reported as AlreadyClaimed.
        if (result == MissionResult.Success && vipLevel != player.VipLevel) result = MissionResult.InvalidMissionID;
        if (result == MissionResult.Success) result = Claim(record, gameData.vipDataDictionary.GetValueOrDefault(vipLevel)?.DailyRewards, "VipData");
        Client.RaiseReplyClaimVipRewardEvent(result);
        ReportMoney(before, "VipReward", "ClaimVipReward", isAdd: true);
    }

    /// <summary>
    /// The last case is Completed, the state in which a reward can be taken.
    /// </summary>
    private static MissionResult CheckClaim(IMissionMessage? record) => record?.State switch
    {
        null => MissionResult.InvalidMissionID,
        MissionState.Claimed => MissionResult.AlreadyClaimed,
        MissionState.Uncompleted => MissionResult.UncompletedMission,
        _ => MissionResult.Success,
    };

    /// <summary>
    /// Missing rewards end the claim before the record is marked. Once it is marked, payMore runs
    /// ahead of the save, so that the mark, the items and the extra score are written and pushed
    /// together.
    /// </summary>
    private MissionResult Claim(MissionMessage? record, List<Reward>? rewards, string table, Action? payMore = null)
    {
        var result = CheckClaim(record);
        if (result != MissionResult.Success) return result;
        if (rewards is null)
        {
            Log.Error($"{table} is null");
            return MissionResult.InvalidMissionID;
        }

        record!.State = MissionState.Claimed;
        AddItems(rewards);
        payMore?.Invoke();
        SaveAndPush(DocumentKind.Player, DocumentKind.Inventory, DocumentKind.State);
        return MissionResult.Success;
    }

    /// <summary>Pays the current step and goes on to the next, which may be reached already.</summary>
    private void ClaimStep(LevelMissionMessage record, AchievementMissionData row, RewardReplyMessage reply)
    {
        // Kept because record.Level moves on below, while the reward and the score belong to the
        // step just finished. Steps count from 0.
        var step = record.Level;
        var next = step + 1;
        var isLast = next >= row.MaxLevel;
        var nextTarget = row.TargetValues.GetValue(next);
        record.Level = Math.Min(next, row.MaxLevel);
        // With MaxLevel 3, targets 10, 20, 30 and a value of 25, claiming step 0 leads to step 1,
        // whose target 20 is reached: Completed. Claiming that leads to step 2 with target 30:
        // Uncompleted. After step 2, next is 3, so the record is Claimed and Level stays at 3.
        record.State = isLast ? MissionState.Claimed : record.CurrentValue >= nextTarget ? MissionState.Completed : MissionState.Uncompleted;
        // The running objective holds its own copy of the target and would go on measuring against
        // the old one.
        if (objectiveManager.FindWithTag(record) is LevelMission mission) mission.CurrentTargetValue = nextTarget;

        // Without a reward row no items are given, but the step still counts and its score is
        // added.
        if (gameData.GetAchievementRewardData(row.RewardIDList.ElementAtOrDefault(step)) is { } reward) GrantInto(reply, [reward.RewardData]);
        AddAchievementValue(row.ActivityScores.GetValue(step));
    }

    private void ReportClaim(Purse before, string rewardName, string reason, string partnerReason)
    {
        ReportMoney(before, rewardName, reason, isAdd: true);
        // From 100 to 150 diamonds, 50 are reported. A refused claim leaves the difference at 0
        // and sends no diamond report.
        var diamonds = player.Diamond - before.Diamond;
        if (diamonds > 0) Analytics?.ReportCurrencyReward(diamonds, partnerReason);
    }
}
