/*
 * Wraps one hero's lines for weighted draws. The weights are added up once, at construction, so a
 * line put into the list later isn't counted in TotalWeight.
 */
namespace Tallowen.Data.Tables;

/// <summary>The lines of one hero, ready for draws.</summary>
public sealed class CharacterPhraseItem(List<CharacterPhraseItemData> list, CharacterEnum characterType)
{
    public List<CharacterPhraseItemData> PhraseList => list;

    public int TotalWeight { get; } = WeightedDraw.AddUp(list);

    public CharacterEnum CharacterType => characterType;

    public CharacterPhraseItemData? DrawItem(int frequency) => WeightedDraw.Draw(list, frequency);
}
