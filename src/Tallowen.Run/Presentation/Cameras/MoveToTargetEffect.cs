namespace Tallowen.Run.Presentation.Cameras;

/// <summary>Carries the camera to a place of the world and leaves it there.</summary>
public sealed class MoveToTargetEffect : BaseCameraEffect
{
    public Vector3 targetRotation;
    public Vector3 targetPosition;

    private Quaternion rotation;
    private Vector3 startPosition;
    private Quaternion startRotation;

    public override void ApplyCameraEffectArgs(CameraEffectArgs? args)
    {
        if (args is MoveToTargetTargetArgs move) (targetRotation, targetPosition, duration) = (move.targetRotation, move.targetPosition, move.duration);
    }

    protected override void EffectOnEnable()
    {
        (startPosition, startRotation) = (CameraPivot.WorldPosition, CameraPivot.Rotation);
        rotation = Maths.Rotation(targetRotation);
    }

    protected override void EffectOnLateUpdate() => Pose(timer / duration);

    protected override void EffectOnDisable() => Pose(1);

    private void Pose(float share)
    {
        CameraPivot.Rotation = Quaternion.Lerp(startRotation, rotation, Maths.Clamp01(share));
        CameraPivot.WorldPosition = Maths.Lerp(startPosition, targetPosition, share);
    }

    /// <summary>Turned beside the rig, placed in the world.</summary>
    public sealed class MoveToTargetTargetArgs : CameraEffectArgs
    {
        public Vector3 targetRotation;
        public Vector3 targetPosition;
        public float duration;
    }
}
