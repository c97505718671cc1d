namespace Tallowen.Run.Presentation.Cameras;

/// <summary>Swings the camera to another place beside the hero and looks at him from there.</summary>
public sealed class CameraRotateEffect : BaseCameraEffect
{
    public Vector3 targetPosition;
    public Vector3 targetRotation;

    /// <summary>How far the camera follows the hero to the sides.</summary>
    public float horizontalOffset;

    private bool disableHorizontalAlign;
    private bool enableAutoResume;
    private Quaternion rotation;
    private Vector3 originalPosition;
    private Quaternion originalQuaternion;

    public override void ApplyCameraEffectArgs(CameraEffectArgs? args)
    {
        if (args is not RotateCameraArgs turn) return;
        (targetPosition, targetRotation, horizontalOffset) = (turn.targetPosition, turn.targetRotation, turn.horizontalOffset);
        (duration, disableHorizontalAlign, enableAutoResume) = (turn.duration, turn.disableHorizontalAlign, turn.enableAutoResume);
    }

    public override void ResetCamera() => (CameraPivot.Position, CameraPivot.Rotation) = (originalPosition, originalQuaternion);

    protected override void EffectOnEnable()
    {
        (originalPosition, originalQuaternion) = (CameraPivot.Position, CameraPivot.Rotation);
        rotation = Maths.Rotation(targetRotation);
    }

    protected override void EffectOnLateUpdate()
    {
        if (!disableHorizontalAlign && IRunner.Instance is { } runner)
            targetPosition.X = Math.Clamp(runner.Owner.WorldPosition.X, -horizontalOffset, horizontalOffset);
        var share = timer / duration;
        CameraPivot.Position = Maths.Slerp(originalPosition, targetPosition, share);
        CameraPivot.Rotation = Maths.Slerp(originalQuaternion, rotation, share);
    }

    protected override void EffectOnDisable()
    {
        if (enableAutoResume) Manager.StartResumeCamera();
    }

    /// <summary>A pose of the pivot, in degrees and metres.</summary>
    public sealed class RotateCameraArgs : CameraEffectArgs
    {
        /// <summary>Keeps the target's own x instead of following the runner's.</summary>
        public bool disableHorizontalAlign;
        public Vector3 targetPosition;
        public Vector3 targetRotation;
        public float horizontalOffset;
        public float duration;

        /// <summary>Eases the camera back afterwards.</summary>
        public bool enableAutoResume;
    }
}
