namespace Tallowen.Data.Tables;

/// <summary>A story level.</summary>
public sealed class LevelData
{
    /// <summary>From the first number to the second; whether that one is possible is said where it is used.</summary>
    public readonly record struct Range(int MinValue, int MaxValue);

    /// <summary>A reward that some of the wins bring.</summary>
    public sealed class RandomReward
    {
        public required ItemReferenceData ItemRef { get; init; }

        public int MinAmount { get; init; }

        /// <summary>The largest amount that is possible.</summary>
        public int MaxAmount { get; init; }

        /// <summary>The largest roll with which it is drawn.</summary>
        public int Threshold { get; init; }
    }

    public int LevelID { get; init; }

    [RefersTo<LevelChapterData>]
    public int ChapterID { get; init; }

    public string SceneName { get; init; } = "";

    /// <summary>Stamina that a run costs.</summary>
    public int HeartCount { get; init; }

    /// <summary>Runs a day.</summary>
    public int ChallengeCount { get; init; }

    public LevelCategory levelCategory;

    public int adviceAttack;

    /// <summary>Multiplies the hit points and shields of its enemies.</summary>
    public float attackFactor;

    /// <summary>Chance from 0 to 1 that a drop holds dog food.</summary>
    public float dogFoodProbability;

    /// <summary>How much dog food a drop holds, without the upper end.</summary>
    public Range dogFoodRange;

    /// <summary>The statistic that earns the stars.</summary>
    [RefersTo<KPIConfig>]
    public KPIType TaskType { get; init; }

    public string TaskTypeIconName { get; init; } = "";

    public string TaskTypeDescription { get; init; } = "";

    /// <summary>Earns one star.</summary>
    public int TargetValueA { get; init; }

    /// <summary>Earns two stars.</summary>
    public int TargetValueB { get; init; }

    /// <summary>Earns three stars.</summary>
    public int TargetValueC { get; init; }

    public List<Reward> FirstClearRewards { get; init; } = [];

    /// <summary>For every win.</summary>
    public List<Reward> FixedRewards { get; init; } = [];

    public List<RandomReward> RandomRewards { get; init; } = [];

    /// <summary>Range of the roll that decides which random rewards are drawn, without the upper end.</summary>
    public Range ThresholdRange { get; init; }
}
