namespace Tallowen.Run.Powers;

/// <summary>Lets a boosting or giant runner break what he touches.</summary>
public sealed class BoostController : Component
{
    public required AttackBox attackBox;
    public AttackBox? gaintAttackBox;
    public AttackBox? accelerationAttackBox;
    public ParticleEffect? boostFx;

    /// <summary>Seconds for which he still breaks things behind an acceleration pad.</summary>
    public float attackBoxDisableDuration = 1;

    private Timer? disableAttackBoxTimer;

    public enum AttackType
    {
        None,
        Boost,
        Gaint,
    }

    public bool BoostEnabled { get; private set; }

    public void StartBoost(AttackType type)
    {
        BoostEnabled = true;
        if (type == AttackType.Gaint) gaintAttackBox?.SetEnable(true);
        if (type == AttackType.Boost) SetBoost(true);
    }

    public void EndBoost(AttackType type)
    {
        if (type == AttackType.Gaint) gaintAttackBox?.SetEnable(false);
        if (type == AttackType.Boost) SetBoost(false);
        BoostEnabled = false;
    }

    public void EnableAccelerationZoneAttack(bool enable, GenericAttackType attackType)
    {
        if (accelerationAttackBox is not { } box) return;
        disableAttackBoxTimer = enable ? null : new Timer(attackBoxDisableDuration);
        if (!enable) return;
        box.damage.attackType = attackType;
        box.SetEnable(true);
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (disableAttackBoxTimer is not { } timer) return;
        timer.Update();
        disableAttackBoxTimer = timer;
        if (!timer.IsEnd) return;
        accelerationAttackBox?.SetEnable(false);
        disableAttackBoxTimer = null;
    }

    private void SetBoost(bool enable)
    {
        attackBox.SetEnable(enable);
        CameraEffectManager.GetInstance()?.StartScreenEffect(CameraEffectManager.SpeedLine, enable);
        ParticleSystemPlayHelper.PlayFx(boostFx, enable);
    }
}
