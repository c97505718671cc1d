namespace Tallowen.Run.Powers;

/// <summary>Something that helps or changes the runner for some seconds; the <see cref="ItemEffectManager"/> starts and ends it.</summary>
public abstract class BaseEffect : Component, IParaModifiable
{
    /// <summary>Seconds before its end in which he flickers.</summary>
    public float flickerTime = 2;
    public string iconName = "";

    /// <summary>Seconds; 0 has no end.</summary>
    public float effectDuration;

    /// <summary>Ends when the runner dies.</summary>
    public bool isDeadRemove = true;

    /// <summary>All that is seen of it hangs below this.</summary>
    public ParticleEffect? effectFx;

    internal bool isDisplayed;
    protected bool flickerEnabled;

    /// <summary>It was removed, for whatever reason.</summary>
    public event Action? EffectEnd;

    public abstract string EffectName { get; }

    /// <summary>What the player owns of this lengthens it.</summary>
    public virtual ModifyDataType ExtraDurationType => ModifyDataType.None;

    /// <summary>It doesn't go with flights, falls and rides.</summary>
    public virtual bool WillCancelOnSpecailState => false;

    /// <summary>Whether <see cref="ModifyValue"/> means something: who starts effects by data asks first.</summary>
    public virtual bool HasValue => false;

    /// <summary>What the screen shows of it.</summary>
    public ItemEffectModel Model { get; } = new();

    /// <summary>Between its start and its removal.</summary>
    public bool IsRunning { get; private set; }

    public float EffectDuration
    {
        get => Model.EffectDuration;
        set => Model.EffectDuration = value;
    }

    public float CurrentTimer
    {
        get => Model.CurrentTimer;
        set => Model.CurrentTimer = value;
    }

    /// <summary>Also when it was removed before its time.</summary>
    public bool IsTimeEnd => !IsRunning || Model.IsTimeEnd;

    public string IconName
    {
        get => Model.IconName;
        set => Model.IconName = value;
    }

    protected static GameDataSourceModel? Sheet => GameData.Instance?.DataSource;

    private static float DurationScale => Sheet?.GetFloatParameter(ModifyDataType.EffectDurationScale) ?? 1;

    /// <summary>A duration with what the player owns of this kind.</summary>
    public static void ApplyExtraData(ref float duration, ModifyDataType stat)
    {
        if (stat == ModifyDataType.None || GameData.Instance is not { UseExternalData: true }) return;
        var name = Enum.GetName(stat);
        foreach (var upgrade in BagManager.Instance.ShopPickUpItemList)
            if (upgrade.AbilityType == name) duration += upgrade.CurrentValue;
    }

    /// <summary>Makes it as authored, before each start.</summary>
    public virtual void ResetData()
    {
        flickerEnabled = isDisplayed = false;
        EffectDuration = effectDuration;
        IconName = iconName;
    }

    public virtual void ModifyDuration(float newDuration)
    {
        EffectDuration = Scaled(newDuration);
        CurrentTimer = EffectDuration;
    }

    public virtual void ModifyValue(float newValue) => throw new NotSupportedException($"{EffectName} has no value");

    public virtual void OnLoadData()
    {
        var duration = EffectDuration;
        ApplyExtraData(ref duration, ExtraDurationType);
        EffectDuration = duration;
    }

    public virtual void OnUpdate()
    {
        if (EffectDuration != 0) CurrentTimer -= Clock.Delta;
    }

    public virtual void OnAddEffect()
    {
        IsRunning = true;
        EffectDuration = Scaled(EffectDuration);
        CurrentTimer = EffectDuration;
        ParticleSystemPlayHelper.PlayFx(effectFx, true);
    }

    public virtual void OnRemoveEffect()
    {
        End();
        GiveBack();
    }

    /// <summary>Objects that work for it: they hang below it.</summary>
    internal virtual IEnumerable<SceneObject> Parts() => [];

    protected static float Scaled(float duration) => duration * DurationScale;

    /// <summary>Prolongs a start by a stat of the run.</summary>
    protected void AddExtraDuration(ModifyDataType stat)
    {
        if (Sheet is not { } sheet || EffectDuration == 0) return;
        EffectDuration += sheet.GetFloatParameter(stat);
        CurrentTimer = EffectDuration;
    }

    protected void End()
    {
        IsRunning = false;
        EffectEnd?.Invoke();
    }

    protected void GiveBack() => ItemEffectManager.Instance?.SetFreeInstance(EffectName, Owner);
}
