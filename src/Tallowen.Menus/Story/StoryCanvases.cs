namespace Tallowen.Menus.Story;

/// <summary>Where the episodes of each volume lie on its open book.</summary>
public static class StoryCanvases
{
    private const float Bands = 270;

    /// <summary>An episode on a map; it shows the level that its data context holds.</summary>
    public static readonly Template LevelNode = new("Menu/LevelNode", () => StoryParts.LevelNode().Build());

    /// <summary>The canvas of a volume; those far away on the page are drawn first.</summary>
    public static CanvasData Of(int episodes)
    {
        var places = StoryRoad.Nodes(episodes);
        var farFirst = Enumerable.Range(0, places.Length).OrderBy(i => places[i].Y).ToArray();
        var nodes = farFirst.Select((episode, order) => Node(order, episode, places[episode], isLast: episode == episodes - 1));
        return CanvasData.Cut(StoryRoad.Width, StoryRoad.Height, Bands, [.. nodes]);
    }

    private static CanvasData.Node Node(int order, int episode, Vector2 at, bool isLast)
    {
        var size = isLast ? new Vector2(138, 116) : new Vector2(111, 93);
        return new(order, LevelNode, new(at.X * StoryRoad.Width, (1 - at.Y) * StoryRoad.Height), size, NodeMetadata.OfLevel(episode));
    }
}
