/*
 * Measures the distance to the runner at intervals and starts or stops all its effects when he has
 * crossed viewDistance. The spawner makes the instances and takes them back, while each item lists
 * its own so that StopAll can find them.
 */
namespace Tallowen.Run.Presentation.Effects;

/// <summary>Plays effects at fixed places of a piece of track, one set each time the runner comes near.</summary>
public sealed class GeneralParticleSystemController : Component
{
    /// <summary>Metres in a straight line.</summary>
    public float viewDistance = 50;
    public float checkInterval = 1;
    public List<ParticleItem> particleItems = [];

    private RepeatedCheck check;
    private bool gfxEnabled;

    protected override void OnActivate()
    {
        // Deactivation has stopped everything, so a runner who is already near must count as a new
        // arrival.
        gfxEnabled = false;
        check.Restart();
    }

    protected override void OnDeactivate() => StopAll();

    protected override void OnUpdate(in FrameTime time)
    {
        if (!check.IsDue(time.Delta, checkInterval) || IRunner.Instance is not { } runner) return;
        var isNear = Vector3.Distance(runner.Owner.WorldPosition, Owner.WorldPosition) <= viewDistance;
        // Acts on a change alone; otherwise each check near him would add another set.
        if (isNear == gfxEnabled) return;
        gfxEnabled = isNear;
        if (isNear) PlayAll();
        else StopAll();
    }

    private void PlayAll()
    {
        if (Scene.Find<IEffectSpawner>() is not { } spawner) return;
        // An item with three places gets up to three instances; a null from the spawner isn't
        // listed.
        foreach (var item in particleItems)
            foreach (var node in item.parentNodes)
                if (spawner.PlayParticle(item.template, node) is { } fx) item.Instances.Add(fx);
    }

    private void StopAll()
    {
        if (Scene.Find<IEffectSpawner>() is not { } spawner) return;
        foreach (var item in particleItems)
        {
            foreach (var fx in item.Instances) spawner.StopParticle(fx);
            // Emptied, so that a deactivation after he has left doesn't stop the same instances
            // again.
            item.Instances.Clear();
        }
    }

    /// <summary>One effect and all the places where it plays.</summary>
    public sealed class ParticleItem
    {
        public required Template template;
        public List<SceneObject> parentNodes = [];

        internal List<SceneObject> Instances { get; } = [];
    }
}
