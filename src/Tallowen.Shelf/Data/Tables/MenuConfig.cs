namespace Tallowen.Data.Tables;

/// <summary>How the menu behaves for the players of one channel.</summary>
public sealed class MenuConfig
{
    public string ChannelID { get; init; } = "";

    public bool EnableQuickPay { get; init; }
}
