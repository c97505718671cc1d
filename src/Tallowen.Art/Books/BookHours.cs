namespace Tallowen.Art.Books;

/// <summary>On the map too each episode has its own time of day and of the year.</summary>
internal sealed class BookHours
{
    /// <param name="volume">From 1.</param>
    public BookHours(int volume)
    {
        var place = Places.All[volume - 1];
        All = [.. StoryRoad.Stops.Zip(place.Sights.Keys, (stop, sight) => (stop, RoadFace.With(sight).AirOf(place)))];
    }

    /// <summary>Where the episodes lie on the pages.</summary>
    public (Vector2 Stop, Air Air)[] All { get; }

    /// <summary>That of the nearest episode.</summary>
    public Air At(Vector2 point) => All.MinBy(hour => Vector2.DistanceSquared(hour.Stop, point)).Air;
}
