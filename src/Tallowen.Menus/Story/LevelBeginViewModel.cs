namespace Tallowen.Menus.Story;

/// <summary>The episode that is about to begin: its task, its rewards, who runs it, and the start.</summary>
public sealed class LevelBeginViewModel : ScreenModel
{
    /// <summary>Seconds from the torn ticket to the curtain.</summary>
    public float delayTime = 0.6f;

    private static readonly Log Log = new(typeof(LevelBeginViewModel));

    private readonly GameStateManager state = GameStateManager.Instance;
    private LevelNodeInfo? selected;
    private Routine? leaving;

    public LevelBeginViewModel()
    {
        BackCommand = new RelayCommand(BackPanel);
        StartStoryLevelCommand = new RelayCommand(EnterLevel);
        FlyCommand = new RelayCommand(LoadGameScene);
        RelayCommand = new RelayCommand(static () => IRelayBox.Instance?.OpenCharacterRelay());
    }

    public ICommand BackCommand { get; }

    public ICommand StartStoryLevelCommand { get; }

    public ICommand FlyCommand { get; }

    public ICommand RelayCommand { get; }

    public bool CanStartLevel { get; private set => SetProperty(ref field, value); } = true;

    public int LevelBeginButton { get; private set => SetProperty(ref field, value); }

    /// <summary>The start was granted: the ticket is torn off.</summary>
    public AnimatorTrigger FlyEvent { get; } = new();

    /// <summary>The ticket is being torn off.</summary>
    public bool IsFlying { get; private set => SetProperty(ref field, value); }

    public ObservableList<RewardItemModel> RewardList { get; } = [];

    public string LevelName => selected?.LevelName ?? "";

    public long BestScore => selected?.BestLevelScore ?? 0;

    public long HistroyMaxScore => BestScore;

    public string TaskIconName => selected?.NestLevelData.TaskTypeIconName ?? "";

    public string TaskDescription => selected?.NestLevelData is not { } row ? "" : CurrentStar switch
    {
        0 => Format.Safe(row.TaskTypeDescription, TargetValueA),
        1 => Format.Safe(row.TaskTypeDescription, TargetValueB),
        2 => Format.Safe(row.TaskTypeDescription, TargetValueC),
        _ => "恭喜你!已完成所有挑战!",
    };

    public int CurrentStar => selected?.NodeStarNumber ?? 0;

    public int TargetValueA => selected?.NestLevelData.TargetValueA ?? 0;

    public int TargetValueB => selected?.NestLevelData.TargetValueB ?? 0;

    public int TargetValueC => selected?.NestLevelData.TargetValueC ?? 0;

    public float TagetProgress => Maths.Clamp01(CurrentStar / 3f);

    public int StoryUseHeart => selected?.NestLevelData.HeartCount ?? 0;

    public int RecommandCapacity => selected?.RecommendTip ?? 0;

    /// <summary>Of what is advised.</summary>
    public float AttackShare => TotalAttack / Math.Max(1, RecommandCapacity);

    public float TotalAttack => CurrentAttack;

    /// <summary>Of the weapon that he takes along.</summary>
    internal static float CurrentAttack => BagManager.Instance.CurrentWeaponItem switch
    {
        null => 0,
        { IsOwnItem: true } weapon => weapon.Attack + weapon.EvolveAttack,
        var weapon => weapon.MaxAttack + weapon.MaxEvolveAttack,
    };

    public string RoleIconName => BagManager.Instance.CurrentCharacterItem?.IconName ?? "";

    public string RoleName => BagManager.Instance.CurrentCharacterItem?.Name ?? "";

    public void SetCurrentNodeInfo(LevelNodeInfo? node)
    {
        if (node is null) return;
        selected = state.SelectedLevelNode = node;
        RewardList.Clear();
        foreach (var reward in node.RewardList) RewardList.Add(reward);
        NotifyAllPropertiesChanged();
    }

    public void OnClickLevelNode(LevelNodeInfo node)
    {
        if (node.IsLock)
        {
            Log.Error("Attempt to begin a locked level!");
            return;
        }

        if (GameDataManager.Instance is { } data) data.statisticData.levelModel = GameLevelModeType.StoryMode;
        node.ClickNodeButton++;
        node.ClickNodeButton = 0;
        SetCurrentNodeInfo(node);
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        MessageBoxManager.Instance?.Open(ScreenStates.StoryModeBeginMessageBox, new());
    }

    protected override void OnBegin()
    {
        foreach (var node in state.LevelNodeList)
        {
            node.ClickLevelNode = new RelayCommand(() => OnClickLevelNode(node));
            node.ClickLockLevelNode = new RelayCommand(() => OnClickLockLevelNode(node));
        }

        SetCurrentNodeInfo(state.SelectedLevelNode ?? state.CurrentUnlockedLevelNode);
        Follow(nameof(ClientService.ReplyStartStoryLevelEvent), OnReplyStartStoryLevelEvent);
    }

    protected override void OnEnd()
    {
        foreach (var node in state.LevelNodeList) node.ClickLevelNode = node.ClickLockLevelNode = null;
    }

    /// <summary>The hero or his weapon may be another one by now.</summary>
    protected override void OnEnter()
    {
        NotifyAllPropertiesChanged();
        if (selected is not null) InstanceManager.Instance?.LevelNode?.ShowVolumeOf(selected);
    }

    private static void OnClickLockLevelNode(LevelNodeInfo node)
    {
        if (node.IsLock) IToast.Instance?.ShowGeneralText(GameDataSet.GetHintText("LockLevelNode_Desc"));
    }

    private static void BackPanel()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Exit_Click);
        MessageBoxManager.Instance?.Close(ScreenStates.StoryModeBeginMessageBox, isCallback: true);
    }

    private void EnterLevel()
    {
        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.Confirm_Click);
        LevelBeginButton++;
        LevelBeginButton = 0;
        if (!CanStartLevel || selected is null || ClientService.Instance.ServerService is not { } server) return;

        // An episode that can't be shown costs nothing.
        if (SceneDefinition.Named(selected.NestLevelData.SceneName) is null)
        {
            Log.Error($"Episode {selected.NodeId} has no scene {selected.NestLevelData.SceneName}");
            ScreenStates.PopLevelResultMessagebox(LevelResult.InvalidLevelID);
            return;
        }

        // Back from an old episode the map has turned to the newest volume meanwhile.
        state.SelectedLevelNode = selected;

        // Each request costs strength: a second click must wait for the answer to the first.
        CanStartLevel = false;
        server.StartStoryLevel(selected.NodeId);
    }

    private void OnReplyStartStoryLevelEvent(LevelResult result)
    {
        if (result == LevelResult.Success)
        {
            IsFlying = true;
            FlyEvent.SetTrigger();
            FlyCommand.Execute();
            return;
        }

        CanStartLevel = true;
        ScreenStates.PopLevelResultMessagebox(result, StoryUseHeart);
    }

    private void LoadGameScene()
    {
        if (selected is { NestLevelData.SceneName.Length: > 0 } node && leaving is null) leaving = StartRoutine(Leave(node.NestLevelData.SceneName));
    }

    private IEnumerator<Wait> Leave(string scene)
    {
        InstanceManager.Instance?.Listen(false);
        yield return Wait.Seconds(delayTime);

        // The ticket stays torn off while the next scene is made.
        SceneLoaderManager.LoadScene(scene);
    }
}
