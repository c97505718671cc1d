namespace Tallowen.Data.Tables;

/// <summary>Rule for an offer that pops up, sent by the online service.</summary>
public sealed class PopupData
{
    /// <summary>One of the offers to choose from; the name None shows nothing.</summary>
    public sealed class Config
    {
        public string Name { get; set; } = "";

        public int Weight { get; set; }

        public PopupCloseButtonType CloseButton { get; set; }

        public PopupBuyButtonType BuyButton { get; set; }
    }

    public string ChannelID { get; set; } = "";

    public bool Enabled { get; set; }

    public PopupCondition Condition { get; set; }

    public int MaxCount { get; set; }

    public List<Config> Configs { get; set; } = [];
}
