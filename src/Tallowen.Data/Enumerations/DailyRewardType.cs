namespace Tallowen.Data.Enumerations;

/// <summary>The two tracks of sign-in rewards.</summary>
public enum DailyRewardType
{
    DailyReward_A,
    DailyReward_B,
}
