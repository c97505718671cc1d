namespace Tallowen.Engine.Splines;

/// <summary>Hears of the control points that its own cursor passes, inside the move.</summary>
public interface ISplineTraveller
{
    void OnPoint(ref SplineArrival at);
}
