namespace Tallowen.Menus.Minions;

/// <summary>All minions, as the table has them.</summary>
public sealed class MinionData
{
    public List<MinionItem> minionList = [];
}
