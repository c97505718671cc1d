/*
 * Asks the server for the player's former and present ladder group a frame after the start, and
 * queues the box if they differ. OnState fills the names, icons and rewards through Read before
 * the box is queued, so it never opens on old data. The button only sends the claim; OnClaimed
 * shows the rewards and closes the box once the reply is there.
 */
namespace Tallowen.Menus.Ladder;

/// <summary>Tells the player that he has climbed since he last took his rewards, and hands them out.</summary>
public sealed class LadderGroupUpViewModel : ScreenModel
{
    private LadderGroupData? last;
    private LadderGroupData? current;

    public LadderGroupUpViewModel() =>
        GetLadderMissionRewardCommand = new RelayCommand(static () => ClientService.Instance.ServerService?.ClaimLadderGroupUpReward());

    public ICommand GetLadderMissionRewardCommand { get; }

    public string LastLadderIcon => last?.IconName ?? "";

    public string LastLadderName => last?.Name ?? "";

    public string CurrentLadderIcon => current?.IconName ?? "";

    public string CurrentLadderName => current?.Name ?? "";

    /// <summary>Of the step that was left; a climb over several pays more.</summary>
    public ObservableList<RewardItemModel> RewardItemList { get; } = [];

    protected override void OnBegin()
    {
        Follow(nameof(ClientService.ReplyGetLadderGroupUpStateEvent), OnState);
        Follow(nameof(ClientService.ReplyClaimLadderGroupUpRewardEvent), OnClaimed);
    }

    protected override void OnStart() => StartRoutine(Ask());

    private static IEnumerator<Wait> Ask()
    {
        yield return Wait.Frame;
        ClientService.Instance.ServerService?.GetLadderGroupUpState();
    }

    private void OnState(LadderTournamentGroup lastGroup, LadderTournamentGroup currentGroup)
    {
        // Without a guide the test is null == false, which is false, so the box still comes. Only
        // a guide that says the endless mode is locked holds it back.
        if (lastGroup == currentGroup || IMenuGuide.Instance?.CheckIsUnlocked(ConditionTutorialStage.UnlockEndlessMode) == false) return;
        Read(lastGroup, currentGroup);
        MessageBoxManager.Instance?.PendingOpen(ScreenStates.LadderUpMessageBox, new(), priority: 0);
    }

    private void Read(LadderTournamentGroup lastGroup, LadderTournamentGroup currentGroup)
    {
        var data = GameDataSet.Instance;
        (last, current) = (data.GetLadderGroupData(lastGroup), data.GetLadderGroupData(currentGroup));
        // The state can be asked for more than once, so the former rewards go first, or they would
        // pile up.
        RewardItemList.Clear();
        // The mission belongs to the group that was left. If none is found, the list stays empty.
        foreach (var reward in data.GetLadderMissionData(last?.MissionID)?.Rewards ?? []) RewardItemList.Add(new RewardItemModel(reward));
        NotifyAllPropertiesChanged();
    }

    private void OnClaimed(LadderGroupUpResult result, RewardReplyMessage reply)
    {
        if (result == LadderGroupUpResult.Success) IRewardPopup.Instance?.CollectRewardItems(reply.Rewards, exit: null);
        // Runs whatever the result, so a claim that was refused closes the box too, without a
        // reward popup.
        MessageBoxManager.Instance?.ClosePending(ScreenStates.LadderUpMessageBox, isCallback: true);
    }
}
