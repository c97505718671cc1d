/*
 * Feeds the mission screen from the lists that GameStateManager holds. OnBegin fills chests and
 * rows, then follows three kinds of news: a changed list reloads the rows, new activity points
 * refresh score and bar, and claim replies go to the handlers of the base class.
 */
namespace Tallowen.Menus.Missions;

/// <summary>The day's missions, claimable ones first, and the chests that their points open.</summary>
public sealed class MissionViewModel : MissionListModel<DailyMissionsItemModel>
{
    /// <summary>
    /// Read once when the model is created, so the manager must exist by then; OnBegin and Load use
    /// it without a null check.
    /// </summary>
    private readonly GameStateManager state = GameStateManager.Instance;

    public MissionViewModel()
    {
        BackCommand = new RelayCommand(LeaveScreen);
        GetAllAwardCommand = new RelayCommand(() =>
        {
            GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
            ClientService.Instance.ServerService?.ClaimAllDailyMission();
        });
    }

    public ICommand BackCommand { get; }

    public ICommand GetAllAwardCommand { get; }

    public ObservableList<DailyMissionsItemModel> DailyMissionsItemList { get; } = [];

    public ObservableList<ActivityMissionItemModel> Chests { get; } = [];

    public int TaskScore => PlayerCharacter.Instance.PlayerMsg?.ActivityValue ?? 0;

    /// <summary>Of the way to the last chest.</summary>
    public float ActivityProgress => TaskScore == 0 || Chests.Count == 0 ? 0.001f : (float)TaskScore / Chests[^1].TargetValue;

    protected override ObservableList<DailyMissionsItemModel> Rows => DailyMissionsItemList;

    protected override void OnBegin()
    {
        // The order matters beyond looks: ActivityProgress divides by the target of the last
        // chest, which must be the highest. With targets 20, 50 and 100 and a score of 40 the bar
        // stands at 0.4.
        Chests.AddRange(state.ActivityMissionItemModelDic.Values.OrderBy(static chest => chest.TargetValue));
        foreach (var chest in Chests) chest.UpdateRedPoint();
        // Source names count from 1, so the first chest is ActivityReward1. OnEnd walks the same
        // list to remove them, so Chests has to keep its items until then.
        for (var i = 0; i < Chests.Count; i++) BindUtility.AddSource(Chests[i], $"ActivityReward{i + 1}");
        Load();

        // Rows of a new day replace the old ones while the game stays open.
        Follow(state.DailyMissionsItemModelList, nameof(state.DailyMissionsItemModelList.CollectionChanged), OnRowsChanged);
        if (PlayerCharacter.Instance.PlayerMsg is { } player) Follow(player, nameof(player.PropertyChanged), OnPlayerChanged);
        Follow(nameof(ClientService.ReplyClaimAllDailyMissionEvent), OnAllClaimed);
        Follow(nameof(ClientService.ReplyClaimDailyMissionEvent), OnClaimed);
    }

    protected override void OnEnd()
    {
        foreach (var chest in Chests) BindUtility.RemoveSource(chest);
    }

    protected override void OnEnter() => Sort();

    private void Load()
    {
        DailyMissionsItemList.Clear();
        // Copies the items into a list of its own, so that Sort reorders this one and leaves the
        // manager's list as it was.
        DailyMissionsItemList.AddRange(state.DailyMissionsItemModelList);
        Sort();
        foreach (var row in DailyMissionsItemList) row.UpdateRedPoint();
    }

    private void OnRowsChanged(object sender, NotifyCollectionChangedEventArgs args) => Load();

    private void OnPlayerChanged(object sender, string? property)
    {
        // TaskScore and ActivityProgress are computed when read and have no setter to announce
        // them, so both must be named here.
        if (property != nameof(PlayerMessage.ActivityValue)) return;
        NotifyPropertyChanged(nameof(TaskScore));
        NotifyPropertyChanged(nameof(ActivityProgress));
    }
}
