namespace Tallowen.Run.Scenes;

/// <summary>The serial: a run without end, through the woods, the valley and the town in turn.</summary>
public sealed class ForestScene : RunScene
{
    private static readonly string[] Styles = [nameof(ChunkStyle.Forest), nameof(ChunkStyle.Canyon), nameof(ChunkStyle.IceWorld)];

    public override string Name => nameof(ForestScene);

    protected override string Style => Styles[0];

    protected override string Title => "长篇连载";

    protected override IReadOnlyDictionary<string, RoadFace[]> Faces =>
        Styles.ToDictionary(static style => style, static style => ChunkLibrary.Instance.LapsOf(style) is { Length: > 0 } laps ? laps : [RoadFace.Usual]);

    protected override LevelManager.LevelType LevelType => LevelManager.LevelType.EndlessLevel;

    protected override IReadOnlyList<EnemyType> BossTypes => [EnemyType.FireBoss, EnemyType.WaterBoss];

    protected override ChunkManager MakeTrack() => new()
    {
        levelType = ChunkManager.LevelType.Endless, maxDistance = 180,
        levelConfig = ChunkLibrary.Instance.MakeConfig(Styles), currentActiveStyle = Styles,
    };
}
