/*
 * Shows one step of an achievement at a time: the Level of the record selects the target, points
 * and reward from the row's lists. SetAchievementMissionItemModelMsg attaches the record, and
 * OnRecordChanged follows its state, value and level. When the level rises, UpdateAwardData
 * rebuilds the reward, and the same object goes on with the next step.
 */
namespace Tallowen.Client.Items.Missions;

/// <summary>An achievement with its steps, each with a target and a reward.</summary>
public sealed class AchievementMissionItemModel : MissionItemModel
{
    public AchievementMissionItemModel(AchievementMissionData row)
        : base(row.Type, row.GotoWayItemID)
    {
        NestArrestMissionData = row;
        GetAwardCommand = new RelayCommand(() => GameStateManager.Instance.GetAchievementMissionItemAward(this));
        // Must come after the row is stored, since it reads the reward list from there; the empty
        // starting record supplies the level.
        UpdateAwardData();
    }

    public AchievementMissionData NestArrestMissionData { get; }

    public LevelMissionMessage NestMissionMsg { get; private set; } = new();

    /// <summary>Steps that were claimed.</summary>
    public int Level => NestMissionMsg.Level;

    public string ItemName => NestArrestMissionData.AchievmentName;

    public override string ItemDesc => Format.Safe(NestArrestMissionData.Description, ItemValue);

    /// <summary>
    /// Not a fixed number: it is looked up by level at each read, so progress and description
    /// change their target along with it.
    /// </summary>
    public override long ItemValue => NestArrestMissionData.TargetValues.GetValue(NestMissionMsg.Level);

    /// <summary>Points that the claim brings.</summary>
    public int ActivityScore => NestArrestMissionData.ActivityScores.GetValue(NestMissionMsg.Level);

    public ICommand? ShowRewardDetailCommand { get; set => SetProperty(ref field, value); }

    protected override IMissionMessage Record => NestMissionMsg;

    /// <summary>Shows the reward of the current step.</summary>
    public void UpdateAwardData()
    {
        // Cleared before the lookups, so a step without a reward ID or without reward data shows
        // none and not that of the step before.
        AwardList.Clear();
        if (NestArrestMissionData.RewardIDList.Nearest(NestMissionMsg.Level) is not { Length: > 0 } id) return;
        if (GameDataSet.Instance.GetAchievementRewardData(id) is not { } reward) return;
        AwardList.Add(new RewardItemModel(reward.RewardData));
        // Both read the first entry of AwardList, and changing the list's content doesn't announce
        // them.
        NotifyPropertyChanged(nameof(RewardIconName));
        NotifyPropertyChanged(nameof(RewardCount));
    }

    public void SetAchievementMissionItemModelMsg(LevelMissionMessage msg)
    {
        NestMissionMsg.PropertyChanged -= OnRecordChanged;
        NestMissionMsg = msg;
        msg.PropertyChanged += OnRecordChanged;
        // The reward is rebuilt before the general notification, so views that read again find the
        // new step's reward.
        UpdateAwardData();
        NotifyAllPropertiesChanged();
        UpdateRedPoint();
    }

    /// <summary>
    /// The badge is there in the Completed state alone; a claimed step loses it.
    /// </summary>
    public void UpdateRedPoint() => RedPointUtility.SetItem(BaseNodeType.AchievementMissionItem, this, NestMissionMsg.State == MissionState.Completed);

    private void OnRecordChanged(object sender, string? property)
    {
        switch (property)
        {
            case nameof(LevelMissionMessage.State):
                TellState();
                UpdateRedPoint();
                break;
            case nameof(LevelMissionMessage.CurrentValue):
            case nameof(LevelMissionMessage.Level):
                // A new value leaves the reward as it is, but a new level changes the target too,
                // so progress is told in both cases: 10/10 may turn into 10/50.
                if (property == nameof(LevelMissionMessage.Level)) UpdateAwardData();
                TellProgress();
                NotifyPropertyChanged(nameof(Level));
                NotifyPropertyChanged(nameof(ItemDesc));
                NotifyPropertyChanged(nameof(ActivityScore));
                break;
        }
    }
}
