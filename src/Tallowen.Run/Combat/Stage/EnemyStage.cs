namespace Tallowen.Run.Combat.Stage;

/// <summary>A free road on which one kind of enemy comes again and again: a key chooses the kind, at the start the seed does.</summary>
public sealed class EnemyStage : RunScene
{
    private const int Pieces = 400;

    public override string Name => nameof(EnemyStage);

    protected override string Style => nameof(ChunkStyle.IceWorld);

    protected override string Title => "";

    protected override bool HasIntro => false;

    protected override LevelManager.LevelType LevelType => LevelManager.LevelType.TaskLevel;

    public override IEnumerable<SceneObject> Build()
    {
        foreach (var root in base.Build()) yield return root;
        yield return new("Stage")
        {
            Components = [new Canvas(), new EnemyCall()],
            Children = [new Label("Help") { Text = EnemyCall.Help, Size = 26, Align = TextAlign.Left, Place = Place.At(0, 0.5f, 40, 0, 400, 900) }.Build()],
        };
    }

    protected override ChunkManager MakeTrack(Chunk start, SceneObject free, SceneObject laid, SceneObject joint) => new()
    {
        levelType = ChunkManager.LevelType.StoryMode, lastChunk = start, freeNode = free, generatedNode = laid, sceneStartNode = joint,
        storyModeChunks = [.. Enumerable.Range(0, Pieces).Select(i => ChunkLibrary.Instance.Piece(new() { Id = $"free-{i}", Group = Name }, Style))],
    };
}
