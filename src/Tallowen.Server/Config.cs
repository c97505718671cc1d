namespace Tallowen.Server;

/// <summary>The numbers of the game's rules that stand in no table.</summary>
public static class Config
{
    public const int MaxItemCount = 9999;

    /// <summary>The most gold or diamonds that one entry of a gift or mail may bring.</summary>
    public const int MaxGiftMoney = 1_000_000;

    /// <summary>The most entries of a gift or mail.</summary>
    public const int MaxGiftCount = 100;

    public const int MaxDailyHeartContainerBuyCount = 10;
    public const int MaxHeartCapacity = 99;

    /// <summary>Up to this story level getting up again is free.</summary>
    public const int FreeReviveLevel = 3;

    public const int StoryLevelReviveMaxCount = 30000;
    public const int SequenceGachaBoxCount = 10;
    public const int UnlockCrushStoryLevel = 8;

    /// <summary>For players and friends without a portrait.</summary>
    public const string defaultIcon = "Icon_juese_touxiang_1";

    /// <summary>The last rank that the ladder shows, from 0.</summary>
    public const int LadderGroupRankEnd = 49;

    public const int MaxMailCapacity = 30;
    public const int DefaultHeartBuyCount = 3;
    public const int MaxDailyRewardDays = 7;
    public const int MaxEndlessGachabox = 4;
    public const int MaxOpenGachaboxAmount = 1;

    /// <summary>Hearts that an endless run costs.</summary>
    public const int EndlessUseHesrt = 30;

    public const float BackButtonAdsP = 0.5f;
    public const int MaxClearLevelFailedCount = 5;

    /// <summary>Time until one heart is back.</summary>
    public static readonly TimeSpan HeartRefillTime = TimeSpan.FromMinutes(6);
}
