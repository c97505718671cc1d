/*
 * Binding puts an AnimatorTrigger into TriggerValue, whose setter subscribes to both of its
 * events. Either event ends in SetTrigger, which switches the effect, plays the animator state on
 * a set only, and can start the routine that hides the effect's object. OnDestroy empties the
 * property and so ends the subscriptions.
 */
namespace Tallowen.Run.Presentation.Screens;

/// <summary>Plays an effect, and if wanted a state of an animator, when the view model gives the cue.</summary>
public sealed class ParticlePlayBinder : Binder
{
    public required SourcePath sourcePath;
    public ParticleEffect? fx;

    /// <summary>Hides the effect again after <see cref="delayTime"/> seconds.</summary>
    public bool isUseDelayTime;
    public float delayTime;
    public Animator? animator;
    public string stateName = "";

    private AnimatorTrigger? triggerValue;

    public AnimatorTrigger? TriggerValue
    {
        get => triggerValue;
        set
        {
            // The old trigger is let go before the new one is taken; otherwise it would still
            // drive this effect, and assigning the same one twice would answer each cue twice.
            if (triggerValue is not null)
            {
                triggerValue.SetEvent -= SetAnimatorTrigger;
                triggerValue.ResetEvent -= ResetAnimatorTrigger;
            }

            triggerValue = value;
            if (triggerValue is null) return;
            triggerValue.SetEvent += SetAnimatorTrigger;
            triggerValue.ResetEvent += ResetAnimatorTrigger;
        }
    }

    protected override void OnBind() => Bind(sourcePath, this, nameof(TriggerValue));

    protected override void OnStart()
    {
        if (isUseDelayTime && fx is not null) fx.Owner.Active = false;
    }

    protected override void OnDestroy()
    {
        // Goes through the setter, not the field, because only the setter removes the handlers
        // from a trigger that may outlive this component.
        TriggerValue = null;
        base.OnDestroy();
    }

    private void SetAnimatorTrigger() => SetTrigger(true);

    private void ResetAnimatorTrigger() => SetTrigger(false);

    private void SetTrigger(bool value)
    {
        ParticleSystemPlayHelper.PlayFx(fx, value);
        if (value) animator?.Play(stateName);
        if (isUseDelayTime && fx is not null) StartRoutine(Hide(fx.Owner));
    }

    private IEnumerator<Wait> Hide(SceneObject effect)
    {
        yield return Wait.Seconds(delayTime);
        effect.Active = false;
    }
}
