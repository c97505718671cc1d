namespace Tallowen.Data.Tables;

/// <summary>Pictures that players may choose.</summary>
public sealed class PlayerAvaterItemContainer
{
    public List<PlayerAvaterItemData> AvaterItems { get; init; } = [];
}
