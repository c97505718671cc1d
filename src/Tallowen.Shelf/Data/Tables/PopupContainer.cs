namespace Tallowen.Data.Tables;

/// <summary>The offers that pop up, and the menu's settings for each channel.</summary>
public sealed class PopupContainer
{
    public List<PopupData> PopupConfigs { get; init; } = [];

    public List<MenuConfig> MenuConfigs { get; init; } = [];
}
