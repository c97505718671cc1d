namespace Tallowen.Data.Tables;

/// <summary>Halves of random player names.</summary>
public sealed class PlayerNameItemContainer
{
    public List<HintTextItemData> AdjectiveItems { get; init; } = [];

    public List<HintTextItemData> NounItems { get; init; } = [];
}
