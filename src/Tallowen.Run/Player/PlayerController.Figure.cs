namespace Tallowen.Run.Player;

/// <content>How he looks while he does it: animators, dust and flashes.</content>
public sealed partial class PlayerController
{
    private const string LeftFoot = "LeftFoot";
    private const string RightFoot = "RightFoot";
    private const string LeftAttack = "LeftAttack";
    private const string RightAttack = "RightAttack";

    /// <summary>Seconds that he needs to the middle of his own dust.</summary>
    private const float BurstLead = 0.07f;

    // What the tags of his animator's states are watched by.
    private static readonly int RollTagHash = Hash.Of("Roll");
    private static readonly int JumpTagHash = Hash.Of("Jump");
    private static readonly int HurtTagHash = Hash.Of("Hit");
    private static readonly int AttackTagHash = Hash.Of("Attack");
    private static readonly int ThrowTaghash = Hash.Of("Throw");
    private static readonly int AirAttackTagHash = Hash.Of("AirAttack");
    private static readonly int BossCounterAttackTagHash = Hash.Of("BossCounterAttack");

    public ParticleEffect? runFx;
    public ParticleEffect? boostFx;
    public ParticleEffect? glideFx;
    public ParticleEffect? normalGlideFx;
    public ParticleEffect? airAttackFx;
    public ParticleEffect? skillChargeFx;

    /// <summary>The flame behind a flying hero.</summary>
    public SceneObject? engineFx;

    // Bursts, taken from the scene's pool.
    public Template hitFx = GameEffects.Hit;
    public Template collideFx = GameEffects.HeavyHit;
    public Template collectFx = GameEffects.PickUp;
    public Template landedFx = GameEffects.LandDust;
    public Template jumpFx = GameEffects.JumpPuff;

    /// <summary>Each step of the giant.</summary>
    public Template footFx = GameEffects.LandDust;

    /// <summary>Each step at full pace.</summary>
    public Template stepFx = GameEffects.StepDust;

    /// <summary>Adapts the run to his pace; without force only when that has changed.</summary>
    public void UpdateRunAnimationSpeed(bool force)
    {
        if (mainAnimator is not { IsReady: true } || giant.inGaint || ignoreUpdateAnimationSpeed) return;
        var speed = MoveSpeed;
        var isUsual = MathUtility.Approximately(speed, moveSpeedBackup, 0.001f);
        if (isUsual && !force && mainAnimator.Get(Cues.Speed) == 0) return;
        animator.SetFloat(Cues.Speed, speed < speedRange.X ? -Maths.Clamp01((speedRange.X - speed) / speedRange.X)
            : isUsual ? 0 : Maths.Clamp01((speed - speedRange.X) / (speedRange.Y - speedRange.X)));
    }

    public void SetMoveAnimationSpeed(float speed)
    {
        if (animator.IsActive) animator.SetFloat(Cues.Speed, speed);
    }

    public void ResetAnimator(bool resetAttack)
    {
        animator.ResetAnimator();
        if (resetAttack && attackController is { } weapon) weapon.IsAttackValid = false;
    }

    public void UpdateAnimator(float deltaTime) => animator.UpdateAnimator(deltaTime);

    /// <summary>Takes over a new model.</summary>
    public void UpdatePlayerAnimator(SceneObject animatorRoot)
    {
        animator = customization.animatorController;
        mainAnimator = animatorRoot.Get<Animator>();
        animatorStateController = animatorRoot.Get<AnimatorStateController>();
        if (animatorStateController is null) return;
        animatorStateController.BindTagLayer(RollTagHash, Poses.Air);
        animatorStateController.BindTagLayer(JumpTagHash, Poses.Air);
        animatorStateController.BindTagLayer(HurtTagHash, Poses.Hurt);
        animatorStateController.BindTagLayer(AttackTagHash, Poses.Arms);
        animatorStateController.BindTagLayer(ThrowTaghash, Poses.Arms);
        animatorStateController.BindTagLayer(AirAttackTagHash, Poses.Arms);
        animatorStateController.BindTagLayer(BossCounterAttackTagHash, Poses.Arms);
    }

    public void SyncMoveAnimation()
    {
        animator.Play(Poses.Run, Poses.Legs);
        animator.Play(Poses.Null, Poses.Side);
    }

    public void TurnAround() => animator.Play(Poses.Upgrade, Poses.Legs);

    public void PlayerHappy() => animator.SetTrigger(Cues.Happy);

    /// <summary>Moves the arm with the automatic weapon.</summary>
    public void Attack(bool flag)
    {
        // A leap has played the same movement at its own pace.
        if (flag) animator.SetFloat(Cues.PreAttackSpeed, attackController?.attackAnimationSpeed ?? 1);
        animator.Play(!flag ? Poses.Null : customization.WeaponType == WeaponConfig.WeaponType.DoubleHand ? Poses.DoubleAttack : Poses.Attack, Poses.Weapon);
    }

    public void PrepareSkill()
    {
        animator.Play(Poses.NormalSkill, Poses.Arms);
        ParticleSystemPlayHelper.PlayFx(skillChargeFx, true);
    }

    public void PlayCollectFx() => Burst(collectFx, 0.8f);

    public void PlayBumperAnimation() => animator.SetTrigger(Cues.BumperJump);

    /// <summary>Shows him again after an intro.</summary>
    public void EnableModel()
    {
        if (Hsm.In(PlayerControllerStateName.PrepareDriveState)) return;
        foreach (var renderer in renders) renderer.Enabled = true;
        customization.SetEnablePet(true);
        if (shadow is not null) shadow.Active = true;
    }

    /// <summary>His clips tell when a foot comes down and when a weapon strikes.</summary>
    [Message]
    public void PlayFx(string message)
    {
        switch (message)
        {
            case LeftFoot or RightFoot when giant.inGaint:
                Burst(footFx, 0);
                FootTrample();
                break;
            case LeftFoot or RightFoot when IsGrounded && MoveSpeed > 1:
                voice?.Play(RunnerVoice.Move.Foot);
                Burst(stepFx, 0);
                break;
            case LeftAttack or RightAttack: customization.PlayAttackFx(message == LeftAttack); break;
        }
    }

    [Message]
    public void FootTrample() => giant.Trample();

    [Message]
    public void NotifyAnimationEvent(string message) => (skillManager?.CharacterSkill as IAnimationEventReceiver)?.OnNotifyAnimationEvent(message);

    /// <summary>A short effect that stays where it was made: a little ahead, so that he runs through it and doesn't leave it behind unseen.</summary>
    internal void Burst(Template effect, float height) =>
        ParticlePool.Instance?.CreateFx(effect, Owner.WorldPosition + new Vector3(0, height, MoveSpeed * BurstLead), Quaternion.Identity);
}
