namespace Tallowen.Run.Hud;

/// <summary>What is shown over the run.</summary>
public interface IRunHud
{
    static IRunHud? Instance => Scene.Find<IRunHud>();

    void SetEnableEnemyCounterTargets(bool enable);

    void SetEnableBattleTargets(bool enable);

    /// <summary>A heart flies from the runner to the counter.</summary>
    void FlyHeart(Vector3 from);
}
