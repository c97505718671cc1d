/*
 * Makes the skills of a run from templates, updates them in each frame and offers the hero's own
 * one to the screen. OnStart takes them from the owners in the bag or else from the two lists of
 * configs, shows the hero's skill and then registers the manager for bindings. Both ways of
 * creating go through Make, which builds the object, and Prepare, which hands over its values.
 * ReloadCharacterSkill swaps the hero's skill during the run, behind the same CharacterSkillModel.
 */
namespace Tallowen.Run.Skills;

/// <summary>Makes the skills of a run and lets them live; the hero's own one stands on the screen.</summary>
public sealed class SkillManager : BindableComponent
{
    public const string SkillPrefabPath = "Skill/";
    public const string BindName = nameof(SkillManager);

    /// <summary>The skills of a run without the player's own hero; the last one is on the button.</summary>
    public SkillConfig[] skillConfig = [];

    /// <summary>Skills of things in such a run; nobody sees them.</summary>
    public SkillConfig[] equipmentConfig = [];

    private static readonly Log Log = new(typeof(SkillManager));

    /// <summary>
    /// Skills from equipmentConfig. They are updated like the others, but RefreshSkill and
    /// RemoveSkill don't reach them.
    /// </summary>
    private readonly List<BaseSkill> debugPokerSkillList = [];

    public static SkillManager? Instance => Scene.Find<SkillManager>();

    public BaseCharacterSkill? CharacterSkill { get; private set; }

    /// <summary>Off, all skills hold their breath.</summary>
    public bool StartUpdateSkill { get; set; } = true;

    public ObservableList<BaseSkill> SkillList { get; } = [];

    /// <summary>
    /// Empty until OnStart, and again whenever there is no hero's skill.
    /// </summary>
    public BaseSkillModelWrapper CharacterSkillModel { get; } = new(null);

    public bool EnableTransformSkill { get; private set; }

    public static AbilitySkillModel GetSkill(ModifyDataType id) => new(GameDataSet.Instance.GetAbilitySkillInfoItemData(id));

    public static ActiveSkillModel GetSkill(SkillType id, string skillID) =>
        new(GameDataSet.Instance.GetActiveSkillInfoItemData(id), GameDataSet.Instance.GetActiveSkillItemData(skillID));

    public static Template? GetSkillPrefab(string name) => Template.Named(SkillPrefabPath + name);

    /// <summary>The skill of an owner at his level; null when it has no template.</summary>
    public BaseSkill? CreateSkill(ActiveSkillModel config)
    {
        if (Make(config.TemplateName) is not { } skill) return null;
        // Value becomes the cool-down and ExtraValue the strength.
        Prepare(skill, config.Value, config.ExtraValue, config.IsLocked);
        skill.enabledSkillIcon = skill.disabledSkillIcon = skill.IconName = config.SkillIconName;
        if (skill is BaseCharacterSkill own) own.descName = config.SkillDescName;
        SkillList.Add(skill);
        return skill;
    }

    public BaseSkill? CreateSkill(SkillConfig config, bool equipmentSkill)
    {
        // Without a template name the name of the enum value counts: TornadoSkill leads to
        // "Skill/TornadoSkill".
        if (Make(config.templateName.Length > 0 ? config.templateName : config.skillName.ToString()) is not { } skill) return null;
        Prepare(skill, config.coolDownTime, config.para, config.isLocked);
        (skill.enabledSkillIcon, skill.disabledSkillIcon) = (config.enabledIconName, config.disabledIconName);
        if (equipmentSkill) debugPokerSkillList.Add(skill);
        else SkillList.Add(skill);
        return skill;
    }

    /// <summary>Another hero runs on, with his own skill.</summary>
    public void ReloadCharacterSkill(CharacterItemModel characterModel) => ReplaceCharacterSkill(() => CreateSkill(characterModel.ActiveSkill));

    /// <summary>The same hero tries out another skill.</summary>
    public void ReloadCharacterSkill(SkillConfig config) => ReplaceCharacterSkill(() => CreateSkill(config, equipmentSkill: false));

    /// <summary>A revived runner can use them all at once.</summary>
    public void RefreshSkill()
    {
        for (var i = 0; i < SkillList.Count; i++) SkillList[i].RefeshSkill();
    }

    /// <summary>Takes the last one of that name off the screen.</summary>
    public void RemoveSkill(string name)
    {
        // Goes from the end, so of two with the same name the later one leaves. Only the entry in
        // the list goes; the object is not destroyed here.
        for (var i = SkillList.Count - 1; i >= 0; i--)
        {
            if (SkillList[i].SkillName != name) continue;
            SkillList.RemoveAt(i);
            return;
        }
    }

    protected override void OnStart()
    {
        if (GameData.Instance is { UseExternalData: true } && BagManager.Instance.SkillOwnerList is { Count: > 0 } owners)
        {
            foreach (var owner in owners)
            {
                var skill = CreateSkill(owner.ActiveSkill);
                // Other owners get their skills too, but only a hero's comes onto the button.
                if (owner is CharacterItemModel) CharacterSkill = skill as BaseCharacterSkill;
            }
        }
        else
        {
            // Each round overwrites the one before, so the last config decides; if it yields no
            // BaseCharacterSkill, the button has none.
            foreach (var config in skillConfig) CharacterSkill = CreateSkill(config, equipmentSkill: false) as BaseCharacterSkill;
            foreach (var config in equipmentConfig) CreateSkill(config, equipmentSkill: true);
        }

        EnableTransformSkill = true;
        ShowCharacterSkill();
        if (BagManager.Instance.SecondaryCharacterItem is { ActiveSkill: { } relay })
            SkillHintController.Instance?.PrepareSkillResource($"{relay.ActiveSkillEffectName}");
        // Comes last, so that whoever binds to the manager finds the hero's skill already in
        // place.
        BindingManager.Instance.AddSource(this, BindName);
    }

    protected override void OnDestroy() => BindingManager.Instance.RemoveSource(this);

    protected override void OnUpdate(in FrameTime time)
    {
        // This holds back the key as well as the updates.
        if (!StartUpdateSkill) return;
        if (GameInput.Instance?.IsButtonDown(GameInput.VirtualButton.Skill) == true) TakeByKey();
        // Counting by index instead of enumerating lets a skill change the list during its own
        // update. The key was handled before, so a skill just taken gets its first update in the
        // same frame.
        for (var i = 0; i < SkillList.Count; i++) SkillList[i].OnUpdate();
        for (var i = 0; i < debugPokerSkillList.Count; i++) debugPokerSkillList[i].OnUpdate();
    }

    /// <summary>The key does what the button would, and nothing while that is hidden.</summary>
    private void TakeByKey()
    {
        if (CharacterSkill is { EnableSkillView: true, TakeSkillCommand: var take } && take.CanExecute()) take.Execute();
    }

    /// <summary>
    /// Takes a delegate, so that the old skill is off the list and destroyed before the new one is
    /// made. If that fails, the run goes on without a hero's skill.
    /// </summary>
    private void ReplaceCharacterSkill(Func<BaseSkill?> create)
    {
        var wasDisabled = CharacterSkill is { DisableSkill: true };
        if (CharacterSkill is { } old)
        {
            SkillList.Remove(old);
            old.Owner.Destroy();
        }

        CharacterSkill = create() as BaseCharacterSkill;
        // A skill that was disabled stays so after the swap; otherwise changing heroes would set
        // it free.
        if (CharacterSkill is not null) CharacterSkill.DisableSkill = wasDisabled;
        ShowCharacterSkill();
        NotifyAllPropertiesChanged();
    }

    private void ShowCharacterSkill()
    {
        // Without a skill the wrapper is emptied, while the announcement keeps its former art.
        CharacterSkillModel.ReplaceSource(CharacterSkill?.Model);
        if (CharacterSkill is { } skill) SkillHintController.Instance?.LoadSkillResource(skill.SkillName);
    }

    /// <summary>
    /// Gives null, with an entry in the log, when there is no such template or when its object
    /// carries no BaseSkill; in the second case the object is destroyed, so it isn't left hanging
    /// below the manager.
    /// </summary>
    private BaseSkill? Make(string name)
    {
        if (GetSkillPrefab(name) is not { } template)
        {
            Log.Error($"Invalid Skill {name}");
            return null;
        }

        var made = template.Make(parent: Owner);
        (made.Position, made.Rotation, made.Scale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        if (made.Get<BaseSkill>() is { } skill) return skill;
        Log.Error($"Invalid skill prefab!");
        made.Destroy();
        return null;
    }

    /// <summary>
    /// Cool-down and strength come before Init, so that it can work with them; the lock comes after
    /// it, so that Init can't change it.
    /// </summary>
    private static void Prepare(BaseSkill skill, float coolDown, float value, bool isLocked)
    {
        skill.ModifyDuration(coolDown);
        skill.ModifyValue(value);
        skill.Init();
        skill.IsLocked = isLocked;
    }
}
