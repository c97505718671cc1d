namespace Tallowen.Run.Track.Drawings;

/// <summary>The characters of drawn tracks and what they stand for.</summary>
public sealed class Legend(Dictionary<char, LegendEntry> entries)
{
    private const string Empty = ". ";

    public IReadOnlyDictionary<char, LegendEntry> Entries => entries;

    /// <summary>Things and items as the file has them, and all enemies who say their own character.</summary>
    public static Legend Read(string file)
    {
        var content = new JsonContent(file);
        var entries = content.Read<Dictionary<char, LegendEntry>>() ?? [];
        foreach (var (sign, enemy) in EnemyFigures.Signs)
            if (!entries.TryAdd(sign, new() { Enemy = enemy })) content.Tell($"{sign}", $"'{sign}' stands for {enemy}, too");
        return new(entries);
    }

    /// <summary>Null for free road and for what the legend doesn't know.</summary>
    public LegendEntry? Of(char character) => entries.GetValueOrDefault(character);

    public bool Knows(char character) => Empty.Contains(character) || entries.ContainsKey(character);

    /// <summary>An element, an item or somebody by name, also one without a character.</summary>
    public LegendEntry? Named(ChunkDrawing.Extra extra) =>
        TrackElements.Named(extra.Element) is not null ? new() { Element = extra.Element, Enemy = extra.Enemy, Height = extra.Height }
        : Enum.TryParse<CollectableGPEType>(extra.Element, out var item) ? new() { Item = item, Height = extra.Height }
        : Enum.TryParse<EnemyType>(extra.Element, out var enemy) ? new() { Enemy = enemy } : null;
}
