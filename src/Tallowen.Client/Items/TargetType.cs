namespace Tallowen.Client.Items;

/// <summary>Where on the screen a collected item flies to.</summary>
public enum TargetType
{
    Heart,
    Collect,
    Coin,
    Fragment,
    Player,
}
