namespace Tallowen.Core;

/// <summary>A point of a curve with the slopes on both sides of it.</summary>
public readonly record struct CurveKey(float Time, float Value, float In = 0, float Out = 0);
