namespace Tallowen.Run.Powers;

/// <summary>The timed effects of a run; their names are the effects' own.</summary>
public enum EffectType
{
    MagnetEffect,
    DangerConvertEffect,
    CoinUpgradeEffect,
    PlayerStateEffect,
    ScoreScaleModifyEffect,
    BoostPlayerStateEffect,
    PerfectPlayerStateEffect,
    InvinciblePlayerStateEffect,
    ShieldEffect,
    HPModifyEffect,
    CoinScaleModifyEffect,
    DecreaseMinionDifficultyEffect,
    FuryAttackEffect,
    GaintPlayerStateEffect,
    DrivingPlayerStateEffect,
    FlyingPlayerStateEffect,
    SpringPlayerStateEffect,
    AttackPointModifyEffect,

    /// <summary>One of those before it.</summary>
    Random,
    DeadBoostPlayerStateEffect,
    DoubleScoreEffect,
    DoubleCoinEffect,
}
