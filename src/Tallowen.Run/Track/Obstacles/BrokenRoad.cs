namespace Tallowen.Run.Track.Obstacles;

/// <summary>A gap that only carries who boosts.</summary>
public sealed class BrokenRoad : Component
{
    /// <summary>Bridges the gap.</summary>
    public required SceneObject road;
    public required SensorController enterTrigger;
    public required SensorController exitTrigger;

    public void EnableRoad() => road.Active = true;

    /// <summary>Also called each time its piece of track is laid.</summary>
    public void DisableRoad() => road.Active = false;

    protected override void OnCreate()
    {
        DisableRoad();
        enterTrigger.TriggerEnter += Enter;
        exitTrigger.TriggerExit += Leave;
    }

    protected override void OnReuse() => DisableRoad();

    private void Enter(Collider other)
    {
        if (LevelManager.Instance is { } level) level.currentBrokenRoad = this;
        if (PlayerController.Instance is { IsBoostMoving: true }) EnableRoad();
    }

    private void Leave(Collider other)
    {
        if (LevelManager.Instance is { } level) level.currentBrokenRoad = null;
        DisableRoad();
    }
}
