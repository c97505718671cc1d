/*
 * Ties a daily mission's row to the message it is built from; unlike an achievement, it keeps that
 * message for life. The handler is attached in the constructor and taken off by Forget, which has
 * to be called when the mission is dropped. In between, OnRecordChanged announces progress and
 * state, sorts the list and sets the badge.
 */
namespace Tallowen.Client.Items.Missions;

/// <summary>A mission for today.</summary>
public sealed class DailyMissionsItemModel : MissionItemModel
{
    /// <summary>
    /// The row is looked up here because the base constructor needs its type and way before the
    /// body runs; an unknown mission gets an empty row.
    /// </summary>
    public DailyMissionsItemModel(MissionMessage msg)
        : this(msg, GameDataSet.Instance.GetDailyMissionData(msg.MissionID) ?? new())
    {
    }

    private DailyMissionsItemModel(MissionMessage msg, DailyMissionData row)
        : base(row.Type, row.GotoWayItemID)
    {
        NestMissionMsg = msg;
        NestDailyMissionData = row;
        foreach (var reward in row.Rewards) AwardList.Add(new RewardItemModel(reward));
        msg.PropertyChanged += OnRecordChanged;
        ShowRewardDetailCommand = new RelayCommand(() => AwardList.FirstOrDefault()?.ShowRewardDetailCommand?.Execute());
        GetAwardCommand = new RelayCommand(() => GameStateManager.Instance.GetDailyMissionItemAward(this));
        // The message may already be completed on arrival, and no change event would then set the
        // badge.
        UpdateRedPoint();
    }

    public MissionMessage NestMissionMsg { get; }

    public DailyMissionData NestDailyMissionData { get; }

    public override string ItemDesc => NestDailyMissionData.Description;

    public override long ItemValue => NestDailyMissionData.TargetValue;

    /// <summary>Points that the claim brings.</summary>
    public int ActivityScore => NestDailyMissionData.ActivityScore;

    public ICommand ShowRewardDetailCommand { get; }

    protected override IMissionMessage Record => NestMissionMsg;

    public void UpdateRedPoint() => RedPointUtility.SetItem(BaseNodeType.DailyMissionItem, this, IsDone && !IsGetAward);

    /// <summary>Its day is over.</summary>
    public void Forget()
    {
        // Without this the message would keep the model reachable, and a late change could bring
        // back the badge removed below.
        NestMissionMsg.PropertyChanged -= OnRecordChanged;
        RedPointUtility.RemoveItem(BaseNodeType.DailyMissionItem, this);
    }

    private void OnRecordChanged(object sender, string? property)
    {
        if (property == nameof(MissionMessage.CurrentValue)) TellProgress();
        if (property != nameof(MissionMessage.State)) return;
        TellState();
        // Claimed missions belong at the end, so a claim is what makes a new order necessary here;
        // CompareTo decides it.
        if (IsGetAward) GameStateManager.Instance.DailyMissionsItemModelList.Sort();
        UpdateRedPoint();
    }
}
