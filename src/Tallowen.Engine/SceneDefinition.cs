namespace Tallowen.Engine;

/// <summary>A scene of the game, found by its name.</summary>
public abstract class SceneDefinition
{
    public abstract string Name { get; }

    /// <summary>Makes the root objects anew each time the scene is loaded.</summary>
    public abstract IEnumerable<SceneObject> Build();

    /// <summary>The scene of this name, or null.</summary>
    public static SceneDefinition? Named(string name) => Catalogue.Instances<SceneDefinition>().FirstOrDefault(scene => scene.Name == name);
}
