namespace Tallowen.Data.Enumerations;

/// <summary>What a rewarded clip is watched for.</summary>
public enum AdCategory
{
    None,
    FreeHeart,
    FreeGold,
    FreeRevive,
    FreeAdvancedGachabox,
    ClearLevelFailed,
    CutdownEndlessBoxCountdown,
    NewPlayer,
    BackGame,
}
