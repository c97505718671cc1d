/*
 * Takes one hit for a whole row and pays once for it. Damage makes itself the owner of each
 * element before handing the hit on, so an element leaves coins and score to the group and, when
 * its flight ends, kills the group's Obstacle rather than its own.
 */
using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Track.Obstacles;

/// <summary>A row of things that all fly when one hit strikes the group: kick one, lose the lot.</summary>
public sealed class GroupKnockOutController : Component, IDamageable, IRecyclableInstance, IMultipleElement
{
    public Template? bombFx;
    public Vector3 offset;

    /// <summary>The movement with which the things fall apart.</summary>
    public string animationName = "Rotate";
    public float score = 1;
    public required KnockOutController[] elements;

    private SceneObject? spriteShadow;
    private Collider? volume;

    public SceneObject SceneObject => Owner;

    public int ElementCount => elements.Length;

    public Obstacle? Obstacle { get; private set; }

    public bool Damage(DamageArgs args)
    {
        if (args.attackType is not (GenericAttackType.PlayerSkill or GenericAttackType.PlayerSpecialSkill or GenericAttackType.PlayerBoost
            or GenericAttackType.GPEBombAttack or GenericAttackType.HuntingCar))
            return false;
        Owner.Send("StopMove");
        DeActiveInstance();
        ElementReward.DropCoins(args, KnockOutController.CoinNumber);
        foreach (var element in elements)
        {
            // Must come before the element's Damage, which reads it to decide who pays.
            element.owner = this;
            // A random starting point for each keeps the row from turning in step.
            element.animator?.Play(animationName, 0, Rng.Looks.Between(0, 1));
            element.Damage(args);
        }

        if (bombFx is not null) ParticlePool.Instance?.CreateFx(bombFx, Owner.WorldPosition + offset, Owner.WorldRotation);
        ElementReward.Pay(score, showsAll: false);
        return true;
    }

    public void ActiveInstance()
    {
    }

    public void DeActiveInstance()
    {
        // Only the volume and the shadow go. The owner stays active, since the elements have yet
        // to fly.
        if (volume is not null) volume.Enabled = false;
        if (spriteShadow is not null) spriteShadow.Active = false;
    }

    protected override void OnCreate()
    {
        volume = Owner.Get<Collider>();
        spriteShadow = Owner.GetBelow<SpriteShadow>()?.Owner;
        // If there is none, each element kills its own obstacle after the flight.
        Obstacle = Owner.GetBelow<Obstacle>();
    }
}
