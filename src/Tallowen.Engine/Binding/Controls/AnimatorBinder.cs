/*
 * Binds the path to the property that fits parameterType. BoolValue and IntValue pass through
 * FloatValue, which keeps the number and writes it to the animator; a trigger comes as an object
 * whose events SetTrigger and ResetTrigger listen to. An animator that isn't ready gets nothing,
 * so OnActivate later writes the kept number or plays a recent cue.
 */
namespace Tallowen.Engine.Binding.Controls;

/// <summary>Drives one parameter of an animator from a value or a cue of the view model.</summary>
public sealed class AnimatorBinder : Binder
{
    // A cue given to a hidden widget is still played when that appears in the next frame.
    private const int MaxRestoreFrameCount = 1;

    public required SourcePath path;
    public required string parameterName;
    public ParameterType parameterType;

    private Animator? animator;
    private Binding? binding;
    private AnimatorTrigger? triggerValue;
    private float value;
    /// <summary>
    /// Frame of a cue that came while the animator wasn't ready; null when none waits.
    /// </summary>
    private long? pendingTriggerFrame;

    /// <summary>What the parameter is.</summary>
    public enum ParameterType
    {
        Bool,
        Int,
        Float,
        Trigger,
    }

    public bool BoolValue
    {
        set => FloatValue = value ? 1 : 0;
    }

    public int IntValue
    {
        set => FloatValue = value;
    }

    public float FloatValue
    {
        set
        {
            this.value = value;
            SetParameter();
        }
    }

    public AnimatorTrigger? TriggerValue
    {
        set
        {
            // The old trigger is let go first, or its events would still reach this animator.
            if (triggerValue is not null)
            {
                triggerValue.SetEvent -= SetTrigger;
                triggerValue.ResetEvent -= ResetTrigger;
            }

            triggerValue = value;
            if (triggerValue is null) return;
            triggerValue.SetEvent += SetTrigger;
            triggerValue.ResetEvent += ResetTrigger;
        }
    }

    protected override void OnBind()
    {
        animator = Require<Animator>("Require Animator Component");
        if (animator is null) return;
        var flags = parameterType == ParameterType.Trigger ? Binding.ControlFlags.ResetTargetValue : Binding.ControlFlags.None;
        // The enum name is part of the property name: Int binds IntValue, so a new kind needs a
        // property named to match.
        binding = Bind(path, this, $"{parameterType}Value", flags);
    }

    protected override void OnActivate()
    {
        base.OnActivate();
        if (binding is not { IsBound: true }) return;
        // A cue from frame 10 still plays in frame 11, as 11 - 10 is 1, but not in frame 12.
        if (parameterType != ParameterType.Trigger) SetParameter();
        else if (pendingTriggerFrame is { } frame && Clock.Frame - frame <= MaxRestoreFrameCount) animator!.SetTrigger(parameterName);
        pendingTriggerFrame = null;
    }

    private void SetParameter()
    {
        if (animator!.IsReady) animator.Set(parameterName, value);
    }

    private void SetTrigger()
    {
        pendingTriggerFrame = animator!.IsReady ? null : Clock.Frame;
        if (animator.IsReady) animator.SetTrigger(parameterName);
    }

    private void ResetTrigger()
    {
        pendingTriggerFrame = null;
        if (animator!.IsReady) animator.ResetTrigger(parameterName);
    }
}
