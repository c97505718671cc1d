namespace Tallowen.Run.Skills;

/// <summary>Something that can be done again after a wait, unless it is locked, disabled or used up.</summary>
public abstract class BaseSkill : BindableComponent, IParaModifiable
{
    /// <summary>Stands for the effects that things start.</summary>
    public const string ConstIconName = "Icon_equipment";

    /// <summary>Seconds from one use to the next.</summary>
    public float coolDownTime;

    /// <summary>Uses until it is refreshed; 0 for any number.</summary>
    public int canUseTimes;

    public string enabledSkillIcon = "";
    public string disabledSkillIcon = "";
    public SkillCoolDownMode coolDownMode;

    /// <summary>Where on the screen things set out that it sends to the counters.</summary>
    public Vector3 moveStartPosition;

    private readonly Dictionary<string, bool> disableSkillTags = [];
    private int currentUseTimes;
    private float currentTimer;

    /// <summary>The wait is over; told once after each use.</summary>
    public event Action? OnCoolDown;

    public enum SkillCoolDownMode
    {
        /// <summary>By itself.</summary>
        Time,

        /// <summary>Only by what the run earns.</summary>
        Energy,
    }

    /// <summary>The tutorial leads: locks don't count.</summary>
    public bool TutorialMode { get; set; }

    public BaseSkillModel Model { get; private set; } = null!;

    public abstract string SkillName { get; }

    public float CoolDownTime => coolDownTime;

    /// <summary>Seconds since the last use.</summary>
    public float CurrentTimer
    {
        get => currentTimer;
        set
        {
            if (currentTimer == value) return;
            currentTimer = value;
            Model.CoolDownSeconds = (int)MathF.Ceiling(MathF.Max(0, coolDownTime - value));
            if (coolDownTime == 0) return;
            var share = Maths.Clamp01(value / coolDownTime);
            if (!MathUtility.Approximately(share, Model.NormalizedCount, 0.001f) || (share >= 1 && Model.NormalizedCount < 1)) Model.NormalizedCount = share;
        }
    }

    /// <summary>Uses since it was refreshed.</summary>
    public int CurrentUseTimes
    {
        get => currentUseTimes;
        set
        {
            if (currentUseTimes == value) return;
            currentUseTimes = value;
            ShowRemainCount();
        }
    }

    public bool IsLocked
    {
        get => Model.IsLocked;
        set => Model.IsLocked = value;
    }

    public bool DisableSkill
    {
        get => Model.DisableSkill;
        set => Model.DisableSkill = value;
    }

    public string IconName
    {
        get => Model.IconName;
        set => Model.IconName = value;
    }

    public bool SkillCoolDown
    {
        get => Model.SkillCoolDown;
        set => Model.SkillCoolDown = value;
    }

    public bool EnableSkillFx
    {
        get => Model.EnableSkillFx;
        set => Model.EnableSkillFx = value;
    }

    /// <summary>Neither disabled nor locked.</summary>
    public bool EnableSkillView => Model.EnableSkillView;

    public ICommand TakeSkillCommand => Model.TakeSkillCommand!;

    protected bool HasUsesLeft => canUseTimes == 0 || Model.CurrentRemainCount > 0;

    public virtual void TakeSkill()
    {
        CurrentTimer = 0;
        CurrentUseTimes = canUseTimes == 0 ? 0 : currentUseTimes + 1;
        SkillCoolDown = false;
        TaskViewModel.Instance?.AddData(1, KPIType.UseSkillTimes);
    }

    /// <summary>Sets it up with its figures; it is ready at once.</summary>
    public virtual void Init()
    {
        ShowRemainCount();
        CurrentTimer = coolDownTime;
    }

    /// <summary>One frame of its life, while skills go on.</summary>
    public virtual void OnUpdate()
    {
        if (IsLocked || coolDownMode == SkillCoolDownMode.Energy || !HasUsesLeft) return;
        CurrentTimer += Clock.Delta;
        CheckIfSkillCoolDown();
    }

    /// <summary>Whether it can be used now; its icon tells the player.</summary>
    public virtual bool SkillCanTake()
    {
        if (DisableSkill) return false;
        return ShowReady(PlayerController.Instance is { IsDead: false, IsGlideState: false } && GameInput.Instance is { EnableInput: true });
    }

    /// <summary>Ready again, with all its uses.</summary>
    public virtual void RefeshSkill()
    {
        CurrentUseTimes = 0;
        CurrentTimer = coolDownTime;
        CheckIfSkillCoolDown();
        EnableSkillFx = true;
    }

    public virtual void ModifyDuration(float newDuration) => coolDownTime = newDuration;

    /// <summary>How strong it is; each skill has a meaning of its own for it.</summary>
    public abstract void ModifyValue(float newValue);

    /// <summary>It is disabled while any tag says so.</summary>
    public void SetEnableSkill(string tag, bool flag)
    {
        disableSkillTags[tag] = flag;
        DisableSkill = disableSkillTags.ContainsValue(true);
    }

    protected override void OnCreate() => OnAwake();

    protected virtual void OnAwake()
    {
        Model = new();
        Model.TakeSkillCommand = new RelayCommand(TakeSkill, SkillCanTake);
    }

    protected void CheckIfSkillCoolDown()
    {
        if (SkillCoolDown || currentTimer < coolDownTime) return;
        SkillCoolDown = true;
        OnCoolDown?.Invoke();
    }

    /// <summary>Adds what every skill needs, and shows the answer.</summary>
    protected bool ShowReady(bool isFree)
    {
        var isReady = isFree && (TutorialMode || !IsLocked) && HasUsesLeft && currentTimer >= coolDownTime;
        IconName = isReady ? enabledSkillIcon : disabledSkillIcon;
        EnableSkillFx = isReady;
        return isReady;
    }

    private void ShowRemainCount()
    {
        if (canUseTimes != 0) Model.CurrentRemainCount = Math.Clamp(canUseTimes - currentUseTimes, 0, canUseTimes);
    }
}
