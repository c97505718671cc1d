/*
 * Runs an endless level from its price in hearts to its rewards, and pays for steps risen on the
 * ladder. StartEndlessLevel takes the hearts and opens the run; EndEndlessLevel accepts a report
 * only while endlessLevelStarted is set, then verifies it, pays, saves and uploads. The ladder
 * methods compare lastLadderGroup with the player's current group, and a claim moves the former up
 * to the latter. When the game is online, the start and the end are also sent to the online
 * service.
 */
namespace Tallowen.Server;

// Endless runs, and the ladder that they lead up.
public sealed partial class LocalServerService
{
    private const string EndlessLevel = "EndlessLevel";

    private bool endlessLevelStarted;

    /// <summary>The player's step when the game or the last endless run began: what he has risen since can be claimed.</summary>
    private LadderTournamentGroup lastLadderGroup;

    /// <summary>Names the open round to the online service; empty when there is none.</summary>
    private string ladderTournamentToken = "";

    public void StartEndlessLevel()
    {
        if (!CanAffordHeart(Config.EndlessUseHesrt))
        {
            Client.RaiseReplyStartEndlessLevelEvent(LevelResult.NotEnoughHeart);
            return;
        }

        endlessLevelStarted = true;
        storyLevelStarted = false;
        // From here on only steps risen after this start count for the ladder reward.
        lastLadderGroup = player.CurrentLadderGroup;
        DoUseHeart(Config.EndlessUseHesrt);
        Analytics?.MissionStart(EndlessLevel);
        SaveAndPush(DocumentKind.Player, DocumentKind.State);
        Client.RaiseReplyStartEndlessLevelEvent(LevelResult.Success);
        if (IsOnline) links.OnlineRequests?.StartLadderTournament();
    }

    public void EndEndlessLevel(EndlessLevelEndMessage message)
    {
        // A missing report leaves the run open, so a later call that brings values can still end
        // it.
        if (!endlessLevelStarted || message?.valueDictionary is null)
        {
            Client.RaiseReplyEndEndlessLevelEvent(endlessLevelStarted ? LevelResult.InvalidCount : LevelResult.NotStarted, null);
            return;
        }

        var before = CountMoney();
        // Closed before anything is paid, so a repeated call is answered with NotStarted and
        // doesn't pay twice.
        endlessLevelStarted = false;
        // The verified values also replace the reported ones in the message. The score, the
        // events, the rewards and the upload below take them from here.
        var values = message.valueDictionary = VerifyReport(message.valueDictionary);
        NoteEndlessScore(values);
        PostReport(values);
        CollectTimeGachbox(message.treasureboxCount);
        if (values.TryGetValue(KPIType.DogFood, out var food)) AddItem(ItemType.Fragment, "PetFood_Small", food);
        if (values.TryGetValue(KPIType.EndlessGetDiamond, out var diamonds)) AddItem(ItemType.Currency, "DiamondOne", diamonds);
        if (values.TryGetValue(KPIType.Coin, out var coins)) AddGold(coins);
        PostEvent(KPIType.DoneEndlessLevelCount);
        SaveAndPush(DocumentKind.State, DocumentKind.Inventory, DocumentKind.Player);
        UploadDataForEndLadderTournament(values);

        Analytics?.MissionCompleted(EndlessLevel);
        Client.RaiseReplyEndEndlessLevelEvent(LevelResult.Success, new());
        ReportMoney(before, "EndlessLevelReward", "EndlessLevelSuccess", isAdd: true);
    }

    /// <summary>Answers only when the player has risen.</summary>
    public void GetLadderGroupUpState()
    {
        if (lastLadderGroup < player.CurrentLadderGroup) Client.RaiseReplyGetLadderGroupUpStateEvent(lastLadderGroup, player.CurrentLadderGroup);
    }

    /// <summary>Pays for each step that was left; one that the player has fallen to pays nothing.</summary>
    public void ClaimLadderGroupUpReward()
    {
        if (lastLadderGroup == player.CurrentLadderGroup) return;
        var reply = new RewardReplyMessage();
        // The group reached is not paid yet: rising from step 2 to step 5 pays for 2, 3 and 4.
        // After a fall the loop doesn't run and the reply stays empty.
        for (var group = lastLadderGroup; group < player.CurrentLadderGroup; group++)
        {
            if (gameData.GetLadderGroupData(group) is not { } row || gameData.GetLadderMissionData(row.MissionID) is not { } mission)
            {
                Log.Error($"The ladder has no rewards for {group}");
                continue;
            }

            GrantInto(reply, mission.Rewards);
        }

        // Without this the same steps could be claimed again.
        lastLadderGroup = player.CurrentLadderGroup;
        SaveAndPush(DocumentKind.Player, DocumentKind.Inventory, DocumentKind.State);
        Client.RaiseReplyClaimLadderGroupUpRewardEvent(LadderGroupUpResult.Success, reply);
    }

    private void UploadDataForEndLadderTournament(Dictionary<KPIType, int> values)
    {
        // The request gets a dictionary of its own, apart from the one that the run's message
        // holds.
        if (IsOnline) links.OnlineRequests?.EndLadderTournament(new() { token = ladderTournamentToken, valueDictionary = new(values) });
    }

    private void NoteEndlessScore(Dictionary<KPIType, int> values)
    {
        if (!values.TryGetValue(KPIType.Score, out var score))
        {
            Logger.Warn("No score value");
            return;
        }

        if (score > player.EndlessScore)
        {
            // A first score is no beaten record. Scores of 500, 700 and 600 from a best of 0 store
            // 500, then 700 with this event, then nothing; EndlessGetScore is posted for all
            // three.
            if (player.EndlessScore != 0) PostEvent(KPIType.BeyondEndlessBestScore);
            player.EndlessScore = score;
        }

        PostEvent(KPIType.EndlessGetScore, score);
    }
}
