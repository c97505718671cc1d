namespace Tallowen.Game.Track;

/// <summary>Says what kind of level is played.</summary>
[Order(FrameOrder.LevelManager)]
public sealed class LevelManager : Component
{
    public LevelType levelType;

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
