using Tallowen.Engine.Collisions;

namespace Tallowen.Game.Player.Sensors;

/// <summary>Tells its owner which tagged things touch its volume; it hears only what the handlers beside it pass on.</summary>
public sealed class SensorController : Component
{
    public string[] targetTags = [];
    public bool enableDebug;

    private static readonly Log Log = new(typeof(SensorController));

    public event Action<Collider>? TriggerEnter;

    public event Action<Collider>? TriggerExit;

    public event Action<Collider>? TriggerStay;

    /// <summary>Switched on, it tells at once what already touches it.</summary>
    public void SetEnable(bool enable) => Owner.Active = enable;

    public void HandleTriggerEnter(Collider other) => Tell(TriggerEnter, other, "enter");

    public void HandleTriggerExit(Collider other) => Tell(TriggerExit, other, "exit");

    public void HandleTriggerStay(Collider other) => Tell(TriggerStay, other, "stay");

    public override IEnumerable<string> Problems()
    {
        if (targetTags.Length == 0) yield return "A sensor without tags notices nothing";
    }

    private void Tell(Action<Collider>? listeners, Collider other, string what)
    {
        if (listeners is null || !Tag.CheckTag(other, targetTags)) return;
        if (enableDebug) Log.Debug($"{Owner} {what} {other.Owner}");
        listeners(other);
    }
}
