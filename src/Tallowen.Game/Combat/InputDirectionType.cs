namespace Tallowen.Game.Combat;

/// <summary>The swipe that an attack answers.</summary>
public enum InputDirectionType
{
    Left,
    Right,
    Jump,
    Down,
}
