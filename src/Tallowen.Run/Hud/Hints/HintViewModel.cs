using Tallowen.Engine.Binding;

namespace Tallowen.Run.Hud.Hints;

/// <summary>Tells the player how to steer when the runner moves differently; the hints go by themselves.</summary>
/// <param name="duration">Seconds that they stay, also while the game stands still.</param>
public sealed class HintViewModel(float duration) : Core.Binding.BindableObject
{
    private Timer timer = new(duration, ignoreScale: true);
    private bool isHiding;
    private bool enableCarHint;
    private bool enableGaintHint;
    private bool enableFlyHint;
    private bool enableHuntHint;
    private bool enableSkillHint;

    public AnimatorTrigger AnimationEvent { get; } = new();

    public bool EnableCarHint
    {
        get => enableCarHint;
        set => Show(ref enableCarHint, value, nameof(EnableCarHint));
    }

    public bool EnableGaintHint
    {
        get => enableGaintHint;
        set => Show(ref enableGaintHint, value, nameof(EnableGaintHint));
    }

    public bool EnableFlyHint
    {
        get => enableFlyHint;
        set => Show(ref enableFlyHint, value, nameof(EnableFlyHint));
    }

    public bool EnableHuntHint
    {
        get => enableHuntHint;
        set => Show(ref enableHuntHint, value, nameof(EnableHuntHint));
    }

    /// <summary>The hero's skill is announced.</summary>
    public bool EnableSkillHint
    {
        get => enableSkillHint;
        set => Show(ref enableSkillHint, value, nameof(EnableSkillHint));
    }

    public AnimatorTrigger SkillAnimationEvent { get; } = new();

    public void Update()
    {
        if (!isHiding) return;
        timer.Update();
        if (timer.IsEnd) EnableCarHint = EnableGaintHint = EnableFlyHint = EnableHuntHint = EnableSkillHint = isHiding = false;
    }

    private void Show(ref bool hint, bool value, string name)
    {
        SetProperty(ref hint, value, name);
        if (!value) return;
        timer.Reset();
        isHiding = true;
    }
}
