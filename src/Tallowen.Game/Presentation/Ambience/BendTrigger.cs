using Tallowen.Engine;
using Tallowen.Engine.Collisions;

namespace Tallowen.Game.Presentation.Ambience;

/// <summary>Where the runner comes through, the road ahead swings to a side.</summary>
public sealed class BendTrigger : Component
{
    public RenderController.BendDirection bendDirection;

    protected override void OnTriggerEnter(Collider other) => RenderController.Instance?.SetBendDirection(bendDirection);
}
