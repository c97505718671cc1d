/*
 * Sends "Kill" to the entity of whatever enters and passes the two tag lists, after BeforeKill has
 * given a subclass its turn.
 */
namespace Tallowen.Run.Track.Triggers;

/// <summary>Whoever falls in here is lost.</summary>
public class KillZone : Component
{
    public bool enableDebug;

    /// <summary>Empty means everybody.</summary>
    public string[] targetTag = [];
    public string[] ignoreTag = [];

    private static readonly Log Log = new(typeof(KillZone));

    protected override void OnTriggerEnter(Collider other)
    {
        // ignoreTag wins: what matches both lists is spared.
        if ((targetTag.Length > 0 && !Tag.CheckTag(other, targetTag)) || Tag.CheckTag(other, ignoreTag)) return;
        if (enableDebug) Log.Debug($"KillZone collide with {other.Owner}");
        BeforeKill(other);
        other.Entity.Send("Kill");
    }

    protected virtual void BeforeKill(Collider other)
    {
    }
}
