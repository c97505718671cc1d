namespace Tallowen.Run.Track.Elements;

/// <summary>Does one thing when the runner reaches it.</summary>
public interface ITriggeredGameElement
{
    /// <summary>The volume that sets it off when he touches it, or null.</summary>
    SceneObject? Trigger { get; }

    void OnTriggered();
}
