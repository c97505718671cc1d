/*
 * Passes on the engine's own trigger calls as events, but only for things whose tag is listed. The
 * three handlers share Tell, which filters, logs if asked and then calls the listeners.
 */
using Tallowen.Engine.Collisions;

namespace Tallowen.Game.Player.Sensors;

/// <summary>A sensor that hears everything by itself.</summary>
public sealed class CollisionBox : Component
{
    public string[] targetTags = [];
    public bool enableDebug;

    private static readonly Log Log = new(typeof(CollisionBox));

    public event Action<Collider>? TriggerEnter;

    public event Action<Collider>? TriggerExit;

    public event Action<Collider>? TriggerStay;

    /// <summary>
    /// Switches the whole object that holds the sensor, not just this component.
    /// </summary>
    public void SetEnable(bool enable) => Owner.Active = enable;

    public bool CheckTag(string otherTag) => Array.IndexOf(targetTags, otherTag) >= 0;

    protected override void OnTriggerEnter(Collider other) => Tell(TriggerEnter, other, "enter");

    protected override void OnTriggerExit(Collider other) => Tell(TriggerExit, other, "exit");

    protected override void OnTriggerStay(Collider other) => Tell(TriggerStay, other, "stay");

    private void Tell(Action<Collider>? listeners, Collider other, string what)
    {
        // An empty tag list lets nothing through, and without listeners the tag isn't even looked
        // at.
        if (listeners is null || !CheckTag(other.Owner.Tag)) return;
        if (enableDebug) Log.Debug($"{Owner} {what} {other.Owner}");
        listeners(other);
    }
}
