namespace Tallowen.Run.Player.Sensors;

/// <summary>Lets the sensor beside it hear what is still in.</summary>
public sealed class SensorStayHandler : Component
{
    private SensorController? owner;

    protected override void OnCreate() => owner = Owner.Get<SensorController>();

    protected override void OnTriggerStay(Collider other) => owner?.HandleTriggerStay(other);
}
