namespace Tallowen.Run.Panels;

/// <summary>Hears a cue of a view model and lets the widget beside it move.</summary>
public abstract class CueBinder : Binder
{
    public required SourcePath cue;

    private AnimatorTrigger? trigger;

    public AnimatorTrigger? Trigger
    {
        get => trigger;
        set
        {
            if (trigger is not null) trigger.SetEvent -= OnCue;
            trigger = value;
            if (trigger is not null) trigger.SetEvent += OnCue;
        }
    }

    protected abstract void OnCue();

    protected override void OnBind() => Bind(cue, this, nameof(Trigger), Binding.ControlFlags.ResetTargetValue);
}
