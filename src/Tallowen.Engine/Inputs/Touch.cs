namespace Tallowen.Engine.Inputs;

/// <summary>A finger, or the mouse with its button down, in canvas units from the lower left.</summary>
public readonly record struct Touch(int Id, Vector2 Position, Vector2 Delta, TouchPhase Phase);
