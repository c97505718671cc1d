namespace Tallowen.Run.Combat.Weapon;

/// <summary>The runner's automatic weapon: while he runs it shoots at the nearest enemy ahead, and now and then sends letters after others.</summary>
public sealed partial class AttackController : Component, IBulletContainer
{
    /// <summary>How far beside him a shot over three lanes still finds somebody.</summary>
    private const float SpreadReach = Landscape.Lane + 0.01f;

    /// <summary>Metres that a shot without a target flies.</summary>
    private const float FreeShot = 20;

    private const int ReadyShots = 12;
    private const int ReadyLetters = 6;

    /// <summary>Sees who comes into range.</summary>
    public SensorController? targetSensor;
    public Template bulletPrefab = WeaponShots.Default;

    /// <summary>The letters; null sends none.</summary>
    public Template? targetLockPrefab;

    /// <summary>Left and right.</summary>
    public SceneObject[] shootPoints = [];

    /// <summary>Where arrows leave in a bow episode.</summary>
    public SceneObject? bowShootPoint;

    /// <summary>Spent shots wait below it.</summary>
    public SceneObject? freeNode;
    public DamageArgs damage = new();

    /// <summary>Seconds between two shots.</summary>
    public float attackFrequency = 0.35f;

    /// <summary>In the world: far above the runner's own pace, or he would overtake his shots.</summary>
    public float velocity = 40;
    public float attackSpeedScale = 1;

    /// <summary>Seconds in which he swings for two shots.</summary>
    public float attackAnimationDuration = 0.84f;

    /// <summary>From a pace of shots to a pace of his arm.</summary>
    public Vector2 attackSpeedRange = new(1, 2);
    public Vector2 attackAnimationSpeedRange = new(1, 1.8f);

    /// <summary>Letters are for those farther than this.</summary>
    public float minDistance = 12;
    public float targetLockFrequency = 3;
    public float targetLockVelocity = 30;

    /// <summary>Each shot is three, one a lane.</summary>
    public bool enableMultipleBullet;
    public float vituralTargetOffsetZ = 20;

    /// <summary>The three fly to that distance, wherever the target is.</summary>
    public bool useOffsetZ;

    /// <summary>Shoots all the time, to look at it.</summary>
    public bool enableDebug;
    public bool debugFlag = true;

    private readonly List<BulletIndicator> volley = new(3);
    private BulletQueue freeBulletContainer = null!;
    private PlayerController owner = null!;
    private Timer timer;
    private Timer missileTimer;
    private bool isAttackValid;
    private bool isLeftShootPoint;

    /// <summary>How fast he swings it.</summary>
    public float attackAnimationSpeed = 1;

    /// <summary>He is shooting; a change moves his arm.</summary>
    public bool IsAttackValid
    {
        get => isAttackValid;
        set
        {
            if (isAttackValid == value) return;
            isAttackValid = value;
            if (value) isLeftShootPoint = false;
            owner.Attack(value);
        }
    }

    /// <summary>Whom he is shooting at, or nobody.</summary>
    public ISlicableTarget? CurrentTarget => IsAttackValid ? aimedAt.Target : null;

    private SceneObject Muzzle => shootPoints[isLeftShootPoint ? 0 : 1];

    /// <summary>Places the two muzzles, one on each side of him.</summary>
    public void SetShootPosition(Vector3 position)
    {
        shootPoints[0].Position = position with { X = -position.X };
        shootPoints[1].Position = position;
    }

    /// <summary>Brings the next shot forward, unless he is boosting.</summary>
    public void ForceRefreshAttack()
    {
        if (owner.IsBoostMoving) IsAttackValid = false;
        else timer.IncreaseTimer(attackFrequency);
    }

    /// <summary>Changes what he shoots: letters between the shots or none, one shot or one for each lane.</summary>
    public void Load(Template shot, Template? letter, bool isMultiple)
    {
        (bulletPrefab, targetLockPrefab, enableMultipleBullet) = (shot, letter, isMultiple);
        if (freeBulletContainer is null) return;
        Prepare(shot);
        if (letter is not null) freeBulletContainer.Prepare(letter, ReadyLetters);
    }

    /// <summary>Makes shots ahead, so that none is made while he runs.</summary>
    public void Prepare(Template shot) => freeBulletContainer.Prepare(shot, ReadyShots);

    public void RecycleBullet(SceneObject instance, Template template) => freeBulletContainer.Recycle(instance);

    public override IEnumerable<string> Problems()
    {
        if (freeNode is null || targetSensor is null) yield return "A weapon needs a sensor, and a place for spent shots";
        if (shootPoints.Length != 2) yield return "A weapon has two muzzles";
        if (attackSpeedRange.X == attackSpeedRange.Y) yield return "The paces of shots must differ";
    }

    protected override void OnCreate()
    {
        owner = Owner.Get<PlayerController>()!;
        freeBulletContainer = new BulletQueue(freeNode ?? Owner);
        timer = new Timer(attackFrequency / attackSpeedScale);
        missileTimer = new Timer(targetLockFrequency);
        if (targetSensor is not null)
        {
            targetSensor.TriggerEnter += TargetEnter;
            targetSensor.TriggerExit += TargetExit;
        }

        // The bonus makes his arm faster, not his shots.
        if (GameData.Instance is { UseExternalData: true, DataSource: var sheet }) attackSpeedScale += sheet.GetFloatParameter(ModifyDataType.AttackSpeed);
        attackAnimationSpeed = attackAnimationDuration / (attackFrequency * 2) * ReSampleAnimationSpeed(attackSpeedScale);
    }

    protected override void OnStart()
    {
        Prepare(bulletPrefab);
        if (targetLockPrefab is not null) freeBulletContainer.Prepare(targetLockPrefab, ReadyLetters);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (enableDebug)
        {
            timer.Update();
            if (!timer.IsEnd) return;
            timer.Reset();
            IsAttackValid = debugFlag;
            Attack(default);
            return;
        }

        aimedAt = owner.IsValidAttackState && CheckHasValidTarget() ? GetClosestTarget() : default;
        IsAttackValid = aimedAt.Target is not null;
        if (!IsAttackValid) return;
        timer.Update();
        missileTimer.Update();
        if (!timer.IsEnd) return;
        timer.Reset();
        Attack(aimedAt);
        if (!missileTimer.IsEnd) return;
        missileTimer.Reset();
        TargetLockAttack();
    }

    private float ReSampleAnimationSpeed(float speed) =>
        attackAnimationSpeedRange.X
            + ((speed - attackSpeedRange.X) * (attackAnimationSpeedRange.Y - attackAnimationSpeedRange.X) / (attackSpeedRange.Y - attackSpeedRange.X));

    private void Attack(in BulletIndicator target)
    {
        GameAudioManager.GetInstance()?.PlayMultipleAudio(AudioName.Attack, this);
        var (muzzle, left) = (Muzzle, isLeftShootPoint);
        isLeftShootPoint = !left;
        if (enableMultipleBullet)
        {
            AttackMultipleBullet(target, muzzle, left);
            return;
        }

        var bullet = Shoot(muzzle, target);
        if (target.Target is null) bullet.SetVirtualTarget(muzzle.WorldPosition + new Vector3(0, 0, FreeShot));
        bullet.PlayFx(!left);
    }

    /// <summary>One for each lane, from the same hand.</summary>
    private void AttackMultipleBullet(in BulletIndicator target, SceneObject muzzle, bool left)
    {
        var runner = owner.Owner.WorldPosition;
        var point = target.Target?.CurrentPosition ?? muzzle.WorldPosition;
        if (useOffsetZ || target.Target is null) point.Z = runner.Z + vituralTargetOffsetZ;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1, 0])
        {
            var bullet = Shoot(muzzle, default);
            bullet.PlayFx(left);
            bullet.SetVirtualTarget(point with { X = runner.X + (side * Landscape.Lane) });
        }
    }

    private Bullet Shoot(SceneObject muzzle, in BulletIndicator target)
    {
        var bullet = Take(bulletPrefab, muzzle).Get<Bullet>()!;
        bullet.InitBullet(bulletPrefab, velocity, this, target);
        bullet.damageArgs.CopyFrom(damage);
        return bullet;
    }

    /// <summary>Sends a letter to somebody on each lane.</summary>
    private void TargetLockAttack()
    {
        if (targetLockPrefab is null) return;
        volley.Clear();
        GetClosestTargets(volley);
        var launched = TargetLockSkill.Road.Left;
        foreach (var target in volley)
        {
            if (target.Target is null) continue;
            var missile = Take(targetLockPrefab, Muzzle).Get<TargetLockMissile>()!;
            isLeftShootPoint = !isLeftShootPoint;
            missile.Init(targetLockPrefab, targetLockVelocity, this, target, launched++);
            missile.damageArgs.CopyFrom(damage);
        }
    }

    private SceneObject Take(Template template, SceneObject muzzle)
    {
        var shot = freeBulletContainer.Take(template);
        shot.WorldPosition = muzzle.WorldPosition;
        shot.Active = true;
        return shot;
    }
}
