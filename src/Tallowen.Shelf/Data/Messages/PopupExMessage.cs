namespace Tallowen.Data.Messages;

/// <summary>Offers that the online service shows at certain times of the day.</summary>
public sealed class PopupExMessage
{
    public bool enabled;
    public bool enableQuickPay;
    public int totalAmount;
    public List<PopupExMessage.Config> configs = [];

    /// <summary>The offers between two times of the day.</summary>
    public sealed class Config
    {
        public TimeSpan start;
        public TimeSpan end;
        public List<PopupData> popupList = [];
    }
}
