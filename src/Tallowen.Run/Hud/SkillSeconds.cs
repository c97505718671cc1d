namespace Tallowen.Run.Hud;

/// <summary>Writes into the label beside it how many seconds the hero's skill still waits.</summary>
public sealed class SkillSeconds : Component
{
    private TextGraphic? label;
    private int shown = -1;

    protected override void OnCreate() => label = Owner.Get<TextGraphic>();

    protected override void OnUpdate(in FrameTime time)
    {
        if (SkillManager.Instance?.CharacterSkill is not { } skill) return;
        var left = (int)MathF.Ceiling(MathF.Max(0, skill.CoolDownTime - skill.CurrentTimer));
        if (left == shown) return;
        shown = left;
        label?.Write($"{left}");
    }
}
