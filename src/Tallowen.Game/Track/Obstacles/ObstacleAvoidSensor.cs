/*
 * Turns the sensors around an obstacle into counts for the task model. Activation puts them to
 * sleep, the player's entry into this component's own trigger wakes them, and a woken top or side
 * sensor then reports its entry as 1.
 */
using Tallowen.Game.Player.Sensors;
using Tallowen.Game.Run;

namespace Tallowen.Game.Track.Obstacles;

/// <summary>Counts how the runner has got past a thing; its sensors wake when he is near.</summary>
public sealed class ObstacleAvoidSensor : Component
{
    public SensorController? topSensor;
    public SensorController? downSensor;
    public SensorController? leftSensor;
    public SensorController? rightSensor;

    protected override void OnStart()
    {
        // Left and right count as the same kind, so a task sees only that he passed beside it.
        Listen(topSensor, KPIType.JumpOverObstacle);
        Listen(leftSensor, KPIType.SideOverObstacle);
        Listen(rightSensor, KPIType.SideOverObstacle);

        static void Listen(SensorController? sensor, KPIType counted)
        {
            if (sensor is not null) sensor.TriggerEnter += _ => TaskViewModel.Instance?.AddData(1, counted);
        }
    }

    /// <summary>
    /// Runs on activation, so an object that is activated again starts with sleeping sensors.
    /// </summary>
    protected override void OnActivate() => SetEnable(false);

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Owner.Tag == Tags.Player) SetEnable(true);
    }

    private void SetEnable(bool enable)
    {
        topSensor?.SetEnable(enable);
        downSensor?.SetEnable(enable);
        leftSensor?.SetEnable(enable);
        rightSensor?.SetEnable(enable);
    }
}
