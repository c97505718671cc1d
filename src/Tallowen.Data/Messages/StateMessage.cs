/*
 * Pairs five numbered values with eleven observable dictionaries of progress. The values go
 * through Set under 0 to 4; the dictionaries carry no number and reach MessageParts through Visit.
 * Numbers, dictionary keys and the order in Visit match StateMessageEx, so a member added to one
 * class alone ends that match.
 */
using Tallowen.Core.Binding;

namespace Tallowen.Data.Messages;

/// <summary>The player's progress as the screens observe it.</summary>
public sealed class StateMessage : CompositeMessage<StateMessage>
{
    public int UnlockedLevelChapters { get; set => Set(ref field, value, 0); }
    public int UnlockedLevels { get; set => Set(ref field, value, 1); }
    public bool EnableQuickPay { get; set => Set(ref field, value, 2); }
    public int EndlessLevelGachaboxCount { get; set => Set(ref field, value, 3); }
    public int LevelStarAmount { get; set => Set(ref field, value, 4); }

    /// <summary>
    /// Without a setter the dictionary stays the same object as long as the message lives, so an
    /// observer that holds it isn't left with an outdated one; new contents have to be put into it.
    /// </summary>
    public ObservableDictionary<int, LevelChapterState> LevelChapterStates { get; } = [];
    public ObservableDictionary<int, LevelState> LevelStates { get; } = [];
    public ObservableDictionary<int, MissionMessage> DailyMissions { get; } = [];
    public ObservableDictionary<int, LevelMissionMessage> AchievementMissions { get; } = [];
    public ObservableDictionary<int, MissionMessage> VipMissions { get; } = [];
    public ObservableDictionary<int, MissionMessage> StarMissions { get; } = [];
    public ObservableDictionary<int, MissionMessage> ActivityMissions { get; } = [];
    public ObservableDictionary<int, MissionMessage> AchievementActivityMissions { get; } = [];
    public ObservableDictionary<int, GachaboxSlotState> GachaboxSlotStates { get; } = [];
    public ObservableDictionary<int, MissionMessage> TutorialMissions { get; } = [];
    public ObservableDictionary<string, AdvertisementItemState> AdItemStates { get; } = [];

    /// <summary>
    /// Follows the order of the declarations; a dictionary that is declared but not named here
    /// isn't handed to parts.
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
