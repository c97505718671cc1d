namespace Tallowen.Run.Track.Chunks;

/// <summary>All pieces of a group, and those that still have their turn before any comes again.</summary>
/// <param name="Chunks">Laid or waiting; none where each is made when its turn comes.</param>
internal sealed record ChunkPool(List<Template> Templates, List<Chunk> Chunks)
{
    public Queue<Chunk> Queue { get; } = new(Chunks.Count);

    /// <summary>The same for pieces that are not made yet.</summary>
    public Queue<Template> Turns { get; } = [];
}
