namespace Tallowen.Menus.Missions;

/// <summary>Base of the screens that list missions, to be claimed one by one or all at once.</summary>
public abstract class MissionListModel<TRow> : ScreenModel
    where TRow : MissionItemModel
{
    /// <summary>Something waits to be taken.</summary>
    public bool CanClaimAny => Rows.Any(static row => row is { IsDone: true, IsGetAward: false });

    protected abstract ObservableList<TRow> Rows { get; }

    protected void Sort()
    {
        Rows.Sort();
        NotifyPropertyChanged(nameof(CanClaimAny));
    }

    protected void OnClaimed(MissionResult result)
    {
        if (result == MissionResult.Success) Sort();
    }

    protected void OnAllClaimed(MissionResult result, RewardReplyMessage? reply)
    {
        if (!GameStateManager.Succeeded(result)) return;
        if (reply is { Rewards.Count: > 0 }) IRewardPopup.Instance?.CollectRewardItems(reply.Rewards, exit: null);
        else IToast.Instance?.ShowGeneralText(GameDataSet.GetHintText("NothingToClaim"));
        Sort();
    }
}
