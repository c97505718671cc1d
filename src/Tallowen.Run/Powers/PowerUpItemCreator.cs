namespace Tallowen.Run.Powers;

/// <summary>Gives what the player has equipped its power in a run: charged by what he does, then fired by a tap or by itself.</summary>
public sealed partial class PowerUpItemCreator : BindableComponent
{
    public const string SourceName = nameof(PowerUpItemCreator);

    /// <summary>Where the shock wave begins, seen from the runner.</summary>
    public Vector3 bulletOffset = new(0, 0.5f, 1);
    public Template? shockWaveTemplate;

    /// <summary>What a run may have; the last one whose stat is above 0 is taken.</summary>
    public ConfigData[] configs = [];
    public WeaponConfigData[] weaponSkillConfigs = [];
    public WeaponConfigData[] characterSkillConfigs = [];

    private ConfigData? validConfig;
    private WeaponConfigData? weaponConfig;
    private WeaponConfigData? characterConfig;

    public PowerUpItemCreator() => TakeWeaponSkillCommand = new RelayCommand(TakeWeaponSkill);

    /// <summary>What charges a power.</summary>
    public enum ConditionType
    {
        PerfectCombo,
        DamageObstacleCombo,
        KillEnemy,
        PerfectCollection,
    }

    /// <summary>What a power does when it is fired.</summary>
    public enum CreateTargetType
    {
        ShiledItem,
        AttackPointItem,
        ScoreConvertItem,
        DangerConvertItem,
        AddBulletItem,
        FireAttackItem,
        InvincibleItem,
        ShockWaveItem,
        PerfectAttackItem,

        /// <summary>Works all the time; it is only shown.</summary>
        StaticItem,
        MagnetItem,
    }

    public static PowerUpItemCreator? Instance => Scene.Find<PowerUpItemCreator>();

    public bool EnablePetView { get; private set => SetProperty(ref field, value); }

    public bool EnableWeaponView { get; private set => SetProperty(ref field, value); }

    /// <summary>How much of the pet's pause is over.</summary>
    public float DownCountRatio { get; private set => SetProperty(ref field, value); }

    /// <summary>What is missing until the power can be fired: 1 is all, 0 nothing.</summary>
    public float ConditionRatio { get; private set => SetProperty(ref field, value); }

    /// <summary>So much of what charges the weapon's power has been done, and so much it takes.</summary>
    public int ConditionCount { get; private set => SetProperty(ref field, value); }

    public int ConditionTarget { get; private set => SetProperty(ref field, value); }

    /// <summary>What charges the weapon's power.</summary>
    public ConditionType WeaponCondition { get; private set => SetProperty(ref field, value); }

    public ICommand TakeWeaponSkillCommand { get; }

    public string PetSkillIcon => validConfig?.iconName ?? "";

    public string WeaponSkillIcon => weaponConfig?.iconName ?? "";

    private static GameDataSourceModel? Sheet => GameData.Instance?.DataSource;

    /// <summary>Charges the weapon's power.</summary>
    public void AddConditionNumber(int number, ConditionType type, bool perfectEffect)
    {
        if (Charged(weaponConfig, type) is not { } power || (perfectEffect && power.creatorType == CreateTargetType.PerfectAttackItem)) return;
        Charge(power, power.ConditionNumber + number);
    }

    public void UpdateConditionNumber(int number, ConditionType type)
    {
        if (Charged(weaponConfig, type) is { } power) Charge(power, number);
    }

    /// <summary>Charges the hero's power; full, it fires by itself.</summary>
    public void AddCharacterSkillConditionNumber(int number, ConditionType type)
    {
        if (Charged(characterConfig, type) is not { } power) return;
        Charge(power, power.ConditionNumber + number);
        Fire(power);
    }

    public void UpdateCharacterSkillConditionNumber(int number, ConditionType type)
    {
        if (Charged(characterConfig, type) is { } power) Charge(power, number);
    }

    /// <summary>Fires the weapon's power if it is charged. Who falls keeps it until he is up again.</summary>
    public void TakeWeaponSkill()
    {
        if (weaponConfig is null || PlayerController.Instance is { IsSkillLocked: true } or { IsDead: true } || !Fire(weaponConfig)) return;
        TaskViewModel.Instance?.AddData(1, KPIType.UseSkillTimes);
    }

    /// <summary>Hidden while he is in a special state.</summary>
    public void SetEnableWeaponView(bool enable) => EnableWeaponView = enable && weaponConfig is not null;

    /// <summary>Starts what a power stands for; pets have a timer of their own.</summary>
    public void CreateEffect(CreateTargetType type, float duration, string iconName, bool isPet)
    {
        if (isPet) return;
        if (type == CreateTargetType.ShockWaveItem) SkillShoot();
        if (NameOf(type) is not { } name || ItemEffectManager.Instance?.AddEffect(name, EffectDisplayType.Collected, force: false) is not { } effect) return;
        effect.ModifyDuration(duration);
        effect.IconName = iconName;
    }

    protected override void OnCreate()
    {
        BindingManager.Instance.AddSource(this, SourceName);
        if (GameData.Instance is { } run) run.OnDataInitialized += Init;
    }

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);

    protected override void OnUpdate(in FrameTime time)
    {
        if (validConfig is not { creatorType: not CreateTargetType.StaticItem } pet) return;
        pet.timer.Update();
        DownCountRatio = pet.timer.NormalizedTime;
        if (pet.timer.IsEnd) pet.timer.Reset();
    }

    private static string? NameOf(CreateTargetType type) => type switch
    {
        CreateTargetType.ShiledItem => nameof(EffectType.ShieldEffect),
        CreateTargetType.AttackPointItem => nameof(EffectType.AttackPointModifyEffect),
        CreateTargetType.ScoreConvertItem => ScoreConvertEffect.Name,
        CreateTargetType.DangerConvertItem => nameof(EffectType.DangerConvertEffect),
        CreateTargetType.FireAttackItem => FireAttackEffect.Name,
        CreateTargetType.InvincibleItem => nameof(EffectType.InvinciblePlayerStateEffect),
        CreateTargetType.PerfectAttackItem => nameof(EffectType.PerfectPlayerStateEffect),
        CreateTargetType.MagnetItem => nameof(EffectType.MagnetEffect),
        _ => null,
    };

    private static WeaponConfigData? Charged(WeaponConfigData? power, ConditionType type) =>
        power is { creatorType: not CreateTargetType.StaticItem } && power.conditionType == type ? power : null;

    private void Init()
    {
        if (Sheet is not { } sheet) return;
        validConfig = configs.LastOrDefault(config => sheet.GetFloatParameter(config.dataType) > 0);
        weaponConfig = weaponSkillConfigs.LastOrDefault(config => sheet.GetFloatParameter(config.dataType) > 0);
        characterConfig = characterSkillConfigs.LastOrDefault(config => sheet.GetFloatParameter(config.dataType) > 0);

        // All runs of a game share them.
        foreach (var power in (ReadOnlySpan<WeaponConfigData?>)[weaponConfig, characterConfig])
            if (power is not null) (power.ConditionNumber, power.CanTakeSkill) = (0, false);
        if (validConfig is not null) validConfig.timer = new Timer(sheet.GetFloatParameter(validConfig.dataType));
        if (weaponConfig is not null)
        {
            (ConditionTarget, WeaponCondition) = (Threshold(weaponConfig, sheet), weaponConfig.conditionType);
            ConditionRatio = weaponConfig.creatorType == CreateTargetType.StaticItem ? 0 : 1;
        }

        EnableWeaponView = weaponConfig is not null;
        EnablePetView = validConfig is { creatorType: not CreateTargetType.StaticItem };
        NotifyPropertyChanged(nameof(WeaponSkillIcon));
    }

    private static int Threshold(WeaponConfigData power, GameDataSourceModel sheet) => (int)MathF.Round(sheet.GetFloatParameter(power.dataType));

    private void Charge(WeaponConfigData power, int count)
    {
        if (count == power.ConditionNumber || power.CanTakeSkill || Sheet is not { } sheet) return;
        power.ConditionNumber = count;
        power.CanTakeSkill = count >= Threshold(power, sheet);
        Show(power, power.CanTakeSkill ? 0 : Maths.Clamp01(1 - (count / sheet.GetFloatParameter(power.dataType))));
    }

    private bool Fire(WeaponConfigData power)
    {
        if (!power.CanTakeSkill) return false;
        power.CanTakeSkill = false;
        power.ConditionNumber = 0;
        Show(power, 1);
        CreateEffect(power.creatorType, power.duration, power.iconName, isPet: false);
        GameGUIInstance.Instance?.PlayPetSkillEffectFx();
        return true;
    }

    /// <summary>There is one gauge: it is the weapon's where there is one.</summary>
    private void Show(WeaponConfigData power, float missing)
    {
        if (power != weaponConfig && weaponConfig is not null) return;
        ConditionRatio = missing;
        ConditionCount = power.ConditionNumber;
    }

    private void SkillShoot()
    {
        if (shockWaveTemplate is null || PlayerController.Instance is not { } runner) return;
        var wave = shockWaveTemplate.Make(active: false);
        wave.WorldPosition = runner.Owner.WorldPosition + bulletOffset;
        wave.Active = true;
    }
}
