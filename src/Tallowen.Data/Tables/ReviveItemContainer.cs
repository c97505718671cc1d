namespace Tallowen.Data.Tables;

/// <summary>Prices of getting up after a fall.</summary>
public sealed class ReviveItemContainer
{
    public List<ReviveItemData> StoryLevelReviveItems { get; init; } = [];
}
