namespace Tallowen.Server;

/// <summary>The three documents that the rules keep of the player.</summary>
internal enum DocumentKind
{
    Player,
    Inventory,
    State,
}
