namespace Tallowen.Run.Presentation.Cameras;

/// <summary>What one start of a camera effect is told; each effect takes its own kind.</summary>
public abstract class CameraEffectArgs
{
    /// <summary>Nothing is to be started.</summary>
    public bool disabled;
}
