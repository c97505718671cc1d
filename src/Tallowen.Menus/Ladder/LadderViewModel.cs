/*
 * Holds what the ladder screen and its question box show: the player's step, the next one, the
 * mission between them, the rewards and the leaderboard. OnBegin reads the step from the game's
 * data, follows the player's record and the server's replies, and asks for the rank; OnEnter sets
 * the page and asks again. The answers form a chain: OnRank stores the rank and requests the
 * leaderboard, and OnLeaderboard fills the list. IsDisconnect picks between online and offline
 * texts, so a change of it announces all properties.
 */
using Tallowen.Server;

namespace Tallowen.Menus.Ladder;

/// <summary>The ladder that endless runs climb: the player's step, its task and rewards, and who else stands there.</summary>
public sealed class LadderViewModel : ScreenModel
{
    private const string NoRank = "999+";
    /// <summary>
    /// Counted from 0, so the range from 0 to 49 asks for fifty entries.
    /// </summary>
    private const int LastEntry = 49;

    private readonly PlayerCharacter player = PlayerCharacter.Instance;
    /// <summary>
    /// At the top this and next come from the same lookup, which is how HasNextLadder knows. Before
    /// ReadGroup both are null, so it is false then too.
    /// </summary>
    private LadderGroupData? current;
    private LadderGroupData? next;
    private LadderMissionData? mission;

    public LadderViewModel()
    {
        ExitCommand = new RelayCommand(Exit);
        GotoCommand = new RelayCommand(static () =>
        {
            Play(AudioName.Confirm_Click);
            MessageBoxManager.Instance?.Open(ScreenStates.LadderToEndlessMessageBox, new());
        });
        CloseLadderToEndlessCommand = new RelayCommand(static () =>
        {
            Play(AudioName.Exit_Click);
            MessageBoxManager.Instance?.Close(ScreenStates.LadderToEndlessMessageBox, isCallback: true);
        });
        EnterEndlessBeginCommand = new RelayCommand(static () =>
        {
            Play(AudioName.Confirm_Click);
            // The box closes before the endless screen is pushed, so it does not stay open over
            // the new screen.
            MessageBoxManager.Instance?.Close(ScreenStates.LadderToEndlessMessageBox, isCallback: true);
            ScreenManagerEx.Instance?.PushState(ScreenStates.EndlessPanel);
        });
        RuleCommand = new RelayCommand(static () =>
        {
            Play(AudioName.Confirm_Click);
            RuleViewModel.Instance?.PopRuleMessageBox(GameDataSet.GetHintText("Ladder_RuleExplain"), GameDataSet.GetHintText("Ladder_RewardExplain"));
        });
        EnableLadderUpPanel = new RelayCommand(() => EnableLadderUp = true);
        DisableLadderUpPanel = new RelayCommand(() => EnableLadderUp = false);
    }

    public ICommand ExitCommand { get; }

    public ICommand GotoCommand { get; }

    public ICommand RuleCommand { get; }

    public ICommand EnableLadderUpPanel { get; }

    public ICommand DisableLadderUpPanel { get; }

    public ICommand CloseLadderToEndlessCommand { get; }

    public ICommand EnterEndlessBeginCommand { get; }

    public string UserIcon => player.PlayerIcon;

    public string UserName => player.PlayerName;

    public string LadderScore => $"{player.LadderScore}";

    /// <summary>Of the player, among those on his step.</summary>
    public string LadderRank { get; private set => SetProperty(ref field, value); } = NoRank;

    public string CurrentLadderIcon => player.PlayerLadderIcon;

    public string CurrentLadderName => current?.Name ?? "";

    public string NextLadderIcon => next?.IconName ?? "";

    public string NextLadderName => next?.Name ?? "";

    /// <summary>False at the top.</summary>
    public bool HasNextLadder => next != current;

    /// <summary>Which glow lies over the medal.</summary>
    public int LadderIconFxIndex => player.PlayerLadderGroup == LadderTournamentGroup.Bronze1 ? 1 : 0;

    /// <summary>
    /// Only two steps glow. LadderIconFxIndex gives 1 for Bronze1 and 0 for the rest, so Ace uses
    /// 0.
    /// </summary>
    public bool EnableLadderIconFx => player.PlayerLadderGroup is LadderTournamentGroup.Bronze1 or LadderTournamentGroup.Ace;

    /// <summary>What the player has to reach in one run.</summary>
    public string LadderTaskGoal => Format.Safe(mission?.TypeFormatDescription ?? "", mission?.TargetValue ?? 0);

    public string LadderTaskDescription => IsDisconnect ? GameDataSet.GetHintText("Ladder_TaskOffline") : mission?.Description ?? "";

    public string TaskIconName => mission?.TypeIconName ?? "";

    public string LadderTaskProgressDesc => $"0/{mission?.TargetValue ?? 0}";

    public string LadderAwardDescription => GameDataSet.GetHintText(IsDisconnect ? "Ladder_DescriptionOffline" : "Ladder_Description");

    /// <summary>
    /// Read by LadderToEndlessBox, which binds to this object by name.
    /// </summary>
    public string ToEndlessQuestion => GameDataSet.GetHintText(IsDisconnect ? "Ladder_ToEndlessOffline" : "Ladder_ToEndless");

    public ObservableList<RewardItemModel> TaskReward { get; } = [];

    /// <summary>For the player's best endless score.</summary>
    public ObservableList<RewardItemModel> LadderRewardList { get; } = [];

    /// <summary>The best first.</summary>
    public ObservableList<LeaderboardItemModel> ItemModelList { get; } = [];

    public bool RankIsEmpty { get; private set => SetProperty(ref field, value); } = true;

    /// <summary>Steps and rewards are counted online, so all texts say so.</summary>
    public bool IsDisconnect
    {
        get;
        private set
        {
            // SetProperty is true only when the value has changed, so setting the same mode again
            // on entry announces nothing.
            if (SetProperty(ref field, value)) NotifyAllPropertiesChanged();
        }
    }

    /// <summary>Shows how to climb instead of who else is there.</summary>
    public bool EnableLadderUp
    {
        get;
        set
        {
            // EnableLeaderboard is computed from this value and has no store of its own, so its
            // tab and page would not follow without this.
            if (SetProperty(ref field, value)) NotifyPropertyChanged(nameof(EnableLeaderboard));
        }
    }

    public bool EnableLeaderboard
    {
        get => !EnableLadderUp;
        set => EnableLadderUp = !value;
    }

    /// <summary>
    /// Zero and below mean no rank: 7 gives "7", 0 gives "999+".
    /// </summary>
    public static string RankText(long rank) => rank > 0 ? $"{rank}" : NoRank;

    protected override void OnBegin()
    {
        ReadGroup();
        IsDisconnect = LocalServerService.Instance.Mode == NetworkMode.Offline;
        if (player.PlayerMsg is { } record) Follow(record, nameof(record.PropertyChanged), OnPlayerChanged);
        var online = ClientNetworkService.Instance;
        Follow(online, nameof(online.ReplyGetLadderRankEvent), OnRank);
        Follow(online, nameof(online.ReplyGetLadderLeaderboardEvent), OnLeaderboard);
        // Sent after both replies are followed, so that no answer can arrive unheard.
        online.ServerService?.GetLadderRank();
    }

    protected override void OnEnter()
    {
        IsDisconnect = LocalServerService.Instance.Mode == NetworkMode.Offline;
        // Offline there is no leaderboard to fetch, so the climbing page opens. This also drops
        // the tab chosen on the last visit.
        EnableLadderUp = IsDisconnect;
        // Entries from an earlier reply stay on show until a new one replaces them.
        RankIsEmpty = ItemModelList.Count == 0;
        ClientNetworkService.Instance.ServerService?.GetLadderRank();
    }

    private static void Play(AudioName sound) => GameAudioManager.GetInstance()?.PlaySingleAudio(sound);

    private static void Exit()
    {
        Play(AudioName.Exit_Click);
        // The ladder is taken off before the endless screen goes on, so going back from there does
        // not lead here again.
        ScreenManagerEx.Instance?.PopState();
        ScreenManagerEx.Instance?.PushState(ScreenStates.EndlessPanel);
    }

    /// <summary>Reads the player's step, and gives its task to the next endless run.</summary>
    private void ReadGroup()
    {
        var (data, group) = (GameDataSet.Instance, player.PlayerLadderGroup);
        var manager = GameDataManager.GetInstance();
        // Cleared first, because the method can return early below and the next run would then
        // keep the task of an earlier step.
        manager.ladderGroupTaskModel = null;
        current = data.GetLadderGroupData(group);
        // Counts on the groups being numbered in climbing order without gaps. Ace is the last, so
        // it stands as its own next step instead of looking up a group past the end.
        next = group == LadderTournamentGroup.Ace ? current : data.GetLadderGroupData(group + 1);
        mission = data.GetLadderMissionData(current?.MissionID);
        foreach (var reward in mission?.Rewards ?? []) TaskReward.Add(new RewardItemModel(reward));
        // The step names the reward column and the best score picks the value in it. If either
        // lookup finds nothing, the list stays empty.
        foreach (var reward in data.GetLadderRewardData(current?.RankRewardColumn.GetValue(player.BestScore))?.Rewards ?? [])
            LadderRewardList.Add(new RewardItemModel(reward));
        // At the top there is no step to climb to, so the mission's rewards are read above but no
        // task goes to the run.
        if (group == LadderTournamentGroup.Ace || mission is null) return;
        var task = new GameTaskModel(data.GetKPIConfig(mission.Type), mission.TargetValue);
        task.UpdateDescIconName(mission.TypeFormatDescription, mission.TypeIconName);
        manager.ladderGroupTaskModel = task;
    }

    private void OnPlayerChanged(object sender, string? property)
    {
        switch (property)
        {
            // Both scores announce LadderScore, the one score text here. Properties not named in
            // this switch are ignored.
            case nameof(PlayerMessage.EndlessScore):
            case nameof(PlayerMessage.LadderScore):
                NotifyPropertyChanged(nameof(LadderScore));
                break;
            case nameof(PlayerMessage.UserIcon):
                NotifyPropertyChanged(nameof(UserIcon));
                break;
            case nameof(PlayerMessage.Username):
                NotifyPropertyChanged(nameof(UserName));
                break;
        }
    }

    private void OnRank(long rank)
    {
        // The player gets the same text as the screen, and the bare number on the next line, where
        // 0 or less is kept as it came.
        LadderRank = player.ladderRank = RankText(rank);
        player.ladderGroupRank = rank;
        // Asked for only now, so a leaderboard request follows every rank reply, including the one
        // to OnEnter's question.
        ClientNetworkService.Instance.ServerService?.GetLadderLeaderboard(player.PlayerLadderGroup, 0, LastEntry);
    }

    private void OnLeaderboard(RankResult result, LeaderboardReplyMessage reply)
    {
        // A failed reply shows a hint and leaves the list and RankIsEmpty as they were.
        if (result != RankResult.Success)
        {
            IToast.Instance?.ShowGeneralText(GameDataSet.Instance.GetRankResultHintText(result));
            return;
        }

        ItemModelList.Clear();
        foreach (var entry in reply.entryList ?? []) ItemModelList.Add(new LeaderboardItemModel(entry));
        // Set after the list is filled. A successful reply without entries, or with a null list,
        // gives true and shows the line about the empty step.
        RankIsEmpty = ItemModelList.Count == 0;
    }
}
