namespace Tallowen.Game.Track.Chunks;

/// <summary>All pieces of a group, and those that still have their turn before any comes again.</summary>
/// <param name="Chunks">Laid or waiting.</param>
internal sealed record ChunkPool(List<Chunk> Chunks)
{
    public Queue<Chunk> Queue { get; } = new(Chunks.Count);
}
