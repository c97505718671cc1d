/*
 * Overrides the mission and item reports of the silent provider and forwards each, arguments
 * unchanged, to the method of the same name in QuenServiceProvider. SendEvent and CurrencyRecord
 * aren't overridden, so the base class handles them.
 */
namespace Tallowen.Client.Reporting;

/// <summary>Tells the distribution partner about episodes and items; money and events stay here.</summary>
public sealed class QuenAnalyticsProvider : SilentAnalyticsProvider
{
    /// <summary>
    /// Instance is asked at each call, which creates the bridge if no scene holds one yet.
    /// </summary>
    public override void MissionStart(string missionID) => QuenServiceProvider.Instance.MissionStart(missionID);

    public override void MissionCompleted(string missionID) => QuenServiceProvider.Instance.MissionCompleted(missionID);

    public override void MissionFailed(string missionID, string reason) => QuenServiceProvider.Instance.MissionFailed(missionID, reason);

    public override void ConsumeItem(string itemName, int consumeCount, string reason, int remainingCount) =>
        QuenServiceProvider.Instance.ConsumeItem(itemName, consumeCount, reason, remainingCount);

    public override void PurchaseItem(string itemName, int count, double priceInVirtualCurrency) =>
        QuenServiceProvider.Instance.PurchaseItem(itemName, count, priceInVirtualCurrency);
}
