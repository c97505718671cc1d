namespace Tallowen.Run.Combat.Enemies;

/// <summary>On a point of a lane: what a guided runner does there.</summary>
public sealed class PathFindGuid : Component
{
    public ActionType actionType;

    /// <summary>For one frame, if <see cref="overrideSpeed"/> is set.</summary>
    public float moveSpeed;
    public bool overrideSpeed;

    public enum ActionType
    {
        None = 0,
        StepLeft = 1,
        StepRight = 2,
        Jump = 3,
        Slide = 4,

        /// <summary>He leaves the road.</summary>
        GoAway = 5,
    }
}
