using Tallowen.Core.Binding;
using Tallowen.Data.Enumerations;
using Tallowen.Game.Player;
using Tallowen.Game.Run;

namespace Tallowen.Game.Client;

/// <summary>The figures that heroes, weapons, pets and power-ups change, each under its key.</summary>
public sealed class GameDataSourceModel : BindableObject
{
    /// <summary>A run's copy: hearts and attack reach the running hero at once.</summary>
    public bool inGamePlay;

    private readonly float[] stats = new float[(int)ModifyDataType.SlopeScore + 1];

    public GameDataSourceModel()
    {
        foreach (var scale in new[]
        {
            ModifyDataType.EffectDurationScale, ModifyDataType.EffectValueScale, ModifyDataType.ScoreScale, ModifyDataType.CoinScale, ModifyDataType.DistanceScoreScale,
            ModifyDataType.ExpScale,
        }) stats[(int)scale] = 1;
    }

    public float AttackPoint
    {
        get => GetFloatParameter(ModifyDataType.AttackPoint);
        set => SetFloatParameter(value, ModifyDataType.AttackPoint);
    }

    internal float ScoreFactor => GetFloatParameter(ModifyDataType.ScoreScale) + GetFloatParameter(ModifyDataType.StatisticExtraScoreScale);

    internal float GoldFactor => GetFloatParameter(ModifyDataType.CoinScale) + GetFloatParameter(ModifyDataType.StatisticExtraCoinScale);

    /// <summary>Whether a chance, from 0 to 1, comes true.</summary>
    public static bool TestPropbilty(float probability) => Rng.Run.Between(0, 1) < probability;

    /// <summary>Now and then doubles a hit of the runner.</summary>
    public static bool CheckCriticalDamage(ref float damagePoint, bool ignoreUI)
    {
        if (GameData.Instance is not { } run || !TestPropbilty(run.DataSource.GetFloatParameter(ModifyDataType.CriticalDamagePropobility))) return false;
        damagePoint *= 2;
        if (!ignoreUI) IScorePopups.Instance?.EnableCriticalItem();
        return true;
    }

    public float GetFloatParameter(ModifyDataType type) => IsStat(type) ? stats[(int)type] : 0;

    public void SetFloatParameter(float value, ModifyDataType type)
    {
        if (!IsStat(type) || stats[(int)type] == value) return;
        stats[(int)type] = value;
        if (!inGamePlay || PlayerController.Instance is not { } player) return;
        if (type == ModifyDataType.Hp) player.attributeConfig.Reset();
        else if (type == ModifyDataType.AttackPoint) player.attributeConfig.AttackPoint = value;
    }

    /// <summary>Gives the stat and whether it is there at all.</summary>
    public bool CheckHasAbility(ModifyDataType type, out float value)
    {
        value = GetFloatParameter(type);
        return !MathUtility.Approximately(value, 0, 0.001f);
    }

    private bool IsStat(ModifyDataType type) => type > ModifyDataType.None && (int)type < stats.Length;
}
