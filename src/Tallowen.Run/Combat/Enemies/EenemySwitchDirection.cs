namespace Tallowen.Run.Combat.Enemies;

/// <summary>The side to which somebody on the track changes his lane.</summary>
public enum EenemySwitchDirection
{
    None = 0,
    Left = 1,
    Right = 2,
}
