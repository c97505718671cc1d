namespace Tallowen.Game.Player.Locomotion;

/// <summary>Names the lanes beside the spline it stands with; a side lane names only the middle one.</summary>
public sealed class Lane : Component
{
    public Spline? leftSpline;
    public Spline? rightSpline;
}
