using Tallowen.Engine.Pooling;

namespace Tallowen.Run.Powers;

/// <summary>Starts, prolongs and ends the timed effects of a run by their names. It travels with the runner.</summary>
public sealed partial class ItemEffectManager : BindableComponent
{
    public const string BindName = nameof(ItemEffectManager);

    /// <summary>One for each effect, called like it.</summary>
    public required Template[] effectTemplates;

    /// <summary>Holds the effects that rest.</summary>
    public required ObjectPool pool;

    /// <summary>Always draws in what comes close enough; it never ends.</summary>
    public MagnetEffect? moveToPlayerEffect;
    public bool enableDebug;

    private static readonly Log Log = new(typeof(ItemEffectManager));

    /// <summary>What may still start while he is dead.</summary>
    private static readonly string[] DeadCanAddEffect = [nameof(EffectType.DeadBoostPlayerStateEffect), nameof(EffectType.FuryAttackEffect)];

    /// <summary>What would carry him past a boss, who then could never be beaten, or turn his eyes from the bow.</summary>
    private static readonly string[] CarriesAway =
    [
        nameof(EffectType.BoostPlayerStateEffect),
        nameof(EffectType.FlyingPlayerStateEffect),
        nameof(EffectType.SpringPlayerStateEffect),
        nameof(EffectType.DrivingPlayerStateEffect),
    ];

    private readonly Dictionary<string, Template> templateDictionary = [];
    private readonly Dictionary<string, List<BaseEffect>> nameDictionary = [];

    /// <summary>In the order of their starts; gaps are closed after each pass.</summary>
    private readonly List<BaseEffect?> updateList = new(16);
    private readonly List<BaseEffect> doomed = new(16);
    private PlayerStateEffect? currentStateEffect;
    private bool isUpdating;

    public static ItemEffectManager? Instance => Scene.Find<ItemEffectManager>();

    private static bool IsHeld => IBossBattle.Instance is { IsHoldingRunner: true } || FPSModeController.Instance is { EnableFpsMode: true };

    /// <summary>Starts an effect, or prolongs the one that runs; null when it can't start now.</summary>
    /// <param name="name">Of the effect.</param>
    /// <param name="type">Whether the screen shows it.</param>
    /// <param name="force">Also for a runner who is dead or has won.</param>
    public BaseEffect? AddEffect(string name, EffectDisplayType type, bool force) =>
        force || CheckStateValid(name) ? Start(name, type, duration: null) : null;

    /// <summary>The same for so many seconds.</summary>
    public BaseEffect? AddEffect(string name, EffectDisplayType type, float duration) => CheckStateValid(name) ? Start(name, type, duration) : null;

    /// <summary>Whether he is in a state for it.</summary>
    public bool CheckStateValid(string name) =>
        (!IsHeld || Array.IndexOf(CarriesAway, name) < 0)
        && (PlayerController.Instance is not { Hsm: not null } runner || (!runner.HasWon && (!runner.IsDead || Array.IndexOf(DeadCanAddEffect, name) >= 0)));

    public bool HasEffect(string name) => nameDictionary.TryGetValue(name, out var running) && running.Count > 0;

    /// <summary>Ends one effect; false when it doesn't run.</summary>
    public bool RemoveEffect(BaseEffect effect)
    {
        if (!nameDictionary.TryGetValue(effect.EffectName, out var running) || !running.Remove(effect)) return false;
        if (currentStateEffect == effect) currentStateEffect = null;
        updateList[updateList.IndexOf(effect)] = null;
        if (!isUpdating) CloseGaps();
        effect.OnRemoveEffect();
        HideView(effect);
        if (enableDebug) Log.Info($"Remove item effect {effect.EffectName}");
        return true;
    }

    /// <summary>Ends all of a name.</summary>
    public bool RemoveEffect(string name)
    {
        if (!nameDictionary.TryGetValue(name, out var running)) return false;
        while (running.Count > 0) RemoveEffect(running[0]);
        return true;
    }

    /// <summary>Ends the state that doesn't go with flights, falls and rides.</summary>
    public void CancelEffect()
    {
        if (currentStateEffect is { } state) RemoveEffect(state);
    }

    /// <summary>Ends those that a death ends.</summary>
    public void DeadRemove()
    {
        moveToPlayerEffect?.ClearTarget();
        doomed.Clear();
        foreach (var effect in updateList)
            if (effect is { isDeadRemove: true }) doomed.Add(effect);
        for (var i = 0; i < doomed.Count; i++) RemoveEffect(doomed[i]);
    }

    /// <summary>Shows or hides what is seen of them.</summary>
    public void SetEffectFxEnable(bool enable)
    {
        foreach (var effect in updateList) ParticleSystemPlayHelper.PlayFx(effect?.effectFx, enable);
    }

    /// <summary>Takes back an effect that has ended.</summary>
    public void SetFreeInstance(string name, SceneObject instance) => pool.SetFreeObject(instance);

    public override IEnumerable<string> Problems()
    {
        foreach (var template in effectTemplates)
            if (template.Build().Get<BaseEffect>()?.EffectName != template.Name) yield return $"The template {template.Name} makes another effect";
    }

    protected override void OnCreate()
    {
        foreach (var template in effectTemplates)
        {
            templateDictionary.Add(template.Name, template);
            nameDictionary.Add(template.Name, new(2));
            pool.RegisterTemplate(template, 1, willGrow: true, 0);
        }
    }

    protected override void OnStart() => BindingManager.Instance.AddSource(this, BindName);

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);

    protected override void OnUpdate(in FrameTime time)
    {
        moveToPlayerEffect?.OnUpdate();
        isUpdating = true;
        for (int i = 0, count = updateList.Count; i < count; i++)
        {
            if (updateList[i] is not { } effect) continue;
            effect.OnUpdate();
            if (effect.IsTimeEnd) RemoveEffect(effect);
        }

        isUpdating = false;
        CloseGaps();
        ShowNext();
    }

    private BaseEffect? Start(string name, EffectDisplayType type, float? duration)
    {
        if (GetEffectInstance(name) is not { } made) return null;
        if (made.Get<BaseEffect>() is not { } effect)
        {
            Log.Error($"Invalid effect prefab {name}");
            return null;
        }

        effect.ResetData();
        if (duration is { } seconds) effect.EffectDuration = seconds;
        if (type == EffectDisplayType.Collected || duration is not null) effect.OnLoadData();
        if (enableDebug) Log.Info($"Add item effect {name}");

        var running = nameDictionary[name];
        if (effect is IEffectCombinable && running.Count > 0)
        {
            var first = running[0];
            ((IEffectCombinable)first).CombineEffect(effect);
            SetFreeInstance(name, made);
            UpdateView(type, first);
            return first;
        }

        if (effect is PlayerStateEffect { WillCancelOnSpecailState: true } state)
        {
            CancelEffect();
            currentStateEffect = state;
        }

        running.Add(effect);
        updateList.Add(effect);
        made.Active = true;
        effect.OnAddEffect();
        UpdateView(type, effect);
        return effect;
    }

    /// <summary>At the runner's feet, still asleep.</summary>
    private SceneObject? GetEffectInstance(string name)
    {
        if (!templateDictionary.TryGetValue(name, out var template) || pool.GetFreeObject(template) is not { } made) return null;
        made.SetParent(Owner, keepWorldPose: false);
        return made;
    }

    private void CloseGaps()
    {
        for (var i = updateList.Count - 1; i >= 0; i--)
            if (updateList[i] is null) updateList.RemoveAt(i);
    }
}
