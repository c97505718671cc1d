/*
 * Ties stored mission records to live objectives that count statistics. BeginMission clears the
 * objective manager, brings records in line with the tables and adds an objective for those that
 * can still count; the daily and activity resets do this for their own group after taking its old
 * objectives out. An objective is built on the record and found again by it, so a record has to be
 * stopped before it is replaced or set back. Completion handlers post further statistics, raise
 * the VIP level or save.
 */
using Tallowen.Server.Objectives;

namespace Tallowen.Server;

// Missions: their records stand in the state document, the live objectives count in them.
public sealed partial class LocalServerService
{
    private void BeginMission()
    {
        objectiveManager.Reset();
        // Comes before the loops, which run over the stored records: a mission new in the tables
        // would otherwise get no objective until the next begin.
        CheckMission();
        AddDailyObjectives();
        foreach (var record in state.AchievementMissions.Values) AddAchievement(record);
        foreach (var record in state.StarMissions.Values) AddMission(record, gameData.GetStarMissionData(record.MissionID), row => (row.Type, row.TargetValue));
        foreach (var record in state.AchievementActivityMissions.Values)
            AddMission(record, gameData.GetAchievementActivityMissionData(record.MissionID), row => (row.Type, row.TargetValue));
        AddActivityObjectives();
        foreach (var record in state.VipMissions.Values)
            AddMission(record, gameData.GetVipData(record.MissionID), row => (row.Type, row.TargetValue), HandleVipMissionCompleted);
        foreach (var record in state.TutorialMissions.Values)
            AddMission(
                record, gameData.GetTutorialData(record.MissionID), row => (row.Type, row.TargetValue),
                row => HandleTutorialMissionCompleted(row.MissionID));
    }

    private void EndMission() => objectiveManager.Reset();

    /// <summary>Follows the tables: new missions get their record, lost ones lose it.</summary>
    private void CheckMission()
    {
        // Achievements start from a value in their row, the other kinds from the defaults of a new
        // record. Daily records stay out, being a draw from the table and not the whole of it.
        FollowTable(gameData.achievementMissionDataDictionary, state.AchievementMissions, row => new()
        {
            MissionID = row.MissionID,
            CurrentValue = row.InitialValue,
        });
        FollowTable(gameData.starMissionDataDictionary, state.StarMissions, row => new() { MissionID = row.MissionID });
        FollowTable(gameData.activityMissionDataDictionary, state.ActivityMissions, row => new() { MissionID = row.MissionID });
        FollowTable(gameData.achievementActivityMissionDataDictionary, state.AchievementActivityMissions, row => new() { MissionID = row.MissionID });
        FollowTable(gameData.tutorialMissionDic, state.TutorialMissions, row => new() { MissionID = row.MissionID });
    }

    private void AddDailyObjectives()
    {
        foreach (var record in state.DailyMissions.Values)
            AddMission(record, gameData.GetDailyMissionData(record.MissionID), row => (row.Type, row.TargetValue), _ => HandleDailyMissionCompleted());
    }

    private void AddActivityObjectives()
    {
        foreach (var record in state.ActivityMissions.Values)
            AddMission(record, gameData.GetActivityMissionData(record.MissionID), row => (row.Type, row.TargetValue));
    }

    /// <summary>Makes a record count, unless its mission is done or has left the tables.</summary>
    private void AddMission<TRow>(MissionMessage record, TRow? row, Func<TRow, (KPIType Type, int Target)> read, Action<TRow>? completed = null)
        where TRow : class
    {
        if (record.State != MissionState.Uncompleted || row is null) return;
        var (type, target) = read(row);
        // Without a known statistic the record stays in the state but gets no objective, so it
        // doesn't move.
        if (FindStatistic(type) is not { } kpi) return;
        var mission = new Mission(record, kpi, target);
        if (completed is not null) mission.MissionCompleted += () => completed(row);
        objectiveManager.AddObjective(mission);
    }

    /// <summary>One whose last step is reached waits for its claims without counting on.</summary>
    private void AddAchievement(LevelMissionMessage record)
    {
        if (gameData.GetAchievementMissionData(record.MissionID) is not { } row || FindStatistic(row.Type) is not { } kpi) return;
        if (record.State == MissionState.Claimed && record.Level < row.MaxLevel) record.State = MissionState.Uncompleted; // The table has grown.
        // Targets are indexed from zero: with a MaxLevel of 5 the last one is at index 4.
        var last = row.TargetValues.GetValue(row.MaxLevel - 1);
        // A level that waits for its claim doesn't stop the count by itself. With targets 10, 20
        // and 30 and an at-least comparison, a completed record at 12 goes on counting towards 30;
        // at 30 it gets no objective any more.
        if (record.State != MissionState.Uncompleted && (record.Level >= row.MaxLevel || kpi.Function.Holds(record.CurrentValue, last))) return;

        // The Min keeps the index inside the table: with a MaxLevel of 5, levels 0 to 4 read their
        // own target and a level of 5 reads index 4.
        var mission = new LevelMission(record, kpi, last, row.TargetValues.GetValue(Math.Min(record.Level, row.MaxLevel - 1)));
        mission.MissionCompleted += HandleAchievementMissionCompleted;
        objectiveManager.AddObjective(mission);
    }

    private KPIConfig? FindStatistic(KPIType type)
    {
        var kpi = gameData.GetKPIConfig(type);
        if (kpi is null) Logger.Error("KPI type: {0} not exist now", type);
        return kpi;
    }

    private void HandleDailyMissionCompleted()
    {
        PostEvent(KPIType.DoneDailyMissionCount);
        PostEvent(KPIType.DoneAnyMissionCount);
    }

    private void HandleAchievementMissionCompleted() => PostEvent(KPIType.DoneAchievementTaskCount);

    private void HandleTutorialMissionCompleted(int missionID)
    {
        SaveAndPush(DocumentKind.State);
        Tell(() => Client.RaiseNotifyTutorialMissionStateEvent(missionID, MissionState.Completed));
    }

    /// <summary>Several levels can be reached at once: the highest stays.</summary>
    private void HandleVipMissionCompleted(VipData row)
    {
        Logger.Debug("VIP level changed from {0} to {1}", player.VipLevel, row.VipLevel);
        player.VipLevel = Math.Max(player.VipLevel, row.VipLevel);
        // Runs for each level that completes, so a player who passes two levels at once gets both
        // packages.
        AddPackage(gameData.GetPackageItemData(row.ForeverPackageID));
        SaveAndPush(DocumentKind.Player, DocumentKind.Inventory, DocumentKind.State);
    }

    private void ResetDailyMission()
    {
        // The old records must be stopped while the state still holds them. Once the dictionary is
        // replaced nothing here could find their objectives, which would stay in the manager.
        foreach (var record in state.DailyMissions.Values) StopCounting(record);
        state.DailyMissions = GenerateDailyMissions();
        AddDailyObjectives();
    }

    /// <summary>Draws one mission of each kind for the new day.</summary>
    private Dictionary<int, MissionMessage> GenerateDailyMissions() => gameData.dailyMissionGroupDictionary.Values.Select(rows => Random.Pick(rows))
        .ToDictionary(row => row.MissionID, row => new MissionMessage { MissionID = row.MissionID });

    private void ResetActivityMissions()
    {
        player.ActivityValue = 0;
        foreach (var record in state.ActivityMissions.Values)
        {
            // The record is used again, so its old objective has to go first; otherwise
            // AddActivityObjectives would put a second one on the same record.
            StopCounting(record);
            record.State = MissionState.Uncompleted;
            record.CurrentValue = 0;
        }

        // Follows the loop because AddMission passes over records that are not Uncompleted.
        AddActivityObjectives();
    }

    /// <summary>
    /// Finding nothing is normal: a record that was already done when the missions began never got
    /// an objective.
    /// </summary>
    private void StopCounting(MissionMessage record)
    {
        if (objectiveManager.FindWithTag(record) is { } objective) objectiveManager.RemoveObjective(objective);
    }

    /// <summary>The level that was reached pays once a day.</summary>
    private void ResetVipMissions()
    {
        foreach (var record in state.VipMissions.Values)
        {
            // Back to Completed, not Uncompleted: the reward can be claimed again, but no
            // objective is made, so HandleVipMissionCompleted doesn't grant its package a second
            // time.
            if (record.State == MissionState.Claimed) record.State = MissionState.Completed;
        }
    }

    /// <summary>
    /// An amount below 1 is logged and counts as 0, so the value can't fall through this method.
    /// </summary>
    private void AddActivityValue(int amount)
    {
        if (amount < 1) Logger.Warn("Invalid ActivityValue {0}", amount);
        var points = Math.Max(amount, 0);
        // Added as long and then cut to the int range, so a value near the limit stays there:
        // 2147483000 plus 1000 gives 2147483647 and doesn't wrap to a negative number.
        player.ActivityValue = ToInt((long)player.ActivityValue + points);
        PostEvent(KPIType.Activity, points);
    }

    /// <summary>
    /// Works like AddActivityValue, but on a total that ResetActivityMissions leaves alone.
    /// </summary>
    private void AddAchievementValue(int amount)
    {
        if (amount < 1) Logger.Warn("Invalid AchievementValue {0}", amount);
        var points = Math.Max(amount, 0);
        player.AchievementValue = ToInt((long)player.AchievementValue + points);
        PostEvent(KPIType.AchievementActivity, points);
    }
}
