namespace Tallowen.Data.Tables;

/// <summary>What is bought for the road.</summary>
public sealed class PowerUpItemContainer
{
    public List<PowerUpItemData> PowerUpItems { get; init; } = [];
}
