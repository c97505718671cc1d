namespace Tallowen.Menus.Results;

/// <summary>What the owner of the teahouse says after a lost run, and where it leads.</summary>
/// <param name="Text">One sentence.</param>
/// <param name="Icon">Of what helps.</param>
/// <param name="Caption">Of the button.</param>
/// <param name="Panel">The screen that it opens.</param>
public sealed record LostAdvice(string Text, string Icon, string Caption, string Panel)
{
    /// <param name="cause">What ended the run.</param>
    /// <param name="task">What the episode asks for.</param>
    /// <param name="isStrong">His weapon is as strong as the episode advises.</param>
    public static LostAdvice For(RunEndCause cause, KPIType task, bool isStrong)
    {
        var isFight = cause is RunEndCause.Extra or RunEndCause.Boss
            || (cause == RunEndCause.Goal && task is KPIType.TimeTicks or KPIType.KillEnemy or KPIType.PerfectKillEnemy or KPIType.BrokenCrate);
        if (isFight && !isStrong) return Weapon("这兵器太秀气，人家当扇风。");
        return cause switch
        {
            RunEndCause.Obstacle => Hearts("先往旁边跳，再想为什么。"),
            RunEndCause.Pit => Hearts("坑不长记性，你得长：早点跳。"),
            RunEndCause.Extra => Hearts("他一抬手你就滑，他比你还慌。"),
            RunEndCause.Boss => Hearts("地上一红就挪窝，躲完站回他跟前。"),
            _ => task switch
            {
                KPIType.TimeTicks => Weapon("打是打赢了，就是茶都凉了。"),
                KPIType.KillEnemy => Skill("别光顾着赶路，见一个请一个。"),
                KPIType.PerfectKillEnemy => Skill("等他抬手再滑过去，这叫踩点。"),
                KPIType.BrokenCrate => Skill("箱子又不咬人，顺脚就踢。"),
                KPIType.JumpOverObstacle => Hearts("别绕着走，障碍就是给你跳的。"),
                KPIType.CollectRunes => Hearts("漏字爱躲偏道，绕两步就捡回来了。"),
                _ => new("赏钱排着队等你，一枚也别落下。", "icon_seal_gold", "去盖个印章", ScreenStates.ImprintPanel),
            },
        };
    }

    /// <summary>Shows his own: another one would be taken for what he should buy.</summary>
    private static LostAdvice Weapon(string text) =>
        new(text, BagManager.Instance.CurrentWeaponItem?.IconName ?? "", "去磨磨兵器", ScreenStates.WeaponPanel);

    private static LostAdvice Skill(string text) => new(text, "Icon_skill_Tornado", "去后台练绝活", ScreenStates.RolePanel);

    private static LostAdvice Hearts(string text) => new(text, "Icon_heart", "去后台添颗心", ScreenStates.RolePanel);
}
