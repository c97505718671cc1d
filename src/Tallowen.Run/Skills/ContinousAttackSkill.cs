namespace Tallowen.Run.Skills;

/// <summary>Hits all that comes near the runner for a while; what is seen of it leaves his hands and goes along the road with him.</summary>
public sealed class ContinousAttackSkill : BaseCharacterSkill
{
    /// <summary>The hero's arms, and the time in which they move while the game stands still.</summary>
    private const int AnimationLayer = Poses.Arms;

    public string skillName = "";
    public required AttackBox attackBox;

    /// <summary>Clears the way meanwhile.</summary>
    public RoadSweep? sweep;

    /// <summary>Grows what is seen of it, and lets it go.</summary>
    public Animator? fxAnimator;

    /// <summary>Seconds that it is still seen afterwards.</summary>
    public float fxDisableTime = 1;

    public FollowType followType;

    /// <summary>Layers that it can stand on.</summary>
    public int ground = Layers.Mask(Layers.Ground, Layers.Environment);

    private readonly List<SceneObject> belongings = [];
    private Timer fxTimer;
    private bool enableDelay;
    private int extraSkillCount;
    private int runnintTimeSkillCount;
    private float damageScale = 1;
    private SceneObject? parentNode;
    private float xPosition;
    private float yPosition;

    public enum FollowType
    {
        /// <summary>It stays where it was let go.</summary>
        None,
        FollowBoth,

        /// <summary>In the middle of the road.</summary>
        FollowZAxis,

        /// <summary>On the lane and at the height where it began.</summary>
        XOZAxis,
    }

    public override string SkillName => skillName;

    private static GameDataSourceModel? Stats => GameData.Instance?.DataSource;

    private static float ObstacleWorth => 1 + Stat(ModifyDataType.SkillDamageObstacleScore);

    private SceneObject? Seen => skillFx?.Owner;

    /// <summary>It hits harder; how long it works is its own affair.</summary>
    public override void ModifyValue(float newValue)
    {
        if (newValue > 0) damageScale = newValue;
    }

    public override void Init()
    {
        coolDownTime -= coolDownTime * Stat(ModifyDataType.SkillCoolDown);
        base.Init();
        extraSkillCount = (int)MathF.Round(Stat(ModifyDataType.ExtraSkillCount));
        OnCoolDown += ResetSkillCount;
    }

    public override void OnUpdate()
    {
        Follow();
        base.OnUpdate();
        if (!enableDelay) return;
        fxTimer.Update();
        if (!fxTimer.IsEnd) return;
        ParticleSystemPlayHelper.PlayFx(skillFx, false);
        enableDelay = false;
    }

    public override bool SkillCanTake() => base.SkillCanTake() && !enableDelay;

    protected override void OnAwake()
    {
        base.OnAwake();
        SetVolumes(false);
        attackBox.DamageEvent += OnDamage;
        fxTimer = new(fxDisableTime);
    }

    // The volumes stay with the runner when the rest goes its own way.
    protected override void OnStart()
    {
        belongings.Add(attackBox.Owner);
        if (sweep is not null) belongings.Add(sweep.Owner);
        if (SkillManager.Instance is { } manager)
            foreach (var volume in belongings) volume.SetParent(manager.Owner, keepWorldPose: false);
        if (Seen is { } seen) belongings.Add(seen);
    }

    protected override void OnDestroy()
    {
        foreach (var thing in belongings) thing.Destroy();
    }

    protected override void OnSkillPrepare()
    {
        SkillHintController.Instance?.EnableSkillHint();
        if (PlayerController.Instance is not { } runner) return;
        runner.ResetAnimator(resetAttack: false);
        if (runner.customization.Customer.weaponSkillContinous) runner.animator.Play(animationName, AnimationLayer);
    }

    protected override void PrepareStateAction() => PlayerController.Instance?.UpdateAnimator(Clock.RealDelta);

    protected override void OnTakeCharacterSkill()
    {
        base.OnTakeCharacterSkill();
        Arm(attackBox.damage, damageScale);
        SetVolumes(true);
        ParticleSystemPlayHelper.PlayFx(skillFx, true);
        fxAnimator?.SetTrigger("StartSkill");
        SkillHintController.Instance?.DisableSkillHint();
        LetGo();
        enableDelay = false;
        if (HeroSound is { } sound) GameAudioManager.GetInstance()?.PlaySingleAudio(sound);
    }

    protected override void OnCharacterSkillEnd()
    {
        SkillHintController.Instance?.DisableSkillHint();
        SetVolumes(false);
        fxAnimator?.SetTrigger("EndSkill");
        enableDelay = true;
        fxTimer.Reset();
        if (runnintTimeSkillCount > 0)
        {
            runnintTimeSkillCount--;
            CurrentUseTimes = 0;
            CurrentTimer = coolDownTime;
            SkillCoolDown = EnableSkillFx = true;
        }

        if (parentNode is not null) Seen?.SetParent(parentNode, keepWorldPose: false);
        LeaveAttackBonus();
        if (HeroSound is { } sound) GameAudioManager.GetInstance()?.StopSingleAudio(sound);
    }

    private static float Stat(ModifyDataType type) => Stats?.GetFloatParameter(type) ?? 0;

    /// <summary>Also when the second hero runs: each has a skill of his own.</summary>
    private AudioName? HeroSound => GameData.Instance is not { UseExternalData: true }
        ? null
        : skillName switch
        {
            nameof(SkillType.TornadoSkill) => AudioName.RoleSkillTornado,
            nameof(SkillType.ArrowstormSkill) => AudioName.RoleSkillCrazyVolley,
            nameof(SkillType.FirestormSkill) => AudioName.RoleSkillExcalibur,
            nameof(SkillType.MusicSkill) => AudioName.RoleSkillDeadfulMelody,
            nameof(SkillType.IceSkill) => AudioName.RoleSkillWaterIceTears,
            _ => null,
        };

    private void SetVolumes(bool on)
    {
        // First the way: a pile flies only from the first hit.
        if (sweep is not null) (sweep.Owner.Active, sweep.multiplier) = (on, ObstacleWorth);
        attackBox.SetEnable(on);
    }

    /// <summary>Uses that need no wait come back with each full one.</summary>
    private void ResetSkillCount() => runnintTimeSkillCount = extraSkillCount;

    private void LetGo()
    {
        if (Seen is not { } seen) return;
        parentNode ??= seen.Parent;
        seen.SetParent(parentNode, keepWorldPose: false);
        (seen.Position, seen.Rotation) = (Vector3.Zero, Quaternion.Identity);
        seen.SetParent(null, keepWorldPose: true);
        var at = seen.WorldPosition;
        (xPosition, yPosition) = (at.X, Physics.RayCast(at + new Vector3(0, 2, 0), -Vector3.UnitY, 10, ground, out var hit) ? hit.Point.Y : at.Y);
        if (followType == FollowType.None) seen.WorldPosition = new(0, yPosition, at.Z);
    }

    private void Follow()
    {
        if ((SkillStateProperty != SkillState.TakingState && !enableDelay) || parentNode is null || Seen is not { } seen) return;
        var at = parentNode.WorldPosition;
        switch (followType)
        {
            case FollowType.XOZAxis: seen.WorldPosition = new(xPosition, yPosition, at.Z); break;
            case FollowType.FollowZAxis: seen.WorldPosition = new(0, 0, at.Z); break;
            case FollowType.FollowBoth: seen.WorldPosition = at; break;
        }
    }

    private static void LeaveAttackBonus()
    {
        var seconds = Stat(ModifyDataType.TookSkillATKDuration);
        if (seconds <= 0) return;
        if (ItemEffectManager.Instance?.AddEffect(nameof(EffectType.AttackPointModifyEffect), EffectDisplayType.None, false) is ScoreModifyEffect bonus)
        {
            bonus.ModifyDuration(seconds);
            bonus.ModifyValue(2);
            bonus.oprationType = ScoreModifyEffect.OprationType.Multiple;
        }

        GameData.Instance?.Refresh();
    }

    private void OnDamage(SceneObject target)
    {
        SkillScore.Pay(target);
        var hit = target.Get<IDamageable>();
        OnDamagedTarget(hit);
        if (hit is BreakableEnement breakable) breakable.multiplier = ObstacleWorth;
        else if (hit is KnockOutController thrown) thrown.multiplier = ObstacleWorth;
    }
}
