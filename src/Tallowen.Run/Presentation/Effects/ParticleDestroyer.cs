namespace Tallowen.Run.Presentation.Effects;

/// <summary>Gives an effect back to the pool after its time, or with the piece of track it stands on.</summary>
public sealed class ParticleDestroyer : Component, IDynamicGroupElement
{
    /// <summary>Seconds of game time.</summary>
    public float duration = 1;

    private float age;

    public void Kill() => ParticlePool.Instance?.RecycleFx(Owner);

    protected override void OnActivate() => age = 0;

    protected override void OnUpdate(in FrameTime time)
    {
        age += time.Delta;
        if (age >= duration && time.Delta > 0) Kill();
    }
}
