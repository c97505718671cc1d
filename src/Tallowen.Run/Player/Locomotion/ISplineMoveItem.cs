namespace Tallowen.Run.Player.Locomotion;

/// <summary>Moves along the spline that it is given when it appears on the track.</summary>
public interface ISplineMoveItem
{
    /// <summary>Setting it attaches the mover where it stands.</summary>
    Spline? Spline { get; set; }
}
