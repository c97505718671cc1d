namespace Tallowen.Data.Tables;

/// <summary>A picture that players may choose for themselves.</summary>
public sealed class PlayerAvaterItemData
{
    public string iconName = "";
}
