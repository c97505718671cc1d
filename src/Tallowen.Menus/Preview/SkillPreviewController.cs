/*
 * Drives the preview from opening to end. PreviewSkill or PreviewNormalAttack opens the box,
 * dresses a figure and starts; OnUpdate then moves a skill through Prepare, Taking and Idle and
 * repeats it after a pause, or keeps the weapon shooting in AttackPreview. SetState does the work
 * that belongs to entering a state, and End undoes it all, whether it was called by the box, by
 * PreviewView or with a false flag. The other parts of the class share currentConfig, State and
 * the extras.
 */
namespace Tallowen.Menus.Preview;

/// <summary>The little theatre on which menus show what a weapon shoots and what a hero's skill does.</summary>
public sealed partial class SkillPreviewController : Component, IBulletContainer, ISkillPreview
{
    /// <summary>What its camera sees; the box shows it.</summary>
    public static readonly RenderTexture Picture = new("SkillPreview", 1200, 624);

    /// <summary>Seconds from the end of a skill to the next performance.</summary>
    public float autoPlayFrequency = 2;

    /// <summary>Hearts of an extra.</summary>
    public int maxHP = 12;
    public required SceneObject modelPoint;
    public required SceneObject skillPoint;
    public required Camera previewCamera;
    public Template? hurtFx;

    /// <summary>One a lane, from left to right.</summary>
    public required PreviewEnemy[] enemyPoint;
    public SkillPreviewConfig[] previewConfigs = [];
    public required CharacterBuilder characterBuilder;
    public required CharacterBuilder femaleBuilder;

    /// <summary>
    /// Null when there is nothing to perform; in Idle this keeps OnUpdate from counting towards
    /// another performance.
    /// </summary>
    private SkillPreviewConfig? currentConfig;
    private SceneObject? skillTemplate;
    /// <summary>
    /// The skill that skillTemplate was made for. Both outlive End, so showing the same skill again
    /// reuses its look.
    /// </summary>
    private string skillName = "";
    private Action? exitCallback;
    private Timer phaseTimer;
    private Timer autoPlayTimer;
    private bool isFemale;
    /// <summary>
    /// True from Open to End. State alone cannot tell this, since it is also Idle between two
    /// performances.
    /// </summary>
    private bool isPreviewing;
    /// <summary>
    /// Keeps the extras from being felled again in each frame after damagePoint; Perform clears it.
    /// </summary>
    private bool hasDamaged;

    public enum PreviewState
    {
        Idle,
        Prepare,
        Taking,
        AttackPreview,
    }

    public static SkillPreviewController? Instance => Scene.Find<SkillPreviewController>();

    public PreviewState State { get; private set; }

    /// <summary>
    /// Depends on isFemale, so CreateModels has to run before this or Hero is used for a new hero.
    /// </summary>
    private CharacterBuilder Builder => isFemale ? femaleBuilder : characterBuilder;

    private Animator Hero => Builder.Owner.Get<Animator>()!;

    /// <summary>Performs a skill again and again until the box is closed.</summary>
    /// <param name="itemModel">Whose skill it is, in his own clothes; null is the player's hero as he is dressed.</param>
    /// <param name="assetName">The weapon in his hand.</param>
    /// <param name="skillName">Template of the skill.</param>
    /// <param name="flag">False ends it.</param>
    /// <param name="isDoubleHand">He has one in each hand.</param>
    public void PreviewSkill(CharacterItemModel? itemModel, string assetName, string skillName, bool flag, bool isDoubleHand)
    {
        if (!flag)
        {
            End();
            return;
        }

        // A second request during a preview is ignored; it neither replaces nor queues the running
        // one.
        if (State != PreviewState.Idle || isPreviewing) return;
        var hero = itemModel ?? BagManager.Instance.CurrentCharacterItem;
        Open("绝活预览", hero is null ? "" : $"{hero.SkillName}：{hero.SkillBasicDesc}");
        CreateModels(itemModel, assetName, isDoubleHand);
        CreateSkill(skillName);
        // Here skillName is the parameter, which hides the field of the same name.
        currentConfig = Array.Find(previewConfigs, config => config.skillName == skillName);
        if (currentConfig is null) Log.Error($"Nobody knows how to perform {skillName}");
        // Does nothing for an unknown skill: the box stays open with its text and the hero stands
        // idle.
        Perform();
    }

    public void RecycleBullet(SceneObject instance, Template template) => bullets?.Recycle(instance);

    protected override void OnStart()
    {
        // The extras' own maxHP of 1 gives way to 12 here. Their hearts follow when ReviveEnemies
        // calls Restore.
        foreach (var enemy in enemyPoint) (enemy.maxHP, enemy.hurtFx) = (maxHP, hurtFx);
        characterBuilder.builderAnimatorType = femaleBuilder.builderAnimatorType = CharacterBuilder.BuilderAnimatorType.SkillPreview;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (!isPreviewing) return;
        if (State == PreviewState.AttackPreview) UpdateAttack();
        else if (State != PreviewState.Idle) UpdateSkill();
        else if (currentConfig is not null)
        {
            // Advances in Idle alone, so the pause counts from the end of the skill although
            // Perform made the timer. With the defaults a round takes 0.6 + 2.6 + 2 = 5.2 seconds.
            autoPlayTimer.Update();
            if (autoPlayTimer.IsEnd) Perform();
        }
    }

    private void Open(string title, string text)
    {
        (isPreviewing, hasDamaged) = (true, false);
        previewCamera.Owner.Active = true;
        ReviveEnemies();
        MessageBoxManager.Instance?.Open(ScreenStates.SkillPreviewMessageBox, new() { titleText = title, messageText = text, resultCallback = _ => End() });
    }

    /// <summary>However the box was closed.</summary>
    internal void End()
    {
        if (!isPreviewing) return;
        // Cleared before the box is closed, because closing it deactivates PreviewView, which
        // calls End again; that second call returns at the check above.
        isPreviewing = false;
        MessageBoxManager.Instance?.Close(ScreenStates.SkillPreviewMessageBox, isCallback: false);
        ClearBullets();
        // Comes before the figures are switched off, while the hero's animator can still take its
        // exit trigger. It also stops the skill's effect and revives the extras.
        SetState(PreviewState.Idle);
        currentConfig = null;
        previewCamera.Owner.Active = false;
        characterBuilder.Owner.Active = femaleBuilder.Owner.Active = false;
        skillTemplate?.Active = false;
        var exit = exitCallback;
        // Forgotten before it is called, so it runs once, and a callback that opens a new preview
        // does not lose the one it sets.
        exitCallback = null;
        exit?.Invoke();
    }

    private void Perform()
    {
        if (currentConfig is not { } config) return;
        hasDamaged = false;
        autoPlayTimer = new Timer(autoPlayFrequency);
        Hero.Play(config.skillAnimationName);
        SetState(PreviewState.Prepare);
        phaseTimer = new Timer(config.prepareDuration);
    }

    private void UpdateSkill()
    {
        if (currentConfig is not { } config) return;
        phaseTimer.Update();
        // Tested before the end of the phase, so a long frame that passes both points still fells
        // the extras.
        if (State == PreviewState.Taking && !hasDamaged && phaseTimer.Exceed(config.damagePoint))
        {
            hasDamaged = true;
            // The target is the one ShootSingleBullet stored; if no such shot was fired it can be
            // null, and nobody falls.
            if (config.singleTarget) config.target?.Dead();
            else
                foreach (var enemy in enemyPoint) enemy.Dead();
        }

        if (!phaseTimer.IsEnd) return;
        if (State == PreviewState.Prepare)
        {
            SetState(PreviewState.Taking);
            phaseTimer = new Timer(config.skillDuration);
        }
        else
        {
            SetState(PreviewState.Idle);
        }
    }

    private void SetState(PreviewState state)
    {
        // Entering the same state twice does nothing, so effects, sound and revival happen once
        // for each change.
        if (State == state) return;
        State = state;
        switch (state)
        {
            case PreviewState.Taking:
                PlaySkill(true);
                if (currentConfig?.audioName is { } sound) GameAudioManager.GetInstance()?.PlaySingleAudio(sound);
                break;
            case PreviewState.Idle:
                if (Hero.IsReady) Hero.SetTrigger(PreviewMoves.ExitSkill);
                PlaySkill(false);
                ReviveEnemies();
                break;
        }
    }

    /// <summary>
    /// Starts or stops the particles of the skill's look. The StartSkill trigger goes to the
    /// animator of that look, not to the hero's.
    /// </summary>
    private void PlaySkill(bool play)
    {
        if (skillTemplate is null) return;
        ParticleSystemPlayHelper.PlayFx(skillTemplate.GetBelow<ParticleEffect>(), play);
        if (play) skillTemplate.GetBelow<Animator>()?.SetTrigger(PreviewMoves.StartSkill);
    }

    private void ReviveEnemies()
    {
        foreach (var enemy in enemyPoint)
        {
            // A dead extra who is still playing his death must go off and on again, since
            // OnActivate is what clears IsDead and wakes his sensor. A living one stays on, which
            // is why Restore is called to refill his hearts.
            if (enemy.Owner.Active && enemy.IsDead) enemy.Owner.Active = false;
            enemy.Owner.Active = true;
            enemy.Restore();
        }
    }

    private void CreateModels(CharacterItemModel? itemModel, string assetName, bool isDoubleHand)
    {
        var bag = BagManager.Instance;
        // Without any hero the male figure is used.
        isFemale = (itemModel ?? bag.CurrentCharacterItem)?.IsFemale ?? false;
        (characterBuilder.Owner.Active, femaleBuilder.Owner.Active) = (!isFemale, isFemale);
        var recipe = itemModel is null ? bag.CreateCurrentConfig() : bag.CreateDefaultConfig(itemModel);
        // A pair fills the two S slots and a single weapon the D slot. PreviewNormalAttack looks
        // for the weapon in the same slots, so change both together.
        recipe.Set(CharacterElementType.WeaponSL, isDoubleHand ? assetName : "");
        recipe.Set(CharacterElementType.WeaponSR, isDoubleHand ? assetName : "");
        recipe.Set(CharacterElementType.WeaponDR, isDoubleHand ? "" : assetName);
        Builder.Build(recipe);
    }

    private void CreateSkill(string name)
    {
        if (skillName != name)
        {
            skillTemplate?.Destroy();
            // If there is no look of that name the template is null and PlaySkill skips it, while
            // the hero still performs.
            skillTemplate = Resources.Load<Template>(PreviewLooks.Folder + name)?.Make(active: false, skillPoint);
            skillName = name;
        }
    }
}
