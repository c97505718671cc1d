using Tallowen.Game.Player.Locomotion;

namespace Tallowen.Game.Player;

/// <summary>The hero of a run.</summary>
public sealed class PlayerController : Component
{
    public required LaneLocomotion locomotion;

    /// <summary>Where he is along the track, counted from the start of the piece he is on.</summary>
    public float calculatedDistance;

    public static PlayerController? Instance => Scene.Find<PlayerController>();
}
