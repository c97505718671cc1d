/*
 * Runs the hero's transformation from blast to blast. OnAwake ties the sensor to Strike and the
 * attack box to DropCoin; taking the skill then arms both sets of damage, blasts, opens the box,
 * changes the figure and sends the roar. The end closes the box, changes the figure back and
 * blasts once more, without coins or additional effect. Both blasts share the list of found
 * colliders.
 */
namespace Tallowen.Run.Skills;

/// <summary>
/// The hero turns into something larger: a blast at the start and at the end, coins from all that he hits, and
/// a roar that runs down the road.
/// </summary>
public sealed class FurySkill : BaseCharacterSkill
{
    public DamageArgs args = new();

    /// <summary>Metres around him that the blasts reach.</summary>
    public float damageRadius = 6;
    public int layerMask = Layers.Mask(Layers.Default, Layers.Enemy);
    public ParticleEffect? startFx;
    public required AttackBox attckBox;

    /// <summary>Sees whom he strikes at.</summary>
    public required SensorController attackSensor;

    public ParticleEffect? leftAttackFx;
    public ParticleEffect? rightAttackFx;
    public Template? dropGoldPrefab;

    /// <summary>Coins from each thing, give or take.</summary>
    public int dropNumber = 3;
    public int numberRandom = 1;

    /// <summary>The roar, and where it sets out from him.</summary>
    public Template? bulletPrefab;
    public Vector3 bulletOffset = new(0, 0.6f, 2);

    private readonly List<Collider> found = new(32);
    private CustomizationController? customization;
    private FurySkillModelSwitcher? modelSwitcher;

    public override string SkillName => nameof(FurySkill);

    public void DropCoin(SceneObject target)
    {
        if (dropGoldPrefab is null || CollectableItemSpawner.Instance is not { } coins) return;
        var number = Rng.Run.Next(dropNumber - numberRandom, dropNumber + numberRandom);
        for (var i = 0; i < number; i++) coins.SpawnCoin(dropGoldPrefab, target.WorldPosition, randomAngle: true);
    }

    /// <summary>The figure tells which arm strikes.</summary>
    [Message]
    public void PlayFx(string message)
    {
        if (message == "Left") ParticleSystemPlayHelper.PlayFx(leftAttackFx, true);
        else if (message == "Right") ParticleSystemPlayHelper.PlayFx(rightAttackFx, true);
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        // Closed until the skill is taken, so that it does not strike while the hero runs as
        // himself.
        attckBox.SetEnable(false);
        attackSensor.TriggerEnter += Strike;
        attckBox.DamageEvent += DropCoin;
        customization = PlayerController.Instance?.customization;
    }

    protected override void OnTakeCharacterSkill()
    {
        // The blasts and the box carry separate damage, so each must be armed before its first
        // hit.
        Arm(args);
        Arm(attckBox.damage);
        ParticleSystemPlayHelper.PlayFx(startFx, true);
        Blast(args, dropsCoins: true);
        attckBox.SetEnable(true);
        // Looked up at the first use and then kept; if nothing is found, the next use tries again.
        modelSwitcher ??= customization?.Body.GetBelow<FurySkillModelSwitcher>();
        // Without this figure the roar stays away too, while the blast and the open box still
        // work.
        if (modelSwitcher is not { } figure) return;
        // Sends the messages of the figure's moves to this object, where PlayFx picks the arm.
        if (figure.skillAnimator is { } moves) moves.eventTarget = Owner;
        figure.SwitchToSkillModel(true);
        figure.skillAnimator?.SetTrigger("Skill");
        // Moves the animator on at once, so the trigger need not wait for its next update.
        figure.skillAnimator?.Step(Clock.Delta);
        SkillShoot();
    }

    protected override void OnCharacterSkillEnd()
    {
        attckBox.SetEnable(false);
        modelSwitcher?.SwitchToSkillModel(false);
        // A copy, because args must keep its additional effect for the first blast of the next
        // use.
        var last = args.Clone();
        last.additionalEffect = AdditionalEffect.None;
        Blast(last, dropsCoins: false);
    }

    private void SkillShoot()
    {
        if (PlayerController.Instance is not { } runner || runner.GetCenterSpline() is not { } lane) return;
        if (bulletPrefab is null) return;
        // Takes a free roar from the controller, and makes a new one if there is no controller or
        // it has none.
        var roar = GameElementController.Instance?.GetFreeObject(bulletPrefab) ?? bulletPrefab.Make();
        // The offset is not turned with the runner: from (1, 0, 50) the default one starts the
        // roar at (1, 0.6, 52).
        roar.Get<FurySkillBullet>()?.Init(lane, runner.Owner.WorldPosition + bulletOffset, this);
    }

    private void Strike(Collider other)
    {
        // Plays the blow and reports the target, but deals no damage itself.
        modelSwitcher?.skillAnimator?.SetTrigger("Attack");
        OnDamagedTarget(other.Entity.Get<IDamageable>());
    }

    private void Blast(DamageArgs hit, bool dropsCoins)
    {
        // The list is reused, so what the last blast found must go first.
        found.Clear();
        Physics.Overlap(Owner.WorldPosition, damageRadius, layerMask, found);
        foreach (var other in found)
        {
            other.Entity.Get<IDamageable>()?.Damage(hit);
            if (dropsCoins) DropCoin(other.Owner);
        }
    }
}
