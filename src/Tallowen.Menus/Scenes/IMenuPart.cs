namespace Tallowen.Menus.Scenes;

/// <summary>Something that the menu scene needs beside its screens: a stage, a service, a model that serves them all. It is found by itself.</summary>
public interface IMenuPart
{
    /// <summary>The lowest comes first.</summary>
    int Order => 0;

    IEnumerable<SceneObject> Build();
}
