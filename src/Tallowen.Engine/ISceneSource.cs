namespace Tallowen.Engine;

/// <summary>Makes scenes from the content. A class that can be made without arguments is found by itself.</summary>
public interface ISceneSource
{
    /// <summary>Those of the game that runs now.</summary>
    IEnumerable<SceneDefinition> Scenes { get; }
}
