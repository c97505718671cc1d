namespace Tallowen.Run.Player.Locomotion;

/// <summary>Names the spline for what appears at its point.</summary>
public sealed class SplineContainer : Component, ISplineSetter
{
    public Spline? containedSpline;

    public Spline? Spline
    {
        set => containedSpline = value;
    }
}
