namespace Tallowen.Run.Track;

/// <summary>Plays effects on the things of the track, from few copies, where the runner can see them.</summary>
public interface IEffectSpawner
{
    /// <summary>Plays a copy below the parent; null when none is free.</summary>
    SceneObject? PlayParticle(Template? template, SceneObject parent);

    void StopParticle(SceneObject? instance);

    /// <summary>Plays it below the owner's <see cref="GfxController.fxParent"/> once the runner comes near.</summary>
    void RegisterParticle(Template template, GfxController owner, bool overrideDistance, float distance);
}
