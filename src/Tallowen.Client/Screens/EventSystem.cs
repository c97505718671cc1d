namespace Tallowen.Client.Screens;

/// <summary>The gate through which clicks reach the screens of a scene: while its object is off, all are deaf.</summary>
public static class EventSystem
{
    public const string Name = "EventSystem";

    public static SceneObject Build() => new(Name) { Components = [new PointerInput(), Keys()] };

    /// <summary>Leads through the screens without a mouse, and buys nothing by accident.</summary>
    public static KeyPointer Keys() => new() { isOffer = Prices.IsOn, isStake = Prices.TakesTea };
}
