/*
 * Passes a daily points row's target and rewards to ChestItemModel under the badge type
 * ActivityScoreItem, and leaves a claim to GameStateManager.
 */
namespace Tallowen.Client.Items.Missions;

/// <summary>A chest for the points of one day.</summary>
public sealed class ActivityMissionItemModel : ChestItemModel
{
    public ActivityMissionItemModel(ActivityMissionData row)
        : base(BaseNodeType.ActivityScoreItem, row.TargetValue, row.Rewards)
    {
        NestActivityMissionData = row;
        ClickGetRewardCommand = new RelayCommand(() => GameStateManager.Instance.ClickGetRewardAction(this));
    }

    public ActivityMissionData NestActivityMissionData { get; }
}
