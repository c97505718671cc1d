/*
 * Carries the same five numbered values and eleven keyed collections as StateMessage, but in plain
 * dictionaries that can be replaced as a whole. Set receives the values under 0 to 4, and Visit
 * passes the dictionaries on in the same order as its counterpart there.
 */
namespace Tallowen.Data.Messages;

/// <summary>The player's progress as the rules keep it.</summary>
public sealed class StateMessageEx : CompositeMessage<StateMessageEx>
{
    public int UnlockedLevelChapters { get; set => Set(ref field, value, 0); }
    public int UnlockedLevels { get; set => Set(ref field, value, 1); }
    public bool EnableQuickPay { get; set => Set(ref field, value, 2); }
    public int EndlessLevelGachaboxCount { get; set => Set(ref field, value, 3); }
    public int LevelStarAmount { get; set => Set(ref field, value, 4); }

    /// <summary>
    /// The setter takes over the given dictionary itself, not a copy, and doesn't go through Set;
    /// whoever assigns one shares its later changes with this message.
    /// </summary>
    public Dictionary<int, LevelChapterState> LevelChapterStates { get; set; } = [];
    public Dictionary<int, LevelState> LevelStates { get; set; } = [];
    public Dictionary<int, MissionMessage> DailyMissions { get; set; } = [];
    public Dictionary<int, LevelMissionMessage> AchievementMissions { get; set; } = [];
    public Dictionary<int, MissionMessage> VipMissions { get; set; } = [];
    public Dictionary<int, MissionMessage> StarMissions { get; set; } = [];
    public Dictionary<int, MissionMessage> ActivityMissions { get; set; } = [];
    public Dictionary<int, MissionMessage> AchievementActivityMissions { get; set; } = [];
    public Dictionary<int, GachaboxSlotState> GachaboxSlotStates { get; set; } = [];
    public Dictionary<int, MissionMessage> TutorialMissions { get; set; } = [];
    public Dictionary<string, AdvertisementItemState> AdItemStates { get; set; } = [];

    /// <summary>
    /// Looks up each property when called, so a dictionary assigned after construction is the one
    /// handed over. Keep the order in step with StateMessage when adding one.
    /// </summary>
    protected override void Visit(MessageParts parts)
    {
        parts.Dictionary(LevelChapterStates);
        parts.Dictionary(LevelStates);
        parts.Dictionary(DailyMissions);
        parts.Dictionary(AchievementMissions);
        parts.Dictionary(VipMissions);
        parts.Dictionary(StarMissions);
        parts.Dictionary(ActivityMissions);
        parts.Dictionary(AchievementActivityMissions);
        parts.Dictionary(GachaboxSlotStates);
        parts.Dictionary(TutorialMissions);
        parts.Dictionary(AdItemStates);
    }
}
