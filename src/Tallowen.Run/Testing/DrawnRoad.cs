namespace Tallowen.Run.Testing;

/// <summary>A run over a road that a test has drawn; behind the drawing it goes on free.</summary>
internal sealed class DrawnRoad(ChunkDrawing drawing, int pieces) : RunScene
{
    private static readonly char[] Gaps = [' ', '\t'];

    public override string Name => nameof(DrawnRoad);

    protected override string Style => nameof(ChunkStyle.IceWorld);

    protected override string Title => "";

    protected override bool HasIntro => false;

    protected override LevelManager.LevelType LevelType => LevelManager.LevelType.TaskLevel;

    protected override ChunkManager MakeTrack(Chunk start, SceneObject free, SceneObject laid, SceneObject joint) => new()
    {
        levelType = ChunkManager.LevelType.StoryMode, lastChunk = start, freeNode = free, generatedNode = laid, sceneStartNode = joint,
        storyModeChunks =
        [
            .. Enumerable.Range(0, pieces).Select(i => ChunkLibrary.Instance.Piece(i == 0 ? drawing : new() { Id = $"free-{i}", Group = Name }, Style)),
        ],
    };

    /// <summary>From rows that begin with the name of their lane.</summary>
    public static ChunkDrawing Read(string drawing)
    {
        var rows = drawing.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .Select(static line => line.Split(Gaps, 2, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            .ToDictionary(static words => words[0], static words => words[1]);
        var read = new ChunkDrawing
        {
            Id = "drawn", Group = nameof(DrawnRoad), Left = Row("left"), LeftWall = Row("leftWall"),
            Middle = Row("middle"), RightWall = Row("rightWall"), Right = Row("right"),
        };
        return read with { Length = MathF.Max(read.Length, rows.Values.Select(static row => row.Length * ChunkDrawing.Cell).DefaultIfEmpty().Max()) };

        string Row(string lane) => rows.GetValueOrDefault(lane, "");
    }
}
