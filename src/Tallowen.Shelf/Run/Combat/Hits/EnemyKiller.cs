namespace Tallowen.Run.Combat.Hits;

/// <summary>Takes enemies out of play where they come to it, once the runner has been there.</summary>
public sealed class EnemyKiller : Component
{
    public bool enableDebug;

    private static readonly Log Log = new(typeof(EnemyKiller));

    private bool actived;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!actived)
        {
            actived = other.Owner.Tag == Tags.Player;
            return;
        }

        if (other.Owner.Tag != Tags.Enemy) return;
        if (enableDebug) Log.Debug($"KillZone collide with {other.Owner.Name}");
        other.Entity.Send("Kill");
    }
}
