namespace Tallowen.Engine.Art;

/// <summary>A message that a clip sends when it passes this time, in seconds.</summary>
public readonly record struct ClipEvent(float Time, string Message, string Text);
