namespace Tallowen.Run.Player.Sensors;

/// <summary>A sensor that hears only what the handlers beside it pass on.</summary>
public sealed class SensorController : Sensor
{
    public void HandleTriggerEnter(Collider other) => TellEnter(other);

    public void HandleTriggerExit(Collider other) => TellExit(other);

    public void HandleTriggerStay(Collider other) => TellStay(other);

    public override IEnumerable<string> Problems()
    {
        if (targetTags.Length == 0) yield return "A sensor without tags notices nothing";
    }
}
