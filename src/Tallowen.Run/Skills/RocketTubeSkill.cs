namespace Tallowen.Run.Skills;

/// <summary>One rocket goes up; a moment later three come down ahead of the runner.</summary>
public sealed class RocketTubeSkill : BaseCharacterSkill, IAnimationEventReceiver
{
    public required AttackBox attackBox;
    public required Template bulletPrefab;

    /// <summary>Looks where the big rocket goes.</summary>
    public required SceneObject bigBulletDirection;

    public Vector3 bigBulletScale = Vector3.One;
    public Vector3 smallBulletScale = Vector3.One;
    public Template? boomfx;

    /// <summary>For runners whose rockets pay more.</summary>
    public Template? overrideSkillFx;

    public float bigBulletSpeed = 20;

    /// <summary>Seconds from the start of the big one to the small ones.</summary>
    public float delayDropTime = 0.8f;

    public float smallBulletInitHeight = 10;
    public float smallBulletRandomRadius = 1;

    /// <summary>Metres ahead of the runner where they come down.</summary>
    public float preComputeDistance = 14;

    private readonly List<RocketTubeBullet> recycleList = [];
    private RocketTubeBullet? currentBigBullet;

    /// <summary>The small ones are still to come.</summary>
    private bool bulletShooted;
    private float delayTimer;
    private float damageObstacleExtraScore;
    private float killEnemyExtraScore;
    private Template? currentBoomFx;

    public override string SkillName => nameof(RocketTubeSkill);

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (!bulletShooted) return;
        delayTimer += Clock.Delta;
        if (delayTimer <= delayDropTime) return;
        bulletShooted = false;
        if (currentBigBullet is not null) RecycleBullet(currentBigBullet);
        Drop();
    }

    public void OnNotifyAnimationEvent(string message)
    {
        if (message == "Shoot") ShootBigBullet();
        else if (message == "PlayShootFx") ParticleSystemPlayHelper.PlayFx(skillFx, true);
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        attackBox.SetEnable(false);
        attackBox.DamageEvent += target => Pay(target.Get<IEnemy>() is not null);
    }

    protected override void OnTakeCharacterSkill()
    {
        base.OnTakeCharacterSkill();
        PlayerController.Instance?.animator.Play(animationName, Poses.Arms);
        Arm(attackBox.damage);
        attackBox.SetEnable(true);
        SwitchParticleSystem();
    }

    protected override void OnCharacterSkillEnd()
    {
        attackBox.SetEnable(false);
        if (GameData.Instance?.DataSource.CheckHasAbility(ModifyDataType.SkillShieldDuration, out var seconds) != true) return;
        ItemEffectManager.Instance?.AddEffect(nameof(EffectType.ShieldEffect), EffectDisplayType.Collected, false)?.ModifyDuration(seconds);
    }

    /// <summary>What this runner's rockets pay, and how that looks.</summary>
    private void SwitchParticleSystem()
    {
        var stats = GameData.Instance?.DataSource;
        killEnemyExtraScore = stats?.GetFloatParameter(ModifyDataType.SkillKillExtraScore) ?? 0;
        damageObstacleExtraScore = stats?.GetFloatParameter(ModifyDataType.SkillDamageObstacleScore) ?? 0;
        currentBoomFx = killEnemyExtraScore != 0 ? overrideSkillFx : boomfx;
    }

    private void Pay(bool isEnemy)
    {
        if (GameData.Instance is not { } run) return;
        var bonus = isEnemy ? killEnemyExtraScore : damageObstacleExtraScore;
        ScoreAddController.Instance?.AddScoreItem((int)bonus);
        run.Score += bonus;
    }

    private void ShootBigBullet()
    {
        // A second shot of the same movement: the first is still in the air.
        if (currentBigBullet is not null) RecycleBullet(currentBigBullet);
        var rocket = GetBulletInstance();
        (rocket.Owner.WorldPosition, rocket.Owner.Forward, rocket.Owner.Scale) = (Owner.WorldPosition, bigBulletDirection.Forward, bigBulletScale);
        (rocket.currentSpeed, rocket.useFallSpeed, rocket.usePhysicsDetect, rocket.boomFx) = (bigBulletSpeed, true, false, currentBoomFx);
        (currentBigBullet, delayTimer, bulletShooted) = (rocket, 0, true);
    }

    /// <summary>The one in the runner's own lane hurts.</summary>
    private void Drop()
    {
        if (PlayerController.Instance?.locomotion is not { } runner) return;
        ShootSmallBullet(runner, runner.CurrentLane?.leftSpline, damages: false);
        ShootSmallBullet(runner, runner.CurrentLane?.rightSpline, damages: false);
        ShootSmallBullet(runner, runner.CurrentSpline, damages: true);
    }

    private void ShootSmallBullet(LaneLocomotion runner, Spline? lane, bool damages)
    {
        if (lane is null) return;
        var rocket = GetBulletInstance();
        var land = LandingPoint(lane, runner.CurrentTF);
        var chance = Rng.Run.InSphere() * smallBulletRandomRadius;
        var from = land + new Vector3(chance.X, chance.Y + smallBulletInitHeight, chance.Y);
        from.Y = MathF.Max(from.Y, smallBulletInitHeight);
        (rocket.Owner.WorldPosition, rocket.Owner.Forward, rocket.Owner.Scale) = (from, land - from, smallBulletScale);
        (rocket.currentSpeed, rocket.useFallSpeed, rocket.usePhysicsDetect, rocket.boomFx) = (0, true, true, currentBoomFx);
        (rocket.landPosition, rocket.args, rocket.enableDamgeBox) = (land, attackBox.damage, damages);
    }

    /// <summary>Ahead of the runner, over the joint to the next piece; at the end of the track it is that end.</summary>
    private Vector3 LandingPoint(Spline lane, float tf)
    {
        var distance = lane.DistanceAt(tf) + preComputeDistance;
        if (distance > lane.Length && SplinePathHelper.GetNextSpline(lane) is { } next) (distance, lane) = (distance - lane.Length, next);
        return lane.Owner.ToWorld(lane.PositionAt(lane.TfAt(MathF.Min(distance, lane.Length))));
    }

    private RocketTubeBullet GetBulletInstance()
    {
        if (recycleList.Count == 0)
        {
            var made = bulletPrefab.Make().Get<RocketTubeBullet>()!;
            made.BulletBoom += RecycleBullet;
            made.DamagedEnemy += target => Pay(target is IEnemy);
            return made;
        }

        var rocket = recycleList[0];
        recycleList.RemoveAt(0);
        rocket.ResetLifeTimer();
        rocket.Owner.Active = true;
        return rocket;
    }

    private void RecycleBullet(RocketTubeBullet rocket)
    {
        if (rocket == currentBigBullet) currentBigBullet = null;
        if (recycleList.Contains(rocket)) return;
        rocket.Owner.Active = false;
        recycleList.Add(rocket);
    }
}
