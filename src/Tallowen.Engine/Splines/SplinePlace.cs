namespace Tallowen.Engine.Splines;

/// <summary>Where a control point stands on its spline.</summary>
internal readonly record struct SplinePlace(int Index, float Distance, float Tf);
