namespace Tallowen.Run.Presentation.Screens;

/// <summary>Switches an effect on and off as the view model says.</summary>
public sealed class EnableParticleBinder : Binder
{
    /// <summary>Leads to a <see cref="BoolEvent"/>.</summary>
    public required SourcePath sourcePath;

    /// <summary>Whether it plays from the start.</summary>
    public bool initEnable;

    /// <summary>The one beside this component when not set.</summary>
    public ParticleEffect? fx;

    private BoolEvent? triggerEvent;

    public BoolEvent? TriggerEvent
    {
        get => triggerEvent;
        set
        {
            if (triggerEvent is not null) triggerEvent.Raised -= SetTrigger;
            triggerEvent = value;
            if (triggerEvent is not null) triggerEvent.Raised += SetTrigger;
        }
    }

    protected override void OnBind()
    {
        fx ??= Owner.Get<ParticleEffect>();
        Bind(sourcePath, this, nameof(TriggerEvent));
    }

    protected override void OnStart() => SetTrigger(initEnable);

    protected override void OnDestroy()
    {
        TriggerEvent = null;
        base.OnDestroy();
    }

    private void SetTrigger(bool value) => ParticleSystemPlayHelper.PlayFx(fx, value);
}
