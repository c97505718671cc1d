namespace Tallowen.Engine.Inputs;

/// <summary>Where a touch is in its course.</summary>
public enum TouchPhase
{
    Began,
    Moved,
    Stationary,
    Ended,
    Cancelled,
}
