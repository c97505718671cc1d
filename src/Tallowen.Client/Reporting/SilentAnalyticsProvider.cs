/*
 * Gives each tracking call an empty virtual body, so a subclass compiles without overrides and
 * records only what it chooses to; the arguments are never looked at, so null ids or negative
 * counts pass through without an exception.
 */
namespace Tallowen.Client.Reporting;

/// <summary>Counts nothing: the base of providers whose service isn't part of this build.</summary>
public abstract class SilentAnalyticsProvider : IAnalyticsProvider
{
    /// <summary>
    /// Stored only; no method in this class reads it.
    /// </summary>
    public bool EnableDebug { get; set; }

    public virtual void MissionStart(string missionID)
    {
    }

    public virtual void MissionCompleted(string missionID)
    {
    }

    public virtual void MissionFailed(string missionID, string reason)
    {
    }

    public virtual void ConsumeItem(string itemName, int consumeCount, string reason, int remainingCount)
    {
    }

    public virtual void PurchaseItem(string itemName, int count, double priceInVirtualCurrency)
    {
    }

    public virtual void SendEvent(object e)
    {
    }

    public virtual void CurrencyRecord(string currencyName, double changeAmount, double totalAmount, bool isAdd)
    {
    }
}
