namespace Tallowen.Menus.Tests.Screens;

/// <summary>Nothing at all, to see what the scene before has left.</summary>
public sealed class StillScene : SceneDefinition
{
    public override string Name => nameof(StillScene);

    public override IEnumerable<SceneObject> Build() => [];
}
