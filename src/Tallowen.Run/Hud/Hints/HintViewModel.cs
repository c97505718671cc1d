/*
 * Holds the flags of the steering hints and lowers them after a while. They share one timer and
 * one enableDelayDisable: raising a timed hint starts the countdown, TickHintTimer has to be
 * called regularly to run it, and ResetState lowers all flags and tells OnHintOver. EnableHuntHint
 * stops the countdown instead of starting it.
 */
namespace Tallowen.Run.Hud.Hints;

/// <summary>Tells the player how to steer when the runner moves differently; the hints go by themselves.</summary>
/// <param name="duration">Seconds that they stay, also while the game stands still.</param>
public sealed class HintViewModel(float duration) : Core.Binding.BindableObject
{
    private Timer timer = new(duration, ignoreScale: true);
    private bool enableDelayDisable;
    private bool enableCarHint;
    private bool enableGaintHint;
    private bool enableFlyHint;
    private bool enableHuntHint;
    private bool enableTapHint;
    private bool enableSkillHint;
    private bool enableBossBattleHint;

    /// <summary>All hints were taken away.</summary>
    public event Action? OnHintOver;

    public AnimatorTrigger AnimationEvent { get; } = new();

    public AnimatorTrigger SkillAnimationEvent { get; } = new();

    public bool EnableCarHint
    {
        get => enableCarHint;
        set => ShowForAWhile(ref enableCarHint, value, nameof(EnableCarHint));
    }

    public bool EnableGaintHint
    {
        get => enableGaintHint;
        set => ShowForAWhile(ref enableGaintHint, value, nameof(EnableGaintHint));
    }

    public bool EnableFlyHint
    {
        get => enableFlyHint;
        set => ShowForAWhile(ref enableFlyHint, value, nameof(EnableFlyHint));
    }

    public bool EnableTapHint
    {
        get => enableTapHint;
        set => ShowForAWhile(ref enableTapHint, value, nameof(EnableTapHint));
    }

    /// <summary>Stays until it is taken away.</summary>
    public bool EnableHuntHint
    {
        get => enableHuntHint;
        set
        {
            if (SetProperty(ref enableHuntHint, value, nameof(EnableHuntHint))) enableDelayDisable = false;
        }
    }

    /// <summary>The hero's skill is announced.</summary>
    public bool EnableSkillHint
    {
        get => enableSkillHint;
        set
        {
            // The timer goes on from where it stands; the setters that use ShowForAWhile start it
            // anew.
            if (SetProperty(ref enableSkillHint, value, nameof(EnableSkillHint))) enableDelayDisable = value;
        }
    }

    public bool EnableBossBattleHint
    {
        get => enableBossBattleHint;
        set
        {
            if (SetProperty(ref enableBossBattleHint, value, nameof(EnableBossBattleHint))) enableDelayDisable = value;
        }
    }

    public void TickHintTimer()
    {
        // Without a countdown the timer isn't moved, so a hint can stay for any length of time.
        if (!enableDelayDisable) return;
        timer.Update();
        if (timer.IsEnd) ResetState();
    }

    public void ResetState()
    {
        // A setter reports only a change, so clearing flags that are already down is silent.
        EnableCarHint = EnableGaintHint = EnableFlyHint = EnableHuntHint = EnableTapHint = EnableSkillHint = EnableBossBattleHint = false;
        enableDelayDisable = false;
        timer.Reset();
        // Comes last, so a listener can raise a new hint without its countdown being cleared here.
        // It is told even if no hint was up.
        OnHintOver?.Invoke();
    }

    private void ShowForAWhile(ref bool hint, bool value, string name)
    {
        // Setting a flag to the value it has does nothing, so a repeated true doesn't prolong the
        // hint.
        if (!SetProperty(ref hint, value, name)) return;
        enableDelayDisable = value;
        timer.Reset();
    }
}
