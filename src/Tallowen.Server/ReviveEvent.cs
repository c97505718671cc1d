namespace Tallowen.Server;

/// <summary>The runner got up again for a price.</summary>
public readonly record struct ReviveEvent(string levelName)
{
    public const string ReviveItem = "Revive_";
}
