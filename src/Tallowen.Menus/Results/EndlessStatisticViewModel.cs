namespace Tallowen.Menus.Results;

/// <summary>How a run of the serial went. Online it asks for the new place on the ladder first; whatever fails on the way, the result is shown.</summary>
public sealed class EndlessStatisticViewModel : ResultModel
{
    /// <summary>Real seconds that the ladder may take to answer.</summary>
    public float networkTimeout = 10;

    private readonly PlayerCharacter player = PlayerCharacter.Instance;
    private long lastBestEndlessScore;
    private long currentLevelRank;
    private int freeBoxPlaces;
    private bool wasOnline = IsOnline;
    private ScheduledAction? timeout;

    public EndlessStatisticViewModel()
    {
        AgainChallengeCommand = new RelayCommand(() =>
        {
            PressMainMenu();
            GoTo([ScreenStates.MainMenuPanel]);
        });
        ContinueCommand = Leave([ScreenStates.MainMenuPanel, ScreenStates.EndlessPanel]);
        RoleCommand = Leave([ScreenStates.MainMenuPanel, ScreenStates.RolePanel]);
        ShareCommand = new RelayCommand(Confirm);
        RankChangeConfirmCommand = new RelayCommand(RankChangeConfirm);
    }

    public ICommand AgainChallengeCommand { get; }

    public ICommand ContinueCommand { get; }

    public ICommand RoleCommand { get; }

    public ICommand ShareCommand { get; }

    public ICommand RankChangeConfirmCommand { get; }

    protected override ICommand Back => AgainChallengeCommand;

    public int ScoreScale => (int)Data.scoreScale;

    public int CoinScale => (int)Data.coinScale * 100;

    public float ViewScoreScale => Math.Max(0, ScoreScale - 1);

    public float ViewCoinScale => Math.Max(0, CoinScale - 1);

    public int TreasureBoxCount => Data.treasureBoxCount;

    public bool IsBoxRewardEmpty => TreasureBoxCount < 1;

    /// <summary>Empty when all boxes have found a place.</summary>
    public string FullShelf => TreasureBoxCount <= freeBoxPlaces ? "" : freeBoxPlaces > 0 ? $"放上{freeBoxPlaces}个，架子满了" : "架子满了，没处放";

    public long LastBestScore => lastBestEndlessScore;

    /// <summary>"这回讲了2,318米".</summary>
    public string Told { get; private set => SetProperty(ref field, value); } = "这回讲了";

    public bool IsPickUpEmpty { get; private set => SetProperty(ref field, value); } = true;

    public bool IsRewardEmpty { get; private set => SetProperty(ref field, value); } = true;

    public bool EnableRankChange { get; private set => SetProperty(ref field, value); }

    public BoolEvent RankChangeEvent { get; } = new();

    public ObservableList<RewardItemModel> RewardList { get; } = [];

    /// <summary>The player's own row, and that of whom he has overtaken.</summary>
    public FriendItem SelfFriendItem { get; } = new();

    public FriendItem RankDownFriendItem { get; } = new();

    private static bool IsOnline => Server.LocalServerService.Instance.IsOnline;

    protected override void OnBegin()
    {
        lastBestEndlessScore = player.BestScore;
        BindUtility.AddSource(SelfFriendItem, nameof(SelfFriendItem));
        BindUtility.AddSource(RankDownFriendItem, nameof(RankDownFriendItem));
        Follow(nameof(ClientService.ReplyEndEndlessLevelEvent), OnEnded);
        var online = ClientNetworkService.Instance;
        Follow(online, nameof(online.ReplyEndLadderTournamentEvent), OnLadderUploaded);
        Follow(online, nameof(online.ReplyGetLadderRankEvent), OnRank);
        Follow(online, nameof(online.ReplyGetLadderLeaderboardEvent), OnLeaderboard);
        var rules = Server.LocalServerService.Instance;
        Follow(rules, nameof(rules.NetworkModeChanged), OnNetworkModeChanged);
    }

    protected override void OnStart()
    {
        freeBoxPlaces = GameStateManager.Instance.FreeBoxPlaces;
        if (Data.levelModel != GameLevelModeType.EndlessMode) return;
        if (TakeCounters() is not { } values || ClientService.Instance.ServerService is not { } rules)
        {
            NextPanel();
            return;
        }

        if (values.GetValueOrDefault(KPIType.Distance) is > 0 and var metres) Told = $"这回讲了{metres:#,0}米";
        if (IsOnline) WaitForNetwork(ShowResult);
        rules.EndEndlessLevel(new() { treasureboxCount = Data.treasureBoxCount, valueDictionary = values });
    }

    protected override void OnEnd()
    {
        CloseNetworkMessageBox();
        BindUtility.RemoveSource(SelfFriendItem);
        BindUtility.RemoveSource(RankDownFriendItem);
    }

    protected override void OnEnter()
    {
        GameMainMenuModelManager.GetInstance()?.ActiveModelGroup(EndlessStatisticScene.EndlessGachaboxBox, !IsBoxRewardEmpty);
        NotifyPropertyChanged(nameof(FullShelf));
        Act(isWon: true);
        CountUp(lastBestEndlessScore);
    }

    private static void NextPanel() => NextPanel(EndlessStatisticScreen.PanelName);

    internal void OnEnded(LevelResult result, LevelEndReplyMessage reply)
    {
        if (result == LevelResult.Success)
        {
            foreach (var reward in reply.FixedRewards) RewardList.Add(new RewardItemModel(reward));
            Add(ItemType.Fragment, "PetFood_Small", Data.dogFoodCount);
            Add(ItemType.Currency, "DiamondOne", (int)Math.Min(int.MaxValue, Data.diamondCount));
            IsRewardEmpty = RewardList.Count == 0;
        }

        if (!IsOnline) PopReConnectionMessageBox();
    }

    private void Add(ItemType type, string id, int count)
    {
        if (count <= 0) return;
        RewardList.Add(new RewardItemModel(new Reward(type, id, count)));
        IsPickUpEmpty = false;
    }

    private void OnLadderUploaded(LadderTournamentResult result)
    {
        if (result != LadderTournamentResult.Success)
        {
            ShowResult();
        }
        else if (IsOnline)
        {
            WaitForNetwork(ShowResult);
            ClientNetworkService.Instance.ServerService?.GetLadderRank();
        }
        else
        {
            PopReConnectionMessageBox();
        }
    }

    private void OnRank(long rank)
    {
        // A better place is followed by one more question; the wait ends with its answer.
        if (rank >= player.ladderGroupRank)
        {
            ShowResult();
            return;
        }

        currentLevelRank = rank;
        (SelfFriendItem.Icon, SelfFriendItem.Name, SelfFriendItem.Score, SelfFriendItem.Rank) = (
            player.PlayerIcon, player.PlayerName, player.LadderScore, rank);
        if (!IsOnline)
        {
            PopReConnectionMessageBox();
            return;
        }

        var before = Math.Max(0, player.ladderGroupRank);
        ClientNetworkService.Instance.ServerService?.GetLadderLeaderboard(player.LastLadderGroup, before - 1, before);
    }

    private void OnLeaderboard(RankResult result, LeaderboardReplyMessage reply)
    {
        CloseNetworkMessageBox();
        EnableRankChange = result == RankResult.Success && reply.entryList.Count > 0 && currentLevelRank < player.ladderGroupRank;
        if (!EnableRankChange)
        {
            NextPanel();
            return;
        }

        var other = reply.entryList[0];
        (RankDownFriendItem.Icon, RankDownFriendItem.Name, RankDownFriendItem.Score, RankDownFriendItem.Rank) = (
            other.icon ?? "", other.userName ?? "", other.score, other.rank);
        MessageBoxManager.Instance?.Open(RankMessageBox.BoxName, new());
        RankChangeEvent.Invoke(true);
    }

    private void RankChangeConfirm()
    {
        MessageBoxManager.Instance?.Close(RankMessageBox.BoxName, isCallback: true);
        NextPanel();
    }

    /// <summary>An attempt to connect again begins with a farewell to the old connection, which is no news.</summary>
    private void OnNetworkModeChanged()
    {
        if (IsOnline || wasOnline) JudgeConnectionState();
        wasOnline = IsOnline;
    }

    private void JudgeConnectionState()
    {
        if (IsOnline) ShowResult();
        else PopReConnectionMessageBox();
    }

    /// <summary>The place on the ladder is lost unless the player takes the connection up again. Who plays without a server isn't asked.</summary>
    private void PopReConnectionMessageBox()
    {
        CloseNetworkMessageBox();
        if (ConnectionController.Instance is not { DisableNetwork: false })
        {
            NextPanel();
            return;
        }

        MessageBoxManager.Instance?.Open(ScreenStates.GameExitMessageBox, new()
        {
            titleText = GameDataSet.GetHintText("Reconnection_Title_Text"),
            messageText = GameDataSet.GetHintText("Reconnection_Message_Text"),
            yesText = "再连一次",
            noText = "看成绩",
            resultCallback = ReconnectionCallback,
        });
    }

    private void ReconnectionCallback(MessageBoxResult answer)
    {
        Confirm();
        if (answer != MessageBoxResult.Yes)
        {
            ShowResult();
            return;
        }

        WaitForNetwork(JudgeConnectionState);
        ConnectionController.Instance?.Reconnect();
    }

    private void ShowResult()
    {
        CloseNetworkMessageBox();
        NextPanel();
    }

    /// <param name="late">What happens when the answer takes too long; a wait that has begun keeps its own.</param>
    private void WaitForNetwork(Action late)
    {
        MessageBoxManager.Instance?.Open(ScreenStates.NetworkMessageBox, new());
        if (timeout is not null || TimeService.Instance is not { } time) return;
        timeout = TimeService.CreateScheduledAction(late, TimeSpan.FromSeconds(networkTimeout));
        time.StartTask(timeout);
    }

    private void CloseNetworkMessageBox()
    {
        if (timeout is null) return;
        TimeService.Instance?.StopTask(timeout);
        timeout = null;
        MessageBoxManager.Instance?.Close(ScreenStates.NetworkMessageBox, isCallback: true);
    }
}
