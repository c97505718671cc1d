namespace Tallowen.Run.Player.Locomotion;

/// <summary>Can be handed a spline.</summary>
public interface ISplineSetter
{
    Spline? Spline { set; }
}
