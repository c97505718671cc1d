namespace Tallowen.Run.Totals;

/// <summary>What a run has brought so far, and the figures it is played with.</summary>
[Order(FrameOrder.RunData)]
public sealed partial class GameData : BindableComponent, IRunFigures
{
    public const string SourceName = "GameDataViewModel";
    public const float HURT_HP_RESUME_POINT = 1;
    public const float MAX_COOL_DOWN_TIME = 5;

    /// <summary>A run of the tutorial: the player's own hero and items stay at home.</summary>
    public bool tutorialMode;

    /// <summary>Quiz packages that a run can bring.</summary>
    public int maxPackageCount = 1;

    /// <summary>The most strength that a hero may bring along.</summary>
    public float mostAttack = float.PositiveInfinity;

    private readonly List<IDataModifier> modifierList = [];
    private readonly GameDataSourceModel draft = new();
    private GameDataSourceModel clonedDataSource = null!;
    private float? relayHearts;
    private float? relayAttack;
    private double score;
    private double goldNumber;
    private int packageCount;
    private double lastRunTimeRef;

    /// <summary>The sheet is ready to be read and modified.</summary>
    public event Action? OnDataInitialized;

    public static GameData? Instance => Scene.Find<GameData>();

    /// <summary>The run's own stat sheet.</summary>
    public GameDataSourceModel DataSource { get; init; } = GameDataSourceModel.ForRun();

    public bool UseExternalData => !tutorialMode;

    /// <summary>Somebody plays who owns things and can buy more; not when a run was started by itself.</summary>
    public bool HasPlayer => UseExternalData && GameDataManager.Instance is not null;

    public double Score
    {
        get => score;
        set
        {
            score = value;
            GameGUIInstance.Instance?.scoreText?.Show((long)Math.Round(value));
            TaskViewModel.Instance?.UpdateData((float)value, KPIType.Score);
        }
    }

    public double GoldNumber
    {
        get => goldNumber;
        set
        {
            if (goldNumber == value) return;
            goldNumber = value;
            GameGUIInstance.Instance?.coinText?.Show((long)Math.Round(value));
            GoldViewScale.SetTrigger();
            TaskViewModel.Instance?.UpdateData((float)value, KPIType.Coin);
        }
    }

    public float Exp { get; set; }

    /// <summary>Whole minutes of the run.</summary>
    public float RunTime { get; private set; }

    public long DiamondCount { get; set => SetProperty(ref field, value); }

    public int DogFoodCount
    {
        get;
        set
        {
            if (SetProperty(ref field, value)) DogFoodScale.SetTrigger();
        }
    }

    public int TreasureCount { get; set => SetProperty(ref field, value); }

    /// <summary>A treasure has arrived on the screen.</summary>
    public bool EnableTreasureIcon { get; set => SetProperty(ref field, value); }

    /// <summary>Lets the counter of the gold jump.</summary>
    public AnimatorTrigger GoldViewScale { get; } = new();

    public AnimatorTrigger DogFoodScale { get; } = new();

    /// <summary>What a score is worth in this run.</summary>
    public static float CalculateFloatScore(float score) => Instance is { DataSource: var sheet } ? score * sheet.ScoreFactor : score;

    public static int CalculateIntegerScore(float score) => (int)MathF.Round(CalculateFloatScore(score));

    public static float CalculateFloatGold(float gold) => Instance is { DataSource: var sheet } ? gold * sheet.GoldFactor : gold;

    public static int CalculateIntegerGold(float gold) => (int)MathF.Round(CalculateFloatGold(gold));

    /// <summary>Lets something change the sheet until it is removed.</summary>
    public void AddModifier(IDataModifier modifier)
    {
        if (!modifierList.Contains(modifier)) modifierList.Add(modifier);
        Refresh();
    }

    public void RemoveModifier(IDataModifier modifier)
    {
        if (modifierList.Remove(modifier)) Refresh();
    }

    /// <summary>Another hero takes over with his own figures; without any the first one is back.</summary>
    public void ChangeRunner(float? hearts, float? attack)
    {
        (relayHearts, relayAttack) = (hearts, attack);
        Refresh();
    }

    /// <summary>Builds the sheet anew: as the run began, for who runs now, then each modifier.</summary>
    public void Refresh()
    {
        // On a sheet of its own: the hero's hearts fill up with each change of theirs that he hears of.
        draft.CopyClone(clonedDataSource);
        if (relayHearts is { } hearts) draft.Hp = hearts;
        if (relayAttack is { } attack) draft.AttackPoint = MathF.Min(attack, mostAttack);
        foreach (var modifier in modifierList) modifier.Modify(draft);
        draft.SetFloatParameter(DataSource.GetFloatParameter(ModifyDataType.HurtResumeHPTimes), ModifyDataType.HurtResumeHPTimes);
        DataSource.CopyClone(draft);
    }

    public bool CheckPackageValid() => packageCount < maxPackageCount;

    public void CollectPackage() => packageCount++;

    /// <summary>Hands the totals to the screen of the results.</summary>
    public void UpdateStatisticData()
    {
        if (GameDataManager.Instance is not { } manager) return;
        ref var result = ref manager.statisticData;
        (result.diamondCount, result.dogFoodCount, result.treasureBoxCount) = (DiamondCount, DogFoodCount, TreasureCount);
        (result.score, result.coinCount) = ((long)Math.Round(Score), (long)Math.Round(GoldNumber));
        TaskViewModel.Instance?.UpdateData(result.score, KPIType.Score);
        TaskViewModel.Instance?.UpdateData(result.coinCount, KPIType.Coin);

        // With the last few steps: the results tell the metres that the run has shown.
        if (LevelManager.IsEndless && PlayerController.Instance is { } runner) TaskViewModel.Instance?.UpdateData((int)runner.Distance, KPIType.Distance);
        result.exprienceCount = (int)MathF.Round(Exp);
        (result.coinScale, result.scoreScale) = (DataSource.GoldFactor, DataSource.ScoreFactor);
    }

    protected override void OnCreate()
    {
        DataSource.RunnerStatChanged += OnRunnerStatChanged;
        DataSource.CriticalDamage += OnCriticalDamage;
        if (tutorialMode || !LevelManager.IsEndless || IMenuGuide.Instance?.BeginFirstEndlessRun() != true) return;
        TreasureCount++;
        EnableTreasureIcon = true;
    }

    protected override void OnStart()
    {
        BindingManager.Instance.AddSource(this, SourceName);
        lastPlayerPosition = (int)(PlayerController.Instance?.Distance ?? 0);
        clonedDataSource = DataSource.Clone();
        lastRunTimeRef = Clock.Time;
        OnDataInitialized?.Invoke();
    }

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);

    protected override void OnLateUpdate(in FrameTime time)
    {
        UpdateHints(time.Delta);
        CountDistance();
        if (time.Time - lastRunTimeRef <= 60) return;
        lastRunTimeRef = time.Time;
        RunTime++;
    }

    private static void OnRunnerStatChanged(ModifyDataType type, float value)
    {
        if (PlayerController.Instance is not { attributeConfig: var hero }) return;
        if (type == ModifyDataType.Hp) hero.Reset();
        else hero.AttackPoint = value;
    }

    private static void OnCriticalDamage() => ScoreAddController.Instance?.EnableCriticalItem();
}
