/*
 * Declares the badge wiring that RedPointManager loads when it begins: itemArray ties each kind of
 * thing to its first badge, and observerArray ties each badge to those it leads up to.
 */
using static Tallowen.Menus.RedPoints.ObserverType;

namespace Tallowen.Menus.RedPoints;

/// <summary>Which things light which badges of the menus.</summary>
public sealed class MenuRedPoints : IMenuPart
{
    /// <summary>Models report to it as soon as they begin.</summary>
    public int Order => -10;

    public IEnumerable<SceneObject> Build() => [new("RedPoints") { Components = [Make()] }];

    /// <summary>
    /// One StoryLevelTreasureA item counts at its own badge, then at StoryLevelTabA, then at
    /// StoryLevelIcon. A badge named as a target needs its own entry in observerArray, or counting
    /// stops there without a word. Keys must be unique, as they are added to dictionaries, and the
    /// links must not form a circle, because they are followed recursively.
    /// </summary>
    public static RedPointManager Make() => new()
    {
        itemArray =
        [
            new(BaseNodeType.DailyMissionItem, MissionIcon), new(BaseNodeType.ActivityScoreItem, MissionIcon),
            new(BaseNodeType.AchievementMissionItem, AchievementIcon), new(BaseNodeType.AchievementScoreItem, AchievementIcon),
            new(BaseNodeType.DailyRewardItem, DailyRewardIcon), new(BaseNodeType.VIPDailyReward, VIPIcon), new(BaseNodeType.TimeGachaboxItem, TimeGachaboxIcon),
            new(BaseNodeType.StoryLevelTreasureA, StoryLevelTreasureA), new(BaseNodeType.StoryLevelTreasureB, StoryLevelTreasureB),
            new(BaseNodeType.StoryLevelTreasureC, StoryLevelTreasureC), new(BaseNodeType.EvolutionItem, EvolutionIcon), new(BaseNodeType.MailItem, MailIcon),
        ],
        observerArray =
        [
            new(MissionIcon), new(AchievementIcon), new(DailyRewardIcon), new(VIPIcon), new(TimeGachaboxIcon), new(MailIcon),
            new(StoryLevelTreasureA, StoryLevelTabA), new(StoryLevelTreasureB, StoryLevelTabB), new(StoryLevelTreasureC, StoryLevelTabC),
            new(StoryLevelTabA, StoryLevelIcon), new(StoryLevelTabB, StoryLevelIcon), new(StoryLevelTabC, StoryLevelIcon), new(StoryLevelIcon),
            new(EvolutionIcon, WeaponIcon), new(WeaponIcon), new(PetIcon),
        ],
    };
}
