namespace Tallowen.Run.Combat.Aiming;

/// <summary>The swipe that an attack answers.</summary>
public enum InputDirectionType
{
    Left,
    Right,
    Jump,
    Down,
}
