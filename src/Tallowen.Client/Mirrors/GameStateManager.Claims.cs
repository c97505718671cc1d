/*
 * Sends the claims for missions and chests to the server and shows the rewards once they are
 * granted. Each claim method first stores what was claimed in a field and then sends the request;
 * the matching handler, which CreateInstance attaches to the reply event, reads that field. This
 * is needed because a reply carries only a MissionResult and does not say which mission it belongs
 * to. Refusals go through Succeeded, which shows the player a hint.
 */
namespace Tallowen.Client.Mirrors;

// The claims of the mission screens, and what comes of them.
public sealed partial class GameStateManager
{
    // Whose answer is on its way. An achievement is a step further before the answer comes, so what it brings is kept instead.
    private DailyMissionsItemModel? selectedDailyMissionItemModel;
    /// <summary>
    /// Starts empty rather than null, so the reply handler can pass it on without a check.
    /// </summary>
    private RewardItemModel[] selectedAchievementAward = [];
    private ActivityMissionItemModel? currentActivityMissionItemModel;
    private AchievementActivityMissionItemModel? currentAchievementActivityMissionItemModel;

    /// <summary>Leads to where an open mission goes on.</summary>
    public void GoToMissionTargetMenu(IMissionItemModel mission)
    {
        PlayConfirm();
        // A finished mission leads nowhere, and neither does one without a way item; the click is
        // heard all the same.
        if (!mission.IsDone) mission.NestWayItem?.GotoCommand.Execute();
    }

    public void GetDailyMissionItemAward(DailyMissionsItemModel mission)
    {
        PlayConfirm();
        // Only a mission that is done and not yet paid out is sent, so the stored mission is left
        // alone by clicks on others.
        if (!mission.IsDone || mission.IsGetAward) return;
        selectedDailyMissionItemModel = mission;
        ClientService.Instance.ServerService.ClaimDailyMission(mission.NestMissionMsg.MissionID);
    }

    public void GetAchievementMissionItemAward(AchievementMissionItemModel mission)
    {
        // Copied into a new array before the request goes out, so later changes to the mission's
        // list do not reach it.
        selectedAchievementAward = [.. mission.AwardList];
        ClientService.Instance.ServerService.ClaimArrestMission(mission.NestArrestMissionData.MissionID);
    }

    public void ClickGetRewardAction(ActivityMissionItemModel chest)
    {
        if (!CanOpen(chest)) return;
        currentActivityMissionItemModel = chest;
        ClientService.Instance.ServerService.ClaimActivityMission(chest.NestMissionMessage.MissionID);
    }

    public void ClickAchievementActivityRewardAction(AchievementActivityMissionItemModel chest)
    {
        // Runs before the check, so that the rewards of a closed chest can be looked at too.
        chest.ShowRewardCommand?.Execute();
        if (!CanOpen(chest)) return;
        currentAchievementActivityMissionItemModel = chest;
        ClientService.Instance.ServerService.ClaimAchievementActivityMission(chest.NestMissionMessage.MissionID);
    }

    /// <summary>Whether a claim was granted; if not, the player is told why.</summary>
    public static bool Succeeded(MissionResult result)
    {
        if (result == MissionResult.Success) return true;
        IToast.Instance?.ShowGeneralText(GameDataSet.Instance.GetMissionResultHintText(result));
        return false;
    }

    private static void PlayConfirm() => GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);

    /// <summary>Says why a chest stays closed.</summary>
    private static bool CanOpen(ChestItemModel chest)
    {
        // The sound belongs to the check, which is why the two chest methods do not play it
        // themselves.
        PlayConfirm();
        if (chest.CurrentMissionState == MissionState.Completed) return true;
        // Every state but Completed and Claimed gets the hint about the missing score.
        var hint = chest.CurrentMissionState == MissionState.Claimed ? "ActivityMissionItem_Claimed" : "ActivityMissionScoreNotEnough";
        IToast.Instance?.ShowGeneralText(GameDataSet.GetHintText(hint));
        return false;
    }

    private void OnDailyMissionClaimed(MissionResult result)
    {
        // The result is tested first, so a refusal is shown even if no mission is stored.
        if (!Succeeded(result) || selectedDailyMissionItemModel is not { } mission) return;
        IRewardPopup.Instance?.CollectRewardItems(mission.AwardList);
        PlayConfirm();
    }

    private void OnAchievementMissionClaimed(MissionResult result)
    {
        if (!Succeeded(result)) return;
        IRewardPopup.Instance?.CollectRewardItems(selectedAchievementAward);
        PlayConfirm();
    }

    private void OnActivityMissionClaimed(MissionResult result)
    {
        if (!Succeeded(result) || currentActivityMissionItemModel is not { } chest) return;
        // Cleared before the popup opens, so a further success without a new claim shows nothing.
        // A refusal returns earlier and leaves the field until the next claim overwrites it.
        currentActivityMissionItemModel = null;
        IRewardPopup.Instance?.CollectRewardItems(chest.NestActivityMissionData.Rewards, exit: null);
    }

    private void OnAchievementActivityMissionClaimed(MissionResult result)
    {
        if (!Succeeded(result) || currentAchievementActivityMissionItemModel is not { } chest) return;
        currentAchievementActivityMissionItemModel = null;
        IRewardPopup.Instance?.CollectRewardItems(chest.NestActivityMissionData.Rewards, exit: null);
    }
}
