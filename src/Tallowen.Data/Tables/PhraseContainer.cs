/*
 * Keeps the phrases in separate lists of one row type, so the property alone tells whose phrase a
 * row is; a row put in the wrong list still loads.
 */
namespace Tallowen.Data.Tables;

/// <summary>What the heroes say.</summary>
public sealed class PhraseContainer
{
    public List<CharacterPhraseItemData> PAVPhraseItems { get; init; } = [];

    public List<CharacterPhraseItemData> RENPhraseItems { get; init; } = [];

    public List<CharacterPhraseItemData> OBPhraseItems { get; init; } = [];

    public List<CharacterPhraseItemData> MILPhraseItems { get; init; } = [];

    public List<CharacterPhraseItemData> TUDPhraseItems { get; init; } = [];
}
