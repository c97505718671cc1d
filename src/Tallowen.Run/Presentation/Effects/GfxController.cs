namespace Tallowen.Run.Presentation.Effects;

/// <summary>Shows the moving decorations of a piece of track, and borrows one effect for it, only while the runner can see them.</summary>
public sealed class GfxController : Component, IParticleUser
{
    /// <summary>Metres ahead of the runner.</summary>
    public float viewDistance = 50;
    public float checkInterval = 1;

    /// <summary>Asks the spawner for <see cref="template"/>.</summary>
    public bool useParticlePool;
    public Template? template;
    public SceneObject? fxParent;
    public List<SceneObject> group = [];

    /// <summary>Played by the spawner together with the effect.</summary>
    public string audioName = "";

    /// <summary>The effect comes at <see cref="viewDistance"/> instead of the spawner's own distance.</summary>
    public bool overrideDistance;

    /// <summary>The borrowed effect; the spawner sets it.</summary>
    public Ref<SceneObject> fxInstance;

    private static readonly Log Log = new(typeof(GfxController));
    private RepeatedCheck check;
    private bool gfxEnabled;
    private bool fxCreated;

    public void RecycleParticle()
    {
        if (fxInstance.Value is { } fx) Scene.Find<IEffectSpawner>()?.StopParticle(fx);
        fxInstance = default;
    }

    protected override void OnActivate()
    {
        (fxCreated, fxInstance) = (false, default);
        gfxEnabled = true;
        EnableGroup(false);
        check.Restart();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!check.IsDue(time.Delta, checkInterval) || IRunner.Instance is not { } runner) return;
        var ahead = Owner.WorldPosition.Z - runner.Owner.WorldPosition.Z;
        if (useParticlePool) CheckEffect(ahead);
        EnableGroup(ahead >= 0 && ahead <= viewDistance);
    }

    private void CheckEffect(float ahead)
    {
        var spawner = Scene.Find<IEffectSpawner>();
        if (!fxCreated)
        {
            if (ahead <= 0 || ahead >= viewDistance) return;
            if (template is not null) spawner?.RegisterParticle(template, this, overrideDistance, viewDistance);
            fxCreated = true;
        }
        else if (ahead < -viewDistance && spawner is not null && fxInstance.Value is { Active: true } fx && fx.Parent == fxParent)
        {
            RecycleParticle();
        }
    }

    private void EnableGroup(bool on)
    {
        if (gfxEnabled == on) return;
        gfxEnabled = on;
        Log.Trace(on ? "Enabled GFX" : "Disable GFX");
        foreach (var shown in group)
        {
            if (shown.Get<ParticleEffect>() is { } fx) ParticleSystemPlayHelper.PlayFx(fx, on);
            else shown.Active = on;
        }
    }
}
