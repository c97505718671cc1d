namespace Tallowen.Data.Tables;

/// <summary>Clips that are watched for a reward.</summary>
public sealed class AdvertisementContainer
{
    public List<AdvertisementItem> AdvertisementItems { get; init; } = [];
}
