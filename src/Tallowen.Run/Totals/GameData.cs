using Tallowen.Engine.Binding;

namespace Tallowen.Run.Totals;

/// <summary>What a run has brought so far, and the figures it is played with.</summary>
[Order(FrameOrder.RunData)]
public sealed class GameData : BindableComponent, IRunFigures
{
    public const string SourceName = "GameDataViewModel";
    public const float HURT_HP_RESUME_POINT = 1;
    public const float MAX_COOL_DOWN_TIME = 5;

    /// <summary>A run of the tutorial: the player's own hero and items stay at home.</summary>
    public bool tutorialMode;

    /// <summary>How far the enemies have grown.</summary>
    public float enemyGrowth;

    /// <summary>Quiz packages that a run can bring.</summary>
    public int maxPackageCount = 1;

    private double score;
    private double goldNumber;
    private long diamondCount;
    private int dogFoodCount;
    private int treasureCount;
    private int packageCount;
    private bool enableTreasureIcon;

    public static GameData? Instance => Scene.Find<GameData>();

    /// <summary>The run's own stat sheet.</summary>
    public GameDataSourceModel DataSource { get; init; } = GameDataSourceModel.ForRun();

    public bool UseExternalData => !tutorialMode;

    public double Score
    {
        get => score;
        set => SetProperty(ref score, value);
    }

    public double GoldNumber
    {
        get => goldNumber;
        set => SetProperty(ref goldNumber, value);
    }

    public long DiamondCount
    {
        get => diamondCount;
        set => SetProperty(ref diamondCount, value);
    }

    public int DogFoodCount
    {
        get => dogFoodCount;
        set => SetProperty(ref dogFoodCount, value);
    }

    public int TreasureCount
    {
        get => treasureCount;
        set => SetProperty(ref treasureCount, value);
    }

    /// <summary>A treasure has arrived on the screen.</summary>
    public bool EnableTreasureIcon
    {
        get => enableTreasureIcon;
        set => SetProperty(ref enableTreasureIcon, value);
    }

    /// <summary>What a score is worth in this run.</summary>
    public static float CalculateFloatScore(float score) => Instance is { DataSource: var sheet } ? score * sheet.ScoreFactor : score;

    public static int CalculateIntegerScore(float score) => (int)MathF.Round(CalculateFloatScore(score));

    public static float CalculateFloatGold(float gold) => Instance is { DataSource: var sheet } ? gold * sheet.GoldFactor : gold;

    public bool CheckPackageValid() => packageCount < maxPackageCount;

    public void CollectPackage() => packageCount++;

    protected override void OnCreate()
    {
        DataSource.RunnerStatChanged += OnRunnerStatChanged;
        DataSource.CriticalDamage += OnCriticalDamage;
    }

    protected override void OnStart() => BindingManager.Instance.AddSource(this, SourceName);

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);

    private static void OnRunnerStatChanged(ModifyDataType type, float value)
    {
        if (PlayerController.Instance is not { attributeConfig: var hero }) return;
        if (type == ModifyDataType.Hp) hero.Reset();
        else hero.AttackPoint = value;
    }

    private static void OnCriticalDamage() => IScorePopups.Instance?.EnableCriticalItem();
}
