/*
 * Fires a passive skill without any input. Each update, once the rest is over, OnAutoTakeSkill
 * asks the weapon for targets, restarts the rest and calls TakeSkill; OnTakeCharacterSkill then
 * shoots at all targets at once or starts a volley, depending on attackPattern. Both ways read
 * currentIndicator, which must be filled first. Shots are taken from freeBulletContainer, placed,
 * initialised and only then activated by Send; RecycleBullet puts them back.
 */
namespace Tallowen.Run.Skills;

/// <summary>Strikes by itself whenever it has rested and the weapon sees somebody.</summary>
public sealed partial class TargetLockSkill : BaseCharacterSkill, IPassiveSkill, IBulletContainer
{
    public string skillName = nameof(TargetLockSkill);
    /// <summary>
    /// Has to suit bulletPrefab: MultipleTarget and MultipleTargetTop take a
    /// GoldPassiveSkillBullet, the others a Bullet, and Take throws if the prefab lacks it.
    /// </summary>
    public AttackPattern attackPattern;

    /// <summary>A <see cref="Bullet"/>; for volleys from the hand and from above a <see cref="GoldPassiveSkillBullet"/>.</summary>
    public required Template bulletPrefab;

    /// <summary>Holds the shots that wait.</summary>
    public required SceneObject freeNode;

    /// <summary>Metres above the place where a shot sets out; above the road for volleys from above.</summary>
    public float bulletShootHeight = 8;

    public float initVelocity = 10;

    /// <summary>How far ahead an empty lane is struck.</summary>
    public Vector3 virtualTargetOffset = new(0, 0, 14);

    /// <summary>One a lane, from left to right.</summary>
    public SceneObject[] shootPoints = [];

    /// <summary>Seconds of real time between the shots of a volley.</summary>
    public float delayTime = 0.15f;

    /// <summary>
    /// The X of each lane, in the order of Road and shootPoints, as one index serves all three.
    /// </summary>
    private static readonly float[] Lanes = [-2.5f, 0, 2.5f];

    /// <summary>
    /// Refilled for each attempt, and read live by Volley between its waits, not copied.
    /// </summary>
    private readonly List<AttackController.BulletIndicator> currentIndicator = new(32);
    private BulletQueue freeBulletContainer = null!;

    public override string SkillName => skillName;

    /// <summary>
    /// Read anew for each shot, so later shots of a volley follow a change; 0 without a player.
    /// </summary>
    private static float AttackPoint => PlayerController.Instance?.attributeConfig.AttackPoint ?? 0;

    public override void ModifyValue(float newValue)
    {
    }

    /// <summary>It has to rest before the first strike.</summary>
    public override void Init()
    {
        base.Init();
        ResetSkill();
    }

    /// <summary>
    /// SkillCoolDown means that the rest is over, not that it is running: true lets the skill
    /// strike, and ResetSkill sets it to false.
    /// </summary>
    public override void OnUpdate()
    {
        base.OnUpdate();
        if (SkillCoolDown) OnAutoTakeSkill();
    }

    public override void RefeshSkill() => ResetSkill();

    public void OnAutoTakeSkill()
    {
        // No boss battle counts as no obstacle. This return and the one for an empty list come
        // before ResetSkill, so the rest is not spent and the next update tries again.
        if (IBossBattle.Instance is { IsTargetInvalid: true } || PlayerController.Instance?.attackController is not { } weapon) return;
        currentIndicator.Clear();
        weapon.GetValidTargets(currentIndicator, attackPattern);
        if (currentIndicator.Count == 0) return;
        ResetSkill();
        TakeSkill();
    }

    public void RecycleBullet(SceneObject instance, Template template) => freeBulletContainer.Recycle(instance);

    protected override void OnAwake()
    {
        base.OnAwake();
        freeBulletContainer = new(freeNode);
    }

    protected override void OnDestroy() => freeBulletContainer.RecycleAll();

    protected override void OnTakeCharacterSkill()
    {
        PlayerController.Instance?.PrepareSkill();
        // Entries for empty lanes may have no target, so a filled list is not enough: at least one
        // valid target is needed, or neither shot nor sound follows.
        if (!HasTarget()) return;
        switch (attackPattern)
        {
            case AttackPattern.DownSingleTarget or AttackPattern.Locked or AttackPattern.ForwardSingleTarget:
                foreach (var target in currentIndicator) Shoot(target);
                break;
            default:
                // Ends a volley that is still running, so two never walk the same list together.
                StopRoutines();
                StartRoutine(Volley());
                break;
        }

        GameAudioManager.GetInstance()?.PlaySingleAudio(AudioName.PassivenSkill);
    }

    private void ResetSkill()
    {
        CurrentTimer = 0;
        SkillCoolDown = false;
        StartCooling();
    }

    private bool HasTarget()
    {
        foreach (var one in currentIndicator)
            if (one.Target is { IsValidTarget: true }) return true;
        return false;
    }

    private void Shoot(in AttackController.BulletIndicator target)
    {
        // Skips an entry without a target or object; the others still get their shots.
        if (target is not { Target: { } aim, obj: { } place }) return;
        var bullet = Take<Bullet>();
        switch (attackPattern)
        {
            case AttackPattern.DownSingleTarget:
                bullet.Owner.WorldPosition = aim.CurrentPosition + new Vector3(0, bulletShootHeight, 0);
                bullet.InitBullet(bulletPrefab, initVelocity, this, target, -Vector3.UnitY, down: true);
                break;
            case AttackPattern.ForwardSingleTarget:
                bullet.Owner.WorldPosition = Owner.WorldPosition + new Vector3(0, bulletShootHeight, 0);
                bullet.InitBullet(bulletPrefab, initVelocity, this, target, Vector3.UnitZ, down: false);
                break;
            default:
                // Of the patterns sent here, only Locked gets this far. Its shot stands where the
                // target is and is not told whom it aims at.
                Stand(bullet, place.WorldPosition);
                break;
        }

        Send(bullet.Owner, bullet.damageArgs, AttackPoint);
    }

    /// <summary>One shot a lane, whether somebody is there or not.</summary>
    private IEnumerator<Wait> Volley()
    {
        // The index is also the lane, so the list must hold its entries from left to right, and no
        // more than there are lanes. Three entries at 0.15 seconds leave at 0, 0.15 and 0.3.
        for (var i = 0; i < currentIndicator.Count; i++)
        {
            if (attackPattern == AttackPattern.MultipleTargetLocked) StandOn(i);
            else Throw(i);
            yield return Wait.RealSeconds(delayTime);
        }
    }

    private void StandOn(int road)
    {
        // With the runner at Z 100 and the default offset, the left lane's aim is (-2.5, 0, 114).
        // It is used only when the lane has no target.
        var (target, aim) = (currentIndicator[road], AimPoint(road));
        var bullet = Take<Bullet>();
        Stand(bullet, target.Target is null ? aim : target.obj!.WorldPosition);
        if (target.Target is null) bullet.SetVirtualTarget(aim);
        Send(bullet.Owner, bullet.damageArgs, AttackPoint);
    }

    private void Stand(Bullet bullet, Vector3 place)
    {
        bullet.Owner.WorldPosition = place;
        bullet.InitBullet(bulletPrefab, initVelocity, this, default, Vector3.UnitZ, down: false);
        bullet.touchGround = true;
    }

    private void Throw(int road)
    {
        // A hand is needed for each lane even for volleys from above, since its Forward gives the
        // direction there too.
        var (target, aim, hand) = (currentIndicator[road], AimPoint(road), shootPoints[road]);
        var isThere = target.Target is not null;
        var bullet = Take<GoldPassiveSkillBullet>();
        // From above, the height replaces Y, so a target's own height does not count; from the
        // hand it is added.
        bullet.Owner.WorldPosition = attackPattern == AttackPattern.MultipleTargetTop
            ? (isThere ? target.obj!.WorldPosition : aim) with { Y = bulletShootHeight }
            : hand.WorldPosition + new Vector3(0, bulletShootHeight, 0);
        bullet.InitBullet(bulletPrefab, initVelocity, this, target, hand.Forward, down: true);
        if (!isThere) bullet.SetVirtualTarget(aim);
        bullet.SetRotation((Road)road);
        // Only these volleys grow with SkillAttackScale: a scale of 0.2 turns 100 points into 120,
        // and without game data they stay 100.
        Send(bullet.Owner, bullet.damageArgs, AttackPoint * (1 + (GameData.Instance?.DataSource.GetFloatParameter(ModifyDataType.SkillAttackScale) ?? 0)));
    }

    /// <summary>Where an empty lane is struck.</summary>
    private Vector3 AimPoint(int road) => new(Lanes[road], 0, Owner.WorldPosition.Z + virtualTargetOffset.Z);

    private T Take<T>()
        where T : Component => freeBulletContainer.Take(bulletPrefab).Get<T>() ?? throw new InvalidOperationException($"{bulletPrefab} is no {typeof(T).Name}");

    /// <summary>
    /// Activates last, so the shot wakes with its place, damage and sender already set.
    /// </summary>
    private static void Send(SceneObject bullet, DamageArgs hit, float damagePoint)
    {
        (hit.damagePoint, hit.sender) = (damagePoint, PlayerController.Instance?.Owner);
        bullet.Active = true;
    }
}
