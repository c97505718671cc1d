/*
 * Holds the runner's hearts and attack strength and tells bound views when they change. Hearts go
 * through the HP setter, which keeps them between 0 and hpConfig; Reset and ResetWithHP therefore
 * settle hpConfig first. AttackPoint is pushed out to the attack boxes and the weapon instead of
 * being read by them. BindSource has to be called with true before views can find this object
 * under BindName.
 */
namespace Tallowen.Run.Player;

/// <summary>The runner's hearts and strength, as the screen shows them.</summary>
public sealed class PlayerConfig : BindableComponent
{
    public const string BindName = "PlayerAttrModel";

    /// <summary>All that hits with the runner's strength.</summary>
    public AttackBox[] attackBoxs = [];
    public AvailableTargets? sliceAttackBox;
    public CounterController? counterAttackBox;

    /// <summary>The most hearts he can have.</summary>
    public float hpConfig = 3;

    private float hp;
    private float normalizedHP;
    private float attackPoint = 1;
    private bool enableRelayView;
    private bool enableVictoryView;

    public float HP
    {
        get => hp;
        set
        {
            // HPCount is derived from hp, so it needs its own notice, sent only when hp really
            // changed. hpConfig must not be negative, or Math.Clamp throws.
            if (SetProperty(ref hp, Math.Clamp(value, 0, hpConfig))) NotifyPropertyChanged(nameof(HPCount));
        }
    }

    public int HPConfig => (int)MathF.Round(hpConfig);

    /// <summary>
    /// Rounded for display only: at 0.4 hearts it gives 0 while IsDead is still false.
    /// </summary>
    public int HPCount => (int)MathF.Round(hp);

    /// <summary>For bars that are moved by hand.</summary>
    public float NormalizedHP
    {
        get => normalizedHP;
        set => SetProperty(ref normalizedHP, value);
    }

    public bool IsDead => hp <= 0;

    public bool EnableRelayView
    {
        get => enableRelayView;
        set => SetProperty(ref enableRelayView, value);
    }

    public bool EnableVictoryView
    {
        get => enableVictoryView;
        set => SetProperty(ref enableVictoryView, value);
    }

    public AnimatorTrigger HurtAnimationEvent { get; } = new();

    /// <summary>Given on to everything that he hits with.</summary>
    public float AttackPoint
    {
        get => attackPoint;
        // Copies the value at the moment of setting; a box assigned afterwards keeps its own
        // strength until this is set again.
        set
        {
            attackPoint = value;
            foreach (var box in attackBoxs) box.damage.damagePoint = value;
            if (sliceAttackBox is not null) sliceAttackBox.args.damagePoint = value;
            if (counterAttackBox is not null) counterAttackBox.args.damagePoint = value;
            if (PlayerController.Instance?.attackController is { } weapon) weapon.damage.damagePoint = value;
        }
    }

    /// <summary>All hearts that the run's stat sheet gives.</summary>
    public void Reset()
    {
        if (GameData.Instance is not { DataSource: var sheet }) return;
        // The maximum comes before HP: with an old maximum of 3 and a new one of 5, the setter
        // would otherwise cut 5 down to 3.
        hpConfig = sheet.GetFloatParameter(ModifyDataType.Hp) + sheet.GetFloatParameter(ModifyDataType.ExtraHP);
        HP = hpConfig;
        NotifyPropertyChanged(nameof(HPConfig));
    }

    /// <summary>So many hearts; there is room for them.</summary>
    public void ResetWithHP(float hp, bool alwaysUpdateConfig)
    {
        if (GameData.Instance is null) return;
        // Without alwaysUpdateConfig the maximum only grows: from 3, a call with 1 leaves 3 and
        // sets HP to 1, a call with 5 raises both to 5.
        if (hpConfig < hp || alwaysUpdateConfig)
        {
            hpConfig = hp;
            NotifyPropertyChanged(nameof(HPConfig));
        }

        HP = hp;
    }

    public void BindSource(bool isBind)
    {
        if (isBind) BindingManager.Instance.AddSource(this, BindName);
        else BindingManager.Instance.RemoveSource(this);
    }

    /// <summary>Some heroes get the first hearts back that they lose.</summary>
    public void ApplyHurtResumeHpAbility()
    {
        if (GameData.Instance is not { DataSource: var sheet }) return;
        var times = sheet.GetFloatParameter(ModifyDataType.HurtResumeHPTimes);
        // The sheet's number counts the remaining uses; each use takes one off, and at 0 nothing
        // is given back.
        if (times <= 0) return;
        HP += GameData.HURT_HP_RESUME_POINT;
        sheet.SetFloatParameter(times - 1, ModifyDataType.HurtResumeHPTimes);
        GameGUIInstance.Instance?.FlyHeart(Owner.WorldPosition);
    }

    /// <summary>
    /// Writes the field and not the property, so starting with full hearts sends no notice.
    /// </summary>
    protected override void OnCreate() => hp = hpConfig;
}
