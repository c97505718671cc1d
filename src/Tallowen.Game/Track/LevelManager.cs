using Tallowen.Game.Track.Obstacles;
using Tallowen.Game.Track.Roads;

namespace Tallowen.Game.Track;

/// <summary>Says what kind of level is played.</summary>
[Order(FrameOrder.LevelManager)]
public sealed class LevelManager : Component
{
    public LevelType levelType;

    /// <summary>The gap that the runner is in.</summary>
    public BrokenRoad? currentBrokenRoad;

    /// <summary>The slope that he slides down.</summary>
    public SlopeScoreController? currentSlope;

    /// <summary>The kinds of levels.</summary>
    public enum LevelType
    {
        TaskLevel,
        EndlessLevel,
        BossLevel,
    }

    public static LevelManager? Instance => Scene.Find<LevelManager>();

    public static bool IsEndless => Instance is { levelType: LevelType.EndlessLevel };
}
