/*
 * Holds movePivot at startPoint until something enters the sensor, then pushes it along its own
 * forward direction until it is beyond endPoint. enableMove carries this from the sensor to
 * OnUpdate, and OnReuse clears it so that a recycled piece waits again. Without a living runner it
 * stands still.
 */
using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Track.Terrain;

/// <summary>Ground that slides forward once somebody has come near.</summary>
public sealed class MoveTerrain : Component, IDynamicGroupElement, IRecyclableInstance, IMovingGround
{
    public required SceneObject startPoint;

    /// <summary>It stops once it has passed here.</summary>
    public required SceneObject endPoint;
    public required SceneObject movePivot;
    public required SensorController sensor;
    public float moveSpeed = 4;

    /// <summary>Goes as fast as the runner.</summary>
    public bool followPlayer;

    private bool enableMove;

    public SceneObject SceneObject => Owner;

    /// <summary>
    /// The points are set as local positions; the pivot is moved after them, since it reads the
    /// start's world position.
    /// </summary>
    public void SetWay(Vector3 start, Vector3 end)
    {
        (startPoint.Position, endPoint.Position) = (start, end);
        movePivot.WorldPosition = startPoint.WorldPosition;
    }

    public void Kill()
    {
        if (GameElementController.Instance is { } spawner) spawner.pool.SetFreeObject(Owner);
        else Owner.Destroy();
    }

    public void ActiveInstance()
    {
        movePivot.WorldPosition = startPoint.WorldPosition;
    }

    protected override void OnReuse() => enableMove = false;

    public void DeActiveInstance()
    {
    }

    protected override void OnCreate() => sensor.TriggerEnter += _ => enableMove = true;

    protected override void OnStart() => movePivot.WorldPosition = startPoint.WorldPosition;

    protected override void OnUpdate(in FrameTime time)
    {
        if (!enableMove || PlayerController.Instance is not { IsDead: false } runner) return;
        movePivot.WorldPosition += movePivot.Forward * ((followPlayer ? runner.MoveSpeed : moveSpeed) * time.Delta);
        // Z alone decides, so it may overshoot by up to one step: 0.08 at speed 4 and 0.02
        // seconds.
        if (movePivot.WorldPosition.Z > endPoint.WorldPosition.Z) enableMove = false;
    }
}
