/*
 * Describes one weapon by its id and three values, each passed to Set under its own number from 0
 * to 3.
 */
namespace Tallowen.Data.Messages;

/// <summary>A weapon the player owns.</summary>
public sealed class WeaponItem : Message<WeaponItem>, INetworkObject
{
    public string ItemID { get; set => Set(ref field, value, 0); } = "";
    public int Level { get; set => Set(ref field, value, 1); }
    public int StarLevel { get; set => Set(ref field, value, 2); }
    public bool IsNew { get; set => Set(ref field, value, 3); }
}
