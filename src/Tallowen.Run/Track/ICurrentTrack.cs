namespace Tallowen.Run.Track;

/// <summary>Knows the piece of track that the runner is on.</summary>
public interface ICurrentTrack
{
    /// <summary>Where the movable things of that piece hang; null when there is no piece.</summary>
    SceneObject? DynamicGroup { get; }

    /// <summary>The same of the piece that lies there, so that a thing which appears far ahead stays until the runner has passed it.</summary>
    SceneObject? GroupAt(Vector3 position);

    /// <summary>Measures anew how far along the track the runner is: he was put somewhere else.</summary>
    void ResetPlayerDistance();
}
