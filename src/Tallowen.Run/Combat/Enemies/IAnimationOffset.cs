namespace Tallowen.Run.Combat.Enemies;

/// <summary>Can begin its movement in the middle, so that those who come together don't move in step.</summary>
public interface IAnimationOffset
{
    /// <param name="offset">0 to 1.</param>
    void SetAnimationOffset(float offset);
}
