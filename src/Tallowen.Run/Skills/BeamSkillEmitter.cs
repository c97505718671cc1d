namespace Tallowen.Run.Skills;

/// <summary>A double that flies off sideways when the beam is broken.</summary>
public sealed class BeamSkillEmitter : Component
{
    public SceneObject? emitterPoint;
    public bool isLeft;
    public SceneObject? trailRender;
}
