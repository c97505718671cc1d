namespace Tallowen.Run.Player.Following;

/// <summary>Names the place where effects from below here fly to.</summary>
public sealed class AutoMoveTargetPositionContainer : Component
{
    public required SceneObject target;
}
