/*
 * Turns the seconds left of an effect into values that a view can bind to. A change of
 * CurrentTimer sets the end flag, the whole-second count and the ratio, and a changed count then
 * sets the colour and fires the hint. EffectDuration has to be set first, because the timer is
 * measured against it and a later change of duration recomputes none of these.
 */
namespace Tallowen.Run.Powers;

/// <summary>What the screen shows of a running effect: its icon and the seconds that are left.</summary>
public sealed class ItemEffectModel : BindableObject
{
    /// <summary>With so many seconds left it begins to warn.</summary>
    public const int hintCount = 4;

    private static readonly Color normalColor = Color.White;
    private static readonly Color hintColor = Color.White;

    private float effectDuration;
    private float currentTimer;
    private int downCount;
    private Area iconPosition;

    public event Action<Area>? IconPositionInit;

    /// <summary>Given for each of the last seconds.</summary>
    public AnimatorTrigger HintAnimation { get; set => SetProperty(ref field, value); } = new();

    public Color DownCountColor { get; set => SetProperty(ref field, value); } = normalColor;

    public Area IconPosition
    {
        get => iconPosition;
        set
        {
            if (SetProperty(ref iconPosition, value)) IconPositionInit?.Invoke(value);
        }
    }

    public bool DisableIconView { get; set => SetProperty(ref field, value); }

    public string IconName { get; set => SetProperty(ref field, value); } = "";

    /// <summary>0 has no end.</summary>
    public float EffectDuration
    {
        get => effectDuration;
        set
        {
            if (SetProperty(ref effectDuration, value)) DisplayCount = value != 0;
        }
    }

    public bool DisplayCount { get; set => SetProperty(ref field, value); }

    public bool IsTimeEnd { get; set => SetProperty(ref field, value); }

    public float CurrentTimer
    {
        get => currentTimer;
        set
        {
            if (!SetProperty(ref currentTimer, value)) return;
            // Exactly 0 isn't the end yet, and an effect with a duration of 0 never gets there.
            IsTimeEnd = value < 0 && effectDuration != 0;
            // Rounded up: with a duration of 10, a timer of 3.2 gives a count of 4 and a ratio of
            // 0.32.
            DownCount = (int)MathF.Ceiling(Math.Clamp(value, 0, effectDuration));
            if (effectDuration != 0) DownCountRatio = Maths.Clamp01(value / effectDuration);
        }
    }

    public int DownCount
    {
        get => downCount;
        private set
        {
            if (!SetProperty(ref downCount, value)) return;
            DownCountColor = value <= hintCount ? hintColor : normalColor;
            // Reached only when the whole count changes, so the hint fires once a second and not
            // in each frame.
            if (value <= hintCount) HintAnimation.SetTrigger();
        }
    }

    public float DownCountRatio { get; private set => SetProperty(ref field, value); }
}
