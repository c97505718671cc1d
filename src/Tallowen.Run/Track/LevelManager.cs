using Tallowen.Server;

namespace Tallowen.Run.Track;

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

    /// <summary>The level that a scene plays: the one that was chosen on the map, or its own.</summary>
    public static LevelData? RowOf(string scene)
    {
        if (GameStateManager.Instance.SelectedLevelNode is { } chosen) return chosen.NestLevelData;
        foreach (var level in GameDataSet.Instance.levelDataDictionary.Values)
            if (level.SceneName == scene) return level;
        return null;
    }

    /// <summary>While an intro plays nobody steers, and no skill gets ready.</summary>
    public static void HoldSteering()
    {
        GameInput.SetEnable(false);
        GameGUIInstance.Instance?.SetEnableIntroTargets(false);
        SkillManager.Instance?.StartUpdateSkill = false;
    }

    /// <summary>After an intro the player steers; in a boss level he still waits.</summary>
    public static void BeginSteering()
    {
        GameGUIInstance.Instance?.SetEnableIntroTargets(true);
        SkillManager.Instance?.StartUpdateSkill = true;
        var isBossLevel = Instance is { levelType: LevelType.BossLevel };
        if (isBossLevel) GameGUIInstance.Instance?.SetEnableBattleTargets(false);
        GameInput.SetEnable(!isBossLevel);
    }

    /// <summary>Tells the statistics which level was lost, and why.</summary>
    public static void LevelFail(string reason)
    {
        var level = GameDataManager.GetInstance().statisticData.levelModel switch
        {
            GameLevelModeType.StoryMode => GameStateManager.Instance.SelectedLevelNode?.NestLevelData.LevelID.ToString(),
            GameLevelModeType.EndlessMode => nameof(LevelType.EndlessLevel),
            _ => null,
        };
        if (level is not null) Scene.Find<IGameAnalytics>()?.MissionFailed(level, reason);
    }
}
