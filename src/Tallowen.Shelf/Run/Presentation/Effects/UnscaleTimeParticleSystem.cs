namespace Tallowen.Run.Presentation.Effects;

/// <summary>As <see cref="RealTimeFxSimulator"/>, for the first effect on its object or below.</summary>
public sealed class UnscaleTimeParticleSystem : Component
{
    protected override void OnCreate() => Owner.Add(new RealTimeFxSimulator { fx = Owner.GetBelow<ParticleEffect>() });
}
