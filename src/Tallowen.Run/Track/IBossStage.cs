namespace Tallowen.Run.Track;

/// <summary>Tells the track that a boss holds it, from the laying of his piece to his end.</summary>
public interface IBossStage
{
    static IBossStage? Instance => Scene.Find<IBossStage>();

    /// <summary>Only arena road is laid meanwhile.</summary>
    bool BossEnabled { get; set; }

    /// <summary>The battle itself runs.</summary>
    bool BossBattleStart { get; }
}
