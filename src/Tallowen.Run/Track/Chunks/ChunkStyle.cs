namespace Tallowen.Run.Track.Chunks;

/// <summary>The places that a track can lead through; the names are also the keys of air, music and models.</summary>
public enum ChunkStyle
{
    Forest,
    Canyon,
    IceWorld,
}
