namespace Tallowen.Run.Track.Chunks;

/// <summary>A place on a piece of track where an effect plays as long as the piece lies there.</summary>
public sealed class ChunkMetaData : Component
{
    public Template? sceneEffect;
}
