/*
 * Numbers success as 0 and the refusals 1 to 16 by position; inserting a name midway shifts later
 * numbers, which BoxedValues writes as they are.
 */
namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of starting, ending, sweeping or unlocking story levels.</summary>
public enum LevelResult
{
    Success,
    InvalidLevelID,
    InvalidCount,
    LockedLevelChapter,
    LockedLevel,
    NotEnoughChallengeCount,
    NotEnoughHeart,
    NotEnoughStarNumber,
    NotEnoughLevelTicket,
    NotStarted,
    ChallengeCountReachMax,
    ResetChallengeCountReachUpperLimit,
    ALreadyUnlockChapter,
    InvalidChapterID,
    NotEnoughGold,
    NotEnoughRuble,
    NotUsePayForUnlock,
}
