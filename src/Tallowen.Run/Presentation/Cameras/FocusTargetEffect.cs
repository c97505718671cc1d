namespace Tallowen.Run.Presentation.Cameras;

/// <summary>Follows a thing with the camera until the time is over.</summary>
public sealed class FocusTargetEffect : BaseCameraEffect
{
    public Vector3 targetRotation;
    public Vector3 offset;
    public Ref<SceneObject> target;

    private Quaternion rotation;
    private Vector3 startPosition;
    private Quaternion startRotation;

    public override void ApplyCameraEffectArgs(CameraEffectArgs? args)
    {
        if (args is FocusTargetArgs focus) (targetRotation, offset, target, duration) = (focus.targetRotation, focus.offset, focus.target, focus.duration);
    }

    protected override void EffectOnEnable()
    {
        (startPosition, startRotation) = (CameraPivot.WorldPosition, CameraPivot.Rotation);
        rotation = Maths.Rotation(targetRotation);
    }

    protected override void EffectOnLateUpdate()
    {
        var share = timer / duration;
        CameraPivot.Rotation = Quaternion.Lerp(startRotation, rotation, Maths.Clamp01(share));
        if (timer < duration && target.Value is { } followed) CameraPivot.WorldPosition = Maths.Lerp(startPosition, followed.WorldPosition + offset, share);
    }

    /// <summary>What to look at, and from where beside it.</summary>
    public sealed class FocusTargetArgs : CameraEffectArgs
    {
        public Vector3 targetRotation;
        public Vector3 offset;
        public required SceneObject target;
        public float duration;
    }
}
