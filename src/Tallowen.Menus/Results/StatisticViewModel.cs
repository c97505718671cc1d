namespace Tallowen.Menus.Results;

/// <summary>How an episode went: tells the game's rules, then shows stars, task, score and rewards one after another.</summary>
public sealed class StatisticViewModel : ResultModel
{
    // Seconds.
    public float starhighLightInterval = 0.3f;
    public float starFxPlayInterval = 0.1f;
    public float targetFxTotalInterval = 0.5f;
    public float targetFxInterval = 0.2f;

    private const int MostFailures = 5;

    private static readonly float[] Thirds = [0.03f, 0.33f, 0.66f, 1];

    private static readonly ConditionTutorialStage[] OpenAtHome =
        [ConditionTutorialStage.UnlockPetAnimation, ConditionTutorialStage.Evolve, ConditionTutorialStage.UnlockEndlessMode];

    private static readonly string[] Stars = [MainMenuEffectManager.Star1, MainMenuEffectManager.Star2, MainMenuEffectManager.Star3];
    private static readonly string[] Targets = [MainMenuEffectManager.Target1, MainMenuEffectManager.Target2, MainMenuEffectManager.Target3];

    private readonly LevelNodeInfo? level = GameStateManager.Instance.SelectedLevelNode;
    private readonly GameTaskModel[] tasks = [new(), new(), new()];
    private readonly bool[] done = new bool[3];

    /// <summary>New weapons, heroes, pets and clothes that wait for their entrance.</summary>
    private readonly Queue<Reward> newcomers = [];
    private float reached;
    private long bestBefore;
    private bool isFirstTime;
    private Routine? stars;
    private Routine? targets;

    public StatisticViewModel()
    {
        ClickShareButton = new RelayCommand(Confirm);
        ClickBackStoryButton = Leave([ScreenStates.MainMenuPanel, ScreenStates.GameStoryPanel]);
        ClickAgainButton = Leave([ScreenStates.MainMenuPanel, ScreenStates.GameStoryPanel], ScreenStates.StoryModeBeginMessageBox);
        NextEpisodeCommand = new RelayCommand(GoToNextEpisode);
        SerialCommand = Leave([ScreenStates.MainMenuPanel, ScreenStates.EndlessPanel]);
        UpgradeCommand = Leave([ScreenStates.MainMenuPanel, ScreenStates.WeaponPanel]);
        AdviceCommand = new RelayCommand(() => GoTo([ScreenStates.MainMenuPanel, Advice.Panel]));
        ContinueCommand = new RelayCommand(() =>
        {
            PressMainMenu();
            GoTo([ScreenStates.MainMenuPanel]);
        });
    }

    public ICommand ClickShareButton { get; }

    public ICommand ClickBackStoryButton { get; }

    public ICommand ClickAgainButton { get; }

    /// <summary>To the ticket of the next episode.</summary>
    public ICommand NextEpisodeCommand { get; }

    public ICommand SerialCommand { get; }

    public ICommand UpgradeCommand { get; }

    /// <summary>To what would have helped.</summary>
    public ICommand AdviceCommand { get; }

    public ICommand ContinueCommand { get; }

    protected override ICommand Back => ContinueCommand;

    public bool IsStoryMode => Data.levelModel == GameLevelModeType.StoryMode;

    public bool IsSuccess => Data.isSuccess;

    /// <summary>The page has arrived, even if too little was done on the way for a star.</summary>
    public bool HasDelivered => IsSuccess || Ending.Cause == RunEndCause.Goal;

    public string Head => IsSuccess ? "末页送到" : HasDelivered ? "还差一颗星" : "没讲完";

    public bool IsFullStar => Data.starLevel == 3;

    /// <summary>The last page of the last episode has arrived.</summary>
    public bool IsStoryTold => IsSuccess && level is not null && Next is null;

    /// <summary>Something has opened in the teahouse, and only there it is shown: who always went on would run for days without his dog.</summary>
    public bool HasNewsAtHome => IMenuGuide.Instance is { DisableForceTutorial: false } guide && Array.Exists(OpenAtHome, guide.SystemWillUnlock);

    /// <summary>Who falls before his time is up is told what was left of the boss: stars would say nothing about it.</summary>
    public bool HasStarMarks => HasDelivered || !IsTimeTask;

    /// <summary>How close a lost run was: 0 to 1.</summary>
    public float LostProgress => Maths.Clamp01(HasStarMarks ? Data.progress : Ending.Done);

    /// <summary>Why it was lost.</summary>
    public string Reason => !HasDelivered ? Ending.Rest ?? ""
        : level is { NestLevelData: var row } && Shortfall.Of(row, reached) is { Length: > 0 } missing ? $"{(IsTimeTask ? "打赢了，就是" : "跑到了，可惜")}{missing}" : "";

    /// <summary>What becomes of a lost run's tips, and what is kept.</summary>
    public string LostTips => Data.coinCount <= 0 ? "任务照样记账，没白跑。"
        : HasDelivered ? $"差一颗星，\n{Data.coinCount:#,0}枚赏钱没领着。" : $"{Data.coinCount:#,0}枚赏钱留在了路上，\n任务照样记账。";

    public LostAdvice Advice =>
        LostAdvice.For(Ending.Cause, level?.NestLevelData.TaskType ?? KPIType.Coin, level is null || LevelBeginViewModel.CurrentAttack >= level.RecommendTip);

    public int LevelID => level?.NodeId ?? 0;

    public string TaskIconName => level?.NestLevelData.TaskTypeIconName ?? "";

    public string TargetDesc { get; private set => SetProperty(ref field, value); } = "";

    /// <summary>The same, with what was reached standing out: green when a fallen runner had enough.</summary>
    public string MarkedTarget { get; private set => SetProperty(ref field, value); } = "";

    public int StarNumber { get; private set => SetProperty(ref field, value); }

    public float Progress { get; private set => SetProperty(ref field, value); }

    public float ScoreScale => (int)Data.scoreScale;

    public float CoinScale => (int)(Data.coinScale * 100);

    public float ViewScoreScale => Math.Max(0, ScoreScale - 1);

    public float ViewCoinScale => Math.Max(0, CoinScale - 1);

    public bool IsPickUpEmpty { get; private set => SetProperty(ref field, value); } = true;

    public bool IsFixedRewardEmpty { get; private set => SetProperty(ref field, value); } = true;

    public ObservableList<RewardItemModel> FixedRewardItemList { get; } = [];

    /// <summary>The same as they lie on the paper: what comes only once lies first.</summary>
    public ObservableList<RewardItemModel> ShownRewards { get; } = [];

    public ObservableList<RewardItemModel> PickUpRewardItemList { get; } = [];

    private static RunEnding Ending => GameDataManager.GetInstance().ending;

    private bool IsTimeTask => level?.NestLevelData.TaskType == KPIType.TimeTicks;

    private LevelNodeInfo? Next => GameStateManager.Instance.LevelNodeDic.GetValueOrDefault(LevelID + 1);

    protected override void OnBegin()
    {
        bestBefore = level?.BestLevelScore ?? 0;
        isFirstTime = level is { NodeStarNumber: 0 };
        SetUpTasks();
        Progress = Thirds[0];
        TargetDesc = DescribeTarget($"{Data.taskValueCount}");
        var isEnough = !IsSuccess && !IsTimeTask && Data.taskValueCount >= tasks[0].MaxProgress;
        MarkedTarget = DescribeTarget(GameTaskModel.OnPaper(Data.taskValueCount, isEnough));
        string[] names = ["FirstTaskModel", "SecondTaskModel", "ThirdTaskModel"];
        for (var i = 0; i < tasks.Length; i++) BindUtility.AddSource(tasks[i], names[i]);
        Follow(nameof(ClientService.ReplyEndStoryLevelEvent), OnReplyEndStoryLevelEvent);
        var rules = Server.LocalServerService.Instance;
        Follow(rules, nameof(rules.NetworkModeChanged), OnNetworkModeChanged);
        if (IsSuccess) return;
        if (++GameStateManager.Instance.ClearLevelFailedCount > MostFailures) IAdverts.Instance?.ViewAd(AdCategory.ClearLevelFailed);
        PopPackage();
    }

    protected override void OnStart()
    {
        if (IsStoryMode && TakeCounters() is { } values && ClientService.Instance.ServerService is { } rules)
            rules.EndStoryLevel(new() { isClearLevel = IsSuccess, valueDictionary = values });
        else Present();
    }

    protected override void OnEnd()
    {
        foreach (var task in tasks) BindUtility.RemoveSource(task);
    }

    protected override void OnCounted()
    {
        if (IsSuccess) GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.SettlementScore);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        base.OnUpdate(time);
        if (!ShowScaleItems || newcomers.Count == 0 || MessageBoxManager.Instance is not { IsShowing: false }) return;
        Introduce(newcomers.Dequeue());
    }

    private static void Introduce(Reward reward)
    {
        if (GeneralRewardPopViewModel.Instance is not { } stage) return;
        var bag = BagManager.Instance;
        if (bag.WeaponItemDic.GetValueOrDefault(reward.ItemID) is { } weapon) stage.ClaimNewWeapon(weapon);
        else if (bag.CharacterItemDic.GetValueOrDefault(reward.ItemID) is { } hero) stage.ClaimNewCharacter(hero);
        else if (bag.PetItemDic.GetValueOrDefault(reward.ItemID) is { } pet) stage.ClaimNewPet(pet);
        else if (bag.AccessoryItemDic.GetValueOrDefault(reward.ItemID) is { } piece) stage.ClaimNewAccessory(piece);
    }

    private static void PlayFx(string name) => MainMenuEffectManager.GetInstance()?.SetEffectActive(name, true);

    /// <summary>Something that may help after a failure.</summary>
    private static void PopPackage() => IAdverts.Instance?.ViewAd(AdCategory.ClearLevelFailed);

    private static void OnNetworkModeChanged()
    {
        MessageBoxManager.Instance?.Close(ScreenStates.NetworkMessageBox, isCallback: true);
        NextPanel(StatisticScreen.PanelName);
    }

    /// <summary>Where the next volume is still sealed, its seal says what it takes.</summary>
    private void GoToNextEpisode()
    {
        if (HasNewsAtHome)
        {
            GoTo([ScreenStates.MainMenuPanel]);
            return;
        }

        if (Next is not { IsLock: false } next)
        {
            GoTo([ScreenStates.MainMenuPanel, ScreenStates.GameStoryPanel], UnlockLevelBox.BoxName);
            return;
        }

        GameStateManager.Instance.SelectedLevelNode = next;
        ClickAgainButton.Execute();
    }

    /// <summary>All three ask the same thing of the run, each more of it.</summary>
    private void SetUpTasks()
    {
        if (level is not { NestLevelData: var row, NestKPIConfig: { } config }) return;
        var counter = GameDataManager.GetInstance().taskModelDataDic?.GetValueOrDefault(config.Type);
        reached = counter?.CurrentDoneProgress ?? Data.taskValueCount;
        int[] values = [row.TargetValueA, row.TargetValueB, row.TargetValueC];
        for (var i = 0; i < tasks.Length; i++)
        {
            done[i] = counter?.CheckDone(values[i]) == true;
            tasks[i] = new GameTaskModel(config, values[i]);
            tasks[i].UpdateDescIconName(row.TaskTypeDescription, row.TaskTypeIconName);
            tasks[i].UpdateTargetValue(values[i]);
        }
    }

    private string DescribeTarget(string reached)
    {
        if (level is null) return "";
        if (IsSuccess && Data.starLevel >= tasks.Length) return "恭喜你!已完成所有挑战!";
        var next = tasks[IsSuccess ? Math.Clamp(Data.starLevel, 0, tasks.Length - 1) : 0];
        return Format.Safe(level.NestLevelData.TaskTypeDescription, !HasStarMarks ? $"{next.MaxProgress}" : $"{reached}/{next.MaxProgress}");
    }

    private void OnReplyEndStoryLevelEvent(LevelResult result, LevelEndReplyMessage reply)
    {
        if (result == LevelResult.Success)
        {
            FixedRewardItemList.Clear();
            var first = isFirstTime ? reply.FixedRewards.Count - level!.NestLevelData.FirstClearRewards.Count : reply.FixedRewards.Count;
            for (var i = 0; i < reply.FixedRewards.Count; i++)
                FixedRewardItemList.Add(new RewardItemModel(reply.FixedRewards[i]) { NameFormat = i >= first ? "首次" : "" });
            ShownRewards.Clear();
            foreach (var cell in FixedRewardItemList.Skip(first).Reverse().Concat(FixedRewardItemList.Take(first))) ShownRewards.Add(cell);
            foreach (var reward in reply.FixedRewards)
                if (reward.ItemType is ItemType.Weapon or ItemType.Character or ItemType.Pet or ItemType.Accessory) newcomers.Enqueue(reward);
            PickUpRewardItemList.Clear();
            PickUpRewardItemList.Add(new RewardItemModel(new Reward(ItemType.Fragment, "PetFood_Small", Data.dogFoodCount)));
            IsPickUpEmpty = Data.dogFoodCount < 1;
            IsFixedRewardEmpty = reply.FixedRewards.Count == 0;
            NotifyPropertyChanged(nameof(LevelID));
        }

        Present();
    }

    /// <summary>Shows all from the start; what runs already ends.</summary>
    internal void Present()
    {
        NotifyAllPropertiesChanged();
        stars?.Stop();
        targets?.Stop();
        StopCounting();
        StarNumber = 0;
        Progress = Thirds[0];
        if (GameAudioManager.GetInstance() is { } audio)
        {
            if (!IsSuccess && audio.loopBgm is { } music) music.mute = true;
            audio.PlaySingleAudio(IsSuccess ? AudioName.Celebrate : AudioName.Lose);
        }

        // Without a star there is nothing to dance for, and nothing to cry about.
        if (IsSuccess || !HasDelivered) Act(IsSuccess);
        stars = StartRoutine(TaskStarHighLight());
    }

    private IEnumerator<Wait> TaskStarHighLight()
    {
        // Who falls before a boss has been quick enough for all of them.
        for (var left = IsSuccess ? Data.starLevel : 0; left > 0; left--)
        {
            StarNumber++;
            MarkOneTask();
            if (IsSuccess) StartRoutine(PlayStarFx(StarNumber));
            yield return Wait.Seconds(starhighLightInterval);
        }

        if (IsSuccess) targets = StartRoutine(PlayTargetStarFx(StarNumber));
        CountUp(bestBefore);
    }

    private void MarkOneTask()
    {
        for (var i = 0; i < tasks.Length; i++)
        {
            if (!done[i] || tasks[i].IsDone) continue;
            tasks[i].CurrentDoneProgress = tasks[i].MaxProgress;
            return;
        }
    }

    private IEnumerator<Wait> PlayStarFx(int star)
    {
        yield return Wait.Seconds(starFxPlayInterval);
        PlayFx(Stars[star - 1]);
    }

    private IEnumerator<Wait> PlayTargetStarFx(int count)
    {
        yield return Wait.Seconds(targetFxTotalInterval);
        for (var i = 1; i <= Math.Min(count, tasks.Length); i++)
        {
            if (i > 1) yield return Wait.Seconds(targetFxInterval);
            Progress = Thirds[i];
            PlayFx(Targets[i - 1]);
        }

        PlayFx(MainMenuEffectManager.FullStar);
    }
}
