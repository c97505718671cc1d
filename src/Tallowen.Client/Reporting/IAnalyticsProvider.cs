/*
 * Sets out what AnalyticsManager needs from its replaceable Provider; user, level and reward
 * reports aren't part of it.
 */
namespace Tallowen.Client.Reporting;

/// <summary>Whoever counts what players do.</summary>
public interface IAnalyticsProvider
{
    bool EnableDebug { get; set; }

    void MissionStart(string missionID);

    void MissionCompleted(string missionID);

    void MissionFailed(string missionID, string reason);

    void ConsumeItem(string itemName, int consumeCount, string reason, int remainingCount);

    void PurchaseItem(string itemName, int count, double priceInVirtualCurrency);

    /// <summary>
    /// AnalyticsManager lets neither null nor a primitive value through to here.
    /// </summary>
    void SendEvent(object e);

    void CurrencyRecord(string currencyName, double changeAmount, double totalAmount, bool isAdd);
}
