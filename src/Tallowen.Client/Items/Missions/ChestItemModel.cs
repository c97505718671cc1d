/*
 * Shows the first reward of a chest and follows the state of its mission message. Derived classes
 * supply badge type, target, rewards and claim command. SetMissionMessage attaches a message, and
 * each change of its value or state leads to Update, which refreshes bindings and badge together.
 */
namespace Tallowen.Client.Items.Missions;

/// <summary>Base of the chests that points open.</summary>
public abstract class ChestItemModel(BaseNodeType badge, int targetValue, List<Reward> rewards) : BindableObject
{
    /// <summary>
    /// A chest without rewards has null here, which gives a count of 0 and an empty icon name.
    /// </summary>
    private readonly RewardItemModel? nestRewardItemInfo = rewards.Count > 0 ? new RewardItemModel(rewards[0]) : null;

    public MissionMessage NestMissionMessage { get; private set; } = new();

    public int CollectCount => nestRewardItemInfo?.Count ?? 0;

    public string IconName => nestRewardItemInfo?.IconName ?? "";

    /// <summary>Points that it takes.</summary>
    public int TargetValue => targetValue;

    public MissionState CurrentMissionState => NestMissionMessage.State;

    public ICommand? ClickGetRewardCommand { get; set => SetProperty(ref field, value); }

    public void SetMissionMessage(MissionMessage msg)
    {
        NestMissionMessage.PropertyChanged -= OnRecordChanged;
        NestMissionMessage = msg;
        msg.PropertyChanged += OnRecordChanged;
        Update();
    }

    /// <summary>
    /// Sets the badge when the chest can be claimed and takes it away in other states.
    /// </summary>
    public void UpdateRedPoint() => RedPointUtility.SetItem(badge, this, CurrentMissionState == MissionState.Completed);

    private void OnRecordChanged(object sender, string? property)
    {
        if (property is nameof(MissionMessage.CurrentValue) or nameof(MissionMessage.State)) Update();
    }

    private void Update()
    {
        NotifyAllPropertiesChanged();
        UpdateRedPoint();
    }
}
