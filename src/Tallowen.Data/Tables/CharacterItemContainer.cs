/*
 * Keeps the heroes apart from their figures for each level; an upgrade row names its hero by
 * ItemID.
 */
namespace Tallowen.Data.Tables;

/// <summary>The heroes.</summary>
public sealed class CharacterItemContainer
{
    public List<CharacterItemData> CharacterItems { get; init; } = [];

    public List<CharacterItemUpgradeData> CharacterUpgradeItems { get; init; } = [];
}
