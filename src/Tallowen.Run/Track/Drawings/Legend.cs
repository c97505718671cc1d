namespace Tallowen.Run.Track.Drawings;

/// <summary>The characters of drawn tracks and what they stand for.</summary>
public sealed class Legend(IReadOnlyDictionary<string, LegendEntry> entries)
{
    private const string Empty = ". ";

    private readonly Dictionary<char, LegendEntry> byCharacter = entries.ToDictionary(static pair => pair.Key[0], static pair => pair.Value);

    public IReadOnlyDictionary<char, LegendEntry> Entries => byCharacter;

    /// <summary>Null for free road and for what the legend doesn't know.</summary>
    public LegendEntry? Of(char character) => byCharacter.GetValueOrDefault(character);

    public bool Knows(char character) => Empty.Contains(character) || byCharacter.ContainsKey(character);

    /// <summary>An element, an item or somebody by name, also one without a character.</summary>
    public LegendEntry? Named(ChunkDrawing.Extra extra) =>
        TrackElements.Named(extra.Element) is not null ? new() { Element = extra.Element, Enemy = extra.Enemy, Height = extra.Height }
        : Enum.TryParse<CollectableGPEType>(extra.Element, out var item) ? new() { Item = item, Height = extra.Height }
        : Enum.TryParse<EnemyType>(extra.Element, out var enemy) ? new() { Enemy = enemy } : null;
}
