namespace Tallowen.Run.Hud;

/// <summary>The counters over the run: what is gained flies to them.</summary>
public sealed class GameGUIInstance : Component, IRunHud
{
    public SceneObject? scoreTarget;
    public SceneObject? goldTarget;
    public SceneObject? energyTarget;
    public SceneObject? treasureTarget;
    public SceneObject? taskTarget;
    public SceneObject? effectRoot;
    public SceneObject? fpsTarget;
    public SceneObject? hpTarget;
    public ParticleEffect? effectFx;
    public ParticleEffect? fpsTargetDown;
    public SceneObject? pauseButton;

    /// <summary>Hidden while the runner answers an enemy move by move.</summary>
    public SceneObject[] enemyCounterTargets = [];
    public SceneObject[] battleTargets = [];

    public static GameGUIInstance? Instance => Scene.Find<GameGUIInstance>();

    public void SetEnableEnemyCounterTargets(bool enable)
    {
        foreach (var target in enemyCounterTargets) target.Active = enable;
    }

    public void SetEnableBattleTargets(bool enable)
    {
        foreach (var target in battleTargets) target.Active = enable;
    }

    public void FlyHeart(Vector3 from)
    {
    }
}
