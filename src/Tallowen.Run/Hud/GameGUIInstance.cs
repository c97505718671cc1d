namespace Tallowen.Run.Hud;

/// <summary>The screen over a run as the run knows it: where gains fly to, and what certain moments hide.</summary>
public sealed class GameGUIInstance : Component
{
    public SceneObject? scoreTarget;
    public SceneObject? goldTarget;
    public SceneObject? hpTarget;
    public SceneObject? energyTarget;
    public SceneObject? treasureTarget;
    public SceneObject? taskTarget;
    public SceneObject? fpsTarget;

    /// <summary>What pets bring flies here.</summary>
    public SceneObject? effectRoot;

    /// <summary>Marks what a tap can stop.</summary>
    public SceneObject? singleTapHint;

    /// <summary>Says something about a thing that is shown for the first time.</summary>
    public SceneObject? itemHint;
    public RollingNumber? scoreText;
    public RollingNumber? coinText;
    public SceneObject? skillButton;
    public SceneObject? pauseButton;

    /// <summary>The skill can be used.</summary>
    public ParticleEffect? skillFx;

    /// <summary>A power was fired, or a pet has helped.</summary>
    public Pop? effectFx;

    /// <summary>A rune has arrived.</summary>
    public Pop? skillCoolDown;
    public ParticleEffect? fpsTargetDown;

    /// <summary>Where the screen was touched.</summary>
    public ParticleEffect? screenFx;

    /// <summary>Colours the whole screen, if a level wants that.</summary>
    public Animator? screenEffect;

    /// <summary>Come once the intro is over.</summary>
    public SceneObject[] startIntroEnabeTargets = [];

    /// <summary>Hidden while a boss is fought.</summary>
    public SceneObject[] bossBattleDisableTargets = [];

    /// <summary>Hidden while a boss shows himself: they would lie over his face.</summary>
    public SceneObject[] bossShowDisableTargets = [];

    /// <summary>Hidden while the runner answers an enemy move by move.</summary>
    public SceneObject[] enemyCounterDisableTargets = [];

    /// <summary>Hidden while he shoots with the bow.</summary>
    public SceneObject[] fpsDisableTargets = [];

    /// <summary>Gone once the goal is reached: nothing is left to be pressed.</summary>
    public SceneObject[] victoryDisableTargets = [];

    /// <summary>Flies from him to the counter of the hearts.</summary>
    public Template? heart;

    public static GameGUIInstance? Instance => Scene.Find<GameGUIInstance>();

    public void SetEnableIntroTargets(bool enable) => SetActive(startIntroEnabeTargets, enable);

    public void SetEnableBattleTargets(bool enable) => SetActive(bossBattleDisableTargets, enable);

    public void SetEnableBossShowTargets(bool enable) => SetActive(bossShowDisableTargets, enable);

    public void SetEnableEnemyCounterTargets(bool enable) => SetActive(enemyCounterDisableTargets, enable);

    public void SetEnableFpsModeTargets(bool enable) => SetActive(fpsDisableTargets, enable);

    public void HideButtons() => SetActive(victoryDisableTargets, enable: false);

    public void PlayCharacterSkillFx(bool enable) => ParticleSystemPlayHelper.PlayFx(skillFx, enable);

    public void PlayPetSkillEffectFx() => effectFx?.Play();

    public void OnCollectEnergyDone() => skillCoolDown?.Play();

    /// <summary>Sparks where the screen was touched.</summary>
    public void PlayScreenFx(Vector2 screenPosition)
    {
        if (screenFx is null || Camera.Main is not { } eye) return;
        screenFx.Owner.WorldPosition = eye.ToWorld(screenPosition, 10);
        ParticleSystemPlayHelper.PlayFx(screenFx, true);
    }

    /// <summary>A heart flies from the runner to the counter.</summary>
    public void FlyHeart(Vector3 from)
    {
        if (heart is not null && hpTarget is not null && Camera.Main is { } eye)
            GameElementSplineMove.Instance?.CreateSplineMoveItemInGUISpace(heart, eye.ToCanvas(from), hpTarget, null, null);
    }

    private static void SetActive(SceneObject[] targets, bool enable)
    {
        foreach (var target in targets) target.Active = enable;
    }
}
