/*
 * Holds the VIP level rows in one list, empty by default.
 */
namespace Tallowen.Data.Tables;

/// <summary>The VIP levels.</summary>
public sealed class PaymentMissionContainer
{
    public List<VipData> VipConfigs { get; init; } = [];
}
