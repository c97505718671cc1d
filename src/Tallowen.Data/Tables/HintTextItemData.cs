namespace Tallowen.Data.Tables;

/// <summary>A text of the game.</summary>
public sealed class HintTextItemData
{
    public string ItemText { get; init; } = "";
}
