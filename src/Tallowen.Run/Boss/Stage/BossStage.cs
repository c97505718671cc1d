namespace Tallowen.Run.Boss.Stage;

/// <summary>Straight to a fight on an arena without end. The seed says with whom; scenes of their own have each of them.</summary>
public class BossStage(EnemyType? boss, string name) : RunScene
{
    private static readonly EnemyType[] Three = [EnemyType.FireBoss, EnemyType.WaterBoss, EnemyType.TapBoss];

    public BossStage()
        : this(null, "Boss")
    {
    }

    public override string Name => name;

    protected override string Style =>
        Boss switch { EnemyType.FireBoss => nameof(ChunkStyle.IceWorld), EnemyType.WaterBoss => nameof(ChunkStyle.Forest), _ => nameof(ChunkStyle.Canyon) };

    protected override string Title => "";

    protected override bool HasIntro => false;

    protected override LevelManager.LevelType LevelType => LevelManager.LevelType.TaskLevel;

    protected override IReadOnlyList<EnemyType> BossTypes => [Boss];

    private EnemyType Boss => boss ?? Three[(RunningGame.Current.Seed - 1 + Three.Length) % Three.Length];

    protected override ChunkManager MakeTrack() => new()
    {
        levelType = ChunkManager.LevelType.StoryMode, tutorialBossLevel = true, currentActiveStyle = [Style],
        levelConfig = ChunkLibrary.Instance.MakeArena(Style),
        storyModeChunks =
        [
            ChunkLibrary.Instance.Piece(
                new() { Id = "gate", Group = nameof(ChunkGroup.GroupBoss), Extras = [new() { At = 12, Element = nameof(RoadParts.BossGate), Enemy = Boss }] },
                Style),
            .. ChunkLibrary.Instance.ArenaRoad(Style),
        ],
    };
}
