namespace Tallowen.Run.Hud;

/// <summary>Shows near the runner what he has just gained or missed.</summary>
public interface IScorePopups
{
    static IScorePopups? Instance => Scene.Find<IScorePopups>();

    /// <param name="score">Below 1 it shows nothing.</param>
    /// <param name="extra">Stands behind it.</param>
    void AddScoreItem(int score, string extra = "");

    void AddCoinItem(int coins);

    void AddDiamondItem(int diamonds);

    void AddTreasureItem(int boxes);

    /// <summary>A whole group of patterns was collected.</summary>
    void PlayPerfectCollection(float score);

    /// <summary>A blow went past him.</summary>
    void EnableMissItem();

    void EnableCriticalItem();
}
