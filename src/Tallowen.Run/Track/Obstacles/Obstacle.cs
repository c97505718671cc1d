using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Track.Obstacles;

/// <summary>Stands in the runner's way and says how it ends for him.</summary>
public class Obstacle : Component, IObstacle, IRecyclableInstance, IMultipleElement, IDynamicGroupElement, IJumpOverElement
{
    public bool canJumpOver;
    public PlayerController.DeadType effectPlayerDeadType = PlayerController.DeadType.KnockBarrier;

    /// <summary>Whoever is stopped by it stands up again at a safe place.</summary>
    public bool reviveWithSafePoint;

    /// <summary>1 ahead, -1 behind.</summary>
    public int safePointDirection = 1;
    public Spline? overridedReviveSpline;

    /// <summary>How many things it counts as.</summary>
    public int elementCount = 1;

    /// <summary>The whole thing, if this sits on a part of it.</summary>
    public SceneObject? rootNode;

    public SceneObject SceneObject => rootNode ?? Owner;

    public int ElementCount => elementCount;

    public bool CanJumpOver => canJumpOver;

    PlayerController.DeadType IObstacle.EffectPlayerDeadType => effectPlayerDeadType;

    bool IObstacle.ReviveWithSafePoint => reviveWithSafePoint;

    int IObstacle.SafePointDirection => safePointDirection;

    Spline? IObstacle.OverridedReviveSpline => overridedReviveSpline;

    /// <summary>It stays although its piece of track goes: it flies off the road.</summary>
    public bool IgnoreKillEvent { get; set; }

    public void Kill()
    {
        if (IgnoreKillEvent) return;
        if (GameElementController.Instance is { } spawner) spawner.pool.SetFreeObject(SceneObject);
        else DeActiveInstance();
    }

    public virtual void ActiveInstance()
    {
    }

    public virtual void DeActiveInstance() => SceneObject.Active = false;

    protected override void OnReuse() => IgnoreKillEvent = false;
}
