namespace Tallowen.Run.Totals;

/// <content>What the way alone brings in an endless run: score, a faster pace, stronger enemies.</content>
public sealed partial class GameData
{
    public int maxEnemyGrowth = 9;

    /// <summary>Metres for each step in which the enemies grow.</summary>
    public int enemyGrowthDistance = 1000;

    /// <summary>Metres between two steps of the pace, and how much the game gains with each.</summary>
    public int speedUpDistance = 5000;
    public float speedUpRatio = 0.2f;

    /// <summary>The smallest step that is counted.</summary>
    public int distanceUpdateSpan = 10;
    public int hintDistanceSpan = 1000;

    /// <summary>Seconds that a hint stays.</summary>
    public float distanceHintDuration = 3;
    public float infoHintDuration = 3;

    private float lastPlayerPosition;
    private float distanceHintTimer;
    private float infoHintTimer;
    private HintState currentHintState;

    /// <summary>What the screen announces; a later one pushes an earlier one aside.</summary>
    public enum HintState
    {
        None,
        SpeedHint,
        DistanceHint,
        EnemyHint,
        TreasureHint,
        GeneralHint,
    }

    /// <summary>Metres that count; only endless runs have any.</summary>
    public int Distance { get; private set; }

    /// <summary>What they have paid so far.</summary>
    public int DistanceScore { get; private set; }

    /// <summary>How far the enemies have grown.</summary>
    public float EnemyGrowth { get; private set; }

    /// <summary>Metres that were announced last.</summary>
    public int ViewDistance { get; private set => SetProperty(ref field, value); }

    public bool EnableGameHint { get; set => SetProperty(ref field, value); }

    public HintState CurrentHintState
    {
        get => currentHintState;
        set
        {
            if (!CanHint(value) || !SetProperty(ref currentHintState, value)) return;
            distanceHintTimer = 0;
        }
    }

    private static bool HasBoss => IBossBattle.Instance is { IsFighting: true };

    private bool CanHint(HintState next)
    {
        var isEndless = LevelManager.IsEndless;
        if (next == HintState.SpeedHint && !isEndless) return false;
        if (next == HintState.EnemyHint && LevelManager.Instance is { levelType: LevelManager.LevelType.BossLevel }) return false;
        if (next == HintState.None) return true;
        if (isEndless && HasBoss) return false;
        return currentHintState == HintState.None || next > currentHintState;
    }

    private void UpdateHints(float seconds)
    {
        if (EnableGameHint && (infoHintTimer += seconds) > infoHintDuration)
        {
            infoHintTimer = 0;
            EnableGameHint = false;
        }

        if (currentHintState == HintState.None || (distanceHintTimer += seconds) <= distanceHintDuration) return;
        if (LevelManager.IsEndless && currentHintState is HintState.EnemyHint or HintState.SpeedHint)
            IRunTutorial.Instance?.SetEndlessTutorial(currentHintState == HintState.EnemyHint ? TutorialTrigger.EnemyGrowthHint : TutorialTrigger.SpeedUpHint);
        CurrentHintState = HintState.None;
    }

    private void CountDistance()
    {
        if (!LevelManager.IsEndless || HasBoss || PlayerController.Instance is not { } runner) return;
        var (before, now) = (Distance, Distance + (int)(runner.Distance - lastPlayerPosition));
        if (now - before < distanceUpdateSpan) return;

        Distance = now;
        lastPlayerPosition = runner.Distance;
        if (Crosses(speedUpDistance))
        {
            CurrentHintState = HintState.SpeedHint;
            distanceHintTimer = 0;
            runner.SpeedUpByDistance(speedUpRatio);
        }

        var growth = Math.Clamp(now / enemyGrowthDistance, 0, maxEnemyGrowth);
        if (growth != EnemyGrowth)
        {
            CurrentHintState = HintState.EnemyHint;
            EnemyGrowth = growth;
        }

        if (Crosses(hintDistanceSpan))
        {
            CurrentHintState = HintState.DistanceHint;
            ViewDistance = now - (now % hintDistanceSpan);
        }

        TaskViewModel.Instance?.UpdateData(now, KPIType.Distance);
        var paid = DistanceScore;
        DistanceScore = (int)MathF.Round(now * DataSource.DistanceScoreScale);
        if (DistanceScore != paid) Score += CalculateFloatScore(DistanceScore - paid);

        // A slow frame may step over the very metre.
        bool Crosses(int span) => before / span != now / span;
    }
}
