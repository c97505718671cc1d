namespace Tallowen.Server;

/// <summary>A package was bought.</summary>
public readonly record struct BuyItemEvent(string packageName)
{
    public const string BuyItem = "BuyPackage_";
}
