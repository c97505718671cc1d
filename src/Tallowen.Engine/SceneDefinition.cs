namespace Tallowen.Engine;

/// <summary>A scene of the game, found by its name.</summary>
public abstract class SceneDefinition
{
    public abstract string Name { get; }

    /// <summary>Its last picture stays in view, with a bar that goes on, while the next scene is made.</summary>
    public virtual bool LeadsOn => false;

    /// <summary>The part of the way to the next scene that it shows on its own bar; the window's bar goes on from there.</summary>
    public virtual float ShareBefore => 0;

    /// <summary>Makes the root objects anew each time the scene is loaded.</summary>
    public abstract IEnumerable<SceneObject> Build();

    /// <summary>One of each class that can be made without arguments, those in static fields, and last those that the content describes.</summary>
    public static IEnumerable<SceneDefinition> All =>
        Catalogue.Instances<SceneDefinition>().Concat(Catalogue.StaticValues<SceneDefinition>())
            .Concat(Catalogue.Instances<ISceneSource>().SelectMany(static source => source.Scenes));

    /// <summary>The scene of this name, or null; before the first scene the name is empty, and nothing is looked for.</summary>
    public static SceneDefinition? Named(string name) => name.Length == 0 ? null : All.FirstOrDefault(scene => scene.Name == name);
}
