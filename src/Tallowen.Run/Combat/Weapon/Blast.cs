/*
 * Gathers the colliders within a radius and passes the damage to each active receiver among them,
 * but not to its sender. Strike empties and refills both lists at each call, so one Blast can
 * serve its owner again and again.
 */
namespace Tallowen.Run.Combat.Weapon;

/// <summary>Hits everything around a point, each thing once.</summary>
public sealed class Blast
{
    private readonly List<Collider> reached = new(32);
    private readonly List<IDamageable> hit = new(32);

    /// <param name="mask">Layers of what can be hit.</param>
    public void Strike(Vector3 center, float radius, int mask, DamageArgs damage)
    {
        reached.Clear();
        hit.Clear();
        Physics.Overlap(center, radius, mask, reached);
        foreach (var collider in reached)
        {
            if (collider.Entity is not { ActiveInScene: true } entity || entity == damage.sender) continue;
            // Several colliders may lead to the same receiver; the list of those already hit keeps
            // it to one strike.
            if (entity.Get<IDamageable>() is not { } target || hit.Contains(target)) continue;
            hit.Add(target);
            damage.Strike(target);
        }
    }
}
