/*
 * Holds the badge states that the menus can bind to, and the switch that sets them. The counting
 * half of the class adds to or takes from a badge's count and then calls Light with whether that
 * count is above zero. Each setter goes through SetProperty, so a badge is changed by assigning
 * the property, not by touching its field.
 */
namespace Tallowen.Menus.RedPoints;

/// <content>The badges themselves: on while there is something to do behind the button.</content>
public sealed partial class RedPointManager
{
    public bool MissionIcon { get; set => SetProperty(ref field, value); }

    public bool AchievementIcon { get; set => SetProperty(ref field, value); }

    /// <summary>
    /// Set by ObserverType.VIPIcon; the spelling differs, so a binding made from the enum member's
    /// name would not find it.
    /// </summary>
    public bool VipIcon { get; set => SetProperty(ref field, value); }

    /// <summary>
    /// Set by ObserverType.DailyRewardIcon, not by MissionIcon, which has a property of its own.
    /// </summary>
    public bool DailyMissionIcon { get; set => SetProperty(ref field, value); }

    public bool PetIcon { get; set => SetProperty(ref field, value); }

    public bool PetNormalBtn { get; set => SetProperty(ref field, value); }

    public bool PetAdvanceBtn { get; set => SetProperty(ref field, value); }

    public bool EvolutionIcon { get; set => SetProperty(ref field, value); }

    public bool RoleIcon { get; set => SetProperty(ref field, value); }

    public bool RuneIcon { get; set => SetProperty(ref field, value); }

    /// <summary>
    /// In the menu wiring this also lights through EvolutionIcon, whose count is passed on to it.
    /// </summary>
    public bool WeaponIcon { get; set => SetProperty(ref field, value); }

    public bool StoryLevelTreasureA { get; set => SetProperty(ref field, value); }

    public bool StoryLevelTreasureB { get; set => SetProperty(ref field, value); }

    public bool StoryLevelTreasureC { get; set => SetProperty(ref field, value); }

    public bool StoryLevelTabA { get; set => SetProperty(ref field, value); }

    public bool StoryLevelTabB { get; set => SetProperty(ref field, value); }

    public bool StoryLevelTabC { get; set => SetProperty(ref field, value); }

    /// <summary>
    /// Gathers the three story tabs. With one treasure open under tab A and one under tab B its
    /// count is 2; claiming the first leaves 1, so it stays lit while tab A goes dark.
    /// </summary>
    public bool StoryLevelIcon { get; set => SetProperty(ref field, value); }

    public bool TimeGachaboxIcon { get; set => SetProperty(ref field, value); }

    public bool EndlessIcon { get; set => SetProperty(ref field, value); }

    public bool EndlessRankIcon { get; set => SetProperty(ref field, value); }

    public bool MailIcon { get; set => SetProperty(ref field, value); }

    /// <summary>
    /// Called after every count change, not just when a count leaves or reaches zero, so going from
    /// 1 to 2 assigns true again. A new ObserverType member needs a case here as well: without one
    /// its count still runs, but no property follows it.
    /// </summary>
    private void Light(ObserverType observer, bool isLit)
    {
        switch (observer)
        {
            case ObserverType.MissionIcon: MissionIcon = isLit; break;
            case ObserverType.AchievementIcon: AchievementIcon = isLit; break;
            case ObserverType.VIPIcon: VipIcon = isLit; break;
            case ObserverType.DailyRewardIcon: DailyMissionIcon = isLit; break;
            case ObserverType.PetIcon: PetIcon = isLit; break;
            case ObserverType.StoryLevelTreasureA: StoryLevelTreasureA = isLit; break;
            case ObserverType.StoryLevelTreasureB: StoryLevelTreasureB = isLit; break;
            case ObserverType.StoryLevelTreasureC: StoryLevelTreasureC = isLit; break;
            case ObserverType.StoryLevelTabA: StoryLevelTabA = isLit; break;
            case ObserverType.StoryLevelTabB: StoryLevelTabB = isLit; break;
            case ObserverType.StoryLevelTabC: StoryLevelTabC = isLit; break;
            case ObserverType.StoryLevelIcon: StoryLevelIcon = isLit; break;
            case ObserverType.TimeGachaboxIcon: TimeGachaboxIcon = isLit; break;
            case ObserverType.EndlessIcon: EndlessIcon = isLit; break;
            case ObserverType.EndlessRankIcon: EndlessRankIcon = isLit; break;
            case ObserverType.EvolutionIcon: EvolutionIcon = isLit; break;
            case ObserverType.RuneIcon: RuneIcon = isLit; break;
            case ObserverType.RoleIcon: RoleIcon = isLit; break;
            case ObserverType.WeaponIcon: WeaponIcon = isLit; break;
            case ObserverType.MailIcon: MailIcon = isLit; break;
        }
    }
}
