namespace Tallowen.Run.Player;

/// <summary>What stands in the runner's way, and where he goes on when it has stopped him.</summary>
public interface IObstacle
{
    PlayerController.DeadType EffectPlayerDeadType { get; }

    /// <summary>He stands up again at a <see cref="SafeSegment"/>.</summary>
    bool ReviveWithSafePoint { get; }

    /// <summary>1 ahead, -1 behind.</summary>
    int SafePointDirection { get; }

    /// <summary>The lane of that safe place; null is his own.</summary>
    Spline? OverridedReviveSpline { get; }

    /// <summary>Takes it off the road.</summary>
    void Kill();
}
