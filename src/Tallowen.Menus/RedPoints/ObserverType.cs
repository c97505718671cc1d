/*
 * Names the badges that RedPointManager counts at; its Light method has a case for every member
 * except None, which therefore lights nothing.
 */
namespace Tallowen.Menus.RedPoints;

/// <summary>The places in the menus that carry a badge.</summary>
public enum ObserverType
{
    None,
    MissionIcon,
    AchievementIcon,
    VIPIcon,
    DailyRewardIcon,
    PetIcon,
    StoryLevelTreasureA,
    StoryLevelTreasureB,
    StoryLevelTreasureC,
    StoryLevelTabA,
    StoryLevelTabB,
    StoryLevelTabC,
    StoryLevelIcon,
    TimeGachaboxIcon,
    EndlessIcon,
    EndlessRankIcon,
    EvolutionIcon,
    RuneIcon,
    RoleIcon,
    WeaponIcon,
    MailIcon,
}
