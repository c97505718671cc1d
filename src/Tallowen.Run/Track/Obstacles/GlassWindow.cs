/*
 * Three sensors, one for each lane, watch for a touch. The touched pane switches itself off, pulls
 * the one shared effect to its place and starts the slow motion; the others stay breakable.
 * OnCreate subscribes once, ActiveInstance makes the whole window breakable again, and Kill
 * returns it to the pool, or hides it where no GameElementController exists.
 */
using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Track.Obstacles;

/// <summary>A window across the road with a pane a lane; each breaks for itself.</summary>
public sealed class GlassWindow : Component, IRecyclableInstance, IDynamicGroupElement
{
    public required SensorController leftWindow;
    public required SensorController centerWindow;
    public required SensorController rightWindow;

    /// <summary>The slow motion of the breaking.</summary>
    public TimeScaleController? timeScale;
    public ParticleEffect? brokenFx;

    public SceneObject SceneObject => Owner;

    public void ActiveInstance()
    {
        Owner.Active = true;
        foreach (var pane in (ReadOnlySpan<SensorController>)[leftWindow, centerWindow, rightWindow]) pane.SetEnable(true);
        // The effect of an earlier break must not show when the window comes back.
        if (brokenFx is not null) brokenFx.Owner.Active = false;
    }

    public void DeActiveInstance() => Owner.Active = false;

    public void Kill()
    {
        if (GameElementController.Instance is { } spawner) spawner.pool.SetFreeObject(Owner);
        else DeActiveInstance();
    }

    protected override void OnCreate()
    {
        foreach (var pane in new[] { leftWindow, centerWindow, rightWindow }) pane.TriggerEnter += _ => Break(pane);
    }

    private void Break(SensorController pane)
    {
        // Only this pane goes, until the next ActiveInstance.
        pane.SetEnable(false);
        if (brokenFx is not null) brokenFx.Owner.WorldPosition = pane.Owner.WorldPosition;
        ParticleSystemPlayHelper.PlayFx(brokenFx, true);
        timeScale?.EnableTimeScale(true);
    }
}
