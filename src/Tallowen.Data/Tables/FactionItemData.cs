namespace Tallowen.Data.Tables;

/// <summary>Badge of the group that a pet belongs to.</summary>
public sealed class FactionItemData
{
    public string IconName { get; init; } = "";

    public string Name { get; init; } = "";
}
