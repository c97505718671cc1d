namespace Tallowen.Run.Player.Sensors;

/// <summary>Lets the sensor beside it hear what goes out.</summary>
public sealed class SensorExitHandler : Component
{
    private SensorController? owner;

    protected override void OnCreate() => owner = Owner.Get<SensorController>();

    protected override void OnTriggerExit(Collider other) => owner?.HandleTriggerExit(other);
}
