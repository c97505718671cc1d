namespace Tallowen.Run.Tasks;

/// <summary>Counts everything that happens in a run, leads the tasks of its level from star to star, and ends it at the goal.</summary>
[Order(FrameOrder.RunData)]
public sealed partial class TaskViewModel : BindableComponent
{
    public const string SourceName = nameof(TaskViewModel);

    /// <summary>Real seconds between the goal and the screen of the results.</summary>
    public float successViewDuration = 2;

    /// <summary>Counts each statistic, for the screen of the results.</summary>
    public bool enableDebug = true;

    /// <summary>What the tasks are taken from.</summary>
    public LevelData? level;

    private readonly Dictionary<KPIType, List<GameTaskModel>> currentTaskModelContainer = [];
    private readonly Dictionary<KPIType, GameTaskModel> taskModelDictionary = [];
    private readonly float[] setUpTargets = new float[3];
    private GameTaskModel? listenedTask;
    private float timer;
    private bool enableTutorial;
    private bool hasLeft;

    /// <summary>The run is over, and there is no screen of results to go to.</summary>
    public event Action? LevelLeft;

    public static TaskViewModel? Instance => Scene.Find<TaskViewModel>();

    public GameTaskModel? FirstTaskModel { get; private set => SetProperty(ref field, value); }

    public GameTaskModel? SecondTaskModel { get; private set => SetProperty(ref field, value); }

    public GameTaskModel? ThirdTaskModel { get; private set => SetProperty(ref field, value); }

    public string TaskIconName => FirstTaskModel?.TaskIconName ?? "";

    public bool HasTask { get; private set => SetProperty(ref field, value); }

    /// <summary>What counts for the tasks, as a whole number.</summary>
    public int CurrentValue { get; private set => SetProperty(ref field, value); }

    /// <summary>Its numbers are seconds.</summary>
    public bool IsTimeTask { get; private set => SetProperty(ref field, value); }

    /// <summary>They count, which seconds do only from the first blow of a fight.</summary>
    public bool IsCounting { get; private set => SetProperty(ref field, value); }

    /// <summary>What the next star takes.</summary>
    public int NextTarget { get; private set => SetProperty(ref field, value); }

    /// <summary>How far the bar of stars is filled; each third is a star.</summary>
    public float TotalProgress { get; private set => SetProperty(ref field, value); }

    /// <summary>The same for the bar over the road, where a time runs down from the start and puts out a star at each third.</summary>
    public float ShownProgress { get; private set => SetProperty(ref field, value); }

    /// <summary>The stars that are lit on it.</summary>
    public int ShownStars { get; private set => SetProperty(ref field, value); }

    /// <summary>Seconds since the last star has gone out.</summary>
    public int SecondsLate { get; private set => SetProperty(ref field, value); }

    public bool EnableSuccessView { get; private set => SetProperty(ref field, value); }

    /// <summary>Switched on, it ends the run.</summary>
    public bool EnableFailView
    {
        get;
        set
        {
            if (SetProperty(ref field, value) && value) LoadStatisticLevel();
        }
    }

    public bool DisableTaskView { get; private set => SetProperty(ref field, value); }

    /// <summary>The goal shows what the third star brings.</summary>
    public bool TaskEnabled { get; private set => SetProperty(ref field, value); }

    public bool EnableEndlessTask { get; private set => SetProperty(ref field, value); }

    /// <summary>The goal was reached, or the boss beaten.</summary>
    public bool HasReachedGoal { get; private set; }

    /// <summary>What the run has earned so far.</summary>
    public int Stars =>
        (FirstTaskModel is { IsDone: true } ? 1 : 0) + (SecondTaskModel is { IsDone: true } ? 1 : 0) + (ThirdTaskModel is { IsDone: true } ? 1 : 0);

    /// <summary>What is missing for the first star, in words; empty if nothing is.</summary>
    public string Missing => HasTask && !EnableEndlessTask && Stars == 0 && level is not null ? Shortfall.Of(level, FirstTaskModel!.CurrentDoneProgress) : "";

    /// <summary>Sets a statistic whose total the caller keeps.</summary>
    public void UpdateData(float data, KPIType dataType)
    {
        if (taskModelDictionary.TryGetValue(dataType, out var record)) record.DataUpdateNotify(data, onlyApplyMax: false);
        if (!currentTaskModelContainer.TryGetValue(dataType, out var tasks)) return;
        foreach (var task in tasks) task.DataUpdateNotify(data, onlyApplyMax: false);
    }

    /// <summary>Keeps the best of all values.</summary>
    public void UpdateDataWithMax(float data, KPIType dataType)
    {
        if (taskModelDictionary.TryGetValue(dataType, out var record)) record.DataUpdateNotify(data, onlyApplyMax: true);
        if (!currentTaskModelContainer.TryGetValue(dataType, out var tasks)) return;
        foreach (var task in tasks) task.DataUpdateNotify(data, onlyApplyMax: true);
    }

    public void AddData(float data, KPIType dataType)
    {
        if (dataType == KPIType.KillEnemy) PowerUpItemCreator.Instance?.AddConditionNumber(1, PowerUpItemCreator.ConditionType.KillEnemy, perfectEffect: false);
        if (taskModelDictionary.TryGetValue(dataType, out var record)) record.DataAddNotify(data);
        if (!currentTaskModelContainer.TryGetValue(dataType, out var tasks)) return;
        foreach (var task in tasks) task.DataAddNotify(data);
    }

    /// <summary>What has been counted so far.</summary>
    public float DataOf(KPIType dataType) => taskModelDictionary.TryGetValue(dataType, out var record) ? record.CurrentDoneProgress : 0;

    public bool CheckContainsTask(KPIType dataType) => currentTaskModelContainer.ContainsKey(dataType);

    /// <summary>Makes the tasks easier: each target becomes this share of the one it was set up with.</summary>
    public void ResetTaskModelDifficulty(float scale)
    {
        FirstTaskModel?.MaxProgress = setUpTargets[0] * scale;
        SecondTaskModel?.MaxProgress = setUpTargets[1] * scale;
        ThirdTaskModel?.MaxProgress = setUpTargets[2] * scale;
        UpdateProgress();
    }

    /// <summary>The level is won; a second call changes nothing.</summary>
    public void EnterGoalZone()
    {
        if (HasReachedGoal || hasLeft) return;
        HasReachedGoal = true;
        InGameStatistic.InGameStatitic();
        if (GameDataManager.Instance is { statisticData.levelModel: GameLevelModeType.StoryMode } manager)
            manager.statisticData.isSuccess = FirstTaskModel?.IsDone ?? true;
        enableTutorial = GameData.Instance is { tutorialMode: true };
        EnableSuccessView = !enableTutorial;
        TaskEnabled = !enableTutorial && ThirdTaskModel?.RewardsList is { Count: > 0 };
        EnableFailView = false;
    }

    /// <summary>Leaves the run for the screen of its results, once.</summary>
    public void LoadStatisticLevel()
    {
        if (hasLeft) return;
        hasLeft = true;

        // Coins still fly to him while he takes his bow.
        if (HasReachedGoal) GameData.Instance?.UpdateStatisticData();
        LevelStateMachine.GetInstance()?.ChangeState(LevelStateMachine.Normal);
        var next = GameDataManager.Instance?.statisticData.levelModel switch
        {
            GameLevelModeType.StoryMode when GameStateManager.Instance.SelectedLevelNode is not null => "Statistic",
            GameLevelModeType.EndlessMode => "EndlessStatistic",
            GameLevelModeType.TutorialModel => "MainMenu",
            _ => null,
        };
        if (next is null) LevelLeft?.Invoke();
        else SceneLoaderManager.LoadScene(next);
    }

    /// <summary>Hands stars, progress and all that was counted to the screen of the results.</summary>
    public void UpdateStatisticData()
    {
        if (GameDataManager.Instance is not { } manager) return;
        ref var result = ref manager.statisticData;

        // The results and the rules judge by the level's own targets: who has earned a star by easier ones is credited with what was let off.
        var stars = Stars;
        ResetTaskModelDifficulty(1);
        var last = stars switch { 3 => ThirdTaskModel, 2 => SecondTaskModel, 1 => FirstTaskModel, _ => null };
        if (HasReachedGoal && last?.CheckDone() == false) UpdateData(last.MaxProgress, last.DataType);
        if (result.levelModel == GameLevelModeType.StoryMode && FirstTaskModel is not null)
        {
            result.starLevel = Stars;
            result.progress = TotalProgress;
        }

        if (FirstTaskModel is not null) result.taskValueCount = (int)Told(FirstTaskModel);
        manager.taskModelDataDic = taskModelDictionary;
        manager.ending = RestOfWay.Ending;
    }

    protected override void OnStart()
    {
        if (enableDebug)
            foreach (var (type, row) in GameDataSet.Instance.kpiConfigDictionary) taskModelDictionary.Add(type, new GameTaskModel(row, 1) { isRecord = true });
        var isTutorial = GameData.Instance is { tutorialMode: true };
        DisableTaskView = isTutorial || LevelManager.IsEndless;
        if (!isTutorial) SetUpTasks();
        HasTask = !isTutorial && FirstTaskModel is not null;
        IsTimeTask = FirstTaskModel?.DataType == KPIType.TimeTicks;
        UpdateProgress();
        TotalProgress = 0.01f;
        IsCounting = !IsTimeTask;
        if (IsCounting) (ShownProgress, ShownStars) = (0, 0);
        BindingManager.Instance.AddSource(this, SourceName);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (hasLeft || (!EnableSuccessView && !enableTutorial)) return;
        timer += time.RealDelta;
        if (timer > successViewDuration) LoadStatisticLevel();
    }

    protected override void OnDestroy()
    {
        BindingManager.Instance.RemoveSource(this);
        if (listenedTask is not null) listenedTask.PropertyChanged -= OnTaskChanged;
    }
}
