namespace Tallowen.Client.Stats;

/// <summary>The figures that heroes, weapons, pets and power-ups change, each under its key.</summary>
public sealed class GameDataSourceModel : BindableObject
{
    /// <summary>A run's copy: it tells at once when hearts or attack change.</summary>
    public bool inGamePlay;

    private static readonly int Count = Enum.GetValues<ModifyDataType>().Length;

    private readonly float[] stats = new float[Count];

    public GameDataSourceModel()
    {
        stats[(int)ModifyDataType.EffectDurationScale] = 1;
        stats[(int)ModifyDataType.EffectValueScale] = 1;
    }

    /// <summary>The running hero's hearts or attack have changed.</summary>
    public event Action<ModifyDataType, float>? RunnerStatChanged;

    /// <summary>A hit of the runner was doubled, and everybody may see it.</summary>
    public event Action? CriticalDamage;

    public static string BindName => nameof(GameDataSourceModel);

    public float ScoreScale
    {
        get => GetFloatParameter(ModifyDataType.ScoreScale);
        set => SetFloatParameter(value, ModifyDataType.ScoreScale);
    }

    public float CoinScale
    {
        get => GetFloatParameter(ModifyDataType.CoinScale);
        set => SetFloatParameter(value, ModifyDataType.CoinScale);
    }

    public float DropCoinNumber
    {
        get => GetFloatParameter(ModifyDataType.DropCoinNumber);
        set => SetFloatParameter(value, ModifyDataType.DropCoinNumber);
    }

    public float DistanceScoreScale
    {
        get => GetFloatParameter(ModifyDataType.DistanceScoreScale);
        set => SetFloatParameter(value, ModifyDataType.DistanceScoreScale);
    }

    public float ExpScale
    {
        get => GetFloatParameter(ModifyDataType.ExpScale);
        set => SetFloatParameter(value, ModifyDataType.ExpScale);
    }

    public float Hp
    {
        get => GetFloatParameter(ModifyDataType.Hp);
        set => SetFloatParameter(value, ModifyDataType.Hp);
    }

    public float AttackPoint
    {
        get => GetFloatParameter(ModifyDataType.AttackPoint);
        set => SetFloatParameter(value, ModifyDataType.AttackPoint);
    }

    /// <summary>Unlike a write by key, this tells <see cref="ViewScoreScale"/>.</summary>
    public float StatisticExtraScoreScale
    {
        get => GetFloatParameter(ModifyDataType.StatisticExtraScoreScale);
        set
        {
            if (Store(value, ModifyDataType.StatisticExtraScoreScale)) NotifyPropertyChanged(nameof(ViewScoreScale));
        }
    }

    public float StatisticExtraCoinScale
    {
        get => GetFloatParameter(ModifyDataType.StatisticExtraCoinScale);
        set => SetFloatParameter(value, ModifyDataType.StatisticExtraCoinScale);
    }

    public int Level => PlayerCharacter.Instance.PlayerMsg?.Level ?? 1;

    public float ViewScoreScale => MathF.Round(Math.Max(0, ScoreFactor));

    public float ViewCoinScale => Math.Max(0, GoldFactor - 1);

    public float ScoreFactor => ScoreScale + StatisticExtraScoreScale;

    public float GoldFactor => CoinScale + StatisticExtraCoinScale;

    /// <summary>A copy of the player's sheet to run with, or the base figures where there is no player.</summary>
    public static GameDataSourceModel ForRun()
    {
        var sheet = GameDataManager.Instance?.dataSource.Clone() ?? new GameDataSourceModel();
        if (GameDataManager.Instance is null) sheet.SetDefaultScale();
        sheet.inGamePlay = true;
        return sheet;
    }

    /// <summary>Whether a chance, from 0 to 1, comes true.</summary>
    public static bool TestPropbilty(float propbility) => Rng.Run.Value < propbility;

    /// <summary>Now and then doubles a hit of the runner.</summary>
    public static bool CheckCriticalDamage(ref float damagePoint, bool ignoreUI)
    {
        if (IRunFigures.Instance?.DataSource is not { } run || !TestPropbilty(run.GetFloatParameter(ModifyDataType.CriticalDamagePropobility))) return false;
        damagePoint *= 2;
        if (!ignoreUI) run.CriticalDamage?.Invoke();
        return true;
    }

    /// <summary>0 for a key that is no stat.</summary>
    public float GetFloatParameter(ModifyDataType type) => IsStat(type) ? stats[(int)type] : 0;

    public void SetFloatParameter(float value, ModifyDataType type)
    {
        if (!Store(value, type)) return;
        switch (type)
        {
            case ModifyDataType.ScoreScale:
                NotifyPropertyChanged(nameof(ScoreScale));
                NotifyPropertyChanged(nameof(ViewScoreScale));
                break;
            case ModifyDataType.CoinScale:
                NotifyPropertyChanged(nameof(CoinScale));
                NotifyPropertyChanged(nameof(ViewCoinScale));
                break;
            case ModifyDataType.StatisticExtraCoinScale:
                NotifyPropertyChanged(nameof(ViewCoinScale));
                break;
            case ModifyDataType.DropCoinNumber:
                NotifyPropertyChanged(nameof(DropCoinNumber));
                break;
            case ModifyDataType.Hp or ModifyDataType.AttackPoint when inGamePlay:
                RunnerStatChanged?.Invoke(type, value);
                break;
        }
    }

    /// <summary>Only for the two scales that results add to.</summary>
    public void AddFloatParameter(float value, ModifyDataType type)
    {
        if (type == ModifyDataType.StatisticExtraCoinScale) StatisticExtraCoinScale += value;
        else if (type == ModifyDataType.StatisticExtraScoreScale) StatisticExtraScoreScale += value;
    }

    /// <summary>Gives the stat and whether it is there at all.</summary>
    public bool CheckHasAbility(ModifyDataType type, out float value)
    {
        value = GetFloatParameter(type);
        return !MathUtility.Approximately(value, 0, 0.001f);
    }

    /// <summary>Takes over all stats of another sheet.</summary>
    public void CopyClone(GameDataSourceModel target)
    {
        for (var type = ModifyDataType.None + 1; IsStat(type); type++) SetFloatParameter(target.GetFloatParameter(type), type);
    }

    /// <summary>A sheet with the same stats and listeners of its own.</summary>
    public GameDataSourceModel Clone()
    {
        var clone = new GameDataSourceModel { inGamePlay = inGamePlay };
        stats.CopyTo(clone.stats, 0);
        return clone;
    }

    public void SetDefaultScale()
    {
        SetFloatParameter(1, ModifyDataType.EffectDurationScale);
        ScoreScale = CoinScale = DistanceScoreScale = ExpScale = 1;
    }

    private static bool IsStat(ModifyDataType type) => type > ModifyDataType.None && (int)type < Count;

    private bool Store(float value, ModifyDataType type)
    {
        if (!IsStat(type) || stats[(int)type] == value) return false;
        stats[(int)type] = value;
        return true;
    }
}
