namespace Tallowen.Run.Track.Chunks;

/// <summary>Says where a piece of track belongs among all pieces.</summary>
public sealed class EndlessChunkMetaData : Component
{
    public bool isEndlessChunk;
    public ChunkStyle chunkStyle;
    public ChunkGroup chunkGroup;
    public string instanceID = "";
}
