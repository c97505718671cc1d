namespace Tallowen.Client.Screens;

/// <summary>The gate through which clicks reach the screens of a scene: while its object is off, all are deaf.</summary>
public static class EventSystem
{
    public const string Name = "EventSystem";

    public static SceneObject Build() => new(Name) { Components = [new PointerInput(), new KeyPointer()] };
}
