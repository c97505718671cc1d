namespace Tallowen.Run.Presentation.Cameras;

/// <summary>Carries the camera round the hero and leaves it there.</summary>
public sealed class CameraRotateAroundEffect : BaseCameraEffect
{
    private float totalAngle;
    private Quaternion originalRotation = Quaternion.Identity;

    public override void ApplyCameraEffectArgs(CameraEffectArgs? args)
    {
        if (args is not RotateAroundArgs around) return;
        duration = around.duration;
        totalAngle = around.revert ? around.totalAngle : -around.totalAngle;
    }

    protected override void EffectOnEnable()
    {
        if (CameraPivot.Parent is { } rig) originalRotation = rig.Rotation;
    }

    protected override void EffectOnLateUpdate()
    {
        if (CameraPivot.Parent is { } rig) rig.Rotation = originalRotation * Maths.Rotation(0, totalAngle * Maths.Clamp01(timer / duration), 0);
    }

    /// <summary>The way back is a start of its own, with revert set.</summary>
    public sealed class RotateAroundArgs : CameraEffectArgs
    {
        public float duration;
        public float totalAngle;
        public bool revert;
    }
}
