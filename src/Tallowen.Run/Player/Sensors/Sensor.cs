namespace Tallowen.Run.Player.Sensors;

/// <summary>Base of the sensors: tells its owner which tagged things touch its volume.</summary>
public abstract class Sensor : Component
{
    public string[] targetTags = [];
    public bool enableDebug;

    public event Action<Collider>? TriggerEnter;

    public event Action<Collider>? TriggerExit;

    public event Action<Collider>? TriggerStay;

    /// <summary>Switched on, it tells at once what already touches it.</summary>
    public void SetEnable(bool enable) => Owner.Active = enable;

    protected void TellEnter(Collider other) => Tell(TriggerEnter, other, "enter");

    protected void TellExit(Collider other) => Tell(TriggerExit, other, "exit");

    protected void TellStay(Collider other) => Tell(TriggerStay, other, "stay");

    private void Tell(Action<Collider>? listeners, Collider other, string what)
    {
        if (listeners is null || !Tag.CheckTag(other, targetTags)) return;
        if (enableDebug) new Log(GetType()).Debug($"{Owner} {what} {other.Owner}");
        listeners(other);
    }
}
