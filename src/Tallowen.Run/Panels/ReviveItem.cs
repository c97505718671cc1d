namespace Tallowen.Run.Panels;

/// <summary>A thing that brings the runner back, and the effect that comes with it.</summary>
public sealed record ReviveItem(string EffectName, float Duration);
