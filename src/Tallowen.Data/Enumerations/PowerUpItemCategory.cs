namespace Tallowen.Data.Enumerations;

/// <summary>What a power-up is good for.</summary>
public enum PowerUpItemCategory
{
    BoostItem,
    AddHPItem,
    CoinScaleItem,
    ScoreScaleItem,
}
