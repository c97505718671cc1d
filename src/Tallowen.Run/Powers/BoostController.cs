namespace Tallowen.Run.Powers;

/// <summary>Lets a boosting or giant runner break what he touches, and keeps the energy of small boosts.</summary>
public sealed class BoostController : BindableComponent
{
    public const string SourceName = nameof(BoostController);

    public required AttackBox attackBox;
    public AttackBox? gaintAttackBox;
    public AttackBox? accelerationAttackBox;

    /// <summary>What the last blow of a boost reaches.</summary>
    public int damageLayer = Layers.Mask(Layers.Default, Layers.Enemy, Layers.Bullets);
    public float damageRadius = 10;

    /// <summary>Seconds for which he still breaks things behind an acceleration pad.</summary>
    public float attackBoxDisableDuration = 1;
    public float smallBoostDuration = 1;
    public float maxEnergy = 100;

    /// <summary>What a small boost costs on foot, and in the car.</summary>
    public float consumeValue = 10;
    public float carConsumeValue = 10;
    public float energyRecoverSpeed = 5;
    public ParticleEffect? boostFx;
    public ParticleEffect? carBoostFx;
    public ParticleEffect? resumeEnergyFx;

    /// <summary>The trail of the next boost alone.</summary>
    public ParticleEffect? runningTimeBoostFx;

    private readonly Collider[] reached = new Collider[20];
    private readonly DamageArgs lastBlow = new();
    private Timer disableAttackBoxTimer;
    private bool enableDelayDisableAttackBox;
    private bool canSmallBoost;
    private bool enableSmallBoost;
    private float smallBoostTimer;
    private float energyRecoverTimer;
    private float energy;

    /// <summary>A small boost is over.</summary>
    public event Action? smallBoostEnd;

    public enum AttackType
    {
        None,
        Boost,
        Gaint,
    }

    /// <summary>Who needs the energy, and shows it.</summary>
    public enum OwnerType
    {
        Car,
        Player,
    }

    public bool BoostEnabled { get; private set; }

    public float Energy
    {
        get => energy;
        private set
        {
            if (SetProperty(ref energy, value)) EnergyAmount = Maths.Clamp01(value / maxEnergy);
        }
    }

    /// <summary>From 0 to 1.</summary>
    public float EnergyAmount { get; private set => SetProperty(ref field, value); }

    public bool DisplayEnergy { get; private set => SetProperty(ref field, value); }

    public bool DisplayPlayerEnergy { get; private set => SetProperty(ref field, value); }

    public void StartBoost(AttackType type)
    {
        BoostEnabled = true;

        // Begun right before a hole: nobody who boosts can jump.
        LevelManager.Instance?.currentBrokenRoad?.EnableRoad();
        if (type == AttackType.Gaint) gaintAttackBox?.SetEnable(true);
        if (type != AttackType.Boost) return;
        attackBox.SetEnable(true);
        ShowSpeedLines(true);
        ParticleSystemPlayHelper.PlayFx(runningTimeBoostFx, true);
    }

    public void EndBoost(AttackType type)
    {
        if (type == AttackType.Gaint) gaintAttackBox?.SetEnable(false);
        if (type == AttackType.Boost)
        {
            StrikeAround();
            attackBox.SetEnable(false);
            ParticleSystemPlayHelper.PlayFx(runningTimeBoostFx, false);
            runningTimeBoostFx = boostFx;
        }

        BoostEnabled = false;
        ShowSpeedLines(false);
    }

    public void EnableAccelerationZoneAttack(bool enable, GenericAttackType attackType)
    {
        enableDelayDisableAttackBox = !enable;
        disableAttackBoxTimer = new Timer(attackBoxDisableDuration);
        if (!enable || accelerationAttackBox is not { } box) return;
        box.damage.attackType = attackType;
        box.SetEnable(true);
    }

    /// <summary>There is energy enough, also in the car.</summary>
    public bool CanSmallBoost() => energy >= consumeValue;

    public void StartSmallBoost()
    {
        if (enableSmallBoost) return;
        var isDriving = PlayerController.Instance is { IsDriving: true };
        if (isDriving) ParticleSystemPlayHelper.PlayFx(carBoostFx, true);
        Energy -= isDriving ? carConsumeValue : consumeValue;
        enableSmallBoost = true;
        ShowSpeedLines(true);
    }

    /// <summary>Small boosts are possible from now on, with all energy; or not any more.</summary>
    public void EnableCanSmallBoost(bool flag, OwnerType ownerType)
    {
        canSmallBoost = flag;
        energy = maxEnergy;
        EnergyAmount = 1;
        DisplayPlayerEnergy = flag && ownerType == OwnerType.Player;
        DisplayEnergy = flag && ownerType == OwnerType.Car;
    }

    public void ResumeEnergy(float amount)
    {
        Energy = Math.Clamp(energy + amount, 0, maxEnergy);
        ParticleSystemPlayHelper.PlayFx(resumeEnergyFx, true);
    }

    protected override void OnStart()
    {
        attackBox.SetEnable(false);
        gaintAttackBox?.SetEnable(false);
        accelerationAttackBox?.SetEnable(false);
        attackBox.damage.sender = Owner;
        if (gaintAttackBox is not null) gaintAttackBox.damage.sender = Owner;
        runningTimeBoostFx = boostFx;
        BindingManager.Instance.AddSource(this, SourceName);
    }

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);

    protected override void OnUpdate(in FrameTime time)
    {
        if (enableSmallBoost && (smallBoostTimer += time.Delta) > smallBoostDuration) EndSmallBoost();
        if (canSmallBoost && (energyRecoverTimer += time.Delta) > 0.1f)
        {
            Energy = Math.Clamp(energy + (energyRecoverTimer * energyRecoverSpeed), 0, maxEnergy);
            energyRecoverTimer = 0;
        }

        if (!enableDelayDisableAttackBox) return;
        disableAttackBoxTimer.Update();
        if (!disableAttackBoxTimer.IsEnd) return;
        enableDelayDisableAttackBox = false;
        accelerationAttackBox?.SetEnable(false);
    }

    private static void ShowSpeedLines(bool show) => CameraEffectManager.GetInstance()?.StartScreenEffect(CameraEffectManager.SpeedLine, show);

    private void EndSmallBoost()
    {
        smallBoostTimer = 0;
        enableSmallBoost = false;
        ShowSpeedLines(false);
        if (PlayerController.Instance is { } runner)
        {
            runner.EndSmallBoost();
            if (runner.IsDriving) ParticleSystemPlayHelper.PlayFx(carBoostFx, false);
        }

        smallBoostEnd?.Invoke();
    }

    /// <summary>He comes to a halt with a bang.</summary>
    private void StrikeAround()
    {
        var count = Physics.Overlap(Owner.WorldPosition, damageRadius, damageLayer, reached);
        for (var i = 0; i < count; i++)
        {
            lastBlow.CopyFrom(attackBox.damage);
            if (reached[i].Owner.ActiveInScene && reached[i].Entity != Owner) reached[i].Entity.Get<IDamageable>()?.Damage(lastBlow);
            reached[i] = null!;
        }
    }
}
