namespace Tallowen.Server;

/// <summary>What the rules report of play and money.</summary>
public interface IGameAnalytics
{
    void RegisterUser(string userID);

    void UserLogin(string userID);

    void MissionStart(string missionID);

    void MissionCompleted(string missionID);

    void MissionFailed(string missionID, string reason);

    void ConsumeItem(string itemName, int consumeCount, string reason, int remainingCount);

    void CurrencyRecord(string currencyName, double changeAmount, double totalAmount, bool isAdd);

    void SetCurrencyReward(string rewardName, double virtualAmount, string reason, double remainingAmount);

    void ReportCurrencyReward(double currencyAmount, string reason);

    /// <summary>A purchase (<see cref="BuyItemEvent"/>) or a revival (<see cref="ReviveEvent"/>).</summary>
    void SendEvent(object e);
}
