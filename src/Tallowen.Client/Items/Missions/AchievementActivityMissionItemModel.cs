/*
 * Passes an achievement row's target and rewards to ChestItemModel under the badge type
 * AchievementScoreItem, and leaves a claim to GameStateManager, which gets the whole chest and so
 * can read its row and message.
 */
namespace Tallowen.Client.Items.Missions;

/// <summary>A chest for the points of all achievements.</summary>
public sealed class AchievementActivityMissionItemModel : ChestItemModel
{
    public AchievementActivityMissionItemModel(AchievementActivityMissionData row)
        : base(BaseNodeType.AchievementScoreItem, row.TargetValue, row.Rewards)
    {
        NestActivityMissionData = row;
        ClickGetRewardCommand = new RelayCommand(() => GameStateManager.Instance.ClickAchievementActivityRewardAction(this));
    }

    public AchievementActivityMissionData NestActivityMissionData { get; }

    public ICommand? ShowRewardCommand { get; set => SetProperty(ref field, value); }
}
