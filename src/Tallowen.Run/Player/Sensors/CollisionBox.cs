namespace Tallowen.Run.Player.Sensors;

/// <summary>A sensor that hears everything by itself.</summary>
public sealed class CollisionBox : Sensor
{
    public bool CheckTag(string otherTag) => Array.IndexOf(targetTags, otherTag) >= 0;

    protected override void OnTriggerEnter(Collider other) => TellEnter(other);

    protected override void OnTriggerExit(Collider other) => TellExit(other);

    protected override void OnTriggerStay(Collider other) => TellStay(other);
}
