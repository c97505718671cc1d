namespace Tallowen.Run.Presentation.Effects;

/// <summary>Holds effects that belong to a pool and gives them back when it is knocked away.</summary>
public interface IParticleUser
{
    void RecycleParticle();
}
