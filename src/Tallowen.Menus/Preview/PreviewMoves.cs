/*
 * Supplies the animator controller shared by the male and female preview figures, with the state
 * and trigger names that SkillPreviewController plays and sets on them.
 */
namespace Tallowen.Menus.Preview;

/// <summary>What a hero does on the trial stage.</summary>
public static class PreviewMoves
{
    public const string Idle = "Idle";
    public const string Attack = "ATK";
    public const string DoubleAttack = "ATK_S";
    public const string Skill = "Skill";
    public const string StartSkill = "StartSkill";
    public const string ExitSkill = "ExitSkill";

    private const string Hold = "Hold";

    /// <summary>
    /// Both attacks re-enter themselves at their end, so they go on until ExitSkill. A skill runs
    /// into Hold instead and waits there for that trigger.
    /// </summary>
    public static readonly AnimatorController Controller = new(new AnimatorLayer(
            "Body", new(Idle, Moves.Idle) { Tag = StageAnimator.Idle }, new(Attack, Moves.Attack),
            new(DoubleAttack, Moves.DoubleAttack), new(Skill, Moves.Skill), new(Hold, RunnerMoves.Cast))
        .On(StartSkill, Skill, from: Idle, fade: 0.1f).On(ExitSkill, Idle, fade: 0.2f)
        .AtEnd(Attack, Attack).AtEnd(DoubleAttack, DoubleAttack).AtEnd(Skill, Hold, 0.15f));
}
