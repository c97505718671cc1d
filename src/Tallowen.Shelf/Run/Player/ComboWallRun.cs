namespace Tallowen.Run.Player;

/// <summary>Marks a wall that could be run along, and its side.</summary>
public sealed class ComboWallRun : Component
{
    public PlayerController.ComboWallRunDirection direction;
}
