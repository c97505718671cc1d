namespace Tallowen.Menus.Missions;

/// <summary>All achievements with their levels, and the chests that their points open.</summary>
public sealed class AchivementViewModel : MissionListModel<AchievementMissionItemModel>
{
    private readonly GameStateManager state = GameStateManager.Instance;

    public AchivementViewModel()
    {
        BackCommand = new RelayCommand(LeaveScreen);
        GetAllRewardCommand = new RelayCommand(static () => ClientService.Instance.ServerService?.ClaimAllAchievementMission());
    }

    public ICommand BackCommand { get; }

    public ICommand GetAllRewardCommand { get; }

    public ObservableList<AchievementMissionItemModel> AchievementList { get; } = [];

    public ObservableList<AchievementActivityMissionItemModel> Chests { get; } = [];

    public ObservableList<RewardItemModel> RewardList { get; } = [];

    public int TaskValue => PlayerCharacter.Instance.PlayerMsg?.AchievementValue ?? 0;

    public float ActivityProgress => TaskValue == 0 || Chests.Count == 0 ? 0.001f : (float)TaskValue / Chests[^1].TargetValue;

    /// <summary>What the chest on show takes.</summary>
    public string TaskDesc { get; private set => SetProperty(ref field, value); } = "";

    public bool IsClaimedReward { get; private set => SetProperty(ref field, value); }

    protected override ObservableList<AchievementMissionItemModel> Rows => AchievementList;

    protected override void OnBegin()
    {
        AchievementList.AddRange(state.AchievementMissionItemDic.Values);
        Sort();
        foreach (var row in AchievementList) row.UpdateRedPoint();
        Chests.AddRange(state.AchievementActivityMissionItemDic.Values.OrderBy(static chest => chest.TargetValue));
        for (var i = 0; i < Chests.Count; i++)
        {
            var chest = Chests[i];
            chest.UpdateRedPoint();
            chest.ShowRewardCommand = new RelayCommand(() => Show(chest));
            BindUtility.AddSource(chest, $"AchievementReward{i + 1}");
        }

        if (PlayerCharacter.Instance.PlayerMsg is { } player) Follow(player, nameof(player.PropertyChanged), OnPlayerChanged);
        Follow(nameof(ClientService.ReplyClaimAllAchievementMissionEvent), OnAllClaimed);
        Follow(nameof(ClientService.ReplyClaimArrestMissionEvent), OnClaimed);
        Follow(nameof(ClientService.ReplayClaimAchievementActivityMissionEvent), OnChestOpened);
    }

    protected override void OnEnd()
    {
        foreach (var chest in Chests)
        {
            chest.ShowRewardCommand = null;
            BindUtility.RemoveSource(chest);
        }
    }

    protected override void OnEnter()
    {
        Sort();
        ShowNext();
    }

    private void ShowNext()
    {
        if (Chests.FirstOrDefault(static chest => chest.CurrentMissionState != MissionState.Claimed) is { } next) Show(next);
        else if (Chests.Count > 0) Show(Chests[0]);
    }

    private void Show(AchievementActivityMissionItemModel chest)
    {
        TaskDesc = Format.Safe(GameDataSet.GetHintText("AchievementTargetTitle"), chest.TargetValue);
        RewardList.Clear();
        IsClaimedReward = chest.CurrentMissionState == MissionState.Claimed;
        if (IsClaimedReward) return;
        foreach (var reward in chest.NestActivityMissionData.Rewards) RewardList.Add(new RewardItemModel(reward));
    }

    private void OnPlayerChanged(object sender, string? property)
    {
        if (property != nameof(PlayerMessage.AchievementValue)) return;
        NotifyPropertyChanged(nameof(TaskValue));
        NotifyPropertyChanged(nameof(ActivityProgress));
    }

    private void OnChestOpened(MissionResult result)
    {
        if (result == MissionResult.Success) ShowNext();
    }
}
