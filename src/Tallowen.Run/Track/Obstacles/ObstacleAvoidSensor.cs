/*
 * Adds one to a KPI whenever the top or a side sensor is entered, provided that the player has
 * touched this component's own trigger since the last activation. OnTriggerEnter sets isAwake, and
 * Count reads it.
 */
namespace Tallowen.Run.Track.Obstacles;

/// <summary>Counts how the runner has got past a thing, if he has come close to it first.</summary>
public sealed class ObstacleAvoidSensor : Component
{
    public SensorController? topSensor;
    public SensorController? leftSensor;
    public SensorController? rightSensor;

    private bool isAwake;

    protected override void OnActivate() => isAwake = false;

    protected override void OnCreate()
    {
        Listen(topSensor, KPIType.JumpOverObstacle);
        Listen(leftSensor, KPIType.SideOverObstacle);
        Listen(rightSensor, KPIType.SideOverObstacle);

        void Listen(SensorController? sensor, KPIType counted)
        {
            if (sensor is not null) sensor.TriggerEnter += _ => Count(counted);
        }
    }

    /// <summary>
    /// Once true it stays so, whatever else enters later.
    /// </summary>
    protected override void OnTriggerEnter(Collider other) => isAwake |= other.Owner.Tag == Tags.Player;

    private void Count(KPIType counted)
    {
        if (isAwake) TaskViewModel.Instance?.AddData(1, counted);
    }
}
