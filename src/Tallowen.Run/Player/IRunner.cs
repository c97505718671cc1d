namespace Tallowen.Run.Player;

/// <summary>The hero on the track: what things along the way need to know of him.</summary>
public interface IRunner
{
    SceneObject Owner { get; }

    static IRunner? Instance => Scene.Find<IRunner>();
}
