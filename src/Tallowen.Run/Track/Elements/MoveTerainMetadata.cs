namespace Tallowen.Run.Track.Elements;

/// <summary>From where to where the ground moves that appears on this point.</summary>
public sealed class MoveTerainMetadata : Component
{
    public Vector3 startPosition;
    public Vector3 endPosition;
}
