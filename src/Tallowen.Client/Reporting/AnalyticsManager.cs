/*
 * Takes the game's reports and passes them on by two routes. Missions, items, currency records and
 * events go to the replaceable Provider, while user, level and reward reports go straight to
 * QuenServiceProvider. By default both routes can lead to the same partner, since the first
 * Provider is a QuenAnalyticsProvider. SendEvent alone checks what it is given.
 */
using Tallowen.Server;

namespace Tallowen.Client.Reporting;

/// <summary>The one way for reports about episodes, items and money to leave the game.</summary>
public sealed class AnalyticsManager : Component, IGameAnalytics
{
    public bool enableDebug;

    private static readonly Log Log = new(typeof(AnalyticsManager));

    /// <summary>Made when it is first needed; it stays for all scenes.</summary>
    public static AnalyticsManager Instance =>
        Scene.Find<AnalyticsManager>()
            ?? Scene.Add(new SceneObject(nameof(AnalyticsManager)) { Components = [new AnalyticsManager()] }).Get<AnalyticsManager>()!;

    /// <summary>
    /// Replacing it redirects only the calls that go through Provider; the user and reward reports
    /// below don't ask it.
    /// </summary>
    public IAnalyticsProvider Provider { get; set; } = new QuenAnalyticsProvider();

    public void MissionStart(string missionID) => Provider.MissionStart(missionID);

    public void MissionCompleted(string missionID) => Provider.MissionCompleted(missionID);

    public void MissionFailed(string missionID, string reason) => Provider.MissionFailed(missionID, reason);

    public void ConsumeItem(string itemName, int consumeCount, string reason, int remainingCount) =>
        Provider.ConsumeItem(itemName, consumeCount, reason, remainingCount);

    public void PurchaseItem(string itemName, int count, double priceInVirtualCurrency) => Provider.PurchaseItem(itemName, count, priceInVirtualCurrency);

    public void CurrencyRecord(string currencyName, double changeAmount, double totalAmount, bool isAdd) =>
        Provider.CurrencyRecord(currencyName, changeAmount, totalAmount, isAdd);

    /// <param name="e">A record of its own kind; a bare number says nothing.</param>
    public void SendEvent(object? e)
    {
        // IsPrimitive is true for int, bool or double, which are logged as errors and dropped.
        // Strings, decimals and enum values aren't primitive and do go through.
        if (e is null) Log.Warning("event is null");
        else if (e.GetType().IsPrimitive) Log.Error($"Invalid event type {e.GetType()}");
        else Provider.SendEvent(e);
    }

    /// <summary>
    /// From here to ReportCurrencyReward the provider is bypassed: IAnalyticsProvider has no such
    /// methods.
    /// </summary>
    public void RegisterUser(string userID) => QuenServiceProvider.Instance.RegisterUser(userID);

    public void UserLogin(string userID) => QuenServiceProvider.Instance.UserLogin(userID);

    public void UserSetLevel(int level) => QuenServiceProvider.Instance.UserSetLevel(level);

    public void SetCurrencyReward(string rewardName, double virtualAmount, string reason, double remainingAmount) =>
        QuenServiceProvider.Instance.SetCurrencyReward(rewardName, virtualAmount, reason, remainingAmount);

    public void ReportCurrencyReward(double currencyAmount, string reason) => QuenServiceProvider.Instance.ReportCurrencyReward(currencyAmount, reason);

    protected override void OnCreate()
    {
        // Copied once, to the provider set at this moment; a later change of either has to carry
        // the flag itself.
        Provider.EnableDebug = enableDebug;
        // Keeps the owning object across scene changes, so that Instance goes on finding this one.
        Scene.Keep(Owner);
    }
}
