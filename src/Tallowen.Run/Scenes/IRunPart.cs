namespace Tallowen.Run.Scenes;

/// <summary>
/// Something that stands in every run: effects, enemies, a panel. Each class that implements this is found by itself and built once the runner,
/// his camera and the HUD are there; it may hang things on them and gives back what stands in the scene on its own.
/// </summary>
public interface IRunPart
{
    /// <summary>Lowest first; parts of the same order come by their names.</summary>
    int Order => 0;

    IEnumerable<SceneObject> Build(RunPlan run);
}
