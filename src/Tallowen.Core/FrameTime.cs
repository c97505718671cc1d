namespace Tallowen.Core;

/// <summary>What the clock says during one frame.</summary>
/// <param name="Delta">Seconds since the last frame, times the time scale.</param>
/// <param name="RealDelta">Seconds since the last frame, whatever the time scale.</param>
/// <param name="Time">Scaled seconds since the game began.</param>
/// <param name="RealTime">Seconds since the game began.</param>
/// <param name="Frame">Number of this frame.</param>
public readonly record struct FrameTime(float Delta, float RealDelta, double Time, double RealTime, long Frame);
