namespace Tallowen.Run.Skills;

/// <summary>Throws barriers, carts and piles off the road, and breaks logs; people and crates are the business of who made it.</summary>
public sealed class RoadSweep : Component
{
    /// <summary>What a thing is worth more.</summary>
    public float multiplier = 1;

    private readonly DamageArgs hit = new() { attackType = GenericAttackType.PlayerSpecialSkill };

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Owner.Tag != Tags.Block) return;
        hit.sender = PlayerController.Instance?.Owner;
        switch (other.Entity.Get<IDamageable>())
        {
            case KnockOutController thing:
                thing.multiplier = multiplier;
                thing.Damage(hit);
                break;
            case GroupKnockOutController pile:
                pile.Damage(hit);
                break;
            case null when other.Entity.Get<Obstacle>() is { } log:
                ParticlePool.Instance?.CreateFx(GameEffects.CrateBreak, other.Owner.WorldPosition, Quaternion.Identity);
                log.Kill();
                break;
        }
    }
}
