namespace Tallowen.Client.Mirrors;

/// <summary>
/// The player's progress as the menus show it: levels, chapters, missions, mails and friends. The models are made once;
/// pushes only hand them their records.
/// </summary>
public sealed partial class GameStateManager
{
    /// <summary>The name under which screens bind to it.</summary>
    public const string GameStateManagerString = "GameStateManager";

    /// <summary>Lost story runs since the last offer to help; the screens of the results count them.</summary>
    public int ClearLevelFailedCount;

    private BeginGamePopItem gamePopItemStates;

    public static GameStateManager Instance => RunningGame.Get<GameStateManager>();

    public StateMessage StateMsg { get; private set; } = new();

    public ObservableList<PageNodeInfo> PageNodeList { get; private set; } = [];

    public Dictionary<int, PageNodeInfo> PageNodeDic { get; private set; } = [];

    /// <summary>By rising level.</summary>
    public ObservableList<LevelNodeInfo> LevelNodeList { get; private set; } = [];

    public Dictionary<int, LevelNodeInfo> LevelNodeDic { get; private set; } = [];

    public Dictionary<int, StarTreasureItemModel> StarTreasureItemDic { get; private set; } = [];

    /// <summary>The furthest level that is open.</summary>
    public LevelNodeInfo? CurrentUnlockedLevelNode { get; private set; }

    /// <summary>The level that the player last chose to run.</summary>
    public LevelNodeInfo? SelectedLevelNode { get; set; }

    /// <summary>The furthest chapter that is open.</summary>
    public PageNodeInfo? NewUnlockPageNode { get; set; }

    /// <summary>As of the last push; the map may remember another.</summary>
    public int CurrentUnlockLevelID { get; set; }

    /// <summary>As of the last push; the map may remember another.</summary>
    public int CurrentUnlockChapterID { get; set; }

    /// <summary>The furthest level that the map has shown as open, so that it can celebrate a newer one.</summary>
    public int ShownLevelID { get; set; }

    /// <summary>The furthest chapter that the map has shown as open.</summary>
    public int ShownChapterID { get; set; }

    /// <summary>The best stars of all levels.</summary>
    public int StarCount { get; private set; }

    /// <summary>Episodes that were told to their end. Nothing opens behind the last one, so it counts once it is won.</summary>
    public int ToldEpisodes
    {
        get
        {
            var newest = StateMsg.UnlockedLevels;
            return Math.Max(0, StateMsg.LevelStates.TryGetValue(newest, out var level) && level.BestStarLevel != LevelStarNumber.None ? newest : newest - 1);
        }
    }

    /// <summary>Places on the shelf for boxes from the road; those that find none are lost.</summary>
    public int FreeBoxPlaces => StateMsg.GachaboxSlotStates.Values.Count(static slot => !slot.IsOccupy);

    /// <summary>What a game that played by itself reports of its player.</summary>
    public IEnumerable<(string Name, object Value)> Results => [("episodes", ToldEpisodes), ("stars", StarCount), ("gold", PlayerCharacter.Instance.Gold)];

    public ObservableList<DailyMissionsItemModel> DailyMissionsItemModelList { get; private set; } = [];

    public Dictionary<int, AchievementMissionItemModel> AchievementMissionItemDic { get; private set; } = [];

    public Dictionary<int, ActivityMissionItemModel> ActivityMissionItemModelDic { get; private set; } = [];

    public Dictionary<int, AchievementActivityMissionItemModel> AchievementActivityMissionItemDic { get; private set; } = [];

    public ObservableList<VipItemModel> VipItemModelList { get; private set; } = [];

    public Dictionary<int, VipItemModel> VipItemModelDic { get; private set; } = [];

    public ObservableList<StoryTreasureItemModel> StoryTreasureItemModelList { get; private set; } = [];

    public Dictionary<string, AdvertisementItemModel> AdItemModelDic { get; private set; } = [];

    /// <summary>The first mission of the guide that is still open.</summary>
    public MissionMessage? CurTutorialMission { get; private set; }

    public bool IsGetNoticeboard { get; set; }

    public bool IsPopVIPBundle { get; set; }

    public void CreateInstance()
    {
        StateMsg = new StateMessage();
        StateMsg.PropertyChanged += OnStateChanged;
        CreateModels(GameDataSet.Instance);
        FollowRecords();

        var client = ClientService.Instance;
        client.PushStateDataEvent += Read;
        client.ReplyClaimDailyMissionEvent += OnDailyMissionClaimed;
        client.ReplyClaimActivityMissionEvent += OnActivityMissionClaimed;
        client.ReplayClaimAchievementActivityMissionEvent += OnAchievementActivityMissionClaimed;
        client.ReplyClaimArrestMissionEvent += OnAchievementMissionClaimed;
        client.NotifyBeginGameEvent += FindTutorialMission;
        Server.LocalServerService.Instance.MessageCreated += FollowOnlineMessages;
        BindingManager.Instance.AddSource(this, GameStateManagerString);
    }

    public void CleanInstance()
    {
        var client = ClientService.Instance;
        client.PushStateDataEvent -= Read;
        client.ReplyClaimDailyMissionEvent -= OnDailyMissionClaimed;
        client.ReplyClaimActivityMissionEvent -= OnActivityMissionClaimed;
        client.ReplayClaimAchievementActivityMissionEvent -= OnAchievementActivityMissionClaimed;
        client.ReplyClaimArrestMissionEvent -= OnAchievementMissionClaimed;
        client.NotifyBeginGameEvent -= FindTutorialMission;
        Server.LocalServerService.Instance.MessageCreated -= FollowOnlineMessages;
        LeaveOnlineMessages();
        BindingManager.Instance.RemoveSource(this);
    }

    public AdvertisementItemModel? GetAdvertisementItemModel(AdCategory category) =>
        GameDataSet.Instance.GetAdvertisementItemData(category) is { } row ? AdItemModelDic.GetValueOrDefault(row.ItemID) : null;

    /// <summary>Adds up the best stars of all levels.</summary>
    public void UpdateUnlockLevelsStarCount()
    {
        StarCount = 0;
        foreach (var node in LevelNodeList) StarCount += node.NodeStarNumber;
    }

    public void AddPopItemState(BeginGamePopItem item) => gamePopItemStates |= item;

    public bool CheckHasPoped(BeginGamePopItem item) => (gamePopItemStates & item) != 0;

    // Each builds on those before it: pages collect their treasures, VIP levels their packages.
    private void CreateModels(GameDataSet data)
    {
        StarTreasureItemDic = data.levelChapterStarItemDataDictionary.ToDictionary(row => row.Key, row => new StarTreasureItemModel(row.Value));
        LevelNodeList = [.. data.levelDataDictionary.Values.OrderBy(row => row.LevelID).Select(row => new LevelNodeInfo(row))];
        LevelNodeDic = LevelNodeList.ToDictionary(node => node.NodeId);
        PageNodeList = [.. data.levelChapterDataDictionary.Values.Select(row => new PageNodeInfo(row))];
        PageNodeDic = PageNodeList.ToDictionary(page => page.ChapterID);
        foreach (var page in PageNodeList) page.UpdateStarTreasureItemList();

        DailyMissionsItemModelList = [];
        AchievementMissionItemDic = data.achievementMissionDataDictionary.ToDictionary(row => row.Key, row => new AchievementMissionItemModel(row.Value));
        ActivityMissionItemModelDic = data.activityMissionDataDictionary.ToDictionary(row => row.Key, row => new ActivityMissionItemModel(row.Value));
        AchievementActivityMissionItemDic = data.achievementActivityMissionDataDictionary.ToDictionary(
            row => row.Key, row => new AchievementActivityMissionItemModel(row.Value));
        VipItemModelDic = data.vipDataDictionary.ToDictionary(row => row.Key, row => new VipItemModel(row.Value));
        VipItemModelList = [.. VipItemModelDic.Values.Order()];
        StoryTreasureItemModelList = [.. data.starMissionDataDictionary.Values.Select(row => new StoryTreasureItemModel(row))];
        AdItemModelDic = data.advertisementItemCategoryDictionary.Values.ToDictionary(row => row.ItemID, row => new AdvertisementItemModel(row.ItemID));
    }

    /// <summary>Hands new records to the models of their keys; a record without a row in the tables has none.</summary>
    private void FollowRecords()
    {
        StateMsg.LevelChapterStates.Follow((_, state) =>
        {
            foreach (var treasure in StarTreasureItemDic.Values)
                if (treasure.NestStarItemData.ChapterID == state.LevelChapterID) treasure.SetLevelChapterState(state);
            PageNodeDic.GetValueOrDefault(state.LevelChapterID)?.SetLevelChapterStateMsg(state);
        });
        StateMsg.LevelStates.Follow((_, state) => LevelNodeDic.GetValueOrDefault(state.LevelID)?.SetLevelNodeInfoStateMsg(state));
        StateMsg.DailyMissions.Follow((_, mission) => DailyMissionsItemModelList.Add(new DailyMissionsItemModel(mission)), RemoveDailyMission);
        StateMsg.AchievementMissions.Follow(
            (_, mission) => AchievementMissionItemDic.GetValueOrDefault(mission.MissionID)?.SetAchievementMissionItemModelMsg(mission));
        StateMsg.VipMissions.Follow((_, mission) => VipItemModelDic.GetValueOrDefault(mission.MissionID)?.SetVIPItemModelMsg(mission));
        StateMsg.StarMissions.Follow((_, mission) =>
            StoryTreasureItemModelList.FirstOrDefault(model => model.NestStarMissionData.MissionID == mission.MissionID)?.SetMissionStateMsg(mission));
        StateMsg.ActivityMissions.Follow((key, mission) => ActivityMissionItemModelDic.GetValueOrDefault(key)?.SetMissionMessage(mission));
        StateMsg.AchievementActivityMissions.Follow((key, mission) => AchievementActivityMissionItemDic.GetValueOrDefault(key)?.SetMissionMessage(mission));
        StateMsg.AdItemStates.Follow((key, state) => AdItemModelDic.GetValueOrDefault(key)?.SetItemState(state));
    }

    private void RemoveDailyMission(int missionID)
    {
        if (DailyMissionsItemModelList.FirstOrDefault(model => model.NestMissionMsg.MissionID == missionID) is not { } model) return;
        model.Forget();
        DailyMissionsItemModelList.Remove(model);
    }

    private void Read(BitBuffer buffer)
    {
        StateMsg.Deserialize(buffer);
        UpdateUnlockLevelsStarCount();
        CurrentUnlockLevelID = StateMsg.UnlockedLevels;
        CurrentUnlockChapterID = StateMsg.UnlockedLevelChapters;
        if (ShownLevelID == 0) (ShownLevelID, ShownChapterID) = (CurrentUnlockLevelID, CurrentUnlockChapterID);
    }

    private void OnStateChanged(object sender, string? property)
    {
        if (property == nameof(StateMessage.UnlockedLevels)) UnlockLevels(StateMsg.UnlockedLevels);
        else if (property == nameof(StateMessage.UnlockedLevelChapters)) UnlockChapters(StateMsg.UnlockedLevelChapters);
    }

    private void UnlockLevels(int last)
    {
        foreach (var node in LevelNodeList)
        {
            if (node.NodeId > last) continue;
            if (node.NodeId == last) CurrentUnlockedLevelNode = node;
            else node.PlayUnlockFx = node.PlayLatestLevelFx = false;
            node.UpdateLock();
        }
    }

    private void UnlockChapters(int last)
    {
        foreach (var page in PageNodeList)
        {
            if (page.ChapterID == last) NewUnlockPageNode = page;
            else if (page.ChapterID < last) page.IsPlayUnlockFx = false;
        }
    }

    private void FindTutorialMission() =>
        CurTutorialMission = StateMsg.TutorialMissions.Values.FirstOrDefault(mission => mission.State == MissionState.Uncompleted);
}
