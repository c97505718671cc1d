namespace Tallowen.Run.Scenes;

/// <summary>What the parts of a run are told about it.</summary>
public sealed record RunPlan
{
    /// <summary>The scene's name, as the level table has it.</summary>
    public required string Scene { get; init; }

    /// <summary>The place where the run begins.</summary>
    public required string Style { get; init; }

    public required string Title { get; init; }

    public required LevelManager.LevelType LevelType { get; init; }

    /// <summary>Metres to the goal; 0 without end.</summary>
    public required float Goal { get; init; }

    /// <summary>The hero's object.</summary>
    public required SceneObject Runner { get; init; }

    /// <summary>The rig that follows him.</summary>
    public required SceneObject Camera { get; init; }

    /// <summary>The screen over the run.</summary>
    public required SceneObject Hud { get; init; }

    /// <summary>What the tables say of it; an endless run has no level.</summary>
    public LevelData? Level { get; init; }

    /// <summary>Somewhere on the way he may have to shoot with the bow.</summary>
    public bool HasBowEpisode => IsEndless || (Level is { } level && GameDataSet.Instance.fpsSpawnConfigDictionary.ContainsKey(level.LevelID));

    /// <summary>Who can be met; only they are made ready.</summary>
    public required IReadOnlyList<EnemyType> BossTypes { get; init; }

    public bool IsEndless => LevelType == LevelManager.LevelType.EndlessLevel;
}
