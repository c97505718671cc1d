namespace Tallowen.Run.Player.Cameras;

/// <summary>Somebody whom the camera of a run follows.</summary>
public interface ICameraTarget
{
    /// <summary>Where the camera's rig goes.</summary>
    Vector3 TargetPosition { get; }

    /// <summary>The way it looks.</summary>
    Vector3 TargetForward { get; }

    /// <summary>The name of what the target is doing.</summary>
    string TargetState { get; }
}
