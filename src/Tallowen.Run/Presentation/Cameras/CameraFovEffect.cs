namespace Tallowen.Run.Presentation.Cameras;

/// <summary>Widens or narrows the view, holds it, and lets it go back.</summary>
public sealed class CameraFovEffect : BaseCameraEffect
{
    public float targetFov = 70;
    public float fadeInDuration = 0.2f;
    public float fadeOutDuration = 0.3f;

    private float originalFov;
    private float holdDuration;
    private Camera? mainCamera;

    public override void ApplyCameraEffectArgs(CameraEffectArgs? args)
    {
        if (args is not FovEffectArgs fov) return;
        (targetFov, fadeInDuration, fadeOutDuration, holdDuration) = (fov.targetFov, fov.fadeInDuration, fov.fadeOutDuration, fov.duration);
        duration = fadeInDuration + holdDuration + fadeOutDuration;
    }

    protected override void EffectOnEnable()
    {
        mainCamera = CameraPivot.GetBelow<Camera>();
        originalFov = mainCamera?.fieldOfView ?? 0;
    }

    protected override void EffectOnLateUpdate()
    {
        if (mainCamera is null) return;
        var fadeOut = timer - fadeInDuration - holdDuration;
        if (timer < fadeInDuration) mainCamera.fieldOfView = Maths.Lerp(originalFov, targetFov, timer / fadeInDuration);
        else if (fadeOut <= 0) mainCamera.fieldOfView = targetFov;
        else mainCamera.fieldOfView = Maths.Lerp(targetFov, Manager.originalFov, fadeOutDuration > 0 ? fadeOut / fadeOutDuration : 1);
    }

    protected override void EffectOnDisable()
    {
        if (mainCamera is not null) mainCamera.fieldOfView = Manager.originalFov;
    }

    /// <summary>Here the duration is the time between the two fades.</summary>
    public sealed class FovEffectArgs : CameraEffectArgs
    {
        public float targetFov;
        public float fadeInDuration;
        public float fadeOutDuration;
        public float duration;
    }
}
