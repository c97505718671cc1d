/*
 * Holds the player's progress mostly inside one private message and exposes it through properties.
 * A setter hands the old value, the new value and an index to Mark, and stores the new value only
 * if Mark returns true. The Get methods look up single entries in those dictionaries, Reset starts
 * progress over, and GetMessageBuffer serializes the message. Three dictionaries for feature
 * unlocks and popups live beside the message, so they take no part in marking or serializing.
 */
using Tallowen.Data.Messages;

namespace Tallowen.Data.Documents;

/// <summary>The saved progress of the player: levels, missions, treasure boxes, advertisements and offers.</summary>
public sealed class State : MarkableObject
{
    /// <summary>
    /// Backing store of the marked properties below; it stays the same instance for the life of
    /// this object, and GetMessageBuffer writes nothing else.
    /// </summary>
    private readonly StateMessageEx message = new();

    /// <summary>
    /// An auto-property with its own storage: replacing it does not call Mark, and its content does
    /// not reach the buffer from GetMessageBuffer. The same holds for the two popup dictionaries
    /// that follow.
    /// </summary>
    public Dictionary<int, MissionMessage> FeatureUnlockMissions { get; set; } = [];

    public Dictionary<PopupCondition, PopupConditionState> PopupStates { get; set; } = [];

    public Dictionary<PackageCategoryFlag, PopupItemState> PopupItemStates { get; set; } = [];

    public Dictionary<int, LevelChapterState> LevelChapterStates
    {
        get => message.LevelChapterStates;
        // Index 0 tells Mark which property changes. The indexes 0 to 15 are each used once in
        // this class, so a further marked property needs one of its own. Adding or removing
        // entries in the dictionary does not run this setter.
        set { if (Mark(message.LevelChapterStates, value, 0)) message.LevelChapterStates = value; }
    }

    public Dictionary<int, LevelState> LevelStates { get => message.LevelStates; set { if (Mark(message.LevelStates, value, 1)) message.LevelStates = value; } }

    public Dictionary<int, MissionMessage> DailyMissions
    {
        get => message.DailyMissions;
        set { if (Mark(message.DailyMissions, value, 2)) message.DailyMissions = value; }
    }

    public Dictionary<int, LevelMissionMessage> AchievementMissions
    {
        get => message.AchievementMissions;
        set { if (Mark(message.AchievementMissions, value, 3)) message.AchievementMissions = value; }
    }

    public Dictionary<int, MissionMessage> VipMissions
    {
        get => message.VipMissions;
        set { if (Mark(message.VipMissions, value, 4)) message.VipMissions = value; }
    }

    public Dictionary<int, MissionMessage> StarMissions
    {
        get => message.StarMissions;
        set { if (Mark(message.StarMissions, value, 5)) message.StarMissions = value; }
    }

    public Dictionary<int, MissionMessage> AchievementActivityMissions
    {
        get => message.AchievementActivityMissions;
        set { if (Mark(message.AchievementActivityMissions, value, 6)) message.AchievementActivityMissions = value; }
    }

    public Dictionary<int, MissionMessage> ActivityMissions
    {
        get => message.ActivityMissions;
        set { if (Mark(message.ActivityMissions, value, 7)) message.ActivityMissions = value; }
    }

    public Dictionary<int, GachaboxSlotState> GachaboxSlotStates
    {
        get => message.GachaboxSlotStates;
        set { if (Mark(message.GachaboxSlotStates, value, 8)) message.GachaboxSlotStates = value; }
    }

    public Dictionary<int, MissionMessage> TutorialMissions
    {
        get => message.TutorialMissions;
        set { if (Mark(message.TutorialMissions, value, 9)) message.TutorialMissions = value; }
    }

    public Dictionary<string, AdvertisementItemState> AdItemStates
    {
        get => message.AdItemStates;
        set { if (Mark(message.AdItemStates, value, 10)) message.AdItemStates = value; }
    }

    public int UnlockedLevelChapters
    {
        get => message.UnlockedLevelChapters;
        set { if (Mark(message.UnlockedLevelChapters, value, 11)) message.UnlockedLevelChapters = value; }
    }

    public int UnlockedLevels { get => message.UnlockedLevels; set { if (Mark(message.UnlockedLevels, value, 12)) message.UnlockedLevels = value; } }
    public bool EnableQuickPay { get => message.EnableQuickPay; set { if (Mark(message.EnableQuickPay, value, 13)) message.EnableQuickPay = value; } }

    public int EndlessLevelGachaboxCount
    {
        get => message.EndlessLevelGachaboxCount;
        set { if (Mark(message.EndlessLevelGachaboxCount, value, 14)) message.EndlessLevelGachaboxCount = value; }
    }

    public int LevelStarAmount { get => message.LevelStarAmount; set { if (Mark(message.LevelStarAmount, value, 15)) message.LevelStarAmount = value; } }

    /// <summary>
    /// An unknown ID gives null instead of an exception, here and in the lookups below. A found
    /// entry is the stored object itself, so changing it changes the saved state.
    /// </summary>
    public LevelState? GetLevelState(int levelID) => LevelStates.GetValueOrDefault(levelID);

    public LevelChapterState? GetLevelChapterState(int chapterID) => LevelChapterStates.GetValueOrDefault(chapterID);

    public MissionMessage? GetDailyMission(int missionID) => DailyMissions.GetValueOrDefault(missionID);

    public LevelMissionMessage? GetAchievementMission(int missionID) => AchievementMissions.GetValueOrDefault(missionID);

    public MissionMessage? GetVipMission(int missionID) => VipMissions.GetValueOrDefault(missionID);

    public MissionMessage? GetStarMission(int missionID) => StarMissions.GetValueOrDefault(missionID);

    public MissionMessage? GetActivityMission(int missionID) => ActivityMissions.GetValueOrDefault(missionID);

    public MissionMessage? GetAchievementActivityMission(int missionID) => AchievementActivityMissions.GetValueOrDefault(missionID);

    /// <summary>Back to the first level, without missions; treasure boxes, tutorials and advertisements stay.</summary>
    public void Reset()
    {
        // Both counters go through their setters, so Mark is told of the change. They restart at
        // 1, not at 0.
        UnlockedLevelChapters = 1;
        UnlockedLevels = 1;
        // Clear empties the existing dictionaries instead of assigning new ones, so code that
        // holds a reference to one sees it empty as well. A dictionary property that had been set
        // to null would throw here.
        FeatureUnlockMissions.Clear();
        LevelStates.Clear();
        LevelChapterStates.Clear();
        DailyMissions.Clear();
        AchievementMissions.Clear();
        VipMissions.Clear();
        StarMissions.Clear();
        AchievementActivityMissions.Clear();
        ActivityMissions.Clear();
        PopupStates.Clear();
        PopupItemStates.Clear();
    }

    /// <summary>What has changed since the last push to the screens.</summary>
    public BitBuffer GetMessageBuffer()
    {
        // Each call fills a buffer of its own, so the caller can read it or append to it without
        // touching the result of another call.
        var buffer = new BitBuffer();
        message.Serialize(buffer);
        return buffer;
    }
}
