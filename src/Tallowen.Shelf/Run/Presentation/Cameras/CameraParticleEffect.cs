namespace Tallowen.Run.Presentation.Cameras;

/// <summary>Something that flies past the lens for a while.</summary>
public sealed class CameraParticleEffect : BaseCameraEffect
{
    public required ParticleEffect particle;

    protected override void EffectOnEnable() => particle.Play();

    protected override void EffectOnDisable() => particle.Stop();
}
