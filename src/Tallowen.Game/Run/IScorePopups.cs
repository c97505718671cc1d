namespace Tallowen.Game.Run;

/// <summary>Shows near the runner what he has just gained or missed.</summary>
public interface IScorePopups
{
    static IScorePopups? Instance => Scene.Find<IScorePopups>();

    void AddScoreItem(int score);

    void AddCoinItem(int coins);

    /// <summary>A whole group of patterns was collected.</summary>
    void PlayPerfectCollection(float score);

    /// <summary>A blow went past him.</summary>
    void EnableMissItem();

    void EnableCriticalItem();
}
