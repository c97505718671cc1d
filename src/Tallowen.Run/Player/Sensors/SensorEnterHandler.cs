namespace Tallowen.Run.Player.Sensors;

/// <summary>Lets the sensor beside it hear what comes in.</summary>
public sealed class SensorEnterHandler : Component
{
    private SensorController? owner;

    protected override void OnCreate() => owner = Owner.Get<SensorController>();

    protected override void OnTriggerEnter(Collider other) => owner?.HandleTriggerEnter(other);
}
