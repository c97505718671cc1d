namespace Tallowen.Run.Track.Drawings;

/// <summary>What one character of a drawn track stands for: a thing on the road, something to collect, or somebody.</summary>
public sealed record LegendEntry
{
    /// <summary>A name of <see cref="TrackElements"/>.</summary>
    public string? Element { get; init; }

    public CollectableGPEType? Item { get; init; }

    /// <summary>He says his character himself, with his figures.</summary>
    public EnemyType? Enemy { get; init; }

    /// <summary>Metres above where it would stand.</summary>
    public float Height { get; init; }
}
