namespace Tallowen.Run.Track.Obstacles;

/// <summary>An obstacle that shatters under the right hit, pays and frees the lane.</summary>
public class BreakableEnement : Obstacle, IDamageable, IKnockedAway
{
    /// <summary>What breaks it besides boosts, giants and bombs.</summary>
    public GenericAttackType[] acceptAttackType = [];
    public Template? brokenFx = GameEffects.CrateBreak;

    /// <summary>Of its splinters.</summary>
    public Material? material;
    public float score = 1;

    /// <summary>A skill makes it worth more.</summary>
    public float multiplier = 1;
    public int dropCoinNumber = 3;

    /// <summary>Where it breaks, if not at its own place.</summary>
    public SceneObject? brokenFxPivot;

    private GameElementExtension? laneSwitchComponent;

    private Life life;

    public void Prepare(GameElementPoint point) => laneSwitchComponent = point.Extension ?? Owner.Get<GameElementExtension>();

    public bool Damage(DamageArgs args)
    {
        var breaks = args.attackType is GenericAttackType.PlayerSpecialSkill or GenericAttackType.PlayerBoost or GenericAttackType.GPEBombAttack
            || acceptAttackType.Contains(args.attackType);
        if (!breaks || life.isBroken) return false;
        life.isBroken = true;
        ElementReward.FreeLanes(laneSwitchComponent);
        if (brokenFx is not null) WreckFxMaterialController.CreateFx(brokenFx, (brokenFxPivot ?? Owner).WorldPosition, Owner.WorldRotation, material);
        ElementReward.DropCoins(args, dropCoinNumber);
        Kill();
        ElementReward.Pay(score * multiplier, showsAll: false);
        return true;
    }

    protected override void OnReuse()
    {
        base.OnReuse();
        life = default;
        multiplier = 1;
    }

    protected override void OnCreate() => laneSwitchComponent = Owner.Get<GameElementExtension>();

    /// <summary>All that must not survive recycling.</summary>
    private struct Life
    {
        public bool isBroken;
    }
}
