using Newtonsoft.Json;

namespace Tallowen.Data.Tables;

/// <summary>A line that a hero says.</summary>
public sealed class CharacterPhraseItemData : IWeighted
{
    public required string ItemID { get; init; }

    public int Weight { get; init; }

    public string Phrase { get; init; } = "";

    public CharacterEnum CharacterType { get; init; }

    /// <summary>Weights up to this line, added up when the list is made ready for draws.</summary>
    [JsonIgnore]
    public int TotalWeight { get; set; }
}
