namespace Tallowen.Run.Presentation.Ambience;

/// <summary>Lets the road ahead swing to one side, or back.</summary>
public sealed class BendTrigger : Component
{
    public RenderController.BendDirection bendDirection;

    protected override void OnTriggerEnter(Collider other) => RenderController.Instance?.SetBendDirection(bendDirection);
}
