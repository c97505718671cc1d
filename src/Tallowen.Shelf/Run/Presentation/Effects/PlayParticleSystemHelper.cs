namespace Tallowen.Run.Presentation.Effects;

/// <summary>Plays an effect with its object: at once, after a while, when told, or for a while.</summary>
public sealed class PlayParticleSystemHelper : Component
{
    public PlayTrigger playTrigger;

    /// <summary>Seconds before the effect begins, or that it lasts.</summary>
    public float delayTime;
    public bool ignoreTimeScale;

    /// <summary>By default the effect on the same object.</summary>
    public ParticleEffect? fx;

    private float timer;
    private bool fxEnabled;

    public enum PlayTrigger
    {
        Enable,
        EnableDelay,
        Event,
        AutoDisable,
    }

    private ParticleEffect? Fx => fx ??= Owner.Get<ParticleEffect>();

    public static void PlayFx(ParticleEffect? fx, bool play) => ParticleSystemPlayHelper.PlayFx(fx, play);

    public static void PlayFx(SceneObject? owner, bool play) => ParticleSystemPlayHelper.PlayFx(owner, play);

    /// <summary>For events of animations and widgets.</summary>
    [Message]
    public void PlayFx()
    {
        if (playTrigger == PlayTrigger.Event) PlayFx(Fx, true);
    }

    protected override void OnActivate()
    {
        fxEnabled = playTrigger != PlayTrigger.EnableDelay;
        timer = delayTime;
        if (playTrigger is PlayTrigger.Enable or PlayTrigger.AutoDisable) PlayFx(Fx, true);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (playTrigger != PlayTrigger.AutoDisable && (playTrigger != PlayTrigger.EnableDelay || fxEnabled)) return;
        timer -= ignoreTimeScale ? time.RealDelta : time.Delta;
        if (timer >= 0) return;
        fxEnabled = true;
        if (playTrigger == PlayTrigger.AutoDisable) Owner.Active = false;
        else PlayFx(Fx, true);
    }
}
