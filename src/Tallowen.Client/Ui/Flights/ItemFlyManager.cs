namespace Tallowen.Client.Ui.Flights;

/// <summary>Knows the counters of a screen that won things fly to.</summary>
public sealed class ItemFlyManager : Component
{
    private const string Player = "Player";

    /// <summary>Seconds that the longest way takes.</summary>
    public float maxFlyDuration = 1;

    /// <summary>Holds the icons that fly.</summary>
    public SceneObject? flyItemParent;
    public SceneObject? heartTarget;
    public SceneObject? collectTarget;
    public SceneObject? coinTarget;
    public SceneObject? fragmentTarget;

    public static ItemFlyManager? Instance => Scene.Find<ItemFlyManager>();

    /// <summary>Null where the screen has no such counter.</summary>
    public SceneObject? GetTarget(TargetType type) => type switch
    {
        TargetType.Heart => heartTarget,
        TargetType.Collect => collectTarget,
        TargetType.Coin => coinTarget,
        TargetType.Fragment => fragmentTarget,
        TargetType.Player => Scene.WithTag(Player),
        _ => null,
    };

    /// <summary>On the canvas; for the runner, where his middle is seen.</summary>
    public Vector3 GetTargetPosition(TargetType type)
    {
        if (GetTarget(type) is not { } target) return Vector3.Zero;
        if (type != TargetType.Player) return MiddleOf(target);
        var middle = target.WorldPosition + (target.Get<CapsuleMover>()?.center ?? Vector3.Zero);
        return Camera.Main is { } eye ? eye.ToCanvas(middle) with { Z = 0 } : Vector3.Zero;
    }

    /// <summary>A widget's place is that of its pivot, which is often a corner.</summary>
    internal static Vector3 MiddleOf(SceneObject widget) =>
        widget.Rect is { } rect ? new Vector3(rect.Area.Center, widget.WorldPosition.Z) : widget.WorldPosition;
}
