namespace Tallowen.Run.Scenes;

/// <summary>A run along a street in town on which nothing stands but what the scene adds.</summary>
/// <param name="pieces">How many pieces long it is.</param>
public abstract class EmptyStreet(int pieces) : RunScene
{
    protected override string Style => nameof(ChunkStyle.IceWorld);

    protected override string Title => "";

    protected override bool HasIntro => false;

    protected override LevelManager.LevelType LevelType => LevelManager.LevelType.TaskLevel;

    protected override ChunkManager MakeTrack() => new()
    {
        levelType = ChunkManager.LevelType.StoryMode,
        storyModeChunks = [.. Enumerable.Range(0, pieces).Select(index => ChunkLibrary.Instance.Piece(Draw(index), Style))],
    };

    protected virtual ChunkDrawing Draw(int index) => new() { Id = $"free-{index}", Group = Name };
}
